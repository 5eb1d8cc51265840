-- The next road. Footprints come towards whoever stands here, and nobody is in them.
local stage = "Int('SideQuests.Cycle')"
local prints = "step1 step2 step3 step4 step5 step6 step7 step8"
local dress = {}
for name in prints:gmatch "%S+" do dress[name] = {} end

return include "regions/desert/road.lua" ("MistForestDesertLong2", [[
  wait 4
  each 0.55 PlayOneShot('stepSand stepSand stepSand stepSand stepSand stepSand stepSand stepSand')
]], {
  dress = dress,
  functions = { WalkPast = "wait 4\neach 0.55 Appear('" .. prints .. "', 0.1)" },
  rules = {
    { when = stage .. " < 140", run = "WalkPast()", talk = "SideQuests/Cycle/Day4/MistForestDesertLong2/FirstTime", wait = 0 },
    { when = stage .. " >= 140", show = prints },
  },
  forward = { { to = "MistForestDesert3", after = "SetMovement" }, { to = "MistForestDesert3", arrow = stage .. " >= 140" } },
})
