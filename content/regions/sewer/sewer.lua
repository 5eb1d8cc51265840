-- What all places of the sewer share: the skull that keeps one company, the row of what one has found, and wet feet.
--   include "regions/sewer/sewer.lua" ("Sewer1Mid", { left = "Sewer1Left", ... })
--   skull = { position = ... }   more about the skull here; false: he doesn't come
--   row = false                  without the row
-- All other words are those of places/place.lua.
local things = "regions/sewer/SewerThings#"

-- Water, whichever way one goes.
local function wade(ways)
  if type(ways) == "string" then ways = { to = ways } end
  for _, way in ipairs(ways[1] and ways or { ways }) do way.step = way.to and "stepWater" or nil end
  return ways
end

return function(name, o)
  local objects, rules = o.objects or {}, o.rules or {}
  if o.skull ~= false then
    local skull = { prefab = "regions/sewer/FlyingSkull", active = false, position = { 2.3, 0, 0 } }
    if o.left or o.right then skull.SewerSkullInScene = { YMin = 0.42, YMax = 0.55 } end  -- between row and arrows
    for word, value in pairs(o.skull or {}) do skull[word] = value end
    objects[#objects + 1] = skull
    rules[#rules + 1] = {
      when = "Bool('Sewer.isSkullAcquired') and Int('SideQuests.AelredChest') < 50", show = "FlyingSkull",
    }
  end
  if o.skull ~= false and o.row ~= false then
    o.finds = {
      { "Sewer.isHandleAcquired", things .. "handle" }, { "Sewer.isSkullAcquired", things .. "flyingSkull" },
      when = "Bool('Sewer.isHandleAcquired') or Bool('Sewer.isSkullAcquired')",
    }
  end
  for _, arrow in ipairs { "forward", "left", "right", "backward" } do o[arrow] = o[arrow] and wade(o[arrow]) end
  o.skull, o.row, o.objects, o.rules = nil, nil, objects, rules
  o.isClear = true  -- all that one talks of is here
  return include "places/place.lua" ("regions/sewer/" .. name, o)
end
