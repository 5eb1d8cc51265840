-- The contents of the book, for those who write it: each checkpoint of the story opens there.
local ink = "#2a1a2c"

return {
  picture = "core/bareStage",
  objects = {
    { name = "Checkpoints", Canvas = { order = 5 },
      UILogicDebugScene = { list = "List", button = "Rows/Checkpoint", buttonFontSize = 28 },
      children = {
        { name = "Cover", drawn = "menus/saves#cover" },
        { name = "Heading", drawn = "menus/saves#heading",
          children = { { name = "Title", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 8, 0 },
            size = { -120, 0 } },
            Label = { text = "Checkpoints", size = 40, smallest = 30, wraps = false, align = "centre",
              vertical = "middle", color = "#fff4dc" } } } },
        { name = "List", rect = { position = { 0, -46 }, size = { 1500, 850 } },
          ScrollArea = { content = "Rows", bar = "Bar" },
          children = {
            { name = "Rows", rect = { anchorMin = { 0, 1 }, anchorMax = { 1, 1 }, size = { 0, 1600 } },
              Stack = { columns = 2, spacing = { 14, 10 }, margin = 8 },
              children = {
                { name = "Checkpoint", active = false, rect = { size = { 728, 84 } }, image = "menus/saves#answer",
                  Button = { hovered = "menus/saves#answerChosen" },
                  children = { { name = "Name", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 },
                    size = { -120, 0 }, position = { 0, 4 } },
                    Label = { smallest = 18, wraps = false, vertical = "middle", color = ink } } } },
              } },
          } },
        { name = "Bar", rect = { position = { 767, -46 }, size = { 14, 820 } }, Image = { color = "#c9b28a" },
          Scrollbar = { handle = "Handle", reach = 16 },
          children = { { name = "Handle", rect = {}, Image = { color = "#c8283e" } } } },
      } },
  },
}
