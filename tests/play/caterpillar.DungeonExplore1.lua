-- Three caterpillars in two waves: they bite who stands there, lose their lips, and leave nothing behind that moves.
arrive "DungeonExplore1"
waitFor(function() return fight "Caterpillar" end)
waitFor(function() return enemy().hp end)
expect(player "battle" == 1)
local whole = player "hp"
waitFor(function() return player "hp" < whole end, 30)
local function lips() return partOf(enemy(), "lips") end
while lips() do
  waitFor(function() return player "energy" > 45 end)
  slash(lips(), 200, 90)
end
expect(enemy().hp, "it died of its lips")
win()
waitFor(function() return player "battle" == 0 end)
see "Left"
