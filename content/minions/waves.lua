-- Who comes in a fight, wave after wave:
--
--   { { "NewEyeMonster", 0.2, 0.2 } },                                      -- who, and where he stands (x, y)
--   { { "Spider", -0.6 }, { "Spider", 1.8, depth = 2 } },                   -- y is the floor when there is none; one
--                                                                              stands behind, and looks smaller
--   { { "Spider", 0.4, doing = "Knit" }, { "Spider", 1.5 } },               -- one is there before the fight, and busy
--
-- Whoever stands nearest comes first in his wave, for later ones are drawn behind. Only those of the first wave can be
-- busy, where the fight begins by itself; their rig needs a trigger for it, and `LookUp`.
local floor = -1.22

return function(waves)
  local all = {}
  for i, wave in ipairs(waves) do
    local minions = {}
    for j, who in ipairs(wave) do
      minions[j] = {
        monster = "minions/" .. who[1], minionPos = { who[2], who[3] or floor, who.depth or 0 }, doing = who.doing,
      }
    end
    all[i] = { waveDatas = minions }
  end
  return all
end
