-- The town by day. What the story doesn't need yet isn't on the table; a red mark waits where it goes on.
local lostMemory, missingWoman = "Int('TheMainStory.VedOvidIrezav')", "Int('TheMainStory.TheMissingWoman')"
local warrior, traveller = "Int('TheMainStory.TheOrientalWarrior')", "Int('TheMainStory.TheTimeTraveler')"
local stone, alive = "Int('SideQuests.TheAmazingStone')", "Int('SideQuests.GoodToBeAlive')"
local backlash, goal, farewell = "Int('SideQuests.Backlash')", "Int('SideQuests.UltimateGoal')",
  "Int('SideQuests.Farewell')"
local rosebethWaits = "Bool('TheMainStory.TheMissingWoman.isRosebethAlive')"
  .. " and not Bool('TheMainStory.TheMissingWoman.isRosebethSentToMistForest')"

local function all(...) return "(" .. table.concat({ ... }, ") and (") .. ")" end

-- On the last day one of three stories leads to the inn, or from there to the windmill.
local toInn = { on = "D6", hide = "Plaza Shops ToForest Fountain ToWindMill", mark = "Inn" }
local toWindMill = { on = "D6", hide = "Plaza Shops ToForest Fountain ToBeach", mark = "ToWindMill" }
local function when(rule, condition) return { on = rule.on, hide = rule.hide, mark = rule.mark, when = condition } end
local noBacklash = "not Within('SideQuests.Backlash', 340, 400)"

return include "regions/locationMap.lua" ("regions/city/CityMorning", {
  zones = include "regions/city/townMap.lua" (false), home = "ToBeach", dayKey = "DayX", leaving = "stepGravel",
  weather = { on = "D2", when = "Bool('IsRaining')", shade = 0.82 },  -- its names have to be read
  rules = {
    { on = "D1", when = lostMemory .. " == 1", hide = "Church Shops Fountain Plaza ToWindMill ToForest" },
    { on = "D1", when = "Within('TheMainStory.VedOvidIrezav', 2, 3)",
      hide = "Shops Fountain Plaza ToWindMill ToForest" },
    { on = "D1", when = lostMemory .. " == 4", hide = "ToWindMill ToForest" },
    { on = "D1", when = ("%s == 1 or %s == 3"):format(lostMemory, lostMemory), mark = "Inn" },
    { on = "D1", when = ("%s == 2 or %s <= 1"):format(lostMemory, missingWoman), mark = "Church" },
    { on = "D1", when = "Int('SideQuests.JoeMission') <= 1", mark = "Fountain" },
    { on = "D1", when = stone .. " < 3 or Int('SideQuests.OniTheOnly') <= 2", mark = "Shops" },
    {
      on = "D1", mark = "Inn",
      when = all(
        lostMemory .. " >= 4", missingWoman .. " >= 2", "Int('SideQuests.JoeMission') >= 2", stone .. " >= 3",
        "Int('SideQuests.OniTheOnly') >= 3"
      ),
    },

    { on = "D2", hide = "ToForest" },
    { on = "D2", when = "Bool('IsRaining')", hide = "SunRoot Plaza ToBeach Shops Fountain" },
    { on = "D2", when = ("%s == 8 or %s == 5"):format(missingWoman, lostMemory), mark = "ToWindMill" },
    { on = "D2", when = missingWoman .. " == 10", mark = "Inn" },  -- with Vasco between them
    { on = "D2", when = warrior .. " == 6", mark = "ToBeach" },
    { on = "D2", when = warrior .. " == 7", mark = "ToWindMill" },
    { on = "D2", when = warrior .. " >= 30", mark = "Inn" },

    { on = "D3", hide = "ToForest" },
    { on = "D3", when = lostMemory .. " <= 20", hide = "Plaza Church Shops ToWindMill Fountain" },
    { on = "D3", when = all(lostMemory .. " > 20", alive .. " == 40"),
      hide = "Plaza ToBeach Shops Inn ToWindMill Fountain" },
    { on = "D3", when = alive .. " == 220", hide = "Church Plaza ToBeach Shops ToWindMill Fountain" },
    { on = "D3", when = lostMemory .. " <= 29", mark = "ToBeach" },
    { on = "D3", when = stone .. " <= 29 or " .. traveller .. " <= 4", mark = "ToWindMill" },
    -- That's where the cows stand.
    { on = "D3", when = lostMemory .. " == 21 and Item('Beef') < 1", mark = "ToWindMill" },
    {
      on = "D3", mark = "Inn",
      when = all(
        lostMemory .. " >= 30", stone .. " >= 30", traveller .. " >= 5",
        "not Within('SideQuests.GoodToBeAlive', 20, 259)"
      ),
    },
    -- Two wait for this day alone, and Joe for somebody who comes by himself.
    { on = "D3", when = all(lostMemory .. " >= 30", alive .. " < 20"), mark = "ToWindMill" },
    {
      on = "D3", mark = "Fountain",
      when = all(
        lostMemory .. " > 20", "Within('SideQuests.JoeMission', 2, 49)", "not Within('SideQuests.GoodToBeAlive', 20, 259)"
      ),
    },
    -- Haruko doesn't know her way.
    { on = "D3", when = "Within('SideQuests.GoodToBeAlive', 60, 199)", mark = "Shops" },
    { on = "D3", when = alive .. " == 200", mark = "Plaza" },
    { on = "D3", when = alive .. " == 240", mark = "ToBeach" },

    {
      on = "D4",
      when = ("%s == 20 or %s == 30 and Within('SideQuests.UltimateGoal', 20, 69)"):format(backlash, backlash),
      hide = "Church Plaza ToBeach Shops ToForest Fountain Inn",
      mark = "ToWindMill",
    },
    {
      on = "D4", when = all(rosebethWaits, backlash .. " <= 19"),
      hide = "Church Plaza ToBeach Shops ToForest Fountain ToWindMill", mark = "Inn",
    },
    {
      on = "D4", when = all(backlash .. " == 30", goal .. " == 10"),
      hide = "Church Plaza ToBeach Shops ToForest Fountain", mark = "ToWindMill Inn",
    },
    {
      on = "D4", when = all(("not (%s)"):format(rosebethWaits), farewell .. " <= 9", goal .. " <= 59"),
      hide = "Plaza ToBeach Shops ToForest Fountain ToWindMill Inn", mark = "Church",
    },
    -- Whichever road he has taken, it goes on in the mist.
    { on = "D4", when = ("%s >= 40 or %s >= 70 or %s >= 10"):format(backlash, goal, farewell), mark = "ToForest" },

    {
      on = "D5", when = traveller .. " == 3500",
      hide = "ToBeach Church Shops Inn ToForest ToWindMill Fountain", mark = "Plaza",
    },
    {
      on = "D5", when = traveller .. " == 3550", hide = "Church Shops Inn ToForest ToWindMill Fountain",
      mark = "ToBeach",
    },
    { on = "D5", when = traveller .. " >= 3551", hide = "ToForest ToWindMill" },
    { on = "D5", when = all(traveller .. " >= 3551", "Within('SideQuests.Backlash', 40, 99)"), mark = "Inn" },
    { on = "D5", when = all(traveller .. " >= 3551", "Within('SideQuests.UltimateGoal', 70, 99)"), mark = "Church" },
    { on = "D5", when = all(traveller .. " >= 3551", "Within('SideQuests.Farewell', 20, 49)"), mark = "Fountain" },
    {
      on = "D5", mark = "Inn",
      when = all(
        traveller .. " >= 3551", ("%s == 50 or %s == 100 or %s == 100"):format(farewell, goal, backlash)
      ),
    },

    { on = "D6", when = backlash .. " >= 340", hide = "spires" },  -- they came down at six
    when(toInn, "Within('SideQuests.Backlash', 340, 359)"),
    when(toWindMill, "Within('SideQuests.Backlash', 360, 400)"),
    when(toInn, all(noBacklash, "Within('SideQuests.UltimateGoal', 260, 299)")),
    when(toWindMill, all(noBacklash, goal .. " >= 300")),
    when(toInn, all(noBacklash, goal .. " < 260", "Within('SideQuests.Farewell', 280, 299)")),
    when(toWindMill, all(noBacklash, goal .. " < 260", farewell .. " >= 300")),
  },
  offers = { SetNameTagAndFeather = "feather" },
  refusals = {
    {
      on = "D2", when = missingWoman .. " <= 10", places = "ToBeach Fountain Plaza Shops ToForest",
      talk = "City/Map/Day2/GoToTheGate",
    },
    {
      on = "D2", when = all(missingWoman .. " >= 11", lostMemory .. " <= 5"),
      places = "ToBeach Fountain Plaza Shops ToForest Church", talk = "City/Map/Day2/GoToTheGate",
    },
  },
})
