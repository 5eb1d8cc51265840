-- Soup without a single padlock. The ladle is still swinging.
return include "regions/bloodMoon/lastNight.lua" ("BloodMoonInnIndoor", {
  saves = "bottle",
  taps = { pot = "BloodMoon/Looking/Pot" },
  dress = { ladle = { Swaying = { degrees = 5, period = 1.7 } } },
  functions = { PutTheLidOn = "Vanish('ladle steam', 0.2) Appear('lid', 0.2) PlayOneShot('touchedMetal')" },
  rules = {
    { when = "Bool('TheMainStory.TheTimeTraveler.PutTheLidOn')", show = "lid", hide = "ladle steam" },
    { when = "Int('TheMainStory.TheTimeTraveler') <= 14", talk = "TheTimeTraveler/BloodMoon/InnIndoor" },
  },
  backward = { to = "BloodMoonInn", step = "stepWood", door = "doorSmallClose" },
})
