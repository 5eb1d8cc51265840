-- A sand caterpillar ends as what it was made of.
return include "minions/burst.lua" ("Rocks", {
  pictures = { "minions/spells#rock1", "minions/spells#rock2", "minions/spells#rock3" }, burst = 26,
  size = { 0.08, 0.3 },
  speed = { 1, 4 }, angle = 90, spread = 200, life = { 0.7, 1.3 }, gravity = 1,
}, { include "minions/SandSpurt.prefab.lua", { name = "Crack",
  SoundEmitter = { event = "CaterpillarSandDamage", whileShown = true } } })
