-- Somebody who tries every way, person and answer of the mist forest and its town, from the coats to the way up. For a
-- long walk by hand:
--   WANDER=2000 SEED=5 build/vazev --scene MistForestEntry --drive tests/play/wanderForest.MistForestEntry.lua
local steps, seed = tonumber(os.getenv "WANDER" or 60), tonumber(os.getenv "SEED" or 2)
local stage, forest = "TheMainStory.VedOvidIrezav", {}
local places = [[Entry Maze1 Maze2 Maze3 BattleScene1 BattleScene1_2 BattleScene2 BattleScene3 Cave DeadEnd1 DeadEnd2
  TownEntry BattleSceneForSpiderHeart BottomTreeHouses MiddleTreeHouses MiddleTreeHousesElderRoom Shop HypnotistRoom
  Fountain]]
for name in places:gmatch "%S+" do forest["MistForest" .. name] = true end
math.randomseed(seed)

-- What the places beyond would have told: the queen dies between 1300 and 2200, and the rope is made.
local function home()
  local now = story(stage)
  if now < 150 then enter "MistForestEntry"
  elseif state() == "ToMistForest4" then enter "MistForestMaze1"
  elseif state() == "TwoMenFighting" then order(('Set("%s", 2400)'):format(stage)) enter "MistForestHypnotistRoom"
  else
    if now >= 1300 and now < 2200 then order(('Set("%s", 2200) Set("SideQuests.Cycle", 400)'):format(stage)) end
    enter "MistForestMiddleTreeHousesElderRoom"
  end
end

arrive "MistForestEntry"
for _, begins in ipairs(os.getenv "WANDER" and { 149, 500, 800, 1300, 2200 } or { 200, 850 }) do
  order(([[Set("Day", 4) Set("IsMorning", true) Set("TimeLine", 7) Set("%s", %d)]]):format(stage, begins))
  enter(begins < 500 and "MistForestEntry" or "MistForestTownEntry") wait(0.5)
  waitFor(function() return state() ~= "" end, 30)
  stroll(forest, steps, home)
  expect(story(stage) >= begins, "the story went back")
end
