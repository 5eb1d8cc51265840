-- How the old man counts on his fingers, smokes, and lets the room fill.
local idle = {
  body = { scaleY = { 0, 1, 2, 1.015, 4, 1 } },
  head = { rotation = { 0, 3, 1.3, -3, 2.6, -4, 4, 3 } },
  beard = { rotation = { 0, -2, 2, 3, 4, -2 }, lag = 0.3 },
  leftHand = { rotation = { 0, 0, 0.4, 6, 0.8, -2, 1.2, 6, 1.6, 0, 4, 0 } },
}
-- A finger goes down for each of them; then he begins again.
for i = 1, 4 do
  local at = 0.3 + i * 0.6
  idle["finger" .. i] = { scaleY = { 0, 1, at, 1, at + 0.15, 0.35, 3.5, 0.35, 3.7, 1, 4, 1 } }
end
local function breath(out)
  return {
    body = { scaleY = { 0, 1, 0.9, 1.05, 1.3, 0.98, out, 0.99, out + 0.5, 1 } },
    head = { rotation = { 0, 0, 0.9, 12, 1.3, -10, out, -8, out + 0.5, 0 },
      y = { 0, 0, 0.9, 0.05, 1.3, -0.03, out + 0.5, 0 } },
    beard = { rotation = { 0, 0, 0.9, -10, 1.3, 12, out, 8, out + 0.5, 0 },
      scale = { 0, 1, 0.9, 0.9, 1.3, 1.14, out, 1.1, out + 0.5, 1 } },
    rightArm = { rotation = { 0, 0, 0.9, -16, out, -12, out + 0.5, 0 } },
  }
end
return {
  parameters = { "Cloud", "Fog" },
  states = {
    Idle = { tag = "Idle", loop = true, clip = { length = 4, tracks = idle } },
    Cloud = { clip = { length = 3.5, tracks = breath(3), events = { 1, call("PlayCloud"), 3, call("StopCloud") } },
      leave = { call("StopCloud") } },
    Fog = { clip = { length = 2.5, tracks = breath(2), events = { 1, call("PlayFog") } } },
  },
  transitions = {
    { on = "Cloud", to = "Cloud", blend = 0.2 }, { on = "Fog", to = "Fog", blend = 0.2 },
    { from = "Cloud", to = "Idle", blend = 0.3 }, { from = "Fog", to = "Idle", blend = 0.3 },
  },
}
