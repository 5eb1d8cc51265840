-- The fallen angel: cut at the root of one wing, and it is over.
local function wing(hp) return { hp = hp, lock = true, vital = true, shakes = false } end
local paper = { Body2D = { drag = 2.4, angularDrag = 1, gravityScale = 0.7 } }  -- the wings take their time
local puppet = include "combat/puppet.lua" ("minions/fallenAngel", {
  at = { 0, 0, 0 }, scale = 0.72, bare = "seam biteFace biteFaceLeft biteFaceRight",
  dress = { leftWing = paper, rightWing = paper },
})
local laser = {
  name = "Laser",
  active = false,
  picture = "minions/fallenAngel#beam",
  position = { 0, 0, 0 },
  sprite = { sortingLayer = "MonsterSkill", order = 50 },
  SoundEmitter = { event = "fallenAngelLaserAttack", whileShown = true },
}
for _, bone in ipairs(puppet.children) do
  if bone.name == "biteFace" then bone.children[#bone.children + 1] = laser end
end

return {
  name = "FallenAngel",
  active = false,
  children = { {
    name = "Body",
    Animator = { rig = "minions/fallenAngel", startsAnywhere = true },
    Hovering = { curved = true, seconds = { 6, 8 }, XMax = 1.6, XMin = -1.6, YMax = 0.2, YMin = -0.2 },
    FallenAngel = {
      figures = include "minions/FallenAngelConfig.lua",
      rootAnimator = "Body", shakingTrans = "Shaking", laser = "Laser", health = "mainHP", interval = "attackinterval",
      intervalSpread = 0.4, hesitates = 1,
      isDamageable = false, heart = "body", souls = 4, uiOffSet = { 0, 0.95, 0 },
      electrocuted = { 0, 0.4, 0 }, scream = "crazyMouseScream", deadSound = "newEyemonsterDead",
      parts = { body = {}, leftWing = wing "leftWingHP", rightWing = wing "rightWingHP" },
      attacks = {
        melee = { damage = "meleeDamage", blockDamage = "meleeBlockDamage", onHit = "minions/Scratch" },
        laser = {
          damage = "laserDamage", blockDamage = "laserBlockDamage", share = 0.05, shaking = "micro", sound = "none",
          blockSound = "spell",
          onBlock = "minions/FireBurst", onHit = "minions/FireBurst",
        },
      },
      actions = { { trigger = "Attack" }, { trigger = "LaserAttack" } },
    },
    children = {
      { name = "Column", active = false, picture = "minions/fallenAngel#beam", position = { 0, 2.2, 0 }, scale = 1.3,
        sprite = { sortingLayer = "Monster", order = -2 } },
      { name = "Shaking", children = { puppet } },
    },
  } },
}
