-- Somebody who is in a scene and not on the stage of a talk. Places are pixels of the drawing.
--   stand("Gale", nil, { feet = { 650, 650 }, depth = 4.6, size = 0.22 })                  whole, on his own feet
--   stand("Yanny", nil, { feet = { 548, 640 }, depth = 2.8, size = 0.24, pose = "sits" })  as his drawing has him sit
--   stand("Christie", "body normal", { eyes = { 700, 330 }, depth = 4.4, size = 0.42 })    behind a counter, a table
-- `size` is how large he is against the talks. `head` names another head than that of a first glance. Behind something
-- he looks as in his drawing, or shows the groups that are named. Somebody who `lean`s, by so many degrees to the left,
-- lies quite still. `talk` begins when somebody taps him; in places it may be a list of ways, as doors have them.
-- Whoever speaks leaves his place for the stage of the talk. With `stays` he is seen where he is and speaks from there:
-- his talk doesn't bring him on the stage, and tells him what to do as it tells any part of the scene.
local known = include "core/words.lua"
local pixel = include "places/pixel.lua"
local chalk = include "places/chalk.lua"
local words = "name on when waits active eyes feet depth size talk pose head shade lean stays"

local unit = 1.1547 * 3 / 837  -- a pixel of a person's drawing
local figure_size = 0.55       -- how large content/kit/standing.lua draws all of somebody

-- Who stays lies before the blur, like the people who talk.
local function sheet(drawing, group, o)
  return {
    name = group, picture = drawing .. "#" .. group,
    sprite = { color = o.shade, sortingLayer = o.stays and "NPC" or nil },
  }
end

-- What one sees of him behind something.
local function bust(drawing, groups, o)
  local children = {}
  for group in (groups or ""):gmatch "%S+" do children[#children + 1] = sheet(drawing, group, o) end
  if groups then return { children = children } end
  for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do
    if not group.hidden then children[#children + 1] = sheet(drawing, group.name, o) end
  end
  return { children = children }
end

-- Where a touch reaches him, head and all: from his left side to his right one, row by row.
local function outline(body, head)
  local left, right, rows = {}, {}, 24
  local top = math.min(body.y, head and head.y or body.y)
  local height = body.y + body.height - top
  for row = 1, rows do
    local y, from, to = top + height * (row - 0.5) / rows, math.huge, -math.huge
    for _, part in ipairs { body, head } do
      for _, path in ipairs(part.outline) do
        local ax, ay = path[#path - 1], path[#path]
        for i = 1, #path, 2 do
          local bx, by = path[i], path[i + 1]
          if (ay > y) ~= (by > y) then
            local x = ax + (bx - ax) * (y - ay) / (by - ay) - part.joint[1]
            from, to = math.min(from, x), math.max(to, x)
          end
          ax, ay = bx, by
        end
      end
    end
    if from < to then
      local up = (body.joint[2] - y) * unit
      left[#left + 1] = { from * unit, up }
      table.insert(right, 1, { to * unit, up })
    end
  end
  return { table.move(right, 1, #right, #left + 1, left) }
end

-- All of him: his body, and on it his head, which moves a little by itself.
local function figure(drawing, o)
  local pose, groups = o.pose or "stands", {}
  for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do groups[group.name] = group end
  local body, head = groups[pose], groups[pose .. "Head" .. (o.head or "")]
  if not body or o.head and not head then
    error(("%s has no picture of how he %s%s"):format(drawing, pose, o.head and " with the head " .. o.head or ""), 0)
  end
  local made = sheet(drawing, pose, o)
  if o.talk then made.Collider2D = { paths = outline(body, head), isTrigger = true } end
  if head then
    made.children = { sheet(drawing, head.name, o) }
    made.children[1].position = { 0, (body.joint[2] - head.joint[2]) * unit, 0 }
    if o.stays then made.children[1].sprite.order = 1 end  -- also while he turns to the side
    made.children[1].Swaying = not o.lean and { degrees = 1.4, period = 3.7 } or nil
  end
  return made
end

return function(name, groups, o)
  known(name, o, words)
  for _, word in ipairs { "depth", "size", o.feet and "feet" or "eyes" } do
    if not o[word] then error(("%s is here, but nobody says his %s"):format(name, word), 0) end
  end
  local drawing = "characters/" .. name:sub(1, 1):lower() .. name:sub(2)
  local at, depth, scale = o.feet or o.eyes, o.depth, o.size * (o.depth + 3) / 3
  -- Of two who stand equally deep the one further down, or else to the right, lies over the other with all his sheets.
  if o.feet then depth = depth - (at[2] + at[1] / 1000) * 1e-5 end
  local he = o.feet and figure(drawing, o) or bust(drawing, groups, o)
  he.name, he.active = o.name or name, o.active
  he.position, he.scale = pixel.at(at[1], at[2], depth), o.feet and scale / figure_size or scale
  he.Standing = not o.stays and { who = name } or nil
  if o.lean then he.rotation = { 0, 0, o.lean } else he.Swaying = { degrees = 0.5, period = 5 } end
  if o.talk and not o.feet then he.Collider2D = { box = { 2, 3 }, isTrigger = true } end
  if o.talk and not o.lean then
    local unit = pixel.size(depth) / he.scale
    he.children = he.children or {}
    table.insert(he.children, o.feet and chalk.circle({ 0, 0, 0.02 }, math.max(500 * o.size, 80), nil, unit, "ground")
      or chalk.circle({ 0, 0, 0.02 }, 460 * o.size, 500 * o.size, unit, "circle"))
  end
  if type(o.talk) == "string" then he.ConversationTrigger = { title = o.talk } end
  if type(o.talk) == "table" then he.Tap = call("Place", "Visit.Touch", he.name) end
  return he
end
