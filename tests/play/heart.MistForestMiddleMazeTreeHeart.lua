-- Ten of the queen's children are cut in the tree's heart; then it gets dark, and a hat comes down.
local heart = "MistForestMiddleMazeTreeHeart"
local function purse() return order [[return Item("Coin")]] end

arrive(heart)
order [[Set("Day", 4) Set("IsMorning", true) Set("TheMainStory.VedOvidIrezav", 2100) Set("SideQuests.Cycle", 40) Set("TheMainStory.VedOvidIrezav.IsJoeGoingToMistForest", true)]]
enter(heart) arrive(heart)
local coins = purse()
see "Panel"
hear()
wait(1.5)
for i = 1, 10 do
  local x, y = place("spider" .. i)
  drag({ x - 60, y - 20 }, { x + 60, y + 20 }, 0.1)
  wait(0.2)
end
see "Two shots. Then nothing, where the third should be."
expect(purse() == coins + 5, "the coins of a fight: " .. purse() - coins)
tap "Panel"
for i = 1, 8 do wait(0.25) end
hear "Look at the coin."
expect(story "IsDead.Gale") expect(story "SideQuests.Cycle" == 60)

see "Backward" tap "Backward" readUntil(function() return state() == "MistForestDesert" end)
order [[Set("SideQuests.Cycle", 300)]]
enter(heart) arrive(heart) see "Panel" hear()
order [[Set("SideQuests.Cycle", 370)]]
enter(heart) arrive(heart)
for i = 1, 30 do if sees "Answer1" then tap "Answer1" elseif sees "Panel" then tap "Panel" end wait(0.5) end
hear()
see "entryToTopMaze1" tap "entryToTopMaze1" arrive "MistForestTopMaze1" wait(1)
tap "rifleGun" wait(1.5) hear() wait(0.3)
