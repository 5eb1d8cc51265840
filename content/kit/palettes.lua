-- The colours of every region: what hangs far away is pale, what hangs near is dark, two lamps, two accents.
--
--   local p = palettes.desert
--   fade { { 0, p.sky[1] }, { 0.6, p.sky[2] } }        shape(hills, p.middle)
--   local lit = light(p.ambient, { { 860, 335, 300, p.lamps[1], 0.6 } })
--
-- Indoors "sky" is what glows at the far end: a window, a door, a screen. Saturated colour covers a tenth of a scene.

local function colours(sky1, sky2, far, middle, near, frame, ambient, lamp1, lamp2, accent1, accent2)
  return { sky = { sky1, sky2 }, far = far, middle = middle, near = near, frame = frame, ambient = ambient,
    lamps = { lamp1, lamp2 }, accents = { accent1, accent2 } }
end

palettes = {
  dungeon = colours(
    "#0f1c4c", "#4f78d0", "#6f83c0", "#3d4a78", "#20284c", "#0a0d1d", "#262e52", "#9fc0ff", "#ffb347", "#c8283e",
    "#d9a441"
  ),
  island = colours(
    "#3fa8c0", "#fbe7b8", "#a8d8c0", "#5fae8a", "#2f6f5a", "#143a3c", "#8f9ec4", "#ffe0a0", "#ffd08a", "#e8604a",
    "#f2d08a"
  ),
  sea = colours(
    "#4fa0c8", "#fff0cc", "#8fd0d4", "#3f9ab0", "#1f5f86", "#0f2f52", "#8fa8cc", "#fff0c0", "#8fe0d0", "#d8433b",
    "#f6ecd8"
  ),
  cityDay = colours(
    "#2f8fb0", "#f9e4b4", "#e3cfae", "#d98f6a", "#8a4a50", "#2b2440", "#8f9ac4", "#ffdf9c", "#ffeccb", "#c8344a",
    "#3f7f86"
  ),
  cityNight = colours(
    "#0a1030", "#4a6aa8", "#3a5488", "#2c4274", "#1a2650", "#080a1e", "#2c3a6c", "#8fb0ff", "#ffb050", "#ffc868",
    "#c8344a"
  ),
  inn = colours(
    "#f2c888", "#d8924e", "#d8a468", "#9a5c38", "#54302a", "#22121a", "#4a3444", "#ffb45a", "#ffd890", "#2f6f6a",
    "#c8283e"
  ),
  church = colours(
    "#cfe0ff", "#f2e6cc", "#d0c4c8", "#9a8ca8", "#554a70", "#1f1a38", "#54548a", "#cfe0ff", "#ffc46a", "#c8344a",
    "#3f6fd0"
  ),
  windmill = colours(
    "#5aaccc", "#fdeeb8", "#c8d89a", "#8fb04a", "#4f7a3c", "#20382c", "#98a4c0", "#ffe6a0", "#fff6d0", "#d8433b",
    "#f6ecd8"
  ),
  mushroomForest = colours(
    "#1d4c6e", "#e9fff0", "#7fd0c8", "#2f7d94", "#17405f", "#081a33", "#2a5a78", "#e8ffe8", "#d8ffb0", "#c8425a",
    "#e07a3c"
  ),
  mistForest = colours(
    "#8fa8a4", "#e4ece0", "#b8c8c0", "#7a9490", "#42605f", "#14262c", "#74868c", "#eef6e0", "#ffb34a", "#c8283e",
    "#e8d8a8"
  ),
  desert = colours(
    "#3b2a63", "#ffd07a", "#f6a468", "#b8505a", "#5a2450", "#200a2e", "#8a4a6c", "#ffdf9a", "#ff9a78", "#c8283e",
    "#f4dcae"
  ),
  castle = colours(
    "#3e63c8", "#cfe2ff", "#a9b4dc", "#6a749e", "#272c50", "#0a0d20", "#2c3358", "#9dbcff", "#ffb54d", "#b3263c",
    "#e0a845"
  ),
  sewer = colours(
    "#8ab06a", "#c8e89a", "#7fa070", "#4a6e58", "#223c3a", "#0a1a1c", "#2c4444", "#b8f07a", "#ff9a40", "#e0703a",
    "#d8e0a0"
  ),
  laboratory = colours(
    "#8ff0ff", "#d8fff4", "#8fc8c8", "#4a8492", "#283c5a", "#10162c", "#3a4a6c", "#8ff0ff", "#ffb060", "#c8743a",
    "#e0484a"
  ),
  bloodMoon = colours(
    "#12060f", "#c83a30", "#8a2030", "#541626", "#2a0c18", "#0c0408", "#45202e", "#ff5a40", "#ffb050", "#f4dfc8",
    "#ff7a5a"
  ),
  shrine = colours(
    "#fff0bc", "#f0963e", "#c8743a", "#8a4638", "#3a1a1e", "#0a0610", "#2a1c30", "#ffb060", "#ffe2a4", "#d3283a",
    "#2f3a34"
  ),
  future = colours(
    "#cfc4d0", "#fbf0dc", "#d8cfc8", "#a09cac", "#5e6480", "#2a2c40", "#a8a8bc", "#fff2d8", "#ffe0c0", "#a84a4a",
    "#7a9a6a"
  ),
  endings = colours(
    "#f6ead8", "#fffdf6", "#f0e4d0", "#d0bfb4", "#9a8890", "#3a3040", "#b8b0c0", "#fff6e0", "#ffd8a0", "#c8283e",
    "#e8b04a"
  ),
}
