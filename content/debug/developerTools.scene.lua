-- For developers alone: ./play --scene developerTools. The log on the screen, the clicker's place, timelines on the
-- keys L and K, and a statistics server to try.
local screens = include "core/screens.lua"
return {
  picture = "core/bareStage",
  objects = {
    {
      name = "Clicker",
      AutoClick = { mainCamera = "Main Camera", line = "Clicker" },
      LineRenderer = { startWidth = 0.02, endWidth = 0.02, color = "#ff9a7a", sortingLayer = "NPC" },
    },
    { name = "Timelines", SequenceTest = {} },
    { name = "Server", LoginManager = {} },
    {
      name = "Log",
      Canvas = { order = screens.developerTools },
      ShowLog = { text = "Words" },
      children = { {
        name = "Words",
        rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 100, -100 }, size = { -200, -200 } },
        Label = { size = 22, color = "#fff4dc" },
      } },
    },
  },
}
