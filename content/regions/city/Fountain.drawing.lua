-- The square by day: the town pretends that nothing has happened.
require "regions/city/square"
square {
  sky = { { 0, "#2f8fb0" }, { 0.3, "#7cc4c8" }, { 0.6, "#f9e4b4" } }, ambient = "#8f9ac4",
  lamps = {
    { 1150, 260, 520, "#ffdf9c", 0.62 }, { 640, 470, 260, "#ffeccb", 0.34 },
  }, haze = "#ffe9c4", far = { "#9cc0b4", "#86a99a", "#e3cfae" }, cloud = "#ffffff",
  windows = 0, shade = "#3a3560", frame = {
    "#2b2440", "#3d2c40",
  }, edge = "#ffd9a0", lantern = 0.5, corner = { "#2a1536", 0.42 }, people = true,
}
