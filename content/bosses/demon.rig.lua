-- The demon gets up and does what you would do. After each blow he stands there for a moment, open, as if thinking.
local idle = {
  body = { scaleY = { 0, 1, 0.9, 1.03, 1.8, 1 }, rotation = { 0, 0, 0.9, 1.5, 1.8, 0 } },
  normalFace = { rotation = { 0, -3, 0.7, 3, 1, 1, 1.8, -3 }, lag = 0.1 },
  upperArmLeft = { rotation = { 0, 0, 0.9, 4, 1.8, 0 }, lag = 0.1 }, upperArmRight = {
    rotation = { 0, 0, 0.9, -5, 1.8, 0 },
    lag = 0.15,
  },
  handRight = { rotation = { 0, 0, 0.5, 8, 1.1, -6, 1.8, 0 } },
}
-- He sits with his back to you. Then he turns round, and it is you.
local arrive = {
  Seated = {
    active = { 0, true, 2.1, false }, alpha = { 0, 0, 0.45, 1 }, scaleX = { 0, 1, 1.86, 1, 2.06, 0.03, "InQuad" },
    scaleY = { 0, 1, 0.8, 1.02, 1.5, 1, 1.86, 1.06 }, rotation = { 0, 0, 1.2, 0, 1.35, 2, 1.5, -1, 1.86, 0 },
  },
  Figure = {
    scaleX = { 0, 0.001, 2.06, 0.001, 2.26, 1, "OutBack" }, scaleY = { 0, 0.7, 2.06, 0.7, 2.7, 1, "OutBack" },
  },
  normalFace = { rotation = { 0, 26, 2.5, 26, 2.9, -8, "OutBack", 3.3, 0 } },
  upperArmLeft = { rotation = { 0, -20, 2.4, -20, 2.9, 40, 3.3, 0 } },
  upperArmRight = { rotation = { 0, 20, 2.4, 20, 2.9, -44, 3.3, 0 } },
}
-- The sword is drawn through the floor before it comes up. It stays up there for a moment, and comes down again.
local slash = {
  Figure = {
    scale = { 0, 1, 1, 1, 1.1, 1.2, "OutCubic", 1.5, 1.14, 2, 1.12, 2.1, 1.28, "OutCubic", 2.6, 1.24, 3.2, 1 },
    y = { 0, 0, 1, 0, 1.1, -0.14, "OutCubic", 1.5, -0.1, 2, -0.08, 2.1, -0.2, "OutCubic", 2.6, -0.18, 3.2, 0 },
  },
  shorts = { rotation = { 0, 0, 0.5, -5, 1, -7, 1.1, 6, "OutCubic", 2, 8, 2.1, -6, "OutCubic", 2.6, -5, 3.2, 0 } },
  body = { rotation = { 0, 0, 0.5, -10, 1, -14, 1.1, 13, "OutCubic", 2, 18, 2.1, -13, "OutCubic", 2.6, -11, 3.2, 0 } },
  normalFace = { rotation = { 0, 0, 0.5, 12, 1, 14, 1.1, -10, "OutCubic", 2, -16, 2.1, 10, "OutCubic", 3.2, 0 } },
  upperArmLeft = {
    rotation = {
      0, 0, 0.5, -26, 0.95, -44, 1.1, 42, "OutCubic", 1.5, 78, "OutCubic", 1.98, 90, 2.1, -34, "OutCubic", 2.6, -38,
      3.2, 0,
    },
    scale = { 0, 1, 1, 1, 1.1, 1.35, 1.5, 1.2, 1.98, 1.15, 2.1, 1.5, "OutCubic", 2.6, 1.4, 3.2, 1 },
  },
  armLeft = { rotation = {
    0, 0, 0.5, -20, 0.95, -24, 1.1, 4, "OutCubic", 1.5, 34, 1.98, 40, 2.1, -10, "OutCubic", 2.6, -12, 3.2, 0,
  } },
  handLeft = { rotation = {
    0, 0, 0.5, -16, 0.95, -20, 1.1, 24, "OutCubic", 1.5, 34, 1.98, 42, 2.1, 0, "OutCubic", 2.6, -4, 3.2, 0,
  } },
  upperArmRight = { rotation = { 0, 0, 1, 30, 1.1, -20, 2, -30, 2.1, 24, "OutCubic", 3.2, 0 } },
}
-- His fingers grow one after the other. The hand goes out, and comes back the same way.
local claw = {
  Figure = {
    scale = { 0, 1, 0.9, 0.98, 1, 1.2, "OutCubic", 1.4, 1.12, 1.9, 1.1, 2, 1.26, "OutCubic", 2.5, 1.22, 3.1, 1 },
    y = { 0, 0, 0.9, 0, 1, -0.12, "OutCubic", 1.9, -0.08, 2, -0.18, "OutCubic", 2.5, -0.16, 3.1, 0 },
  },
  body = { rotation = { 0, 0, 0.8, 12, 1, -14, "OutCubic", 1.9, -19, 2, 12, "OutCubic", 2.5, 10, 3.1, 0 } },
  normalFace = { rotation = { 0, 0, 0.8, -10, 1, 10, "OutCubic", 1.9, 14, 2, -10, "OutCubic", 3.1, 0 } },
  upperArmRight = {
    rotation = {
      0, 0, 0.5, -60, "OutCubic", 0.88, -72, 1, 40, "OutCubic", 1.4, 52, 1.88, 58, 2, -40, "OutCubic", 2.5, -44,
      3.1, 0,
    },
  },
  armRight = { rotation = {
    0, 0, 0.5, -30, 0.88, -36, 1, 30, "OutCubic", 1.88, 38, 2, -26, "OutCubic", 2.5, -28, 3.1, 0,
  } },
  handRight = {
    scale = {
      0, 1, 0.2, 1.15, 0.3, 1.12, 0.45, 1.32, 0.55, 1.28, 0.75, 1.5, 1, 1.9, "OutCubic", 1.4, 1.5, 1.88, 1.6,
      2, 2.1, "OutCubic", 2.5, 1.8, 3.1, 1,
    },
    rotation = { 0, 0, 0.88, -20, 1, 60, "OutCubic", 1.88, 72, 2, -40, "OutCubic", 2.5, -42, 3.1, 0 },
  },
}
-- The right knee goes up to his chin, and the sky looks on.
local stomp = {
  Figure = {
    y = { 0, 0, 1.1, 0.12, 1.3, 0.2, 1.4, 0, "InQuad", 2.4, 0 },
    scaleY = { 0, 1, 1.1, 1.04, 1.4, 1, 1.47, 0.86, 1.8, 1, "OutBack" },
  },
  thighRight = { rotation = { 0, 0, 0.9, -62, "OutCubic", 1.28, -66, 1.4, 0, "InQuad" } },
  legRight = { rotation = { 0, 0, 0.9, 70, 1.28, 74, 1.4, 0, "InQuad" } },
  body = { rotation = { 0, 0, 1.2, -9, 1.4, 4, 2.4, 0 } },
  upperArmLeft = { rotation = { 0, 0, 1.2, 60, 1.4, -8, 2.4, 0 } },
  upperArmRight = { rotation = { 0, 0, 1.2, -66, 1.4, 8, 2.4, 0 } },
}
-- He holds his hand out, far from himself, and looks at what comes of it.
local summon = {
  body = { rotation = { 0, 0, 0.6, -9, "OutBack", 1.3, -8, 1.9, 0 } },
  normalFace = { rotation = { 0, 0, 0.5, 20, "OutBack", 1.4, 16, 1.9, 0 } },
  upperArmRight = { rotation = { 0, 0, 0.25, 34, 0.65, -14, "OutBack", 1.4, -10, 1.9, 0 } },
  armRight = { rotation = { 0, 0, 0.25, -20, 0.65, 56, "OutBack", 1.4, 50, 1.9, 0 } },
  handRight = {
    rotation = { 0, 0, 0.65, 34, 1.4, 30, 1.9, 0 },
    scale = { 0, 1, 0.6, 0.7, 0.75, 1.35, "OutBack", 1.9, 1 },
  },
}
local function reel(length, power)
  return { length = length, tracks = {
    shorts = {
      x = { 0, 0, 0.15, 0.12, "OutQuad", length, 0 },
      rotation = { 0, 0, 0.15, -power * 0.5, "OutQuad", length, 0 },
    },
    body = { rotation = { 0, 0, 0.18, -power * 1.5, "OutQuad", length * 0.7, power * 1.6, length, 0 } },
    normalFace = { rotation = { 0, 0, 0.22, -power * 2, "OutQuad", length * 0.7, power * 2.4, length, 0 } },
    upperArmLeft = { rotation = { 0, 0, 0.2, 50, length * 0.7, -14, length, 0 } }, upperArmRight = {
      rotation = { 0, 0, 0.2, -50, length * 0.7, 14, length, 0 },
    },
  } }
end

return {
  first = "Arrive", parameters = { "MeleeAttack", "Claw", "Stomp", "Summon", "Stagger", "LSStagger" },
  states = {
    Arrive = {
      clip = {
        length = 3.4,
        tracks = arrive,
        events = {
          0.3, call("Sound", "demonVoice1"), 2.06, call("Sound", "demonVoice3"), 2.9, call("Sound", "demonScream"), 2.9,
          call("ShakeGround"),
        },
      },
    },
    Idle = { tag = "Idle", loop = true, clip = { length = 1.8, tracks = idle } },
    MeleeAttack = {
      clip = {
        length = 3.2,
        tracks = slash,
        events = {
          0.5, call("Warn", "handLeft", { 0, 0 }), 1, call("Sound", "demonMeleeAttack"), 1.1, call("Strike", "slash"),
          1.5, call("Warn", "normalFace", { 0, 0 }), 2, call("Sound", "demonMeleeAttack"), 2.1, call("Strike", "slash"),
        },
      },
    },
    Claw = {
      clip = {
        length = 3.1,
        tracks = claw,
        events = {
          0.4, call("Warn", "handRight", { 0, 0 }), 0.95, call("Sound", "demonClaw"), 1, call("Strike", "claw"),
          1.4, call("Warn", "handRight", { 0, 0 }), 1.95, call("Sound", "demonClaw"), 2, call("Strike", "claw"),
        },
      },
    },
    Stomp = { clip = { length = 2.4, tracks = stomp, events = {
      0.1, call("Sound", "demonStomp"), 0.3, call("Sky", "ParticleSystem.Play", true),
      0.8, call("Warn", "thighRight", { 0, 0 }), 1.4, call("Strike", "stomp"), 1.4, call("Sound", "demonStompHit"),
      1.4, call("Dust", "ParticleSystem.Play", true), 1.4, call("ShakeGround"),
    } } },
    Summon = {
      clip = {
        length = 1.9,
        tracks = summon,
        events = { 0.1, call("Sound", "demonSummon"), 0.7, call("SummonLB"), 0.7, call("Sound", "demonSummonRelease") },
      },
    },
    Stagger = { clip = reel(2, 9) }, LSStagger = { clip = reel(1.4, 7) },
  },
  transitions = {
    { from = "Arrive", to = "Idle", blend = 0.15 },
    { on = "Stagger", to = "Stagger", blend = 0.06 },
    { on = "LSStagger", to = "LSStagger", blend = 0.06 },
    { on = "MeleeAttack", to = "MeleeAttack", blend = 0.1 },
    { on = "Claw", to = "Claw", blend = 0.1 },
    { on = "Stomp", to = "Stomp", blend = 0.1 },
    { on = "Summon", to = "Summon", blend = 0.1 },
    { from = "MeleeAttack", to = "Idle", blend = 0.2 },
    { from = "Claw", to = "Idle", blend = 0.2 },
    { from = "Stomp", to = "Idle", blend = 0.2 },
    { from = "Summon", to = "Idle", blend = 0.2 },
    { from = "Stagger", to = "Idle", blend = 0.25 },
    { from = "LSStagger", to = "Idle", blend = 0.25 },
  },
}
