-- How a mouse that is never quite still snaps, throws thorns over its head, and swallows what it shouldn't.
local function twitch(length, times)
  local keys = { 0, 0 }
  for i = 1, times do
    local at = i * length / (times + 1)
    keys[#keys + 1], keys[#keys + 2] = at, (i * 5 % 7 - 3) * 1.6
    keys[#keys + 1], keys[#keys + 2] = at + 0.07, (i * 3 % 5 - 2) * 1.2
  end
  keys[#keys + 1], keys[#keys + 2] = length, 0
  return keys
end
local idle = {
  body = { scaleY = { 0, 1, 0.25, 1.02, 0.5, 1, 0.75, 1.02, 1, 1, 1.25, 1.02, 1.5, 1, 1.75, 1.02, 2, 1 } },
  head = { rotation = twitch(2, 4) },
  jaw = { rotation = { 0, 0, 0.3, 4, 0.4, 0, 0.5, 5, 0.6, 0, 1.4, 0, 1.5, 4, 1.6, 0, 2, 0 } },
  tail = { rotation = { 0, -5, 1, 6, 2, -5 } },
  tail2 = { rotation = { 0, -9, 1, 10, 2, -9 }, lag = 0.2 },
}

-- It sits up, its jaw drops to the napkin, and it is there at 1.1 s.
local bite = {
  Stand = { scale = { 0, 1, 0.6, 0.94, 1, 0.92, 1.1, 1.42, "InCubic", 1.55, 1.38, 1.9, 1 },
    x = { 0, 0, 1, 0.06, 1.1, -0.12, "InCubic", 1.55, -0.1, 1.9, 0 } },
  body = { rotation = { 0, 0, 0.6, -8, 1, -10, 1.1, 9, "InCubic", 1.55, 7, 1.9, 0 } },
  head = { rotation = { 0, 0, 0.6, -14, 1, -17, 1.1, 10, "InCubic", 1.55, 6, 1.9, 0 } },
  jaw = { rotation = { 0, 0, 0.55, 24, 1, 32, 1.08, 34, 1.14, -6, "InCubic", 1.3, 0 } },
  tail = { rotation = { 0, 0, 1, -14, 1.15, 18, 1.9, 0 } },
  tail2 = { rotation = { 0, 0, 1, -22, 1.2, 26, 1.9, 0 } },
}

-- The tail comes up over the head like a scorpion's; at 1 s it lets go.
local thorn = {
  body = { rotation = { 0, 0, 0.7, 10, 0.95, 12, 1.05, -5, "OutQuad", 1.7, -3, 2.1, 0 },
    scaleY = { 0, 1, 0.7, 0.9, 0.95, 0.88, 1.08, 1.05, 2.1, 1 } },
  head = { rotation = { 0, 0, 0.7, 9, 1, 10, 1.7, 4, 2.1, 0 } },
  tail = { rotation = { 0, 0, 0.7, 70, 0.92, 62, 1.04, 96, "InCubic", 1.5, 88, 2.1, 0 } },
  tail2 = { rotation = { 0, 0, 0.7, -30, 0.92, -48, 1.04, 30, "InCubic", 1.5, 20, 2.1, 0 },
    scale = { 0, 1, 0.7, 1.3, 0.95, 1.45, 1.05, 1, 2.1, 1 } },
}

-- It swallows, shivers, and grows.
local shiver = { 0, 0 }
for i = 1, 14 do shiver[#shiver + 1], shiver[#shiver + 2] = 0.6 + i * 0.06, (i % 2 * 2 - 1) * 0.025 end
shiver[#shiver + 1], shiver[#shiver + 2] = 1.6, 0
local swallow = {
  Stand = { x = shiver },
  head = { rotation = { 0, 0, 0.3, -24, 0.55, -24, 0.75, 6, 1.5, 0 } },
  jaw = { rotation = { 0, 0, 0.2, 26, 0.45, 26, 0.55, 0 } },
  body = { scale = { 0, 1, 0.6, 1, 0.8, 1.1, 1, 0.97, 1.2, 1.06, 1.7, 1 } },
  tail = { rotation = { 0, 0, 0.8, 22, 1.7, 0 } },
  tail2 = { rotation = { 0, 0, 0.8, -30, 1.1, 20, 1.7, 0 } },
}

local reel = {
  body = { rotation = { 0, 0, 0.14, -16, "OutQuad", 0.6, -8, 1.3, 0 } },
  head = { rotation = { 0, 0, 0.16, -26, "OutQuad", 0.5, 12, 0.9, -6, 1.3, 0 } },
  jaw = { rotation = { 0, 0, 0.15, 28, 1, 14, 1.3, 0 } },
  tail = { rotation = { 0, 0, 0.2, 24, 0.7, -10, 1.3, 0 } },
}

-- Out of a pipe, as if somebody had pushed.
local arrive = {
  Stand = {
    x = { 0, 2.4, 0.55, 0, "OutQuad" }, y = { 0, 0.9, 0.42, 0, "InQuad", 0.55, 0.14, "OutQuad", 0.68, 0, "InQuad" },
    rotation = { 0, -250, 0.5, 0, "OutQuad" }, scaleY = { 0, 1, 0.42, 1, 0.5, 0.78, 0.75, 1.06, 0.9, 1 },
  },
}

return {
  first = "Arrive",
  parameters = { "Attack", "Thorn", "Buff", "Idle", "Stagger", IsThornOn = false },
  states = {
    Arrive = { clip = { length = 0.95, tracks = arrive } },
    Idle = { tag = "Idle", loop = true, clip = { length = 2, tracks = idle } },
    Attack = { clip = { length = 2, tracks = bite, events = {
      0.5, call("Warn", "head", { -0.1, 0 }), 1.02, call("Sound", "crazyMouseAttack"), 1.1, call("AttackEvent"),
    } } },
    Thorn = { clip = { length = 2.1, tracks = thorn, events = {
      1, call("Sound", "crazyMouseAttack"), call("Sound", "crazyMouseThorn"), call("ReleaseThorn"),
    } } },
    Buff = { clip = { length = 1.7, tracks = swallow, events = { 0.75, call("Sound", "crazyMouseGrowThorn"),
      call("Buff") } } },
    Stagger = { clip = { length = 1.3, tracks = reel } },
  },
  transitions = {
    { on = "Stagger", to = "Stagger", blend = 0.05 }, { on = "Idle", to = "Idle", blend = 0.15 },
    { on = "Attack", to = "Attack", blend = 0.1 }, { on = "Thorn", to = "Thorn", blend = 0.1 },
    { on = "Buff", to = "Buff", blend = 0.1 },
    { from = "Arrive", to = "Idle", blend = 0.2 }, { from = "Attack", to = "Idle", blend = 0.2 },
    { from = "Thorn", to = "Idle", blend = 0.2 },
    { from = "Buff", to = "Idle", blend = 0.2 }, { from = "Stagger", to = "Idle", blend = 0.25 },
  },
}
