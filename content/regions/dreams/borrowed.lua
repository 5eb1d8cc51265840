-- People who have been taken apart: a body from one drawing, a head from another, a lion for a picture in a frame.
--
--   local vasco = borrowed "characters/vasco.drawing"
--   vasco("body", "neighbour1", 300, 380, 0.4, { depth = 5 })     -- eyes at 300, 380
--
-- Besides what a group takes: turn (degrees), flip, tone (a function that dyes each colour), into (a close-up that gets
-- them into its picture, on top of what is there).
require "people"

-- Puts a finished sheet into the picture of a close-up, whose last layer is its window. Colours that fade get names of
-- their own.
local laid = 0
function laidInto(name, made)
  laid = laid + 1
  local function own(text)
    return (text:gsub('id="d', 'id="x' .. laid .. "d"):gsub("#d(%d+%))", "#x" .. laid .. "d%1"))
  end
  for _, target in ipairs(result.groups) do
    if target.name == name then
      for _, layer in ipairs(made.layers) do
        layer.svg = own(layer.svg)
        table.insert(target.layers, #target.layers, layer)
      end
      local parts = {}
      for i, layer in ipairs(target.layers) do parts[i] = ('<g id="l%d">%s</g>'):format(i, layer.svg) end
      target.defs, target.svg = target.defs .. own(made.defs), table.concat(parts)
    end
  end
end

local function dye(made, tone)
  made.svg, made.defs = made.svg:gsub("#%x%x%x%x%x%x", tone), made.defs:gsub("#%x%x%x%x%x%x", tone)
  for _, layer in ipairs(made.layers) do layer.svg = layer.svg:gsub("#%x%x%x%x%x%x", tone) end
end

function borrowed(who)
  local parts = {}
  for _, one in ipairs(lent(who).parts) do parts[one.name] = one.draw end
  return function(part, name, x, y, size, o)
    local draw = parts[part] or error(who .. " has no part " .. part, 2)
    local options = { joint = { x, y }, grain = 0.2, scale = 1.5 }
    for key, value in pairs(o) do options[key] = value end
    options.turn, options.flip, options.tone, options.into = nil, nil, nil, nil
    group(name, options, function() at(x, y, size, o.turn, o.flip and -1 or 1, draw) end)
    if o.tone then dye(result.groups[#result.groups], o.tone) end
    if o.into then laidInto(o.into, table.remove(result.groups)) end
  end
end
