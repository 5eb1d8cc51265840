-- After the queen: three endings on the floor, a leg for a memory, a name against the light, and what the town
-- makes of it.
local town = "TheMainStory.VedOvidIrezav"
local function told(stage, ...)
  see("Panel", 20) hear(...)
  expect(story(town) == stage, ("%s, not %s"):format(story(town), stage))
end

arrive "MistForestMiddleTreeHousesElderRoom"
for i, answer in ipairs { "It's me.", "He's dead.", "I've forgotten." } do
  order([[Set("Day", 4) Set("IsMorning", true) Set("SideQuests.TheMeaningOfLife", 100)]])
  order(([[Set("%s", 2200) Set("IsDead.Gale", %s)]]):format(town, i == 2))
  enter "MistForestMiddleTreeHousesElderRoom" arrive "MistForestMiddleTreeHousesElderRoom" told(2250)
  expect(not sees "betterChair")
  go("Backward", "MistForestMiddleTreeHouses") go("basket", "MistForestBottomTreeHouses")
  go("hypnotistDoor", "MistForestHypnotistRoom")
  see("Panel", 12) readUntil(function() return state() == "TwoMenFighting" end)
  if story(town) < 2400 then order(('Set("%s", 2400)'):format(town)) enter "MistForestHypnotistRoom" end
  waitFor(function() return state() == "MistForestHypnotistRoom" end, 60) told(2450)
  go("Backward", "MistForestBottomTreeHouses") told(2500, answer)
  expect(story(town .. ".ToldThem") == i)
end
go("basket", "MistForestMiddleTreeHouses") go("elderDoor", "MistForestMiddleTreeHousesElderRoom")
see "Forward" tap "Forward"
see("Panel", 12) readUntil(function() return state() == "MistForestTopMaze2" end)
