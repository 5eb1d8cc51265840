-- The mouse says what a click would do: look, talk or take.
local function over(thing)
  see(thing)
  local x, y = place(thing)
  pointer("move", x, y) wait(0.2)
  return player "cursor"
end
arrive "CityMorning"
order [[Set("Day", 4) Set("IsMorning", true)]]
enter "Fountain" arrive "Fountain" readUntil(function() return sees "Backward" end)
local arrow, eye, bubble, hand = 0, 1, 2, 3
expect(over "stall" == eye and over "SmallDogHere" == bubble and over "fountain" == hand and over "Backward" == arrow)
tap "SmallDogHere" see("Panel", 8)
expect(player "cursor" == arrow, "while they talk nothing else answers")
