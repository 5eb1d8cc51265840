-- How the faceless ghost speaks: his right hand counts and knocks, his left hand swears, and both can hide.
-- Where a hand goes is measured from where it rests; a finger that is folded away lies behind the palm.
local folded, out = 0.14, 1

-- All fingers of a hand alike, the thumb a little less.
local function fingers(tracks, side, keys)
  for i = 1, 5 do tracks[side .. "Finger" .. i] = { scaleY = keys } end
  return tracks
end

local idle = {
  body = { y = { 0, 0, 1.7, 0.06, 3.4, 0 }, rotation = { 0, 1, 1.7, -1, 3.4, 1 } },
  head = { rotation = { 0, 3, 1.2, -3, 2.2, -5, 3.4, 3 } },
  rightHand = { y = { 0, 0, 1.7, 0.16, 3.4, 0 }, rotation = { 0, 4, 1.7, -5, 3.4, 4 }, lag = 0.4 },
  leftHand = { y = { 0, 0.1, 1.7, -0.08, 3.4, 0.1 }, rotation = { 0, -4, 1.7, 5, 3.4, -4 }, lag = 0.2 },
}
for i = 1, 5 do
  idle["rightFinger" .. i] = { rotation = { 0, -3, 1.7, 5, 3.4, -3 }, lag = i * 0.12 }
  idle["leftFinger" .. i] = { rotation = { 0, 3, 1.7, -5, 3.4, 3 }, lag = i * 0.12 }
end

-- Two hands open a wall that wasn't there, and somebody steps out between them.
local arrive = {
  rightHand = { x = { 0, 0.95, 0.45, 0.95, 0.95, -0.15, "OutCubic", 1.3, 0 }, y = { 0, 0.5, 0.45, 0.5, 1.3, 0 } },
  leftHand = { x = { 0, -0.95, 0.45, -0.95, 0.95, 0.15, "OutCubic", 1.3, 0 }, y = { 0, 0.3, 0.45, 0.3, 1.3, 0 } },
  bodySkin = { scaleX = { 0, 0.1, 0.45, 0.1, 1, 1 } },
  head = { scaleX = { 0, 0.1, 0.45, 0.1, 1, 1 } },
  sleeveLeft = { scaleX = { 0, 0.1, 0.45, 0.1, 1, 1 } },
  sleeveRight = { scaleX = { 0, 0.1, 0.45, 0.1, 1, 1 } },
}

-- One, two, three, four; then as many knocks, and the fist.
local blows, last = { 1.1, 1.42, 1.74, 2.06 }, 2.62
local knock = {
  body = { rotation = { 0, 0, 0.5, 5, 1, 6, 2.7, -4, 3.3, 0 } },
  head = { rotation = { 0, 0, 0.5, -8, 1, -8, 2.62, 10, 3.3, 0 } },
  rightHand = {
    x = { 0, 0, 0.25, 0.1, 0.95, 0.15, 1.1, 0.75, 2.2, 0.8, 2.5, 0.5, 2.62, 0.95, "InQuad", 3, 0.9, 3.4, 0 },
    y = { 0, 0, 0.25, 0.5, 0.95, 0.6, 1.1, 0.2, 2.2, 0.2, 2.5, 0.75, 2.62, 0, "InQuad", 3, 0, 3.4, 0 },
    rotation = { 0, 0, 0.25, -14, 2.2, -14, 2.5, 14, 2.62, -20, "InQuad", 3, -16, 3.4, 0 },
    scale = { 0, 1, 0.25, 1.1, 0.98, 1.1 },
  },
}
for _, time in ipairs(blows) do
  local size = knock.rightHand.scale
  for _, key in ipairs { time, 1.75, "InQuad", time + 0.14, 1.35 } do size[#size + 1] = key end
end
for _, key in ipairs { 2.5, 1.25, last, 2.5,
  "InQuad", 3, 2.35, 3.4, 1 } do knock.rightHand.scale[#knock.rightHand.scale + 1] = key
end
for i = 1, 4 do
  local at = 0.15 + i * 0.15
  knock["rightFinger" .. i] = { scaleY = { 0, out, 0.12, folded, at, folded, at + 0.1, out, 0.95, out, 1.05, folded, 3,
    folded, 3.4, out } }
end
knock.rightFinger5 = { rotation = { 0, 0, 0.2, 50, 3, 50, 3.4, 0 } }

-- Raised as if to swear; then it comes down flat.
local oath = fingers({
  body = { rotation = { 0, 0, 0.5, -6, 1.15, -8, 1.3, 5, 1.9, 0 } },
  head = { rotation = { 0, 0, 0.5, -10, 1.15, -12, 1.3, 6, 2.3, 0 } },
  leftHand = {
    x = { 0, 0, 0.5, 0.1, 1.15, 0.16, 1.3, -0.9, "InQuad", 1.8, -0.85, 2.3, 0 },
    y = { 0, 0, 0.5, 0.75, "OutCubic", 1.15, 0.85, 1.3, 0.05, "InQuad", 1.8, 0, 2.3, 0 },
    rotation = { 0, 0, 0.5, 16, 1.15, 10, 1.3, 26, "InQuad", 1.8, 24, 2.3, 0 },
    scale = { 0, 1, 0.5, 1.12, 1.15, 1.08, 1.3, 2.6, "InQuad", 1.8, 2.5, 2.3, 1 },
  },
}, "left", { 0, out, 0.5, 1.08, 2.3, out })

-- Whoever has no hands left hides behind his sleeves.
local hide = {
  body = { y = { 0, 0, 0.4, -0.1, 2.4, -0.1, 2.8, 0 }, scale = { 0, 1, 0.4, 0.95, 2.4, 0.95, 2.8, 1 } },
  head = { rotation = { 0, 0, 0.4, -12, 2.4, -12, 2.8, 0 } },
  rightHand = { x = { 0, 0, 0.4, 0.84, 2.4, 0.84, 2.8, 0 }, y = { 0, 0, 0.4, 0.95, 2.4, 0.95, 2.8, 0 },
    rotation = { 0, 0, 0.4, -22, 2.4, -20, 2.8, 0 } },
  leftHand = { x = { 0, 0, 0.4, -0.78, 2.4, -0.78, 2.8, 0 }, y = { 0, 0, 0.4, 0.72, 2.4, 0.72, 2.8, 0 },
    rotation = { 0, 0, 0.4, 24, 2.4, 20, 2.8, 0 } },
  sleeveRight = { rotation = { 0, 0, 0.4, -128, 2.4, -128, 2.8, 0 } },
  sleeveLeft = { rotation = { 0, 0, 0.4, 128, 2.4, 128, 2.8, 0 } },
}
-- One finger peeps whether you are still there.
hide.rightFinger2 = { scaleY = { 0, out, 1.3, out, 1.45, 0.5, 2, 0.5, 2.15, out } }

local reel = {
  body = { rotation = { 0, 0, 0.15, -12, "OutQuad", 0.6, 7, 1.3, 0 } },
  head = { rotation = { 0, 0, 0.2, 24, "OutQuad", 0.7, -14, 1.3, 0 } },
  rightHand = { rotation = { 0, 0, 0.2, 60, "OutQuad", 1.3, 0 }, x = { 0, 0, 0.2, -0.3, "OutQuad", 1.3, 0 } },
  leftHand = { rotation = { 0, 0, 0.2, -60, "OutQuad", 1.3, 0 }, x = { 0, 0, 0.2, 0.3, "OutQuad", 1.3, 0 } },
}

local knocks = { 0.5, call("Warn", "rightHand", { 0, 0.5 }) }
for _, time in ipairs(blows) do
  for _, word in ipairs { time, call("Sound", "ghostFacelessAttack"),
    call("Strike", "knock") } do knocks[#knocks + 1] = word
  end
end
for _, word in ipairs { last, call("Sound", "ghostFacelessAttack"),
  call("Strike", "fist") } do knocks[#knocks + 1] = word
end

return {
  first = "Arrive",
  parameters = { "Attack", "Attack2", "Defense", "Stagger" },
  states = {
    Arrive = { clip = { length = 1.3, tracks = arrive } },
    Idle = { tag = "Idle", loop = true, clip = { length = 3.4, tracks = idle } },
    Attack = { clip = { length = 3.4, tracks = knock, events = knocks } },
    Attack2 = { clip = { length = 2.3, tracks = oath,
      events = { 0.7, call("Warn", "leftHand", { 0, 0.5 }), 1.18, call("Sound", "ghostFacelessAttack"), 1.3,
        call("Strike", "oath") } } },
    Defense = { clip = { length = 2.8, tracks = hide, events = { 0.35, call("DefenseOn"), 2.45, call("DefenseOff") } },
      leave = { call("DefenseOff") } },
    Stagger = { clip = { length = 1.3, tracks = reel } },
  },
  transitions = {
    { on = "Attack", to = "Attack", blend = 0.1 }, { on = "Attack2", to = "Attack2", blend = 0.1 },
    { on = "Defense", to = "Defense", blend = 0.1 },
    { on = "Stagger", to = "Stagger", blend = 0.05 },
    { from = "Arrive", to = "Idle", blend = 0.2 }, { from = "Attack", to = "Idle", blend = 0.2 },
    { from = "Attack2", to = "Idle", blend = 0.2 },
    { from = "Defense", to = "Idle", blend = 0.2 }, { from = "Stagger", to = "Idle", blend = 0.25 },
  },
}
