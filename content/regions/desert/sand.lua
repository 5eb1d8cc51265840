-- What all places of the desert share: sand underfoot, a wind of day or night, and talks that leave the picture clear,
-- since they speak of it.
--   include "regions/desert/sand.lua" ("MistForestDesertLong1", { isNight = true, ... })
-- All other words are those of places/place.lua.
return function(name, o)
  for _, ways in ipairs { o.forward or {}, o.left or {}, o.right or {}, o.backward or {} } do
    for _, way in ipairs(ways[1] and ways or { ways }) do way.step = not o.leaving and "stepSand" or nil end
  end
  o.isClear = true
  o.air = o.isNight and "desertNightAmb" or "desertAmb"
  o.isNight = nil
  return include "places/place.lua" ("regions/desert/" .. name, o)
end
