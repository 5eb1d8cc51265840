-- The wheel goes out: embers and a smoke that stands for a while.
return include "minions/burst.lua" ("WheelBurst", {
  pictures = { "combat/slash#ember", "combat/slash#spark" }, burst = 50, speed = { 1, 4 }, size = { 0.1, 0.3 },
  aligned = true, spin = 0,
  colors = { "#ffd080", "#ff9a4a" }, colorOverLife = {}, sizeOverLife = { 1, 0.7, 0 },
}, { { name = "Smoke", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 68, pictures = { "screen/motes#smoke" }, burst = 16, duration = 0.1,
  life = { 1, 2 },
  speed = { 0.2, 0.9 }, drag = 1, size = { 0.4, 0.9 }, turn = { 0, 360 }, spin = { -40, 40 }, gravity = -0.05,
  colors = { "#5a4a58", "#3a3044" }, colorOverLife = { "#ffffffb0", "#ffffff80", "#ffffff00" },
  sizeOverLife = { 0.6, 1, 1.3 },
} } })
