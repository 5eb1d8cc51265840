-- The harpy: her strength is on her back. Each wing is two sheets with one health, and a large piece of her life.
local around = include "bosses/around.lua"

local parts = {
  body = {}, leftThigh = {}, rightThigh = {}, leftCalf = {}, rightCalf = {},
  leftUpperArm = {}, rightUpperArm = {}, leftForearm = {}, rightForearm = {}, leftHand = {}, rightHand = {},
}
local feathers, dress = { layer = "Destructible", Body2D = { drag = 1.6, angularDrag = 1, gravityScale = 0.5 } }, {}
for _, side in ipairs { "left", "right" } do
  local wing = side .. "Wing"
  parts[wing] = {
    hp = "wingHP", readyAt = 0.2, lock = true,
    wounds = {
      call("Lose", "brokenWingDamage"),
      call("Hide", side .. "Light"), call("Hide", wing), call("Hide", wing .. "2"), call("Show", side .. "Gap"),
      call("LoseWing"), call("Sound", "HarpyScream"), call(side .. "Feathers", "ParticleSystem.Play", true),
    },
  }
  parts[wing .. "2"] = { shares = wing }
  dress[wing], dress[wing .. "2"], dress[side .. "Gap"] = feathers, feathers, { active = false }
end

-- Nothing else is left of a wing, and they take their time.
local function plumes(name, x, wide)
  return around.motes(name, { x, 1.5, 0 }, {
    pictures = { "bosses/harpy#feather" },
    burst = 110, rate = 14, duration = 2.5, life = { 1.2, 2.6 },
    shape = "box", extent = { wide or 1.9, 1.1 },
    speed = { 0.3, 2.2 }, drag = 1.8, gravity = 0.12, flutter = 2,
    size = { 0.18, 0.42 }, turn = { 0, 360 }, spin = { -120, 120 }, tumble = { 0, 200 },
    colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
  })
end

return {
  name = "Harpy", active = false, position = { 0, -1.28, 0 }, Animator = { rig = "bosses/harpy" },
  SlashAnswer = { effect = "bosses/FeatherBurst", sound = "HarpyFeatherSound" },
  Harpy = {
    figures = include "bosses/HarpyConfig.lua",
    rootAnimator = "Harpy", shakingTrans = "Shaking", shakingStrength = 0.06,
    health = "maxHP", interval = "actionInterval", intervalSpread = 0, hesitates = 1,
    fireMisslesParticle = "Arrows", feathers = "Feathers", music = "harpyBattle",
    scream = "HarpyScream", lastCry = "HarpyDead",
    executionOffset = { 0, 1.5, 0 }, electrocuted = { 0, 1.9, 0 }, blood = false,
    wordsAgain = "HarpyAgain", wordsWinning = "HarpyWins", wordsDying = "HarpyDies",
    parts = parts,
    attacks = {
      claw = {
        damage = "clawDamage", blockDamage = "clawBlockDamage", share = 0.25, sound = "Sharp",
        onHit = "minions/Scratch",
      },
      fireTornado = {
        damage = "fireTornadoDamage", blockDamage = "fireTornadoBlockDamage", thrown = "bosses/FireTornado",
      },
      fireArrow = {
        damage = "fireArrowDamage", blockDamage = "fireArrowBlockDamage", share = 1 / 25, shaking = "micro",
        blockSound = "spell", onHit = "minions/FlameLick", onBlock = "minions/FireBurst",
      },
    },
    actions = {
      { trigger = "ClawAttack", percent = "clawPercent" }, { trigger = "FireAttack", percent = "fireTornadoPercent" },
      { trigger = "FireAttack2", percent = "fireArrowPercent" },
    },
  },
  children = {
    around.floor(-1),
    { name = "Ground", position = { 0, 0.35, 0 } },
    around.shadow("bosses/harpy", { 0, 0, 0 }),
    {
      name = "Crossing",
      picture = "bosses/harpy#shadow",
      position = { 0, 0.1, 0 },
      scale = { 1.8, 1.2, 1 },
      sprite = { sortingLayer = "Monster", order = -1, color = "#ffffff00" },
    },
    { name = "Shaking", children = {
      include "combat/puppet.lua" ("bosses/harpy", {
        at = { 0, 1.1, 0 },
        bare = "leftGap rightGap leftLight rightLight",
        dress = dress,
      }),
    } },
    plumes("leftFeathers", 1.1), plumes("rightFeathers", -1.1), plumes("Feathers", 0, 3.4),
    around.motes("Gust", { 0, 0.1, 0 }, {
      order = 50, pictures = { "screen/motes#mote", "bosses/harpy#feather" },
      burst = 34, duration = 0.1, life = { 0.6, 1.4 },
      shape = "line", extent = { 2, 0 }, angle = 90, spread = 170, speed = { 0.8, 3 }, drag = 2, gravity = 0.1,
      size = { 0.06, 0.18 }, spin = { -200, 200 },
      colors = { "#e8d8c8", "#ffffff" }, colorOverLife = { "#ffffffc0", "#ffffff00" },
    }),
    -- They leave her wings and fly past the player on all sides.
    around.motes("Arrows", { 0, 1.5, 0 }, {
      looping = true, sortingLayer = "MonsterSkill", order = 70, pictures = { "bosses/harpy#fireArrow" },
      rate = 34, life = 0.6, aligned = true, turn = 90,
      shape = "ring", extent = { 0.9, 0.5 }, outward = true, speed = { 2.4, 4.4 }, size = { 0.34, 0.46 },
      sizeOverLife = { 0.4, 1.2, 3.4 },
    }),
  },
}
