-- The next road. Footprints come towards whoever stands here, and nobody is in them.
local stage = "Int('SideQuests.Cycle')"
local dress, prints, comes = {}, "", "wait 0.8\n"
for i = 1, 8 do
  local step = "step" .. i
  dress[step] = {}
  prints = prints .. step .. " "
  comes = comes .. ("Appear('%s', 0.1) PlayOneShot('stepSand') %s\nwait 0.55\n"):format(step, i == 7 and "CameraPushed()" or "")
end

return include "regions/desert/road.lua" ("MistForestDesertLong2", comes, {
  dress = dress,
  rules = {
    { when = stage .. " < 140", talk = "SideQuests/Cycle/Day4/MistForestDesertLong2/FirstTime", wait = 0 },
    { when = stage .. " >= 140", show = prints },
  },
  forward = { { to = "MistForestDesert3", after = "SetMovement" }, { to = "MistForestDesert3", arrow = stage .. " >= 140" } },
})
