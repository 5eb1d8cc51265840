-- How the candy ghost is unwrapped, floats, slaps and falls on people.
local idle = {
  body = { y = { 0, 0, 1.4, 0.09, 2.8, 0 }, rotation = { 0, -2, 1.4, 2, 2.8, -2 } },
  bodySkin = { scaleX = { 0, 1, 0.7, 1.03, 1.4, 1, 2.1, 0.98, 2.8, 1 } },
  head = { rotation = { 0, 4, 0.5, -3, 0.75, -6, 1, -3, 1.9, 5, 2.8, 4 },
    y = { 0, 0, 0.7, 0.03, 1.4, 0, 2.1, 0.03, 2.8, 0 }, lag = 0.1 },
  arm = { rotation = { 0, -5, 1.4, 8, 2.8, -5 }, lag = 0.25 },
  Shadow = { scale = { 0, 1, 1.4, 0.9, 2.8, 1 } },
}
-- A sweet turns in the air until its paper is off.
local arrive = {
  body = { y = { 0, 1.1, 0.55, 0, "OutCubic", 0.75, 0.12, 1.1, 0 },
    scaleX = { 0, 0.25, 0.5, 0.25, 0.72, 1.25, "OutQuad", 1.1, 1 } },
  head = { rotation = { 0, 900, 0.8, 0, "OutCubic" } },
  arm = { rotation = { 0, 60, 0.5, 60, 0.8, -20, 1.1, 0 } },
  Shadow = { scale = { 0, 0.3, 0.6, 1 } },
}
-- The sleeve stretches backwards; the hand sticks to the air until it comes loose.
local slap = {
  body = {
    rotation = { 0, 0, 0.35, -9, 0.86, -15, 0.97, 13, "InQuad", 1.4, 9, 1.9, 0 },
    scale = { 0, 1, 0.35, 1.05, 0.86, 1.02, 1, 1.42, "InQuad", 1.4, 1.34, 1.9, 1 },
    x = { 0, 0, 0.86, 0.18, 1, 0.12, 1.4, 0.1, 1.9, 0 },
    y = { 0, 0, 1, -0.16, 1.4, -0.14, 1.9, 0 },
  },
  arm = {
    rotation = { 0, 0, 0.3, -48, 0.86, -72, 0.99, 30, "InQuad", 1.4, 25, 1.9, 0 },
    x = { 0, 0, 0.86, -0.05, 0.99, 0.5, "InQuad", 1.4, 0.46, 1.9, 0 },
    scaleX = { 0, 1, 0.3, 1.15, 0.86, 1.55, 0.99, 1.75, "InQuad", 1.4, 1.65, 1.9, 1 },
    scaleY = { 0, 1, 0.86, 0.86, 0.99, 1.75, "InQuad", 1.4, 1.65, 1.9, 1 },
  },
  head = { rotation = { 0, 0, 0.4, 10, 0.86, 14, 1, -12, 1.4, -8, 1.9, 0 } },
}
-- He pulls his paper tight, rises as a ball and comes down as a weight.
local jump = {
  body = {
    y = { 0, 0, 0.4, -0.24, 0.8, 0.95, "OutCubic", 1.27, 1.05, 1.4, -0.3, "InQuad", 1.9, -0.26, 2.4, 0 },
    scaleX = { 0, 1, 0.4, 1.22, 0.7, 0.62, 1.27, 0.6, 1.4, 1.75, "InQuad", 1.55, 1.5, 1.9, 1.45, 2.4, 1 },
    scaleY = { 0, 1, 0.4, 0.74, 0.7, 0.8, 1.27, 0.78, 1.4, 1.3, "InQuad", 1.5, 1.2, 1.9, 1.25, 2.4, 1 },
  },
  head = { rotation = { 0, 0, 0.4, 20, 1.27, -700, 1.4, -720, 2.4, -720 },
    scale = { 0, 1, 0.7, 1.25, 1.4, 1.1, 2.4, 1 } },
  arm = { rotation = { 0, 0, 0.4, 30, 0.7, 70, 1.27, 74, 1.4, -60, 1.9, -40, 2.4, 0 } },
  Shadow = { scale = { 0, 1, 0.4, 1.1, 0.8, 0.45, 1.27, 0.5, 1.4, 1.6, 1.9, 1.4, 2.4, 1 } },
}
local reel = {
  body = { rotation = { 0, 0, 0.15, -16, "OutQuad", 0.6, 9, 1.3, 0 }, x = { 0, 0, 0.15, 0.12, 1.3, 0 } },
  head = { rotation = { 0, 0, 0.9, 360, "OutCubic", 1.3, 360 } },
  arm = { rotation = { 0, 0, 0.2, -70, "OutQuad", 0.7, 30, 1.3, 0 } },
}

return {
  first = "Arrive",
  parameters = { "Attack", "JumpAttack", "Stagger" },
  states = {
    Arrive = { clip = { length = 1.1, tracks = arrive } },
    Idle = { tag = "Idle", loop = true, clip = { length = 2.8, tracks = idle } },
    Attack = { clip = { length = 1.9, tracks = slap,
      events = { 0.4, call("Warn", "arm", { 0, 0 }), 0.84, call("Sound", "ghostCandyAttack"), 1,
        call("Strike", "slap") } } },
    JumpAttack = { clip = { length = 2.4, tracks = jump,
      events = { 0.4, call("MakeSound"), 0.8, call("Warn", "body", { 0, 0.2 }), 1.27,
        call("Sound", "ghostCandyAttack"), 1.4, call("Strike", "slam") } } },
    Stagger = { clip = { length = 1.3, tracks = reel } },
  },
  transitions = {
    { on = "Attack", to = "Attack", blend = 0.1 }, { on = "JumpAttack", to = "JumpAttack", blend = 0.1 },
    { on = "Stagger", to = "Stagger", blend = 0.05 },
    { from = "Arrive", to = "Idle", blend = 0.2 }, { from = "Attack", to = "Idle", blend = 0.2 },
    { from = "JumpAttack", to = "Idle", blend = 0.2 },
    { from = "Stagger", to = "Idle", blend = 0.25 },
  },
}
