-- What the sea does in every picture: swells and clouds go to and fro, water glitters.
--   dress = include "regions/sea/tide.lua" ("regions/island/Island1_3", { boat = { Swaying = { degrees = 1 } } })
-- `dress` holds what else there is to say about the parts.
local function pixels(count, depth) return count * include "places/pixel.lua".size(depth) end

return function(drawing, dress)
  dress = dress or {}
  local function add(name, component, value)
    dress[name] = dress[name] or {}
    dress[name][component] = dress[name][component] or value
  end
  for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do
    local kind, number = group.name:match "^(%a+)(%d*)$"
    local i = tonumber(number) or 0
    if kind == "wave" then
      add(group.name, "Drifting", { by = { pixels(13, group.depth), pixels(2, group.depth), 0 },
        period = 8 - i % 2 * 2, lag = i * 1.1 })
    elseif kind == "nearWave" then
      add(group.name, "Drifting", { by = { pixels(18, group.depth), pixels(7, group.depth), 0 }, period = 6.6 })
    elseif kind == "cloud" then
      add(group.name, "Drifting", { by = { pixels(26 + i * 6, group.depth), 0, 0 }, period = 48, lag = i * 9 })
    elseif kind == "sea" then
      add(group.name, "sprite", { material = "Water" })
      add(group.name, "Water", {})
    end
  end
  return dress
end
