-- Day 6 begins on the sea. Everybody's window burns, and nobody shouts.
local here, lost = "regions/sea/SeaMorning", include "places/lost.lua"
local isWithGuganza = "Int('SideQuests.Backlash') == 320 and Bool('SideQuests.Backlash.Night5.StayAtBeachWithGuganza')"
return include "places/place.lua" (here, {
  isClear = true,
  place = "Location/Sea",
  cast = { always = "Guganza Meelia Yanny" },
  dress = include "regions/sea/tide.lua" (here, {
    wake = { Drifting = { by = { 0.05, 0.03, 0 }, period = 2.4 } },
    boat = { Swaying = { degrees = 0.8, period = 5.2 } },
  }),
  rules = {
    { run = "Set('IsMorning', true) Set('Day', 6) Set('TimeLine', 11)" },
    -- Nobody sits in the box any more, and the smith's shop is shut.
    { run = lost "TheSecretInConfessionRoom" .. lost "OniTheOnly" },
    { when = isWithGuganza, talk = "SideQuests/Backlash/Day6/SeaMorning/WithGuganza" },
    { when = "not (" .. isWithGuganza .. ")", talk = "SideQuests/Common/Day6/SeaMorning" },
  },
  forward = { { arrow = "not (" .. isWithGuganza .. ")", to = "ToBeach" } },
})
