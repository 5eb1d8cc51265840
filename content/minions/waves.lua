-- Who comes in a fight, wave after wave:
--
--   { { "NewEyeMonster", 0.2, 0.2 } },                         -- who, and where he stands (x, y)
--   { { "Spider", -0.6 }, { "Spider", 1.8, depth = 2 } },      -- without y on the floor; with `depth` farther back
--   { { "Spider", 0.4, doing = "Knit" }, { "Spider", 1.5 } },  -- the first one knits until the fight begins
--
-- In each wave the nearest comes first, since later ones are drawn behind earlier ones. `doing` is a trigger of the
-- rig, which also needs a trigger `LookUp`. It works in the first wave of fights that begin by themselves.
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
