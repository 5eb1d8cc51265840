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
    { "MistForest.isAcquiredEye1", here .. "Maze5#eye1", gone = "Bool('MistForest.Socket1Filled')" },
    { "MistForest.isAcquiredEye2", here .. "Maze6#eye2", gone = "Bool('MistForest.Socket2Filled')",
      when = forest .. " >= 1950" },
    { "MistForest.isAcquiredEye3", here .. "Relic#eye3", gone = "Bool('MistForest.Socket3Filled')" },
    when = forest .. " < 2100",
  },
}
