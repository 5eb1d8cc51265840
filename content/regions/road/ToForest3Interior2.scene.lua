-- The right half of the red house: the other half of the table, set for two. Meelia sits here with a book.
local waits = "Within('SideQuests.Farewell', 10, 30)"
return include "places/place.lua" ("regions/road/ToForest3Interior2", {
  place = "Location/ToForest3Interior2",
  people = {
    {
      "Meelia", name = "MeeliaHere", on = "D4", when = waits, pose = "sits", feet = { 616, 606 }, depth = 4.4, size = 0.32,
      talk = "SideQuests/Farewell/Day4/RedHouse",
    },
  },
  taps = { stove = { of = "Metal" }, chairs = { of = "Wood" }, covers = { of = "Glass" }, curtain = { of = "Cloth" } },
  exact = "covers",  -- behind them somebody sits
  dress = { curtain = { Swaying = { degrees = 1.4, period = 4.2 } } },
  rules = {
    { when = waits, load = { "Meelia" } },
    -- Her stove is cold. It is lit again once she has gone.
    { on = "D4", when = waits, hide = "day4", run = "InsertBGM('deseperate')" },
  },
  backward = { { to = "ToMistForest3", step = "stepWood", door = "doorSmallClose" } },
})
