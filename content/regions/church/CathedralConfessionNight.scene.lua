-- The confession side by night: a candle in the booth breathes in and out.
local stand = include "regions/city/townsfolk.lua" "night"
local missingWoman = "Int('TheMainStory.TheMissingWoman')"

return include "places/place.lua" ("regions/church/CathedralConfessionNight", {
  place = "Location/CathedralConfession", leaving = "stepConcrete",
  cast = { N1 = "TheSaint", N3 = "TheSaint Oni Laurel" },
  people = {
    stand("TheSaint", { on = "N1 N3", feet = { 790, 650 } }),
    stand("Oni", {
      on = "N3", when = missingWoman .. " >= 250 and Bool('TheMainStory.TheMissingWoman.isOniAlive')",
      feet = { 640, 640 },
    }),
  },
  taps = {
    pen = "City/CathedralConfession/PenDrop", priceList = "City/CathedralConfession/Scroll",
    tablet = "City/CathedralConfession/Tablet",
  },
  doors = { enter = { to = "ConfessionRoom", step = "touchedCloth" } },
  cards = {
    SetTablet = { prefab = "menus/VictimsList" },
    SetChurchScroll = { "regions/church/CathedralConfessionCloseUps#churchScroll",
      text = "CathedralConfession/Scroll" },
  },
  dress = { candle = { Swaying = { degrees = 2, period = 3.1 } } },
  rules = { { on = "N3", when = missingWoman .. " == 250", talk = "TheMissingWoman/Night3/CathedralMainNight/Oni" } },
  right = { { to = "CathedralMainNight" } },
})
