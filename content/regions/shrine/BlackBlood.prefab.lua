-- A white slit in the paper, and black that runs out of it, as ink does when one has pressed too hard.
local clip = include "places/clip.lua"
local lasts = 7
return {
  name = "BlackBlood",
  ParticleSubEmitter = { subParticle = "regions/shrine/BlackStains" },
  ParticleSystem = {
    pictures = { "combat/slash#drop", "combat/slash#drop2" }, colors = { "#0a0308" }, rate = 24, duration = lasts - 3,
    shape = "line", extent = { 4.2, 0 }, life = { 1.2, 3 }, speed = { 0, 0.4 }, size = { 0.2, 0.55 },
    gravity = 0.25, drag = 1, collides = { "EnemySpell" },
    sizeOverLife = { 0.3, 1, 1 }, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
  },
  children = { {
    name = "slit", picture = "combat/slash#blade", position = { 2.1, 0, 0 }, rotation = { 0, 0, 90 },
    scale = { 2.6, 4.2, 1 },
    Animator = clip(lasts, {
      scaleY = { 0, 0, 0.08, 1, "OutCubic" }, alpha = { 0, 1, lasts - 1.5, 1, lasts - 0.2, 0 },
    }),
  } },
}
