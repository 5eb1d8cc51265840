-- A room of the tower whose floor is a board (CastleGroundPuzzle.h tells its rules).
--   include "regions/castle/tower/groundPuzzle.lua" ("CastleTowerPuzzle3", {
--     solved = 2100, from = "CastleTowerPuzzle2", to = "CastleTowerPuzzle4",
--     circles = "...G.B...",                             -- row by row from the viewer: green, blue, red
-- knights = { { 0, "SwordOnly" }, ... }, -- the square of each and what he wears; { x, y, size } of his glove
--     pieces = { { "Helmet", "BG", 470, 232 }, ... },    -- its colours as blows show them, and where it hangs
--   })
-- All other words are those of places/place.lua. There are boards that are neither lost nor can be won: after a change
-- let `./test -R Board` play them.
local pixel, place = include "places/pixel.lua", include "places/place.lua"
local drawing = "regions/castle/tower/BoardPieces#"
local stage = "Int('TheMainStory.TheTimeTraveler')"
local colors = { G = { 1, "Green", "#57c07a" }, B = { 2, "Blue", "#4f92f0" }, R = { 3, "Red", "#e8485c" } }

local spots = include "regions/castle/tower/spots.lua"

-- A sheet of the pieces where it is seen at pixel x, y, in its drawn size times `size`.
local function seen(name, sheet, x, y, depth, size, more)
  local object = {
    name = name, position = pixel.at(x, y, depth), scale = size * (depth + 3) / 3,
    picture = sheet and drawing .. sheet,
  }
  for key, value in pairs(more or {}) do object[key] = value end
  return object
end

-- How far away somebody stands there: behind all who are nearer to us.
local function depth_of(i) return 4.2 + 0.02 * math.ceil(i / 3) end

-- Before it lies the seal of its colour, the same that hangs on what one can win there: seen also when somebody stands
-- on it.
local function circle(i, color)
  local s, paint = spots[i], { sprite = { color = color[3] } }
  local function lie(name, sheet, depth, more) return seen(name .. i, sheet, s.x, s.y, depth, s.size * 0.9, more) end
  return lie("circle", "circle", 4.6, paint), lie("beam", "beam", 4.58, paint),
    seen("sign" .. i, "seal" .. color[1], s.x, s.y + 22 * s.size, depth_of(i) - 0.01, s.size)
end

local function at_joint(name, more)
  local part = { name = name, picture = drawing .. name, position = { 0, 0, 0 } }
  for key, value in pairs(more or {}) do part[key] = value end
  return part
end

-- A burst in whatever colour the board gives it.
local function sparks(name, more)
  local o = {
    playOnShow = false, pictures = { "screen/motes#spark", "screen/motes#mote" }, duration = 0.1, outward = true,
    drag = 2, sizeOverLife = { 0.6, 1, 0 },
  }
  for key, value in pairs(more) do o[key] = value end
  return { name = name, ParticleSystem = o }
end

local function knight(i)
  local looks = { "knightBare", "knightSword", "knightHelmet", "knightFull" }
  local children = {
    at_joint("glow", { position = { 0, 0, 0.01 } }), at_joint("magnet", { position = { 0, 0.92, -0.01 }, scale = 0.8 }),
  }
  for _, look in ipairs(looks) do children[#children + 1] = at_joint(look) end
  local received = sparks("acquirePS", {
    order = 5, burst = 24, shape = "circle", extent = { 0.3, 0.5 }, life = { 0.4, 1 }, speed = { 0.6, 2.4 }, size = { 0.06, 0.2 },
  })
  received.position = { 0, 1, -0.03 }
  children[#children + 1] = received
  return {
    name = "knight" .. i, children = children,
    Collider2D = { box = { 1.2, 2.2 }, offset = { 0, 1 }, isTrigger = true },
    Tap = call("Board", "CastleGroundPuzzle.MoveKnight", i - 1),
    KnightStatue = { looks = looks, magnet = "magnet", glow = "glow", acquirePS = "acquirePS" },
  }
end

local function hands(i, x, y, size)
  local side = i == 1 and "Left" or "Right"
  return seen("glove" .. i, "glove" .. side, x, y, 4, size, {
    Collider2D = { fit = "bounds", isTrigger = true }, Tap = call("Board", "CastleGroundPuzzle.MoveKnight", i - 1),
  }), seen("fist" .. i, "fist" .. side, x, y, 4, size, { active = false })
end

-- It hangs on a thread, with a seal for each of its sides.
local function piece(i, kind, sides, x, y)
  local seals, names, array = {}, {}, {}
  for k, spot in ipairs { { -62, -34 }, { 64, 6 } } do
    local color = colors[sides:sub(k, k)]
    names[k], array[k] = "side" .. k, color[2]
    local at = { spot[1] * 0.0048, spot[2] * 0.0048, -0.02 }
    seals[k] = at_joint("seal" .. color[1], { name = names[k], position = at })
  end
  local is_helmet = kind == "Helmet"
  return seen("thread" .. i, "thread", x, y - (is_helmet and 60 or 92), 4.25, 1),
    seen("piece" .. i, is_helmet and "helmet" or "sword", x, y, 4.2, 0.9, {
      layer = "Metal",
      Collider2D = { fit = "bounds", isTrigger = true },
      Body2D = { gravityScale = 0, type = "kinematic" },
      TriggerHandler = {},
      FloatingObjectsForMagnet = {
        magnetType = kind, availableColorArray = array, triggerOrder = i,
        thread = "thread" .. i, seals = names, amplitude = 0.05,
      },
      children = seals,
    })
end

-- How many steps are left, on a string. What is torn off shows the number before.
local function calendar()
  local function page(name, z)
    local number = { size = 84, box = { 0.6, 0.6 }, color = "#2a1a2c", shadow = "#ffffff00" }
    return at_joint("calendarLeaf", {
      name = name, active = name == "leaf", position = { 0, 0, z },
      children = { { name = name .. "Number", position = { 0, -0.03, -0.01 }, WorldText = number } },
    })
  end
  local back = at_joint("calendarEmpty", { position = { 0, 0, -0.005 } })
  return seen("calendar", "calendar", 1000, 150, 4, 0.78, {
    active = false, children = { back, page("leaf", -0.01), page("torn", -0.02) },
  })
end

return function(room, o)
  local objects, names = o.objects or {}, { knights = {}, pieces = {}, gloves = {}, fists = {} }
  local function add(...) for _, object in ipairs { ... } do objects[#objects + 1] = object end end
  local data, circles = {}, {}
  for i, s in ipairs(spots) do
    local color = colors[o.circles:sub(i, i)]
    local stands = seen("", nil, s.x, s.y, depth_of(i), s.size * 0.68)
    if color then for _, sheet in ipairs { circle(i, color) } do circles[#circles + 1] = sheet end end
    data[i] = { position = stands.position, size = stands.scale, circleColor = color and color[2] or "None" }
  end
  for i, who in ipairs(o.knights) do
    local spot = data[who[1] + 1]
    spot.knightIndex, spot.KnightType = i - 1, who[2]
    add(knight(i))
    add(hands(i, table.unpack(who[3] or { spots[who[1] + 1].x, 668, 0.86 })))
    names.knights[i], names.gloves[i], names.fists[i] = "knight" .. i, "glove" .. i, "fist" .. i
  end
  for i, p in ipairs(o.pieces) do
    add(piece(i, table.unpack(p)))
    names.pieces[i] = "piece" .. i
  end
  add(calendar(), { name = "circles", children = circles })
  local taken = sparks("changeColorParticle", {
    burst = 30, shape = "circle", extent = { 0.8, 0.2 }, life = { 0.5, 1.1 }, speed = { 0.3, 1.2 }, force = { 0, 1.6 },
    size = { 0.08, 0.24 },
  })
  add { name = "Board", children = { taken }, CastleGroundPuzzle = {
    positionDataArray = data, limitStep = o.steps, changeColorParticle = "changeColorParticle",
    knights = names.knights, floatingObjects = names.pieces, gloves = names.gloves, fists = names.fists,
    calendar = "calendar", leaf = "leaf", torn = "torn", numText = "leafNumber", tornText = "tornNumber",
    onSolved = call("Place", "Visit.Do", "EndPuzzle()"), onLost = call("Place", "Visit.Do", "Blame()"),
  } }

  -- Later one sees what is left of it: nine worn circles, and a way on.
  local gone = { "Board", "calendar", "circles" }
  for _, object in ipairs(objects) do
    if object.name:match "^%l+%d$" then gone[#gone + 1] = object.name end
  end
  local is_solved, talks = stage .. " >= " .. o.solved, "TheTimeTraveler/Night4/CastleTowerPuzzle/"
  local rules = o.rules or {}
  rules[#rules + 1] = { when = is_solved, show = "done doorOpen carpet", hide = "door " .. table.concat(gone, " ") }
  rules[#rules + 1] = { when = "not (" .. is_solved .. ")", talk = talks .. room .. "/Start" }
  o.functions = o.functions or {}
  o.functions.ShowPuzzleUI = "Tell('Board', 'CastleGroundPuzzle.ShowUI')"
  o.functions.EndPuzzle = ([[
    wait 2
    Tell('Board', 'CastleGroundPuzzle.PutAway') Appear('done', 0) Vanish('circles', 0) Talk('%s%s/End')
  ]]):format(talks, room)
  o.functions.Blame = ("Talk('%sFail')"):format(talks)
  -- Once he has blamed himself, behind a moment of black.
  o.functions.ResetPuzzle = [[
    BlackScreen(true)
    wait 1
    Tell('Board', 'CastleGroundPuzzle.ResetPuzzle') ShowPuzzleUI()
    wait 0.8
    BlackScreen(false)
  ]]
  o.functions.SetDoorOpen = {
    on = [[
      Vanish('door', 0) Appear('doorOpen', 0) PlayOneShot('doorHudeOpen') Stretch('carpet', 1, 0, 0)
      wait 0.4
      Appear('carpet', 0) Stretch('carpet', 1, 1, 0.7) PlayOneShot('landedPaper')
    ]],
    off = "Vanish('doorOpen carpet', 0) Appear('door', 0) PlayOneShot('doorHudeOpen')",
  }
  add { name = "Storm", Thunderstorm = { lights = { "thunder" } } }
  o.doors = { doorOpen = { to = o.to } }
  o.backward = { { to = o.from, arrow = is_solved }, { to = o.from, after = "ShowMovement" } }
  o.cast = { always = "Guganza CastleKnightA CastleKnightB" }
  o.leaving, o.isClear = "stepStone", true
  o.objects, o.rules = objects, rules
  for _, word in ipairs { "solved", "from", "to", "circles", "knights", "pieces", "steps" } do o[word] = nil end
  return place("regions/castle/tower/" .. room, o)
end
