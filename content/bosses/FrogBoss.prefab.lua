-- The frog: nobody can hurt him enough by hand. Three of his lamps are a third of his life each. The fourth hangs on the
-- one beside it and goes with it; alone it is worth nothing.
local around = include "bosses/around.lua"

local function lamp(hp, light, ...)
  local calls = {
    call("Lose", "lamp"), call("Hide", light), call("Sound", "bodySplatMinion"), call("Sound", "frogScream"),
    call("Spores", "ParticleSystem.Play", true),
  }
  for _, more in ipairs { ... } do calls[#calls + 1] = more end
  return { hp = hp, hurts = false, kills = false, lock = true, readyAt = 0.2, wounds = calls }
end
local function eye(lid)
  return { hp = "eyeHP", hurts = false, kills = false, wounds = { call("Sound", "frogScream"), call("Hide", lid) } }
end

local parts = {
  Body = { pieces = 4 }, leftLeg = {}, rightLeg = {}, leftHand = {}, rightHand = {},
  leftEye = eye "leftLid", rightEye = eye "rightLid",
  leftMR = lamp("leftMRHP", "leftLight"), rightMR = lamp("rightMRHP", "rightLight"),
  midLeftMR = lamp(
    "midLeftMRHP", "midLeftLight", call("Hide", "midRightLight"), call("Drop", "midRightMR"), call("Drop", "midLeftMR")
  ),
  midRightMR = { hp = "midRightMRHP", hurts = false, kills = false, readyAt = 0.2, wounds = call("Hide", "midRightLight") },
}

local shadow = around.shadow("bosses/frog", { 0, -0.1, 0 })
shadow.scale = 0.86

return {
  name = "Frog", active = false, position = { 0, -1.1, 0 }, Animator = { rig = "bosses/frog" },
  Frog = {
    rootAnimator = "Frog", shakingTrans = "Shaking", shakingStrength = 0.05,
    health = "HP", interval = "actionInterval", isDamageable = false,
    figures = include "bosses/FrogConfig.lua",
    chest = "Chest", night = "Night", swarm = "Swarm",
    music = "frogBattle", lastCry = "frogDead",
    scream = "frogScream", executionOffset = { 0, 0.9, 0 }, electrocuted = { 0, 1.5, 0 },
    wordsWinning = "FrogWins",
    parts = parts,
    wounds = {
      0.7, call("MusicPhase", 2), 0.37, call("MusicPhase", 3),
      -- His next stomp after each lamp comes from high above.
      0.7, call("Dim", 0.35), 0.7, call("Say", "FrogOnce"), 0.7, call("Animator.SetBool", "IsFurious", true),
      0.37, call("Dim", 0.6), 0.37, call("Say", "FrogTwice"), 0.37, call("Animator.SetBool", "IsFurious", true),
      0.05, call("Dim", 0.82), 0.05, call("Say", "FrogSold"), 0.05, call("Animator.SetTrigger", "Bare"),
    },
    attacks = {
      lick = { damage = "lickDamage", blockDamage = "lickBlockDamage", onHit = "bosses/Drool" },
      stomp = { damage = "stompDamage", blockDamage = "stompBlockDamage", shaking = "strong", sound = "strongAttack" },
      swarm = { damage = "swarmDamage", blockDamage = "swarmBlockDamage", share = 1 / 16 },
    },
    actions = {
      { trigger = "Lick", weight = 35 }, { trigger = "Swarm", weight = 30 }, { trigger = "Stomp", weight = 35 },
    },
  },
  children = {
    around.floor(-1.22),
    {
      name = "Night",
      picture = "bosses/frog#night",
      position = { 0, 1.1, 0 },
      scale = 1.3,
      sprite = { sortingLayer = "Monster", order = -2, color = "#ffffff00" },
    },
    shadow,
    {
      name = "Chest",
      picture = "bosses/frog#chest",
      position = { 0, 0, 0 },
      scale = 0.86,
      sprite = { sortingLayer = "Monster", order = 18 },
    },
    { name = "Shaking", children = {
      include "combat/puppet.lua" ("bosses/frog", {
        at = { 0, 0, 0 }, scale = 0.86,
        bare = "root leftHole rightHole midLeftHole midRightHole leftLight rightLight midLeftLight midRightLight "
          .. "PuffUp PuffUpFull maw tongue leftSocket rightSocket leftLid rightLid",
      }),
    } },
    { name = "Flies", position = { 0, 0.5, 0 }, children = { { name = "Swarm", ParticleSystem = {
      playOnShow = false, looping = true, sortingLayer = "MonsterSkill", order = 70,
      pictures = { "bosses/frog#fly" },
      rate = 60, life = { 0.7, 1.2 },
      speed = { 0.8, 2.6 }, flutter = 9, size = { 0.16, 0.3 }, sizeOverLife = { 0.3, 1, 3.4 }, turn = { -40, 40 },
      colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
    } } } },
    around.motes("Dust", { 0, -0.2, 0 }, {
      order = 40, pictures = { "screen/motes#smoke" },
      burst = 34, duration = 0.1, life = { 0.6, 1.3 },
      shape = "line", extent = { 3.2, 0 }, speed = { 0.8, 2.8 }, angle = 90, spread = 170, drag = 2.4,
      size = { 0.3, 0.8 }, sizeOverLife = { 0.5, 1, 1.4 },
      colors = { "#8a9a7a", "#7a6a90" }, colorOverLife = { "#ffffff90", "#ffffff50", "#ffffff00" },
    }),
    around.motes("Spores", { 0, 1.6, 0 }, {
      order = 41, burst = 70, duration = 0.1, life = { 1, 2.4 },
      shape = "line", extent = { 2.4, 0 }, speed = { 0.4, 2.2 }, drag = 1.5, gravity = 0.05, flutter = 2,
      size = { 0.04, 0.12 },
      colors = { "#f4ffb8", "#e0ff98" }, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
    }),
  },
}
