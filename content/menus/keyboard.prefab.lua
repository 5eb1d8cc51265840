local screens = include "core/screens.lua"
local hints = include "menus/hints.lua"

-- The ring that shows keys and pads what they would touch.
return {
  name = "Keyboard", Canvas = { order = screens.ring }, KeyboardFocus = { ring = "Ring", wayBack = "Ring/WayBack" },
  children = {
    {
      name = "Ring",
      rect = { anchorMin = { 0, 0 }, anchorMax = { 0, 0 }, pivot = { 0.5, 0.5 }, size = { 150, 150 } },
      image = "screen/bars#aim",
      children = { { name = "WayBack", children = { hints({ 0, -98 }, { { "Exit", "HintWalkOn" } }, 290) } } },
    },
  },
}
