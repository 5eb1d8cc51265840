-- A letter is read first; then people speak on beside it. By pointer, keys and pad.
local letter = "CastleKitchen/Letter"
local devices = { function() tap "Reading" end, function() press "Return" end, function() press "pad:a" end }

arrive "InnIndoor"
for _, use in ipairs(devices) do
  order("ReadParchment('" .. letter .. "')")
  see "Reading"
  use()
  expect(sees "Reading", "nobody skips a letter in a hurry")
  wait(1)
  use()
  gone "Letter"
end

talk "City/InnIndoor/SoupPot"
see "Panel"
order("ReadParchment('" .. letter .. "')")
for _ = 1, 3 do
  wait(0.6)
  press "Return"
end
expect(not sees "Reading" and sees "Letter", "it lies beside the talk")
hear()
gone "Letter"
see "Backward"  -- nobody is busy any more

order("ReadParchment('" .. letter .. "')")
see "Reading"
enter "Inn" arrive "Inn"
expect(not sees "Letter", "a letter stays where it is read")

-- A close-up may lie on another one: a touch puts both away.
order "SetBoardPanle(true) SetBoardRemovePanle(true)"
see "boardRemoveWeapon" wait(0.5)
order "SetBoardPanle(false)"
expect(not sees "Backward", "there is still something to read")
tap { 900, 640 }
gone "boardRemoveWeapon" see "Backward"
