-- What is collected in the great tree: what a rope is made of, and three eyes for a stone face. Each is a row of
-- pictures where it can be found, see `finds` in places/place.lua.
local here, quest, forest = "regions/mistForest/middle/MistForestMiddle", "Int('SideQuests.Cycle')",
  "Int('TheMainStory.VedOvidIrezav')"

return {
  rope = {
    { "MistForest.isAcquiredLizard", here .. "Maze3#lizard" },
    { "MistForest.isAcquiredVine", here .. "Maze2#vine" },
    { "MistForest.isAcquiredShell", here .. "BranchEnd#shell" },
    { "MistForest.isAcquiredFeather", here .. "BranchEnd#feather" },
    when = "Within('SideQuests.Cycle', 10, 29)",
    all = ("Set('SideQuests.Cycle', math.max(%s, 20))"):format(quest),
  },
  eyes = {
    { "MistForest.isAcquiredEye1", here .. "Maze5#eye1" },
    { "MistForest.isAcquiredEye2", here .. "Maze6#eye2", when = forest .. " >= 1950" },
    { "MistForest.isAcquiredEye3", here .. "Relic#eye3" },
    when = forest .. " < 2100",
  },
}
