-- The mist hangs on a line like a sheet, with pegs. Whoever lifts it is in.
local roadside = include "regions/road/roadside.lua"
return include "places/place.lua" ("regions/road/ToMistForest4", {
  rules = {
    { when = "Int('SideQuests.HeroDogs') >= 10", show = "dogs", load = { "BigDog", "SmallDog" } },
  },
  taps = { dogs = "SideQuests/HeroDogs/Day4/ToMistForest4", signposts = "ToMistForest/ToMistForest4/Signposts" },
  doors = { sheet = "MistForestEntry", milestone = "ToMistForest4_1" },
  saves = "bottle",
  offers = { SetWaterlogged = "waterlogged" },
  dress = { sheet = { InTheWind = { lean = 3, height = 0, stiffness = 20 } } },
  objects = {
    roadside.wind,
    -- The path to the lake begins at the milestone.
    {
      name = "LakePath", position = { 6.6, -2.9, 5.5 }, Collider2D = { box = { 4.4, 1.1 }, isTrigger = true },
      ChangeSceneObject = { delayChangeScene = 0.2 }, Tap = call("ChangeSceneObject.ChangeScene", "ToMistForest4_1"),
    },
  },
  backward = { { to = "ToMistForest3", step = "stepGrass" } },
})
