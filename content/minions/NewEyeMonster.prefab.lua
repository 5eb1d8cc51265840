-- The eye monster: three fans of blades (A above, B and C at the sides) with which it aims, and a beard that doesn't
-- matter.
local function fan(parts, dress, letter)
  local falls = {}
  for i = 1, 3 do falls[i] = call("Drop", letter .. i) end
  for i = 1, 3 do
    local leaf = { hurts = false, poise = false, kills = false, shakes = false }
    if i == 1 then
      leaf.hp, leaf.lock, leaf.wounds = letter .. "HP", true, falls
    else
      leaf.shares = letter .. "1"
    end
    parts[letter .. i] = leaf
    dress[letter .. i] = { Body2D = { drag = 2.2, angularDrag = 1, gravityScale = 0.8 } }  -- they sink like petals
  end
end

local parts = { eyeBall = {}, body = { cuts = false, shakes = false, killing = call("Loosen", "eyeBall") } }
local dress = {}
for _, letter in ipairs { "A", "B", "C", "D" } do fan(parts, dress, letter) end

-- Scraps of night that run into the pupil.
local dark_energy = { name = "darkEnergy", ParticleSystem = {
  playOnShow = false, sortingLayer = "MonsterSkill", order = 58, pictures = { "combat/effects#shadowScrap" }, rate = 55,
  duration = 1.7, shape = "ring", extent = { 1, 0 }, outward = true, speed = { -2.2, -1.6 }, life = 0.5, world = false,
  size = { 0.05, 0.16 }, turn = { 0, 360 }, spin = { -400, 400 }, sizeOverLife = { 0.4, 1, 0.5 },
} }

return {
  name = "NewEyeMonster",
  active = false,
  children = {
    {
      name = "Body",
      Animator = { rig = "minions/newEyeMonster", startsAnywhere = true },
      Hovering = {},
      NewEyeMonster = {
        figures = include "minions/NewEyeMonsterConfig.lua",
        rootAnimator = "Body", shakingTrans = "Shaking",
        health = "eyeHP", interval = "attackCD", intervalSpread = 0.3, heart = "eyeBall", souls = 4,
        uiOffSet = { 0, 1.05, 0 }, electrocuted = { 0, 0.7, 0 },
        scream = "newEyemonsterScream", deadSound = "newEyemonsterDead",
        parts = parts,
        attacks = { shadow = {
          damage = "shadowMissleDamage", blockDamage = "shadowMissleBlockDamage", thrown = "minions/ShadowMissile",
        } },
        actions = { { trigger = "Charge" } },
      },
      children = { { name = "Shaking", children = {
        include "combat/puppet.lua" ("minions/newEyeMonster",
          { at = { 0, 0, 0 }, bare = "pupil lowerLid lid", dress = dress }),
        dark_energy,
      } } },
    },
  },
}
