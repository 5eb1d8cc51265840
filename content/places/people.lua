-- Somebody who stands in a scene: the figure of the conversations, smaller. `eyes` is where they are, in pixels of the
-- drawing.
--   stand("Christie", "body normal", { eyes = { 700, 330 }, depth = 4.4, size = 0.42 })
-- Somebody who `lean`s, by so many degrees to the left, sits or lies quite still.
-- Without groups he looks as in his drawing. `talk` begins when somebody taps him; in places it may be a list of ways,
-- as doors have them.
local known = include "core/words.lua"
local pixel = include "places/pixel.lua"
local words = "name on when waits active eyes depth size talk legs cloth shade lean"

local function usual(drawing)
  local groups = {}
  for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do
    if not group.hidden then groups[#groups + 1] = group.name end
  end
  return table.concat(groups, " ")
end

return function(name, groups, o)
  known(name, o, words)
  for _, word in ipairs { "eyes", "depth", "size" } do
    if not o[word] then error(("%s stands here, but nobody says his %s"):format(name, word), 0) end
  end
  groups = groups or usual("characters/" .. name:sub(1, 1):lower() .. name:sub(2))
  local parts = {}
  if o.legs then
    parts[1] = {
      name = "legs",
      picture = "characters/legs#" .. o.legs,
      position = { 0, -530 * 1.1547 * 3 / 837, 0 },
      sprite = { color = o.cloth },
    }
  end
  for group in groups:gmatch("%S+") do
    parts[#parts + 1] = {
      name = group,
      picture = "characters/" .. name:sub(1, 1):lower() .. name:sub(2) .. "#" .. group,
      sprite = o.shade and { color = o.shade } or nil,
    }
  end
  return {
    name = o.name or name, active = o.active, children = parts,
    position = pixel.at(o.eyes[1], o.eyes[2], o.depth), scale = o.size * (o.depth + 3) / 3,
    Standing = { who = name },
    Swaying = not o.lean and { degrees = 0.5, period = 5 } or nil, rotation = o.lean and { 0, 0, o.lean } or nil,
    Collider2D = o.talk and { box = { 2, 3 }, isTrigger = true } or nil,
    ConversationTrigger = type(o.talk) == "string" and { title = o.talk } or nil,
    Tap = type(o.talk) == "table" and call("Place", "Visit.Touch", o.name or name) or nil,
  }
end
