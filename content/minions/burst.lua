-- Scraps that fly apart once. `o` says what is different:
--
-- return include "minions/burst.lua" ("SandSpurt", { pictures = { "minions/spells#grain" }, angle = 90, spread = 80 })
return function(name, o, children)
  local system = {
    sortingLayer = "MonsterSkill", order = 72, burst = 30, duration = 0.1, life = { 0.4, 0.9 }, speed = { 0.8, 3 },
    drag = 1,
    size = { 0.05, 0.14 }, turn = { 0, 360 }, spin = { -400, 400 }, gravity = 0.8,
    colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
  }
  for key, value in pairs(o) do system[key] = value end
  return { name = name, ParticleSystem = system, children = children }
end
