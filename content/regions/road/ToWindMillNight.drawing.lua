-- The same road by night, when only the guards are up.
require "regions/road/gate"
gate {
  sky = {
    { 0, "#0a1030" }, { 0.5, "#3f5c9a" }, { 1, "#4a6aa8" },
  }, orb = { 560, 150, 46, "#f4f7ff" }, rings = { "#1c2c60", "#2a4080", "#4060a0" }, cloud = "#3a5090",
  haze = "#4a6aa8",
  ambient = "#2c3c70", lamps = {
    { 560, 180, 420, "#8fb0ff", 0.5 }, { 940, 520, 230, "#ffb050", 0.95 },
  }, windows = 0.8, edge = "#9fc4ff", shade = "#060a1c", near = "#101c30",
}
