-- Night 5: a black sea under people who hold hands. Out, and home with whatever is left.
local here = "regions/sea/SeaNight"
local backlash, ultimate, farewell = "Int('SideQuests.Backlash')", "Int('SideQuests.UltimateGoal')",
  "Int('SideQuests.Farewell')"
local sits = "Bool('SideQuests.Backlash.Night5.StayAtBeachWithGuganza')"
local taken = "Bool('SideQuests.UltimateGoal.TakeMeeliaToTheSaint')"
local other = " and " .. backlash .. " ~= 200 and " .. backlash .. " ~= 300"  -- that road goes first
local isHomebound = "(" .. ultimate .. " == 220 and not " .. taken .. " or " .. farewell .. " == 240)" .. other
local night = "SideQuests/Common/Night5/SeaNight/"

local function epilogue(ending, talk, achievement)
  local award = achievement and ("GetAchievement('%s')"):format(achievement)
  return { when = isHomebound .. " and Int('TheMainStory.TheSaintEnd') == " .. ending, run = award,
    talk = night .. talk }
end

-- The caravan's treasure, and the blades before it.
local treasure = include "places/closeUps.lua" ("Treasure", { {
  name = "treasureInCave",
  active = false,
  drawn = "regions/sea/SeaNightCloseUps#treasureInCave",
  -- They sink into the ground of the cave, not out of the picture.
  children = { { name = "Cave", rect = { size = { 900, 592 } }, CanvasMask = {}, children = {
    { name = "blades", image = here .. "#blades", rect = { position = { 0, -170 } } },
  } } },
} })

return include "places/place.lua" (here, {
  isClear = true,
  place = "Location/Sea",
  cast = { always = "Guganza Witch Vasco Meelia Yanny CaravanLeader TheSaint" },
  cards = {
    SetSkyPanel = "regions/sea/SeaNightCloseUps#skyPanel",
    SetTheSaintHandPanel = {
      "regions/sea/SeaNightCloseUps#theSaintHandPanel", "regions/sea/SeaNightCloseUps#theSaintHandFolded",
    },
  },
  closeUps = { ShowTreasure = "Treasure/Cards/treasureInCave" },
  functions = {
    CaravanComes = "WalkIn('caravan', -5, 0, 12)",
    CaravanPasses = "WalkOut('caravan', 9, 0, 12)",
    SaintWalksHome = "Appear('homeward', 1)\nwait 1\nWalkOut('homeward', 1, 7, 40)",
    SetTreasureInCave = {
      on = "GetAchievement('SaintEnding3') ShowTreasure(true)", off = "GetAchievement('SaintEnding3') ShowTreasure(false)",
    },
    RemoveBlade = "Shift('blades', 0, -620, 3)",
    ShowAFewMomentsLaterText = "BlackScreen(true) ShowCaption('AFewMomentsLater')",
    TextOff = "HideCaption() BlackScreen(false)",
  },
  dress = include "regions/sea/tide.lua" (here, {
    aurora1 = { Drifting = { by = { 0.5, 0.25, 0 }, period = 13 } },
    aurora2 = { Drifting = { by = { 0.6, 0.35, 0 }, period = 11, lag = 2 } },
    aurora3 = { Drifting = { by = { 0.8, 0.4, 0 }, period = 9, lag = 5 } },
    oarLeft = { Swaying = { degrees = 3, period = 4.2 } },
    oarRight = { Swaying = { degrees = 3.4, period = 4.4 } },
    boat = { Swaying = { degrees = 0.8, period = 5.2 } },
  }),
  objects = { treasure },
  rules = {
    { when = backlash .. " == 300 or " .. ultimate .. " == 220 or " .. farewell .. " == 240",
      hide = "aurora1 aurora2 aurora3" },
    { when = backlash .. " == 200", talk = "SideQuests/Backlash/Night5/SeaNight/Start" },
    { when = backlash .. " == 300 and " .. sits, talk = "SideQuests/Backlash/Night5/SeaNight/WithGuganza" },
    { when = backlash .. " == 300 and not " .. sits, talk = "SideQuests/Backlash/Night5/SeaNight/Alone" },
    { when = ultimate .. " == 140 and " .. taken .. other,
      talk = "SideQuests/UltimateGoal/Night5/SeaNight/KidnapMeelia" },
    { when = ultimate .. " == 140 and not " .. taken .. other,
      talk = "SideQuests/UltimateGoal/Night5/SeaNight/NotKidnapMeelia" },
    { when = ultimate .. " == 220" .. other,
      run = "AddQuest('UltimateGoal', " .. taken .. " and 'UltimateGoal_5b' or 'UltimateGoal_5') SetQuestSuccess('UltimateGoal')" },
    {
      when = ultimate .. " == 220 and " .. taken .. other,
      talk = "SideQuests/UltimateGoal/Night5/SeaNight/KidnapMeeliaAfterKillingSant",
    },
    { when = farewell .. " == 140" .. other, talk = "SideQuests/Farewell/Night5/SeaNight/Start" },
    epilogue(0, "Fusion/ElixirToCaravan"),
    epilogue(1, "Fusion/NotGiveElixirToCaravan", "SaintEnding4"),
    epilogue(2, "NoFusion", "SaintEnding5"),
    epilogue(3, "ForceFusion", "SaintEnding6"),
    -- The talks have begun by now; what they tell is over.
    { when = ultimate .. " == 220 and not " .. taken .. other, run = "Set('SideQuests.UltimateGoal', 240)" },
    { when = farewell .. " == 240" .. other, run = "Set('SideQuests.Farewell', 260)" },
  },
})
