-- How a hill wakes up, breathes, licks, stamps, and lets out what it has eaten.
local lamps = { "leftMR", "midLeftMR", "midRightMR", "rightMR" }
-- His lamps swing after whatever he does, each in its own time.
local function sway(tracks, length, power)
  for i, name in ipairs(lamps) do
    tracks[name] = { rotation = { 0, -power, length / 2, power, length, -power }, lag = i * 0.13 }
  end
  return tracks
end

local breath = {
  Body = { scaleY = { 0, 1, 1.3, 1.025, 2.8, 1 }, scaleX = { 0, 1, 1.3, 0.99, 2.8, 1 } },
  PuffUp = { scaleY = { 0, 1, 0.5, 1.3, 1, 1, 1.5, 1.25, 2, 1, 2.8, 1 } },
  leftEye = { rotation = { 0, 0, 0.6, 0, 0.7, 34, 1.9, 34, 2, 0 }, scaleY = { 0, 1, 2.4, 1, 2.47, 0.1, 2.58, 1 } },
  rightEye = { rotation = { 0, 0, 1.1, 0, 1.2, -40, 2.1, -40, 2.2, 0 }, scaleY = { 0, 1, 2.5, 1, 2.57, 0.1, 2.68, 1 } },
  leftHand = { rotation = { 0, 0, 1.4, 2, 2.8, 0 } },
}

local asleep = {
  Body = { scaleY = { 0, 1, 1.3, 1.04, 3, 1 }, scaleX = { 0, 1, 1.3, 0.985, 3, 1 } },
  leftLidSkin = { active = true }, rightLidSkin = { active = true },
}
-- First one eye, then the other, and never at the same thing.
local wake = {
  leftLidSkin = { active = { 0, true, 0.35, false } }, rightLidSkin = { active = { 0, true, 0.95, false } },
  leftEye = {
    scaleY = { 0, 1, 0.34, 1, 0.36, 0.15, 0.55, 1, "OutBack" },
    rotation = { 0, 0, 0.6, 40, 0.9, -30, 1.3, 30, 2, 0 },
  },
  rightEye = {
    scaleY = { 0, 1, 0.94, 1, 0.96, 0.15, 1.15, 1, "OutBack" },
    rotation = { 0, 0, 1.2, -50, 1.5, 40, 2, 0 },
  },
  Body = { scaleY = { 0, 1, 1.1, 0.97, 1.4, 1.1, "OutBack", 1.8, 1.08, 2.1, 1 } },
  PuffUp = { scaleY = { 0, 1, 1.2, 1, 1.4, 1.6, 1.8, 1.5, 2.1, 1 } },
}

-- The mouth opens, and the tongue is there.
local lick = {
  Body = {
    scaleX = { 0, 1, 0.9, 0.93, 1.1, 1.07, "OutCubic", 1.4, 0.98, 1.9, 1 },
    scaleY = { 0, 1, 0.9, 1.09, 1.1, 0.93, "OutCubic", 1.4, 1.04, 1.9, 1 },
    rotation = { 0, 0, 0.9, 2.5, 1.1, -1, 1.9, 0 },
  },
  PuffUp = { scale = { 0, 1, 0.9, 1.3, 1, 0.9, 1.9, 1 } },
  mawSkin = { active = { 0, false, 0.92, true, 1.55, false } },
  maw = { scaleY = { 0, 0.1, 0.92, 0.1, 1.02, 1, 1.4, 1, 1.55, 0.1 } },
  tongueSkin = { active = { 0, false, 0.98, true, 1.44, false } },
  tongue = { scale = { 0, 0.3, 0.98, 0.3, 1.1, 4.2, "InQuad", 1.22, 3.9, 1.4, 0.4, "InQuad" } },
  leftHand = { rotation = { 0, 0, 0.9, -6, 1.1, 4, 1.9, 0 } },
  rightHand = { rotation = { 0, 0, 0.9, 6, 1.1, -4, 1.9, 0 } },
  leftEye = { scaleY = { 0, 1, 0.9, 0.6, 1.1, 1.1, 1.9, 1 } },
  rightEye = { scaleY = { 0, 1, 0.9, 0.6, 1.1, 1.1, 1.9, 1 } },
}

-- Left, right, and then all of him.
local stomp = {
  Body = {
    rotation = { 0, 0, 0.25, 4, 0.42, 0, "InQuad", 0.6, -4, 0.77, 0, "InQuad" },
    y = { 0, 0, 0.95, -0.05, 1.2, 0.62, "OutQuad", 1.4, 0, "InQuad", 2.1, 0 },
    scaleY = { 0, 1, 0.95, 0.84, 1.15, 1.16, 1.38, 1.08, 1.47, 0.78, 1.75, 1.04, "OutBack", 2.1, 1 },
  },
  leftLeg = { y = { 0, 0, 0.25, 0.14, 0.42, 0, "InQuad" }, scaleY = { 0, 1, 1.15, 1.25, 1.4, 1 } },
  rightLeg = { y = { 0, 0, 0.42, 0, 0.6, 0.14, 0.77, 0, "InQuad" }, scaleY = { 0, 1, 1.15, 1.25, 1.4, 1 } },
  leftHand = { rotation = { 0, 0, 1.1, -18, 1.4, 0, "InQuad" } },
  rightHand = { rotation = { 0, 0, 1.1, 18, 1.4, 0, "InQuad" } },
}
-- When he is furious he leaves the picture first. His shadow says where he comes down, and how soon.
local stomp_from_above = {
  Body = {
    y = { 0, 0, 0.5, -0.06, 1, 5.4, "OutQuad", 2.1, 5.4, 2.45, 0, "InQuad" },
    scaleX = { 0, 1, 0.5, 1.1, 0.66, 0.9, 2.45, 0.94, 2.55, 1.14, 3.3, 1 },
    scaleY = { 0, 1, 0.5, 0.74, 0.66, 1.26, 2.45, 1.15, 2.55, 0.68, 3.3, 1 },
  },
  leftLeg = { scaleY = { 0, 1, 0.66, 1.3, 2.45, 1.3, 2.5, 1 } },
  rightLeg = { scaleY = { 0, 1, 0.66, 1.3, 2.45, 1.3, 2.5, 1 } },
  Shadow = { scale = { 0, 1, 0.62, 1, 1.02, 0.3, 1.85, 0.34, 2.45, 1.05, "InQuad", 3.3, 1 } },
  Chest = {
    y = { 0, 0, 0.66, 0, 0.8, 0.22, "OutQuad", 0.95, 0, "InQuad" }, rotation = { 0, 0, 0.66, 0, 0.8, 6, 0.95, 0 },
  },
}
local lands = {
  call("Strike", "stomp"), call("Sound", "earthquake"), call("Dust", "ParticleSystem.Play", true), call("ShakeGround"),
}

-- All lamps are out. While he rests he looks for them, first with one eye, then with the other.
local bare = {
  leftEye = {
    rotation = { 0, 0, 0.4, 90, 0.8, 90, 1.1, 0, 1.6, -60, 2.2, 0 },
    scaleY = { 0, 1, 1.3, 1, 1.37, 0.1, 1.46, 1, 1.55, 0.1, 1.64, 1 },
  },
  rightEye = {
    rotation = { 0, 0, 0.6, -90, 1, -90, 1.3, 0, 1.7, 60, 2.2, 0 }, scaleY = { 0, 1, 1.4, 1, 1.47, 0.1, 1.56, 1 },
  },
  Body = {
    rotation = { 0, 0, 0.5, 4, 0.9, 4, 1.2, -4, 1.6, -4, 2.2, 0 },
    scaleY = { 0, 1, 0.5, 1.06, 1.7, 1.04, 2, 0.9, 2.2, 1 },
  },
}

-- They leave his throat in rings that grow wider, and sting in any case: a blow at him doesn't call them back.
local function spiral(from, to)
  local x, y = { 0, 0, from, 0 }, { 0, 0, from, 0 }
  for i = 1, 30 do
    local time, angle, reach = from + (to - from) * i / 30, i * 0.9, 0.12 + i * 0.05
    for keys, value in pairs { [x] = math.sin(angle) * reach * 1.4, [y] = math.cos(angle) * reach * 0.8 } do
      keys[#keys + 1], keys[#keys + 2], keys[#keys + 3] = time, value, "Linear"
    end
  end
  return { x = x, y = y }
end
local swarm = {
  PuffUpFullSkin = { active = { 0, false, 0.15, true, 4.3, false } },
  PuffUpFull = { scale = { 0, 0.4, 0.15, 0.4, 1, 1.12, 1.1, 0.95, 1.3, 1.05, 4, 0.5, 4.3, 0.4 } },
  Body = {
    scaleX = { 0, 1, 1, 1.05, 1.12, 0.95, 1.5, 1, 4.6, 1 },
    scaleY = { 0, 1, 1, 1.06, 1.12, 0.96, 1.5, 1, 4.6, 1 },
    rotation = { 0, 0, 1, 1.5, 4.6, 0 },
  },
  leftEye = { rotation = { 0, 0, 1, 60, 2, 200, 3, 320, 4, 360 } }, rightEye = {
    rotation = { 0, 0, 1, -60, 2, -200, 3, -320, 4, -360 },
  },
  Swarm = spiral(1, 4.3),
}

local function reel(length, power)
  return { length = length, tracks = sway({
    Body = {
      rotation = { 0, 0, 0.15, power, "OutQuad", 0.5, -power * 0.7, length * 0.7, power * 0.4, length, 0 },
      scaleY = { 0, 1, 0.15, 0.88, length, 1 },
    },
    leftEye = { rotation = { 0, 0, length, 720, "OutQuad" } }, rightEye = {
      rotation = { 0, 0, length, -720, "OutQuad" },
    },
    PuffUp = { scale = { 0, 1, 0.2, 0.8, length, 1 } },
  }, length, 14), events = { 0, call("DisableSwarm") } }
end

return {
  first = "Asleep",
  parameters = {
    "WakeUp", "Lick", "Stomp", "Swarm", "Bare", "Stagger", "LSStagger", IsFurious = false,
  },
  states = {
    Asleep = { clip = { length = 3, tracks = sway(asleep, 3, 2) } },
    WakeUp = {
      clip = {
        length = 2.1,
        tracks = sway(wake, 2.1, 3),
        events = { 1.35, call("Sound", "frogScream"), 1.4, call("ShakeGround"), 2.05, call("StartBattle") },
      },
    },
    Idle = { tag = "Idle", loop = true, clip = { length = 2.8, tracks = sway(breath, 2.8, 2.5) } },
    Lick = { clip = { length = 1.9, tracks = sway(lick, 1.9, 5), events = {
      0.2, call("Sound", "frogSwarmFirstPart"), 0.5, call("Warn", "Body", { 0, 0.75 }),
      1, call("Sound", "frogLick"), 1.1, call("Strike", "lick"),
    } } },
    Bare = { tag = "Idle", clip = { length = 2.2, tracks = bare, events = { 1.9, call("Sound", "frogScream") } } },
    Stomp = { clip = { length = 2.1, tracks = sway(stomp, 2.1, 6), events = {
      0.42, call("Sound", "frogLeftLeg"), 0.77, call("Sound", "frogRightLeg"),
      0.8, call("Warn", "Body", { 0, 1 }), 0.95, call("Sound", "frogJump"), 1.4, lands,
    } } },
    StompFromAbove = { clip = { length = 3.3, tracks = sway(stomp_from_above, 3.3, 4), events = {
      0.1, call("Sound", "frogScream"), 0.55, call("Sound", "frogJump"),
      0.62, call("Dust", "ParticleSystem.Play", true), 1.85, call("Warn", "Shadow", { 0, 1.4 }), 2.45, lands,
      2.5, call("Animator.SetBool", "IsFurious", false),
    } } },
    Swarm = { clip = { length = 4.6, tracks = sway(swarm, 4.6, 3), events = {
      0.2, call("Sound", "frogSwarmFirstPart"), 1, call("Sound", "frogSwarm"), 1, call("EnableSwarm"),
      1, call("Rain", "swarm", 16, 0.2, 1.2), 1.6, call("Warn", "Body", { 0, 0.5 }), 4.2, call("DisableSwarm"),
    } } },
    Stagger = { clip = reel(2, 5) }, LSStagger = { clip = reel(1.4, 4) },
  },
  transitions = {
    { on = "WakeUp", to = "WakeUp", blend = 0.1 }, {
      from = "Asleep", to = "WakeUp", blend = 0.1,
    }, { from = "WakeUp", to = "Idle", blend = 0.2 },
    { from = "Idle", on = "Bare", to = "Bare", blend = 0.1 }, { from = "Bare", to = "Idle", blend = 0.2 },
    { on = "Stagger", to = "Stagger", blend = 0.06 }, { on = "LSStagger", to = "LSStagger", blend = 0.06 },
    { on = { "Stomp", "IsFurious" }, to = "StompFromAbove", blend = 0.1 },
    { on = "Lick", to = "Lick", blend = 0.1 }, { on = "Stomp", to = "Stomp", blend = 0.1 }, {
      on = "Swarm", to = "Swarm", blend = 0.1,
    },
    { from = "Lick", to = "Idle", blend = 0.2 }, { from = "Stomp", to = "Idle", blend = 0.2 }, {
      from = "StompFromAbove", to = "Idle", blend = 0.2,
    },
    { from = "Swarm", to = "Idle", blend = 0.2 }, { from = "Stagger", to = "Idle", blend = 0.25 }, {
      from = "LSStagger", to = "Idle", blend = 0.25,
    },
  },
}
