-- What comes out of a ghost where the blade touches it: smoke in its colours, and scraps of what it is made of.
--
--   return include "minions/cloud.lua" ("SugarCloud", { "#ffb0c8", "#fff0dc" }, { "minions/scraps#sugar" })
--
-- With `all` it is the whole ghost that goes up in smoke.
return function(name, colors, scraps, all)
  local size = all and 1 or 0.62
  local smoke = {
    sortingLayer = "MonsterSkill", order = 70, pictures = { "minions/scraps#puff", "minions/scraps#puff2" },
    colors = colors,
    burst = all and 26 or 12, duration = 0.1, shape = "circle", extent = { 0.3 * size, 0 }, outward = true,
    life = { 0.6, all and 1.5 or 1 }, speed = { 0.3, 2.4 * size }, drag = 2.2, size = { 0.3 * size, 0.75 * size },
    turn = { 0, 360 }, spin = { -70, 70 }, gravity = -0.06, sizeOverLife = { 0.35, 1, 0.9, 0.5, 0 },
  }
  local flying = {
    sortingLayer = "MonsterSkill", order = 71, pictures = scraps, burst = all and 34 or 14, duration = 0.1,
    life = { 0.6, 1.3 },
    speed = { 0.8, 4 * size }, drag = 0.8, size = { 0.05, 0.13 }, turn = { 0, 360 }, spin = { -500, 500 },
    tumble = { 100, 500 },
    gravity = 0.8, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
  }
  return {
    name = name, ParticleSystem = smoke, SoundEmitter = { event = "poof", whileShown = true },
    children = { { name = "scraps", ParticleSystem = flying } },
  }
end
