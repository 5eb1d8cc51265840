-- The shopping street: on the left everything, on the right everything sharp.
local stand = include "regions/city/townsfolk.lua" "day"
local coin = include "regions/city/tossedCoin.lua"
local alive, gamble = "Int('SideQuests.GoodToBeAlive')", "Int('SideQuests.Gamble')"
local isSold = "Bool('SideQuests.TheAmazingStone.IsGivenTheStoneToChristie')"

return include "places/place.lua" ("regions/city/Shops", {
  air = "squareDayAmb",
  place = "Shops", leaving = "stepGravel",
  cast = { ["D3 D5"] = "Gale" },
  people = {
    stand("Gale", { on = "D3", when = gamble .. " > 0", feet = { 742, 640 },
      talk = "SideQuests/SixthSense/Shops/Gale" }),
    stand("Gale", {
      name = "GaleDay5", on = "D5", when = "not Bool('IsDead.Gale')", feet = { 742, 640 },
      talk = "SideQuests/SixthSense/Shops/Gale",
    }),
  },
  chalk = { tree = false },
  taps = {
    christieLeft = "SideQuests/TheAmazingStone/Day3/ChristieLeft", tree = "City/Shops/Tree", stool = "City/Shops/Stool",
  },
  doors = { storeDoor = "GeneralStore", weaponDoor = "WeaponShop" },
  functions = {
    TossCoin = coin.functions.TossCoin, CatchCoin = coin.functions.CatchCoin,
    ShakeTheTree = "Swing('tree', 4, 1) if Once('City.Shops.ShookTheTree') then ThrowCoins('tree', 'stool', 1) end",
  },
  objects = { coin.object, table.unpack(include "regions/city/signs.lua" "regions/city/Shops") },
  dress = { ground = { depth = 16.5 } },
  rules = {
    { on = "D3", when = "not " .. isSold, hide = "storeDoor", show = "christieLeft" },
    { on = "D3", when = alive .. " == 60", talk = "SideQuests/GoodToBeAlive/Shops" },
    { on = "D3", when = alive .. " == 120", talk = "SideQuests/GoodToBeAlive/BackToShops" },
  },
  backward = { { when = "Bool('IsMorning')", to = "CityMorning" }, { to = "CityNight" } },
})
