-- A road on which one looks round before one goes on: first from its left, then slowly to the right and back.
--   include "regions/desert/road.lua" ("MistForestDesertLong1", "wait 1\nAppear('weed1', 1)", { ... })
-- The orders are what happens meanwhile. All other words are those of places/place.lua.
return function(name, meanwhile, o)
  o.views = {
    SetToLeft = { x = { 0, -3.5, 60, -3.5 } },
    LookRound = { x = { 0, -3.5, 8, 3.5, "InOutSine", 12, 0, "InOutSine" } },
    along = "bank",
  }
  o.functions = o.functions or {}
  o.functions.LeftToRightToMid = "LookRound()\n" .. meanwhile
  return include "regions/desert/sand.lua" (name, o)
end
