-- The next road. Footprints come towards whoever stands here, and nobody is in them.
local stage = "Int('SideQuests.Cycle')"
local dress, prints, comes = {}, "", "wait 0.8\n"
for i = 1, 8 do
  local step = "step" .. i
  dress[step] = {}
  prints = prints .. step .. " "
  comes = comes .. ("Appear('%s', 0.1) PlayOneShot('stepSand')\nwait 0.55\n"):format(step)
  if i == 6 then comes = comes .. "CameraPushed()\n" end  -- somebody makes room
end

return include "regions/desert/road.lua" ("MistForestDesertLong2", comes, {
  dress = dress,
  rules = {
    { hide = "weed1 weed2 signpost peakRight" },  -- it still lacks what the last morning did
    { when = stage .. " < 140", talk = "SideQuests/Cycle/Day4/MistForestDesertLong2/FirstTime", wait = 0 },
    { when = stage .. " >= 140", show = prints },
  },
  forward = {
    { to = "MistForestDesert3", after = "SetMovement" }, { to = "MistForestDesert3", arrow = stage .. " >= 140" },
  },
})
