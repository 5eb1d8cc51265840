-- The confession side by day: a booth for two, a price list, and a queue that has worn the floor.
local stand = include "regions/city/townsfolk.lua" "day"
local godfather, goal = "Int('SideQuests.SubGodfather')", "Int('SideQuests.UltimateGoal')"

return include "places/place.lua" ("regions/church/CathedralConfession", {
  place = "Location/CathedralConfession", leaving = "stepConcrete",
  cast = { D2 = "TheSaint", D3 = "Yanny", D4 = "Oni", D5 = "TheSaint Oni" },
  people = {
    stand("TheSaint", { on = "D2", feet = { 880, 640 } }),
    stand("Yanny", { on = "D3", feet = { 1010,
      650 }, talk = "SideQuests/SubstituteGodfather/CathedralConfession/Yanny" }),
    -- Whoever was told to stay has stayed.
    stand("Oni", {
      on = "D4 D5",
      when = "Int('TheMainStory.TheMissingWoman') >= 250 and Bool('TheMainStory.TheMissingWoman.isOniAlive')",
      feet = { 770, 640 },
    }),
    stand("TheSaint", {
      name = "TheSaintDay5", on = "D5", when = goal .. " > 99", feet = { 880, 640 },
      talk = "SideQuests/UltimateGoal/Day5/Start",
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
  offers = { SetTheSaintInSceneDay5Active = "TheSaintDay5" },
  rules = {
    { on = "D3", when = godfather .. " < 5", show = "day3Line churchCrowdDay3 cannotEnter", hide = "enter" },
    { on = "D5", when = "Within('SideQuests.UltimateGoal', 70, 99)", talk = "SideQuests/UltimateGoal/Day5/Start",
      wait = 0 },
  },
  right = { { to = "CathedralMain" } },
})
