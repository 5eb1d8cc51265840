-- The tunnel with the torches, and who lives off them.
local props = include "regions/dungeon/props.lua"

return {
  picture = "regions/dungeon/DungeonExplore2",
  objects = {
    props.flame("regions/dungeon/DungeonExplore2", "flame1", 1.05), props.flame(
      "regions/dungeon/DungeonExplore2", "flame2", 0.87
    ),
  },
}
