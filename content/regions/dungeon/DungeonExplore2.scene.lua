-- The tunnel with the torches, and who lives off them.
local props = include "regions/dungeon/props.lua"

return {
  picture = "regions/dungeon/DungeonExplore2",
  objects = {
    { name = "Fight", Watchers = { type = "NewEyeMonsterBrown", tint = "#ffd2a0", watchers = { "Watcher1", "Watcher2", "Watcher3" } } },
    props.flame("regions/dungeon/DungeonExplore2", "flame1", 1.05), props.flame("regions/dungeon/DungeonExplore2", "flame2", 0.87),
    props.watcher("Watcher1", 0, 0.3, 1.9), props.watcher("Watcher2", -2, 0, 1.9), props.watcher("Watcher3", 2, 0.4, 1.8),
  },
}
