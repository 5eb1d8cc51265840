-- Joe gives his shoes away here. He doesn't know yet what a price is.
return include "regions/bloodMoon/lastNight.lua" ("BloodMoonFountain", {
  cast = { always = "Joe" },
  people = {
    {
      "Joe", feet = { 424, 649 }, depth = 4, size = 0.216, shade = "#f08a74",
      talk = "TheTimeTraveler/BloodMoon/Fountain/Joe",
    },
  },
  left = { to = "BloodMoonToWindMill", step = "stepGravel" },
  right = { to = "BloodMoonChurch", step = "stepGravel" },
})
