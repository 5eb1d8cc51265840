-- A letter under a fork, and a clean patch where a second one was.
return include "regions/sewer/sewer.lua" ("SewerExit", {
  row = false,
  taps = { letter = "SideQuests/AelredChest/Letter", forks = "Castle/Sewer/Forks" },
  rules = { { when = "Int('SideQuests.AelredChest') < 50", show = "FlyingSkull" } },  -- nobody comes here without him
  -- Over your shoulder.
  objects = { { name = "BesideTheLetter", position = { 1.85, 0.1, 0 } } },
  functions = { ReadAlong = "Tell('FlyingSkull', 'SewerSkullInScene.ComeBeside', 'BesideTheLetter', 9)" },
  reads = { Parchment = "SewerExit/Letter" },
  forward = {
    { to = "SewerUnderKitchen", arrow = "Int('SideQuests.AelredChest') >= 50" },
    { to = "SewerUnderKitchen", after = "AssignButtons" },
  },
})
