-- Errands in the town in the trees: hair tonic for a statue, a spice that one doesn't forget, honey that explains a
-- lot, and a green light that one switches on inside and sees from outside.
local town, cycle = "TheMainStory.VedOvidIrezav", "SideQuests.Cycle"
local function ask(part, ...) waitFor(isFree, 20) see(part) tap(part) see "Panel" hear(...) end
local function has(item) return order(("return Item('%s')"):format(item)) end

arrive "MistForestShop"
order [[Set("Day", 4) Set("IsMorning", true) Set("IsDead.Gale", true) AddCoin(6)]]
order(([[Set("%s", 2100) Set("%s", 320)]]):format(town, cycle))
enter "MistForestShop" arrive "MistForestShop" see("Panel", 12) hear "Taste it."
expect(story(cycle) == 350)
local coins = has "Coin"
ask("tonic", "Here are six coins.")
expect(has "Coin" == coins - 6 and has "PhoenixHairTonic" == 1)
ask "tonic"
expect(has "PhoenixHairTonic" == 1, "he sells it once")

go("Backward", "MistForestBottomTreeHouses") see("Panel", 12) hear()
expect(story(cycle) == 370 and not sees "hypnotistGreenLight")
ask "watchTower"
go("hypnotistDoor", "MistForestHypnotistRoom")
ask("bookShelf", 'Open "Counting".')
ask "switch" see "bookShelfLight"
go("Backward", "MistForestBottomTreeHouses") see "hypnotistGreenLight"
go("basket", "MistForestMiddleTreeHouses") ask "knots"
waitFor(isFree, 20) tap { 740, 180 } wait(1)
expect(state() == "MistForestMiddleTreeHouses", "the mist above the bridge leads to the fountain")
go("fountain", "MistForestFountain") waitFor(isFree) tap { 620, 550 } see "Ware1" press "Escape" gone "Ware1"
go("Backward", "MistForestMiddleTreeHouses")
