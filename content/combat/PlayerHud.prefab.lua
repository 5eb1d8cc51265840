-- What the player always has at hand: the book at the right, the settings at the left. Fights bring their own buttons.
local function button(name, picture, corner, x, click)
  return { name = name, image = picture, Button = { onClick = click }, rect = { anchor = corner, position = { x, -24 }, size = { 132, 132 } } }
end

return {
  name = "PlayerHud", Canvas = { order = 10 },
  UILogicSkillUI = { rightUI = "Right", bookButton = "Book", katanaIconPanelCanvas = "Katana" },
  UILogicAura = { leftUIobj = "Auras", settingsButtons = "Settings" },
  children = {
    { name = "Right", rect = "fill", children = { button("Book", "combat/hud#book", { 1, 1 }, -40) } },
    { name = "Katana", rect = "fill", Canvas = {} },
    { name = "Auras", rect = "fill", Canvas = {} },
    button("Settings", "combat/hud#settings", { 0, 1 }, 40, call("SettingsScreen", "SettingsManager.ToggleSettings")),
  },
}
