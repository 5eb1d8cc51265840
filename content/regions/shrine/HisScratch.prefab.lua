-- Whoever strikes at the one opposite is struck at, too: a white scratch through the picture, across his own cut.
local clip = include "places/clip.lua"
return {
  name = "HisScratch",
  ParticleSystem = {
    pictures = { "screen/motes#mote" }, colors = { "#fff4d0", "#ffffff" }, burst = 26, duration = 1.6,
    life = { 0.2, 0.6 }, speed = { 3, 9 }, spread = 180, size = { 0.1, 0.3 }, drag = 2,
    colorOverLife = { "#ffffff", "#ffffff00" },
  },
  children = { {
    name = "scratch", picture = "combat/slash#blade", position = { 9, 12, -0.5 }, rotation = { 0, 0, 143 },
    scale = { 5, 30, 1 }, sprite = { sortingLayer = "MonsterSkill", order = 190 },
    Animator = clip(1.6, {
      scaleY = { 0, 0, 0.07, 1, "OutCubic" }, alpha = { 0, 1, 0.7, 1, 1.5, 0 },
    }),
  } },
}
