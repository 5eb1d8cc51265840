-- The burning wheel: all of it is one life, and what is hit of the carter gets angry.
local parts = { wheel = { lock = true } }
for _, face in ipairs { "sadFace", "angryFace", "sadFaceFront", "angryFaceFront" } do parts[face] = {} end

local wood = { layer = "Destructible" }
-- It rolls fast enough to run into a slash that still hangs in the air.
local rolling = { layer = "Destructible", TriggerHandler = { enableTriggerDetection = true } }
local embers = { name = "Embers", position = { 0, 0.8, 0 }, ParticleSystem = {
  sortingLayer = "Monster", order = 30, pictures = { "combat/slash#spark" }, rate = 14, looping = true,
  shape = "circle",
  extent = { 0.7, 0 }, angle = 90, spread = 50, life = { 0.6, 1.3 }, speed = { 0.3, 0.9 }, flutter = 2,
  size = { 0.03, 0.07 },
  sizeOverLife = { 1, 0.8, 0 }, colors = { "#ffb050", "#ff7a3a" },
} }

return {
  name = "WheelMonster",
  active = false,
  children = {
    {
      name = "Body",
      Animator = { rig = "minions/wheelMonster", startsAnywhere = true },
      SlashAnswer = { effect = "minions/Sparks" },
      WheelMonster = {
        figures = include "minions/WheelMonsterConfig.lua",
        rootAnimator = "Body", shakingTrans = "Shaking", WheelMonsterSideTrans = "Side",
        shakingStrength = 0.2, explosion = "minions/WheelBurst", interval = "attackInterval", intervalSpread = 1,
        heart = "wheel", ghostly = true,
        uiOffSet = { 0, 1.95, 0 }, electrocuted = { 0, 0.9, 0 },
        scream = "ghostwheelScream", deadSound = "ghostwheelDead",
        parts = parts,
        wounds = { 0.25, call("ReadyToBroken", "wheel") },
        attacks = { fire = { damage = "fireDamage", blockDamage = "blockFireDamage", thrown = "minions/FireBall" } },
        actions = { { trigger = "Roll" } },
      },
      children = {
        { name = "Shadow", picture = "minions/wheelMonster#shadow", position = { 0, 0, 0 },
          sprite = { sortingLayer = "Monster", order = -1 } },
        { name = "Shaking", children = { { name = "Side", position = { 0, 0.72, 0 }, children = {
          include "combat/puppet.lua" (
            "minions/wheelMonster",
            { at = { 0, 0, 0 }, bare = "fire bell", dress = { fire = wood, wheel = rolling, bell = wood } }
          ),
        } } } },
        embers,
      },
    },
  },
}
