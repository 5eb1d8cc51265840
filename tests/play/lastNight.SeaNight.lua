-- Night 5 on the road of the farewell: out over the sea, no fight, the lizard leaves, and home into the sixth day.
arrive "SeaNight"
order [[Set("Day", 5) Set("IsMorning", false) Set("TimeLine", 10) Set("IsSellswordSaved", true)]]
order [[Set("SideQuests.Farewell", 140) Set("TheMainStory.TheSaintEnd", 2)]]
enter "SeaNight" arrive "SeaNight"
readUntil(function() return state() == "IslandBeachNight" end)
readUntil(function() return sees "Left" end)
expect(story "SideQuests.Farewell" == 180)
tap "Left" arrive "IslandNight"
expect(not sees "Backward")
readUntil(function() return sees "Backward" end)
expect(story "SideQuests.Farewell" == 220)
tap "Backward" arrive "IslandBeachNight"
readUntil(function() return sees "One star more. It yawns." end)
hear()
expect(story "SideQuests.Farewell" == 240)
-- Who looks back finds the island empty, and his way home.
tap "Left" arrive "IslandNight"
go("Backward", "IslandBeachNight")
tap "boat" readUntil(function() return state() == "SeaNight" end, "Row home.")
readUntil(function() return state() == "SeaMorning" end)
expect(story "SideQuests.Farewell" == 260)
readUntil(function() return sees "Forward" end)
expect(story "Day" == 6 and story "IsMorning" == true and story "TimeLine" == 11)
tap "Forward" arrive "ToBeach"
