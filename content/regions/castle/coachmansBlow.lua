-- The coachman while he strikes: nobody of the talks, but a figure of the gate, which says how he moves. `whip` turns
-- round his shoulder.
local drawing = "regions/castle/coachmansBlow#"
local pixel = include "places/pixel.lua"
local unit = 1.1547 * 3 / 837  -- a pixel of a person's drawing
local middle = 418.5 - 251     -- how far below his eyes the sheets have their middle
local function at(x, y) return { x * unit, (middle - y) * unit, 0 } end
local shoulder = at(-150, 285)

local function sheet(name, order, isHidden)
  return {
    name = name, picture = drawing .. name, active = not isHidden, sprite = { sortingLayer = "NPC", order = order },
  }
end

local function bursts(name, place, more)
  local made = {
    sortingLayer = "NPC", order = 95, playOnShow = false, duration = 0.1, shape = "box", drag = 2, sizeOverLife = { 1, 0 },
  }
  for key, value in pairs(more) do made[key] = value end
  return { name = name, position = place, ParticleSystem = made }
end

return {
  name = "horseRider", active = false, position = pixel.at(640, 306, 1.2), scale = 1.12, children = {
    sheet("body", 2), sheet("armDown", 4, true),
    { name = "whip", position = shoulder, children = {
      {
        name = "lifted", position = { -shoulder[1], -shoulder[2], 0 },
        children = { sheet("lashBehind", 1), sheet("armUp", 4) },
      },
    } },
    bursts("gleam", at(-358, -220), {
      pictures = { "screen/motes#spark" }, burst = 5, extent = { 0.1, 0.1 }, life = { 0.2, 0.4 }, speed = { 0.2, 0.8 },
      size = { 0.15, 0.4 },
    }),
    bursts("dust", at(0, 500), {
      pictures = { "minions/scraps#puff", "minions/scraps#puff2" }, burst = 9, extent = { 1.6, 0.4 }, life = { 0.5, 1.1 },
      speed = { 0.3, 1.1 }, size = { 0.1, 0.3 }, colors = { "#8a94b0c0", "#6a7490c0" },
    }),
    bursts("sparks", at(0, 230), {
      pictures = { "screen/motes#spark" }, burst = 26, extent = { 0.2, 3 }, life = { 0.2, 0.6 }, speed = { 1, 5 },
      size = { 0.08, 0.3 },
    }),
    bursts("shreds", at(0, 230), {
      pictures = { "minions/scraps#puff" }, burst = 16, extent = { 0.2, 3 }, life = { 0.5, 1.2 }, speed = { 0.6, 3 },
      gravity = 1, size = { 0.04, 0.12 }, colors = { "#e88ca4", "#b85a7c" },
    }),
  },
}
