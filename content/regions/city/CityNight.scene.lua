-- The town by night. Where somebody expects you, there is light.
local lostMemory, missingWoman = "Int('TheMainStory.VedOvidIrezav')", "Int('TheMainStory.TheMissingWoman')"
local warrior, confession = "Int('TheMainStory.TheOrientalWarrior')", "Int('SideQuests.TheSecretInConfessionRoom')"
local backlash, goal = "Int('SideQuests.Backlash')", "Int('SideQuests.UltimateGoal')"
local takesMeelia = "Bool('SideQuests.UltimateGoal.TakeMeeliaToTheSaint')"

local function is(value, ...)
  local any = {}
  for i, number in ipairs { ... } do any[i] = value .. " == " .. number end
  return "(" .. table.concat(any, " or ") .. ")"
end
local function unheard(who)
  return warrior .. " == 2 and not Bool('TheMainStory.TheOrientalWarrior.is" .. who .. "Conversation1Done')"
end
-- On the fifth night the first of three stories that has begun leads on.
local onGoal = "not Within('SideQuests.Backlash', 100, 299) and "
local onFarewell = onGoal .. "not Within('SideQuests.UltimateGoal', 100, 199) and "

return include "regions/locationMap.lua" ("regions/city/CityNight", {
  zones = include "regions/city/townMap.lua" (true), home = "ToBeachNight", dayKey = "NightX", leaving = "stepGravel",
  rules = {
    { on = "N1", hide = "ToWindMill ToForest" },
    { on = "N1", when = missingWoman .. " == 2 or " .. confession .. " < 2 or " .. warrior .. " <= 1",
      mark = "Church" },
    { on = "N1", when = unheard "Christie", mark = "Shops" },
    { on = "N1", when = unheard "Oni", mark = "Inn" },
    { on = "N1", when = unheard "Robert", mark = "Inn" },
    { on = "N1", when = is(missingWoman, 4, 5), mark = "Inn" },
    { on = "N1", when = missingWoman .. " == 6 and " .. warrior .. " == 4 and " .. confession .. " == 2",
      mark = "Inn" },

    { on = "N2", hide = "ToWindMill ToForest" },
    { on = "N2", when = lostMemory .. " <= 9", mark = "Church" },
    { on = "N2", when = lostMemory .. " >= 10", mark = "Inn" },

    { on = "N3", hide = "ToForest" },
    { on = "N3", when = missingWoman .. " >= 200", hide = "ToWindMill" },
    { on = "N3", when = missingWoman .. " >= 100", mark = "Inn" },
    { on = "N3", when = missingWoman .. " <= 99", mark = "Shops" },

    { on = "N5", show = "aurora", hide = "ToWindMill ToForest Shops" },
    { on = "N5", when = is(backlash, 100, 160), hide = "ToBeach", mark = "Church" },
    { on = "N5", when = is(backlash, 120, 170), hide = "ToBeach", mark = "Plaza" },
    { on = "N5", when = is(backlash, 140), hide = "ToBeach", mark = "Fountain" },
    { on = "N5", when = is(backlash, 180, 200), mark = "ToBeach" },
    { on = "N5", when = onGoal .. takesMeelia .. " and " .. is(goal, 100), mark = "Inn" },
    { on = "N5", when = onGoal .. takesMeelia .. " and " .. is(goal, 120, 140), mark = "ToBeach" },
    { on = "N5", when = onGoal .. "not " .. takesMeelia .. " and " .. is(goal, 100, 140), mark = "ToBeach" },
    { on = "N5", when = onFarewell .. "Within('SideQuests.Farewell', 50, 199)", mark = "ToBeach" },
  },
})
