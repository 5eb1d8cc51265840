-- The second day behind the red gate, as those walk it who strike whoever has done nothing, and those who are sorry:
-- how it begins, the demon, and the way to bed.
local function stage() return story "TheMainStory.TheOrientalWarrior" end

-- The living enemy, as soon as there is one.
function foe() return waitFor(function() return enemy().parts and enemy() end, 40) end
function skip() foe() waitFor(winAtOnce) end

function beginTheSecondDay()
  arrive "JapaneseShrine"
  order [[Set("TheMainStory.TheOrientalWarrior", 8) Set("TheMainStory.VedOvidIrezav", 7)]]
  order [[Set("TheMainStory.TheMissingWoman", 11)]]
  order [[Set("Day", 2) Set("TimeLine", 3) Set("IsMorning", true) Set("TheMainStory.RestSummary", 2)]]
  enter "DebugScene" arrive "DebugScene" enter "JapaneseShrine" arrive "JapaneseShrine"
  see "Panel" hear()
end

-- The corridor backwards, and out at the speed of light.
function throughTheSecondHalf()
  readUntil(function() return player "battle" == 1 end)
  skip() skip()
  see("Panel", 20)
  readUntil(function() return stage() == 9 and player "talking" == 0 end, "Turn round.")
  arrive("JapaneseShrine", 40)
end

-- He has put his sword away. In there it's out all the same.
function sitDownToSupper()
  wait(1) press "O" expect(player "sheathed" == 1)
  tap "murderRoomSprite" arrive "MurderRoom"
  see "candle" wait(1) tap "candle"
end

-- The demon, a stone behind him, and the way out. `isAsFed(health)` says whether he is as strong as he was fed.
function beatTheDemon(isAsFed, complaint)
  arrive "JapaneseShrine" wait(3) tap "demonRoomSprite" arrive "DemonRoom"
  see "Panel" hear() tap "bossDoorLeft"
  local function demon() return enemy "Demon" end
  expect(isAsFed(foe().maxHP), complaint)
  cutPart(demon, "body", 250) wait(0.1)
  expect(heard "swordOnFlesh", "after the suppers nobody hears a cut")
  local longest = 0
  while (demon().hp or 0) > 0 do
    cutPart(demon, "body", 420)
    longest = math.max(longest, player "streak")
  end
  expect(longest > 0, "after the suppers cuts in a row don't count any more")
  see("Panel", 12) hear()
  expect(stage() == 11)
  see("chalk", 15) tap "stone"
  see("Panel", 8) hear()
  see "EntryToTheLastRoom" tap "EntryToTheLastRoom"
  see "bottle" wait(1) tap "bottle"
  see("Panel", 9) readUntil(function() return stage() == 12 end)
  see("EntryToLeaveTheLastRoom", 5) tap "EntryToLeaveTheLastRoom" arrive "JapaneseShrine"
end

-- Out into the noon, home, and to bed.
function goToBed()
  local function go(arrow, scene) see(arrow, 30) tap(arrow) arrive(scene) wait(1) end
  wait(1) tap "road" hear() arrive "ToWindMill1_3"
  skip() wait(3)
  expect(stage() == 30)
  go("Backward", "ToWindMill1_2") go("Backward", "ToWindMill")
  see "Panel" hear()
  expect(stage() == 40)
  wait(0.5) tap "gate" see "Back to town." hear "Back to town."
  arrive "CityMorning"
  see "Inn" wait(0.3) tap "Inn" see "Yes" tap "Yes" arrive "Inn"
  see "door" wait(0.5) tap "door" arrive "InnIndoor"
  see "Right" tap "Right" hear()
  arrive "InnRoom"
  wait(1) tap "bed" see "Panel"
  for _, place in ipairs { "Dream", "Tibet", "InnRoom" } do readUntil(function() return state() == place end) end
  expect(story "TheMainStory.TheTimeTraveler" == 1)
end
