-- How the wheel rumbles, leaps, throws and pants. It turns by itself; here its fire, its bell and its faces move.
local faces = { "sadFace", "angryFace", "sadFaceFront", "angryFaceFront" }
local function with_faces(tracks, motion)
  for _, face in ipairs(faces) do tracks[face] = motion end
  return tracks
end
-- Flames that never stand as they stood a moment ago.
local function flicker(length, keys)
  keys = keys or { 0, 1 }
  local rotation, n = { 0, 0 }, math.floor(length / 0.22)
  for i = 1, n - 1 do
    rotation[#rotation + 1] = i * length / n
    rotation[#rotation + 1] = (i * 7 % 5 - 2) * 2.2
  end
  rotation[#rotation + 1], rotation[#rotation + 2] = length, 0
  return { rotation = rotation, scale = keys }
end

local idle = with_faces({
  fire = { y = { 0, 0, 0.2, 0.02, 0.4, 0, 0.65, 0.015, 0.9, 0, 1.2, 0.025, 1.6, 0 } },
  fireSkin = flicker(1.6, { 0, 1, 0.4, 1.04, 0.8, 0.98, 1.2, 1.05, 1.6, 1 }),
  bell = { rotation = { 0, -7, 0.8, 7, 1.6, -7 } },
}, { rotation = { 0, 0, 0.8, 3, 1.6, 0 }, y = { 0, 0, 0.8, -0.02, 1.6, 0 } })

-- It leans back, leaps at 0.5 s, lands at 1.2 s and throws at 1.3 s; what it threw arrives at 1.9 s.
local roll = with_faces({
  fire = {
    x = { 0, 0, 0.42, 0.2, 0.52, 0, "InQuad" },
    y = { 0, 0, 0.42, -0.07, 0.55, 0, 1.2, 0, 1.3, -0.1, "OutQuad", 1.55, 0, 2.2, 0, 2.6, -0.03, 3, 0, 3.4, 0 },
    scaleX = { 0, 1, 0.42, 1.12, 0.6, 0.94, 1.15, 0.96, 1.3, 1.16, "OutQuad", 1.6, 1, 3.4, 1 },
    scaleY = { 0, 1, 0.42, 0.86, 0.6, 1.08, 1.15, 1.04, 1.3, 0.82, "OutQuad", 1.6, 1, 3.4, 1 },
  },
  fireSkin = flicker(3.4, { 0, 1, 0.42, 1.18, 0.6, 1.08, 1.25, 1.25, 1.4, 0.8,
    "OutQuad", 2.2, 0.78, 2.6, 0.85, 3, 0.8, 3.4, 1 }),
  bell = { rotation = { 0, 0, 0.2, 30, 0.42, -34, 0.7, 60, 1.1, -50, 1.3, 44, 1.6, -30, 1.9, 20, 2.3, -12, 2.8, 6, 3.4,
    0 } },
}, {
  scale = { 0, 1, 0.42, 1.22, 0.6, 1, 1.2, 1.05, 1.28, 1.3,
    "OutQuad", 1.5, 1, 2, 0.96, 2.4, 1.04, 2.8, 0.96, 3.2, 1.03, 3.4, 1 },
  rotation = { 0, 0, 0.42, -10, 0.6, 8, 1.2, 0, 1.9, 0, 2.3, 7, 2.9, -5, 3.4, 0 },
})

return {
  parameters = { "Roll" },
  states = {
    Idle = { tag = "Idle", loop = true, clip = { length = 1.6, tracks = idle } },
    Roll = {
      clip = { length = 3, tracks = roll, events = {
        0.5, call("Leap"), call("Sound", "ghostwheelJump"), 1.15, call("FaceFront"),
        1.3, call("Sound", "ghostwheelAttack"), call("Sound", "ghostwheelFire"), call("Throw", "fire", "wheel"),
      } },
      leave = { call("FaceSide") },
    },
  },
  transitions = {
    { on = "Roll", to = "Roll", blend = 0.1 }, { from = "Roll", to = "Idle", blend = 0.2 },
  },
}
