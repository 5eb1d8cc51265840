-- Whoever stood still sits opposite him, eye to eye. His shadow does what the player's finger does, a little late.
return include "regions/desert/night.lua" ("MistForestDesert2FaceDemon1", {
  taps = { bed = { of = "Cloth" } },
  feet = { 840, 562 }, depth = 5.8, size = 2, state = 1,
  dress = { shadow = { KeepsAnEye = { reach = 1.4, haste = 1.2 } } },
  -- It stays for two seconds more, bows, and leaves: that is what being polite means.
  morning = [[
    wait 2
    Stretch('shadow', 1, 0.5, 0.5)
    wait 0.8
    Stretch('shadow', 1, 1, 0.4)
    wait 0.6
    SlideOut('shadow', -14, 0, 4)
  ]],
})
