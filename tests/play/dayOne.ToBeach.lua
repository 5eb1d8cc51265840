-- The first morning in town: from the beach to the inn, the church and the Saint, and back to Robert.

arrive "ToBeach"
order [[Set("TheMainStory.LeaveTheIsland", 40)]]
enter "Church" arrive "Church"
enter "ToBeach" arrive "ToBeach"
see "Panel" hear()
expect(story "TheMainStory.LeaveTheIsland" == 45 and story "SideQuests.JoeMission" == 1,
  "the town has something to offer")

see "Right" tap "Right" arrive "CityMorning"
see "Mark"
expect(not sees "Church", "first the inn")
travel "Inn" arrive "Inn"
see "door" wait(0.5) tap "door" arrive "InnIndoor"
hear()
expect(story "TheMainStory.VedOvidIrezav" == 2 and sees "hunterSitDay1", "Gale has sat down")
see "Backward" tap "Backward" arrive "Inn"
see "Backward" tap "Backward" arrive "CityMorning"

travel "Church" arrive "Church"
hear()
see "day1Badge" tap "day1Badge" hear()
gone "day1Badge"
wait(0.5) tap "door" arrive "CathedralMain"
see "TheSaintDay1" tap "TheSaintDay1" hear()
expect(story "TheMainStory.TheMissingWoman" == 2)
see "Backward" tap "Backward" arrive "Church"
see "Left" tap "Left" arrive "CityMorning"

travel "Inn" arrive "Inn"
see "door" wait(0.5) tap "door" arrive "InnIndoor"
hear()
expect(story "TheMainStory.VedOvidIrezav" == 4)
see "Right" tap "Right" see "Panel" hear()
expect(state() == "InnIndoor", "nobody sleeps before his errands")
