-- The first night: a dead man before the church, and an answer in writing.

arrive "InnRoom"
checkpoint "Night1Begin" arrive "InnIndoor"
order [[Set("SideQuests.TheSecretInConfessionRoom", 1)]]
see "hunterSitNight1" tap "hunterSitNight1" see "Something has stopped, over by the church." hear()
see "Backward" tap "Backward" arrive "InnNight"
expect(not sees "meeliaNight1", "Meelia comes when somebody has heard Vasco")
see "Backward" tap "Backward" arrive "CityNight"
travel "Church" arrive "ChurchNight"
see "LaurelHere" tap "LaurelHere" hear()
see "VascoHere" tap "VascoHere" hear()
expect(story "TheMainStory.TheOrientalWarrior" == 2 and story "TheMainStory.TheMissingWoman" == 4)

-- Behind his back one of the statues takes a step, but not one more each time.
local function turnYourBack()
  wait(0.5) touch "statueRight" see "Panel"
  readUntil(function() return player "talking" == 0 end, "Turn your back on them.")
  return (place "statueRight")
end
local aside = turnYourBack()
expect(turnYourBack() == aside, "the statue walks off")

wait(0.5) tap "door" arrive "CathedralMainNight"
see "Left" tap "Left" arrive "CathedralConfessionNight"
wait(0.5) tap "enter" arrive "ConfessionRoom"
hear()
expect(not sees "Right", "he writes, and one waits")
see("Paper", 12) tap "Paper" wait(1) press "Return" hear()
see "Right" tap "Right" arrive "CathedralConfessionNight"
see "Right" tap "Right" arrive "CathedralMainNight"
