-- Half a ferry and three cacti, at an hour of the day. The second time little things are different.
--   include "regions/desert/halfFerry.lua" ("MistForestDesert3Sunset", 160, {
--     cacti = { cactusGale = "Desert3SunsetCactus1" },      those with coins in them, and where that is remembered
--     hat = 1.85,                                           how high above its cactus an old man's hat still is
--     comes = "SlideIn('hat', -4, 0, 6)",                   and how it has got there, if one sees that
--     ... })                                                all other words are those of places/place.lua
-- From that stage of the quest on it is the second time. The hat comes off if somebody waves, and needs the whole day.
local coins = include "places/coins.lua"
local stage, waved = "Int('SideQuests.Cycle')", "Bool('SideQuests.Cycle.WavedBack')"

return function(name, second, o)
  local talk = "SideQuests/Cycle/Day4/" .. name .. "/"
  local first, again = stage .. " < " .. second, stage .. " >= " .. second
  o.chalk = { ferry = { 400, 548, 260, depth = 4.9 } }  -- on the sand before it
  o.taps = { ferry = "SideQuests/Cycle/Day4/MistForestDesert3/Ferry" }
  o.dress, o.objects, o.rules, o.functions = o.dress or {}, o.objects or {}, o.rules or {}, o.functions or {}
  for _, part in ipairs { "UFO", "cactusHands", "coins" } do o.dress[part] = o.dress[part] or {} end
  o.dress.hat = { Swaying = { degrees = 7, period = 3.4 } }
  for cactus, spot in pairs(o.cacti) do o.dress[cactus] = coins(spot, cactus, "BeforeTheCacti", { stays = true }) end
  o.objects[#o.objects + 1] = { name = "BeforeTheCacti", position = { 1.2, -1, 1 } }

  local size = 1 - 0.2 * o.hat
  o.functions.LetTheHatFall = ("Stretch('hat', %g, %g, 0) Shift('hat', 0, %g, 0) Appear('hat', 0.5) %s")
    :format(size, size, o.hat, o.comes or "")
  o.rules[#o.rules + 1] = { hide = "coins" }  -- they are still in the cacti
  o.rules[#o.rules + 1] = { when = first, hide = "cactusHands" }
  o.rules[#o.rules + 1] = { when = first .. " and " .. waved, run = "LetTheHatFall()" }
  o.rules[#o.rules + 1] = { when = first, talk = talk .. "Start" }
  o.rules[#o.rules + 1] = { when = again, talk = talk .. "Second" }
  for _, way in ipairs(o.forward) do way.after = "SetMovement" end
  o.cacti, o.hat, o.comes = nil, nil, nil
  return include "regions/desert/sand.lua" (name, o)
end
