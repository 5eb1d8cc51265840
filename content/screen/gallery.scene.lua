-- Everything that scenes can be furnished with, room by room: ./play --scene gallery
local function press(name, what)
  return function(i)
    return { name = name, rect = { anchor = { 0, 1 }, position = { 40, -180 - i * 84 }, size = { 330, 70 } }, image = "screen/hud#button", Button = { onClick = what },
      children = { { name = "Text", rect = "fill", Label = { text = name, size = 28, smallest = 18, align = "centre", vertical = "middle", color = "#fff4dc" } } } }
  end
end

local function buttons(list)
  local children = {}
  for i, make in ipairs(list) do children[i] = make(i - 1) end
  return { name = "Buttons", Canvas = { order = 90 }, children = children }
end

return {
  picture = "core/bareStage",
  objects = {
    { name = "Gallery", Gallery = {}, children = {
      { name = "Hints", children = { buttons {
        press("Menu hint", call("Tutorial", "UILogicTutorial.ShowMenuTutorial")),
        press("Slice hint", call("Tutorial", "UILogicTutorial.ShowSliceTutorial")),
        press("Control hint", call("Tutorial", "UILogicTutorial.ShowControlTutorial")),
      } } },
    } },
  },
}
