-- How the desert demon stands, steps, gallops, strikes at nothing and laughs about it.
local function heads(tracks, motion)
  for i = 1, 3 do tracks["head" .. i] = motion end
  return tracks
end

local idle = heads({
  body = { y = { 0, 0, 1.6, -0.03, 3.2, 0 }, rotation = { 0, 1.5, 1.6, -1.5, 3.2, 1.5 } },
  leftShoulder = { rotation = { 0, -4, 1.6, 4, 3.2, -4 } },
  leftArm = { rotation = { 0, -6, 1.6, 6, 3.2, -6 }, lag = 0.3 },
  rightShoulder = { rotation = { 0, 4, 1.6, -5, 3.2, 4 }, lag = 0.2 },
  rightArm = { rotation = { 0, 10, 0.8, -12, 1.6, 8, 2.4, -10, 3.2, 10 } },
  leftLeg = { rotation = { 0, -1.5, 1.6, 1.5, 3.2, -1.5 } }, rightLeg = { rotation = { 0, -1.5, 1.6, 1.5, 3.2, -1.5 } },
}, { rotation = { 0, 4, 1.1, -5, 2, -7, 3.2, 4 } })

-- A limping gallop: its steps fall as they are heard.
local steps = { 0.1, 0.41, 0.9, 1.21 }
local gallop = heads({
  body = {
    y = { 0, 0.02, 0.1, -0.07, 0.26, 0.12, 0.41, -0.07, 0.66, 0.14, 0.9, -0.07, 1.06, 0.12, 1.21, -0.07, 1.42, 0.12,
      1.6, 0.02 },
    rotation = { 0, -8, 0.41, 8, 0.9, -8, 1.21, 8, 1.6, -8 },
  },
  leftLeg = { rotation = { 0, 20, 0.1, 30, 0.41, -32, 0.9, 30, 1.21, -32, 1.6, 20 } },
  rightLeg = { rotation = { 0, -22, 0.1, -32, 0.41, 30, 0.9, -32, 1.21, 30, 1.6, -22 } },
  leftShoulder = { rotation = { 0, 30, 0.41, 84, 0.9, 24, 1.21, 84, 1.6, 30 } },
  leftArm = { rotation = { 0, 34, 0.41, -8, 0.9, 36, 1.21, -8, 1.6, 34 } },
  rightShoulder = { rotation = { 0, -84, 0.41, -24, 0.9, -84, 1.21, -24, 1.6, -84 } },
  rightArm = { rotation = { 0, 0, 0.41, -30, 0.9, 0, 1.21, -30, 1.6, 0 } },
}, { rotation = { 0, 10, 0.41, -10, 0.9, 10, 1.21, -10, 1.6, 10 },
scaleY = { 0, 1, 0.26, 1.06, 0.41, 0.96, 0.66, 1.06, 0.9, 0.96, 1.6, 1 } })
local treads = { 0, call("Steps", "SoundEmitter.Play") }
for _, time in ipairs(steps) do
  treads[#treads + 1] = time
  treads[#treads + 1] = call("Sand", "ParticleSystem.Play", true)
end

local tread = {
  body = { y = { 0, 0, 0.3, 0.08, 0.5, -0.06, "InQuad", 0.9, 0 }, rotation = { 0, 0, 0.3, -6, 0.5, 4, 0.9, 0 } },
  leftLeg = { rotation = { 0, 0, 0.3, 26, 0.5, 0, "InQuad", 0.9, 0 } },
}

-- Both claws go up until they leave the picture; what comes down is only a shadow.
local strike = heads({
  body = {
    scale = { 0, 1, 0.6, 1.08, 0.75, 1.5, "InQuad", 1.4, 1.45, 2, 1 },
    rotation = { 0, 0, 0.6, -7, 0.75, 7, "InQuad", 1.4, 5, 2, 0 },
    y = { 0, 0, 0.6, 0.1, 0.75, -0.2, "InQuad", 1.4, -0.2, 2, 0 },
  },
  leftShoulder = { rotation = { 0, 0, 0.5, 150, 0.62, 154, 0.75, 30, "InQuad", 1.4, 26, 2, 0 } },
  leftArm = { rotation = { 0, 0, 0.5, 16, 0.75, -24, 1.4, -20, 2, 0 } },
  rightShoulder = { rotation = { 0, 0, 0.5, -100, 0.62, -104, 0.75, -10, "InQuad", 1.4, -8, 2, 0 } },
  rightArm = { rotation = { 0, 0, 0.5, -60, 0.75, -110, 1.4, -106, 2, 0 } },
}, { rotation = { 0, 0, 0.6, 16, 0.75, -10, 1.4, -6, 2, 0 }, scale = { 0, 1, 0.6, 1.05, 0.75, 1.2, 1.4, 1.15, 2, 1 } })

local shaking = { 0, 0 }
for i = 1, 13 do
  shaking[#shaking + 1] = i * 0.1
  shaking[#shaking + 1] = i % 2 == 1 and 0.05 or -0.01
end
shaking[#shaking + 1], shaking[#shaking + 2] = 1.9, 0
local laugh = heads({
  body = { y = shaking, rotation = { 0, 0, 0.3, -10, 1.3, -12, 1.9, 0 } },
  leftShoulder = { rotation = { 0, 0, 0.3, 34, 1.3, 40, 1.9, 0 } },
  leftArm = { rotation = { 0, 0, 0.3, -80, 1.3, -84, 1.9, 0 } },
  rightShoulder = { rotation = { 0, 0, 0.3, 20, 1.3, 24, 1.9, 0 } },
}, { rotation = { 0, 0, 0.3, 22, 0.6, 12, 0.9, 24, 1.3, 14, 1.9, 0 } })

-- Nobody gets past him: both arms out, as far as they reach, and they tremble.
local halt = heads({
  body = { y = { 0, 0, 0.8, -0.02, 1.6, 0 } },
  leftShoulder = { rotation = { 0, 78, 0.4, 82, 0.8, 78, 1.2, 82, 1.6, 78 } }, leftArm = { rotation = 6 },
  rightShoulder = { rotation = { 0, -40, 0.4, -44, 0.8, -40, 1.2, -44, 1.6, -40 } }, rightArm = { rotation = 118 },
  leftLeg = { rotation = 10 }, rightLeg = { rotation = -10 },
}, { rotation = { 0, 3, 0.8, -3, 1.6, 3 } })

return {
  parameters = { "Idle", "Walk", "Run", "Attack", "Laugh", "Halt" },
  states = {
    Idle = { tag = "Idle", loop = true, clip = { length = 3.2, tracks = idle } },
    Walk = { clip = { length = 0.9, tracks = tread, events = { 0.33, call("MoveForwardOneMeter"), 0.5,
      call("Sand", "ParticleSystem.Play", true) } } },
    Run = { loop = true, clip = { length = 1.6, tracks = gallop, events = treads },
      leave = { call("Steps", "SoundEmitter.Stop") } },
    Attack = { clip = { length = 2, tracks = strike, events = { 0.6, call("Sound", "DesertDemonAttack"), 0.75,
      call("Attack") } } },
    Halt = { loop = true, clip = { length = 1.6, tracks = halt } },
    Laugh = { clip = { length = 1.9, tracks = laugh, events = { 0.05, call("Sound", "DesertDemonLaugh") } } },
  },
  transitions = {
    { on = "Idle", to = "Idle", blend = 0.2 }, { on = "Walk", to = "Walk", blend = 0.1 },
    { on = "Run", to = "Run", blend = 0.15 },
    { on = "Attack", to = "Attack", blend = 0.1 }, { on = "Laugh", to = "Laugh", blend = 0.1 },
    { on = "Halt", to = "Halt", blend = 0.4 }, { from = "Walk", to = "Idle", blend = 0.15 },
    { from = "Attack", to = "Idle", blend = 0.2 }, { from = "Laugh", to = "Idle", blend = 0.2 },
  },
}
