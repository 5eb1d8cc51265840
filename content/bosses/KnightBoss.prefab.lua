-- The knight: a door with a helmet. As long as his shield is whole, only his legs and his sword can be reached; without
-- its upper half his chest lies bare, and in the end all of him.
local around = include "bosses/around.lua"

local function all(word, parts)
  local calls = {}
  for part in parts:gmatch "%S+" do calls[#calls + 1] = call(word, part) end
  return calls
end
local function at(share, calls, into)
  for _, one in ipairs(calls) do
    into[#into + 1] = share
    into[#into + 1] = one
  end
  return into
end
local broken = { call("Sound", "KnightShieldBreak"), call("Dust", "ParticleSystem.Play", true) }

local shield = { 0.85, call("ShieldUp"), 0.6, call("Show", "shieldCrack"), 0.45, call("ShieldUp") }
at(0.4, broken, shield)
at(0.4, all("Hide", "shieldCrack shield"), shield)
at(0.4, all("Open", "upperBody rightShoulder leftShoulder"), shield)
at(0.4, { call("Show", "shieldBreak"), call("MusicPhase", 2), call("CrackShield"), call("Say", "KnightOrder") }, shield)
at(0, broken, shield)
at(0, all("Hide", "shieldBreak swordOneHand"), shield)
at(0, all("Open", "lowerBody leftThigh rightThigh rightArm rightHand leftLegArmor leftArm"), shield)
at(0, { call("Show", "swordTwoHand"), call("MusicPhase", 3), call("BreakShield"), call("Say", "KnightOpen") }, shield)

local steel, rings = "KnightHitOnArmor", "KnightHitOnSword"
local open, hidden, sword = { sound = steel }, { covered = true, sound = steel }, { sound = rings }
local function armour(hp, more)
  local part = { hp = hp, hurts = false, poise = false, kills = false }
  for key, value in pairs(more or {}) do part[key] = value end
  return part
end
local cloth = armour "MaxAdditionalObjectsHP"
local parts = {
  head = { hp = "MAXHeadHP", hurts = false, kills = false, lock = true, readyAt = 0.2, sound = steel },
  leftLeg = open, leftFoot = open, rightleg = open, rightFoot = open, swordOneHand = sword, swordTwoHand = sword,
  upperBody = { covered = true, pieces = 3, sound = steel }, lowerBody = hidden, leftThigh = hidden,
  rightThigh = hidden,
  leftShoulder = hidden, rightShoulder = hidden, rightArm = hidden, rightHand = hidden,
  leftArm = {
    hp = "MaxLeftArmHP", covered = true, lock = true, readyAt = 0.2, sound = steel,
    wounds = { call("StaggerEvent"), call("Sound", "FadeInMetalCollision") },
  },
  shield = armour("MAXShieldHP", {
    cuts = false, lock = true, readyAt = 0.2, wounds = shield, sound = "KnightShieldHit",
  }),
  shieldBreak = {
    shares = "shield", hurts = false, poise = false, kills = false, cuts = false, sound = "KnightShieldHit",
  },
  leftLegArmor = armour("leftLegArmor", { covered = true, sound = steel }),
  cape = cloth, collar = cloth, midCloth = cloth, rightLegCloth = cloth, scarf = cloth,
}

local function along_the_blade(fire)
  fire.rotation = 22  -- as he holds it in the drawing
  return fire
end
local cloth_dress = { layer = "Destructible" }
local aura = around.motes("HealingAura", { 0, 0.5, 0 }, {
  looping = true, rate = 40, shape = "box", extent = { 1.9, 0.8 }, angle = 90, spread = 10,
  life = { 0.9, 1.8 }, speed = { 0.4, 0.9 }, size = { 0.05, 0.14 },
  colors = { "#9ff0c8" }, colorOverLife = around.glow,
})
aura.SoundEmitter = { event = "KnightHealingLoop" }

return {
  name = "Knight", active = false, position = { 0, -1.25, 0 }, Animator = { rig = "bosses/knight" },
  Knight = {
    figures = include "bosses/KnightConfig.lua",
    rootAnimator = "Knight", shakingTrans = "Shaking", shakingStrength = 0.04, health = "MAXHP", poise = "MAXPoise",
    interval = "actionInterval", intervalSpread = 0.15, isDamageable = false, music = "knightBattle",
    fireBall = "bosses/KnightFireBall", floatingWeapons = "bosses/FloatingWeapons", HealingAura = "HealingAura",
    fireBuff = "FireBuff", healingLoopSound = "HealingAura",
    executionOffset = { 0, 1.3, 0 }, electrocuted = { 0.5, 2.2, 0 }, blood = false,
    wordsAgain = "KnightAgain", wordsWinning = "KnightWins",
    bodyExplosion = false,
    heart = "upperBody", parts = parts,
    attacks = {
      slash = { damage = "slashDamage", blockDamage = "slashBlockDamage", sound = "Axe", onHit = "bosses/AxeScar" },
      shieldAttack = {
        damage = "shieldAttackDamage", blockDamage = "shieldAttackBlockDamage", shaking = "strong", sound = "hit",
      },
      bash = { damage = "bashDamage", blockDamage = "bashBlockDamage", sound = "hit" },
      twoHandedSlash = {
        damage = "twoHandedSlashDamage", blockDamage = "twoHandedSlashBlockDamage", sound = "Axe",
        onHit = "bosses/AxeScar",
      },
      fireSlash = {
        damage = "fireSlashDamage", blockDamage = "fireSlashBlockDamage", sound = "Axe", onHit = "bosses/AxeScar",
      },
    },
    actions = {
      { trigger = "Slash", percent = "slashPercent" }, { trigger = "ShieldAttack", percent = "shieldAttackPercent" },
      { trigger = "Bash", percent = "bashPercent" },
      { trigger = "Bash", phase = "ShieldUp" },
      { trigger = "TwoHandedSlash", phase = "ShieldBreak", percent = "twohandedSlashPercent" },
      {
        trigger = "TwoHandBuff", phase = "ShieldBreak", percent = "buffPercent", needs = "leftArm", wait = 12,
        instead = "TwoHandedSlash",
      },
      { trigger = "TwoHandedFireBall", phase = "ShieldBreak", percent = "twohandedFirebBallPercent" },
      {
        trigger = "FireBall", phase = "ShieldBreak", percent = "fireBallPercent", needs = "leftArm",
        instead = "TwoHandedSlash",
      },
    },
  },
  children = {
    around.floor(-1),
    { name = "Lunge", position = { -0.05, 0, 0 }, children = {
      around.shadow("bosses/knight", { 0, 0, 0 }),
      { name = "Shaking", children = { include "combat/puppet.lua" ("bosses/knight", {
        at = { 0, 1, 0 }, scale = 0.9, layer = "Metal", bare = "shieldCrack", seen = "eyes",
        dress = {
          cape = cloth_dress, collar = cloth_dress, midCloth = cloth_dress, rightLegCloth = cloth_dress,
          scarf = cloth_dress,
        },
        hang = {
          swordTwoHand = { along_the_blade(around.motes("FireBuff", { -0.36, 0.9, 0 }, {
            looping = true, pictures = { "minions/scraps#flame", "minions/scraps#flame2" }, rate = 60, shape = "box",
            extent = { 0.12, 1.5 }, life = { 0.2, 0.45 }, angle = 90, spread = 40, speed = { 0.3, 1 },
            size = { 0.2, 0.42 }, turn = { -25, 25 }, sizeOverLife = { 0.5, 1, 0 },
          })) },
        },
      }) } },
    } },
    { name = "AboveHim", position = { -0.9, 2, 0 } }, { name = "AtHisHand", position = { 1, 1.2, 0 } },
    aura,
    around.motes("Spark", { 0, 1.7, 0 }, {
      pictures = { "combat/effects#string" }, burst = 8, duration = 0.1, life = { 0.1, 0.3 }, shape = "circle",
      extent = { 0.6, 0 }, speed = 0,
      size = { 0.6, 1.5 }, turn = { 0, 360 }, colorOverLife = { "#ffffff", "#ffffff00" },
    }),
    around.motes("Dust", { 0.7, 1, 0 }, {
      burst = 44, duration = 0.1, life = { 0.5, 1.2 }, shape = "box", extent = { 1, 1.4 }, speed = { 0.4, 2.2 },
      outward = true, drag = 2, size = { 0.05, 0.3 },
      colors = { "#c8283e", "#2a3f80", "#8a94b0" }, colorOverLife = { "#ffffffe0", "#ffffff00" },
    }),
    around.motes("Quake", { 0, 0.05, 0 }, {
      burst = 50, duration = 0.1, life = { 0.5, 1.1 }, shape = "line", extent = { 2.4, 0 }, speed = { 0.8, 2.8 },
      angle = 90, spread = 170, drag = 2,
      size = { 0.1, 0.4 }, colors = { "#8a94b0", "#5a6078" }, colorOverLife = { "#ffffffc0", "#ffffff00" },
    }),
    around.motes("Drag", { -0.9, 0.1, 0 }, {
      pictures = { "combat/slash#spark" }, rate = 90, duration = 0.7, life = { 0.2, 0.5 }, angle = 130, spread = 50,
      speed = { 1, 3 }, gravity = 0.6,
      size = { 0.05, 0.14 }, colors = { "#ffe08a", "#ffb04a" }, sizeOverLife = { 1, 0 },
    }),
  },
}
