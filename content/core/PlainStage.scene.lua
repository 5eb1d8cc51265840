-- The bare stage that stands in for scenes without a picture: a moon, the boards, and the ways out on paper.
return {
  picture = "core/bareStage",
  objects = {
    { name = "Signs", Canvas = { order = -10 }, PlainStage = { title = "Title", exit = "Exit" },
      children = {
        { name = "Name", image = "core/stageSigns#name", rect = { anchor = { 0.5, 1 }, position = { 0, -120 },
          size = { 980, 130 } },
          children = {
            { name = "Title", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, size = { -160, 0 },
              position = { 0, 6 } },
              Label = { size = 58, smallest = 30, align = "centre", vertical = "middle", color = "#f4e8cf" } },
          } },
        { name = "Exit", active = false, image = "core/stageSigns#way",
          Button = { hovered = "core/stageSigns#wayHovered" },
          rect = { anchor = { 0.5, 1 }, position = { -300, -300 }, size = { 560, 104 } },
          children = {
            { name = "Words", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, size = { -90, 0 },
              position = { 0, 5 } },
              Label = { size = 34, smallest = 18, align = "centre", vertical = "middle", color = "#2a1a2c" } },
          } },
      } },
  },
}
