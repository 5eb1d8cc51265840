-- The people of the town as they stand in its streets.
--   local stand = include "regions/city/townsfolk.lua" "night"
--   people = { stand("Vasco", { feet = { 415, 560 }, on = "N1", talk = "..." }) }
-- `feet` is where he stands, in pixels of the drawing, and `size` how near. Without a talk he has a word for everybody.
local small = { Joe = 0.84, SmallCaterpillar = 0.6 }
-- Those whose drawings don't reach the ground yet: what they have below the hip, and its colour by day and by night.
local looks = {
  PlazaMerchant1 = { "trousers", "#4a4048", "#2c2838" },
  SmallCaterpillar = { "tail", "#ffffff", "#a8a8d8" },
}
local eyes_above_feet = 720 / 837 * (530 + 190)  -- in pixels, at full size

return function(light)
  local is_night = light == "night"
  return function(name, o)
    local look, size = looks[name], (o.size or 0.24) * (small[name] or 1)
    local person = { name, depth = 4.6, talk = "City/Passing/" .. name, shade = is_night and "#a8a8d8" or nil }
    for word, value in pairs(o) do person[word] = value end
    person.size = look and size or size * 0.9
    if look then
      person.legs, person.cloth = look[1], look[is_night and 3 or 2]
      person.eyes, person.feet = { o.feet[1], o.feet[2] - eyes_above_feet * size }, nil
    end
    return person
  end
end
