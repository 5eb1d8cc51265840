-- Whoever left the sellsword in his cell on the first morning meets him in it, ten thousand years too early. One can
-- free him now, or leave him again: an ending hangs on that. Both ways lead into the jail of the last age.

arrive "BloodMoonToWindMill1_4"
order [[Set("Day", 4) Set("IsMorning", true) Set("TheMainStory.TheTimeTraveler", 20) Set("IsSellswordSaved", false)]]
for _, isFreed in ipairs { false, true } do
  touch "yourDeath" hear "Jump."
  arrive("BloodMoonDungeon1_1_10000Ago", 15)
  go("Forward", "BloodMoonDungeon1_2_10000Ago") go("Forward", "BloodMoonDungeon1_3_10000Ago")
  see("Panel", 8)
  if isFreed then hear "Come out." else hear("You stay here.", "Yes.") end
  expect(not sees "Forward" and not sees "Backward", "nobody walks away from him")
  arrive("BloodMoonDungeon1_1", 12)
  expect(story "IsSellswordSaved" == isFreed)
  if not isFreed then enter "BloodMoonToWindMill1_4" arrive "BloodMoonToWindMill1_4" end
end
-- Once he is free the cliff leads here at once.
enter "BloodMoonToWindMill1_4" arrive "BloodMoonToWindMill1_4"
touch "yourDeath" hear "Jump." arrive("BloodMoonDungeon1_1", 15)
