-- Seven portraits of one man. They pretend not to look, until the lion bites.
local quest = include "regions/castle/quest.lua"

return include "regions/castle/room.lua" ("CastleCorridor", {
  isClear = true, leaving = "stepConcrete",
  cast = { always = "CrocodileMan LionMan HyenaMan Guganza" },
  doors = { toLionsRoom = "CastleLionsRoom", toLab = "CastleLab" },
  backward = "CastleMap",
  chalk = { mouseHead = false },
  taps = {
    mask = "Castle/Corridor/Mask", portrait6 = "Castle/Corridor/Portrait", mouseHead = "Castle/Corridor/MouseHead",
  },
  -- All of them follow the finger, and look away together.
  dress = { eyes = { active = false } },
  objects = {
    {
      name = "gaze",
      children = {
        { name = "allEyes", picture = "regions/castle/CastleCorridor#eyes", KeepsAnEye = { reach = 0.04 } },
      },
    },
  },
  offers = { SetToLab = "toLab", SetToLionsRoom = "toLionsRoom" },
  rules = {
    { when = quest.from(0, 19), hide = "toLab" },
    { when = quest.from(400, 400), hide = "toLab toLionsRoom" },
    { when = quest.from(400), show = "mouseHead" },
    {
      when = quest.from(360, 399) .. " and " .. quest.found(7, 8),
      talk = "SideQuests/TinasQuest/CastlCorridor/ConfrontLionAndCrocodile",
    },
  },
  functions = {
    LookBack = "Shift('gaze', 0.07, 0, 0.2)",
    -- What rolls along the carpet is of paper. All the portraits look away at once.
    LionAttack = [[
      Blood(1) Shake(0.04, 0.3) PlayOneShot('strongAttack') Shift('gaze', -0.07, 0, 0.05)
      SlideIn('mouseHead', -5.2, 0, 2.2) Turn('mouseHead', -720, 2.2)
      wait 0.4
      PlayOneShot('landedPaper')
    ]],
  },
})
