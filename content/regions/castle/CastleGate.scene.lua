-- Gate and post office. Tonight one leaves with the coachman, or not yet.
local quest = include "regions/castle/quest.lua"
local talks = "TheTimeTraveler/Night4/CastleGate/"
local isDistrusted = "Bool('About.HorseRider.CantBeTrusted')"

return include "regions/castle/room.lua" ("CastleGate", {
  air = "castleNightAmb",
  isClear = true,
  hasOwnMask = true,
  cast = { always = "PigeonMan HorseRider Guganza" },
  people = {
    {
      "PigeonMan", name = "pigeonManInScene", feet = { 830, 555 }, depth = 4.9, size = 0.225,
      shade = "#ccccf0", when = quest.from(0, 150),
    },
    {
      "HorseRider", name = "coachman", feet = { 440, 552 }, depth = 4.9, size = 0.261,
      shade = "#ccccf0", when = quest.night(3100), talk = talks .. "Gate",
    },
  },
  chalk = { cap = false },
  taps = {
    castleGate = { talks .. "Gate", when = quest.from(150) },
    pigeonholes = "Castle/Gate/Pigeonholes", parcels = "Castle/Gate/Parcels", cap = "Castle/Gate/Cap",
  },
  objects = {
    { name = "Night", Moonlight = { lights = { "moonlight", "castleGateShadow" }, weakest = 0.12 } },
    include "regions/castle/coachmansBlow.lua",
  },
  backward = { to = "CastleMap", step = "stepConcrete" },
  offers = { SetPigeonManInScene = "pigeonManInScene", SetHorseRiderInScene = "coachman" },
  rules = {
    { when = quest.from(340), show = "cap" },
    { when = quest.from(0, 149), hide = "castleGate castleGateShadow" },  -- it is shut when the guests have dined
    { when = quest.from(0, 39), talk = "SideQuests/TinasQuest/CastleGate/Start" },
    {
      when = ("%s or %s and %s"):format(quest.night(3100, 3100), quest.night(3150, 3150), isDistrusted),
      talk = talks .. "HorseRider",
    },
  },
  functions = {
    -- One sees it coming: a step nearer, the arm goes up, and for a moment nothing happens. Then one sees the gate
    -- through one's mask, and the mask has a cut.
    ShowHorseRiderAttack = [[
      Turn('whip', 70, 0) SlideIn('horseRider', -1, 0, 0.4) PlayOneShot('stepStone')
      wait 0.4
      Turn('whip', 0, 0.5)
      wait 0.5
      Tell('gleam', 'ParticleSystem.Play', true)
      wait 0.4
      Tell('dust', 'ParticleSystem.Play', true) Turn('whip', -16, 0.08)
      wait 0.08
      Vanish('whip', 0) Appear('armDown lash', 0) PlayOneShot('cutFlesh')
      wait 0.09
      Appear('maskLeft maskRight', 0) Vanish('lash', 0.15) Blood(0.5) CameraPunch()
      Tell('sparks', 'ParticleSystem.Play', true) Tell('shreds', 'ParticleSystem.Play', true)
      wait 0.45
      SlideOut('maskLeft', -9, -5, 0.8) Turn('maskLeft', 50, 0.8)
      SlideOut('maskRight', 9, -5, 0.8) Turn('maskRight', -50, 0.8)
      wait 0.85
      PlayOneShot('landedPaper')
    ]],
    ShowHorseRiderAttackFadeOut = "Vanish('horseRider', 0.4) PlayOneShot('stepStone')",
    -- The gate's shadow lets go of the floor last.
    Leaving = [[
      Busy(true)
      wait 1
      PlayOneShot('gateWithChain') Shift('castleGate', 0, 4.2, 2)
      wait 0.3
      Shift('castleGateShadow', 0, 1.5, 2) Stretch('castleGateShadow', 0.9, 0.04, 2)
      wait 1.4
      SlideIn('horseRoot horse', -6, 0, 2)
      wait 0.2
      PlayOneShot('appear')
      wait 1.5
      Appear('horseFace', 0)
      wait 0.5
      BlackScreen(true)
      wait 3
      ChangeScene('LeavingCastle')
    ]],
  },
})
