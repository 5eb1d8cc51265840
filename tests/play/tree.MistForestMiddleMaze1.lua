-- Up through the great tree: a rope, a tune, three eyes for a stone face. Whoever has won somewhere walks through the
-- next time.
local middle = "MistForestMiddle"
local function stage() return story "TheMainStory.VedOvidIrezav" end
local function cycle() return story "SideQuests.Cycle" end
local function go(arrow, place) see(arrow) tap(arrow) arrive(middle .. place) end
-- What they weave hangs there half done until they are beaten.
local function fight(reached)
  waitFor(function() return #enemies() > 0 and sees "weaving" end, 20)
  expect(not sees "silk", "it is done before anybody has fought in " .. state())
  waitFor(winAtOnce) wait(1.5)
  expect(sees "silk" and not sees "weaving", "it doesn't come down in " .. state())
  waitFor(function() return sees "Panel" or player "battle" == 0 end)
  if state() == middle .. "Battle3" then
    see "Panel" expect(shown "GaleHere" and shown "GuganzaHere", "who speaks isn't there")
  end
  hear()
  expect(stage() == reached, state() .. " leaves the story at " .. tostring(stage()))
end
local function blows(thing, count)
  for _ = 1, count do
    waitFor(function() return player "energy" > 20 end)
    local x, y = place(thing)
    drag({ x - 110, y - 12 }, { x + 110, y + 12 }, 0.1) wait(0.35)
  end
end

arrive "MistForestMiddleMaze1"
order [[Set("Day", 4) Set("IsMorning",
  true) Set("TheMainStory.VedOvidIrezav", 1300) Set("TheMainStory.VedOvidIrezav.IsJoeGoingToMistForest", true)]]
enter "MistForestMiddleMaze1" arrive "MistForestMiddleMaze1" see "Panel" hear()
go("Forward", "Maze2")
readUntil(function() return sees "For a moment he is right." end) wait(1)
hear()
tap "vine" see "It would hold. Somebody would have to plait it." hear()
go("Right", "Battle1") fight(1420)
go("Right", "Battle1_2") see "Panel" hear()
go("Right", "Battle1_3") fight(1450) tap "coins"
go("Right", "Maze3") see "Reading" hear()
go("Right", "Battle2") fight(1470)

-- The bard hears his run also after a wrong note, but down before up is nothing to him.
go("Right", "Battle2_2") see "Panel" hear()
local purse = order [[return Item("Coin")]]
local function play(notes) for note in notes:gmatch "%d" do tap("note" .. note) wait(0.15) end wait(0.5) end
play "54321" expect(not sees "Panel")
play "312345" see "Panel" hear()
play "54321" see "Panel" hear()
expect(story "TheMainStory.VedOvidIrezav.Bard" == 30)
play "54321" expect(not sees "Panel", "he pays twice")
go("Right", "Battle2_3")
expect(order [[return Item("Coin")]] == purse + 3, "he doesn't pay")
fight(1500)

-- Each thing for the rope is won in its own way. Blows that were too few are forgotten, a fallen shell stays where it
-- lies.
go("Right", "BranchEnd") see "Panel" hear()
blows("crow", 4) blows("shellOnTwig", 5) wait(1)
expect(story "MistForest.isAcquiredFeather" and sees "shell")
go("Backward", "Maze3") see "lizard" tap "lizard" wait(0.5)
go("Left", "Maze2") wait(1) blows("vine", 4)
go("Right", "Maze3") go("Right", "BranchEnd") wait(1) tap "shell" wait(1)
go("Backward", "Maze3") go("Left", "Maze2") wait(1) blows("vine", 4)
expect(cycle() == 10, "eight blows in two visits have cut the vine")
blows("vine", 1) expect(cycle() == 20)
go("Right", "Maze3") go("Right", "BranchEnd") see "BaguerHere" wait(1) tap "BaguerHere" hear()
expect(cycle() == 30)
go("Backward", "Maze3") go("Left", "Maze2") see "Panel" hear()
expect(cycle() == 40)

go("Left", "Battle3") fight(1600)
go("Forward", "Maze4") see "Panel" hear()
tap "wayRight" arrive "MistForestMiddleBattle4" fight(1700)
go("Forward", "Battle4_2") fight(1750)
go("Right", "Maze5") see "Panel" hear() tap "eye1" wait(0.5)
go("Right", "Battle5") fight(1850)
go("Right", "Battle5_2") order [[Set("TheMainStory.VedOvidIrezav", 1900)]]  -- the queen has a play of her own
enter "MistForestMiddleBattle5_2" arrive "MistForestMiddleBattle5_2"
go("Forward", "Maze6") see "Panel" hear()
expect(not sees "Right" and not sees "Left")
tap "treeMan" hear("Draw the sword.", "Strike.") tap "eye2" wait(0.5)
go("Right", "Battle6") fight(2000)
go("Forward", "Relic") see "Panel" hear() tap "eye3" wait(1)
go("Left", "Maze6") go("Left", "Maze5") go("Left", "Maze4") wait(1)
for i = 1, 3 do tap("eyeSocket" .. i) see "Panel" hear() end
expect(stage() == 2100 and not sees "wayRight")
tap "stair3" arrive "MistForestMiddleMazeTreeHeart"

-- And back to the town without one fight.
enter "MistForestMiddleMaze4" arrive "MistForestMiddleMaze4"
go("Backward", "Maze2") wait(1) tap "wayBack" arrive "MistForestMiddleMaze1"
go("Backward", "TreeHousesElderRoom")
