-- The ghost who counts, as he sits in the murder rooms. (As the one who speaks he is characters/GhostOldMan.)
local puffs = { "minions/scraps#puff", "minions/scraps#puff2" }
return {
  name = "SmokingOldMan",
  Animator = { rig = "minions/ghostOldMan" },
  GhostOldMan = { cloud = "Cloud", fog = "Fog", rootAnimator = "SmokingOldMan" },
  CharacterRig = { commands = { GhostOldMan_Smoke = { call("GhostOldMan.Smoke") } } },
  children = {
    { name = "Figure", children = { include "combat/puppet.lua" ("minions/ghostOldMan",
      { at = { 0, 0.3, 0 }, scale = 0.8, plain = true }) } },
    { name = "Cloud", position = { 0, 1.1, 0 }, ParticleSystem = {
      playOnShow = false, looping = true, sortingLayer = "MonsterSkill", order = 20, pictures = puffs, rate = 12,
      angle = 100, spread = 70,
      life = { 1.4, 2.6 }, speed = { 0.3, 0.9 }, drag = 0.6, size = { 0.2, 0.5 }, turn = { 0, 360 },
      spin = { -20, 20 }, flutter = 1,
      colors = { "#d4d6ea", "#b4b4d0", "#f2f2f8" }, sizeOverLife = { 0.3, 1, 1.1, 0 },
    } },
    { name = "Fog", position = { 0, 0.1, 0 }, ParticleSystem = {
      playOnShow = false, looping = true, sortingLayer = "MonsterSkill", order = 22, pictures = puffs, most = 160,
      shape = "box",
      extent = { 5.4, 0.7 }, angle = 0, spread = 360, life = { 6, 9 }, speed = { 0.02, 0.14 }, size = { 0.8, 1.9 },
      turn = { 0, 360 },
      spin = { -6, 6 }, colors = { "#b4b4d0", "#8a8cae", "#d4d6ea" },
      colorOverLife = { "#ffffff00", "#ffffffb0", "#ffffffb0", "#ffffff00" },
    } },
  },
}
