-- Soup without a single padlock. The ladle is still swinging.
return include "regions/bloodMoon/lastNight.lua" ("BloodMoonInnIndoor", {
  saves = "bottle",
  taps = { pot = "BloodMoon/Looking/Pot" },
  dress = { ladle = { Swaying = { degrees = 5, period = 1.7 } } },
  rules = { { when = "Int('TheMainStory.TheTimeTraveler') <= 14", talk = "TheTimeTraveler/BloodMoon/InnIndoor" } },
  backward = { to = "BloodMoonInn", step = "stepWood", door = "doorSmallClose" },
})
