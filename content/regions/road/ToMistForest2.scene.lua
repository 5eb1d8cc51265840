-- A hill that looks like somebody asleep, and breathes like him. On the fifth day Igor's machine stands before it.
local clip = include "places/clip.lua"
local roadside = include "regions/road/roadside.lua"

-- The field over him rises and falls.
local breath = { Animator = clip(6.4, { scaleY = { 0, 1, 2.8, 1.035, 6.4, 1 } }, "again") }

-- The machine rises and is gone. With damage it needs three tries.
local up = {
  ["."] = { y = { 0, 0, 1.2, 0.15, 5, 16, "InCubic" } },
  Shakes = { rotation = { 0, 0, 0.4, 2, 0.9, -2, 1.4, 1, 5, 6 } },
}
local coughing = {
  ["."] = {
    y = { 0, 0, 1.4, 1.1, 2, 0, "OutBounce", 3.6, 2, 4.4, 0, "OutBounce", 6, 0.2, 11, 17, "InCubic" },
    x = { 0, 0, 6, 0, 11, -5, "InSine" },
  },
  Shakes = { rotation = { 0, 0, 0.6, 9, 1.4, -8, 2, 3, 3, -14, 4.4, 4, 5, -3, 6, 3, 8, -24, 9.4, 18, 11, 60 } },
}
local machine = {
  parameters = { "Leave", "LeaveWithDamage" },
  first = "Stands",
  states = {
    Stands = { loop = true, clip = { length = 2, tracks = {} } },
    Leaves = { clip = { length = 5, tracks = up } },
    LeavesDamaged = { clip = { length = 11, tracks = coughing } },
  },
  transitions = { { on = "Leave", to = "Leaves" }, { on = "LeaveWithDamage", to = "LeavesDamaged" } },
}

-- The machine that has fought, without its gun.
local battered = { name = "Battered", active = false, children = {
  include "combat/puppet.lua" ("bosses/timeMachine", {
    at = { 0, 0, 0 }, scale = 1.2, plain = true,
    dress = { timeMachineGun = { active = false }, doorDents = { active = true }, windowCracks = { active = true } },
  }),
} }

return include "places/place.lua" ("regions/road/ToMistForest2", {
  cast = { D4 = "Warrior1 Warrior2", D5 = "Igor Guganza" },
  people = {
    {
      "Warrior1", name = "day4Warrior1", on = "D4",
      feet = { 480, 554 }, depth = 4.7, size = 0.18,
      talk = "ToMistForest/ToMistForest2/Warriors",
    },
    {
      "Warrior2", name = "day4Warrior2", on = "D4",
      feet = { 384, 558 }, depth = 4.8, size = 0.18,
      talk = "ToMistForest/ToMistForest2/Warriors",
    },
    {
      "Igor", head = 70, name = "Igor70", waits = true, feet = { 530, 560 }, depth = 4.6, size = 0.18,
    },
  },
  taps = { sleeper = "ToMistForest/ToMistForest2/Hill" },
  cards = { SetHillPanel = "regions/road/ToMistForest2CloseUps#hill" },
  exact = "sleeper",  -- over him is the sky
  dress = { wheat = { active = false }, blanket = breath },
  objects = {
    roadside.wind,
    roadside.wheat { { -70, 160, 700 }, { 1130, 1340, 690 } }, roadside.poppies { { 200, 716 }, { 1090, 716 } },
    {
      name = "TimeMachineInScene", active = false, position = { -2.6, -0.5, 5 }, Animator = { rig = machine },
      children = {
        { name = "Shakes", children = { { prefab = "characters/TimeMachine", name = "Hull", scale = 1.35 },
          battered } },
      },
    },
  },
  rules = {
    {
      on = "D5",
      when = "Int('TheMainStory.TheTimeTraveler') == 3400",
      show = "Igor70",
      talk = "TheTimeTraveler/Day5/ToMistForest2",
      wait = 0,
    },
  },
  forward = { { to = "ToMistForest3", step = "stepGrass" } },
  backward = { { to = "ToForest", step = "stepGrass" } },
})
