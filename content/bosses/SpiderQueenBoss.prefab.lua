-- The spider queen, a dinner table that has stood up: four of her legs are cutlery, two of her horns are candles.
-- Whatever is cleared away, she serves without it; twice she leaves the table to her children.
local around = include "bosses/around.lua"

local parts = { head = {}, body1 = {}, body2 = {}, body3 = {}, body4 = {} }
local dress = { bell = { layer = "Metal", Collider2D = {} } }

-- Links are numbered from the outside in. They share one health, and with it go the outer ones and `also`.
local function chain(name, hp, also, lost)
  local middle = name .. "_2"
  local wounds = { call("Drop", name .. "_1"), call("Drop", middle), table.unpack(lost or {}) }
  if also then wounds[#wounds + 1] = call("Drop", also) end
  parts[middle] = { hp = hp, lock = lost ~= nil, wounds = wounds }
  parts[name .. "_1"], parts[name .. "_3"] = { shares = middle }, { shares = middle }
end
for _, side in ipairs { "leftLeg", "rightLeg" } do
  for leg = 1, 2 do
    chain(side .. leg, "frontLegHP", nil, { call("ServeWithout", "MeleeAttack", "QueenWithoutCutlery") })
    dress[side .. leg .. "_1"] = { layer = "Metal" }
  end
  for leg = 3, 4 do
    for link = 1, leg do parts[side .. leg .. "_" .. link] = {} end
  end
end
for horn = 1, 4 do
  local name = "crown" .. horn
  local candle = horn > 2 and { call("ServeWithout", "SpecialAttack", "QueenWithoutCandles") } or nil
  chain(name, "crownHP", name .. "_3", candle)
end
for _, tooth in ipairs { "tooth1", "tooth2", "tooth3", "tooth4", "toothTop", "toothBottom" } do
  parts[tooth] = { hp = "toothHP", hurts = false, kills = false }
end

local children = {
  around.floor(-0.95),
  {
    name = "Queen",
    Animator = { rig = "bosses/spiderQueen" },
    SpiderQueen = {
      figures = include "bosses/SpiderQueenConfig.lua",
      rootAnimator = "Queen", shakingTrans = "Shaking", shakingStrength = 0.05, interval = "attackInterval", intervalSpread = 0,
      poise = "maxPoise",
      spiderManager = "Spiders", webs = { "Web1", "Web2", "Web3" }, portalSpell = "PortalSpell",
      music = "spiderQueenBattle", lastCry = "spiderQueenDead",
      scream = "spiderQueenScream", heart = "head",
      executionOffset = { 0, 1.2, 0 }, electrocuted = { 0, 2.3, 0 },
      wordsAgain = "QueenAgain", wordsWinning = "QueenWins",
      blood = false, bodyExplosion = false,
      parts = parts,
      wounds = { 0.75, call("MusicPhase", 2), 0.35, call("MusicPhase", 3), 0.12, call("Say", "QueenLast") },
      attacks = {
        cutlery = { damage = "meleeDamage", blockDamage = "meleeBlockDamage", sound = "Sharp",
          onHit = "bosses/Carved" },
        wave = {
          damage = "specialAttackDamage", blockDamage = "specialAttackBlockDamage", sound = "normalHit",
          blockSound = "spell",
          onHit = "bosses/LacePrint",
        },
      },
      actions = {
        {
          trigger = "MeleeAttack", percent = "meleeAttackPercent",
          needs = "leftLeg1_2 leftLeg2_2 rightLeg1_2 rightLeg2_2",
          instead = "SpecialAttack",
        },
        { trigger = "Spit", percent = "spitPercent" },
        {
          trigger = "SpecialAttack", percent = "specialAttackPercent", needs = "crown3_2 crown4_2",
          instead = "MeleeAttack",
        },
      },
    },
    children = {
      around.shadow("bosses/spiderQueen", { 0, 0.08, 0 }),
      { name = "Table", children = { { name = "Shaking", children = {
        include "combat/puppet.lua" ("bosses/spiderQueen", { at = { 0, 1.22, 0 }, bare = "bell eyes", dress = dress }),
      } } } },
      -- The tablecloth, when it is spread over the guest.
      {
        name = "Cloth",
        active = false,
        picture = "bosses/spiderQueen#body4",
        position = { 0, 1.2, 0 },
        sprite = { sortingLayer = "MonsterSkill", order = 100 },
      },
      around.motes("PortalSpell", { 0, 1.7, 0 }, {
        order = 80, colorOverLife = around.glow, looping = true, rate = 60, shape = "ring", extent = { 1.5, 0 },
        outward = true, life = { 0.5, 0.8 },
        speed = { -2.2, -1.6 },
        size = { 0.06, 0.16 }, colors = { "#ffb34a", "#ffe08a" },
      }),
      around.motes("Dust", { 0, 0.1, 0 }, {
        order = 80, burst = 60, duration = 0.1, life = { 0.5, 1.3 }, shape = "line", extent = { 3.4, 0 },
        speed = { 0.8, 3 },
        angle = 90,
        spread = 170, drag = 2, size = { 0.12, 0.5 }, colors = { "#8a9a7a", "#6a5a78" },
        colorOverLife = { "#ffffffb0", "#ffffff00" },
      }),
    },
  },
}
for i = 1, 3 do children[#children + 1] = include "minions/web.lua" ("Web" .. i, "toothTop", 3) end

local spiders, waiting = {}, {}
for i = 1, 4 do
  spiders[i] = "Child" .. i
  waiting[i] = {
    prefab = "minions/SpiderWhite",
    name = spiders[i],
    active = false,
    children = { { name = "Body", Spider = { toughness = 0.65 } } },
  }
end
children[#children + 1] = {
  name = "Spiders",
  position = { 0, 0.08, 0 },
  SpiderManager = { spiderArray = spiders, posA = { -1.3, 0, 0 }, posB = { 1.4, 0, 0 } },
  children = waiting,
}

return { name = "SpiderQueen", active = false, position = { 0, -1.3, 0 }, children = children }
