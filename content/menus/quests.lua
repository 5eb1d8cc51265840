-- The quests with the number of their log, and the four chapters of the journal, which are kept as quests too. Logs 7,
-- 12, 13, 14, 17, 18 and 19 are the road itself: with the journal they make up the progress that saves show.
local quests = {}
for number, name in pairs { [0] = "JoesDream", "TheAmazingStone", "OniTheOnly", "TheMovingStatue", "FishingMaster",
  "TheMeaningOfLife",
  "TheSecretInConfessionRoom", "RedMushroomWhiteMushroom", "TheStalker", "SubGodfather", "Gamble", "GoodToBeAlive",
  "Cycle", "AelredChest",
  "TinasQuest", "Twins", "HeroDogs", "Backlash", "UltimateGoal", "Farewell" } do
  quests[#quests + 1] = { name = name, QuestNumber = number, IsSideQuest = true }
end
table.sort(quests, function(a, b) return a.QuestNumber < b.QuestNumber end)
for chapter = 1, 4 do quests[#quests + 1] = { name = "Journal" .. chapter, IsSideQuest = false } end
return quests
