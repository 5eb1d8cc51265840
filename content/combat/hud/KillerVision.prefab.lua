-- The eye beside the gauges: how full killer vision is, and the button that begins it.
return {
  name = "KillerVisionHud",
  rect = { anchor = { 0, 1 }, position = { 658, -34 }, size = { 96, 96 } },
  Canvas = {},
  KillerVisionController = {},
}
