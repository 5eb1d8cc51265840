-- Somebody who tries every way, person and answer in the great tree. For a long walk by hand:
-- WANDER=2000 SEED=5 build/vazev --scene MistForestMiddleMaze1 --drive tests/play/wanderTree.MistForestMiddleMaze1.lua
local steps, seed = tonumber(os.getenv "WANDER" or 40), tonumber(os.getenv "SEED" or 4)
local forest, cycle, tree = "TheMainStory.VedOvidIrezav", "SideQuests.Cycle", { MistForestTopMaze1 = true }
for name in ([[Maze1 Maze2 Maze3 Maze4 Maze5 Maze6 Battle1 Battle1_2 Battle1_3 Battle2 Battle2_2 Battle2_3 Battle3 Battle4 Battle4_2
  Battle5 Battle6 BranchEnd Relic]]):gmatch "%S+" do tree["MistForestMiddle" .. name] = true end
math.randomseed(seed)

-- Both queens and the heart want to be cut, not tapped.
local function home()
  if state() == "MistForestMiddleBattle5_2" then order(('Set("%s", 1900)'):format(forest))
    return enter "MistForestMiddleMaze6"
  end
  enter(({ "MistForestMiddleMaze1", "MistForestMiddleMaze2", "MistForestMiddleMaze4",
    "MistForestMiddleMaze5" })[math.random(4)])
end

arrive "MistForestMiddleMaze1"
local long = { { 1300, 0 }, { 1500, 10 }, { 1500, 30 }, { 1600, 40 }, { 2050, 40 }, { 2100, 320 }, { 2200, 400 } }
for _, begins in ipairs(os.getenv "WANDER" and long or { long[1], long[4] }) do
  order(([[Set("Day", 4) Set("IsMorning", true) Set("TimeLine", 7) Set("%s", %d) Set("%s", %d)]]):format(forest,
    begins[1], cycle, begins[2]))
  enter "MistForestMiddleMaze2" wait(0.5)
  waitFor(function() return state() ~= "" end, 30)
  stroll(tree, steps, home)
  expect(story(forest) >= begins[1] and story(cycle) >= begins[2], "the story went back")
end
