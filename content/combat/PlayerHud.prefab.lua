-- What the player always has at hand: the book at the right, the settings at the left. Fights bring their own buttons.
local function button(name, words, corner, x)
  return { name = name, rect = { anchor = corner, position = { x, -30 }, size = { 124, 124 } },
    Image = { color = "#1a1c38" }, Button = {},
    children = {
      { name = "Words", rect = "fill", Label = { text = words, size = 26, align = "centre", vertical = "middle", color = "#f4e8cf" } },
    } }
end

return {
  name = "PlayerHud", Canvas = { order = 10 },
  UILogicSkillUI = { rightUI = "Right", bookButton = "Book", katanaIconPanelCanvas = "Katana" },
  UILogicAura = { leftUIobj = "Auras", settingsButtons = "Settings" },
  children = {
    { name = "Right", rect = "fill", children = { button("Book", "Book", { 1, 1 }, -50) } },
    { name = "Katana", rect = "fill", Canvas = { ownOrder = false } },
    { name = "Auras", rect = "fill", Canvas = { ownOrder = false } },
    button("Settings", "Settings", { 0, 1 }, 50),
  },
}
