-- The waves of one fight, written as waves.lua says, and the floor on which cut pieces come to lie. A place that has
-- this fight may name other waves (`waves` in its `fights`).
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
