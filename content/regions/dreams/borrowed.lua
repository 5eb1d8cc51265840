-- People who have been taken apart: a body from one drawing, a head from another, a lion for a picture in a frame.
--
--   local bodies = borrowed { "vasco", "gale" }       -- before the scene's own `drawing()`
--   bodies.vasco("body", "neighbour1", 300, 380, 0.4, { depth = 5 })     -- eyes at 300, 380
--
-- Besides what a group takes: turn (degrees), flip, tone (a function that dyes each colour), into (a close-up that gets
-- them into its picture, on top of what is there).
require "people"

local eyes, laid = { 0, 0 }, 0

-- Puts a finished sheet into the picture of a close-up, whose last layer is its window. Colours that fade get names of
-- their own.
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

local function placed(made, name, x, y, size, options)
  local copy = { name = name, layers = {}, defs = made.defs, grain = options.grain or made.grain, scale = options.scale
    or 1.5 }
  for key, value in pairs(options) do copy[key] = copy[key] or value end
  copy.joint = { x, y }
  local side, parts = options.flip and -1 or 1, {}
  local frame = ('<g transform="translate(%.2f %.2f) rotate(%.2f) scale(%.4f %.4f) translate(%.2f %.2f)">'):format(x,
    y, options.turn or 0,
    size * side, size, -eyes[1], -eyes[2])
  for i, layer in ipairs(made.layers) do
    local laid = {}
    for key, value in pairs(layer) do laid[key] = value end
    laid.svg, laid.scale = frame .. layer.svg .. "</g>", (layer.scale or 1) * size
    if options.tone then laid.svg = laid.svg:gsub("#%x%x%x%x%x%x", options.tone) end
    copy.layers[i], parts[i] = laid, ('<g id="l%d">%s</g>'):format(i, laid.svg)
  end
  if options.tone then copy.defs = copy.defs:gsub("#%x%x%x%x%x%x", options.tone) end
  copy.svg, copy.flip, copy.turn, copy.tone = table.concat(parts), nil, nil, nil
  if options.into then return laidInto(options.into, copy) end
  result.groups[#result.groups + 1] = copy
end

function borrowed(names)
  local people = {}
  for _, who in ipairs(names) do
    require("characters/" .. who .. ".drawing")
    local parts = {}
    for _, made in ipairs(result.groups) do parts[made.name], eyes = made, made.joint or eyes end
    people[who] = function(part, name, x, y, size, options)
      placed(parts[part] or error(who .. " has no part " .. part, 2), name, x, y, size, options)
    end
  end
  return people
end
