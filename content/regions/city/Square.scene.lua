-- The fountain: a stone hero lifts his sword at a pigeon, and coins become wishes.
local stand = include "regions/city/townsfolk.lua" "day"
local trade = include "places/trade.lua"
local mission = "Int('SideQuests.JoeMission')"

return include "places/place.lua" ("regions/city/Fountain", {
  place = "FountainPlaza", leaving = "stepGravel",
  cast = { D3 = "Joe", D4 = "BigDog SmallDog", D5 = "Meelia" },
  people = {
    stand("Joe", { on = "D1", feet = { 420, 650 } }),
    stand("Joe", { name = "JoeDay3", on = "D3", feet = { 420, 650 }, talk = "SideQuests/JoeMission/Day3/Start" }),
    stand("Meelia", { on = "D5", feet = { 900, 640 }, talk = "City/Around/Meelia/Day5/Fountain" }),
    -- On the rim, behind the water.
    { "SmallDog", on = "D4", eyes = { 590, 470 }, depth = 4.3, size = 0.14, talk = "SideQuests/HeroDogs/Day4/Fountain" },
    { "BigDog", on = "D4", eyes = { 770, 468 }, depth = 4.3, size = 0.16, talk = "SideQuests/HeroDogs/Day4/Fountain" },
  },
  taps = { stall = "City/Fountain/Stall" },
  dress = {
    ground = { depth = 9.5 },
    fountain = { Collider2D = { fit = "bounds", isTrigger = true }, Tap = call("Wishes", "UILogicFountain.Open") },
  },
  objects = {
    trade("Wishes", { title = "MakeAWish", accept = "Confirm", reset = "TradeReset", rows = 5, bars = 6, UILogicFountain = {} }),
  },
  rules = {
    { on = "D1 D2", when = mission .. " == 1", load = { "Joe", "Yanny" } },
    { when = mission .. " == 1", talk = "SideQuests/JoeMission/MissionStarts" },
    {
      on = "D5", when = "Int('SideQuests.Farewell') >= 20 and Int('SideQuests.Farewell') <= 49 and Item('LifeEssence', 'IsOwn')",
      talk = "City/Around/Meelia/Day5/Fountain",
    },
  },
  backward = { { when = "Bool('IsMorning')", to = "CityMorning" }, { to = "CityNight" } },
})
