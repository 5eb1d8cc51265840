-- A fight in the great tree. Half done, a piece of somebody's home hangs over it; whoever wins sees it pulled up, and
-- let down whole on its threads. It hangs there from then on. `more` is what the place says besides, in the words of
-- places/place.lua.
--
--   return include "regions/mistForest/middle/silkFight.lua" ("MistForestMiddleBattle1_3", "SpiderLV1LV2_2_2", 1450, {
--     left = "MistForestMiddleBattle1_2", right = "MistForestMiddleMaze3", leaving = "stepWood" })
--
--   says      who of those that fight along speaks meanwhile; the words are MidFight/ and the place's name
--   waves     who comes, instead of the spawner's own (minions/waves.lua)
--   talk      begins after the fight; with `isTold` it says itself how far the story is
--   after     orders once the silk hangs
--   company   who comes along, and where he stands: { Gale = { 980, 516 } }
local forest = "TheMainStory.VedOvidIrezav"
local figures = {
  Gale = { size = 0.27, when = "not Bool('IsDead.Gale')" },
  Joe = { size = 0.198, when = "Bool('TheMainStory.VedOvidIrezav.IsJoeGoingToMistForest')" },
  Guganza = { size = 0.243, when = "true" },
}

return function(name, spawner, stage, more)
  local isToCome = ("Int('%s') < %d"):format(forest, stage)
  local won = { "Lift('weaving', 4, 0.4) Drop('silk', 6, 1.2)" }

  more.rules = more.rules or {}
  table.insert(more.rules, 1, { when = isToCome, show = "weaving", hide = "silk" })
  more.people = more.people or {}
  local comers = {}
  for _, who in ipairs(more.company and { "Guganza", "Gale", "Joe" } or {}) do
    local figure = figures[who]
    local here = ("not (%s) and %s"):format(isToCome, figure.when)
    table.insert(more.people, { who, feet = more.company[who], depth = 4.4, size = figure.size, when = here,
      talk = "VedOvidIrezav/Day4/MistForest/Companions/" .. who })
    comers[#comers + 1] = ("if %s then WalkIn('%sHere', -5, 0, 1.6) end"):format(here, who)
  end
  won[#won + 1] = "\nwait 1.2\nPlayOneShot('singleStepWood')\n" .. table.concat(comers, "\nwait 0.4\n") .. "\n"
    .. (more.after or "")

  if not more.isTold then
    more.functions = more.functions or {}
    more.functions.GoOnTelling = ("wait 1\nSet('%s', math.max(Int('%s'), %d))"):format(forest, forest, stage)
    table.insert(won, 1, "GoOnTelling()")
  end

  more.taps = more.taps or {}
  more.taps.silk = { of = "Cloth" }
  more.dress = more.dress or {}
  more.dress.silk = { Swaying = { degrees = 0.7, period = 6 } }
  more.dress.weaving = { Swaying = { degrees = 0.9, period = 4 } }
  more.fights = { {
    when = isToCome, spawner = spawner, waves = more.waves, music = "mistForestBattle", talk = more.talk,
    run = ("wait 1.5 Shout('%s', 'MidFight/%s')"):format(more.says, name), won = table.concat(won, " "),
    isHeardOut = true,
  } }
  more.air = name:match "Battle[4-6]" and "mistHighAmb" or "mistDeepAmb"  -- further up one hears the tops
  more.isClear = true
  for _, word in ipairs { "says", "waves", "talk", "isTold", "after", "company" } do more[word] = nil end
  return include "places/place.lua" ("regions/mistForest/middle/" .. name, more)
end
