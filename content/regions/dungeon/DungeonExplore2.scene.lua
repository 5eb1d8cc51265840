-- The tunnel with the torches, and who lives off them.
local props = include "regions/dungeon/props.lua"

return include "places/place.lua" ("regions/dungeon/DungeonExplore2", {
  air = "dungeon1_1_Ambience",
  hasPointer = false,
  fights = { { spawner = "NewEyeMonsterBrown", music = "dungeonMinion" } },
  taps = { helmet = "Dungeon/DungeonExplore2_Helmet" },
  forward = { to = "DungeonExplore3", step = "stepStone" },
  objects = {
    props.flame("regions/dungeon/DungeonExplore2", "flame1", 1.05),
    props.flame("regions/dungeon/DungeonExplore2", "flame2", 0.87),
    { name = "Torches", SoundEmitter = { event = "fireLightLoop", whileShown = true } },
  },
})
