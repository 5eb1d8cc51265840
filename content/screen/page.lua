-- What the pages on the screen are made of: book, saves, settings, and whatever sells.
--   local kit = include "screen/page.lua"
local ink, cream = "#2a1a2c", "#fff4dc"

local function label(name, rect, look, more)
  for key, value in pairs(more or {}) do look[key] = value end
  return { name = name, rect = rect, Label = look }
end

return {
  -- As large as the parent and a little more, or less below 0.
  inside = function(x, y, width, height)
    return { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { x, y }, size = { width, height } }
  end,
  -- Words in one of the sizes of the language; `more` are fields of the label.
  text = function(name, rect, size, more)
    local made = label(name, rect, { color = ink, vertical = "middle", smallest = 20 }, more)
    made.Lettering = { size = size }
    return made
  end,
  -- Light words in the middle of a ribbon or a key.
  title = function(name, rect, more)
    local look = { smallest = 20, wraps = false, align = "centre", vertical = "middle", color = cream }
    return label(name, rect, look, more)
  end,
  -- So many of a kind, and their names.
  series = function(count, make)
    local made, names = {}, {}
    for i = 1, count do
      made[i] = make(i)
      names[i] = made[i].name
    end
    return made, names
  end,
}
