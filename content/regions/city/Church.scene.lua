-- In front of the church: two bell pulls, two statues, and a badge that somebody has lost.
local sways = include "places/sways.lua"
local stand = include "regions/city/townsfolk.lua" "day"
local chat = include "regions/city/chat.lua"
local pulls = include "regions/city/bellPulls.lua"
local lostMemory, confession = "Int('TheMainStory.VedOvidIrezav')", "Int('SideQuests.TheSecretInConfessionRoom')"
local backlash = "Int('SideQuests.Backlash')"

return include "places/place.lua" ("regions/city/Church", {
  air = "squareDayAmb",
  place = "Church", leaving = "stepGravel",
  cast = { D2 = "Joe", D4 = "Laurel Yanny", D5 = "Yanny", D6 = "Laurel Yanny" },
  people = {
    -- In front of the townspeople, who would cover his face.
    stand("Joe", { on = "D2", when = "not Bool('IsRaining')", feet = { 690, 650 }, depth = 3.9 }),
    stand("Yanny", { on = "D4", when = confession .. " > 89", feet = { 700, 650 } }),
    stand("Laurel", { on = "D4", when = "not Bool('IsDead.Christie')", feet = { 450, 640 } }),
    stand("Yanny", {
      name = "YannyDay5", on = "D5", when = "Int('SideQuests.Twins') < 300", feet = { 700, 650 },
      talk = "SideQuests/Twins/Day5/Yanny",
    }),
    -- One of them minds the church, the other mends a mattress or goes with Meelia.
    stand("Laurel", { name = "LaurelDay6", on = "D6", when = backlash .. " < 340", feet = { 700, 650 } }),
    stand("Yanny", { name = "YannyDay6", on = "D6", when = backlash .. " >= 340", feet = { 700, 650 } }),
  },
  weather = { on = "D2", when = "Bool('IsRaining')" },
  taps = {
    day1Badge = "City/Church/Day1/Badge", bellPullLaurel = pulls.bellPullLaurel, bellPullYanny = pulls.bellPullYanny,
    statueLeft = "City/Church/Saints", statueRight = "City/Church/OtherSaint",
  },
  signs = pulls.signs,
  chalk = { door = { 560, 592, 220, depth = 5.5 }, Day2People = { 936, 596, 84, shape = "ground" } },
  doors = { door = { to = "CathedralMain", step = "doorMediumOpen" } },
  offers = { SetDay1Badge = "day1Badge" },
  functions = { RingForLaurel = pulls.ring[1], RingForYanny = pulls.ring[2] },
  dress = {
    ground = { depth = 8 }, Day2People = chat "BeforeTheChurch",
    dove1 = sways(2, 3.1), dove2 = sways(3, 4.3), dove3 = sways(8, 1.7), dove4 = sways(7, 2.3),  -- two of them peck
    lavender = sways(0.5, 4.4),
  },
  rules = {
    { on = "D1", when = lostMemory .. " == 2", load = { "Laurel", "Yanny" }, talk = "VedOvidIrezav/Main" },
    { on = "D1", when = lostMemory .. " >= 3 and not Item('ChurchBadge', 'isAcquired')", show = "day1Badge" },
    { on = "D2", when = "not Bool('IsRaining')", show = "Day2People" },
    { on = "D3", when = "Int('SideQuests.GoodToBeAlive') == 40", talk = "SideQuests/GoodToBeAlive/Church" },
    { on = "D6", when = backlash .. " >= 340", show = "churchFallen fallenRoof", hide = "church" },
    { on = "D4", when = "Int('SideQuests.Twins') <= 9 and " .. confession .. " > 89",
      talk = "SideQuests/Twins/Day4/Yanny" },
  },
  left = { { to = "CityMorning" } },
})
