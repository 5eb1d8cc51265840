-- A table for one, and he is on the plate. Behind him the plates go round.
return include "regions/sewer/sewer.lua" ("Sewer2Mid", {
  skull = { position = { -0.62, 0, 0 } },  -- above his plate
  taps = { Skull = "SideQuests/AelredChest/Skull" },
  dress = { portal = { Swaying = { degrees = 3, period = 5 } } },
  functions = {
    TurnPlates = "Turn('plates', -360, 12)\nwait 12\nTurn('plates', 0, 0)\nagain",
    -- Out of the soup, round once so that it flies off, and to his place at the side.
    SewerDisableSkull = "PlayOneShot('waterSplash') Shift('Skull', 0, 0.9, 0.8) Turn('Skull', 360, 0.8)",
    ShowFlyingSkull = "wait 0.8\nVanish('Skull', 0) Appear('FlyingSkull', 0)",
    -- It closes like a drain, and what went round falls into the water.
    PortalFadeOut = [[
      wait 0.8
      Turn('portal', 540, 1) Stretch('portal', 0, 0, 1) Vanish('portal', 1)
      wait 0.4
      PlayOneShot('waterSplash') Throw('plates', 0, -6, 1.1) Turn('plates', 90, 1.1)
      wait 1
      Vanish('plates', 0) PlayOneShot('waterSplash')
    ]],
  },
  rules = {
    { when = "Bool('Sewer.isSkullAcquired')", hide = "Skull portal plates" },
    { when = "not Bool('Sewer.isSkullAcquired')", run = "TurnPlates()" },
  },
  chalk = { tunnel = { 158, 538, 150 } },
  doors = { tunnel = { to = "Sewer2Left", step = "stepWater" } },
})
