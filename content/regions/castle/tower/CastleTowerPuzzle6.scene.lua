-- The dining hall as it was ten thousand years ago. All of it is painted on roller blinds.
local stage = "Int('TheMainStory.TheTimeTraveler')"
local people = "coachman placeCard table guest5 guest3 guest1 guest2 guest4 guest6 mouse1Paw mouse1 mouse2 knights"
local hall = [[
  end floor throne aisles farColumns columns nearColumns chandelier flame1 flame2 flame3 flame4 flame5 flame6 flame7
  frame flakes
]]

local dress = {
  mouse2 = { Swaying = { degrees = 4, period = 0.8 } },
  guestWhoLooks = { sprite = { mask = "blind" } },  -- she is seen only through it
}
for i = 1, 5 do  -- everybody is eating
  dress["guest" .. i] = { Swaying = { degrees = 1.6, period = 0.8 + i * 0.11 } }
end

return include "places/place.lua" ("regions/castle/tower/CastleTowerPuzzle6", {
  isClear = true,
  cast = { always = "Guganza" },
  dress = dress,
  objects = { { name = "Storm", Thunderstorm = { lights = { "thunder" } } } },
  functions = {
    Wave = "Turn('mouse1Paw', 40, 0.4)",
    TurnCard = "Stretch('placeCard', 0.05, 1, 0.15)\nwait 0.15\nStretch('placeCard', 1, 1, 0.15)",
    -- From the feet up. The way is free before the last of them has gone.
    FadeOutOldScene = ([[
      Set('TheMainStory.TheTimeTraveler', 2400) PlayOneShot('thunderStrike') Appear('thunder', 0)
      wait 0.1
      Vanish('thunder', 0.4)
      each 0.06 Stretch('PEOPLE', 1, 0.02, 0.22)
      PlayOneShot('wingFlaps')
      wait 0.2
      Vanish('PEOPLE', 0) Shift('HALL', 0, 40, 0.8) PlayOneShot('windBlow')
      wait 1.1
      Appear('Entry', 0)
      wait 0.9
      Shift('blind', 0, 1.3, 1.1) PlayOneShot('wingFlaps')
      wait 1.7
      Shift('blind', 0, 2.2, 0.15) PlayOneShot('wingFlaps')
      wait 0.2
      Vanish('guestWhoLooks', 0)
    ]]):gsub("PEOPLE", people):gsub("HALL", (hall:gsub("%s+", " "))),
  },
  rules = {
    { when = stage .. " >= 2400", show = "Entry", hide = people .. " guestWhoLooks " .. hall },
    {
      when = stage .. " < 2400", wait = 2.4,
      talk = "TheTimeTraveler/Night4/CastleTowerPuzzle/CastleTowerPuzzle6/Start",
    },
  },
  chalk = { Entry = { 640, 520, 220, shape = "ground" } },
  doors = { Entry = { to = "CastleTowerKnightBossBG", step = "stepStone" } },
  backward = { to = "CastleTowerPuzzle5", arrow = stage .. " >= 2400" },
  leaving = "stepStone",
})
