-- The ninja with a sword. On the easy road he is half asleep; on the hard one he throws three stars at a time, kneels
-- down to a strong slash, and has an ultimate. An arm that is gone takes along what it did.
local around = include "bosses/around.lua"

local easy = {
  { trigger = "MeleeAttack", weight = 30, needs = "leftArm", instead = "Shoot" },
  { trigger = "CastShadow", weight = 20, needs = "rightArm", rests = 8, instead = "MeleeAttack Shoot" },
  { trigger = "ShadowClone", weight = 20, needs = "rightArm", instead = "MeleeAttack Shoot" },
  { trigger = "Shoot", weight = 30, needs = "rightArm", instead = "MeleeAttack" },
}
local hard = {
  { trigger = "MeleeAttack", weight = 15, needs = "leftArm", instead = "StrongShoot" },
  { trigger = "CastShadow", weight = 15, needs = "rightArm", rests = 8, instead = "MeleeAttack StrongShoot" },
  { trigger = "ShadowClone", weight = 15, needs = "rightArm", instead = "MeleeAttack StrongShoot" },
  { trigger = "StrongShoot", weight = 20, needs = "rightArm", instead = "MeleeAttack" },
  { trigger = "StrongMeleeAttack", weight = 15, needs = "leftArm", instead = "StrongShoot" },
  { trigger = "Ultimate", weight = 20, needs = "leftArm", rests = 20, first = 20, instead = "StrongShoot" },
}

local function lost(stub, ...)
  local calls = { call("CriticalStrike"), call("Sound", "ninjaScream"), call("Show", stub) }
  for _, part in ipairs { ... } do calls[#calls + 1] = call("Drop", part) end
  return calls
end
local function breaks(hp, wounds, defense)
  return { hp = hp, readyAt = 0.2, lock = true, cuts = false, defense = defense, wounds = wounds }
end
-- Who dodges spares himself, but for his arms: one is always in the way.
local flesh = { defense = "dodge" }
local parts = {
  leftLeg = flesh, rightLeg = flesh, leftHand = flesh, rightHand = flesh,
  body = { defense = "dodge", pieces = 3 }, face = { defense = "dodge", pieces = 2 },
  sword = { hurts = false, poise = false, kills = false },
  mask = breaks("maskHP", { call("Sound", "ninjaScream"), call("Drop", "mask") }, "dodge"),
  leftArm = breaks("leftArmHP", lost("leftStub", "leftArm", "leftForeArm", "leftHand", "sword")),
  rightArm = breaks("rightArmHP", lost("rightStub", "rightArm", "rightForeArm", "rightHand")),
  leftForeArm = { shares = "leftArm", cuts = false, defense = "dodge" }, rightForeArm = { shares = "rightArm", cuts = false },
}

local function motes(name, more)
  return around.motes(name, { 0, 1.1, 0 }, { pictures = { "combat/slash#spark" }, colorOverLife = around.glow }, more)
end

return function(isHard)
  local figures = include "bosses/NinjaWithSwordConfig.lua"
  if isHard then figures.attackInterval, figures.dodgeInterval = 0.4, 6 end
  local drawing = isHard and "bosses/ninjaWithSwordHard" or "bosses/ninjaWithSword"
  return {
    name = "NinjaWithSword", active = false, position = { 0, -1.25, 0 }, Animator = { rig = "bosses/ninjaWithSword" },
    SlashAnswer = { effect = "bosses/StrawBurst" },
    NinjaWithSword = {
      rootAnimator = "NinjaWithSword", shakingTrans = "Shaking", shakingStrength = 0.06, health = "ninjaHP",
      interval = "attackInterval", intervalSpread = 0,
      isEasyMode = not isHard, origin = "Origin", copy = "bosses/NinjaShadow",
      music = "swordNinjaBattle",
      strength = isHard and 0.88 or 0.6,
      figures = figures,
      scream = "ninjaScream", executionOffset = { 0, 1.3, 0 }, electrocuted = { 0.5, 2.3, 0 },
      ghostly = true, parts = parts, wounds = { 0.5, call("MusicPhase", 2) },
      attacks = {
        slash = { damage = "slashDamage", sound = "Sharp", onHit = "bosses/AxeScar" },
        strongSlash = {
          damage = "heavySlashDamage", blockDamage = "heavySlashBlockDamage", sound = "Sharp", onHit = "bosses/AxeScar",
        },
        ultimate = {
          damage = "ultimateDamage", blockDamage = "ultimateBlockDamage", shaking = "strong", sound = "strongAttack",
          onHit = "bosses/AxeScar",
        },
        star = { damage = "ninjaStarDamage", blockDamage = "ninjaStarBlockDamage", thrown = "bosses/NinjaStar" },
      },
      actions = isHard and hard or easy,
    },
    children = {
      around.floor(-1),
      { name = "Origin", children = { { name = "Lunge", children = {
        around.shadow(drawing, { 0, 0, 0 }),
        { name = "Shaking", children = {
          include "combat/puppet.lua" (drawing, {
            at = { 0, 0.93, 0 }, seen = "leftStub rightStub", layer = "Destructible",
            dress = {
              sword = { layer = "Metal", sprite = { sortingLayer = "Monster", order = 0 } },
              face = { layer = "Flesh" },
            },
            hang = { rightHand = { {
              name = "HeldStar", active = false, picture = "bosses/ninja#star", position = { 0, -0.2, 0 }, scale = 0.9,
              sprite = { sortingLayer = "Monster", order = 21 },
            } } },
          }),
        } },
        -- Feathers of the other one hide him.
        motes("Cloak", {
          pictures = { "bosses/ninja#feather" }, rate = 110, duration = 1.4, shape = "circle", extent = { 1, 0 },
          outward = true, life = { 0.7, 1.5 }, speed = { -0.6, 0.5 },
          flutter = 3, size = { 0.25, 0.6 }, turn = { 0, 360 }, spin = { -260, 260 },
        }),
        motes("Sings", {
          rate = 60, duration = 1.2, shape = "line", extent = { 1.6, 0 }, life = { 0.3, 0.7 }, speed = { 0.1, 0.6 },
          angle = 90, size = { 0.05, 0.12 },
          colors = { "#c890ff", "#ffffff", "#8fd0ff" },
        }),
        motes("Straw", {
          pictures = { "bosses/ninja#stalk" }, burst = 26, duration = 0.1, life = { 0.6, 1.3 }, shape = "circle",
          extent = { 0.5, 0 }, outward = true, speed = { 0.6, 2.6 },
          drag = 1.6, gravity = 0.4, size = { 0.12, 0.26 }, turn = { 0, 360 }, spin = { -240, 240 },
          colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
        }),
      } } } },
    },
  }
end
