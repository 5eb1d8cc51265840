-- The same bed. The moon has got up and stands at the window like an eye at a keyhole.
local stage = "Int('TheMainStory.TheTimeTraveler')"

-- What rises when one has learned something, in red; it takes its time going out.
local gift = include "combat/LevelUp.prefab.lua"
gift.name, gift.active = "Gift", false
local light = gift.children[1].ParticleSystem
light.playOnShow, light.colors, light.life = true, { "#ff5a3a", "#ffb08a", "#c8283e" }, { 1.6, 4.2 }

return include "places/place.lua" ("regions/bloodMoon/BloodMoonInnRoom", {
  isClear = true,
  dress = { pupil = { KeepsAnEye = { reach = 0.5 } } },
  air = "bloodMoonIndoorAmb",
  objects = { gift },
  rules = {
    { when = "Bool('IsSellswordSaved')", hide = "dent" },
    { when = "not Bool('IsSellswordSaved')", hide = "sellSwordSit" },
    -- He has been there all the time, as dark as the post of the bed.
    { when = stage .. " < 10", run = "Tint('sellSwordSit', '#2c1018', 0)" },
    { when = stage .. " < 10", run = [[
      BlackScreen(true) PlayOneShot('sleepBreath')
      wait 1
      BlackScreen(false)
      wait 1.6
      Blink()
    ]] },
    { when = stage .. " < 10", talk = "TheTimeTraveler/BloodMoon/InnRoom", wait = 3.2 },
  },
  functions = {
    Blink = [[
      Stretch('lid', 1, 0.02, 0) Appear('lid', 0) Stretch('lid', 1, 1, 0.13)
      wait 0.3
      Stretch('lid', 1, 0.02, 0.22)
      wait 0.22
      Vanish('lid', 0)
    ]],
    SetSellSwordSit = { on = "Tint('sellSwordSit', '#ffffff', 0.7)", off = "Tint('sellSwordSit', '#2c1018', 0.7)" },
    PlayLevelUPEffect = "Appear('Gift', 0) PlayOneShot('LevelUp')\nwait 0.5\nPlayOneShot('woodTrap')",
  },
  chalk = { dent = false },
  taps = {
    sellSwordSit = { "BloodMoon/Looking/SellSword", when = stage .. " >= 10" }, dent = "BloodMoon/Looking/Dent",
  },
  backward = { to = "BloodMoonInnIndoor", step = "stepWood" },
})
