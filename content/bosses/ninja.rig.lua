-- The ninja: a haystack that turns round. Steel goes behind his hat before it strikes; stars leave after a pirouette,
-- or by three flicks from the hip. Without his mask he is a haystack again, which comes nearer before it strikes.
local poses = include "bosses/poses.lua"

local idle = {
  skirt = { rotation = { 0, -0.7, 1.6, 0.7, 3.2, -0.7 } },
  body = { scaleY = { 0, 1, 1.6, 1.02, 3.2, 1 } },
  head = { rotation = { 0, -2, 1.7, 2, 3.2, -2 }, y = { 0, 0, 1.6, 0.02, 3.2, 0 }, lag = 0.15 },
  leftArm = { rotation = { 0, 0, 1.6, 6, 3.2, 0 }, lag = 0.1 },
  leftHand = { rotation = { 0, 0, 1.6, -9, 3.2, 0 }, lag = 0.2 },
  rightArm = { rotation = { 0, 0, 1.6, -5, 3.2, 0 }, lag = 0.2 },
  star = { rotation = { 0, 0, 2.2, 0, 3, -360, "InOutQuint" } },
}

-- Nobody has ever looked at a haystack for long.
local arrive = {
  Haystack = {
    active = { 0, true, 1.42, false },
    scaleX = { 0, 1, 1.2, 1, 1.4, 0.04, "InQuad" },
    rotation = { 0, 0, 0.5, 0, 0.6, 1.5, 0.7, -1.5, 0.8, 0 },
  },
  Stuck = { active = { 0, true, 1.42, false }, scaleX = { 0, -1, 1.2, -1, 1.4, -0.04, "InQuad" } },
  Figure = { scaleX = { 0, 0.001, 1.4, 0.001, 1.6, 1, "OutBack" } },
  leftArm = {
    scale = { 0, 0.05, 1.75, 0.05, 2, 1, "OutBack" },
    rotation = { 0, -50, 1.75, -50, 2.05, 30, "OutCubic", 2.5, 0 },
  },
  rightArm = {
    scale = { 0, 0.05, 1.65, 0.05, 1.9, 1, "OutBack" },
    rotation = { 0, 50, 1.65, 50, 1.95, -26, "OutCubic", 2.5, 0 },
  },
  head = { y = { 0, -0.1, 1.7, -0.1, 2.1, 0.03, "OutBack", 2.5, 0 }, rotation = { 0, 0, 1.7, 0, 2.1, 6, 2.5, 0 } },
}

local slash = {
  Figure = {
    scale = { 0, 1, 0.9, 1.05, 1, 1.24, "OutCubic", 1.45, 1.24, 1.9, 1 },
    y = { 0, 0, 0.9, 0, 1, -0.16, "OutCubic", 1.45, -0.16, 1.9, 0 },
  },
  skirt = { rotation = { 0, 0, 0.45, 5, 0.9, 6, 1, -7, "OutCubic", 1.45, -7, 1.9, 0 } },
  body = { rotation = { 0, 0, 0.45, 6, 0.9, 8, 1, -9, "OutCubic", 1.45, -9, 1.9, 0 } },
  head = { rotation = { 0, 0, 0.45, -6, 0.9, -9, 1, 8, "OutCubic", 1.45, 8, 1.9, 0 } },
  leftArm = {
    rotation = { 0, 0, 0.45, 112, "OutCubic", 0.9, 120, 1, 8, "OutCubic", 1.45, 2, 1.9, 0 },
    scale = { 0, 1, 0.9, 1, 1, 1.5, 1.45, 1.5, 1.9, 1 },
  },
  leftForeArm = { rotation = { 0, 0, 0.45, 62, "OutCubic", 0.9, 68, 1, -20, "OutCubic", 1.9, 0 } },
  leftHand = { rotation = { 0, 0, 0.45, 20, 0.9, 30, 1, -46, "OutCubic", 1.45, -54, 1.9, 0 } },
  rightArm = { rotation = { 0, 0, 0.45, 20, 1, -30, 1.9, 0 } },
}

-- A whole turn on the heel, and the star is gone from his hand.
local throw = {
  Figure = {
    scaleX = { 0, 1, 0.2, 1, 0.38, -1, 0.56, 1, 0.74, -1, 0.92, 1, 1.8, 1 },
    scaleY = { 0, 1, 0.2, 0.94, 0.6, 1.05, 0.92, 1, 1.8, 1 },
  },
  skirt = { scaleX = { 0, 1, 0.2, 1, 0.6, 1.14, 1, 1, 1.8, 1 } },
  head = { rotation = { 0, 0, 0.9, -5, 1.05, 7, 1.8, 0 } },
  leftArm = { rotation = { 0, 0, 0.6, 30, 1, 10, 1.8, 0 } },
  rightArm = {
    rotation = { 0, 0, 0.2, 20, 0.95, -60, 1.05, 30, "OutCubic", 1.4, 30, 1.8, 0 },
    scale = { 0, 1, 0.95, 1, 1.05, 1.3, 1.4, 1.2, 1.8, 1 },
  },
  rightForeArm = { rotation = { 0, 0, 0.95, -30, 1.05, 50, "OutCubic", 1.4, 50, 1.8, 0 } },
  star = { scale = { 0, 1, 1.02, 1, 1.04, 0.001, 1.6, 0.001, 1.8, 1, "OutBack" } },
}

local function flick(at) return { at - 0.1, 24, "InQuad", at, -34, "OutQuad" } end
local function flicks(rest, ...)
  local keys = { 0, rest, 0.45, 30 }
  for _, at in ipairs { ... } do
    for _, value in ipairs(flick(at)) do keys[#keys + 1] = value end
  end
  for _, value in ipairs { 1.3, -20, 1.8, 0 } do keys[#keys + 1] = value end
  return keys
end
local fast_throw = {
  skirt = { rotation = { 0, 0, 0.45, -6, 1.2, -6, 1.8, 0 }, y = { 0, 0, 0.45, -0.08, 1.2, -0.08, 1.8, 0 } },
  body = { rotation = { 0, 0, 0.45, -10, 1.2, -10, 1.8, 0 } },
  head = { rotation = { 0, 0, 0.45, 14, 1.2, 14, 1.8, 0 } },
  rightArm = { rotation = { 0, 0, 0.45, 46, 1.25, 46, 1.8, 0 } },
  rightForeArm = { rotation = flicks(0, 0.7, 0.85, 1) },
  star = { scale = { 0, 1, 1.1, 1, 1.12, 0.001, 1.6, 0.001, 1.8, 1, "OutBack" } },
}

-- A hand before the face that nobody was meant to see; then he lets it sink.
local hides = {
  Figure = { rotation = -5, x = 0.1 },
  skirt = { rotation = -5 }, body = { rotation = -7 }, head = { rotation = -16, y = -0.1 },
  rightArm = { rotation = -36 }, rightForeArm = { rotation = -46 }, leftArm = { rotation = 20 },
}
local peeps = poses.both(hides, { head = { rotation = -6, y = -0.06 }, rightForeArm = { rotation = -16 } })
local minds = {
  head = { rotation = 5, y = 0.03 }, rightArm = { rotation = 12 }, leftArm = { rotation = 50 },
  body = { scaleY = 1.04 },
}

-- Three hops of a haystack, with a rest after each, as if nothing had happened. Then it has a blade.
local creep = {
  Figure = {
    scaleX = { 0, 1, 0.22, 0.001, "InQuad", 2.66, 0.001, 2.8, 1.34, "OutCubic", 3.25, 1.3, 3.8, 1 },
    scaleY = { 0, 1, 2.66, 1.2, 2.8, 1.34, "OutCubic", 3.25, 1.3, 3.8, 1 },
    y = { 0, 0, 2.66, -0.16, 2.8, -0.24, 3.25, -0.22, 3.8, 0 },
  },
  Haystack = {
    active = { 0, false, 0.22, true, 2.66, false },
    scaleX = {
      0, 0.04, 0.22, 0.04, 0.4, 1, "OutBack", 0.85, 1.08, 1.3, 1.08, 1.65, 1.16, 2, 1.16, 2.35, 1.3, 2.54, 1.3,
      2.66, 0.04, "InQuad",
    },
    scaleY = {
      0, 1, 0.5, 1, 0.7, 1.14, 0.85, 0.98, 1.3, 1.04, 1.47, 1.22, 1.65, 1.02, 2, 1.1, 2.17, 1.32, 2.35, 1.12,
      2.54, 1.24,
    },
    y = {
      0, 0, 0.5, 0, 0.68, 0.14, "OutQuad", 0.85, -0.04, "InQuad", 1.3, -0.04, 1.47, 0.1, "OutQuad",
      1.65, -0.09, "InQuad",
      2, -0.09, 2.17, 0.06, "OutQuad", 2.35, -0.15, "InQuad",
    },
    rotation = {
      0, 0, 0.5, 0, 0.68, 5, 0.85, 0, 1.3, 0, 1.47, -5, 1.65, 0, 2, 0, 2.17, 5, 2.35, 0, 2.42, -3, 2.48, 3, 2.54, 0,
    },
  },
  Shadow = { scale = { 0, 1, 0.4, 0.9, 2.54, 1.15, 2.8, 1.3, 3.25, 1.3, 3.8, 1 } },
  leftArm = {
    rotation = { 0, 0, 2.6, 120, 2.7, 120, 2.8, 8, "OutCubic", 3.25, 2, 3.8, 0 },
    scale = { 0, 1, 2.7, 1, 2.8, 1.4, 3.25, 1.4, 3.8, 1 },
  },
  leftForeArm = { rotation = { 0, 0, 2.6, 68, 2.7, 68, 2.8, -20, "OutCubic", 3.8, 0 } },
  leftHand = { rotation = { 0, 0, 2.6, 30, 2.7, 30, 2.8, -46, "OutCubic", 3.25, -54, 3.8, 0 } },
  head = { rotation = { 0, 0, 2.7, -9, 2.8, 8, "OutCubic", 3.25, 8, 3.8, 0 } },
}

local function reel(length, power)
  return { length = length, tracks = {
    skirt = {
      rotation = { 0, 0, 0.15, -power, "OutQuad", length * 0.7, -power * 0.6, length, 0 },
      x = { 0, 0, 0.15, 0.12, "OutQuad", length, 0 },
    },
    body = { rotation = { 0, 0, 0.2, -power, "OutQuad", length * 0.7, -power * 0.5, length, 0 } },
    head = {
      rotation = { 0, 0, 0.22, power * 2.4, "OutQuad", length * 0.7, power * 2, length, 0 },
      y = { 0, 0, 0.22, -0.08, length * 0.7, -0.08, length, 0 },
    },
    leftArm = { rotation = { 0, 0, 0.2, 60, "OutQuad", length * 0.7, 24, length, 0 } },
    rightArm = { rotation = { 0, 0, 0.2, -50, "OutQuad", length * 0.7, 20, length, 0 } },
  } }
end

local rustle = call("Rustle", "ParticleSystem.Play", true)
return {
  first = "Arrive",
  parameters = { "Slash", "Throw", "FastThrow", "Unmask", "Stagger", "LSStagger", IsFace = false },
  states = {
    Arrive = {
      clip = {
        length = 2.6,
        tracks = arrive,
        events = { 0.5, rustle, 1.4, rustle, 1.4, call("Sound", "ninjaShadowCloak"), 1.9, call("Sound", "ninjaSlash") },
      },
    },
    Idle = { tag = "Idle", loop = true, clip = { length = 3.2, tracks = idle } },
    Slash = {
      clip = {
        length = 1.9,
        tracks = slash,
        events = {
          0.4, call("Warn", "leftHand", { 0, 0 }), 0.92, call("Sound", "ninjaSlash"), 1, call("Strike", "slash"),
        },
      },
    },
    Throw = {
      clip = {
        length = 1.8,
        tracks = throw,
        events = { 0.2, rustle, 1, call("Sound", "ninjaThrow"), 1.03, call("Throw", "star", "rightHand") },
      },
    },
    FastThrow = { clip = { length = 1.8, tracks = fast_throw, events = {
      0.7, call("Throw", "fastStar", "rightHand"), 0.7, call("Sound", "ninjaThrow"),
      0.85, call("Throw", "fastStar", "rightHand"), 0.85, call("Sound", "ninjaThrow"),
      1, call("Throw", "fastStar", "rightHand"), 1, call("Sound", "ninjaThrow"),
    } } },
    Unmask = { tag = "Idle", clip = {
      length = 2.1,
      tracks = poses.through { 0, {}, 0.2, hides, "OutCubic", 0.8, hides, 1, peeps, 1.3, peeps, 1.7, minds, 2.1, {} },
      events = { 0, call("Sound", "ninjaScream"), 0.05, rustle },
    } },
    Creep = { clip = { length = 3.8, tracks = creep, events = {
      0.22, call("Sound", "ninjaShadowCloak"), 0.25, rustle, 0.85, rustle, 1.65, rustle,
      2.2, call("Warn", "Haystack", { 0, 1.5 }), 2.35, rustle,
      2.66, rustle, 2.72, call("Sound", "ninjaSlash"), 2.8, call("Strike", "slash"),
    } } },
    Stagger = { clip = reel(1.8, 13) }, LSStagger = { clip = reel(1.3, 8) },
  },
  transitions = {
    { from = "Arrive", to = "Idle", blend = 0.2 },
    { on = "Stagger", to = "Stagger", blend = 0.06 }, { on = "LSStagger", to = "LSStagger", blend = 0.06 },
    { on = "Unmask", to = "Unmask", blend = 0.06 }, { from = "Unmask", to = "Idle", blend = 0.2 },
    { on = { "Slash", "IsFace" }, to = "Creep", blend = 0.06 }, { from = "Creep", to = "Idle", blend = 0.2 },
    { on = "Slash", to = "Slash", blend = 0.1 }, { on = "Throw", to = "Throw", blend = 0.1 }, {
      on = "FastThrow", to = "FastThrow", blend = 0.1,
    },
    { from = "Slash", to = "Idle", blend = 0.2 }, { from = "Throw", to = "Idle", blend = 0.2 }, {
      from = "FastThrow", to = "Idle", blend = 0.2,
    },
    { from = "Stagger", to = "Idle", blend = 0.25 }, { from = "LSStagger", to = "Idle", blend = 0.25 },
  },
}
