-- The whole road through the mist, from the sheet before the first coat to the meadow where one lands. Each place has a
-- play of its own, so here fights are won at once and nobody looks left or right. With JOE=0 he is sent home.
local withJoe = os.getenv "JOE" ~= "0"
local town, cycle = "TheMainStory.VedOvidIrezav", "SideQuests.Cycle"
local function go(way, place) waitFor(isFree, 20) see(way) tap(way) arrive("MistForest" .. place) end
local function told(stage, ...)
  see("Panel", 25) hear(...)
  expect(story(town) == stage, ("%s is at %s, not %s"):format(state(), story(town), stage))
end
local function fight(stage)
  waitFor(winAtOnce, 15) wait(1.5)
  waitFor(function() return sees "Panel" or isFree() end)
  hear()
  expect(story(town) == stage, ("%s is at %s, not %s"):format(state(), story(town), stage))
end
local function blows(thing, count)
  see(thing)
  for _ = 1, count do
    if not sees(thing) then return end
    waitFor(function() return player "energy" > 20 end)
    local x, y = place(thing)
    drag({ x - 110, y - 12 }, { x + 110, y + 12 }, 0.1) wait(0.35)
  end
end

local function toTheTown()
  go("sheet", "Entry") told(150, withJoe and "Come on, Joe. Stay behind her." or "Go home, Joe.")
  go("way", "Maze1") told(250)
  go("way", "BattleScene1") fight(300)
  go("way", "BattleScene1_2") fight(300)
  go("way", "Maze2") told(350)
  go("way", "BattleScene2") fight(400)
  go("way", "Maze3") told(450)
  go("way", "BattleScene3") fight(500)
  go("way", "TownEntry") readUntil(function() return player "battle" == 1 end) fight(550)
end

local function throughTheTown()
  go("ropeBridge", "BottomTreeHouses") told(600)
  go("basket", "MiddleTreeHouses") go("elderDoor", "MiddleTreeHousesElderRoom") told(700)
  go("Backward", "MiddleTreeHouses") told(750)
  go("basket", "BottomTreeHouses") go("Backward", "TownEntry")
  readUntil(function() return state() == "MistForestBattleSceneForSpiderHeart" end) told(800)
  go("Forward", "TownEntry") go("ropeBridge", "BottomTreeHouses") told(850)
  go("shopDoor", "Shop") told(950) go("Backward", "BottomTreeHouses") told(1100)
  go("shopDoor", "Shop") told(1200) go("Backward", "BottomTreeHouses")
  go("hypnotistDoor", "HypnotistRoom") told(1300) go("Backward", "BottomTreeHouses")
  go("basket", "MiddleTreeHouses") go("elderDoor", "MiddleTreeHousesElderRoom") wait(2) hear()
end

local function upTheTree()
  go("Forward", "MiddleMaze1") told(1350)
  go("Forward", "MiddleMaze2") told(1400)
  go("Right", "MiddleBattle1") fight(1420)
  go("Right", "MiddleBattle1_2") told(1430)
  go("Right", "MiddleBattle1_3") fight(1450)
  go("Right", "MiddleMaze3") see "Reading" hear()
  go("Right", "MiddleBattle2") fight(1470)
  go("Right", "MiddleBattle2_2") told(1480)
  go("Right", "MiddleBattle2_3") fight(1500)
  go("Right", "MiddleBranchEnd") see "Panel" hear()
  blows("crow", 4) blows("shellOnTwig", 5) wait(1) tap "shell" wait(1)
  go("Backward", "MiddleMaze3") see "lizard" wait(0.5) tap "lizard" wait(0.5)
  go("Left", "MiddleMaze2") wait(1) blows("vine", 9)
  go("Right", "MiddleMaze3") go("Right", "MiddleBranchEnd") see "BaguerHere" wait(1) tap "BaguerHere" hear()
  go("Backward", "MiddleMaze3") go("Left", "MiddleMaze2") see "Panel" hear()
  go("Left", "MiddleBattle3") fight(1600)
  go("Forward", "MiddleMaze4") told(1650)
  go("wayRight", "MiddleBattle4") fight(1700)
  go("Forward", "MiddleBattle4_2") fight(1750)
  go("Right", "MiddleMaze5") told(1800) tap "eye1" wait(0.5)
  go("Right", "MiddleBattle5") fight(1850)
  go("Right", "MiddleBattle5_2")
  order(('Set("%s", 1900)'):format(town))  -- the queen before her mirror has a play of her own
  enter "MistForestMiddleBattle5_2" arrive "MistForestMiddleBattle5_2"
  go("Forward", "MiddleMaze6") see "Panel" hear()
  waitFor(isFree) tap "treeMan" told(1950) tap "eye2" wait(0.5)
  go("Right", "MiddleBattle6") fight(2000)
  go("Forward", "MiddleRelic") told(2050) tap "eye3" wait(1)
  go("Left", "MiddleMaze6") go("Left", "MiddleMaze5") go("Left", "MiddleMaze4") wait(1)
  for i = 1, 3 do waitFor(isFree) tap("eyeSocket" .. i) see "Panel" hear() end
  expect(story(town) == 2100)
end

local function heartAndQueen()
  go("stair3", "MiddleMazeTreeHeart") see "Panel" hear() wait(1.5)
  for i = 1, 10 do
    local x, y = place("spider" .. i)
    drag({ x - 60, y - 20 }, { x + 60, y + 20 }, 0.1) wait(0.2)
  end
  readUntil(function() return story(cycle) == 60 end) hear()
  expect((story "IsDead.Gale" or false) == withJoe)
  waitFor(isFree) see "Backward" tap "Backward" readTo "MistForestDesert"
  order(('Set("%s", 300)'):format(cycle))  -- the desert has plays of its own
  enter "MistForestMiddleMazeTreeHeart" arrive "MistForestMiddleMazeTreeHeart" see "Panel" hear()
  go("Backward", "MiddleMaze4") go("Backward", "MiddleMaze2") go("wayBack", "MiddleMaze1")
  go("Backward", "MiddleTreeHousesElderRoom") go("Backward", "MiddleTreeHouses") go("basket", "BottomTreeHouses")
  go("shopDoor", "Shop") see("Panel", 12) hear() go("Backward", "BottomTreeHouses") see("Panel", 12) hear()
  go("basket", "MiddleTreeHouses") go("elderDoor", "MiddleTreeHousesElderRoom")
  go("Forward", "MiddleMaze1") go("Forward", "MiddleMaze2") go("Left", "MiddleMaze4")
  go("stair3", "MiddleMazeTreeHeart") see("Panel", 12) hear()
  expect(story(cycle) == 400)
  go("entryToTopMaze1", "TopMaze1") go("entryToTopMaze2", "TopMaze2")
  waitFor(winAtOnce, 20) told(2200)
end

local function nameAndFlight()
  go("Backward", "TopMaze1") go("Backward", "MiddleMazeTreeHeart")
  go("Backward", "MiddleMaze4") go("Backward", "MiddleMaze2") go("wayBack", "MiddleMaze1")
  go("Backward", "MiddleTreeHousesElderRoom") told(2250)
  go("Backward", "MiddleTreeHouses") go("basket", "BottomTreeHouses") go("hypnotistDoor", "HypnotistRoom")
  readTo "TwoMenFighting" readTo "MistForestHypnotistRoom" told(2450)
  go("Backward", "BottomTreeHouses") told(2500)
  go("basket", "MiddleTreeHouses") go("elderDoor", "MiddleTreeHousesElderRoom")
  waitFor(isFree) see "Forward" tap "Forward" readTo "MistForestTopMaze2" readTo "Flying" readTo "Landing"
end

arrive "ToMistForest4"
checkpoint "Day4Begin" wait(1) waitFor(function() return state() ~= "" end)
order(([[Set("%s", 100) Set("SideQuests.UltimateGoal", 70)]]):format(town))
enter "ToMistForest4" arrive "ToMistForest4" wait(2) hear()
toTheTown()
throughTheTown()
upTheTree()
heartAndQueen()
nameAndFlight()
