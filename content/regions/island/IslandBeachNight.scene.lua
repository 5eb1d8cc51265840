-- Night 5 on the beach where all began: your old chain, and who has moved into it.
local here = "regions/island/IslandBeachNight"
local backlash, ultimate, farewell = "Int('SideQuests.Backlash')", "Int('SideQuests.UltimateGoal')",
  "Int('SideQuests.Farewell')"
local taken, ending = "Bool('SideQuests.UltimateGoal.TakeMeeliaToTheSaint')", "Int('TheMainStory.TheSaintEnd')"
local isOver = ("(%s >= 260 or %s >= 200 or %s >= 220)"):format(backlash, ultimate, farewell)  -- he is dead, or in you
local isWon = ("(%s == 200 and not %s or %s == 220)"):format(ultimate, taken, farewell)

-- He leaps off the beach and becomes a star, which yawns.
local jump = {
  length = 2.4,
  tracks = {
    ["."] = {
      position = { 0, { -1.9, -1.5, 0 }, 0.5, { -1.9, -1.7, 0 }, 0.7, { -1.8, -1.2, 0 }, 1.8, { 3.6, 11.4, 24 },
        "OutQuad" },
      scale = { 0, 1, 0.5, { 1.1, 0.82, 1 }, 0.7, { 0.9, 1.15, 1 }, 1.8, 0.6 },
      rotation = { 0, 0, 0.7, 0, 1.8, 300 },
      alpha = { 0, 0, 0.3, 1, 1.7, 1, 1.9, 0 },
    },
  },
  events = { 0.6, call("LizardJumpAnimationTriggerFunctions.PlayLizardManJumpSound"), 1.9,
    call("LizardJumpAnimationTriggerFunctions.PlayStarBlinkSound") },
}

local clip = include "places/clip.lua"
local star = {
  name = "Star", active = false, position = include "places/pixel.lua".at(700, 118, 36),
  Animator = clip(3, { scale = { 0, 0.01, 1.9, 0.01, 2.2, 1.2, 2.6, 0.8 }, rotation = { 0, -120, 1.9, -120, 2.6, 0 } }),
  children = { { name = "Yawns", picture = "regions/sea/SeaMorning#star", position = { 0, 0, 0 },
    Animator = clip(8, { scaleY = { 0, 1, 3.4, 1, 4.2, 1.35, 5, 1 } }, "again") } },
}

return include "places/place.lua" (here, {
  isClear = true,
  place = "Location/IslandBeachNight",
  cast = { always = "Guganza Yanny Witch Vasco Meelia LizardMan" },
  taps = { boat = { "SideQuests/Common/Night5/IslandBeachNight/Boat", when = isOver } },
  functions = { ShowLizardManJump = "Appear('lizardManJump', 0) Appear('Star', 0)" },
  dress = include "regions/sea/tide.lua" (here, {
    aurora = { Drifting = { by = { 0.8, 0.4, 0 }, period = 11 } },
    secondOar = { active = true },
    swimmers = { Animator = clip(60, {
      x = { 0, 0, 60, 3, "Linear" },
      y = { 0, 0, 15, 0.06, 30, 0, 45, 0.06, 60, 0 },
    }) },
    crab = { Swaying = { degrees = 5, period = 1.7 }, Drifting = { by = { 0.12, 0, 0 }, period = 7 } },
    palm1 = { Swaying = { degrees = 0.9, period = 5.4 } },
    palm2 = { Swaying = { degrees = 1.3, period = 4.3 } },
    companions = { active = false },
    meeliaNight5 = { active = false, Standing = { who = "Meelia" } },
    yannyNight5 = { active = false, Standing = { who = "Yanny" } },
    lizardManJump = {
      active = false, LizardJumpAnimationTriggerFunctions = {},
      Animator = { rig = { states = { Jump = { clip = jump } } } },
    },
  }),
  objects = { star },
  rules = {
    { when = isOver, hide = "aurora" },
    { when = "not Bool('IsSellswordSaved')", show = "hollow" },
    { when = ("%s < 220 and %s and %s == 0"):format(backlash, isOver, ending), show = "swimmers" },
    { when = "Within('SideQuests.Backlash', 220, 240)", show = "companions" },
    { when = taken .. " and Within('SideQuests.UltimateGoal', 160, 180)", show = "meeliaNight5" },
    { when = "Within('SideQuests.Farewell', 160, 240)", show = "meeliaNight5 yannyNight5" },  -- who has rowed
    {
      when = taken .. " and " .. ultimate .. " == 200",
      run = "GetAchievement('SaintEnding2')",
      talk = "SideQuests/UltimateGoal/Night5/IslandBeachNight/KidnapMeeliaAfterKillingSaint",
    },
    { when = "not " .. taken .. " and " .. ultimate .. " == 160",
      talk = "SideQuests/UltimateGoal/Night5/IslandBeachNight/NotKidnapMeelia" },
    { when = farewell .. " == 160", talk = "SideQuests/Farewell/Night5/IslandBeachNight/Start" },
    { when = isWon .. " and " .. ending .. " == 0",
      talk = "SideQuests/Common/Night5/IslandBeachNight/FusionKillingTheSaint" },
    { when = isWon .. " and " .. ending .. " == 2", talk = "SideQuests/Common/Night5/IslandBeachNight/NoFusion" },
    -- The talks have begun by now; what they tell is over.
    { when = "not " .. taken .. " and " .. ultimate .. " == 200", run = "Set('SideQuests.UltimateGoal', 220)" },
    { when = farewell .. " == 220", run = "Set('SideQuests.Farewell', 240)" },
  },
  -- No way leads back from there once he is in you.
  left = { { arrow = backlash .. " < 260 and " .. ultimate .. " ~= 200", to = "IslandNight", step = "stepSand" } },
})
