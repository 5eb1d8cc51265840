-- Behind a guide who is sorry, through the lower forest: four fights, the cave, both dead ends, and his
-- last destination.
local town = "TheMainStory.VedOvidIrezav"
local function stage() return story(town) end
local function coins() return order "return Item('Coin')" end
local function isAt(x) return function() return math.abs(place "Navigator" - x) < 40 end end

arrive "MistForestMaze1"
for _, withJoe in ipairs { false, true } do
  order([[Set("Day", 4) Set("IsMorning", true) Set("IsDead.NavigatorBroken", false)]])
  order(([[Set("%s", 150) Set("%s.isNavigatorBroken", false) Set("%s.IsJoeGoingToMistForest", %s)]])
    :format(town, town, town, withJoe))
  enter "MistForestMaze1" arrive "MistForestMaze1"
  see("Panel", 12) hear "Do we have to follow you?"
  expect(stage() == 250)
  waitFor(isAt(650), 8)
  go("way", "MistForestBattleScene1") skipFight(4) see("Panel", 12) hear "Leave everything as it is."
  go("way", "MistForestBattleScene1_2")
  -- Those in the chairs come down once in each run.
  if withJoe then wait(2) expect(player "battle" == 0) else skipFight(4) see("Panel", 12) hear() end
  go("way", "MistForestMaze2") see("Panel", 12) hear "Knock."
  expect(stage() == 350)

  if not withJoe then
    go("cave", "MistForestCave") see("Panel", 12) hear()
    local before = coins()
    see "coin" tap "coin" gone "coin"
    expect(coins() == before + 5)
    go("tunnel", "MistForestDeadEnd1") see("Panel", 12) hear()
    expect(story(town .. ".TheTreesForgaveIt"))
    go("Forward", "MistForestDeadEnd2") see("Panel", 12) readUntil(function() return state() == "MistForestMaze2" end)
  end

  go("way", "MistForestBattleScene2") skipFight(4) see("Panel", 12) hear()
  expect(stage() == 400)
  see "GaleHere" expect(sees "JoeHere" == withJoe)
  go("way", "MistForestMaze3") see("Panel", 12) hear "What do you do when somebody arrives?"
  go("way", "MistForestBattleScene3") skipFight(4) see("Panel", 12) hear "Your speech."
  expect(stage() == 500 and sees "townAbove")
end
go("wayBack", "MistForestMaze3") wait(1)
expect(not sees "Navigator", "he lies where guides end, and only there")
go("way", "MistForestBattleScene3") wait(1) see "townAbove"
go("way", "MistForestTownEntry")

-- By keys, up means the path where no arrow stands, and down the one back.
enter "MistForestEntry" arrive "MistForestEntry"
waitFor(function() return player "busy" == 0 and sees "way" end, 10)
press "Up" wait(0.1) press "Return"
arrive "MistForestMaze1"
waitFor(function() return player "busy" == 0 and sees "wayBack" end, 10)
press "Down" wait(0.1) press "Return"
arrive "MistForestEntry"
