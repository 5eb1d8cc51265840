-- The street before the inn. They stand at their doors as for a parade; Vasco plays fetch with his death.
return include "regions/bloodMoon/lastNight.lua" ("BloodMoonInn", {
  dead = { "VascoDeath", inScene = "VascoDeathInScene", death = "VascosDeath", talk = "Vasco" },
  functions = {
    -- The ring flies down the street; his death turns round, trots after it and brings it back.
    Fetch = [[
      Throw('ring', 8, 0, 0.9)
      wait 0.3
      Stretch('VascosDeath VascosDeathTail', -1, 1, 0.12) Shift('VascosDeathTail', -0.75, 0, 0.12)
      wait 0.14
      WalkOut('VascosDeath VascosDeathTail', 8, 0, 0.9)
      each 0.15 PlayOneShot('stepGravel stepGravel stepGravel')
      wait 0.8
      Shift('VascosDeathTail', 0.75, 0, 0) Shift('ring', -8, 0, 0)
      wait 0.1
      WalkIn('ring VascosDeath VascosDeathTail', 8, 0, 1)
    ]],
  },
  rules = {
    { run = "SetLut('bloodMoon', 0, 0.7, 0)" },
    { when = "Int('TheMainStory.TheTimeTraveler') <= 19", talk = "TheTimeTraveler/BloodMoon/InnOutside" },
  },
  left = { to = "BloodMoonShops", step = "stepGravel" },
})
