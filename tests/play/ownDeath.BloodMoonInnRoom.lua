-- The last night of the last age, for somebody who freed the sellsword on the first morning and takes the moon's gift:
-- from the bed, past people who stand beside their own deaths, to the cliff where his own waits for him.
local function stage() return story "TheMainStory.TheTimeTraveler" end

arrive "BloodMoonInnRoom" wait(0.5)
order [[Set("Day", 4) Set("IsMorning", true) Set("TheMainStory.TheTimeTraveler", 5) Set("IsSellswordSaved", true)
  Set("IsDead.Christie", true) Set("TheMainStory.TheMissingWoman.isOniAlive", true)]]
enter "DebugScene" arrive "DebugScene" enter "BloodMoonInnRoom" arrive "BloodMoonInnRoom"
see "sellSwordSit" see("Panel", 8)
expect(not plays "bloodMoonCity", "it is silent while he sits there")
hear("Give it to me.", "Never fall.")
expect(stage() == 10 and story "TheMainStory.TheTimeTraveler.UnlimitDefense")
go("Backward", "BloodMoonInnIndoor") hear "Taste the soup."
go("Backward", "BloodMoonInn") hear "Whistle."
expect(stage() == 20)

-- He comes forward to speak, and is back in his place afterwards.
touch "VascoDeathInScene" hear()
see "VascoDeathInScene" gone "VascoDeath"

go("Left", "BloodMoonShops")
touch "storeDoor" hear "Go in." arrive "BloodMoonGeneralStore"
touch "christieInScene" hear()
go("Backward", "BloodMoonShops")
touch "weaponDoor" hear "Go in." arrive "BloodMoonWeapon" wait(1)
expect(not sees "oniInScene" and sees "onisDeath", "he is alive today; only his death waits")
go("Backward", "BloodMoonShops")
go("Left", "BloodMoonChurch") go("Left", "BloodMoonFountain") go("Left", "BloodMoonToWindMill")

-- Whoever never falls feels it in the first fight.
waitFor(function() return player "battle" == 1 end)
weaken(20) wait(1)
expect(player "hp" > 60, "he never falls")
skipFight(5) gone("eyes5", 6)
go("Left", "BloodMoonToWindMill1_2") go("Backward", "BloodMoonToWindMill") wait(1.5)
expect(player "battle" == 0, "the eyes were beaten already")
go("Left", "BloodMoonToWindMill1_2") go("Forward", "BloodMoonToWindMill1_3")
skipFight(5)
go("Forward", "BloodMoonToWindMill1_4")

touch "yourDeath" hear "Not yet."
touch "lastPost" hear "Jump."
gone("yourDeath", 4)
expect(not sees "Backward", "nobody turns round any more")
arrive("BloodMoonDungeon1_1", 15)
