-- Two stars stand rather close together. When they blink, all light goes out with them.
return include "regions/desert/night.lua" ("MistForestDesert2FaceDemon2", {
  taps = { bed = { of = "Cloth" } },
  state = 2,
  dress = { eyes = {} },
  rules = { { run = "StopAllBGM()" } },  -- only wind
  objects = { include "regions/desert/lid.lua" },
  functions = {
    -- When it comes back one sees whose eyes they are: the dunes are his shoulders, the clouds his horns.
    Blink = [[
      Appear('Lid', 0) Appear('giant', 0)
      wait 0.45
      Vanish('Lid', 0) OpenEye(0.15)
      wait 9
      BlinkAgain()
    ]],
    BlinkAgain = "Appear('Lid', 0)\nwait 0.12\nVanish('Lid', 0)\nwait 8.5\nagain",
    -- Not quite at the same time. What was he is weather again.
    DemonFadeOut = "Stretch('eyes', 1, 0.02, 0.3)\nwait 0.3\nVanish('eyes', 0) Vanish('giant', given)",
  },
})
