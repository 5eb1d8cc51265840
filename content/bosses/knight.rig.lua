-- The knight wakes up on his stand, and does what he was told. With the shield he is a wall; without it he holds the
-- long sword in both hands.
local skins = {
  "cape", "leftThigh", "leftLeg", "leftFoot", "leftLegArmor", "rightThigh", "rightleg", "rightFoot", "lowerBody",
  "upperBody",
  "rightLegCloth", "midCloth", "collar", "scarf", "head", "leftShoulder", "leftArm", "shield", "rightShoulder",
  "rightArm",
  "swordOneHand", "rightHand",
}
-- An empty armour on a stand. It takes lightning twice; then the helmet looks up, the steel finds its place, and he
-- salutes, as he was told to.
local arrive = {
  head = {
    rotation = { 0, 17, 3, 18, 3.3, -6, "OutBack", 4.4, 0, 6.1, 0, 6.5, 9, "OutCubic", 7.1, 9, 7.6, 0 },
    y = { 0, -0.08, 3, -0.08, 3.3, 0.03, "OutBack", 4.4, 0 },
  },
  rightShoulder = {
    rotation = { 0, 24, 4.3, 24, 4.7, -30, "OutCubic", 5.5, 0, 6, 0, 6.4, 34, "OutCubic", 7.1, 36, 7.7, 0, "OutBack" },
  },
  rightArm = {
    rotation = { 0, 30, 4.3, 30, 4.7, -16, "OutCubic", 5.5, 0, 6, 0, 6.4, -112, "OutCubic", 7.1, -114, 7.7, 0, "OutBack" },
  },
  rightHand = {
    rotation = { 0, -170, 4.3, -170, 4.7, 20, "OutCubic", 5.5, 0, 6, 0, 6.4, 66, "OutCubic", 7.1, 66, 7.7, 0, "OutBack" },
  },
  leftShoulder = { rotation = { 0, -24, 3.8, -24, 4.2, 10, "OutBack", 5, 0 } },
  shield = { rotation = { 0, 20, 3.8, 20, 4.2, -4, "OutBack", 5, 0 } },
  lowerBody = { y = { 0, 0, 3.2, 0, 3.4, -0.08, "OutQuad", 4, 0, 5.5, 0, 5.65, 0.07, "OutQuad", 5.8, -0.05, "InQuad", 6.1, 0 } },
}
for _, name in ipairs(skins) do
  arrive[name .. "Skin"] = { color = {
    0, "#2c3054", 1.2, "#2c3054", 1.3, "#c85a5a", 1.6, "#343a62", 2.3, "#343a62", 2.4, "#e86a5a", 3.4, "#7a5a78", 4.6,
    "#ffffff",
  } }
end

arrive.eyesSkin = { alpha = { 0, 0, 2.38, 0, 2.42, 1, 2.6, 0, 3.2, 0, 3.25, 1, 3.4, 0.2, 3.6, 1 } }

local breath = {
  upperBody = { scaleY = { 0, 1, 1.5, 1.015, 3, 1 }, rotation = { 0, -0.6, 1.5, 0.6, 3, -0.6 } },
  head = { rotation = { 0, 1, 1.5, -1.5, 3, 1 }, lag = 0.2 },
  cape = { scaleX = { 0, 1, 1.5, 1.05, 3, 1 }, rotation = { 0, -1, 1.5, 1, 3, -1 } },
  scarf = { rotation = { 0, -3, 1.5, 3, 3, -3 }, lag = 0.3 },
  midCloth = { rotation = { 0, -2, 1.5, 2, 3, -2 }, lag = 0.2 },
  rightLegCloth = { rotation = { 0, -3, 1.5, 3, 3, -3 }, lag = 0.25 },
  rightShoulder = { rotation = { 0, 0, 1.5, -3, 3, 0 } }, leftShoulder = { rotation = { 0, 0, 1.5, 2, 3, 0 } },
}
local function with(tracks, more)
  local both = {}
  for bone, track in pairs(tracks) do both[bone] = track end
  for bone, track in pairs(more) do both[bone] = track end
  return both
end
local function lunge(rises, falls, ends, size)
  return {
    scale = { 0, 1, rises, 0.98, falls, size, "OutCubic", falls + 0.45, size, ends, 1 },
    y = { 0, 0, rises, 0, falls, -0.14, "OutCubic", falls + 0.45, -0.14, ends, 0 },
  }
end

-- The blade goes up behind the plume.
local slash = {
  Lunge = lunge(1, 1.1, 2.1, 1.2),
  lowerBody = { rotation = { 0, 0, 0.6, -3, 1, -4, 1.1, 4, "OutCubic", 2.1, 0 } }, upperBody = {
    rotation = { 0, 0, 0.6, -6, 1, -8, 1.1, 9, "OutCubic", 1.6, 8, 2.1, 0 },
  },
  head = { rotation = { 0, 0, 0.6, 8, 1, 10, 1.1, -6, 2.1, 0 } },
  rightShoulder = { rotation = { 0, 0, 0.6, -106, "OutCubic", 1, -114, 1.1, 24, "OutCubic", 1.6, 28, 2.1, 0 } },
  rightArm = { rotation = { 0, 0, 0.6, -36, "OutCubic", 1, -42, 1.1, 24, "OutCubic", 2.1, 0 } },
  rightHand = { rotation = { 0, 0, 0.6, 60, "OutCubic", 1, 70, 1.1, 64, "OutCubic", 1.6, 70, 2.1, 0 } },
  cape = { rotation = { 0, 0, 1, 5, 1.15, -8, "OutQuad", 2.1, 0 } },
}
-- He lifts the shield over his head, and the floor pays for it.
local shield_attack = {
  Lunge = lunge(1.42, 1.5, 2.6, 1.16),
  lowerBody = { y = { 0, 0, 0.7, 0.06, 1.42, 0.1, 1.5, -0.16, "InQuad", 2, -0.12, 2.6, 0 } },
  upperBody = { rotation = { 0, 0, 0.8, 5, 1.42, 6, 1.5, -7, 2.6, 0 } },
  leftShoulder = { rotation = { 0, 0, 0.8, 84, "OutCubic", 1.42, 92, 1.5, -18, 2.1, -16, 2.6, 0 } },
  leftArm = { rotation = { 0, 0, 0.8, 62, "OutCubic", 1.42, 66, 1.5, -40, 2.1, -38, 2.6, 0 } },
  shield = {
    rotation = { 0, 0, 0.8, -146, "OutCubic", 1.42, -156, 1.5, 58, 2.1, 54, 2.6, 0 },
    scale = { 0, 1, 1.42, 1.05, 1.5, 1.2, 2.1, 1.2, 2.6, 1 },
  },
  head = { rotation = { 0, 0, 0.8, -12, 1.42, -14, 1.5, 8, 2.6, 0 } },
  rightShoulder = { rotation = { 0, 0, 0.8, 20, 1.5, -24, 2.6, 0 } },
  cape = { scaleX = { 0, 1, 1.42, 0.94, 1.55, 1.16, "OutQuad", 2.6, 1 } },
}
-- First the shield covers his eyes.
local bash = {
  Lunge = lunge(0.84, 0.9, 1.9, 1.3),
  leftShoulder = { rotation = { 0, 0, 0.45, 38, "OutCubic", 0.84, 40, 0.9, 16, "OutCubic", 1.4, 16, 1.9, 0 } },
  leftArm = { rotation = { 0, 0, 0.45, -126, "OutCubic", 0.84, -130, 0.9, -100, "OutCubic", 1.4, -98, 1.9, 0 } },
  shield = {
    rotation = { 0, 0, 0.45, 92, "OutCubic", 0.84, 94, 0.9, 88, "OutCubic", 1.4, 86, 1.9, 0 },
    scale = { 0, 1, 0.84, 0.96, 0.9, 1.35, "OutCubic", 1.4, 1.32, 1.9, 1 },
  },
  upperBody = { rotation = { 0, 0, 0.45, -6, 0.84, -8, 0.9, 8, "OutCubic", 1.9, 0 } },
  lowerBody = { y = { 0, 0, 0.45, -0.08, 0.84, -0.1, 0.9, 0, 1.9, 0 } },
  rightShoulder = { rotation = { 0, 0, 0.84, 24, 0.9, -20, 1.9, 0 } },
}
-- Behind it he gets well again.
local kneels = with(breath, {
  lowerBody = { y = { 0, -0.34, 1.5, -0.32, 3, -0.34 } },
  leftThigh = { rotation = { 0, 34, 3, 34 }, scaleY = { 0, 0.74, 3, 0.74 } },
  rightThigh = { rotation = { 0, -38, 3, -38 }, scaleY = { 0, 0.74, 3, 0.74 } },
  leftLeg = { rotation = { 0, -30, 3, -30 }, scaleY = { 0, 0.7, 3, 0.7 } },
  rightleg = { rotation = { 0, 34, 3, 34 }, scaleY = { 0, 0.7, 3, 0.7 } },
  leftShoulder = { rotation = { 0, 8, 1.5, 10, 3, 8 } }, leftArm = { rotation = { 0, -88, 3, -88 } },
  shield = { rotation = { 0, 80, 1.5, 78, 3, 80 }, scale = { 0, 1.08, 3, 1.08 } },
  head = { rotation = { 0, 10, 1.5, 12, 3, 10 }, y = { 0, -0.06, 3, -0.06 } },
  rightShoulder = { rotation = { 0, 20, 3, 20 } }, rightHand = { rotation = { 0, -40, 3, -40 } },
})

-- ---------------------------------------------------------------- the sword in both hands

local grip = { rightShoulder = 25, rightArm = 119, rightHand = -121, leftShoulder = -34, leftArm = -39 }
local function held(tracks)
  local all = with(tracks, {})
  for bone, base in pairs(grip) do
    local track, keys, numbers = with(all[bone] or { rotation = { 0, 0 } }, {}), {}, 0
    for i, key in ipairs(track.rotation) do
      if type(key) == "number" then numbers = numbers + 1 end
      keys[i] = type(key) == "number" and numbers % 2 == 0 and key + base or key
    end
    track.rotation = keys
    all[bone] = track
  end
  return all
end
local stands = held(with(breath, { rightHand = { rotation = { 0, -2, 1.5, 3, 3, -2 } } }))
-- The blade drags sparks over the floor before it comes up.
local great_slash = held {
  Lunge = lunge(1.42, 1.5, 2.8, 1.3),
  lowerBody = {
    rotation = { 0, 0, 0.6, 6, 1.42, 8, 1.5, -8, "OutCubic", 2.8, 0 },
    y = { 0, 0, 0.6, -0.1, 1.42, -0.12, 1.5, 0.04, 2.8, 0 },
  },
  upperBody = { rotation = { 0, 0, 0.6, 12, "OutCubic", 1.42, 15, 1.5, -16, "OutCubic", 2, -14, 2.8, 0 } },
  head = { rotation = { 0, 0, 0.6, -12, 1.42, -14, 1.5, 12, 2.8, 0 } },
  rightShoulder = { rotation = { 0, 0, 0.6, -20, "OutCubic", 1.42, -26, 1.5, 40, "OutCubic", 2, 44, 2.8, 0 } },
  rightArm = { rotation = { 0, 0, 0.6, -60, "OutCubic", 1.42, -66, 1.5, 30, "OutCubic", 2, 34, 2.8, 0 } },
  rightHand = { rotation = { 0, 0, 0.6, 152, "OutCubic", 1.42, 160, 1.5, -190, "OutCubic", 2, -196, 2.8, 0 } },
  leftShoulder = { rotation = { 0, 0, 0.6, -16, 1.42, -20, 1.5, 40, "OutCubic", 2.8, 0 } },
  cape = { rotation = { 0, 0, 1.42, -6, 1.55, 12, "OutQuad", 2.8, 0 } },
}
local function lifts(length, at)
  return held {
    lowerBody = { y = { 0, 0, at - 0.2, -0.08, at, 0.06, "OutBack", length, 0 } }, head = {
      rotation = { 0, 0, at - 0.2, 8, at, -14, "OutBack", length, 0 },
    },
    rightShoulder = { rotation = { 0, 0, at - 0.2, 8, at, -30, "OutCubic", length - 0.4, -30, length, 0 } },
    rightArm = {
      rotation = { 0, 0, at - 0.2, 10, at, -40, "OutCubic", length - 0.4, -42, length, 0 },
    },
    rightHand = { rotation = { 0, 0, at - 0.2, -10, at, 36, "OutCubic", length - 0.4, 38, length, 0 } },
  }
end
local from_hand = held {
  leftShoulder = { rotation = { 0, 0, 0.6, 90, "OutCubic", 1.1, 96, 1.7, 0 } }, leftArm = {
    rotation = { 0, 0, 0.6, 130, "OutCubic", 1.1, 134, 1.7, 0 },
  },
  upperBody = { rotation = { 0, 0, 0.6, -6, 1.1, -7, 1.7, 0 } }, head = {
    rotation = { 0, 0, 0.6, -10, 1.1, -12, 1.7, 0 },
  },
}

local function reel(length, power)
  return {
    lowerBody = {
      rotation = { 0, 0, 0.15, power * 0.6, "OutQuad", length * 0.7, -power * 0.4, length, 0 },
      y = { 0, 0, 0.2, -0.12, "OutQuad", length, 0 },
    },
    upperBody = { rotation = { 0, 0, 0.18, power, "OutQuad", length * 0.7, -power * 0.5, length, 0 } }, head = {
      rotation = { 0, 0, 0.22, power * 2.4, "OutQuad", length * 0.7, -power, length, 0 },
    },
    rightShoulder = { rotation = { 0, 0, 0.2, 34, "OutQuad", length * 0.7, 24, length, 0 } }, leftShoulder = {
      rotation = { 0, 0, 0.2, -30, "OutQuad", length * 0.7, 10, length, 0 },
    },
    cape = { rotation = { 0, 0, 0.25, -power, "OutQuad", length, 0 } },
  }
end

local function play(effect) return call(effect, "ParticleSystem.Play", true) end
local states = {
  Arrive = { clip = { length = 8.1, tracks = arrive, events = {
    1.2, play "Spark", 1.2, call("Sound", "FadeInElectricity"), 2.3, play "Spark", 2.3, call("Sound", "FadeInElectricity"),
    3.05, call("Sound", "FadeInHelmet"), 4, call("Sound", "FadeInMetalCollision"),
    4.5, call("Sound", "FadeInMetalCollision"), 5.8, play "Quake", 5.8, call("Sound", "earthquake"),
    5.8, call("ShakeGround"), 6.3, call("Sound", "KnightHitOnSword"), 7, call("ShowHPBar"), 8, call("StartFight"),
  } } },
  -- He has been awake before.
  IsUp = { clip = { length = 0.2, tracks = {}, events = { 0, call("ShowHPBar"), 0.1, call("StartFight") } } },
  Idle = { tag = "Idle", loop = true, clip = { length = 3, tracks = breath } },
  Kneel = { tag = "Idle", loop = true, clip = { length = 3, tracks = kneels } },
  Stand = { tag = "Idle", loop = true, clip = { length = 3, tracks = stands } },
  Slash = {
    clip = {
      length = 2.1,
      tracks = slash,
      events = {
        0.5, call("Warn", "rightShoulder", { -0.3, 0.4 }), 1, call("Sound", "KnightSwing"), 1.1,
        call("Strike", "slash"),
      },
    },
  },
  ShieldAttack = { clip = { length = 2.6, tracks = shield_attack, events = {
    0, call("SummonSword", 1), 0.9, call("Warn", "head", { 0, 0.3 }), 1.2, call("Sound", "KnightShieldAttack"),
    1.5, call("Strike", "shieldAttack"), 1.5, play "Quake", 1.5, call("Sound", "earthquake"),
    1.5, call("ShakeGround"),
  } } },
  Bash = {
    clip = {
      length = 1.9,
      tracks = bash,
      events = {
        0.3, call("Warn", "head", { 0, 0.1 }), 0.8, call("Sound", "KnightShieldBash"), 0.9, call("Strike", "bash"),
      },
    },
  },
  TwoHandedSlash = { clip = { length = 2.8, tracks = great_slash, events = {
    0.6, play "Drag", 0.6, call("Sound", "KnightHitOnSword"), 0.9, call("Warn", "upperBody", { -0.6, -0.2 }),
    1.4, call("Sound", "KnightFireSwing"), 1.5, call("TwohandedSlashDamage"),
  } } },
  TwoHandBuff = {
    clip = {
      length = 2,
      tracks = lifts(2, 0.7),
      events = {
        0, call("SummonSword", 1), 0.6, call("Sound", "KnightFireBuff"), 0.7, call("FireBuffInit"), 0.7, play "Spark",
      },
    },
  },
  TwoHandedFireBall = {
    clip = {
      length = 2,
      tracks = lifts(2, 0.9),
      events = {
        0, call("SummonSword", 1), 0.9, call("Sound", "KnightFireBall"), 0.9, call("SummonFireBall", "AboveHim"),
      },
    },
  },
  FireBall = {
    clip = {
      length = 1.7,
      tracks = from_hand,
      events = {
        0, call("SummonSword", 1), 0.7, call("Sound", "KnightFireBall"), 0.7, call("SummonFireBall", "AtHisHand"),
      },
    },
  },
  Stagger = { clip = { length = 2, tracks = reel(2, 8) } }, StaggerOpen = {
    clip = { length = 2, tracks = held(reel(2, 9)) },
  },
  LSStagger = { clip = { length = 1.4, tracks = reel(1.4, 6) } }, LSStaggerOpen = {
    clip = { length = 1.4, tracks = held(reel(1.4, 6)) },
  },
}
local transitions = {
  { from = "Arrive", on = "IsAwake", to = "IsUp" },
  { from = "Arrive", to = "Idle", blend = 0.2 },
  { on = { "Stagger", "ShieldBreak" }, to = "StaggerOpen", blend = 0.06 },
  { on = "Stagger", to = "Stagger", blend = 0.06 },
  { on = { "LSStagger", "ShieldBreak" }, to = "LSStaggerOpen", blend = 0.06 },
  { on = "LSStagger", to = "LSStagger", blend = 0.06 },
  { from = "Idle", on = "ShieldBreak", to = "Stand", blend = 0.3 },
  { from = "Kneel", on = "ShieldBreak", to = "Stand", blend = 0.3 },
  { from = "Idle", on = "ShieldUp", to = "Kneel", blend = 0.35 },
  { from = "Kneel", off = "ShieldUp", to = "Idle", blend = 0.35 },
}
local parameters = { "Stagger", "LSStagger", IsAwake = false, ShieldUp = false, ShieldBreak = false }
for _, name in ipairs { "Slash", "ShieldAttack", "Bash", "TwoHandedSlash", "TwoHandBuff", "TwoHandedFireBall",
  "FireBall" } do
  parameters[#parameters + 1] = name
  transitions[#transitions + 1] = { on = name, to = name, blend = 0.1 }
end
for name in pairs(states) do
  if not states[name].loop and name ~= "Arrive" then
    local open = name:find "Open" or name:find "Two" or name == "FireBall"
    transitions[#transitions + 1] = { from = name, to = open and "Stand" or "Idle", blend = 0.25 }
  end
end
return { first = "Arrive", parameters = parameters, states = states, transitions = transitions }
