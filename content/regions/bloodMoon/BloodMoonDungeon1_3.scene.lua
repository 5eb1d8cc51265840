-- The hollow bench, empty and still warm.
return include "regions/bloodMoon/tour.lua" ("BloodMoonDungeon1_3", {
  cast = { always = "Drake" },
  title = "TheTimeTraveler/BloodMoon/Dungeon/Dungeon1_3", below = 140,
  signs = { flowerPot = { { "BloodMoon/FlowerPot", 1008, 464, width = 100, ink = "#4c1224" } } },
  taps = { bench = { of = "Wood" } },
  left = "BloodMoonDungeon1_4",
  backward = "BloodMoonDungeon1_2",
})
