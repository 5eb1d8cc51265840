-- The street before the inn. They stand at their doors as for a parade; Vasco plays fetch with his death.
return include "regions/bloodMoon/lastNight.lua" ("BloodMoonInn", {
  dead = { "VascoDeath", inScene = "VascoDeathInScene", death = "VascosDeath", talk = "Vasco" },
  rules = {
    { run = "SetLut('bloodMoon', 0, 0.7, 0)" },
    { when = "Int('TheMainStory.TheTimeTraveler') <= 19", talk = "TheTimeTraveler/BloodMoon/InnOutside" },
  },
  left = { to = "BloodMoonShops", step = "stepGravel" },
})
