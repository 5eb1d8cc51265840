-- A map to travel by, from its drawing: where its places lead, which of them are there on which day, and where the
-- story goes on.
--   zones = { { "Inn", "InnNight", "Inn" }, ... }     part of the drawing, scene, the key of its name
--   rules = { { on = "D1", when = ..., hide = "Church Shops", mark = "Inn" } }   marks wait above places that are there
-- All else is said as for any place (places/place.lua); game/regions/city/LocationMap.h tells what the map itself
-- knows.
local screens = include "core/screens.lua"
local place, hints = include "places/place.lua", include "menus/hints.lua"

local perPixel = 2 * 3 * math.tan(math.rad(30)) / 720  -- at depth 0, for the resting camera
local stands_on = { ToWindMill = "sails", Church = "spires" }  -- parts that come and go with a place
local map_words = { "isCastle", "refusals", "home", "dayKey" }

local function each(words)
  return (words or ""):gmatch "%S+"
end

local function groups_of(drawing)
  local groups = {}
  for _, group in ipairs(include(drawing .. ".atlas.lua").groups) do groups[group.name] = group end
  return groups
end

-- What hangs on a place: its name below it, a mark above it, on the left of where the feather stands.
-- Rooms lie so close together that the mark hangs inside, or it would seem to mean the one above, and the name stands
-- on a plate on the frame.
local function tags(drawing, group, key, ink, go, isRoom)
  local unit = perPixel * (group.depth + 3) / 3
  local nameY, plate = isRoom and 0 or -34, nil
  local nameX = group.joint[1] > 1000 and not isRoom and -18 or 0  -- the faces of those who travel along hang there
  if isRoom then
    ink = { "#3a1c38", "#00000000" }
    plate = { name = "Plate", picture = drawing .. "#plate", position = { 0, 0, -0.04 }, sprite = { order = 4 } }
  end
  local markY = group.joint[2] - group.y + (isRoom and -44 or 10)
  return {
    {
      name = "Name", position = { nameX * unit, nameY * unit, -0.05 }, scale = (group.depth + 3) / 3,
      WorldText = { key = key, size = 40, box = { 2.6, 0.3 }, order = 5, color = ink[1], shadow = ink[2] },
      Collider2D = { box = { 0.8, 0.16 }, isTrigger = true }, Tap = go,
    },
    {
      name = "Mark", active = false, position = { -40 * unit, markY * unit, -0.1 },
      picture = drawing .. "#mark", sprite = { order = 21 }, Swaying = { degrees = 9, period = 1.4 },
    },
    plate,
  }
end

return function(drawing, o)
  local groups = groups_of(drawing)
  local map = { zones = {}, feather = "feather", day = "Day", question = "Question" }

  local ink = o.dayKey == "DayX" and { "#3a1c38", "#fff6e0" } or { "#fff4dc", "#0a0818d0" }

  -- By night windows glow only where somebody expects you.
  local rules = {}
  for i, rule in ipairs(o.rules) do
    local hide, show = {}, { rule.show }
    for name in each(rule.hide) do
      hide[#hide + 1] = name
      hide[#hide + 1] = stands_on[name]
    end
    for name in each(rule.mark) do
      show[#show + 1] = name .. "/Mark"
      if groups[name .. "Light"] then show[#show + 1] = name .. "Light" end
    end
    rules[i] = { on = rule.on, when = rule.when, hide = table.concat(hide, " "), show = table.concat(show, " "),
      run = rule.run }
  end

  local dress = o.dress or {}
  for i, zone in ipairs(o.zones) do
    local part, scene, key = table.unpack(zone)
    map.zones[i] = { icon = part, to = scene, name = key }
    local go = call("Map", "LocationMap.MoveFeather", scene)
    dress[part] = {
      Collider2D = { fit = "picture", isTrigger = true }, Tap = go,
      children = tags(drawing, groups[part], key, ink, go, o.isCastle),
    }
    local above = stands_on[part]
    if groups[above] then dress[above] = { Collider2D = { fit = "picture", isTrigger = true }, Tap = go } end
    if groups[part .. "Light"] then dress[part .. "Light"] = { active = false } end
  end

  local objects = o.objects or {}
  objects[#objects + 1] = { name = "Map", LocationMap = map }
  objects[#objects + 1] = {
    name = "feather",
    children = {
      {
        name = "Quill", picture = "screen/talk#feather", position = { 0, 0.14, 0 }, scale = 1.15,
        sprite = { order = 20 },
        Swaying = { degrees = 5, period = 2.6 },
      },
      {
        name = "NameTag", position = { 0.34, 0.2, 0 },
        WorldText = { key = "MapVazev", size = 40, box = { 1, 0.3 }, order = 21, color = ink[1], shadow = ink[2] },
      },
    },
  }
  objects[#objects + 1] = {
    name = "Calendar", Canvas = { order = 3 },
    children = {
      {
        name = "Strip", rect = { anchor = { 0.5, 1 }, position = { 0, 14 }, size = { 460, 110 } },
        image = "screen/bars#place",
        children = {
          {
            name = "Day", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 8 },
              size = { -90, -40 } },
            Label = { size = 40, align = "centre", vertical = "middle", color = "#fde4aa" },
          },
        },
      },
      { name = "Foot", rect = { anchor = { 0.5, 0 } }, children = {
        hints({ -340, 40 }, { { "MenuTabRight", "HintPlace" }, { "Click", "HintGoThere" } }, 560),
      } },
    },
  }
  objects[#objects + 1] = {
    name = "Asking", Canvas = { order = screens.mapQuestion }, children = { { prefab = "menus/question" } },
  }

  o.zones, o.rules, o.objects, o.dress = nil, rules, objects, dress
  for _, word in ipairs(map_words) do
    map[word], o[word] = o[word], nil
  end
  return place(drawing, o)
end
