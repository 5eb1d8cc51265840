-- How an angel comes down kneeling, beats its wings, swoops with its face open, and shines.
-- Its wings fold and spread alike: by degrees upwards, and by how much of them is seen.
local function wings(tracks, up, wide)
  local down, is_angle = {}, false
  for i, key in ipairs(up) do
    down[i] = is_angle and -key or key
    if type(key) == "number" then is_angle = not is_angle end
  end
  tracks.rightWing, tracks.leftWing = { rotation = up, scaleX = wide }, { rotation = down, scaleX = wide }
  return tracks
end
-- Two doors before a mouth: 1 is shut.
local function doors(tracks, keys)
  tracks.biteFaceLeft, tracks.biteFaceRight = { scaleX = keys }, { scaleX = keys }
  return tracks
end

local idle = wings({
  body = { y = { 0, 0, 0.8, -0.05, 1.6, 0 }, rotation = { 0, -1.5, 0.8, 1.5, 1.6, -1.5 } },
}, { 0, -10, 0.8, 16, 1.6, -10 }, { 0, 1, 0.8, 0.92, 1.6, 1 })

-- The wings close like a book, the face opens. It hangs before the eyes until the blow at 1.25 s.
local swoop = doors(wings({
  body = { scale = { 0, 1, 0.6, 0.9, 0.85, 1, 1.15, 0.96, 1.25, 1.2, "InCubic", 1.5, 1.1, 1.9, 1 },
    rotation = { 0, 0, 1.1, -5, 1.25, 8, "InCubic", 1.8, 0 } },
}, { 0, 0, 0.6, 34, 1.15, 40, 1.25, -12, "InCubic", 1.7, 10, 2.6, 0 },
{ 0, 1, 0.55, 0.3, 1.15, 0.3, 1.28, 1.15, "OutQuad", 2.6, 1 }),
  { 0, 1, 0.3, 1, 0.6, 0.25, 1.2, 0.15, 1.28, 0.9, "InCubic", 1.5, 0.4, 2.1, 1 })

-- The face turns to light at 1.4 s and stays so for two seconds.
local shine = doors(wings({
  body = { y = { 0, 0, 0.9, 0.12, 3.4, 0.1, 4, 0 } },
}, { 0, 0, 0.9, 42, 1.4, 48, 2, 44, 2.7, 49, 3.4, 44, 4, 0 }, { 0, 1, 0.9, 1.1, 3.4, 1.1, 4, 1 }),
  { 0, 1, 0.6, 1, 1.1, 0.2, 3.4, 0.15, 3.8, 1 })
shine.Laser = { active = { 0, false, 1.4, true, 3.4, false },
  scaleX = { 0, 0.2, 1.4, 0.2, 1.6, 1.1, 1.9, 0.9, 2.2, 1.15, 2.6, 0.95, 3, 1.1, 3.4, 0.3 } }
local beams = {
  0.8, call("Warn", "biteFace", { 0, 0 }), 1.38, call("AimLaser"), 1.4, call("Rain", "laser", 20, 0.1, 0),
}

local reel = wings({
  body = { rotation = { 0, 0, 0.15, -18, "OutQuad", 0.6, 12, 1, -5, 1.3, 0 },
    y = { 0, 0, 0.2, -0.18, "OutQuad", 1.3, 0 } },
}, { 0, 0, 0.15, -40, "OutQuad", 0.6, 30, 0.9, -14, 1.3, 0 }, { 0, 1, 1.3, 1 })

-- First there is only a column of light. In it somebody comes down, kneeling, and can't be cut before he has risen.
local arrive = wings({
  body = { y = { 0, 2.6, 1, 2.6, 2.5, -0.2, "OutSine", 3.5, 0.17, 4.5, 0 }, scaleY = { 0, 0.8, 2.5, 0.8, 3.4, 1 } },
  Column = { active = { 0, true, 3.6, false }, alpha = { 0, 0, 0.8, 0.8, 2.5, 0.7, 3.6, 0 } },
}, { 0, -50, 2.5, -50, 3.4, 26, "OutBack", 4.5, 0 }, { 0, 0.35, 2.5, 0.35, 3.4, 1.05, "OutBack", 4.5, 1 })

return {
  first = "Arrive",
  parameters = { "Attack", "LaserAttack", "Stagger" },
  states = {
    Arrive = {
      clip = { length = 4.5, tracks = arrive, events = { 0, call("Sound", "fallenAngelSummonPort"), 3.5,
        call("StartBattle") } },
      leave = { call("StartBattle") },
    },
    Idle = { tag = "Idle", loop = true, clip = { length = 1.6, tracks = idle,
      events = { 0.9, call("Sound", "fallenAngelWingFlap") } } },
    Attack = {
      clip = { length = 2.6, tracks = swoop, events = {
        0.4, call("MoveToPlayer"), 0.65, call("Warn", "biteFace", { 0, 0 }), 1.15,
        call("Sound", "spiderQueenMeleeAttack"),
        1.25, call("Strike", "melee"), 1.75, call("GoingBack"),
      } },
      leave = { call("GoingBack") },
    },
    LaserAttack = { clip = { length = 4, tracks = shine, events = beams } },
    Stagger = { clip = { length = 1.3, tracks = reel } },
  },
  transitions = {
    { on = "Stagger", to = "Stagger", blend = 0.05 }, { on = "Attack", to = "Attack", blend = 0.1 },
    { on = "LaserAttack", to = "LaserAttack", blend = 0.1 },
    { from = "Arrive", to = "Idle", blend = 0.2 }, { from = "Attack", to = "Idle", blend = 0.25 },
    { from = "LaserAttack", to = "Idle", blend = 0.25 },
    { from = "Stagger", to = "Idle", blend = 0.25 },
  },
}
