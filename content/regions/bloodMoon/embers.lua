-- What never quite stands still in the last age: fires and what they light flicker, steam rises, ash and fog go about.
--   dress = include "regions/bloodMoon/embers.lua" ("regions/bloodMoon/BloodMoonInn", { ladle = { Swaying = {} } })
-- `dress` holds what else there is to say about the parts.
local clip = include "places/clip.lua"

local function flickers(length, least)
  local alpha = { 0, 1, length * 0.28, least, length * 0.5, 0.96, length * 0.74, least + 0.1, length, 1 }
  return clip(length, { alpha = alpha }, "again")
end
local rises = clip(4, { y = { 0, -0.12, 4, 0.3, "Linear" }, alpha = { 0, 0, 0.9, 1, 2.6, 0.8, 4, 0 } }, "again")

local function goes(x, y, period) return { "Drifting", { by = { x, y, 0 }, period = period } } end
local ways = {
  fire = { "Animator", flickers(1.3, 0.75) }, embers = { "Animator", flickers(1.7, 0.6) },
  firelight = { "Animator", flickers(1.9, 0.7) }, emberlight = { "Animator", flickers(2.3, 0.65) },
  torchlight = { "Animator", flickers(2.6, 0.6) }, falls = { "Animator", flickers(2.1, 0.86) },
  steam = { "Animator", rises },
  fog = goes(0.5, 0, 19), clouds = goes(0.7, 0, 46), motes = goes(0.2, 0.14, 13), dust = goes(0, 0.1, 9),
  mortarDust = goes(0.2, 0.06, 11), heat = goes(0, 0.12, 7), ash = goes(0.5, 0.3, 15), cloud = goes(0.9, 0, 52),
  lantern = { "Swaying", { degrees = 1.2, period = 4.4 } }, pendulum = { "Swaying", { degrees = 9, period = 2 } },
}

return function(drawing, dress)
  dress = dress or {}
  for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do
    local way = ways[group.name] or ways[group.name:match "^%a+"]
    local own = dress[group.name] or {}
    if way and not own.Animator and not own.Drifting and not own.Swaying then
      own[way[1]] = way[2]
      dress[group.name] = own
    end
  end
  return dress
end
