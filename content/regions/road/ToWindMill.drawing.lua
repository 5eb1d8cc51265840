-- The road to the windmill, by day.
require "regions/road/gate"
gate {
  sky = {
    { 0.04, "#5aaccc" }, { 0.5, "#fdeeb8" }, { 1, "#fdeeb8" },
  }, orb = { 560, 150, 54, "#fffbe8" }, rings = { "#bfe0cc", "#dceac4", "#f6f0c0" }, cloud = "#fffdf4",
  haze = "#fdf4d0",
  ambient = "#a4aec8", lamps = {
    { 560, 180, 460, "#ffe6a0", 0.66 }, { 940, 560, 260, "#fff6d0", 0.3 },
  }, windows = 0, edge = "#fff2b8", shade = "#2a4050", near = "#2f5638",
}
