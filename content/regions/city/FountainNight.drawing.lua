-- The square by night: most windows are lit, none of them is open.
require "regions/city/square"
square {
  sky = { { 0, "#0a1030" }, { 0.35, "#1c2f66" }, { 0.62, "#4a6aa8" } }, ambient = "#2c3a6c",
  lamps = {
    { 640, 140, 460, "#8fb0ff", 0.42 }, { 640, 560, 200, "#ffb050", 0.75 }, { 230, 470, 120, "#ffb050", 1 },
    { 1120, 450, 130, "#ffb050", 1 }, { 860, 420, 90, "#ffb050", 0.7 },
  },
  haze = "#5a7cc0", far = { "#3a5488", "#2c4274", "#33487c" }, cloud = "#6a84c0",
  windows = 0.72, shade = "#060a20", frame = {
    "#080a1e", "#0e1028",
  }, edge = "#7f9ad8", lantern = 1, corner = { "#04030c", 0.62 },
}
