-- Lunch for two, laid in a crater twenty years ago. The time machine stands beside it, and its door can be played with.
local stage = "Int('TheMainStory.TheTimeTraveler')"

return include "places/place.lua" ("regions/bloodMoon/BloodMoonVolcano", {
  place = "Location/BloodMoonVolcano",
  isClear = true,
  cast = { always = "Igor SmallCaterpillar" },
  people = {
    {
      "Igor", pose = "sits", feet = { 636, 602 }, depth = 5.1, size = 0.225, shade = "#ffd0b0",
      talk = "TheTimeTraveler/BloodMoon/Volcano/Board",
    },
    {
      "SmallCaterpillar", name = "Night3CaterPillarInScene", when = "not Bool('IsDead.smallCaterPillar')",
      feet = { 986, 671 }, depth = 4.6, size = 0.153, shade = "#ffd0b0",
      talk = "TheTimeTraveler/BloodMoon/Volcano/Caterpillar",
    },
  },
  dress = include "regions/bloodMoon/embers.lua" ("regions/bloodMoon/BloodMoonVolcano", {}),
  objects = {
    {
      name = "Machine", position = { -3.4, -1.1, 5.5 }, scale = 1.5,
      UILogicBloodMoonVolcano = { timeMachine = "Machine/TimeMachine" },
      children = {
        { prefab = "characters/TimeMachine" },
        {
          name = "Door", position = { 0, 0, -0.02 }, Collider2D = { box = { 1.25, 1.25 }, isTrigger = true },
          Tap = call("Machine", "UILogicBloodMoonVolcano.IncreaseToggleDoorCount"),
        },
      },
    },
  },
  taps = { lunch = { of = "Metal" } },
  rules = {
    { when = stage .. " < 250", show = "steam", follows = true },
    { when = stage .. " >= 250", show = "bones", follows = true },
    { when = stage .. " < 250", talk = "TheTimeTraveler/BloodMoon/Volcano/Start" },
  },
  right = { to = "BloodMoonVolcano2", step = "stepGravel" },
})
