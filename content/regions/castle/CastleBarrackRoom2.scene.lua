-- The postman's room. Whoever looks closely at the shadow knows it all now; most don't.
local quest = include "regions/castle/quest.lua"
local talks = "SideQuests/TinasQuest/CastleBarrackRoom2/"
local investigate = { talks .. "Investigate", when = quest.from(250) }

return include "regions/castle/room.lua" ("CastleBarrackRoom2", {
  isClear = true,
  leaving = "stepStone",
  cast = { always = "PigTina LionMan CrocodileMan HyenaMan Guganza" },
  taps = { pigeonInScene = investigate, window = investigate, paper = investigate },
  doors = { entry = "CastleBarrack", bars = { of = "Metal" } },
  dress = {  -- in the draught from the hole
    feather = { Swaying = { degrees = 12, period = 3.4 }, Drifting = { by = { 0.12, 0.05, 0 }, period = 5.3 } },
  },
  reads = { Parchment = "CastleBarrackRoom2/Note" },
  rules = {
    { when = quest.from(0, 249), talk = talks .. "Start", wait = 1.2 },
    { when = quest.from(270), show = "entry", hide = "bars" },
    { when = quest.from(340), show = "bedMade", hide = "pigeonInScene cap" },  -- he is in the oven
  },
  functions = {
    MurderFadeIn = [[
      SlideIn('murder', 5, 0, 0.9)
      each 0.4 PlayOneShot('tinaMove tinaMove')
      wait 0.6
      Appear('aim', 0)
      wait 1.5
      Vanish('aim', 0) PlayOneShot('crossbow') Swing('murder', 3, 0.3)
    ]],
    -- Whoever cast it wipes his hands first.
    MurderFadeOut = [[
      Swing('murder', 2, 0.6)
      wait 0.6
      SlideOut('murder', -7, 0, 1.2)
    ]],
    ShowEntry = [[
      Throw('bars', 0.3, -2.4, 0.6) Turn('bars', -30, 0.6) PlayOneShot('chainMail')
      wait 0.6
      Vanish('bars', 0.3) Appear('entry', 0.4) PlayOneShot('landedMetal')
    ]],
  },
})
