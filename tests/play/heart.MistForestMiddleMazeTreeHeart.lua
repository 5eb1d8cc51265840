-- Ten of the queen's children are cut in the tree's heart. Then it gets dark, and who lies there afterwards depends on
-- whether Joe came along. Later the heart is cleaned, and one climbs on.
local heart = "MistForestMiddleMazeTreeHeart"
local function purse() return order [[return Item("Coin")]] end
local function cycle() return story "SideQuests.Cycle" end
local function cutTen()
  order [[Set("SideQuests.Cycle", 40)]]
  enter(heart) arrive(heart)
  local before = purse()
  see "Panel" hear()
  expect(not sees "Backward", "one can run away")
  wait(1.5)
  for i = 1, 9 do
    local x, y = place("spider" .. i)
    drag({ x - 60, y - 20 }, { x + 60, y + 20 }, 0.1) wait(0.2)
  end
  wait(1) expect(purse() < before + 5, "nine are enough")
  local x, y = place "spider10"
  drag({ x - 60, y - 20 }, { x + 60, y + 20 }, 0.1)
  waitFor(function() return purse() == before + 5 end, 5)
end

arrive(heart)
order [[Set("Day", 4) Set("IsMorning", true) Set("TheMainStory.VedOvidIrezav", 2100)]]
cutTen() hear()
expect(cycle() == 60 and not story "IsDead.Gale" and not sees "galeHat")

-- Whoever leaves in the middle of it has his health before him in the next fight.
order [[Set("SideQuests.Cycle", 40)]]
enter(heart) arrive(heart) see "Panel" hear() wait(1)
order [[Set("TheMainStory.VedOvidIrezav", 1550)]]
enter "MistForestMiddleBattle3" arrive "MistForestMiddleBattle3"
see "Heart"

order [[Set("TheMainStory.VedOvidIrezav.IsJoeGoingToMistForest", true)]]
cutTen()
see "Two shots. Then nothing, where the third should be." wait(1)
expect(#playing() == 0 and not sees "hat", "it is silent until somebody reads on")
hear "Look at the coin."
expect(cycle() == 60 and story "IsDead.Gale")
see "Backward" tap "Backward" readUntil(function() return state() == "MistForestDesert" end)

-- While somebody is in the desert Joe takes her hat down to the shop.
order [[Set("SideQuests.Cycle", 300)]]
enter(heart) arrive(heart) see "Panel" hear()
expect(not sees "galeHat")
expect(cycle() == 320)
order [[Set("SideQuests.Cycle", 370)]]
enter(heart) arrive(heart) see "Panel"
order "SetParasiteActive(true, 0)" frame() order "SetParasiteActive(true, 1)" wait(0.8)
expect(shown "honey", "somebody puts honey down, and nobody sees any")
hear()
expect(cycle() == 400 and order [[return Item("LifeEssence")]] == 1)
tap "entryToTopMaze1" arrive "MistForestTopMaze1"
see "rifleGun" tap "rifleGun" hear "Take it."
gone "rifleGun"
tap "entryToTopMaze2" arrive "MistForestTopMaze2"
