-- A quest that can't be won any more ends on the day when that is certain. Whoever has done his part by then goes on.

-- The first morning is 1, the first night 2.
local function setClock(time, lastRest)
  order(("Set('TimeLine', %d) Set('Day', %d) Set('IsMorning', %s) Set('TheMainStory.RestSummary', %d)"):format(
    time, (time + 1) // 2, tostring(time % 2 == 1), lastRest))
end
local function visit(time, scene, more)
  return function()
    setClock(time, time - 1)
    enter(scene) arrive(scene) wait(1)
    if more then more() end
  end
end
local function sleep(time)
  return function()
    setClock(time, time)
    enter "InnRoom" arrive "InnRoom" wait(1) tap "bed"
    readUntil(function() return state() ~= "InnRoom" and state() ~= "" end)
  end
end
local function tread()
  talk "SideQuests/TheMeaningOfLife/Night2/Step"
  hear("Step on him.", "Do it.")
end
local function sayFarewell() talk "TheTimeTraveler/Day5/CityBeachDay/FisherMan" hear() end
local function choose() order "SetQuest()" end  -- as Gale does on the way into the mist

-- The quest, what happens, and what is so for whom it's lost by that, and for whom it isn't.
local cases = {
  { "TheMeaningOfLife", visit(4, "ShopsNight", tread), "" },
  { "TheStalker", sleep(4), "Set('SideQuests.TheStalker', 2)", "Set('SideQuests.TheStalker', 3)" },
  { "JoesDream", sleep(5), "Set('SideQuests.JoeMission', 70)", "Set('SideQuests.JoeMission', 71)" },
  { "SubGodfather", sleep(5), "Set('SideQuests.SubGodfather', 4)", "Set('SideQuests.SubGodfather', 5)" },
  { "TheAmazingStone", sleep(5), "" },
  { "OniTheOnly", visit(7, "MistForestEntry", choose), "Set('SideQuests.Backlash', 40)",
    "Set('SideQuests.Backlash', 39)" },
  { "OniTheOnly", visit(9, "LeavingCastle"), "ReduceItem('OldPhotoRight', 1)", "AcquireItem('OldPhotoRight', false)" },
  { "HeroDogs", visit(9, "ToForest"), "Set('SideQuests.HeroDogs.isGivenInvisibleBlanket', false)",
    "Set('SideQuests.HeroDogs.isGivenInvisibleBlanket', true)" },
  { "FishingMaster", visit(9, "ToBeach", sayFarewell), "" },
  { "Twins", visit(10, "InnRoom"), "" },
  { "TheMovingStatue", visit(10, "InnRoom"), "Set('SideQuests.TheMovingStatue.HairTonicTo', 0)",
    "Set('SideQuests.TheMovingStatue.HairTonicTo', 1)" },
  { "Gamble", visit(10, "InnRoom"), "Set('SideQuests.Gamble', 19)", "Set('SideQuests.Gamble', 20)" },
  { "TheSecretInConfessionRoom", visit(11, "SeaMorning"), "" },
  { "OniTheOnly", visit(11, "SeaMorning"), "" },
}

local kActive, kLost = 2, 8
local lines = {}
arrive "InnRoom"
for _, case in ipairs(cases) do
  local quest, happens, lost, won = table.unpack(case)
  local function stateAfter(story)
    order(story) happens()
    return order(("return Quest('%s')"):format(quest))
  end
  lines[quest] = (lines[quest] or 0) + 1  -- each new line opens it again
  order(("AddQuest('%s', '%s_%d')"):format(quest, quest, lines[quest]))
  expect(not won or stateAfter(won) == kActive, quest .. " is given up too early")
  expect(stateAfter(lost) == kLost, quest .. " goes on, and nobody can win it")
end

-- The book says why.
enter "CityMorning" arrive "CityMorning" wait(1)
tap "BookButton" wait(0.5) tap "Quests" wait(0.2) tap "Joe's dream" wait(0.2)
expect(sees([[Joe has a map to a treasure, a running nose and no sword. I have a sword. Day 3, at the fountain.

Day 3 is over. The treasure is still where it was, and so is Joe's nose.]]))
