-- The lamp ghost: dark means teeth, bright means fire. His paper strips can be torn off; he doesn't mind.
local strip = { Body2D = { drag = 4, angularDrag = 2 } }
local light = { Body2D = { gravityScale = 0, drag = 9 } }  -- the last of it stays in the air
return {
  name = "GhostLampMonster",
  active = false,
  children = { {
    name = "Body",
    Animator = { rig = "minions/ghostLamp" },
    Hovering = { XMax = 2.1, XMin = -1.9, YMax = 0.12, YMin = -0.3, seconds = { 7, 9 }, curved = true,
      facesMiddle = true },
    SlashAnswer = { effect = "minions/EmberCloud", sound = "ghostLampGetAttacked" },
    Minion = {
      figures = include "minions/GhostLampConfig.lua",
      rootAnimator = "Body", shakingTrans = "Shaking", shakingStrength = 0.2, ghostly = true,
      uiOffSet = { 0, 1.2, 0 }, electrocuted = { 0, 0.3, 0 },
      scream = "ghostLampScream", deadSound = "ghostLampDead", explosion = "minions/EmberBurst",
      parts = {
        headTop = { lock = true }, headDown = { shares = "headTop" },
        hairLeft = { hp = "leftHairHP", lost = call("Drop", "hairLeft2") }, hairLeft2 = { of = "hairLeft" },
        hairRight = { hp = "rightHairHP", lost = call("Drop", "hairRight2") }, hairRight2 = { of = "hairRight" },
      },
      wounds = {
        0.25, call("ReadyToBroken", "headTop"), call("ReadyToBroken", "headDown"),
        0, call("Flame", "ParticleSystem.Stop", true), call("Flame", "SoundEmitter.Stop"), call("Hide", "light"),
        call("Show", "fireInTheMouth"),
      },
      attacks = {
        bite = { damage = "attackDamage" },
        fire = {
          damage = "fireAttackDamage", share = 1 / 16, blockSound = "spell", onHit = "minions/FlameLick",
          onBlock = "minions/FlameLick",
        },
      },
      actions = { { trigger = "Attack" }, { trigger = "Fire" } },
    },
    children = { { name = "Shaking", children = {
      include "combat/puppet.lua" ("minions/ghostLamp", {
        at = { 0, 0, 0 }, scale = 0.56, layer = "Destructible", bare = "light fireInTheMouth",
        dress = { hairLeft = strip, hairLeft2 = strip, hairRight = strip, hairRight2 = strip, fireInTheMouth = light },
      }),
      { name = "Flame", position = { 0, 0, 0 }, SoundEmitter = { event = "ghostLampFireAttck" }, ParticleSystem = {
        playOnShow = false, looping = true, sortingLayer = "MonsterSkill", order = 66, rate = 50, shape = "circle",
        extent = { 0.1, 0 },
        pictures = { "minions/scraps#flame", "minions/scraps#flame2" }, life = { 0.5, 0.9 }, speed = { 0.3, 2.2 },
        size = { 0.8, 1.7 },
        turn = { -22, 22 }, spin = { -40, 40 }, gravity = -0.1, sizeOverLife = { 0.1, 0.5, 0.9, 1.2 },
        colorOverLife = { "#ffffff", "#ffffff", "#ffe0c0", "#ff8a6000" },
      } },
    } } },
  } },
}
