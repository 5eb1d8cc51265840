-- The waves of one fight, and the floor on which the pieces come to lie. They are those of the first place that has
-- this fight; others may say for themselves who comes. waves.lua tells how they are written.
--
--   return include "minions/spawner.lua" ("NewEyeMonsterSpawner", {
--     { { "NewEyeMonster", 0.2, 0.2 } },
--     { { "NewEyeMonster", -1.3, 0.3 }, { "Caterpillar", 1.4 } },
--   })
-- Behind the waves, `{ pause = 2 }` says how many seconds lie between them.
local floor = -1.22
local known = include "core/words.lua"
local waves_of = include "minions/waves.lua"

return function(name, waves, o)
  known(name, o or {}, "pause")
  return {
    name = name,
    MinionsManager = { minionWaves = waves_of(waves), waveIntervalTime = o and o.pause },
    children = { { name = "Floor", layer = "Enviroment", position = { 0, floor - 1 },
      Collider2D = { box = { 30, 2 } } } },
  }
end
