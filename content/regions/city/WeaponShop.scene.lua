-- The weapon shop: the only smith in the valley, and what falls when one touches it.
local stand = include "regions/city/townsfolk.lua" "day"
local gamble, oni = "Int('SideQuests.Gamble')", "Int('SideQuests.OniTheOnly')"
local coin = include "regions/city/tossedCoin.lua"
local smithy = include "regions/city/smithyThings.lua"
local dress = { fire = include "places/burns.lua" .flame(0.8) }  -- by night there are only coals
for part, more in pairs(smithy.dress) do dress[part] = more end

return include "places/place.lua" ("regions/city/WeaponShop", {
  air = "campFire",
  place = "Location/WeaponShop",
  cast = { ["D1 D2"] = "Oni", D3 = "Oni Gale" },
  people = {
    stand("Oni", { on = "D1 D2", feet = { 720, 600 }, size = 0.27 }),
    stand("Oni", { name = "OniDay3", on = "D3", feet = { 720, 600 }, size = 0.27,
      talk = "SideQuests/TheAmazingStone/Day3/Oni" }),
    stand("Gale", { on = "D3", when = gamble .. " < 1", feet = { 420, 590 }, size = 0.27 }),
  },
  taps = { tray = "City/WeaponShop/Soup" },
  doors = { basementEntry = { to = "WeaponShopBasement", step = "woodTrap" } },
  offers = { SetDay3Oni = "OniDay3", SetDay3Gale = "GaleHere" },
  dress = dress,
  functions = coin.functions,
  objects = { coin.object, table.unpack(smithy.objects) },
  rules = {
    { on = "D1", when = oni .. " >= 1", show = "helmet axe" },
    { on = "D1", when = oni .. " <= 2", wait = 2, talk = "City/Around/Oni" },
    { on = "D1 D2 D3", hide = "basementEntry" },
    { on = "D3 D4 D5 D6", hide = "birdSpoon" },
    { on = "D3", when = gamble .. " < 1", talk = "SideQuests/SixthSense/Day3/ArgumentInWeaponShop" },
    { on = "D4 D5 D6", run = "MoveCarpet(true)" },
  },
  backward = {
    { arrow = "not (Int('Day') == 1 and " .. oni .. " <= 2)", to = "Shops", step = "stepCarpet",
      door = "doorSmallClose" },
  },
})
