-- Half a ferry and three cacti, at an hour of the day. The second time little things are different.
--   include "regions/desert/halfFerry.lua" ("MistForestDesert3Sunset", 160, { ... })
-- From that stage of the quest on it is the second time. `cacti` names what has coins in it, and where it is remembered. All
-- other words are those of places/place.lua.
local stage = "Int('SideQuests.Cycle')"

local function purse(name, spot)
  return {
    ClickToGetItem = { startTrans = name, endTrans = "BeforeTheCacti", ShakingPower = 0.05, coinLocation = spot },
    Tap = call("ClickToGetItem.GetCoin"), Collider2D = { fit = "bounds", isTrigger = true },
  }
end

return function(name, second, o)
  local talk = "SideQuests/Cycle/Day4/" .. name .. "/"
  o.taps = { ferry = "SideQuests/Cycle/Day4/MistForestDesert3/Ferry" }
  o.dress = o.dress or {}
  for _, part in ipairs { "hat", "UFO", "cactusHands" } do o.dress[part] = o.dress[part] or {} end
  for cactus, spot in pairs(o.cacti or {}) do o.dress[cactus] = purse(cactus, spot) end
  o.objects = o.objects or {}
  o.objects[#o.objects + 1] = { name = "BeforeTheCacti", position = { 1.2, -1, 1 } }
  o.rules = o.rules or {}
  o.rules[#o.rules + 1] = { when = stage .. " < " .. second, talk = talk .. "Start" }
  o.rules[#o.rules + 1] = { when = stage .. " >= " .. second, talk = talk .. "Second" }
  for _, way in ipairs(o.forward) do way.after = "SetMovement" end
  o.cacti = nil
  return include "regions/desert/sand.lua" (name, o)
end
