-- The nave by night: the statues have changed places, and hold their breath.
local stand = include "regions/city/townsfolk.lua" "night"
local stalker = "Int('SideQuests.TheStalker')"

return include "places/place.lua" ("regions/church/CathedralMainNight", {
  place = "Location/CathedralMain",
  cast = { N2 = "TheSaint Yanny", N3 = "TheSaint Oni Laurel" },
  people = {
    stand("TheSaint", { on = "N2", feet = { 690, 600 }, talk = "VedOvidIrezav/Night2/TheSaint" }),
    stand("Yanny", { on = "N2", feet = { 400, 640 }, talk = "SideQuests/TheStalker/Night2/Yanny" }),
    -- When Christie is dead, Laurel minds her store.
    stand("Laurel", { on = "N3", when = "not Bool('IsDead.Christie')", feet = { 700, 610 } }),
  },
  taps = {
    register = "City/Cathedral/RegisterNight", day3Farmer = "SideQuests/TheStalker/Night2/Farmer",
    stoneMan = "City/Church/Statues", stoneDog = "City/Church/StoneDog",
  },
  dress = { day3Farmer = { Standing = { who = "Farmer" } } },
  offers = { ShowFarmer = "day3Farmer" },
  cards = { SetRegister = { prefab = "menus/DonatorsList" } },
  functions = { QuillWrites = "wait 0.7\nCue('Quill', 'MoveQuill') PlayOneShot('writeIn')" },
  rules = {
    { on = "N1", when = "Int('SideQuests.TheMovingStatue') == 1", run = "Set('SideQuests.TheMovingStatue', 2)" },
    { on = "N2", when = stalker .. " == 2", load = { "Farmer" }, show = "day3Farmer" },
  },
  left = { { to = "CathedralConfessionNight", step = "stepConcrete" } },
  backward = { { to = "ChurchNight", step = "stepConcrete", door = "doorMediumClose" } },
})
