-- The guardroom before the cells. Three watchers come in, one after the other.
local props = include "regions/dungeon/props.lua"

return {
  picture = "regions/dungeon/Dungeon1_2",
  objects = {
    {
      name = "Guardroom",
      ScenePanel = { parts = { fog = "fog", watcher = "Watcher1" } },
      Watchers = { watchers = { "Watcher1", "Watcher2", "Watcher3" } },
    },
    props.flame("regions/dungeon/Dungeon1_2", "flame1", 1.1), props.flame("regions/dungeon/Dungeon1_2", "flame2", 0.9),
    { name = "fog", picture = "regions/dungeon/Dungeon1_2#fog" },
    props.watcher(
      "Watcher1", -2.8, 0.1, 1.9
    ), props.watcher("Watcher2", 1.7, 0.5, 1.9), props.watcher("Watcher3", 0, 0.1, 1.8),
  },
}
