-- The waves of one fight, and the floor on which the pieces come to lie:
--
--   return include "minions/spawner.lua" ("NewEyeMonsterSpawner", {
--     { { "NewEyeMonster", 0.2, 0.2 } },                                    -- who, and where he stands (x, y)
--     { { "NewEyeMonster", -1.3, 0.3 }, { "Caterpillar", 1.4 } },           -- y is the floor when there is none
--     { { "Spider", -0.6 }, { "Spider", 1.8, depth = 2 } },                 -- one stands behind, and looks smaller
--   })
-- Whoever stands nearest comes first in his wave, for later ones are drawn behind.
-- Behind the waves, `{ pause = 2 }` says how many seconds lie between them.
local floor = -1.22
local known = include "core/words.lua"

return function(name, waves, o)
  known(name, o or {}, "pause")
  local minion_waves = {}
  for i, wave in ipairs(waves) do
    local all = {}
    for j, who in ipairs(wave) do
      all[j] = { monster = "minions/" .. who[1], minionPos = { who[2], who[3] or floor, who.depth or 0 } }
    end
    minion_waves[i] = { waveDatas = all }
  end
  return {
    name = name,
    MinionsManager = { minionWaves = minion_waves, waveIntervalTime = o and o.pause },
    children = { { name = "Floor", layer = "Enviroment", position = { 0, floor - 1 },
      Collider2D = { box = { 30, 2 } } } },
  }
end
