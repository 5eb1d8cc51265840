-- The dark tunnel. They see better here than you do.
local props = include "regions/dungeon/props.lua"

return {
  picture = "regions/dungeon/DungeonExplore2Dark",
  objects = {
    {
      name = "Fight",
      Watchers = { type = "NewEyeMonsterDark", tint = "#8f9ad8", watchers = { "Watcher1", "Watcher2", "Watcher3" } },
    },
    props.watcher("Watcher1", 1.6, 0.5, 1.9), props.watcher(
      "Watcher2", -1.8, 0.4, 1.9
    ), props.watcher("Watcher3", 0, 0, 1.8),
  },
}
