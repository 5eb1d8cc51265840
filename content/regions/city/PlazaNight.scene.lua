-- The plaza by night: a tree full of lanterns that nobody may light yet.
local stand = include "regions/city/townsfolk.lua" "night"
local backlash, woman = "Int('SideQuests.Backlash')", "Int('TheMainStory.TheMissingWoman')"
local function isWax(girl)
  return ("Within('SideQuests.Backlash', 170, 179) and not Bool('SideQuests.Backlash.Night5.WaxGirl%d')"):format(girl)
end

return include "places/place.lua" ("regions/city/PlazaNight", {
  air = "cityNightAmb",
  place = "JoyValleyPlaza", leaving = "stepGravel",
  cast = { N3 = "Yanny", N5 = "Guganza" },
  people = {
    stand("Vasco", { on = "N2", when = woman .. " <= 20", feet = { 330, 650 } }),
    stand("Meelia", { on = "N2", when = woman .. " <= 20", feet = { 430, 655 } }),
    stand("Yanny", { on = "N3", feet = { 840, 650 } }),
    stand("Guganza", { on = "N5", when = ("%s < 120 or %s > 239"):format(backlash, backlash), feet = { 840, 650 } }),
    stand("Guganza", {
      name = "GuganzaSeesDouble", on = "N5", when = "Within('SideQuests.Backlash', 120, 139)", feet = { 840, 650 },
      talk = "SideQuests/Backlash/Night5/Plaza/Guganza",
    }),
  },
  chalk = { tree = false },
  taps = {
    waxGirl4 = "SideQuests/Backlash/Night5/Plaza/FakeGirl4", waxGirl5 = "SideQuests/Backlash/Night5/Plaza/FakeGirl5",
    tree = "City/Plaza/Tree", soup = "City/Plaza/Soup",
  },
  functions = { ShakeTheTree = [[
    Swing('tree', 1, 1.4) if Once('City.Plaza.ShookTheTree') then ThrowCoins('tree', 'BeforeTheTree', 2) end
  ]] },
  objects = { { name = "BeforeTheTree", position = { 1, -1.15, 0 } } },
  fades = { SetNight5FakeGirl4 = "waxGirl4", SetNight5FakeGirl5 = "waxGirl5" },
  dress = { ground = { depth = 12.5 } },
  rules = {
    { on = "N2", when = woman .. " <= 20", load = { "Vasco", "Meelia" } },
    { on = "N5", show = "aurora" },
    { on = "N5", when = isWax(4), show = "waxGirl4" },
    { on = "N5", when = isWax(5), show = "waxGirl5" },
  },
  backward = "CityNight",
})
