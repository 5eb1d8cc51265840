-- The second fork: one way is forbidden, the other has a mat. And the hint that a choice is one.
local screens = include "core/screens.lua"
local words = {
  name = "Words",
  rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 9 }, size = { -140, -56 } },
  Label = { key = "TutorialChoice", align = "centre", vertical = "middle" },
}
local strip = {
  name = "Strip",
  CanvasGroup = { alpha = 0 },
  image = "screen/hints#strip",
  rect = { anchor = { 0.5, 0 }, position = { 0, 20 }, size = { 1180, 146 } },
  children = { words },
}

return include "places/place.lua" ("regions/dungeon/DungeonExplore3", {
  air = "dungeon1_1_Ambience",
  hasPointer = false,
  left = { talk = "Enter/DungeonExplore/Explore3TurnLeft" },
  right = { talk = "Enter/DungeonExplore/Explore3TurnRight" },
  dress = {
    lantern = { Swaying = { degrees = 1.6, period = 4.1 } },
    lanternlight = include "places/burns.lua" .light(1.7),
  },
  taps = { barrier = "Enter/DungeonExplore/Explore3TurnLeft", mat = "Enter/DungeonExplore/Explore3TurnRight",
    broom = "Dungeon/DungeonExplore3_Broom" },
  chalk = { mat = { 862, 566, 250, shape = "ground" }, broom = { 1026, 578, 96, shape = "ground" } },
  signs = { mat = { { "Jail/Mat", 876, 563, width = 136, ink = "#fff0dc" } } },
  rules = { { run = "ShowChoiceTutorial()" } },
  objects = {
    { name = "Fork", UILogicDungeonExplore3 = { prompt = "Choice/Strip", choiceTutorialText = "Choice/Strip/Words" } },
    { name = "Choice", Canvas = { order = screens.dimmer }, children = { strip } },
  },
})
