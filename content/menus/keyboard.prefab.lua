-- The ring that shows keys and pads what they would touch.
return {
  name = "Keyboard", Canvas = { order = 345 }, KeyboardFocus = { ring = "Ring" },
  children = {
    {
      name = "Ring",
      rect = { anchorMin = { 0, 0 }, anchorMax = { 0, 0 }, pivot = { 0.5, 0.5 }, size = { 150, 150 } },
      image = "screen/bars#aim",
    },
  },
}
