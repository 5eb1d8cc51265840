-- A letter under a fork, and a clean patch where a second one was.
local quest = "Int('SideQuests.AelredChest')"
return include "regions/sewer/sewer.lua" ("SewerExit", {
  row = false,
  taps = { letter = "SideQuests/AelredChest/Letter", forks = "Castle/Sewer/Forks" },
  reads = { Parchment = "SewerExit/Letter" },
  forward = { { to = "SewerUnderKitchen", arrow = quest .. " >= 50" }, { to = "SewerUnderKitchen", after = "AssignButtons" } },
})
