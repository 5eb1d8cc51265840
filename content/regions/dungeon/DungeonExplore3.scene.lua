-- The second fork, and the hint about choices.
return {
  picture = "regions/dungeon/DungeonExplore3",
  objects = {
    { name = "Fork", UILogicDungeonExplore3 = { prompt = "Choice/Strip", choiceTutorialText = "Choice/Strip/Words" } },
    { name = "Choice", Canvas = { order = 150 }, children = {
      { name = "Strip", CanvasGroup = { alpha = 0 }, image = "screen/hints#strip", rect = { anchor = { 0.5, 0 }, position = { 0, 20 }, size = { 1180, 146 } },
        children = { { name = "Words", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 9 }, size = { -140, -56 } }, Label = { key = "TutorialChoice", align = "centre", vertical = "middle" } } } } } },
  },
}
