-- The Saint: a hand, a foot, a leg comes back as somebody else. Only the head is his own, and with it all of him ends.
local around = include "bosses/around.lua"

local function phantom(limb, after) return call("FadeInPhantom", limb, after) end
local function limb(hp, ...)
  return { hp = hp, lock = true, wounds = { call("CriticalStrike"), call("Sound", "TheSaintScream"), ... } }
end
local function leg(side)
  local foot = side .. "Foot"
  return limb(
    side .. "LegHP", call("Drop", foot), call("Show", side .. "LegBlood"), phantom(side .. "PhantomLeg", 4),
    phantom(side .. "PhantomFoot", 4)
  )
end
local function hand(side)
  return limb(side .. "HandHP", call("Show", side .. "HandBlood"), phantom(side .. "PhantomHand", 1))
end
local function foot(side)
  return limb(side .. "FootHP", call("Show", side .. "FootBlood"), phantom(side .. "PhantomFoot", 1))
end

local parts = {
  head = { hp = "headHP", lock = true, wounds = call("Lose", "everything") },
  body = {}, butt = {}, leftUpperArm = {}, rightUpperArm = {}, leftLowerArm = {}, rightLowerArm = {},
  leftLeg = leg "left", rightLeg = leg "right", leftFoot = foot "left", rightFoot = foot "right",
  leftHand = hand "left", rightHand = hand "right",
}
-- The earlier saints, by the part on which they sleep.
local tattoos = {
  body = "frontTattoo",
  rightUpperArm = "upperRightArmTattoo",
  rightLowerArm = "lowerRightArmTattoo",
  leftUpperArm = "upperLeftArmTattoo",
  leftLowerArm = "lowerLeftArmTattoo",
}
local seen = { "glory" }
for _, tattoo in pairs(tattoos) do seen[#seen + 1] = tattoo end
for _, side in ipairs { "left", "right" } do
  for _, limb in ipairs { "Leg", "Foot", "Hand" } do
    seen[#seen + 1] = side .. limb .. "Blood"
    seen[#seen + 1] = side .. "Phantom" .. limb
  end
end

local function light(name, more)
  return around.motes(name, { 0, 0.95, 0 }, { colorOverLife = around.glow }, more)
end

return {
  name = "TheSaintBoss", active = false, position = { 0, -1, 0 }, Animator = { rig = "bosses/theSaintBoss" },
  TheSaintBoss = {
    figures = include "bosses/TheSaintBossConfig.lua",
    rootAnimator = "TheSaintBoss", shakingTrans = "Shaking", shakingStrength = 0.05, health = "HP",
    interval = "actionInterval", intervalSpread = 0.4,
    figure = "Figure", greenMissilePlace = "GreenMissilePlace", fallenAngels = "bosses/FallenAngels",
    humanShapeMissile = "HumanShapeMissile", wind = "Wind", following = "Following", homeward = "Homeward",
    tattoos = tattoos,
    music = "saintBattle",
    scream = "TheSaintScream", executionOffset = { 0, 1.4, 0 }, electrocuted = { 0, 1.7, 0 }, bodyExplosion = false,
    wordsAgain = "TheSaintAgain", wordsWinning = "TheSaintWins",
    heart = "body",
    parts = parts,
    attacks = {
      greenMissile = {
        damage = "missilesDamage", blockDamage = "missilesBlockDamage", thrown = "bosses/SaintGreenMissile",
      },
      humanShape = {
        damage = "humanShapeDamage", blockDamage = "humanShapeBlockDamage", sound = "normalHit", blockSound = "spell",
        condition = "Poison", onHit = "bosses/HumanShapeExplosion", onBlock = "bosses/HumanShapeExplosion",
      },
      explosion = {
        damage = "explosionDamage", blockDamage = "explosionBlockDamage", sound = "normalHit", blockSound = "spell",
      },
    },
    -- As long as a volley leaves him no other does.
    actions = {
      { trigger = "Move", weight = 35 },
      { trigger = "SummonEnergyBalls", weight = 35, wait = 0.4, instead = "Move" },
      { trigger = "Move", phase = "IsHigher", weight = 35 },
      { trigger = "SummonEnergyBalls", phase = "IsHigher", weight = 35, wait = 0.3, instead = "Move" },
      { trigger = "Explosion", phase = "IsHigher", weight = 30 },
    },
  },
  children = {
    { name = "Wind", SoundEmitter = { event = "flyingWindAmb", whileShown = true } },
    { name = "Figure", position = { 0, 0.71, 0 }, children = { { name = "Shaking", children = {
      include "combat/puppet.lua" ("bosses/theSaintBoss", {
        at = { 0, 0, 0 }, scale = 0.85, bare = "mantle halo crook",
        seen = table.concat(seen, " "),
      }),
    } } } },
    { name = "GreenMissilePlace" },
    { name = "HumanShapeMissile", active = false, picture = "bosses/theSaintBoss#stranger", position = { 0, 0, 0 },
      scale = 1.5, sprite = { sortingLayer = "MonsterSkill", order = 62 },
      SoundEmitter = { event = "TheSaintHumanShapeMissile", whileShown = true },
      Swaying = { degrees = 2, period = 2 } },
    light("Following", {
      playOnShow = true, looping = true, order = -1, rate = 12, shape = "box", extent = { 2, 1.2 }, angle = -90,
      spread = 20, life = { 1.2, 2.4 }, speed = { 0.2, 0.6 },
      flutter = 1, size = { 0.04, 0.1 }, colors = { "#ffe09a", "#9ff0c8" },
    }),
    -- All light runs inwards, and then out again.
    light("Focus", {
      rate = 90, duration = 1.5, shape = "ring", extent = { 1.9, 0 }, outward = true, life = 0.8, speed = { -2.4, -2 },
      size = { 0.06, 0.16 },
      colors = { "#ffe8a8", "#ffffff", "#ffc860" },
    }),
    light("Burst", {
      pictures = { "combat/slash#flash", "screen/motes#mote" }, burst = 90, duration = 0.1, shape = "circle",
      extent = { 0.3, 0 }, outward = true, life = { 0.4, 0.9 },
      speed = { 2.5, 7 }, drag = 1.2, size = { 0.1, 0.7 }, colors = { "#ffe8a8", "#ffffff", "#ffc860" },
      colorOverLife = { "#ffffff", "#ffffff00" },
    }),
    light("Homeward", {
      pictures = { "bosses/theSaintBoss#light" }, rate = 5, duration = 4, shape = "box", extent = { 1.9, 1 },
      angle = 90, spread = 30, life = { 3, 4 }, speed = { 0.3, 0.8 },
      flutter = 1.5, size = { 0.16, 0.3 },
    }),
  },
}
