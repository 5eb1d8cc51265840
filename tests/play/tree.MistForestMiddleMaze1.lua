-- Up through the great tree: the rope's four things, the bard, three eyes for a stone face.
local middle = "MistForestMiddle"
local function stage() return story "TheMainStory.VedOvidIrezav" end
local function fight(name, reached)
  arrive(middle .. name) skipFight(4) wait(1.5)
  waitFor(function() return sees "Panel" or player "battle" == 0 end)
  hear()
  expect(stage() == reached, name .. " leaves the story at " .. tostring(stage()))
end

arrive "MistForestMiddleMaze1"
order [[Set("Day", 4) Set("IsMorning", true) Set("TheMainStory.VedOvidIrezav", 1300) Set("TheMainStory.VedOvidIrezav.IsJoeGoingToMistForest", true)]]
enter "MistForestMiddleMaze1" arrive "MistForestMiddleMaze1"
see "Panel" hear()
tap "Forward" arrive "MistForestMiddleMaze2"
readUntil(function() return sees "For a moment he is right." end) hear()
tap "Right" fight("Battle1", 1420)
tap "Right" arrive "MistForestMiddleBattle1_2" see "Panel" wait(1.5) hear()
tap "Right" fight("Battle1_3", 1450)
tap "coins" wait(1)
tap "Right" arrive "MistForestMiddleMaze3" see "Reading" wait(0.5) hear()
tap "Right" fight("Battle2", 1470)
tap "Right" arrive "MistForestMiddleBattle2_2" see "Panel" hear()
for _, i in ipairs { 3, 1, 2, 3, 4, 5 } do tap("note" .. i) wait(0.3) end
 see "Panel" hear()
for _, i in ipairs { 5, 4, 3, 2, 1 } do tap("note" .. i) wait(0.3) end
see "Panel" hear()
expect(story "TheMainStory.VedOvidIrezav.Bard" == 30)
tap "Right" fight("Battle2_3", 1500)
tap "Right" arrive "MistForestMiddleBranchEnd" see "Panel"
readUntil(function() return sees "From the beginning." end)
hear()

-- The rope's four things: three blows don't free the feather, and whoever leaves begins anew.
local function blows(thing, count)
  for _ = 1, count do
    waitFor(function() return player "energy" > 20 end)
    local x, y = place(thing)
    drag({ x - 110, y - 12 }, { x + 110, y + 12 }, 0.1) wait(0.35)
  end
end
blows("crow", 4) wait(0.5) blows("shellOnTwig", 5) wait(1)
expect(story "MistForest.isAcquiredFeather", "she keeps her feather")
tap "Backward" arrive "MistForestMiddleMaze3" wait(1)
tap "Right" arrive "MistForestMiddleBranchEnd" wait(1)
tap "shell" wait(1.2)
tap "Backward" arrive "MistForestMiddleMaze3" wait(1) tap "lizard" wait(0.5)
tap "Left" arrive "MistForestMiddleMaze2" wait(1) blows("vine", 5) wait(0.5)
expect(story "SideQuests.Cycle" == 20)
see "Right" tap "Right" arrive "MistForestMiddleMaze3" see "Right" tap "Right" arrive "MistForestMiddleBranchEnd" wait(1)
tap "BaguerHere" hear()
expect(story "SideQuests.Cycle" == 30)
tap "Backward" arrive "MistForestMiddleMaze3" wait(1) tap "Left" arrive "MistForestMiddleMaze2"
readUntil(function() return sees "I AM fine!" end) hear()
expect(story "SideQuests.Cycle" == 40)
tap "Left" fight("Battle3", 1600)
tap "Forward" arrive "MistForestMiddleMaze4" see "Panel" hear()
tap "wayRight" fight("Battle4", 1700)
tap "Forward" fight("Battle4_2", 1750)
tap "Right" arrive "MistForestMiddleMaze5" see "Panel" hear() wait(2)
tap "eye1" wait(0.5) wait(1)
tap "shellOnTree" wait(1) hear()
tap "Right" fight("Battle5", 1850)

tap "Right" arrive "MistForestMiddleBattle5_2" order [[Set("TheMainStory.VedOvidIrezav", 1900)]]
enter "MistForestMiddleMaze6" arrive "MistForestMiddleMaze6"
see "Panel" readUntil(function() return sees "Nobody. Trees." end) hear()
expect(not sees "Right")
tap "treeMan" hear("Draw the sword.", "Strike.")
tap "eye2" wait(1.2)
tap "Right" fight("Battle6", 2000)
tap "Forward" arrive "MistForestMiddleRelic" see "Panel" hear() tap "eye3" wait(1.2)
tap "Left" arrive "MistForestMiddleMaze6" see "Left" tap "Left" arrive "MistForestMiddleMaze5" see "Left" tap "Left" arrive "MistForestMiddleMaze4" wait(1)
for i = 1, 3 do tap("eyeSocket" .. i) wait(0.4) see "Panel" if i < 3 then hear() end end
readUntil(function() return sees "It's SMILING! Up the teeth!" end) hear()
expect(stage() == 2100)
tap "stair3" arrive "MistForestMiddleMazeTreeHeart"
