-- What the roads of the last night share: the wind, what leans with it, and the mill that turns for nobody.
--   include "regions/bloodMoon/road.lua" ("BloodMoonToWindMill", { left = "...", ... })
local roadside = include "regions/road/roadside.lua"

return function(name, o)
  o.dress = include "regions/bloodMoon/embers.lua" ("regions/bloodMoon/" .. name, o.dress)
  o.dress.sails = roadside.sails
  o.objects = o.objects or {}
  table.insert(o.objects, roadside.wind)
  o.air = "bloodMoonAmb"
  return include "places/place.lua" ("regions/bloodMoon/" .. name, o)
end
