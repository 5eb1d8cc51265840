-- The way out: whoever trusts the coachman, whoever doesn't, and whoever isn't ready yet. Then the road home, and a
-- dream.
local function night() return story "TheMainStory.TheTimeTraveler" end
local function toGate(isDistrusted)
  order(([[
    Set("Day", 4) Set("IsMorning", false) Set("SideQuests.TinasQuest", 550) Set("TheMainStory.TheTimeTraveler", 3100)
    Set("About.HorseRider.CantBeTrusted", %s)
  ]]):format(isDistrusted))
  enter "CastleMap" arrive "CastleMap"
  see "gate" wait(0.3) tap "gate" see "Yes" tap "Yes" arrive "CastleGate"
end

arrive "CastleGate"
toGate(true)
hear "Not yet." expect(night() == 3150)
see "Backward" tap "Backward" arrive "CastleMap"
see "gate" wait(0.3) tap "gate" see "Yes" tap "Yes" arrive "CastleGate"
see("Panel", 4) hear "Not yet."  -- he strikes only once, and asks again

toGate(false)
hear "Not yet."
enter "CastleMap" arrive "CastleMap" enter "CastleGate" arrive "CastleGate" wait(2.5)
expect(not sees "Panel", "somebody who is trusted can wait")
tap "coachman" wait(0.6) hear "A moment longer." expect(night() == 3150)
tap "castleGate" wait(0.6) hear "Those who could. Drive."
wait(2) expect(not sees "Backward", "nobody turns back now")
arrive("LeavingCastle", 15)
readUntil(function() return state() == "Training" end)
readUntil(function() return state() == "LeavingCastle" end)
expect(story "Day" == 5 and night() == 3300)
readUntil(function() return state() == "ToMistForest3" end)
expect(night() == 3350)
