-- The road through the mist, from the heart of the tree to the meadow where one lands.
dofile(debug.getinfo(1, "S").source:match "@(.*/)" .. "roads/mist.lua")
local cycle = "SideQuests.Cycle"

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

arrive "MistForestMiddleMaze2"
checkpoint "Day4MistForestMiddleDoneStair" wait(1) arrive "MistForestMiddleMaze2"
order(('Set("%s.IsJoeGoingToMistForest", %s)'):format(town, withJoe))
go("Left", "MiddleMaze4")
heartAndQueen()
nameAndFlight()
