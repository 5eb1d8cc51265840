-- A letter is read first; then people speak on beside it. By pointer, keys and pad.
local letter, last = "CastleKitchen/Letter", "Eat. You'll be missed."
local devices = { function() tap "Veil" end, function() press "Return" end, function() press "pad:a" end }

arrive "InnIndoor"
for _, use in ipairs(devices) do
  order("ReadParchment('" .. letter .. "')")
  wait(0.1)
  use()
  expect(sees "Veil", "nobody skips a letter in a hurry")
  wait(1)
  use()
  gone "Sheet"
end

talk "City/InnIndoor/SoupPot"
see "Panel"
order("ReadParchment('" .. letter .. "')")
for _ = 1, 3 do
  wait(0.6)
  press "Return"
end
expect(not sees "Veil" and sees "Sheet", "it lies beside the talk")
hear()
gone "Sheet"
expect(player "battle" == 0)
wait(0.5)
tap "pot"
see "Panel"
