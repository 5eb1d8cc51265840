-- How a mushroom sulks, shakes its cap, jumps at the eye, and gropes about without a head.
-- `Stand` is its feet: there it is squeezed, there it leaves the ground.
local idle = {
  body = { y = { 0, 0, 1.4, -0.025, 2.8, 0 }, rotation = { 0, -1, 1.4, 1, 2.8, -1 } },
  head = { rotation = { 0, 2, 1.4, -3, 2.8, 2 }, y = { 0, 0, 1.5, 0.015, 2.8, 0 } },
  leftArm = { rotation = { 0, -4, 1.4, 5, 2.8, -4 }, lag = 0.1 },
  rightArm = { rotation = { 0, 4, 1.4, -5, 2.8, 4 }, lag = 0.2 },
}

-- It squats and shakes its cap.
local powder = {
  Stand = { scaleY = { 0, 1, 0.45, 0.76, 1.35, 0.8, 1.55, 1.08, "OutQuad", 1.9, 1 },
    scaleX = { 0, 1, 0.45, 1.1, 1.35, 1.08, 1.55, 0.97, 1.9, 1 } },
  head = {
    rotation = { 0, 0, 0.5, 0, 0.6, 13, 0.7, -13, 0.8, 12, 0.9, -11, 1, 10, 1.1, -8, 1.2, 5, 1.35, 0 },
    scaleY = { 0, 1, 0.5, 0.88, 1.35, 0.9, 1.55, 1.1, "OutQuad", 1.9, 1 },
  },
  leftArm = { rotation = { 0, 0, 0.5, 46, 1.3, 52, 1.9, 0 } },
  rightArm = { rotation = { 0, 0, 0.5, -46, 1.3, -52, 1.9, 0 } },
}

-- It folds like an umbrella, leaves its shadow behind, and comes down on the eye at 1.6 s.
local jump = {
  Stand = {
    y = { 0, 0, 0.72, 0, 1, 3.2, "OutQuad", 1.38, 3.2, 1.6, -0.42, "InQuad", 1.95, -0.42, 2.15, 0.25,
      "OutQuad", 2.4, 0, "InQuad" },
    scaleY = { 0, 1, 0.6, 0.68, 0.76, 1.2, "OutQuad", 1.38, 1.6, 1.6, 1.9, 1.68, 1.45, 1.8, 1.8, 1.95, 1.7, 2.3, 1.1,
      2.42, 0.85, 2.7, 1 },
    scaleX = { 0, 1, 0.6, 1.12, 0.76, 0.9, "OutQuad", 1.38, 1.5, 1.6, 1.7, 1.68, 1.95, 1.8, 1.7, 1.95, 1.7, 2.3, 1,
      2.42, 1.08, 2.7, 1 },
  },
  head = {
    scaleX = { 0, 1, 0.4, 1, 0.65, 0.5, "InQuad", 1.56, 0.5, 1.68, 1.12, "OutBack", 1.9, 1 },
    scaleY = { 0, 1, 0.4, 1, 0.65, 1.25, "InQuad", 1.56, 1.25, 1.68, 0.85, "OutBack", 1.9, 1 },
  },
  leftArm = { rotation = { 0, 0, 0.6, -30, 0.8, -40, 1.5, 60, 1.62, -10, 2, 0 } },
  rightArm = { rotation = { 0, 0, 0.6, 30, 0.8, 40, 1.5, -60, 1.62, 10, 2, 0 } },
  leftLeg = { rotation = { 0, 0, 0.75, 0, 0.9, 14, 1.5, 24, 1.62, 0 } },
  rightLeg = { rotation = { 0, 0, 0.75, 0, 0.9, -14, 1.5, -24, 1.62, 0 } },
  Shadow = { scale = { 0, 1, 0.75, 1.05, 1, 0.45, 1.38, 0.5, 1.6, 1.5, 1.95, 1.4, 2.15, 0.8, 2.4, 1 } },
}

local groping = {
  body = { rotation = { 0, 0, 0.25, 13, 0.6, -12, 0.95, 9, 1.3, -6, 1.6, 0 },
    x = { 0, 0, 0.3, -0.16, 0.7, 0.18, 1.1, -0.08, 1.6, 0 } },
  leftArm = { rotation = { 0, 0, 0.3, 70, 0.6, 40, 0.9, 74, 1.2, 44, 1.6, 0 } },
  rightArm = { rotation = { 0, 0, 0.3, -40, 0.6, -74, 0.9, -44, 1.2, -70, 1.6, 0 } },
}

local reel = {
  body = { rotation = { 0, 0, 0.16, -15, "OutQuad", 0.6, -9, 1.3, 0 }, x = { 0, 0, 0.16, 0.12, "OutQuad", 1.3, 0 } },
  head = { rotation = { 0, 0, 0.2, -20, "OutQuad", 0.5, 10, 0.9, -5, 1.3, 0 } },
  leftArm = { rotation = { 0, 0, 0.18, 50, "OutQuad", 0.8, 30, 1.3, 0 } },
  rightArm = { rotation = { 0, 0, 0.18, -50, "OutQuad", 0.8, -30, 1.3, 0 } },
}

-- Out of the ground, cap first; then it opens.
local arrive = {
  Stand = { scaleY = { 0, 0.04, 0.5, 1.12, "OutCubic", 0.9, 1 } },
  head = { scaleX = { 0, 0.4, 0.45, 0.4, 0.7, 1.08, "OutBack", 0.9, 1 },
    scaleY = { 0, 1.2, 0.45, 1.2, 0.7, 0.95, 0.9, 1 } },
  leftArm = { rotation = { 0, -40, 0.5, -40, 0.75, 8, 0.95, 0 } },
  rightArm = { rotation = { 0, 40, 0.5, 40, 0.75, -8, 0.95, 0 } },
}

return {
  first = "Arrive",
  parameters = { "Attack", "JumpAttack", "NoHead", "Stagger" },
  states = {
    Arrive = { clip = { length = 0.95, tracks = arrive } },
    Idle = { tag = "Idle", loop = true, clip = { length = 2.8, tracks = idle } },
    Attack = { clip = { length = 1.9, tracks = powder, events = {
      0.6, call("PowderAttackOn"), call("Sound", "mushroomBuff"), call("Powder", "ParticleSystem.Play", true),
    } } },
    JumpAttack = { leave = { call("Land") }, clip = { length = 2.8, tracks = jump, events = {
      0.74, call("Jump"), call("Sound", "mushroomJump"), call("Dust", "ParticleSystem.Play", true), 1,
      call("Warn", "Shadow", { 0, 0.9 }),
      1.6, call("Land"), call("JumpAttackEvent"), call("Dust", "ParticleSystem.Play", true),
    } } },
    NoHead = { clip = { length = 1.6, tracks = groping } },
    Stagger = { clip = { length = 1.3, tracks = reel } },
  },
  transitions = {
    { on = "NoHead", to = "NoHead", blend = 0.1 }, { on = "Stagger", to = "Stagger", blend = 0.06 },
    { on = "Attack", to = "Attack", blend = 0.1 }, { on = "JumpAttack", to = "JumpAttack", blend = 0.1 },
    { from = "Arrive", to = "Idle", blend = 0.2 }, { from = "Attack", to = "Idle", blend = 0.2 },
    { from = "JumpAttack", to = "Idle", blend = 0.2 }, { from = "NoHead", to = "Idle", blend = 0.25 },
    { from = "Stagger", to = "Idle", blend = 0.25 },
  },
}
