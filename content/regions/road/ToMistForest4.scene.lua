-- The mist hangs on a line like a sheet, with pegs. Whoever lifts it is in.
local roadside = include "regions/road/roadside.lua"

-- It breathes, and rises for whoever goes in.
local lifted = {
  Animator = { rig = {
    parameters = { "Lift" },
    states = {
      Idle = {
        loop = true,
        clip = {
          length = 5,
          tracks = { ["."] = { scaleY = { 0, 1, 2.3, 0.985, 5, 1 }, rotation = { 0, -0.35, 2.5, 0.35, 5, -0.35 } } },
        },
      },
      Lifted = { clip = { length = 1.1, tracks = { ["."] = { scaleY = { 0, 1, 1.1, 0.12, "InOutSine" } } } } },
    },
    transitions = { { on = "Lift", to = "Lifted", blend = 0.1 } },
  } },
}

return include "places/place.lua" ("regions/road/ToMistForest4", {
  rules = {
    { when = "Int('SideQuests.HeroDogs') >= 10", show = "dogs", load = { "BigDog", "SmallDog" } },
  },
  taps = { dogs = "SideQuests/HeroDogs/Day4/ToMistForest4", signposts = "ToMistForest/ToMistForest4/Signposts" },
  doors = {
    sheet = { to = "MistForestEntry", run = "Cue('sheet', 'Lift')", step = "touchedCloth", wait = 0.9 },
    milestone = { to = "ToMistForest4_1", step = "stepGrass" },
  },
  saves = "bottle",
  cards = { SetWaterlogged = "regions/road/ToMistForest4CloseUps#waterlogged" },
  dress = { sheet = lifted },
  objects = {
    roadside.wind,
    -- The path to the lake begins at the milestone.
    {
      name = "LakePath", position = { 6.6, -2.9, 5.5 }, Collider2D = { box = { 4.4, 1.1 }, isTrigger = true },
      Tap = call("Place", "Visit.Touch", "milestone"),
    },
  },
  backward = { { to = "ToMistForest3", step = "stepGrass" } },
})
