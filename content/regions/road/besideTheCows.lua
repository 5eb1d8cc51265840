-- The meadow with two cows, a machine that holds an umbrella over them, and a laboratory under glass. By day and by
-- night.
local roadside = include "regions/road/roadside.lua"

-- Who speaks there has come on these days only.
local cows = { on = "D2 D3 N3 D4", talk = "VedOvidIrezav/Day3/Beef" }
-- On the second day Gale stands in the way until the soup is cooked.
local cooking = "Int('SideQuests.RedMushroomWhiteMushroom') <= 8"

-- Who speaks isn't behind himself.
local guard = { who = "MonitorNPC" }

return function(drawing, shade)
  return include "places/place.lua" (drawing, {
    cast = {
      D2 = "Yanny Gale BigCow SmallCow MonitorNPC", ["D3 N3"] = "BigCow SmallCow MonitorNPC",
      D4 = "BigCow SmallCow MonitorNPC Witch",
    },
    people = {
      roadside.rosebeth(30, { 770, 554 }),
      {
        "Gale", name = "day2Gale", on = "D2", when = cooking,
        feet = { 690, 559 }, depth = 4.4, size = 0.225, talk = "SideQuests/RedMushroomWhiteMushroom/Day2/Gale",
      },
    },
    taps = { labEntry = "ToWindmill/ToWindmill1_2/Laboratory" },
    chalk = { bigCow = { 190, 545, 220 }, smallCow = { 495, 548, 150 }, guard = { 340, 526, 120 } },
    doors = { bigCow = cows, smallCow = cows, calfLies = cows, guard = cows },
    dress = {
      wheat = { active = false },
      sails = roadside.sails,
      guard = { Standing = guard },
      guardFace = { KeepsAnEye = { reach = 0.05 }, Standing = guard },
      guardEye = { KeepsAnEye = { reach = 0.12 }, Standing = guard },
      umbrella = { Swaying = { degrees = 0.8, period = 4.6 }, Standing = guard },
      bigCow = { Standing = { who = "BigCow" } }, smallCow = { Standing = { who = "SmallCow" } },
      calfLies = { Standing = { who = "SmallCow" } },
    },
    weather = roadside.rain,
    objects = {
      roadside.wind,
      roadside.wheat({ { -70, 170, 690 }, { 1120, 1340, 676 } }, shade),
      roadside.poppies({ { 196, 712 }, { 236, 720 }, { 1090, 716 } }, shade),
    },
    rules = {
      roadside.evening,
      { when = "Bool('IsDead.BigCow')", hide = "bigCow smallCow", show = "calfLies" },
      { when = "Bool('IsDead.SmallCow')", hide = "smallCow" },
      { on = "D2", when = cooking, show = "pot" },
      { on = "D2", when = "Bool('IsRaining')", show = "rainClouds puddles" },
      {
        on = "D4",
        when = "Int('SideQuests.UltimateGoal') == 30",
        talk = "SideQuests/UltimateGoal/Day4/LieToRosebethToWindmill2",
      },
      { on = "D4", when = "Int('SideQuests.UltimateGoal') >= 30", show = "farCows" },
      { on = "D6", hide = "lab labEntry" },
    },
    forward = {
      { on = "D2", arrow = "not (" .. cooking .. ")", to = "ToWindMill1_3", step = "stepGravel" },
      { on = "D3 D4 D6", to = "ToWindMill1_3", step = "stepGravel" },
      { on = "N3", talk = "ToWindmill/ToWindmill1_2/Night3/MoveToWindMill1_3" },
    },
    backward = { { on = "D2 D3 N3 D4 D6", to = "ToWindMill", step = "stepGravel" } },
  })
end
