-- Three who have an alibi, a girl outside the light, and the dream that follows.
arrive "ShopsNight"
checkpoint "Night1Begin" arrive "InnIndoor"
order [[Set("SideQuests.TheSecretInConfessionRoom", 2) Set("TheMainStory.TheMissingWoman",
  4) Set("TheMainStory.TheOrientalWarrior", 2)]]
enter "ShopsNight" arrive "ShopsNight"
wait(0.5) tap "storeDoor" arrive "GeneralStore"
see "ChristieNight1" tap "ChristieNight1" hear()
enter "InnNight" arrive "InnNight"
see "meeliaNight1" tap "meeliaNight1" hear()
wait(0.5) tap "door" arrive "InnIndoor"
see "OniHere" tap "OniHere" hear()
see "RobertN1" tap "RobertN1" hear()
expect(story "TheMainStory.TheOrientalWarrior" == 3 and story "TheMainStory.TheMissingWoman" == 6)
see "Backward" tap "Backward" arrive "InnNight"
hear()
expect(story "TheMainStory.TheOrientalWarrior" == 4)
wait(0.5) tap "door" arrive "InnIndoor"
see "Right" tap "Right" hear "Good night, Robert."
arrive "InnRoom" wait(1) tap "bed"
readUntil(function() return state() == "Dream" end)
expect(story "Day" == 2 and story "IsRaining", "it will rain, as Robert said")
