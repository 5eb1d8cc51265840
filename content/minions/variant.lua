-- The same minion again in another paper, tougher or stronger: what isn't said here is as with the first of its kind.
--
--   return include "minions/variant.lua" ("NewEyeMonster", "NewEyeMonsterDark", { level = 2, paper = "NightEye" })
--
-- `level` is 1, 2 or 3 (elite). `scale` is its size, if not that of the level; `is` the name of its component, if not
-- that of the prefab; `figures` are only those that differ. With `locks` killer vision marks only the parts that it
-- names: all marks would be too many for a small one.
-- All other words go to the monster itself.
local levels = {
  { scale = 1, toughness = 1, strength = 1 },
  { scale = 1.12, toughness = 1.5, strength = 1.25 },
  { scale = 1.3, toughness = 2.2, strength = 1.4 },
}

return function(kind, name, o)
  local level = levels[o.level or 1] or error(name .. " has a level from 1 to 3", 0)
  local monster = { toughness = level.toughness, strength = level.strength }
  for key, value in pairs(o) do
    if key ~= "level" and key ~= "scale" and key ~= "is" and key ~= "locks" then monster[key] = value end
  end
  local first = (o.figures or o.locks) and include("minions/" .. kind .. ".prefab.lua").children[1][o.is or kind]
  if o.figures then
    monster.figures = first.figures
    for figure, value in pairs(o.figures) do monster.figures[figure] = value end
  end
  if o.locks then
    monster.parts = first.parts
    for _, part in pairs(monster.parts) do part.lock = false end
    for part in o.locks:gmatch "%S+" do
      if not monster.parts[part] then error(("%s has no part %s to lock"):format(kind, part), 0) end
      monster.parts[part].lock = true
    end
  end
  return { prefab = "minions/" .. kind, name = name, scale = o.scale or level.scale,
    children = { { name = "Body", [o.is or kind] = monster } } }
end
