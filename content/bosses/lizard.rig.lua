-- The lizard: he yawns, scratches himself at last, and casts with both hands. His right arm is folded when it rests.
-- Up and outwards is positive for both arms.
local function with(tracks, more)
  for name, track in pairs(more) do tracks[name] = track end
  return tracks
end
local function neg(keys)
  local all, is_value = {}, false
  for i, key in ipairs(keys) do
    all[i] = is_value and -key or key
    is_value = type(key) == "number" and not is_value
  end
  return all
end
-- Repeats a movement from `from` to `to`: pairs of share and value.
local function again(rest, from, to, period, motion, back)
  local keys = { 0, rest, from, motion[2] }
  local time = from
  while time + period <= to + 0.01 do
    for i = 3, #motion, 2 do
      keys[#keys + 1] = time + motion[i] * period
      keys[#keys + 1] = motion[i + 1]
    end
    time = time + period
  end
  keys[#keys + 1], keys[#keys + 2] = back, rest
  return keys
end

local closed = 40  -- the jaw rests open
local idle = {
  body = { scaleY = { 0, 1, 2.4, 1.02, 4.8, 1 } },
  neck = { rotation = { 0, -2, 2.2, 2, 3, -3, 3.6, -5, 4.8, -2 } },
  head = { rotation = { 0, -14, 2, -12, 3, 4, 3.6, 6, 4.8, -14 } },
  jaw = { rotation = { 0, closed, 2, closed, 3, -4, 3.7, -6, 4.5, closed, 4.8, closed } },
  tail = { rotation = { 0, -3, 2.4, 4, 4.8, -3 } },
  chain = { rotation = { 0, -2, 2.4, 3, 4.8, -2 }, lag = 0.3 },
  handLeft = { rotation = { 0, 0, 2.4, 7, 4.8, 0 } }, handRight = { rotation = { 0, 0, 2.4, -6, 4.8, 0 }, lag = 0.2 },
}

-- He stretches, yawns, and scratches where the other face itched.
local arrive = {
  neck = { rotation = { 0, -16, 0.8, 6, "OutSine", 1.5, 8, 2, -4, 3.2, -2 } },
  head = { rotation = { 0, -30, 0.8, 16, "OutSine", 1.5, 18, 2, -10, 3.2, -14 } },
  jaw = { rotation = { 0, closed, 0.4, closed, 0.9, -12, 1.5, -14, 1.9, closed, 3.2, closed } },
  tail = { rotation = { 0, -20, 1.2, 8, 1.6, -6, 2, 8, 2.4, -4, 3.2, -3 } },
  upperArmRight = { rotation = { 0, 0, 1.6, 0, 1.9, 10, 3, 10, 3.2, 0 } },
  armRight = { rotation = again(0, 1.9, 2.9, 0.16, { 0, 20, 0.5, 42, 1, 20 }, 3.2) },
  handRight = { rotation = again(0, 1.9, 2.9, 0.16, { 0, -10, 0.5, 30, 1, -10 }, 3.2) },
}

-- Both hands up, for as long as a spell lasts: each is moved by its own beat, as a conductor does.
local function casting(length, period, power)
  local to = length - 0.7
  return {
    body = { scaleY = { 0, 1, 0.5, 1.04, to, 1.04, length, 1 } },
    neck = { rotation = { 0, 0, 0.5, 5, to, 5, length, 0 } },
    head = { rotation = again(-14, 0.6, to, period * 2, { 0, -8, 0.5, -2, 1, -8 }, length) },
    jaw = { rotation = { 0, closed, 0.4, 10, to, 10, length, closed } },
    tail = { rotation = again(0, 0.6, to, period * 2, { 0, -4, 0.5, 7, 1, -4 }, length) },
    upperArmLeft = { rotation = again(0, 0.6, to, period, { 0, 62, 0.5, 62 + power, 1, 62 }, length) },
    armLeft = { rotation = again(0, 0.6, to, period, { 0, 26, 0.5, 26 - power, 1, 26 }, length) },
    handLeft = { rotation = again(0, 0.6, to, period, { 0, 70, 0.5, 40, 1, 70 }, length) },
    upperArmRight = { rotation = neg(again(0, 0.7, to, period, { 0, 50 + power, 0.5, 50, 1, 50 + power }, length)) },
    armRight = { rotation = neg(again(0, 0.7, to, period, { 0, 150, 0.5, 150 + power, 1, 150 }, length)) },
    handRight = { rotation = neg(again(0, 0.7, to, period, { 0, 10, 0.5, -20, 1, 10 }, length)) },
  }
end
local items, houses = casting(10.4, 1, 10), casting(10.8, 0.75, 22)

-- He looks at you over both burning hands, like somebody who lights a pipe.
local fire = {
  neck = { rotation = { 0, 0, 0.6, -9, 1.5, -12, 1.6, 8, "OutQuad", 2.1, 6, 2.6, 0 } },
  head = { rotation = { 0, -14, 0.6, -30, 1.5, -32, 1.6, 4, "OutQuad", 2.1, 2, 2.6, -14 } },
  jaw = { rotation = { 0, closed, 1.5, closed, 1.6, -10, "OutQuad", 2.1, -6, 2.6, closed } },
  upperArmLeft = { rotation = { 0, 0, 0.5, 24, 1.45, 30, 1.6, 66, "OutQuad", 2.1, 60, 2.6, 0 } },
  armLeft = { rotation = { 0, 0, 0.5, 58, 1.45, 62, 1.6, 0, "OutQuad", 2.1, 4, 2.6, 0 } },
  handLeft = { rotation = { 0, 0, 0.5, 60, 1.45, 66, 1.6, 90, "OutQuad", 2.6, 0 } },
  upperArmRight = { rotation = { 0, 0, 0.5, -24, 1.45, -30, 1.6, -66, "OutQuad", 2.1, -60, 2.6, 0 } },
  armRight = { rotation = { 0, 0, 0.5, 30, 1.45, 34, 1.6, -120, "OutQuad", 2.1, -110, 2.6, 0 } },
  tail = { rotation = { 0, 0, 1.45, -12, 1.6, 14, "OutQuad", 2.6, 0 } },
}

local function reel(length, power)
  return { length = length, tracks = {
    neck = { rotation = { 0, 0, 0.15, power * 2, "OutQuad", length * 0.6, power, length, 0 } },
    head = { rotation = { 0, -14, 0.2, power * 2.5, "OutQuad", length * 0.6, -power * 2, length, -14 } },
    jaw = { rotation = { 0, closed, 0.15, 0, length * 0.7, 20, length, closed } },
    upperArmLeft = { rotation = { 0, 0, 0.2, 40, "OutQuad", length * 0.7, 10, length, 0 } },
    upperArmRight = { rotation = { 0, 0, 0.2, -30, "OutQuad", length * 0.7, -8, length, 0 } },
    tail = { rotation = { 0, 0, 0.2, -20, "OutQuad", length, 0 } },
    chain = { rotation = { 0, 0, 0.2, 16, 0.5, -12, 0.8, 8, length, 0 } },
  } }
end
-- He laughs without a sound, and sits there as before: the one with whom the talk goes on takes his place unseen.
local stop = {
  body = { y = again(0, 0.2, 1, 0.2, { 0, 0, 0.5, 0.03, 1, 0 }, 1.2) },
  neck = { rotation = { 0, 0, 0.3, 10, "OutCubic", 1, 10, 1.35, 0 } },
  head = { rotation = { 0, -14, 0.3, 20, "OutCubic", 1, 20, 1.35, 0 } },
  jaw = { rotation = again(0, 0.3, 1, 0.2, { 0, -10, 0.5, 4, 1, -10 }, 1.35) },
  upperArmLeft = { rotation = { 0, 0, 0.3, 12, 1, 12, 1.35, 0 } },
}

return {
  first = "Arrive", parameters = { "SpecialAttack1", "SpecialAttack2", "SpecialAttack3", "Stagger", "LSStagger",
    "Stop" },
  states = {
    Arrive = { clip = { length = 3.2, tracks = arrive,
      events = { 0.7, call("Sound", "BigBell"), 1.9, call("Say", "LizardItches") } } },
    Idle = { tag = "Idle", loop = true, clip = { length = 4.8, tracks = idle } },
    SpecialAttack1 = { clip = { length = 10.4, tracks = items,
      events = { 0.6, call("SummonPortals"), 1.2, call("SayOnce", "LizardThings") } } },
    SpecialAttack2 = { clip = { length = 10.8, tracks = houses, events = {
      0.1, call("ShowBuildPortal"), 0.6, call("SummonBuilding"), 0.8, call("SayOnce", "LizardMonuments"),
      10.2, call("StopBuildingPortal"),
    } } },
    SpecialAttack3 = {
      clip = { length = 2.6, tracks = fire, events = {
        0.3, call("ShowExplosionHands"), 1, call("Warn", "head", { 0, 0 }), 1.6, call("SummonExplosion"),
        1.8, call("HideExplosionHands"),
      } },
    },
    Stagger = { clip = reel(1.9, 9) }, LSStagger = { clip = reel(1.3, 6) },
    Stop = { clip = { length = 1.4, tracks = stop } },
  },
  transitions = {
    { on = "Stop", to = "Stop", blend = 0.15 },
    { on = "Stagger", to = "Stagger", blend = 0.06 }, { on = "LSStagger", to = "LSStagger", blend = 0.06 },
    { on = "SpecialAttack1", to = "SpecialAttack1", blend = 0.1 },
    { on = "SpecialAttack2", to = "SpecialAttack2", blend = 0.1 },
    { on = "SpecialAttack3", to = "SpecialAttack3", blend = 0.1 },
    { from = "Arrive", to = "Idle", blend = 0.2 }, { from = "SpecialAttack1", to = "Idle", blend = 0.2 },
    { from = "SpecialAttack2", to = "Idle", blend = 0.2 }, { from = "SpecialAttack3", to = "Idle", blend = 0.2 },
    { from = "Stagger", to = "Idle", blend = 0.25 }, { from = "LSStagger", to = "Idle", blend = 0.25 },
  },
}
