-- The dark tunnel. They see better here than you do.
return include "places/place.lua" ("regions/dungeon/DungeonExplore2Dark", {
  air = "dungeon1_1_Ambience",
  hasPointer = false,
  fights = { { spawner = "NewEyeMonsterDark", music = "dungeonMinion" } },
  taps = { helmet = "Dungeon/DungeonExplore2Dark_Helmet" },
  forward = { to = "DungeonExplore3", step = "stepStone" },
})
