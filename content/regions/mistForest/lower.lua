-- What all places of the lower forest share: mist on a line, which runs apart before whoever comes, and the guide.
--   include "regions/mistForest/lower.lua" ("MistForestMaze1", { guide = { 426, 240 }, ... })
-- `guide` is where he waits, in pixels of the drawing; with `isBlind = true` he keeps his eye shut. From the stage
-- `leads` on he flies ahead as soon as one comes.
-- `printed` names sheets that lie badly on each other, and how: see deadEnd.material.lua.
-- With `isMaze` the trees behind are others each time; with `isOpen` no mist hangs before the place, and with `isWide`
-- it goes out of the picture. All other words are those of places/place.lua.
local stage = "Int('TheMainStory.VedOvidIrezav')"

local function navigator(spot)
  return {
    prefab = "characters/Navigator",
    position = include "places/pixel.lua".at(spot[1], spot[2], 4.6),
    scale = 1.5,
    NavigatorNPC = { isEyeShut = spot.isBlind },
  }
end

-- In a fight the right sheet is torn off its last peg, and nobody mends it.
local torn = "Turn('curtain_right', 4, %s) Shift('curtain_right', 0, -0.2, %s)"

-- Monsters are drawn over the whole place. Where some sit there before the fight, the sheets of mist are drawn over
-- them, with this order.
local nearer = 3000

return function(name, o)
  local objects, rules, dress = o.objects or {}, o.rules or {}, o.dress or {}
  if not o.isOpen then
    local curtain = {}
    for i, part in ipairs { "line", "left", "right" } do
      curtain[i] = { name = "curtain_" .. part, picture = "regions/mistForest/curtain#" .. part }
      if o.fights then curtain[i].sprite = { sortingLayer = "Monster", order = nearer } end
    end
    if o.fights then dress.frame = { sprite = { sortingLayer = "Monster", order = nearer + 1 } } end
    if o.views then o.views.objects = curtain
    else table.move(curtain, 1, #curtain, #objects + 1, objects) end
    local gathered = o.isWide and 0.3 or 0.46
    table.insert(rules, 1, { run = ("wait 0.2\nStretch('curtain_left curtain_right', %s, 1, 0.9)"):format(gathered) })
  end
  for _, fight in ipairs(o.fights or {}) do
    fight.won = torn:format(0.4, 0.4) .. " " .. fight.won
    fight.isHeardOut = true
    rules[#rules + 1] = { when = fight.when and "not (" .. fight.when .. ")" or "HasFoughtHere()",
      run = torn:format(0, 0) }
  end
  local drifts = { mist1 = 0.5, mist2 = -0.4, mist3 = 0.3 }
  for _, group in ipairs(include("regions/mistForest/" .. name .. ".atlas.lua").groups) do
    local by = drifts[group.name]
    if by then dress[group.name] = { Drifting = { by = { by, 0, 0 }, period = 18 + 2 / math.abs(by) } } end
  end
  if o.guide then
    objects[#objects + 1] = navigator(o.guide)
    rules[#rules + 1] = { when = stage .. " >= 500", hide = "Navigator" }  -- he lies where guides end
    if o.leads then
      local isWhole = " and not Bool('TheMainStory.VedOvidIrezav.isNavigatorBroken')"
      rules[#rules + 1] = { when = stage .. " >= " .. o.leads .. isWhole, run = "MoveNavigator()" }
    end
  end
  if o.isMaze then
    for _, object in ipairs(include "regions/mistForest/stock.lua") do objects[#objects + 1] = object end
    rules[#rules + 1] = { hide = "middle" }
  end
  for part, look in pairs(o.printed or {}) do
    dress[part] = dress[part] or {}
    dress[part].sprite = { material = "DeadEnd" .. look }
  end
  o.chalk = o.chalk or {}
  o.chalk.wayBack = false  -- the way back begins at the player's own feet
  if o.doors and o.doors.way then o.chalk.way = { depth = 5.9 } end  -- drawn on the path, which would hide it
  o.guide, o.leads, o.objects, o.rules, o.dress = nil, nil, objects, rules, dress
  o.printed, o.isMaze, o.isOpen, o.isWide = nil, nil, nil, nil
  o.leaving = o.leaving or "stepGrass"
  o.isClear = true  -- all that one talks of is here
  return include "places/place.lua" ("regions/mistForest/" .. name, o)
end
