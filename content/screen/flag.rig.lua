-- A flag in the wind; it answers where it is pulled.
local parts = { "Flag1", "Flag2", "Flag3", "Flag4" }
local function wave(length, strength, first)
  local tracks = {}
  for i, part in ipairs(parts) do
    local reach = strength * (0.6 + i * 0.35)
    tracks[part] = {
      rotation = first and i == 1 and {
        0, 0, length * 0.16, first, "OutCubic", length, 0,
      } or { 0, -reach, length / 2, reach, length, -reach },
      lag = i * length * 0.14,
    }
  end
  return { length = length, tracks = tracks }
end
return {
  parameters = { "Left", "Middle", "Right", "BottomLeft" },
  states = {
    Idle = { loop = true, clip = wave(2.2, 4) },
    Left = { clip = wave(1.1, 9, 16) }, Middle = { clip = wave(1.1, 14, -10) }, Right = {
      clip = wave(1.1, 18, -24),
    }, BottomLeft = { clip = wave(1.1, 9, -34) },
  },
  transitions = {
    { on = "Left", to = "Left", blend = 0.08 }, { on = "Middle", to = "Middle", blend = 0.08 },
    { on = "Right", to = "Right", blend = 0.08 }, {
      on = "BottomLeft", to = "BottomLeft", blend = 0.08,
    },
    { from = "Left", to = "Idle", blend = 0.3 }, { from = "Middle", to = "Idle", blend = 0.3 },
    { from = "Right", to = "Idle", blend = 0.3 }, {
      from = "BottomLeft", to = "Idle", blend = 0.3,
    },
  },
}
