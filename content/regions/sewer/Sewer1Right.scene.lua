-- The government of the mice, in session.
local coins = include "places/coins.lua"
return include "regions/sewer/session.lua" ("Sewer1Right", {
  spawner = "SewerMouseLv1_1_2", done = "Sewer.isSewer1RightBattleDone",
}, {
  dress = { coins = coins("Sewer1Right", "coins", "Ledge", { count = 3 }) },
  objects = { { name = "Ledge", position = { 1.4, -1, 0 } } },
  forward = { to = "Sewer2Right", at = { 640, 370 } },  -- above the desk
  left = "Sewer1Mid",
})
