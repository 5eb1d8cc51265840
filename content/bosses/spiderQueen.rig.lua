-- The spider queen: she lands, lays herself, drums with her cutlery, carves, and spreads the tablecloth over her
-- guest. Angles of legs count outwards and up; 1 is the tip of each.
local pairs_of_legs = include "minions/legs.lua"
local mirrored, sides = pairs_of_legs.mirrored, { leftLeg = 1, rightLeg = -1 }
local function legs(tracks, which, motion, late)
  return pairs_of_legs.move(tracks, which, motion, sides, function(n, s)
    return (n % 2 + (s + 1) / 2) * (late or 0.04)
  end)
end
-- The table's own legs: they stand, whatever the body does.
local function stand(tracks, bend)
  local back = mirrored(bend, -1)
  return legs(legs(tracks, "3", { [2] = bend, [1] = back }, 0), "4", { [3] = bend, [1] = back }, 0)
end

-- Four tools, one after the other, as fingers on a table.
local function drums(at) return { 0, 0, at, 0, at + 0.07, 9, "OutQuad", at + 0.16, 0, "InQuad", 3, 0 } end
local idle = stand({
  body1 = { y = { 0, 0, 1.5, -0.035, 3, 0 } },
  head = { rotation = { 0, -2, 1.3, 2, 3, -2 } },
  body4 = { rotation = { 0, -1.2, 1.5, 1.2, 3, -1.2 }, scale = { 0, 1, 1.5, 1.02, 3, 1 }, lag = 0.2 },
  body3 = { rotation = { 0, 2, 1.5, -2, 3, 2 } },
  bell = { rotation = { 0, 5, 0.75, -5, 1.5, 5, 2.25, -5, 3, 5 } },
}, { 0, 0, 1.5, 1.6, 3, 0 })
for i, leg in ipairs { "rightLeg2", "rightLeg1", "leftLeg1", "leftLeg2" } do
  idle[leg .. "_1"] = { rotation = mirrored(drums(1.9 + i * 0.11), i > 2 and 1 or -1) }
end

-- A shadow as large as the clearing, then she; then the table is laid.
local function land(at)
  return stand({
    Shadow = {
      scale = { 0, 2.2, at, 1, "InQuad" },
      alpha = { 0, 0, at, 1, "InQuad" },
    },
    Table = { active = { 0, false, at - 0.3, true } },
    body1 = {
      y = { 0, 4.4, at - 0.3, 4.4, at, -0.24, "InQuad", at + 0.35, 0.05, at + 0.6, 0 },
      scaleY = { 0, 1.1, at - 0.02, 1.1, at + 0.06, 0.86, at + 0.35, 1.03, at + 0.6, 1 },
    },
    head = { rotation = { 0, 0, at, 0, at + 0.12, -5, at + 0.4, 3, at + 0.7, 0 } },
    bell = { rotation = { 0, 0, at, 0, at + 0.15, 40, at + 0.45, -30, at + 0.75, 20, at + 1.05, -10, at + 1.3, 0 } },
  }, { 0, 22, at, 22, at + 0.1, -9, "OutQuad", at + 0.6, 0 })
end
local arrive = legs(land(1.3), "12", {
  [3] = { 0, 40, 1.3, 40, 1.45, 20, 2, 20, 2.25, 0, "OutBack" },
  [2] = { 0, 20, 1.3, 20, 2, 20, 2.25, 0, "OutBack" },
  [1] = { 0, 150, 2, 150, 2.2, 0, "OutBack" },
}, 0.16)
arrive.body4 = { scale = { 0, 0.3, 1.7, 0.3, 2.1, 1.06, "OutBack", 2.4, 1 },
  rotation = { 0, -60, 1.7, -60, 2.2, 0, "OutCubic" } }

-- All four rise like cutlery, are whetted on each other, and come down.
local melee = legs(stand({
  body1 = {
    y = { 0, 0, 0.45, 0.1, 0.96, 0.13, 1.1, -0.22, "InQuad", 1.5, -0.2, 2, 0 },
    scale = { 0, 1, 0.96, 1, 1.1, 1.3, "InQuad", 1.5, 1.26, 2, 1 },
  },
  head = { rotation = { 0, 0, 0.45, -4, 0.96, -5, 1.1, 5, "InQuad", 2, 0 } },
  bell = { rotation = { 0, 0, 0.5, 20, 1.1, -30, 1.4, 24, 1.7, -10, 2, 0 } },
}, { 0, 0, 0.96, -4, 1.1, 8, "InQuad", 1.5, 7, 2, 0 }), "12", {
  [3] = { 0, 0, 0.4, 34, "OutCubic", 0.96, 40, 1.1, -16, "InQuad", 1.5, -14, 2, 0 },
  [2] = { 0, 0, 0.4, 16, "OutCubic", 0.96, 20, 1.1, -34, "InQuad", 1.5, -30, 2, 0 },
  [1] = { 0, 0, 0.4, 128, "OutCubic", 0.54, 146, 0.66, 128, 0.78, 146, 0.9, 132, 0.96, 126, 1.1, 8, "InQuad", 1.5, 4,
    2, 0 },
}, 0.02)

-- The plates go round, faster and faster; then the cloth is over you.
local wave = legs(stand({
  body1 = { y = { 0, 0, 0.8, 0.12, 1.6, 0.18, 1.75, -0.1, "OutQuad", 2.4, 0 } },
  body4 = { rotation = { 0, 0, 1.7, -360, "InCubic", 1.9, -360, 2.5, -360 },
    scale = { 0, 1, 1.5, 1.28, 1.7, 0.8, "InQuad", 2.1, 1.05, 2.5, 1 } },
  head = { y = { 0, 0, 1, 0.06, 1.6, 0.08, 1.75, -0.05, 2.3, 0 } },
  Cloth = {
    active = { 0, false, 1.52, true, 2.1, false },
    scale = { 0, 0.5, 1.52, 0.5, 1.74, 3.4, "InQuad", 2.1, 4.4 },
    rotation = { 0, 0, 1.52, 0, 2.1, -40 },
    color = { 0, "#ffd08a00", 1.52, "#ffd08a00", 1.66, "#ffd08ae0", 1.74, "#ffd08ab0", 1.95, "#ffd08a00" },
  },
}, { 0, 0, 1.6, -6, 1.8, 3, 2.5, 0 }), "12", {
  [3] = { 0, 0, 0.8, 22, 1.6, 28, 1.75, -6, "OutQuad", 2.5, 0 },
  [1] = { 0, 0, 0.8, 40, 1.6, 52, 1.75, -12, "OutQuad", 2.5, 0 },
})

-- She shakes out the tablecloth, and what was in it flies.
local spit = legs(stand({
  body1 = { y = { 0, 0, 0.6, -0.12, 1, 0.14, "OutQuad", 1.2, 0.02, 1.9, 0 } },
  head = { rotation = { 0, 0, 0.6, 4, 1, -6, 1.15, 6, 1.9, 0 },
    scale = { 0, 1, 0.9, 0.95, 1.05, 1.12, "OutQuad", 1.5, 1, 1.9, 1 } },
  body4 = {
    scaleY = { 0, 1, 0.45, 0.7, 0.62, 1.2, 0.78, 0.75, 0.94, 1.25, 1.1, 0.85, 1.3, 1.05, 1.9, 1 },
    y = { 0, 0, 0.45, -0.1, 0.62, 0.16, 0.78, -0.08, 0.94, 0.2, 1.2, 0, 1.9, 0 },
  },
}, { 0, 0, 0.6, 6, 1, -6, 1.9, 0 }), "2", {
  [3] = { 0, 0, 0.45, 10, 0.62, 30, 0.78, 12, 0.94, 32, 1.2, 0, 1.9, 0 },
  [1] = { 0, 0, 0.45, 30, 0.94, 40, 1.3, 0, 1.9, 0 },
})

-- She leaves the table: down, and up out of the picture.
local function leave(after)
  return stand({
    Shadow = { alpha = { 0, 1, after + 0.5, 1, after + 0.9, 0 }, scale = { 0, 1, after + 0.45, 1.1, after + 0.9, 2 } },
    Table = { active = { 0, true, after + 0.95, false } },
    body1 = { y = { 0, 0, after, 0, after + 0.45, -0.3, "OutQuad", after + 0.9, 4.4, "InQuad" } },
    bell = { rotation = { 0, 0, after + 0.1, 35, after + 0.25, -35, after + 0.4, 35, after + 0.6, 0 } },
  }, { 0, 0, after, 0, after + 0.45, 13, "OutQuad", after + 0.65, -30, after + 0.95, -34 })
end
local away = { Shadow = { active = { 0, false } }, Table = { active = { 0, false } } }

local function reel(length, power)
  local tracks = stand({
    body1 = {
      rotation = { 0, 0, 0.15, -power, "OutQuad", length * 0.6, power * 0.6, length, 0 },
      y = { 0, 0, 0.2, -0.26, "OutQuad", length * 0.7, -0.22, length, 0 },
    },
    head = { rotation = { 0, 0, 0.2, power * 2.4, "OutQuad", length * 0.7, power * 1.6, length, 0 } },
    body4 = { rotation = { 0, 0, 0.2, 24, "OutQuad", length, 0 } },
    bell = { rotation = { 0, 0, 0.2, 50, 0.5, -40, 0.8, 30, length, 0 } },
  }, { 0, 0, 0.2, 11, "OutQuad", length * 0.7, 9, length, 0 })
  return legs(tracks, "12", {
    [3] = { 0, 0, 0.2, -20, "OutQuad", length * 0.7, -22, length, 0 },
    [1] = { 0, 0, 0.2, 46, "OutQuad", 0.5, 10, length, 0 },
  })
end
local fled = leave(0.7)
fled.body1.rotation = { 0, 0, 0.15, -7, "OutQuad", 0.7, 0 }

local function calls(at)
  return { at, call("Dust", "ParticleSystem.Play", true), at, call("ShakeGround"), at, call("Sound", "earthquake") }
end
local function with(events, more)
  for _, event in ipairs(more) do events[#events + 1] = event end
  return events
end

return {
  first = "JumpIn",
  parameters = { "MeleeAttack", "Spit", "SpecialAttack", "Stagger", "LSStagger", "RunAway", IsJump = false },
  states = {
    JumpIn = { clip = { length = 3, tracks = arrive, events = with(calls(1.3), {
      2.05, call("Sound", "spiderQueenMeleeAttack"), 2.3, call("Sound", "BoxingBell"), 2.3, call("Say", "QueenArrives"),
      2.4, call("StartBattle"),
    }) } },
    Idle = { tag = "Idle", loop = true, clip = { length = 3, tracks = idle } },
    MeleeAttack = { clip = { length = 2, tracks = melee, events = {
      0.5, call("Warn", "head", { 0, 0.1 }), 1.04, call("Sound", "spiderQueenMeleeAttack"),
      1.1, call("Strike", "cutlery"),
    } } },
    SpecialAttack = {
      clip = { length = 2.5, tracks = wave, events = {
        0.1, call("PlayPortalSpellEvent"), 1.1, call("Warn", "body1", { 0, 0.9 }),
        1.6, call("Sound", "spiderQueenSpecialAttack2"), 1.7, call("Strike", "wave"),
      } },
      leave = { call("StopPortalSpellEvent") },
    },
    Spit = { clip = { length = 1.9, tracks = spit, events = { 1, call("ThrowSpiderWebEvent") } } },
    Jump = { clip = { length = 1.2, tracks = leave(0), events = {
      0.1, call("Sound", "BoxingBell"), 0.5, call("Dust", "ParticleSystem.Play", true), 0.9, call("CallSpider"),
    } } },
    Away = { loop = true, clip = { length = 1, tracks = away } },
    JumpBack = { clip = { length = 2, tracks = land(0.9), events = calls(0.9) } },
    RunAway = { clip = { length = 1.9, tracks = fled, events = { 1.2, call("Dust", "ParticleSystem.Play", true) } } },
    Stagger = { clip = { length = 1.8, tracks = reel(1.8, 7) } },
    LSStagger = { clip = { length = 1.3, tracks = reel(1.3, 5) } },
  },
  transitions = {
    { on = "RunAway", to = "RunAway", blend = 0.05 },
    { on = "Stagger", to = "Stagger", blend = 0.06 }, { on = "LSStagger", to = "LSStagger", blend = 0.06 },
    { from = "Idle", on = "IsJump", to = "Jump", blend = 0.1 },
    { from = "Idle", on = "MeleeAttack", to = "MeleeAttack", blend = 0.1 },
    { from = "Idle", on = "SpecialAttack", to = "SpecialAttack", blend = 0.1 },
    { from = "Idle", on = "Spit", to = "Spit", blend = 0.1 },
    { from = "Jump", to = "Away" }, { from = "RunAway", to = "Away" },
    { from = "Away", off = "IsJump", to = "JumpBack" },
    { from = "JumpIn", to = "Idle", blend = 0.2 }, { from = "JumpBack", to = "Idle", blend = 0.2 },
    { from = "MeleeAttack", to = "Idle", blend = 0.2 }, { from = "SpecialAttack", to = "Idle", blend = 0.2 },
    { from = "Spit", to = "Idle", blend = 0.2 },
    { from = "Stagger", to = "Idle", blend = 0.25 }, { from = "LSStagger", to = "Idle", blend = 0.25 },
  },
}
