-- The demon: take away what he does, not what he is. Both arms and one leg are worth an attack each.
local around = include "bosses/around.lua"

local function lost(words, ...)
  local calls = { call("StaggerEvent"), call("Sound", "demonScream"), call("Mock", words) }
  for _, part in ipairs { ... } do calls[#calls + 1] = call("Drop", part) end
  return calls
end
local function limb(hp, wounds) return { hp = hp, readyAt = 0.2, lock = true, wounds = wounds } end

local right_leg = limb("rightLegHP", lost("DemonWithoutLeg", "legRight"))
right_leg.cuts = false
local parts = {
  body = {}, shorts = {}, handLeft = {}, handRight = {}, legLeft = {}, legRight = {}, thighLeft = {},
  thighRight = right_leg,
  upperArmLeft = limb("leftUpperArmHP", lost("DemonWithoutLeftArm", "upperArmLeft", "armLeft", "handLeft", "weapon")),
  armLeft = { shares = "upperArmLeft", breaks = false },
  upperArmRight = limb("rightUpperArmHP", lost("DemonWithoutRightArm", "upperArmRight", "armRight", "handRight")),
  armRight = { shares = "upperArmRight", breaks = false },
  normalFace = limb("headHP", {
    call("Sound", "demonScream"), call("Drop", "normalFace"), call("Drop", "hair"), call("Drop", "hornLeft"),
    call("Drop", "hornRight"),
  }),
  weapon = {
    hp = "weaponHP", readyAt = 0.2, hurts = false, poise = false, kills = false,
    wounds = lost("DemonWithoutWeapon", "weapon"),
  },
  hair = { hp = "hairHP", hurts = false, poise = false, kills = false },
}

return {
  name = "Demon", active = false, position = { 0, -1.25, 0 }, Animator = { rig = "bosses/demon" },
  Demon = {
    figures = include "bosses/DemonConfig.lua",
    rootAnimator = "Demon", shakingTrans = "Shaking", shakingStrength = 0.06,
    health = "HP", interval = "actionInterval",
    angryFace = "angryFaceSkin", lightningBall = "bosses/LightningBall",
    music = "demonBattle", lastCry = "demonDead",
    scream = "demonScream", lastWord = "Boss/Demon", executionOffset = { 0, 1.3, 0 }, electrocuted = { 0, 1.9, 0 },
    wordsWinning = "DemonWins",
    parts = parts, wounds = { 0.5, call("MusicPhase", 2) },
    attacks = {
      slash = { damage = "slashDamage", sound = "DeepPunch", onHit = "bosses/AxeScar" },
      claw = { damage = "clawDamage", sound = "Sharp", onHit = "minions/Scratch" },
      stomp = { damage = "stompDamage", blockDamage = "stompBlockDamage", sound = "strongAttack" },
    },
    actions = {
      { trigger = "MeleeAttack", percent = "slashPercent", needs = "weapon", instead = "Claw Stomp" },
      { trigger = "Claw", percent = "clawPercent", needs = "upperArmRight", instead = "MeleeAttack Stomp" },
      { trigger = "Stomp", percent = "stompPercent", needs = "legRight", instead = "MeleeAttack Claw" },
      { trigger = "Summon", percent = "summonPercent", needs = "upperArmRight", instead = "MeleeAttack Stomp" },
    },
  },
  children = {
    around.floor(-1),
    around.motes("Sky", { 0, 1.9, 0 }, {
      order = -3, pictures = { "combat/effects#string" },
      burst = 6, rate = 16, duration = 1.6, life = { 0.12, 0.35 },
      shape = "box", extent = { 5, 1.6 }, speed = 0, size = { 1, 3 }, turn = { 50, 130 },
      colorOverLife = { "#ffffff", "#ffffff00" },
    }),
    around.shadow("bosses/demon", { 0, 0, 0 }),
    {
      name = "Seated",
      active = false,
      picture = "bosses/demon#seated",
      position = { 0, 0, 0 },
      sprite = { sortingLayer = "Monster", order = 30 },
    },
    { name = "Figure", children = { { name = "Shaking", children = {
      include "combat/puppet.lua" ("bosses/demon", {
        at = { -0.2, 0.85, 0 }, bare = "angryFace hornLeft hornRight stumpRight",
        dress = { weapon = { layer = "Metal" } },
      }),
    } } } },
    around.motes("Dust", { 0, 0.05, 0 }, {
      order = 40, burst = 40, duration = 0.1, life = { 0.5, 1.1 },
      shape = "line", extent = { 1.6, 0 }, speed = { 0.8, 2.6 }, angle = 90, spread = 170, drag = 2,
      size = { 0.1, 0.4 },
      colors = { "#8a7a9a", "#5a4a6a" }, colorOverLife = { "#ffffffc0", "#ffffff00" },
    }),
  },
}
