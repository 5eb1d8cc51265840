-- What pays does so once: however quickly one taps, who comes back, and who loads a page meanwhile.
local function purse() return order [[return Item("Coin")]] end
local function touchTenTimes(thing)
  see(thing) wait(1)
  local x, y = place(thing)
  for _ = 1, 10 do tap { x, y } end
end

order [[Set("Day", 4) Set("IsMorning", true) Set("TheMainStory.VedOvidIrezav.HasBeenCave", true)]]
for _, gift in ipairs {
  { place = "MistForestCave", thing = "coin", pays = 5 },
  { place = "Shops", thing = "tree", pays = 1 },
  { place = "PlazaMorning", thing = "tree", pays = 2 },
} do
  local before = purse()
  for visit = 1, 2 do
    enter(gift.place) arrive(gift.place) wait(2) hear() waitFor(isFree, 30)
    if visit == 1 or sees(gift.thing) then touchTenTimes(gift.thing) hear() end
    wait(0.5) enter "Island1_1" arrive "Island1_1" wait(1)
    local found = purse() - before
    expect(found == gift.pays, ("%s of %s pays %d on visit %d"):format(gift.thing, gift.place, found, visit))
  end
end
