-- The hall behind the cells.
local props = include "regions/dungeon/props.lua"

return {
  picture = "regions/dungeon/Dungeon1_2",
  objects = {
    props.flame("regions/dungeon/Dungeon1_2", "flame1", 1.1),
    props.flame("regions/dungeon/Dungeon1_2", "flame2", 0.9),
    { name = "fog", active = false, picture = "regions/dungeon/Dungeon1_2#fog" },
  },
}
