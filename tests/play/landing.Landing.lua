-- Through the tree tops, by coach, past the crows and down a ladder to staff and ingredients.
local function stage() return story "TheMainStory.TheTimeTraveler" end

arrive "Landing"
order [[Set("Day", 4) Set("TimeLine", 7) Set("TheMainStory.TheTimeTraveler", 410)]]
enter "Landing" wait(0.2) arrive "Landing"
expect(not sees "hole" and not sees "glider", "nobody has come through yet")
readUntil(function() return sees "A man flew. So." end)
readUntil(function() return sees "In the tree tops there's a hole now, exactly your shape. It even has the sword." end)
readUntil(function() return state() == "ToCastle1" end)
expect(stage() == 1000 and story "IsMorning" == false and story "TimeLine" == 8)

readUntil(function() return state() == "ToCastle2" end, "I'll sit behind you, with the sword out.")
expect(stage() == 1200 and story "About.HorseRider.CantBeTrusted")
readUntil(function() return state() == "Home" end)
readUntil(function() return state() == "ToCastle2" end)
expect(stage() == 1350)
readUntil(function() return winAtOnce() end)  -- the centaur has a play of his own
see("Panel", 12) hear() see "Left" tap "Left" arrive "ToCastle3"
expect(stage() == 1450)
readUntil(function() return state() == "SewerStarting" end, "You're an ingredient.")
expect(stage() == 1550)

-- Whoever comes back to the road finds the coach, and gets in.
order [[Set("TheMainStory.TheTimeTraveler", 1100)]]
enter "ToCastle1" arrive "ToCastle1" see "coach" wait(0.5) tap "coach" arrive "ToCastle2"
