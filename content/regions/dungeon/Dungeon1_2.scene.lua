-- The guardroom before the cells. On the first visit something waits in it.
local props = include "regions/dungeon/props.lua"

return {
  picture = "regions/dungeon/Dungeon1_2",
  objects = {
    props.flame("regions/dungeon/Dungeon1_2", "flame1", 1.1),
    props.flame("regions/dungeon/Dungeon1_2", "flame2", 0.9),
    { name = "fog", picture = "regions/dungeon/Dungeon1_2#fog" },
    props.lurking("Watcher", -1.6, 0.3, 3),
    { prefab = "regions/dungeon/FightLessons" },
  },
}
