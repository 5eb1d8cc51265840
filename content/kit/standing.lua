-- How people are seen in places: whole, on their own feet. A talk shows somebody down to the hip; here his drawing goes
-- on to the ground.
--
--   require "standing"                      -- in the place of "people"
--   ...
--   stands(function()                       -- what lies behind the body of the talks
--     bootedLegs(wool, leather, { shaft = 160 })
--   end, { hem = 836 })
--
-- Everything is measured from the point between the eyes; the ground is 1130 below it. What the talks cut off at the
-- hip has a second text for places, and so the talks stay as they are:
--
--   shape("M... 560 -262 760" .. whole("H286", hem(-268, 294, 836)) .. "C276 560 ...Z", yellow)
require "people"

-- ---------------------------------------------------------------- hems

-- One text of a path for talks, another where one sees all of him.
function whole(inTalks, inPlaces) return hemLine and inPlaces or inTalks end

-- The lower edge of a coat from left to right, as the rest of a path. Options: split (where it is open in front),
-- points (how many it is cut into).
function hem(left, right, y, o)
  o = o or {}
  local width = right - left
  if o.points then
    local step, edge = width / o.points, {}
    for i = 1, o.points do
      local tip, notch = { left + step * (i - 0.5), y + 14 + i % 2 * 8 }, { left + step * i, y - 20 - i % 3 * 4 }
      edge[i] = path("L", tip, "L", notch)
    end
    return path("L", left, y - 20) .. table.concat(edge)
  end
  if o.split then
    return path("L", left, y - 6, "C", left + width * 0.14, y + 22, o.split - width * 0.2, y + 26, o.split - 24, y + 12,
      "L", o.split, y - 16, "L", o.split + 26, y + 18,
      "C", o.split + width * 0.2, y + 32, right - width * 0.12, y + 20, right, y - 10)
  end
  return path("L", left, y - 6, "C", left + width * 0.16, y + 20, left + width * 0.34, y - 6, left + width * 0.5, y + 8,
    "C", left + width * 0.68, y + 24, right - width * 0.14, y, right, y - 10)
end

-- ---------------------------------------------------------------- legs

-- A leg of trousers from hip over knee to ankle. Options: widths = { thigh, knee, ankle }.
function leg(hip, knee, ankle, colour, o)
  sleeve(hip, knee, ankle, colour, { widths = o and o.widths or { 150, 120, 92 } })
end

-- A leg in armour over dark cloth; `steel` is a fill.
function greave(hip, knee, ankle, steel, rim)
  local close = { shadow = { 2, 5, 4, 0.5 } }
  local function plate(from, to, top, bottom, wide, narrow)
    local form = path("M", from - wide, top, "Q", from, top + 16, from + wide, top,
      "L", to + narrow, bottom, "Q", to, bottom + 20, to - narrow, bottom, "Z")
    local ridge = path("M", from + 4, top + 14, "L", to + 4, bottom + 8)
    piece(shape(form, steel) .. line(ridge, "#ffffff", 3, { opacity = 0.5 }), close)
  end
  local x, y = knee[1], knee[2]
  limb(hip, knee, "#3a3c5c", { widths = { 112, 92 }, folds = 0 })
  limb(knee, ankle, "#3a3c5c", { widths = { 84, 64 }, folds = 0 })
  plate(hip[1] + (x - hip[1]) * 0.3, x, hip[2] + 40, y - 20, 58, 50)
  plate(x + (ankle[1] - x) * 0.1, ankle[1], y + 22, ankle[2] + 6, 46, 36)
  piece(disc(x, y, 46, steel, { ry = 38 }) .. disc(x, y, 14, rim or "#e8b04a"), close)
end

-- ---------------------------------------------------------------- feet

-- A shoe or boot, seen from in front and a little from above; (x, y) is the middle of its heel on the ground. Options:
-- turn (where the toes point: 0 to us, 1 to the right, -1 to the left), size, shaft (height), wide, tip (longer toes),
-- sole and cuff (colours).
function boot(x, y, colour, o)
  o = o or {}
  local w, shaft, turn = o.wide or 54, o.shaft or 120, o.turn or 0.6
  local aside = math.abs(turn)
  local toes, front = 14 + (70 + (o.tip or 0)) * aside, 40 - 22 * aside
  local cap, instep = front - 54 + 10 * aside, front - 60 - 24 * aside
  local function form(drop)
    return path("M", -w, -shaft, "C", -w * 0.98, -shaft * 0.6, -w * 0.94, -44, -w * 0.98, -10 + drop,
      "C", -w * 0.96, 12 + drop, -w * 0.3, front * 0.9 + drop, toes * 0.6, front + drop,
      "C", toes + w * 0.5, front + 4 + drop, toes + w, front - 4 + drop, toes + w * 0.96, front - 22,
      "C", toes + w * 0.9, cap + 4, toes * 0.7 + w * 0.5, cap - 8, w * 0.86, instep,
      "L", w, -shaft, "Q0", -shaft + 16, -w, -shaft, "Z")
  end
  local lit = fade({ { 0, mix(colour, "#fff0dc", 0.26) }, { 0.5, colour }, { 1, mix(colour, "#0a0612", 0.45) } },
    0, 0, 1, 0.3)
  local fold = path("M", w * 0.86, instep, "Q", 0, cap - 20, -w * 0.6, cap + 6,
    "Q", w * 0.1, cap - 4, w * 1.1, instep + 12, "Z")
  local shade = path("M", w * 0.3, -shaft + 10, "L", w, -shaft, "L", w * 0.86, instep, "L", w * 0.34, cap - 16, "Z")
  at(x, y, o.size, 0, turn < 0 and -1 or 1, function()
    piece(shape(form(11), o.sole or mix(colour, "#0a0612", 0.66)), { shadow = { 3, 5, 5, 0.5 } })
    piece(shape(form(0), lit), { shadow = { 0, 0, 0, 0 } })
    add(shape(fold, "#0a0612", { opacity = 0.34 }) .. shape(shade, "#0a0612", { opacity = 0.2 }))
    if o.cuff then
      piece(shape(path("M", -w * 1.16, -shaft - 16, "Q0", -shaft + 6, w * 1.16, -shaft - 16, "L", w * 1.08, -shaft + 30,
        "Q0", -shaft + 54, -w * 1.08, -shaft + 30, "Z"), cloth(o.cuff, 0.24, 0.4)))
    end
  end)
end

-- Both legs of somebody who wears the same on each, the far one darker and a little bent. Options are those of both.
function bootedLegs(trousers, shoe, o)
  local function one(side, hip, knee, x, heel, turn)
    local function tone(colour) return colour and side > 0 and mix(colour, "#0a0824", 0.18) or colour end
    leg(hip, knee, { x, heel - math.min(60, o.shaft - 10) }, tone(trousers), o)
    boot(x, heel, tone(shoe),
      { turn = turn, shaft = o.shaft, wide = o.wide or 46, cuff = tone(o.cuff), sole = tone(o.sole) })
  end
  one(1, { 84, 760 }, { 108, 900 }, 102, 1106, 0.85)
  one(-1, { -62, 760 }, { -84, 900 }, -80, 1122, -0.35)
end

-- What looks out below a robe that reaches the ground.
function toes(colour)
  boot(92, 1102, mix(colour, "#0a0612", 0.2), { turn = 0.6, shaft = 40 })
  boot(-70, 1112, colour, { turn = -0.2, shaft = 40 })
end

local function skinned(colour)
  return fade({ { 0, mix(colour, "#fff0dc", 0.3) }, { 0.5, colour }, { 1, mix(colour, "#0a0612", 0.4) } }, 0, 0, 1, 0.5)
end

-- A bare foot that points to the right, or with flip = -1 to the left; (x, y) is its heel.
function bareFoot(x, y, skin, flip, size)
  at(x, y, size, 0, flip, function()
    local foot = "M-36 -84C-38 -44 -50 -10 -42 8C-30 26 18 36 66 32C90 28 92 6 78 -8C54 -24 40 -48 36 -84Z"
    local toes = "M20 32q-5 -12 1 -20M37 33q-4 -11 2 -18M53 33q-3 -10 3 -16M67 31q-1 -8 4 -13"
    piece(shape(foot, skinned(skin)))
    add(line(toes, mix(skin, "#2a0a14", 0.5), 4))
  end)
end

-- A paw: three toes under fur.
function paw(x, y, colour, flip, size)
  at(x, y, size, 0, flip, function()
    piece(shape("M-44 -54C-58 -20 -66 10 -50 24C-20 40 44 40 74 22C88 4 66 -24 42 -54Z", skinned(colour)))
    add(line("M-12 34Q-16 14 -10 2M30 34Q28 14 30 2", mix(colour, "#1a0a14", 0.6), 5)
      .. many(3, function(i) return shape(path("M", -90 + i * 44, 26, "q8 -14 18 0q-8 14 -18 0Z"), "#2a1a24") end))
  end)
end

-- The foot of a bird on its thin leg: three toes in front, one behind.
function claw(knee, foot, turn, colour)
  colour = colour or "#e88a3c"
  local x, y = foot[1], foot[2]
  local back = line(path("M", x, y, "L", x - 44, y - 6), mix(colour, "#3a1420", 0.4), 16)
  local shin = line(path("M", knee, "L", foot), colour, 26, { stroke_linecap = "butt" })
  local toes = many(3, function(i)
    local a = math.rad(({ 150, 90, 34 })[i] - turn * 40)
    local dx, dy = math.cos(a), math.sin(a)
    return line(path("M", x, y - 4, "Q", x + dx * 50, y - 16 + dy * 14, x + dx * 92, y + 8 + dy * 24),
      i == 2 and mix(colour, "#fff0c0", 0.2) or colour, 22)
  end)
  piece(back .. shin .. toes, { shadow = { 3, 5, 4, 0.5 } })
  add(many(5, function(i)
    local at = { knee[1] + (x - knee[1]) * i / 6 - 10, knee[2] + (y - knee[2]) * i / 6 }
    return line(path("M", at, "q10 9 20 0"), "#8a3a1c", 3.4, { opacity = 0.6 })
  end))
end

-- ---------------------------------------------------------------- knees

-- The knees of somebody who sits, towards us, and what is below them; draw them `over` his body. `shoe` is a colour, or
-- a function that draws what he has at (x, y) on this side (-1 or 1).
function lap(colour, shoe)
  if type(shoe) == "string" then
    local leather = shoe
    function shoe(x, y, side) boot(x, y, leather, { turn = side * 0.5, shaft = 130, wide = 46 }) end
  end
  for _, s in ipairs { 1, -1 } do
    local x, tone = 8 + s * 118, s > 0 and mix(colour, "#0a0824", 0.2) or colour
    local shin = mix(tone, "#0a0824", 0.2)
    leg({ x - s * 6, 650 }, { x + s * 10, 750 }, { x, 840 }, shin, { widths = { 112, 98, 74 } })
    shoe(x, 888 - s * 8, s)
    local thigh = path("M", 8 + s * 10, 570, "C", 8 + s * 80, 530, x + s * 70, 548, x + s * 76, 630,
      "C", x + s * 78, 704, x - s * 62, 716, x - s * 68, 656,
      "C", x - s * 72, 624, 8 + s * 20, 620, 8 + s * 10, 570, "Z")
    piece(shape(thigh, cloth(tone)), { shadow = { 3, 7, 6, 0.5 } })
  end
end

-- The same under a robe: one shape over both knees.
function lapOfCloth(colour, shoe)
  local robe = "M-150 520C-250 560 -272 640 -250 720L-262 860Q-120 890 10 876Q150 892 282 856L264 716"
    .. "C286 636 262 556 168 516Q10 560 -150 520Z"
  boot(110, 880, mix(shoe, "#0a0612", 0.2), { turn = 0.5, shaft = 40 })
  boot(-96, 886, shoe, { turn = -0.3, shaft = 40 })
  piece(shape(robe, cloth(colour, 0.22, 0.5)), { shadow = { 4, 8, 7, 0.5 } })
  soft(disc(-120, 650, 84, "#fff4e0", { ry = 46 }), 24, 0.2)
  soft(disc(136, 646, 76, "#fff4e0", { ry = 42 }), 24, 0.12)
  folds({ { { 6, 640 }, { -40, 874 }, { 40, 874 } }, { { -190, 700 }, { -220, 870 }, { -170, 874 } },
    { { 200, 700 }, { 200, 872 }, { 246, 868 } } }, 0.34)
end

-- ---------------------------------------------------------------- all of somebody

-- What he leaves on the ground: dark where he touches it, and soft where it lies away from the light.
local function shadow(ground, wide)
  local cast = path("M", -wide, ground - 6,
    "C", -wide * 0.6, ground - 40, wide * 0.9, ground - 66, wide * 1.9, ground - 40,
    "C", wide * 2.2, ground - 10, wide * 1.2, ground + 34, wide * 0.1, ground + 40,
    "C", -wide * 0.6, ground + 42, -wide * 1.1, ground + 20, -wide, ground - 6, "Z")
  soft(shape(cast, "#0a0820"), 22, 0.34)
  soft(disc(wide * 0.08, ground + 6, wide * 0.92, "#0a0820", { ry = wide * 0.13 }), 9, 0.6)
end

-- What one sees at first, or the parts with the `names`: the body's, and from the head on those that turn with it.
local function bodyAndHead(parts, names)
  local body, head = {}, {}
  for _, one in ipairs(parts) do
    local isSeen = one.isSeen
    if names then isSeen = (" " .. names .. " "):find(" " .. one.name .. " ", 1, true) end
    if isSeen then table.insert((#head > 0 or one.isHead) and head or body, one.draw) end
  end
  return body, head
end

local function all(draws) for _, draw in ipairs(draws) do draw() end end

-- Everything but the head.
local function trunk(pose, body, isShadeless)
  if pose.shadow and not isShadeless then shadow(pose.ground, pose.shadow) end
  pose.under()
  if pose.cut then inside(path("M-900 -900H900V", pose.cut, "H-900Z"), function() all(body) end) else all(body) end
  if pose.over then pose.over() end
end

-- Places show people at a quarter of their size in talks. places/people.lua knows this figure, too.
local size = 0.55
local feetX, feetY = 744, 806

-- As small as people are in places, sheets need a wider edge and shadow, or nothing is left of them: for the group that
-- was drawn last.
function widenEdges()
  for _, layer in ipairs(result.groups[#result.groups].layers) do
    if layer.kind == "sheet" then layer.scale = layer.scale * 2 end
  end
end

-- A picture by itself, which turns round a point `joint` below the eyes. Options are those of a group.
local function small(name, pose, joint, draw, options)
  local function low(y) return feetY + (y - pose.ground) * size end
  options.hidden, options.apart, options.joint = true, true, { feetX, low(joint) }
  options.scale, options.grain = pose.sharp or 0.8, 0.17
  group(name, options, function() at(feetX, low(0), size, 0, 1, draw) end)
  widenEdges()
end

local function posed(name, under, o, usual)
  local pose = setmetatable(o or {}, { __index = usual })
  pose.under, someone.poses[name] = under, pose
  if someone.isLent then return end
  local body, head = bodyAndHead(someone.parts, pose.parts)
  hemLine = pose.hem
  small(name, pose, pose.ground, function() trunk(pose, body) end, {})
  if #head > 0 then small(name .. "Head", pose, pose.neck, function() all(head) end, { parent = name }) end
  for other, parts in pairs(pose.heads) do
    local _, another = bodyAndHead(someone.parts, parts)
    small(name .. "Head" .. other, pose, pose.neck, function() all(another) end, { instead = name .. "Head" })
  end
  hemLine = nil
end

-- Puts all of him together, after his last part; `under` draws what lies behind the body of the talks. Options: over
-- (draws what lies in front of it), hem (where its folds end), ground (1130), shadow (half its width, or false), parts
-- (their names, if not those of a first glance), heads (others that places ask for: { Old = "age70" }), neck (where the
-- head turns), sharp (1 for somebody who comes near).
function stands(under, o)
  posed("stands", under, o, { ground = 1130, shadow = 210, hem = 760, neck = 130, heads = {} })
end

-- The same for somebody who sits. What he sits on belongs to the place; `cut` is where his body ends.
function sits(under, o) posed("sits", under, o, { ground = 900, cut = 600, hem = 760, neck = 130, heads = {} }) end

-- And for somebody who lies: as he stands, but his shadow would get up with him.
function lies(under, o) posed("lies", under, o, { ground = 1130, hem = 760, neck = 130, heads = {} }) end

-- And for somebody who hangs in the air, far above any shadow.
function floats(under, o) posed("floats", under, o, { ground = 1130, hem = 760, neck = 130, heads = {} }) end

-- Draws somebody who is `lent` into another drawing, with his feet at (x, y). Options: pose ("stands"), shadow (false
-- leaves it out).
function figureOf(person, x, y, size, o)
  local pose = person.poses[o.pose or "stands"]
  local body, head = bodyAndHead(person.parts, pose.parts)
  hemLine = pose.hem
  at(x, y - pose.ground * size, size, 0, 1, function()
    trunk(pose, body, o.shadow == false)
    all(head)
  end)
  hemLine = nil
end
