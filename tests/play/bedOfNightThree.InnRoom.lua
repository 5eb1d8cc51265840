-- The third night's bed leads into another age: same room, and the moon stands at the window.
arrive "InnRoom"
order [[Set("Day", 3) Set("IsMorning", false) Set("TimeLine", 6) Set("TheMainStory.RestSummary", 6)
  Set("TheMainStory.TheMissingWoman", 260) Set("TheMainStory.TheTimeTraveler", 5)]]
enter "DebugScene" arrive "DebugScene" enter "InnRoom" arrive "InnRoom"
see "bed" wait(0.5)
expect(shown "moon3" and not shown "moon1", "no moon of this night at the window")
tap "bed"
readUntil(function() return state() == "BloodMoonInnRoom" end)
expect(story "Day" == 4 and story "IsMorning" and story "TimeLine" == 7)
readUntil(function() return story "TheMainStory.TheTimeTraveler" == 10 end, "No, thank you.") hear()
expect(not story "TheMainStory.TheTimeTraveler.isPlayerAcceptThePower")
see "Backward" tap "Backward" arrive "BloodMoonInnIndoor"
