-- The fork in the tunnels, where both ways ask before they let anybody in. The fire goes out; what breathes to the
-- right goes on.
local burns, clip = include "places/burns.lua", include "places/clip.lua"
local props = include "regions/dungeon/props.lua"

return include "places/place.lua" ("regions/dungeon/DungeonExplore1", {
  air = "dungeon1_1_Ambience",
  place = "Location/DungeonExplore",
  hasPointer = false,
  left = { talk = "Enter/DungeonExplore/Explore1TurnLeft" },
  right = { talk = "Enter/DungeonExplore/Explore1TurnRight" },
  chalk = { eyes = false },
  taps = {
    signpost = "Dungeon/DungeonExplore1_Signpost",
    hearth = "Dungeon/DungeonExplore1_Hearth",
    eyes = "Enter/DungeonExplore/Explore1TurnRight",
  },
  dress = {
    fireCore = burns.flame(0.8),
    breath = {
      Animator = clip(4.6, {
        scale = {
          { 0, { 0.2, 0.2, 1 } }, { 1.7, { 1.25, 1.1, 1 } }, { 2.6, { 1.35, 0.9, 1 } }, { 4.6, { 0.2, 0.2, 1 } },
        },
      }, "again"),
    },
    eyes = { Animator = props.blinks(5.3) },
  },
  rules = { { run = "Vanish('fireCore firelight', 5)" } },
})
