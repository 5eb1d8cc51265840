-- The sandworm: it never attacks. It blocks the road, and all of its doors cost it the same.
return {
  name = "SandWorm",
  Animator = { rig = "minions/sandWorm" },
  SandWorm = {
    rootAnimator = "SandWorm", shakingTrans = "Shaking", shakingStrength = 0.06, isDamageable = false,
    figures = { maxHP = 400 }, ghostly = true,
    parts = { body = {}, mouth1 = {}, mouth2 = {}, mouth3 = {} }, steam = "DesertSteamSound",
    sand = "minions/SandSpray",
  },
  children = {
    { name = "Shaking", children = {
      include "combat/puppet.lua" ("minions/sandWorm", { at = { 0, 0.06, 0 }, scale = 0.9, layer = "Destructible" }),
    } },
    { name = "Mound", picture = "minions/sandWorm#mound", position = { 0, 0, 0 }, scale = 0.9,
      sprite = { sortingLayer = "Monster", order = 20 } },
    { name = "Sand", position = { 0, 0.1, 0 }, ParticleSystem = {
      playOnShow = false, sortingLayer = "Monster", order = 22,
      pictures = { "minions/scraps#puff", "minions/scraps#puff2" }, rate = 26,
      duration = 2.2, shape = "line", extent = { 1.8, 0 }, angle = 90, spread = 90, life = { 0.6, 1.1 },
      speed = { 0.6, 2 }, drag = 1.5,
      size = { 0.2, 0.5 }, colors = { "#f0a468", "#d8805a", "#ffd28a" }, gravity = 0.3, sizeOverLife = { 0.4, 1, 0 },
    } },
  },
}
