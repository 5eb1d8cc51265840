-- The small caterpillar stands while it talks, gets down when it leaves, and walks like a thought.
local pixel = include "places/pixel.lua".size(0)
local function from(x, y) return function(toX, toY) return (toX - x) * pixel, (y - toY) * pixel end end

-- Where each part rests in the drawing, and where it is when he stands.
local parts = {
  head = { 594, 358, 640, 276 }, ring1 = { 617, 376, 640, 308 }, ring2 = { 638, 376, 641, 328 },
  ring3 = { 659, 373, 643, 347 }, ring4 = { 680, 376, 643, 366 }, ring5 = { 701, 376, 641, 384 },
}

local stand, down, sink, walk = {}, {}, {}, {}
for name, p in pairs(parts) do
  local x, y = from(p[1], p[2])(p[3], p[4])
  local number = name == "head" and 0 or tonumber(name:sub(5))
  local breath = 0.012 * (6 - number) / 6
  stand[name] = { x = { 0, x, 2.4, x }, y = { 0, y, 1.2, y + breath, 2.4, y } }
  down[name] = { y = { 0, 0, 1.2, breath * 0.5, 2.4, 0 } }
  sink[name] = { x = { 0, x, "InOutSine", 0.8, 0 }, y = { 0, y, "InOutSine", 0.8, 0 } }
  walk[name] = {
    x = { 0, 0, 0.3 + number * 0.05, -0.05, 0.8, 0 },
    y = { 0, 0, 0.2 + number * 0.08, 0.07, 0.45 + number * 0.06, 0, 0.8, 0 },
  }
end

return {
  parameters = { "Move", Getdown = false },
  states = {
    Idle = { clip = { length = 2.4, tracks = stand }, loop = true },
    GetDown = { clip = { length = 0.8, tracks = sink } },
    Down = { clip = { length = 2.4, tracks = down }, loop = true },
    Walk = { clip = { length = 0.8, tracks = walk, events = { 0.1, call("SmallCaterpillarAnimationFun.Move") } } },
  },
  transitions = {
    { from = "Idle", to = "GetDown", on = "Getdown" },
    { from = "GetDown", to = "Down", blend = 0.1 },
    { from = "Down", to = "Walk", on = "Move", blend = 0.05 },
    { from = "Walk", to = "Down", blend = 0.1 },
  },
}
