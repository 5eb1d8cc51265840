-- The guardroom before the cells. On the first visit something waits in it.
local props = include "regions/dungeon/props.lua"

return {
  picture = "regions/dungeon/Dungeon1_2",
  objects = {
    props.flame("regions/dungeon/Dungeon1_2", "flame1", 1.1),
    props.flame("regions/dungeon/Dungeon1_2", "flame2", 0.9),
    props.look("regions/dungeon/Dungeon1_2", "table", "Dungeon/Dungeon1_2_Table", "Wood"),
    props.look("regions/dungeon/Dungeon1_2", "cellRight", "Dungeon/Dungeon1_2_Cell", "Metal"),
    { name = "neighbour", picture = "regions/dungeon/Dungeon1_2#neighbour", Animator = props.blinks(4.7) },
    { name = "fog", picture = "regions/dungeon/Dungeon1_2#fog", Drifting = { by = { 0.5, 0, 0 }, period = 18 } },
    props.lurking("Watcher", -1.6, 0.3, 3),
    { prefab = "regions/dungeon/FightLessons" },
  },
}
