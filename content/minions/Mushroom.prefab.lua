-- The mushroom: undress it, then cut. Coat, cap and fists come off; only what the coat covered can be hurt to the end.
local function limb(hp, name)
  return { hp = hp, lock = true, shakes = false, wounds = call("Drop", name), killing = call("Blast", "body") }
end
local leg = { shakes = false, killing = call("Blast", "body") }
local parts = {
  leftLeg = leg, rightLeg = leg,
  leftArm = limb("leftArmHP", "leftArm"), rightArm = limb("rightArmHP", "rightArm"),
  body = { covered = true },
  bodySkin = {
    hp = "bodySkinHP", lock = true, hurts = false, kills = false,
    wounds = { call("Drop", "bodySkin"), call("Blast", "body"), call("Open", "body") },
  },
  head = { hp = "headHP", lock = true, kills = false, shakes = false, wounds = { call("Drop", "head"), call("LoseHead") } },
}
local function cloud(name, y, more)
  local system = {
    playOnShow = false, sortingLayer = "Monster", order = 40, pictures = { "minions/spells#spore" }, burst = 34,
    duration = 0.1,
    life = { 0.7, 1.6 }, speed = { 0.4, 1.6 }, drag = 1.6, size = { 0.1, 0.34 }, turn = { 0, 360 }, spin = { -60, 60 },
    gravity = 0.06,
    colorOverLife = { "#ffffffd0", "#ffffff90", "#ffffff00" }, sizeOverLife = { 0.5, 1, 1.3 },
  }
  for key, value in pairs(more) do system[key] = value end
  return { name = name, position = { 0, y, 0 }, ParticleSystem = system }
end

return {
  name = "Mushroom",
  active = false,
  children = { {
    name = "Body",
    Animator = { rig = "minions/mushroom", startsAnywhere = true },
    Mushroom = {
      figures = include "minions/MushroomConfig.lua",
      rootAnimator = "Body", shakingTrans = "Shaking", heart = "body", uiOffSet = { 0, 1.95, 0 },
      electrocuted = { 0, 1.2, 0 },
      scream = "mushroomScream", deadSound = "mushroomDead", explosion = "minions/SporeBurst",
      parts = parts,
      attacks = { jump = { damage = "jumpAttackDamage", shaking = "strong", sound = "strongAttack" } },
      actions = { { trigger = "Attack", needs = "head", instead = "JumpAttack" }, { trigger = "JumpAttack" } },
    },
    children = {
      { name = "Shadow", picture = "minions/mushroom#shadow", position = { 0, 0, 0 }, scale = 0.62,
        sprite = { sortingLayer = "Monster", order = -1 } },
      { name = "Shaking", children = { { name = "Stand", children = {
        include "combat/puppet.lua" ("minions/mushroom", {
          at = { 0, 0.27, 0 }, scale = 0.62, bare = "power1 power2 power3",
          -- the cap sails down last
          dress = { head = { Body2D = { drag = 2.6, angularDrag = 1, gravityScale = 0.6 } } },
        }),
      } } } },
      cloud("Powder", 1.3, { shape = "box", extent = { 1.1, 0.2 }, angle = 270, spread = 120 }),
      cloud("Dust", 0.05, { shape = "box", extent = { 1, 0.05 }, angle = 90, spread = 170, speed = { 0.8, 2.4 } }),
    },
  } },
}
