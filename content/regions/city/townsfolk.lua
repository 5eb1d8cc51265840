-- The people of the town as they stand in its streets.
--   local stand = include "regions/city/townsfolk.lua" "night"
--   people = { stand("Vasco", { feet = { 415, 560 }, on = "N1", talk = "..." }) }
-- `feet` is where he stands, in pixels of the drawing, and `size` how near. Without a talk he has a word for everybody.
local small = { Joe = 0.84, SmallCaterpillar = 0.6 }

return function(light)
  return function(name, o)
    local person = {
      name, depth = 4.6, talk = "City/Passing/" .. name, shade = light == "night" and "#a8a8d8" or nil,
    }
    for word, value in pairs(o) do person[word] = value end
    person.size = (o.size or 0.216) * (small[name] or 1)
    return person
  end
end
