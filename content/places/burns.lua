-- What burns: a flame leaps from its joint, and its light is never the same for long. Each begins again after so many
-- seconds:
--   fire = burns.flame(0.9), firelight = burns.light(1.9)
local clip = include "places/clip.lua"
local leaps = { { 0, 1, 1 }, { 0.22, 0.96, 1.07 }, { 0.5, 1.03, 0.95 }, { 0.78, 0.98, 1.04 }, { 1, 1, 1 } }
local fades = { 0, 1, 0.3, 0.76, 0.5, 0.95, 0.75, 0.68, 1, 1 }

return {
  flame = function(seconds)
    local keys = {}
    for i, key in ipairs(leaps) do keys[i] = { key[1] * seconds, { key[2], key[3], 1 } } end
    return { Animator = clip(seconds, { scale = keys }, "again") }
  end,
  light = function(seconds)
    local keys = {}
    for i, value in ipairs(fades) do keys[i] = i % 2 == 1 and value * seconds or value end
    return { Animator = clip(seconds, { alpha = keys }, "again") }
  end,
}
