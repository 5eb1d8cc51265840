-- The fountain by night: the pigeon sleeps on the tip of the sword, and two dogs guard the town from water.
local sways = include "places/sways.lua"
local stand = include "regions/city/townsfolk.lua" "night"
local dog = "Int('SideQuests.Dog')"
local function guard(name, on, when, x, y, size, number)
  return {
    name, name = name .. "Night" .. number, on = on, when = when, feet = { x, y }, depth = 4, size = size,
    shade = "#a8a8d8", talk = "SideQuests/HeroDogs/Fountain/Night",
  }
end

return include "places/place.lua" ("regions/city/FountainNight", {
  place = "FountainPlaza", leaving = "stepGravel",
  cast = { ["N1 N3"] = "SmallDog BigDog", N2 = "SmallDog BigDog Oni", N5 = "Vasco" },
  people = {
    guard("SmallDog", "N1 N2", dog .. " < 1", 536, 612, 0.135, 2),
    guard("BigDog", "N1 N2", dog .. " < 1", 838, 614, 0.171, 2),
    guard("SmallDog", "N3", dog .. " < 2", 536, 612, 0.135, 3), guard("BigDog", "N3", dog .. " < 2", 838, 614, 0.171, 3),
    stand("Oni", { on = "N2", feet = { 940, 640 } }),
    stand("Vasco", {
      on = "N5", when = "Within('SideQuests.Backlash', 140, 159)", feet = { 900, 640 },
      talk = "SideQuests/Backlash/Night5/Fountain/Vasco",
    }),
  },
  offers = { SetDogsActive = "SmallDogNight2 BigDogNight2 SmallDogNight3 BigDogNight3", SetOniInNight2 = "OniHere" },
  taps = { fountain = "City/Fountain/Wish", stall = "City/Fountain/Stall" },
  exact = "fountain",
  dress = { ground = { depth = 9.5 }, bunting = sways(0.4, 6.1) },
  objects = include "regions/city/fountainWater.lua",
  rules = { { on = "N5", show = "aurora" } },
  backward = { { to = "CityNight" } },
})
