-- Before the gate of the town, by day and by night. The gate opens by itself; a guard salutes it.
local roadside = include "regions/road/roadside.lua"

-- In the rain, and as long as somebody waits in ambush, no wind blows.
local function flags(name, prefab, isShown)
  local function flag(x) return { prefab = prefab, position = { x, 3.42, 6.9 }, scale = 0.85 } end
  return { name = name, active = isShown, children = { flag(2.37), flag(7.77) } }
end

-- On the second day nobody walks on before the ambush is over: there is no arrow on that visit.
local ambush = "Int('TheMainStory.TheMissingWoman') <= 10"
local report = "Int('TheMainStory.VedOvidIrezav') == 6"
-- Haruko looks out of his eyes, and she wants to see the town.
local withHaruko = "(Int('SideQuests.GoodToBeAlive') == 20 or Int('SideQuests.GoodToBeAlive') == 40)"

local atRest = "Bool('TheMainStory.TheMissingWoman.SatWithOni')"
local function oni(name, when, lean, eyes)
  return {
    "Oni", "body injuredWorse blood1 blood2", name = name, on = "N3",
    when = "Within('TheMainStory.TheMissingWoman', 100, 199) and " .. when,
    eyes = eyes, lean = lean, depth = 4.64, size = 0.19, shade = "#8c98c8", talk = "ToWindmill/Night3/Oni",
  }
end

-- The gate shuts behind whoever walks on from the town.
local function onward(on, arrow)
  return { on = on, arrow = arrow, at = { 110, 592 }, to = "ToWindMill1_2", step = "stepGrass", run = "ShutGate()" }
end

return function(drawing)
  return include "places/place.lua" (drawing, {
    place = "Location/Towindmill",
    color = 1,
    cast = { D2 = "Yanny Laurel Meelia Vasco CaterpillarLV2NPC", D3 = "Joe Haruko", N3 = "Oni", D4 = "Witch" },
    people = {
      roadside.rosebeth(20, { 640, 638 }),
      {
        "Joe", name = "JoeHere", on = "D3", when = "Int('SideQuests.JoeMission') > 100",
        feet = { 372, 684 }, depth = 4.4, size = 0.171, talk = "SideQuests/JoeMission/Day3/Start",
      },
      -- Beaten in his own cellar, he got as far as the hay. Later he lies in it, with his face to the hill.
      oni("OniInTheHay", "not " .. atRest, 12, { 520, 520 }), oni("OniAtRest", atRest, 58, { 480, 550 }),
    },
    chalk = {
      guardLeft = { 795, 640, 110 }, guardSalutes = { 795, 640, 110 }, gate = { 962, 648, 190, depth = 5.4 },
      cart = { 576, 668, 280 },
    },
    taps = {
      gate = { "ToWindmill/MoveToCity", to = "CityMorning" }, sign = "ToWindmill/Sign",
      guardLeft = "ToWindmill/Guard", guardSalutes = "ToWindmill/Guard",
      cart = { "SideQuests/JoeMission/Day3/Cart", when = "Bool('IsMorning')" },
    },
    exact = "guardLeft guardSalutes",  -- their shadow lies before the gate
    dress = {
      sails = roadside.sails,
      cart = { ShakingObjOnClick = { shakingStrength = 0.05, sound = "touchedWood" },
        Tap = call("ShakingObjOnClick.ShakingObj") },
    },
    offers = { SetDay3Joe = "JoeHere" },
    functions = { Salute = "Vanish('guardLeft', 0) Appear('guardSalutes', 0)" },
    weather = roadside.rain,
    objects = {
      roadside.wind, flags("Flags", "screen/Flag", true), flags("StillFlags", "screen/StillFlag", false),
      roadside.poppies { { 70, 690 }, { 168, 704 }, { 1112, 704 }, { 1196, 676 } },
    },
    rules = {
      roadside.evening,
      { on = "D2 D4 D6", hide = "cart" },
      { on = "D4", hide = "guardLeft" },
      { on = "D2", when = "Bool('IsRaining')", show = "rainClouds puddles" },
      { on = "D2", when = "Bool('IsRaining') or " .. ambush, show = "StillFlags", hide = "Flags Wind" },
      { on = "D2", when = "Int('TheMainStory.TheMissingWoman') >= 10", show = "redPuddle" },
      { on = "D2", when = ambush, talk = "TheMissingWoman/Day2/WindMill1_1" },
      { on = "D2", when = report, talk = "VedOvidIrezav/Day2/Report" },
      {
        on = "D2",
        when = "Within('TheMainStory.TheOrientalWarrior', 30, 39)",
        talk = "TheOrientalWarrior/ToWindmill/ReturnToInn",
      },
      { on = "D3", when = "Int('SideQuests.JoeMission') == 100", talk = "SideQuests/JoeMission/Day3/LeaveForest" },
      { on = "D3", when = "Int('SideQuests.GoodToBeAlive') == 20", talk = "SideQuests/GoodToBeAlive/ToWindmill" },
      {
        on = "D4",
        when = "Int('SideQuests.UltimateGoal') == 20",
        talk = "SideQuests/UltimateGoal/Day4/LieToRosebethToWindmill1",
      },
    },
    fights = {
      {
        on = "D2", when = ambush, begins = "StartDay2Battle", spawner = "NewEyeMonsterDarkCaterpillarLV2Mix2_3",
        delay = 2, talk = "TheMissingWoman/Day2/WindMill1_1_Done", music = "islandMinion",
      },
    },
    left = { onward("D2", "not (" .. ambush .. ")"), onward("D3", "not " .. withHaruko), onward "N3 D4 D6" },
  })
end
