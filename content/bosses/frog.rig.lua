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

-- The mouth opens, and the tongue is there as often as `blows` says.
local function lick(blows, length)
  local last = blows[#blows]
  local wide, high, tip, eyes = { 0, 1, 0.9, 0.93 }, { 0, 1, 0.9, 1.09 }, { 0, 0.3, 0.98, 0.3 }, { 0, 1, 0.9, 0.6 }
  local function key(keys, time, value, ease)
    for _, word in ipairs { time, value, ease } do keys[#keys + 1] = word end
  end
  for _, at in ipairs(blows) do
    key(wide, at, 1.07, "OutCubic")
    key(high, at, 0.93, "OutCubic")
    key(tip, at, 4.2, "InQuad")
    key(tip, at + 0.12, 3.9)
    key(tip, at + 0.3, 0.4, "InQuad")
    key(wide, at + 0.3, 0.98)
    key(high, at + 0.3, 1.04)
  end
  key(wide, length, 1)
  key(high, length, 1)
  key(eyes, last, 1.1)
  key(eyes, length, 1)
  return {
    Body = { scaleX = wide, scaleY = high, rotation = { 0, 0, 0.9, 2.5, 1.1, -1, length, 0 } },
    PuffUp = { scale = { 0, 1, 0.9, 1.3, 1, 0.9, length, 1 } },
    mawSkin = { active = { 0, false, 0.92, true, last + 0.45, false } },
    maw = { scaleY = { 0, 0.1, 0.92, 0.1, 1.02, 1, last + 0.3, 1, last + 0.45, 0.1 } },
    tongueSkin = { active = { 0, false, 0.98, true, last + 0.34, false } },
    tongue = { scale = tip },
    leftHand = { rotation = { 0, 0, 0.9, -6, 1.1, 4, length, 0 } },
    rightHand = { rotation = { 0, 0, 0.9, 6, 1.1, -4, length, 0 } },
    leftEye = { scaleY = eyes }, rightEye = { scaleY = eyes },
  }
end
local function lickClip(blows, length)
  local events = { 0.2, call("Sound", "frogSwarmFirstPart"), 0.5, call("Warn", "Body", { 0, 0.75 }) }
  for _, at in ipairs(blows) do
    events[#events + 1] = { at - 0.1, call("Sound", "frogLick"), at, call("Strike", "lick") }
  end
  return { length = length, tracks = sway(lick(blows, length), length, 5), events = events }
end

-- Up, out of the picture, and down again at each of these times. His shadow says where, and how soon.
local function leapClip(landings)
  local length = landings[#landings] + 0.85
  local y, high, wide, legs, shadow = { 0, 0 }, { 0, 1 }, { 0, 1 }, { 0, 1 }, { 0, 1 }
  local chest, tilt = { 0, 0 }, { 0, 0 }
  local events = { 0.1, call("Sound", "frogScream") }
  local function key(keys, time, value, ease)
    for _, word in ipairs { time, value, ease } do keys[#keys + 1] = word end
  end
  local function event(time, what)
    events[#events + 1] = time
    events[#events + 1] = what
  end
  local off = 0.62
  for _, down in ipairs(landings) do
    key(y, off - 0.12, -0.06)
    key(y, off + 0.38, 5.4, "OutQuad")
    key(y, down - 0.35, 5.4)
    key(y, down, 0, "InQuad")
    key(high, off - 0.12, 0.74)
    key(high, off + 0.04, 1.26)
    key(high, down, 1.15)
    key(high, down + 0.1, 0.68)
    key(wide, off - 0.12, 1.1)
    key(wide, off + 0.04, 0.9)
    key(wide, down, 0.94)
    key(wide, down + 0.1, 1.14)
    key(legs, off + 0.04, 1.3)
    key(legs, down, 1.3)
    key(legs, down + 0.05, 1)
    key(shadow, off, 1)
    key(shadow, off + 0.4, 0.3)
    key(shadow, down - 0.6, 0.34)
    key(shadow, down, 1.05, "InQuad")
    key(chest, off + 0.04, 0)
    key(chest, off + 0.18, 0.22, "OutQuad")
    key(chest, off + 0.33, 0, "InQuad")
    key(tilt, off + 0.04, 0)
    key(tilt, off + 0.18, 6)
    key(tilt, off + 0.33, 0)
    event(off - 0.07, call("Sound", "frogJump"))
    event(off, call("Dust", "ParticleSystem.Play", true))
    event(down - 0.6, call("Warn", "Shadow", { 0, 1.4 }))
    event(down, call("Strike", "stomp"))
    event(down, call("Sound", "earthquake"))
    event(down, call("Dust", "ParticleSystem.Play", true))
    event(down, call("ShakeGround"))
    off = down + 0.35
  end
  for _, keys in ipairs { high, wide, shadow } do key(keys, length, 1) end
  return { length = length, events = events, tracks = sway({
    Body = { y = y, scaleY = high, scaleX = wide },
    leftLeg = { scaleY = legs }, rightLeg = { scaleY = legs },
    Shadow = { scale = shadow }, Chest = { y = chest, rotation = tilt },
  }, length, 4) }
end

-- All lamps are out. He looks for them, first with one eye, then with the other.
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

-- Left, right, and then all of him.
local function stomp(down)
  local step = down / 1.4
  return {
    Body = {
      rotation = { 0, 0, 0.25 * step, 4, 0.42 * step, 0, "InQuad", 0.6 * step, -4, 0.77 * step, 0, "InQuad" },
      y = { 0, 0, 0.95 * step, -0.05, 1.2 * step, 0.62, "OutQuad", down, 0, "InQuad", down + 0.7, 0 },
      scaleY = {
        0, 1, 0.95 * step, 0.84, 1.15 * step, 1.16, down - 0.02, 1.08, down + 0.07, 0.78,
        down + 0.35, 1.04, "OutBack", down + 0.7, 1,
      },
    },
    leftLeg = {
      y = { 0, 0, 0.25 * step, 0.14, 0.42 * step, 0, "InQuad" }, scaleY = { 0, 1, 1.15 * step, 1.25, down, 1 },
    },
    rightLeg = {
      y = { 0, 0, 0.42 * step, 0, 0.6 * step, 0.14, 0.77 * step, 0, "InQuad" },
      scaleY = { 0, 1, 1.15 * step, 1.25, down, 1 },
    },
    leftHand = { rotation = { 0, 0, 1.1 * step, -18, down, 0, "InQuad" } },
    rightHand = { rotation = { 0, 0, 1.1 * step, 18, down, 0, "InQuad" } },
  }
end
local function stompClip(down)
  local step = down / 1.4
  return { length = down + 0.7, tracks = sway(stomp(down), down + 0.7, 6), events = {
    0.42 * step, call("Sound", "frogLeftLeg"), 0.77 * step, call("Sound", "frogRightLeg"),
    down - 0.6, call("Warn", "Body", { 0, 1 }), 0.95 * step, call("Sound", "frogJump"), down, call("Strike", "stomp"),
    down, call("Sound", "earthquake"), down, call("Dust", "ParticleSystem.Play", true), down, call("ShakeGround"),
  } }
end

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
    "WakeUp", "Lick", "Stomp", "Swarm", "Leap", "LeapTwice", "LickThrice", "Bare", "Stagger", "LSStagger",
    IsBare = false,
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
    Lick = { clip = lickClip({ 1.1 }, 1.9) }, LickThrice = { clip = lickClip({ 1.1, 1.6, 2.1 }, 3) },
    Leap = { clip = leapClip { 2.45 } }, LeapTwice = { clip = leapClip { 2.3, 4.2 } },
    Bare = { clip = { length = 2.2, tracks = bare, events = { 1.9, call("Sound", "frogScream") } } },
    Stomp = { clip = stompClip(1.4) }, StompBare = { clip = stompClip(1.1) },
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
    -- What he does about each lamp waits until he has finished what he is at.
    { from = "Idle", on = "Bare", to = "Bare", blend = 0.1 }, { from = "Bare", to = "Idle", blend = 0.2 },
    { from = "Idle", on = "Leap", to = "Leap", blend = 0.1 }, { from = "Leap", to = "Idle", blend = 0.2 },
    { from = "Idle", on = "LeapTwice", to = "LeapTwice", blend = 0.1 },
    { from = "LeapTwice", to = "Idle", blend = 0.2 },
    { from = "Idle", on = "LickThrice", to = "LickThrice", blend = 0.1 },
    { from = "LickThrice", to = "Idle", blend = 0.2 },
    { on = "Stagger", to = "Stagger", blend = 0.06 }, { on = "LSStagger", to = "LSStagger", blend = 0.06 },
    { on = { "Stomp", "IsBare" }, to = "StompBare", blend = 0.1 },
    { on = "Lick", to = "Lick", blend = 0.1 }, { on = "Stomp", to = "Stomp", blend = 0.1 }, {
      on = "Swarm", to = "Swarm", blend = 0.1,
    },
    { from = "Lick", to = "Idle", blend = 0.2 }, { from = "Stomp", to = "Idle", blend = 0.2 }, {
      from = "StompBare", to = "Idle", blend = 0.2,
    },
    { from = "Swarm", to = "Idle", blend = 0.2 }, { from = "Stagger", to = "Idle", blend = 0.25 }, {
      from = "LSStagger", to = "Idle", blend = 0.25,
    },
  },
}
