-- The flag of `Flag` when no wind blows: its strips hang down along the pole, and give way to a hand.
local u = 0.00481
local hangs = { -72, -16, 5, -8 }  -- degrees of each strip against the one before

local strips
for i = 4, 1, -1 do
  strips = { {
    name = "Flag" .. i, picture = "screen/props#flag" .. i, rotation = { 0, 0, hangs[i] },
    position = i == 1 and { 6 * u, 216 * u, -0.001 } or { 60 * u, 5 * u, -0.001 },
    children = strips,
  } }
end
strips[1].Collider2D = { box = { 240 * u, 60 * u }, offset = { 120 * u, 0 }, isTrigger = true }
strips[1].ShakingObjOnClick = { shakingStrength = 0.03, sound = "touchedCloth" }
strips[1].Tap = call("ShakingObjOnClick.ShakingObj")

return {
  name = "StillFlag",
  children = { { name = "Staff", picture = "screen/props#pole", position = { 0, 0, 0 }, children = strips } },
}
