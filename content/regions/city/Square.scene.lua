-- The fountain: a stone hero lifts his sword at a pigeon, and coins become wishes.
local sways = include "places/sways.lua"
local stand = include "regions/city/townsfolk.lua" "day"
local chat = include "regions/city/chat.lua"
local trade = include "places/trade.lua"
local mission, farewell = "Int('SideQuests.JoeMission')", "Int('SideQuests.Farewell')"

-- Beside the water, until they go to the mist forest.
local function dog(name, x, y, size)
  return {
    name, on = "D4", when = "Int('SideQuests.HeroDogs') < 10", feet = { x, y }, depth = 4, size = size,
    head = "Glasses", talk = "SideQuests/HeroDogs/Day4/Fountain",
  }
end

return include "places/place.lua" ("regions/city/Fountain", {
  place = "FountainPlaza", leaving = "stepGravel",
  cast = { ["D1 D3"] = "Joe", D4 = "BigDog SmallDog", D5 = "Meelia" },
  people = {
    stand("Joe", { on = "D1", feet = { 452, 650 } }),
    stand("Joe", {
      name = "JoeDay3", on = "D3", when = mission .. " <= 100 and not Bool('SideQuests.JoeMission.IsHay')",
      feet = { 452, 650 }, talk = "SideQuests/JoeMission/Day3/Start",
    }),
    stand("Meelia", { on = "D5", when = farewell .. " < 20", feet = { 900, 640 } }),
    stand("Meelia", {
      name = "MeeliaHasAPlan", on = "D5", when = farewell .. " >= 20", feet = { 900, 640 },
      talk = "City/Around/Meelia/Day5/Fountain",
    }),
    dog("SmallDog", 536, 612, 0.135), dog("BigDog", 838, 614, 0.171),
  },
  offers = { ShowBoneOnRim = "boneOnRim" },
  taps = { stall = "City/Fountain/Stall" },
  chalk = { fountain = {}, people = { 862, 528, 130 } },
  dress = {
    ground = { depth = 9.5 },
    bunting = sways(0.6, 4.9), people = chat "AtTheFountain", pigeon = sways(5, 2.7),
    fountain = { Collider2D = { fit = "picture", isTrigger = true }, Tap = call("Wishes", "UILogicFountain.Open") },
  },
  objects = {
    trade("Wishes", "MakeAWish", "UILogicFountain"), table.unpack(include "regions/city/fountainWater.lua"),
  },
  rules = {
    { on = "D2", when = mission .. " == 1", load = { "Joe", "Yanny" } },
    { when = mission .. " == 1", talk = "SideQuests/JoeMission/MissionStarts" },
    -- Behind Meelia one would see two pieces of their circle.
    { on = "D5", run = "Tell('people/Chalk', 'ChalkCircleController.ForceCircleOff')" },
    {
      on = "D5", when = "Within('SideQuests.Farewell', 20, 49) and Item('LifeEssence', 'IsOwn')",
      talk = "City/Around/Meelia/Day5/Fountain",
    },
  },
  backward = { { when = "Bool('IsMorning')", to = "CityMorning" }, { to = "CityNight" } },
})
