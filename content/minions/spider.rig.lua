-- How the spider comes down, breathes, whets her legs, pounces and spins. Angles of legs count outwards and up: 3 is
-- the root, 2 the upper leg, 1 the needle.
local pairs_of_legs = include "minions/legs.lua"
local sides = { leftLeg = -1, rightLeg = 1 }
local function legs(tracks, which, motion)
  return pairs_of_legs.move(tracks, which, motion, sides, function(n) return n % 2 * 0.05 end)
end
local dull = { eyesBurnSkin = { alpha = 0 } }
local function with(tracks, more)
  for name, track in pairs(more) do tracks[name] = track end
  return tracks
end

local idle = with(legs({
  bodyTop = { y = { 0, 0, 1.3, -0.05, 2.6, 0 } },
  bodyBottom = { rotation = { 0, -1.5, 1.3, 1.5, 2.6, -1.5 }, scale = { 0, 1, 1.3, 1.025, 2.6, 1 } },
  head = { rotation = { 0, 3, 0.9, -4, 1.2, -4, 2.1, 5, 2.6, 3 } },
  teeth1 = { rotation = { 0, 0, 0.3, 9, 0.6, 0, 1.7, 0, 1.9, 9, 2.2, 0 } },
  teeth2 = { rotation = { 0, 0, 0.3, -9, 0.6, 0, 1.7, 0, 1.9, -9, 2.2, 0 } },
}, "1234", { [2] = { 0, 0, 1.3, 2.4, 2.6, 0 }, [1] = { 0, 0, 1.3, -2.6, 2.6, 0 } }), dull)

-- A parcel on a thread that unpacks itself when it touches the ground.
local arrive = with(legs({
  bodyTop = {
    y = { 0, 3.6, 1.8, 0.12, "OutCubic", 2.02, -0.14, "InQuad", 2.4, 0 },
    rotation = { 0, 14, 0.6, -10, 1.2, 6, 1.8, 0 },
  },
  bodyBottom = { scaleY = { 0, 1.06, 1.8, 1.06, 2.02, 0.86, 2.4, 1 } },
}, "1234", {
  [3] = { 0, -45, 1.72, -45, 2.02, 14, "OutQuad", 2.4, 0 },
  [2] = { 0, -35, 1.72, -35, 2.02, 8, "OutQuad", 2.4, 0 },
  [1] = { 0, -24, 1.72, -24, 2.02, 10, "OutQuad", 2.4, 0 },
}), with({ Shadow = { scale = { 0, 0.2, 1.8, 0.6, 2.05, 1.06, 2.4, 1 } } }, dull))

-- The front legs are raised and whetted on each other.
local scratch = with(legs({
  bodyTop = {
    y = { 0, 0, 0.4, 0.1, 0.96, 0.14, 1.1, -0.12, "InQuad", 1.5, -0.1, 2, 0 },
    rotation = { 0, 0, 0.4, 5, 0.96, 6, 1.1, -6, 1.5, -4, 2, 0 },
    scale = { 0, 1, 0.4, 1.05, 0.96, 1.04, 1.1, 1.62, "InQuad", 1.5, 1.55, 2, 1 },
  },
}, "1", {
  [3] = { 0, 0, 0.35, 58, 0.96, 62, 1.1, -14, "InQuad", 1.5, -10, 2, 0 },
  [2] = { 0, 0, 0.35, 6, 0.96, 10, 1.1, -14, "InQuad", 1.5, -12, 2, 0 },
  [1] = { 0, 0, 0.35, 150, 0.5, 162, 0.62, 146, 0.74, 162, 0.86, 146, 0.96, 130, 1.1, 24, "InQuad", 1.5, 20, 2, 0 },
}), dull)

-- Before she bites or spits her eyes go out; then they burn.
local glare = {
  eyesSkin = { color = { 0, "#ffffff", 0.5, "#ffffff", 1, "#5a3a50", 1.5, "#5a3a50", 2.6, "#ffffff" } },
  eyesBurnSkin = { alpha = { 0, 0, 1.5, 0, 2.7, 1, 3.4, 1.2, 4, 0 } },
}
-- She sinks until her belly touches the ground, and leaps.
local pounce = with(legs({
  bodyTop = {
    y = { 0, 0, 1, -0.2, 2.6, -0.36, 3.02, -0.4, 3.18, 0.7, "OutQuad", 3.3, 0.1, "InQuad", 3.7, 0.05, 4.3, 0 },
    scale = { 0, 1, 2.6, 1.05, 3.02, 1.03, 3.3, 2.5, "InQuad", 3.7, 2.4, 4.3, 1 },
  },
  bodyBottom = { scaleY = { 0, 1, 2.6, 0.9, 3.02, 0.86, 3.2, 1.1, 4.3, 1 } },
  teeth1 = { rotation = { 0, 0, 1, 16, 3.1, 34, 3.3, -14, "InQuad", 3.8, 0 } },
  teeth2 = { rotation = { 0, 0, 1, -16, 3.1, -34, 3.3, 14, "InQuad", 3.8, 0 } },
  Shadow = { scale = { 0, 1, 3.02, 1.06, 3.2, 0.7, 3.4, 1.2, 4.3, 1 } },
}, "1234", {
  [2] = { 0, 0, 2.6, 22, 3.02, 26, 3.18, -16, "OutQuad", 3.3, 10, 3.7, 6, 4.3, 0 },
  [1] = { 0, 0, 2.6, -24, 3.02, -28, 3.18, 20, "OutQuad", 3.3, -20, 3.7, -10, 4.3, 0 },
}), glare)
-- The skull comes up between her legs, and something in it winds itself up.
local spin = with(legs({
  bodyTop = { y = { 0, 0, 1.6, -0.14, 2.7, -0.18, 2.85, -0.05, 3.3, -0.05, 3.9, 0 },
    rotation = { 0, 0, 2.7, 0, 3.9, 0 } },
  bodyBottom = {
    y = { 0, 0, 1.6, 0.24, 2.7, 0.3, 2.82, -0.16, "InQuad", 3.3, -0.1, 3.9, 0 },
    scale = { 0, 1, 1.6, 1.1, 1.8, 1.06, 2, 1.14, 2.2, 1.08, 2.4, 1.18, 2.7, 1.22, 2.82, 0.9,
      "InQuad", 3.3, 0.95, 3.9, 1 },
  },
  head = { y = { 0, 0, 1.6, -0.06, 2.7, -0.06, 2.82, 0.06, 3.9, 0 } },
}, "1234", {
  [2] = { 0, 0, 1.6, 12, 2.7, 14, 2.85, 2, 3.9, 0 }, [1] = { 0, 0, 1.6, -12, 2.7, -15, 2.85, -2, 3.9, 0 },
}), glare)

local reel = with(legs({
  bodyTop = { rotation = { 0, 0, 0.15, -9, "OutQuad", 0.6, 6, 1.3, 0 }, y = { 0, 0, 0.2, -0.16, 0.9, -0.14, 1.3, 0 } },
}, "1234", { [2] = { 0, 0, 0.2, 26, "OutQuad", 0.9, 20, 1.3, 0 },
[1] = { 0, 0, 0.2, -46, "OutQuad", 0.9, -36, 1.3, 0 } }), dull)
local curl = with(legs({ bodyTop = { y = { 0, 0, 0.15, 0.2, "OutQuad", 0.4, -0.1, "InQuad" },
  rotation = { 0, 0, 0.4, 10 } } },
  "1234", { [3] = { 0, 0, 0.35, -18 }, [2] = { 0, 0, 0.35, 34 }, [1] = { 0, 0, 0.35, -112 } }), dull)

-- What spiders do as long as nobody comes. Knitting, one front leg goes after the other.
local knit = with(legs({
  bodyTop = { y = { 0, -0.06, 0.5, -0.1, 1, -0.06 } }, head = { rotation = { 0, 9, 0.5, -9, 1, 9 } },
  Wool = { active = true, rotation = { 0, 0, 1, -40 } },
}, "234", {}), dull)
pairs_of_legs.move(knit, "1", {
  [3] = { 0, 50, 0.5, 62, 1, 50 }, [2] = { 0, 6, 0.5, 12, 1, 6 }, [1] = { 0, 146, 0.5, 166, 1, 146 },
}, sides, function(_, side) return side > 0 and 0.5 or 0 end)
local eat = with(legs({
  bodyTop = { y = { 0, -0.16, 0.45, -0.24, 0.9, -0.16 }, rotation = { 0, -3, 0.9, 3, 1.8, -3 } },
  head = { rotation = { 0, -5, 0.45, 6, 0.9, -5 } },
  teeth1 = { rotation = { 0, 0, 0.15, 22, 0.3, 0 } }, teeth2 = { rotation = { 0, 0, 0.15, -22, 0.3, 0 } },
}, "1", { [3] = { 0, 0, 0.45, 16, 0.9, 0 }, [1] = { 0, 96, 0.45, 138, 0.9, 96 } }), dull)
-- Asleep she lies on her belly, with dark eyes.
local crouched = { [3] = { 0, 14 }, [2] = { 0, 30 }, [1] = { 0, -44 } }
local sleep = with(legs({
  bodyTop = { y = { 0, -0.44, 2, -0.41, 4, -0.44 } },
  bodyBottom = { scale = { 0, 1, 2, 1.05, 4, 1 }, rotation = 4 }, head = { rotation = { 0, 13, 2, 10, 4, 13 } },
  eyesSkin = { color = "#4a3448" },
}, "1234", crouched), dull)
-- She holds her head askew, now to one side, now to the other.
local listen = with(legs({
  bodyTop = { y = { 0, -0.1, 1.5, -0.13, 3, -0.1 } },
  head = { rotation = { 0, -17, 1.3, -15, 1.6, 17, 2.8, 15, 3, -17 } },
}, "1234", { [2] = { 0, 6 }, [1] = { 0, -8 } }), dull)
local look_up = with(legs({
  bodyTop = { y = { 0, -0.1, 0.2, 0.24, "OutQuad", 0.45, -0.1, "InQuad", 0.7, 0 } },
}, "1234", { [3] = { 0, 0, 0.2, 16, 0.45, 4, 0.7, 0 }, [1] = { 0, 0, 0.2, -18, 0.45, 6, 0.7, 0 } }), dull)

return {
  parameters = { "Attack", "JumpAttack", "Spit", "Stagger", "Dead", "Hurt", "Knit", "Eat", "Sleep", "Listen",
    "LookUp" },
  first = "Arrive",
  states = {
    Arrive = { clip = { length = 2.4, tracks = arrive, events = {
      1.5, call("StartBattle"), 2.02, call("ShowEntityComplete"),
    } } },
    Idle = { tag = "Idle", loop = true, clip = { length = 2.6, tracks = idle } },
    Attack = {
      clip = { length = 2, tracks = scratch, events = {
        0.5, call("Warn", "head", { 0, 0.2 }), 0.96, call("SetSRMonsterSkill"), 1, call("Sound", "spiderAttack"), 1.1,
        call("Strike", "scratch"),
      } },
      leave = { call("SetSrMonster") },
    },
    JumpAttack = {
      clip = { length = 4.3, tracks = pounce, events = {
        2.7, call("Warn", "head", { 0, 0.2 }), 3.02, call("SetSRMonsterSkill"), 3.2,
        call("Sound", "spiderAttack"), 3.3, call("Strike", "bite"),
      } },
      leave = { call("SetSrMonster") },
    },
    Spit = { clip = { length = 3.9, tracks = spin, events = {
      2.7, call("Warn", "bodyBottom", { 0, 0.4 }), 2.82, call("ThrowSpiderWeb"), 3.3, call("Strike", "spit"),
    } } },
    -- Lightning may have ended her way down: then she has landed here.
    Stagger = { clip = { length = 1.3, tracks = reel, events = { 0.5, call("ShowEntityComplete") } } },
    Dead = { clip = { length = 0.4, tracks = curl } },
    Knit = { loop = true, clip = { length = 1, tracks = knit } },
    Eat = { loop = true, clip = { length = 1.8, tracks = eat } },
    Sleep = { loop = true, clip = { length = 4, tracks = sleep } },
    Listen = { loop = true, clip = { length = 3, tracks = listen } },
    LookUp = { clip = { length = 0.7, tracks = look_up, events = { 0.5, call("ShowEntityComplete") } } },
  },
  transitions = {
    { on = "Attack", to = "Attack", blend = 0.1 }, { on = "JumpAttack", to = "JumpAttack", blend = 0.1 },
    { on = "Spit", to = "Spit", blend = 0.1 },
    { on = "Stagger", to = "Stagger", blend = 0.05 }, { on = "Dead", to = "Dead", blend = 0.05 },
    { on = "Knit", to = "Knit" }, { on = "Eat", to = "Eat" }, { on = "Sleep", to = "Sleep" },
    { on = "Listen", to = "Listen" }, { on = "LookUp", to = "LookUp", blend = 0.15 },
    { from = "LookUp", to = "Idle", blend = 0.2 },
    { from = "Arrive", to = "Idle", blend = 0.2 }, { from = "Attack", to = "Idle", blend = 0.2 },
    { from = "JumpAttack", to = "Idle", blend = 0.2 },
    { from = "Spit", to = "Idle", blend = 0.2 }, { from = "Stagger", to = "Idle", blend = 0.25 },
  },
  layers = {
    -- The eyes in the skull: they flash when she has lost much.
    {
      first = "Dull",
      states = {
        Dull = { loop = true, clip = { length = 1, tracks = { backEyesBurnSkin = { alpha = 0 } } } },
        Flash = { clip = { length = 1.6, tracks = { backEyesBurnSkin = { alpha = { 0, 0, 0.3, 0.2, 1, 1.4, 1.3, 0.2,
          1.6, 0 } } } } },
      },
      transitions = { { on = "Hurt", to = "Flash" }, { from = "Flash", to = "Dull" } },
    },
  },
}
