-- Back from the desert: down to the town for pepper and honey, up again to the heart, over the queen, and with a name
-- in one's pocket into the air. No won fight comes back on these ways.
local forest, cycle = "TheMainStory.VedOvidIrezav", "SideQuests.Cycle"
local function go(way, scene) waitFor(isFree, 20) see(way) tap(way) arrive("MistForest" .. scene) end
local function told(variable, stage)
  see("Panel", 20) hear()
  expect(story(variable) == stage, ("%s is %s, not %s"):format(variable, story(variable), stage))
end
local function down()
  go("Backward", "MiddleMaze4") go("Backward", "MiddleMaze2") go("wayBack", "MiddleMaze1")
  go("Backward", "MiddleTreeHousesElderRoom")
end
local function toTheElder() go("basket", "MiddleTreeHouses") go("elderDoor", "MiddleTreeHousesElderRoom") end

arrive "MistForestMiddleMazeTreeHeart"
order(([[
  Set("Day", 4) Set("IsMorning", true) Set("IsDead.Gale", true) Set("%s", 2100) Set("%s", 300)
  Set("%s.IsJoeGoingToMistForest", true) Set("TheMainStory.TheTimeTraveler", 420) AddQuest("Cycle", "Cycle_4")
]]):format(forest, cycle, forest))
enter "MistForestMiddleMazeTreeHeart" arrive "MistForestMiddleMazeTreeHeart" told(cycle, 320)
down()
go("Backward", "MiddleTreeHouses") go("basket", "BottomTreeHouses")
go("shopDoor", "Shop") told(cycle, 350)
go("Backward", "BottomTreeHouses") told(cycle, 370)
toTheElder()
go("Forward", "MiddleMaze1") go("Forward", "MiddleMaze2") go("Left", "MiddleMaze4") go("stair",
  "MiddleMazeTreeHeart") told(cycle, 400)
go("entryToTopMaze1", "TopMaze1")
order(('Set("%s", 2200)'):format(forest))  -- the queen has a play of her own
go("Backward", "MiddleMazeTreeHeart") down() told(forest, 2250)
go("Backward", "MiddleTreeHouses") go("basket", "BottomTreeHouses")
go("hypnotistDoor", "HypnotistRoom")
readUntil(function() return state() == "TwoMenFighting" end)
readUntil(function() return state() == "MistForestHypnotistRoom" end) told(forest, 2450)
go("Backward", "BottomTreeHouses") told(forest, 2500)
toTheElder()
waitFor(isFree) see "Forward" tap "Forward"
for _, scene in ipairs { "MistForestTopMaze2", "Flying", "Landing" } do
  readUntil(function() return state() == scene end)
end
