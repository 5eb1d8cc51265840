-- The beach by day: half a ferry stands on end, and a man lives in it.
local stand = include "regions/city/townsfolk.lua" "day"
local traveller, lost = "Int('TheMainStory.TheTimeTraveler')", "Int('TheMainStory.VedOvidIrezav')"
local backlash, goal, farewell = "Int('SideQuests.Backlash')", "Int('SideQuests.UltimateGoal')",
  "Int('SideQuests.Farewell')"
local isDead = "Bool('IsDead.fisherman')"
local readsTheRelic = "Within('TheMainStory.TheOrientalWarrior', 6, 7)"
local hasBurnt = "Int('Day') == 6 and Bool('SideQuests.Farewell.IsMeeliaMute')"
local withGuganza = "Bool('SideQuests.Backlash.Night5.StayAtBeachWithGuganza')"

-- What begins on the first day: a quest that nobody has touched yet is offered from now on.
local begins = {}
for _, quest in ipairs {
  "SideQuests.TheAmazingStone", "SideQuests.OniTheOnly", "SideQuests.TheMovingStatue", "SideQuests.JoeMission",
  "SideQuests.FishingMaster", "SideQuests.TheMeaningOfLife", "SideQuests.TheSecretInConfessionRoom",
  "TheMainStory.VedOvidIrezav", "TheMainStory.TheMissingWoman", "TheMainStory.TheOrientalWarrior",
} do
  begins[#begins + 1] = ("if Int('%s') == 0 then Set('%s', 1) end"):format(quest, quest)
end

local function fisherman(on, talk, more)
  local o = { name = "Fisherman" .. on:gsub(" ", ""), on = on, feet = { 400, 650 }, depth = 3.3, talk = talk }
  for word, value in pairs(more or {}) do o[word] = value end
  return stand("Fisherman", o)
end
local function closeUp(name) return "regions/city/ToBeachCloseUps#" .. name end

return include "places/place.lua" ("regions/city/ToBeach", {
  place = "ToBeach", color = 1,
  cast = { D1 = "Fisherman SmallCaterpillar", ["D2 D3 D4 D5"] = "Fisherman", D6 = "Guganza Joe Fisherman" },
  people = {
    fisherman("D1 D4", "SideQuests/FishingMaster/Invite"),
    fisherman("D2", "TheOrientalWarrior/Day2/Fisherman", { when = readsTheRelic }),
    fisherman("D2", "SideQuests/FishingMaster/Invite", { name = "FishermanHasTime",
      when = "not (" .. readsTheRelic .. ")" }),
    fisherman("D3", "VedOvidIrezav/Day3/Fisherman"),
    fisherman("D5", "City/Passing/Fisherman", { when = traveller .. " >= 3600 and not " .. isDead }),
    stand("SmallCaterpillar", {
      on = "D1", when = "not Item('AmazingLeaf', 'isAcquired')", feet = { 830, 690 }, depth = 3.2,
      talk = "SideQuests/TheMeaningOfLife/Day1/Leaf",
    }),
    stand("Guganza", { on = "D6", feet = { 400, 650 }, depth = 3.3 }),
    fisherman("D6", "City/Passing/Fisherman", { when = "not " .. isDead, feet = { 590, 640 } }),
    stand("Joe", { on = "D6", when = isDead, feet = { 1082, 630 }, depth = 3.3 }),
  },
  taps = {
    helm = { run = "Swing('helm', 24, 2.4) PlayOneShot('touchedWood')\nwait 0.8\nTalk('City/Beach/Helm')" },
    door = { "City/Beach/Door", when = "Int('Day') < 5" },
    caterpillarGrave = "SideQuests/TheMeaningOfLife/Grave", boat = "City/Beach/Boat",
    fishermanDead = "City/Beach/Fisherman",
    campFire = { "SideQuests/Farewell/Day6/Ashes", when = hasBurnt },
  },
  signs = { shack = { { "Beach/Carving", 520, 456, width = 92, ink = "#a8603c" } } },
  cards = {
    SetSmallCaterpillarGravePanel = closeUp "smallCaterpillarGravePanel", SetAshePanel = closeUp "ashePanel",
    SetFishermanBackPanelActive = closeUp "fishermanBackPanel", SetBackstabWoundActive = closeUp "backstabWound",
  },
  offers = { SetFishermanDead = "fishermanDead" },
  functions = { LetTheSunRise = "Vanish('evening', 3) SetLut('evening', 0.55, 0, 3)" },
  dress = include "regions/sea/tide.lua" ("regions/city/ToBeach", {
    sand = { depth = 7.6 },
    gull = { Swaying = { degrees = 1.5, period = 4 } }, nets = { Swaying = { degrees = 0.8, period = 6 } },
  }),
  rules = {
    { when = "Bool('IsDead.smallCaterPillar') and Int('TimeLine') > 5", show = "caterpillarGrave" },
    -- The town is seen before anybody speaks.
    { on = "D1", when = "Int('TheMainStory.LeaveTheIsland') == 40 and not Bool('TheMainStory.LeaveTheIsland.AtSea')",
      load = { "Vasco", "Meelia" }, wait = 1.6, talk = "Vasco_Island" },
    { on = "D1", run = table.concat(begins, " ") },
    { on = "D3", when = lost .. " == 20", talk = "VedOvidIrezav/Day3/FishermanMission" },
    { on = "D3", when = "Int('SideQuests.GoodToBeAlive') == 240", load = { "Haruko" },
      show = "evening", run = "SetLut('evening', 0, 0.55, 0.01)", talk = "SideQuests/GoodToBeAlive/Beach" },
    { on = "D5", when = traveller .. " <= 3550", talk = "TheTimeTraveler/Day5/CityBeachDay/FisherMan" },
    { on = "D5", when = isDead, show = "fishermanDead" },
    { on = "D6", when = backlash .. " == 320 and " .. withGuganza,
      talk = "SideQuests/Backlash/Day6/Beach/WithGuganza" },
    {
      on = "D6", when = backlash .. " == 320 and not " .. withGuganza, talk = "SideQuests/Common/Day6/ToBeach",
      run = "Set('SideQuests.Backlash', 340)",
    },
    {
      on = "D6", when = backlash .. " < 320 and " .. goal .. " == 240", talk = "SideQuests/Common/Day6/ToBeach",
      run = "Set('SideQuests.UltimateGoal', 260)",
    },
    {
      on = "D6", when = backlash .. " < 320 and " .. farewell .. " == 260", talk = "SideQuests/Common/Day6/ToBeach",
      run = "Set('SideQuests.Farewell', 280)",
    },
  },
  right = { { to = "CityMorning", step = "stepSand" } },
})
