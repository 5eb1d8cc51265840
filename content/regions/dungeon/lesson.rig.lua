-- The hand that shows how: it taps, holds or draws once, and comes again after a while. What it means glows all the
-- time.
local length, pulses = 4.8, 4

local glow = {}
for i = 0, pulses - 1 do
  local at, round = i * length / pulses, length / pulses
  for _, key in ipairs { { 0, 1 }, { 0.35, 1.16 }, { 0.7, 1 } } do
    glow[#glow + 1], glow[#glow + 2] = at + key[1] * round, key[2]
  end
end

local function does(tracks, strikes)
  tracks.Ring = tracks.Ring or { alpha = 1, scale = glow }
  tracks.Cut = tracks.Cut or { alpha = 0 }
  return {
    clip = {
      length = length,
      tracks = tracks,
      events = strikes and { strikes, call("TutorialHandAnimation.PlayClickPS") },
    },
    loop = true,
  }
end

-- It comes from beside its place, touches it, and goes; `stays` is how long it presses.
local function presses(stays)
  local up = 0.9 + stays
  return does({ Finger = {
    x = { 0, 60, 0.5, 60, 0.8, 0, up, 0, up + 0.4, 60 },
    y = { 0, -76, 0.5, -76, 0.8, 0, up, 0, up + 0.4, -76 },
    scale = { 0, 1, 0.8, 1, 0.9, 0.9, up, 0.9, up + 0.1, 1 },
    alpha = { 0, 0, 0.3, 1, up + 0.1, 1, up + 0.4, 0 },
  } }, 0.85)
end

return {
  parameters = { "Tap", "Hold", "Draw", "Off" },
  first = "Off",
  states = {
    Off = does { Finger = { alpha = 0 }, Ring = { alpha = 0 } },
    Tap = presses(0.12),
    Hold = presses(1.6),
    Draw = does {
      Ring = { alpha = 0 },
      Finger = {
        x = { 0, -150, 0.6, -150, 1.05, 165 }, y = { 0, -98, 0.6, -98, 1.05, 107 },
        alpha = { 0, 0, 0.3, 1, 1.4, 1, 1.8, 0 },
      },
      Cut = { alpha = { 0, 0, 0.8, 0, 1, 1, 1.4, 1, 1.9, 0 }, scale = { 0, 0.4, 0.8, 0.4, 1.05, 0.78 } },
    },
  },
  transitions = {
    { on = "Off", to = "Off", blend = 0.2 },
    { on = "Tap", to = "Tap", blend = 0.2 },
    { on = "Hold", to = "Hold", blend = 0.2 },
    { on = "Draw", to = "Draw", blend = 0.2 },
  },
}
