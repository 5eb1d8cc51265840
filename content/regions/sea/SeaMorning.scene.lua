-- Day 6 begins on the sea. Everybody's window burns, and nobody shouts.
local here, lost = "regions/sea/SeaMorning", include "places/lost.lua"
local isWithGuganza = "Int('SideQuests.Backlash') == 320 and Bool('SideQuests.Backlash.Night5.StayAtBeachWithGuganza')"
-- What the fifth night leaves with whoever went alone: a caravan's pay, a star that used to be a lizard, or somebody.
local isAlone = "Int('SideQuests.Backlash') < 300 and not Bool('SideQuests.UltimateGoal.TakeMeeliaToTheSaint')"
local function brings(ending, what)
  return { when = isAlone .. " and Int('TheMainStory.TheSaintEnd') == " .. ending, show = what }
end
-- He has always liked to bless a town, and now he does it with your arm.
local hisHand = {
  name = "hisHand", active = false, picture = "regions/island/IslandNight#saintHand",
  position = include "places/pixel.lua".at(330, 610, 1.2), rotation = { 0, 0, 180 }, scale = 0.7,
  Animator = include "places/clip.lua" (2, {
    y = { 0, -3.4, 1.1, 0, "OutQuad" },
    rotation = { 0, -14, 1.1, 0, 1.5, 5, 2, 0 },
  }),
}

return include "places/place.lua" (here, {
  isClear = true,
  place = "Location/Sea",
  cast = { always = "Guganza Meelia Yanny" },
  dress = include "regions/sea/tide.lua" (here, {
    wake = { Drifting = { by = { 0.05, 0.03, 0 }, period = 2.4 } },
    boat = { Swaying = { degrees = 0.8, period = 5.2 } },
    gold = { Swaying = { degrees = 0.8, period = 5.2 } },
    star = { Animator = include "places/clip.lua" (8, { scaleY = { 0, 1, 6, 1, 6.8, 1.3, 7.6, 1 } }, "again") },
  }),
  objects = { hisHand },
  functions = { BlessTheTown = "Appear('hisHand', 0)" },
  rules = {
    brings(0, "gold"), brings(2, "star"),
    { run = "Set('IsMorning', true) Set('Day', 6) Set('TimeLine', 11)" },
    -- Nobody sits in the box any more, and the smith's shop is shut.
    { run = lost "TheSecretInConfessionRoom" .. lost "OniTheOnly" },
    { when = isWithGuganza, talk = "SideQuests/Backlash/Day6/SeaMorning/WithGuganza" },
    { when = "not (" .. isWithGuganza .. ")", talk = "SideQuests/Common/Day6/SeaMorning" },
  },
  forward = { { arrow = "not (" .. isWithGuganza .. ")", to = "ToBeach" } },
})
