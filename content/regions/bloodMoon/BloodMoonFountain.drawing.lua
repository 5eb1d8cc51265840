-- The square under the Blood Moon: the moon is larger than the town, and the town knows.
require "regions/city/square"
square {
  sky = { { 0, "#12060f" }, { 0.3, "#4a0f22" }, { 0.62, "#c83a30" } }, orb = { "#ff5a3a", 84 }, ambient = "#45202e",
  lamps = { { 330, 160, 460, "#ff5a40", 0.62 }, { 640, 520, 240, "#ff6a3a", 0.45 }, { 1120, 450, 110, "#ffb050", 0.35 } }, haze = "#a82a2a", far = { "#6a1c2c", "#541626", "#5a1a2a" }, cloud = "#7a1f30",
  windows = 0.12, rays = 0.1, shade = "#14040c", frame = { "#0c0408", "#140610" }, edge = "#ff7a5a", lantern = 0.25, corner = { "#04030c", 0.62 }, water = "#8a1a2c",
}
