-- What comes out of the fire on the fifth night: bones, then Rosebeth herself, who is seen where she floats while she
-- speaks. When she has gone nothing of her is left.
arrive "ToBeachNight"
order [[Set("Day", 5) Set("IsMorning", false) Set("TimeLine", 10) Set("SideQuests.Farewell", 50)
  Set("SideQuests.Farewell.IsGoingToResurrectionNight5", true)
  AcquireItem("HarpyBone", false) AcquireItem("LifeEssence", false)]]
enter "ToBeachNight" wait(3)
touch "campFire"
readUntil(function() return shown "farewareRosebethCorpse" end, "Light it.")
expect(not shown "farewareRosebethNormal", "she is there before her bones")
waitFor(function() return shown "farewareRosebethNormal" end)
readUntil(function() return (said() or {}).name == "Witch" end)
expect(shown "farewareRosebethNormal" and not shown "farewareRosebethCorpse", "she speaks, and isn't seen")
readUntil(function() return story "SideQuests.Farewell" == 120 end)
expect(not shown "farewareRosebethNormal" and not shown "farewareHush", "something of her stays")
expect(shown "farewareYannyHere")
