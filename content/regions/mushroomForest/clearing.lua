-- The four clearings where the mushrooms for the soup grow, in the rain. Three of them want to keep theirs; each fight
-- is harder than the one before, in whichever order one comes.
--
-- return include "regions/mushroomForest/clearing.lua" ("MushroomForestBL", { red = { 2 }, white = { 1, 2 }, fight =
-- "BL", forward = ... })
local quest = "SideQuests.RedMushroomWhiteMushroom"
local fights = { "Mushroom1_2", "MushroomCaterpillarlv2Mix2_2", "MushroomCaterpillarlv2Mix2_3" }

local function pick(isWhite, index)
  return {
    MushroomSwitch = { isWhite = isWhite, index = index },
    InTheWind = { lean = 10, height = 1, stiffness = 90 },
    Collider2D = { fit = "bounds", isTrigger = true },
    PickUpItemInScene = { clickEvent = call("MushroomSwitch.MarkMushroom", index) },
  }
end

-- Stems nod under the rain, each in its own time.
local function nod(i) return { Swaying = { degrees = 0.5 + i % 3 * 0.25, period = 4 + i * 0.7 } } end

return function(name, o)
  local dress = o.dress or {}
  for _, index in ipairs(o.red) do dress["redMushroom" .. index] = pick(false, index) end
  for _, index in ipairs(o.white) do dress["whiteMushroom" .. index] = pick(true, index) end
  for i, stem in ipairs(o.nods or {}) do dress[stem] = nod(i) end
  o.red, o.white, o.nods, o.dress = nil, nil, nil, dress

  if o.fight then
    local beaten = quest .. ".Beaten" .. o.fight
    o.fights = {}
    for i, spawner in ipairs(fights) do
      o.fights[i] = {
        when = ("not Bool('%s') and Int('%s.Fights') == %d"):format(beaten, quest, i - 1), spawner = spawner,
        music = "mushroomForestBattle", won = ("Set('%s', true) Set('%s.Fights', %d)"):format(beaten, quest, i),
        talk = o.afterwards, isHeardOut = true,
      }
    end
    o.fight, o.afterwards = nil, nil
  end

  o.offers = o.offers or {}
  o.offers.ShowMushroomUI = "MushroomHud"
  -- What somebody sees who has licked his thumb to count them.
  o.functions = { SetMushroomPoison = {
    on = "SetLut('mushroomPoison', 0, 1, 1) IsDrugActive(true)",
    off = "SetLut('mushroomPoison', 1, 0, 1) IsDrugActive(false)",
  } }
  o.objects = o.objects or {}
  table.insert(o.objects, { prefab = "screen/Rain" })
  table.insert(o.objects, { prefab = "regions/mushroomForest/MushroomHud" })
  return include "places/place.lua" ("regions/mushroomForest/" .. name, o)
end
