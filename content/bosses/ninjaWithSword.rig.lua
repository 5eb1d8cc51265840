-- The ninja with a sword moves like straw: not at all, and then at once.
local idle = {
  body = { rotation = { 0, -1.5, 1.3, 1.5, 2.6, -1.5 }, scaleY = { 0, 1, 1.3, 1.02, 2.6, 1 } },
  face = { rotation = { 0, 3, 1.3, -3, 2.6, 3 }, lag = 0.2 },
  leftArm = { rotation = { 0, 0, 1.3, 5, 2.6, 0 }, lag = 0.1 }, leftHand = {
    rotation = { 0, 0, 1.3, -5, 2.6, 0 },
    lag = 0.15,
  },
  rightArm = { rotation = { 0, 0, 1.3, 4, 2.6, 0 }, lag = 0.2 }, rightForeArm = {
    rotation = { 0, -4, 1.3, 6, 2.6, -4 },
    lag = 0.3,
  },
}
-- A scarecrow in the wind. Then it looks up.
local arrive = {
  body = { rotation = { 0, 5, 0.5, -4, 1, 4, 1.4, 0, 1.8, 0 }, y = { 0, 0, 1.5, 0, 1.65, -0.12, "OutQuad", 2.1, 0 } },
  face = { rotation = { 0, 26, 0.5, 20, 1, 28, 1.4, 24, 1.6, -6, "OutBack", 2.2, 0 } },
  leftArm = { rotation = { 0, 10, 0.5, 2, 1, 12, 1.5, 4, 1.7, 46, "OutCubic", 2.2, 0 } },
  leftHand = { rotation = { 0, 20, 0.5, -16, 1, 20, 1.5, 0, 1.7, -60, "OutCubic", 2.2, 0 } },
  rightArm = { rotation = { 0, -8, 0.5, 4, 1, -10, 1.5, 0 } }, rightForeArm = {
    rotation = { 0, -70, 0.5, -50, 1, -74, 1.5, -60, 1.8, 10, "OutBack", 2.2, 0 },
  },
}

-- The sword disappears behind the hat.
local function lunge(rises, falls, ends, size)
  return {
    scale = { 0, 1, rises, 1, falls, size, "OutCubic", falls + 0.45, size, ends, 1 },
    y = { 0, 0, rises, 0, falls, -0.16, "OutCubic", falls + 0.45, -0.16, ends, 0 },
  }
end
local slash = {
  Lunge = lunge(0.82, 0.9, 1.8, 1.22),
  body = { rotation = { 0, 0, 0.45, 9, "OutCubic", 0.82, 11, 0.9, -12, "OutCubic", 1.35, -10, 1.8, 0 } },
  face = { rotation = { 0, 0, 0.45, -10, 0.82, -12, 0.9, 8, 1.8, 0 } },
  leftArm = { rotation = { 0, 0, 0.45, 96, "OutCubic", 0.82, 102, 0.9, -34, "OutCubic", 1.35, -40, 1.8, 0 } },
  leftForeArm = { rotation = { 0, 0, 0.45, 66, "OutCubic", 0.82, 72, 0.9, -24, "OutCubic", 1.8, 0 } },
  leftHand = { rotation = { 0, 0, 0.45, 56, 0.82, 64, 0.9, 10, "OutCubic", 1.35, 0, 1.8, 0 } },
  rightArm = { rotation = { 0, 0, 0.82, -34, 0.9, 26, 1.8, 0 } },
}
-- He kneels, and the sword begins to sing.
local strong = {
  Lunge = lunge(1.7, 1.8, 2.9, 1.34),
  body = {
    y = { 0, 0, 0.5, -0.3, "OutCubic", 1.7, -0.34, 1.8, 0.05, "OutCubic", 2.9, 0 },
    rotation = { 0, 0, 0.5, -8, 1.7, -10, 1.8, 14, "OutCubic", 2.3, 12, 2.9, 0 },
  },
  leftLeg = {
    rotation = { 0, 0, 0.5, 30, "OutCubic", 1.7, 32, 1.8, 0 },
    scaleY = { 0, 1, 0.5, 0.68, 1.7, 0.66, 1.8, 1 },
  },
  rightLeg = {
    rotation = { 0, 0, 0.5, -34, "OutCubic", 1.7, -36, 1.8, 0 },
    scaleY = { 0, 1, 0.5, 0.68, 1.7, 0.66, 1.8, 1 },
  },
  face = { rotation = { 0, 0, 0.5, 16, 1.7, 18, 1.8, -8, 2.9, 0 } },
  leftArm = { rotation = { 0, 0, 0.5, -50, "OutCubic", 1.7, -60, 1.8, 96, "OutCubic", 2.3, 100, 2.9, 0 } },
  leftForeArm = { rotation = { 0, 0, 0.5, -70, "OutCubic", 1.7, -76, 1.8, 20, "OutCubic", 2.9, 0 } },
  leftHand = { rotation = { 0, 0, 0.5, 20, 1.7, 26, 1.8, 66, "OutCubic", 2.9, 0 } },
  rightArm = { rotation = { 0, 0, 0.5, 40, 1.7, 44, 1.8, -40, 2.9, 0 } },
}

-- One star after a turn on the heel; the other one counts three from the hip.
local function throws(...)
  local arm, fore = { 0, 0, 0.4, -60, "OutCubic" }, { 0, 0, 0.4, -40 }
  local last
  for _, at in ipairs { ... } do
    for _, value in ipairs { at - 0.12, -66, at, 34, "OutCubic" } do arm[#arm + 1] = value end
    for _, value in ipairs { at - 0.12, -50, at, 60, "OutCubic" } do fore[#fore + 1] = value end
    last = at
  end
  for _, keys in ipairs { arm, fore } do
    for _, value in ipairs { last + 0.3, 30, last + 0.8, 0 } do keys[#keys + 1] = value end
  end
  return {
    rightArm = { rotation = arm }, rightForeArm = { rotation = fore },
    HeldStar = { active = { 0, false, 0.3, true, last, false }, rotation = { 0, 0, last, 900, "Linear" } },
    body = { rotation = { 0, 0, 0.4, -10, "OutCubic", last - 0.1, -12, last, 10, "OutCubic", last + 0.8, 0 } },
    face = { rotation = { 0, 0, 0.4, 10, last, -6, last + 0.8, 0 } },
    leftArm = { rotation = { 0, 0, 0.4, 14, last, -12, last + 0.8, 0 } },
  }
end
local function throwing(...)
  local events, last = {}, 0
  for _, at in ipairs { ... } do
    for _, event in ipairs { at, call("Sound", "ninjaThrow"), at, call("Throw", "star", "rightHand") } do
      events[#events + 1] = event
    end
    last = at
  end
  return { clip = { length = last + 0.8, tracks = throws(...), events = events } }
end

-- His sleeve covers the sun.
local cloak = {
  rightArm = {
    rotation = { 0, 0, 0.5, -76, "OutCubic", 1.3, -84, 1.9, 0 },
    scale = { 0, 1, 0.5, 1.5, "OutBack", 1.3, 1.7, 1.9, 1 },
  },
  rightForeArm = { rotation = { 0, 0, 0.5, -60, 1.3, -70, 1.9, 0 } },
  body = { rotation = { 0, 0, 0.5, 8, 1.3, 10, 1.9, 0 } }, face = { rotation = { 0, 0, 0.5, 22, 1.3, 24, 1.9, 0 } },
  leftArm = { rotation = { 0, 0, 0.5, -30, 1.9, 0 } },
}
local claps = {
  body = {
    y = { 0, 0, 0.4, -0.14, 0.7, 0.06, "OutBack", 1.2, 0 }, scaleX = { 0, 1, 0.4, 0.9, 0.7, 1.15, "OutBack", 1.2, 1 },
  },
  leftArm = { rotation = { 0, 0, 0.4, -70, "OutCubic", 0.7, 12, "OutBack", 1.6, 0 } },
  leftForeArm = { rotation = { 0, 0, 0.4, -60, 0.7, 0 } },
  rightArm = { rotation = { 0, 0, 0.4, 60, "OutCubic", 0.7, -16, "OutBack", 1.6, 0 } },
  rightForeArm = { rotation = { 0, 0, 0.4, 80, 0.7, 0 } },
}
-- He waits with the sword above his hat until the others are back.
local ultimate = {
  Lunge = lunge(3.4, 3.52, 4.7, 1.4),
  leftArm = { rotation = { 0, 0, 0.5, 84, "OutCubic", 3.4, 92, 3.52, -50, "OutCubic", 4, -54, 4.7, 0 } },
  leftForeArm = { rotation = { 0, 0, 0.5, 30, 3.4, 36, 3.52, -30, "OutCubic", 4.7, 0 } },
  leftHand = { rotation = { 0, 0, 0.5, 84, "OutCubic", 3.4, 90, 3.52, 0, "OutCubic", 4.7, 0 } },
  rightArm = { rotation = { 0, 0, 0.5, -60, "OutCubic", 3.4, -64, 3.52, 30, "OutCubic", 4.7, 0 } },
  rightForeArm = { rotation = { 0, 0, 0.5, -80, 3.4, -84, 3.52, 0 } },
  body = {
    y = { 0, 0, 0.5, -0.06, 3.4, -0.1, 3.52, 0.1, "OutCubic", 4.7, 0 },
    rotation = { 0, 0, 3.4, 5, 3.52, -14, "OutCubic", 4.7, 0 },
  },
  face = { rotation = { 0, 0, 0.5, 10, 3.4, 12, 3.52, -8, 4.7, 0 } },
}
local function jump(lean)
  return {
    length = 0.45,
    tracks = {
      body = {
        rotation = { 0, 0, 0.1, lean, "OutQuad", 0.45, 0 }, y = { 0, 0, 0.1, 0.16, 0.22, 0, "InQuad" },
        scaleX = { 0, 1, 0.06, 1.35, 0.16, 0.85, 0.45, 1 },
      },
      leftLeg = { rotation = { 0, 0, 0.1, -lean * 2, 0.45, 0 } },
      rightLeg = { rotation = { 0, 0, 0.1, -lean * 2, 0.45, 0 } },
      leftArm = { rotation = { 0, 0, 0.12, -lean, 0.45, 0 } },
      rightArm = { rotation = { 0, 0, 0.12, -lean, 0.45, 0 } },
    },
    events = {
      0, call(lean > 0 and "MoveLeft" or "MoveRight"), 0, call("Sound", "ninjaUltimateMove"),
      0, call("Straw", "ParticleSystem.Play", true),
    },
  }
end
local function reel(length, power)
  return { tag = "Stagger", clip = { length = length, tracks = {
    body = {
      rotation = { 0, 0, 0.15, -power, "OutQuad", length * 0.4, power, length * 0.7, -power * 0.6, length, 0 },
      y = { 0, 0, 0.2, -0.1, "OutQuad", length, 0 },
    },
    face = { rotation = { 0, 0, 0.2, power * 2.4, "OutQuad", length * 0.7, power * 1.6, length, 0 } },
    leftArm = { rotation = { 0, 0, 0.2, 50, "OutQuad", length * 0.6, -70, length, 0 } }, rightArm = {
      rotation = { 0, 0, 0.2, -60, "OutQuad", length * 0.6, 40, length, 0 },
    },
    leftLeg = { rotation = { 0, 0, 0.2, 16, length, 0 } }, rightLeg = { rotation = { 0, 0, 0.2, -16, length, 0 } },
  } } }
end

local triggers = {
  "MeleeAttack", "StrongMeleeAttack", "Shoot", "StrongShoot", "CastShadow", "Ultimate", "MoveLeft", "MoveRight",
}
local transitions = {
  { from = "Arrive", to = "Idle", blend = 0.2 }, { on = "Stagger", to = "Stagger", blend = 0.06 },
  { on = "LSStagger", to = "LSStagger", blend = 0.06 },
  { on = "ShadowClone", to = "ShadowClone", blend = 0.1 }, { from = "ShadowClone", to = "Run", blend = 0.15 },
  { from = "Run", on = "Gathered", to = "Idle", blend = 0.2 },
  { from = "Stagger", to = "Idle", blend = 0.25 }, { from = "LSStagger", to = "Idle", blend = 0.25 },
}
for _, name in ipairs(triggers) do
  transitions[#transitions + 1] = { on = name, to = name, blend = 0.08 }
  transitions[#transitions + 1] = { from = name, to = "Idle", blend = 0.2 }
end
local parameters = { "ShadowClone", "Gathered", "Stagger", "LSStagger" }
for _, name in ipairs(triggers) do parameters[#parameters + 1] = name end

return {
  first = "Arrive", parameters = parameters, transitions = transitions,
  states = {
    Arrive = {
      clip = {
        length = 2.3,
        tracks = arrive,
        events = { 0.1, call("Straw", "ParticleSystem.Play", true), 1.6, call("Sound", "ninjaSlash") },
      },
    },
    Idle = { tag = "Idle", loop = true, clip = { length = 2.6, tracks = idle } },
    MeleeAttack = {
      clip = {
        length = 1.8,
        tracks = slash,
        events = {
          0.3, call("Warn", "face", { -0.2, 0 }), 0.82, call("Sound", "ninjaSlash"), 0.9, call("Strike", "slash"),
        },
      },
    },
    StrongMeleeAttack = { clip = { length = 2.9, tracks = strong, events = {
      0.3, call("Sound", "ninjaStrongAttackCast"), 0.4, call("Sings", "ParticleSystem.Play", true),
      1.2, call("Warn", "face", { -0.2, 0 }), 1.74, call("Sound", "ninjaSlash"), 1.8, call("Strike", "strongSlash"),
    } } },
    Shoot = throwing(0.8), StrongShoot = throwing(0.8, 1.15, 1.5),
    CastShadow = {
      clip = {
        length = 1.9,
        tracks = cloak,
        events = {
          0.4, call("Sound", "ninjaShadowCloak"), 0.4, call("Cloak", "ParticleSystem.Play", true), 0.9,
          call("BlindSkill"),
        },
      },
    },
    ShadowClone = {
      tag = "Clone",
      clip = {
        length = 1.9,
        tracks = claps,
        events = {
          0.6, call("Sound", "ninjaClone"), 0.6, call("Straw", "ParticleSystem.Play", true), 0.62, call("Clone"),
        },
      },
    },
    Run = { tag = "Clone", loop = true, clip = { length = 0.5, tracks = include "bosses/ninjaRun.lua" (0.5) } },
    Ultimate = { clip = { length = 4.7, tracks = ultimate, events = {
      0.35, call("UltimateShadow"), 0.35, call("Sound", "ninjaClone"),
      1.2, call("Sings", "ParticleSystem.Play", true), 2.2, call("Sings", "ParticleSystem.Play", true),
      2.92, call("Warn", "face", { 0, -0.3 }), 3.35, call("Sound", "ninjaUltimateMove"),
      3.5, call("Sound", "ninjaUltimateCut"), 3.52, call("Strike", "ultimate"), 4, call("UltimateOff"),
    } } },
    MoveLeft = { clip = jump(14) }, MoveRight = { clip = jump(-14) }, Stagger = reel(1.9, 9), LSStagger = reel(1.3, 6),
  },
}
