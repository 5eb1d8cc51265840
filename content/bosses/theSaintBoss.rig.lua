-- The Saint hovers, and never hurries. He folds his hands before all light runs to him, and lifts them when he sends
-- for others.
local hovers = {
  butt = { y = { 0, 0, 2, 0.06, 4, 0 }, rotation = { 0, -1, 2, 1, 4, -1 } },
  body = { rotation = { 0, 0.6, 2, -0.6, 4, 0.6 }, scaleY = { 0, 1, 2, 1.012, 4, 1 } },
  head = { rotation = { 0, 1.5, 2, -1.5, 4, 1.5 }, lag = 0.1 }, halo = { rotation = { 0, -4, 2, 4, 4, -4 } },
  glory = { rotation = { 0, 5, 2, -5, 4, 5 }, scale = { 0, 1, 2, 1.06, 4, 1 } },
  mantle = { scaleX = { 0, 1, 2, 1.04, 4, 1 }, rotation = { 0, 1, 2, -1, 4, 1 }, lag = 0.2 },
  leftLeg = { rotation = { 0, -3, 2, 4, 4, -3 }, lag = 0.15 },
  rightLeg = { rotation = { 0, 4, 2, -3, 4, 4 }, lag = 0.25 },
  leftFoot = { rotation = { 0, -6, 2, 6, 4, -6 }, lag = 0.3 },
  rightFoot = { rotation = { 0, 6, 2, -6, 4, 6 }, lag = 0.4 }, leftUpperArm = { rotation = { 0, 0, 2, 4, 4, 0 } },
  leftHand = { rotation = { 0, 0, 2, -6, 4, 0 }, lag = 0.2 }, rightUpperArm = { rotation = { 0, 0, 2, -3, 4, 0 } },
  rightHand = { rotation = { 0, 0, 2, 2, 4, 0 } },
}
-- His hands in front of his breast, the crook upright between them; `share` 0 is with open arms.
local function folded(times)
  local turns = {
    rightUpperArm = 40, rightLowerArm = -172, rightHand = 132, leftUpperArm = -46, leftLowerArm = 164, leftHand = -92,
    head = -5,
  }
  local tracks = {}
  for bone, turn in pairs(turns) do
    local keys = {}
    for i = 1, #times, 2 do
      keys[#keys + 1], keys[#keys + 2], keys[#keys + 3] = times[i], turn * times[i + 1], "InOutSine"
    end
    tracks[bone] = { rotation = keys }
  end
  return tracks
end
local function with(tracks, more)
  for bone, track in pairs(more) do tracks[bone] = track end
  return tracks
end

-- He comes up with folded hands, and opens his arms for everybody.
local fade_in = with(folded { 0, 1, 1.3, 1, 2.2, 0 }, {
  butt = { y = { 0, -0.55, 1.7, 0.05, "OutCubic", 2.6, 0 } },
  halo = { scale = { 0, 0.2, 1.3, 0.2, 2.1, 1, "OutBack" }, rotation = { 0, 0, 1.3, -120, 2.4, 0, "OutCubic" } },
  glory = { scale = { 0, 0.01, 1.7, 0.01, 2.6, 1, "OutBack" } },
  mantle = { scale = { 0, 0.5, 1.3, 0.6, 2.2, 1.08, "OutCubic", 2.6, 1 } },
})
local fade_out = {
  butt = { y = { 0, 0, 0.5, -0.08, 1.7, 1.3, "InCubic" } }, head = { rotation = { 0, 0, 0.5, 8, 1.7, 10 } },
  glory = { scale = { 0, 1, 1.2, 1.8, "InQuad" } }, leftUpperArm = { rotation = { 0, 0, 0.6, 32, "OutCubic" } },
  rightUpperArm = { rotation = { 0, 0, 0.6, -26, "OutCubic" } },
  rightHand = { rotation = { 0, 0, 0.6, 26, "OutCubic" } }, mantle = { scaleX = { 0, 1, 0.6, 1.14, 1.7, 0.8 } },
  leftLeg = { rotation = { 0, 0, 1.7, -16 } }, rightLeg = { rotation = { 0, 0, 1.7, 14 } },
}

local moves = {
  head = { rotation = { 0, 0, 1, 5, 2, 0 } }, mantle = { scaleX = { 0, 1, 0.9, 1.12, 2, 1 }, lag = 0.1 },
  leftLeg = { rotation = { 0, 0, 1, -14, 2, 0 }, lag = 0.1 }, rightLeg = {
    rotation = { 0, 0, 1, 12, 2, 0 },
    lag = 0.15,
  },
  halo = { rotation = { 0, 0, 1, 24, 2, 0 } },
}
local summons = {
  butt = { y = { 0, 0, 0.4, -0.05, 0.8, 0.1, "OutBack", 1.8, 0 } },
  leftUpperArm = { rotation = { 0, 0, 0.4, -16, 0.8, 58, "OutCubic", 1.3, 54, 1.9, 0 } },
  leftLowerArm = { rotation = { 0, 0, 0.8, 22, "OutCubic", 1.3, 20, 1.9, 0 } },
  leftHand = { rotation = { 0, 0, 0.4, 20, 0.8, -30, "OutBack", 1.9, 0 }, scale = { 0, 1, 0.8, 1.2, 1.9, 1 } },
  rightUpperArm = { rotation = { 0, 0, 0.4, 8, 0.8, -20, "OutCubic", 1.9, 0 } },
  rightHand = { rotation = { 0, 0, 0.4, -8, 0.8, 20, "OutCubic", 1.9, 0 } },
  head = { rotation = { 0, 0, 0.8, 9, "OutCubic", 1.9, 0 } },
  halo = { rotation = { 0, 0, 0.4, -10, 1.3, 72, "InOutSine", 1.32, 0 }, scale = { 0, 1, 0.8, 1.16, 1.9, 1 } },
}
local explosion = with(folded { 0, 0, 0.9, 1, 1.85, 1.04, 2, -0.12, 2.6, -0.1, 3.2, 0 }, {
  butt = {
    y = { 0, 0, 1.85, -0.12, 2, 0.1, "OutCubic", 3.2, 0 },
    scale = { 0, 1, 1.85, 0.92, "InOutSine", 2, 1.25, "OutCubic", 2.6, 1.2, 3.2, 1 },
  },
  glory = { scale = { 0, 1, 1.85, 0.3, "InOutSine", 2, 2.2, "OutCubic", 3.2, 1 } },
  halo = { scale = { 0, 1, 1.85, 0.8, 2, 1.2, "OutBack", 3.2, 1 } },
  mantle = { scale = { 0, 1, 1.85, 0.8, 2, 1.25, "OutCubic", 3.2, 1 } },
})
local function reel(length, power)
  return { length = length, tracks = {
    butt = {
      rotation = { 0, 0, 0.15, power, "OutQuad", length * 0.6, power * 0.6, length, 0 },
      y = { 0, 0, 0.2, -0.1, "OutQuad", length, 0 },
    },
    body = { rotation = { 0, 0, 0.2, power, "OutQuad", length, 0 } },
    head = { rotation = { 0, 0, 0.22, -power * 2, "OutQuad", length * 0.7, power, length, 0 } },
    halo = {
      rotation = { 0, 0, 0.2, -30, "OutQuad", length, 0, "OutBack" },
      x = { 0, 0, 0.2, 0.1, "OutQuad", length, 0, "OutBack" },
    },
    leftUpperArm = { rotation = { 0, 0, 0.2, 40, "OutQuad", length * 0.7, -10, length, 0 } },
    rightUpperArm = { rotation = { 0, 0, 0.2, -36, "OutQuad", length * 0.7, 8, length, 0 } },
    leftLeg = { rotation = { 0, 0, 0.3, 24, length, 0 } }, rightLeg = { rotation = { 0, 0, 0.3, -20, length, 0 } },
  } }
end

local arrives = {
  length = 2.7,
  tracks = fade_in,
  events = { 0, call("FadeIn"), 0, call("Sound", "TimeMachineFadeInWind"), 1.4, call("Sound", "TheSaintWindMove") },
}
return {
  first = "FadeIn", parameters = {
    "FadeInAgain", "Fadeout", "Move", "SummonEnergyBalls", "Explosion", "Stagger", "LSStagger", IsHigher = false,
  },
  states = {
    FadeIn = { clip = arrives },
    Idle = { tag = "Idle", loop = true, clip = { length = 4, tracks = hovers } },
    Fadeout = { clip = { length = 1.7, tracks = fade_out, events = { 0.2, call("Sound", "TheSaintWindFadeOut") } } },
    Move = {
      clip = { length = 2, tracks = moves, events = { 0, call("MoveRandom"), 0, call("Sound", "TheSaintWindMove") } },
    },
    SummonEnergyBalls = {
      clip = {
        length = 1.9,
        tracks = summons,
        events = { 0.7, call("ShowEnergyBalls"), 0.5, call("Sound", "TheSaintWindMove") },
      },
    },
    Explosion = { clip = { length = 3.2, tracks = explosion, events = {
      0.5, call("Sound", "TheSaintExplosionHold"), 0.5, call("Focus", "ParticleSystem.Play", true),
      1.4, call("Warn", "body", { 0.15, 0.2 }), 1.98, call("Sound", "TheSaintExplosionRelease"),
      1.98, call("Burst", "ParticleSystem.Play", true), 2, call("Strike", "explosion"),
    } } },
    Stagger = { clip = reel(1.9, 7) }, LSStagger = { clip = reel(1.3, 5) },
  },
  transitions = {
    { on = "Fadeout", to = "Fadeout", blend = 0.15 },
    { on = "FadeInAgain", to = "FadeIn", blend = 0 },
    { from = "FadeIn", to = "Idle", blend = 0.3 },
    { from = "Fadeout", on = "FadeInAgain", to = "FadeIn", blend = 0 },
    { on = "Stagger", to = "Stagger", blend = 0.06 },
    { on = "LSStagger", to = "LSStagger", blend = 0.06 },
    { on = "Move", to = "Move", blend = 0.2 },
    { on = "SummonEnergyBalls", to = "SummonEnergyBalls", blend = 0.15 },
    { on = "Explosion", to = "Explosion", blend = 0.15 },
    { from = "Move", to = "Idle", blend = 0.3 },
    { from = "SummonEnergyBalls", to = "Idle", blend = 0.3 },
    { from = "Explosion", to = "Idle", blend = 0.3 },
    { from = "Stagger", to = "Idle", blend = 0.3 },
    { from = "LSStagger", to = "Idle", blend = 0.3 },
  },
}
