-- The bare stage that stands in for scenes without a picture: night, two sheets of paper, and the ways out.
local function sheet(name, color, bottom, top)
  return { name = name, rect = { anchorMin = { 0, bottom }, anchorMax = { 1, top }, size = { 0, 0 } }, Image = { color = color } }
end

return {
  objects = {
    { name = "Stage", Canvas = { order = -10 }, PlainStage = { title = "Title", exit = "Exit" },
      children = {
        sheet("Night", "#1a1c38", 0, 1),
        sheet("Far", "#2c4274", 0, 0.42),
        sheet("Near", "#0a0d1d", 0, 0.12),
        { name = "Title", rect = { anchor = { 0.5, 1 }, position = { 0, -110 }, size = { 1500, 110 } },
          Label = { text = "", size = 76, smallest = 40, align = "centre", vertical = "middle", color = "#f4e8cf" } },
        { name = "Exit", active = false, rect = { anchor = { 0.5, 1 }, position = { -310, -290 }, size = { 580, 84 } },
          Image = { color = "#f4e8cf" }, Button = {},
          children = {
            { name = "Words", rect = "fill",
              Label = { text = "", size = 34, smallest = 20, align = "centre", vertical = "middle", color = "#2a1a2c" } },
          } },
      } },
  },
}
