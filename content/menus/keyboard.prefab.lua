local screens = include "core/screens.lua"
local hints = include "menus/hints.lua"

-- The ring that shows players with keys or a pad what they would touch. It is drawn over the book, but hears the keys
-- only when no screen lies over the place.
return {
  name = "Keyboard", KeyboardFocus = { ring = "Ring", wayBack = "Ring/WayBack" },
  children = {
    {
      name = "Ring", Canvas = { order = screens.ring },
      rect = { anchorMin = { 0, 0 }, anchorMax = { 0, 0 }, pivot = { 0.5, 0.5 }, size = { 150, 150 } },
      image = "screen/bars#aim",
      children = { { name = "WayBack", children = { hints({ 0, -98 }, { { "Exit", "HintWalkOn" } }, 290) } } },
    },
  },
}
