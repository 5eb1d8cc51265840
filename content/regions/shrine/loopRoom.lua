-- One room of the corridor as an object: the pieces of LoopRoom.drawing.lua, standing. The middle of its floor is at
-- (0, 0, 0), and it looks along z.
--
--   loopRoom { left = { who = 3, looksBack = true }, right = { unlit = true }, lamp = -0.95 }
--   loopRoom { turn = 1, ghosts = { "WomanBack", "ChildBack" } }      a corner: 1 leads to the right, -1 to the left
--
-- `who` is the guest behind the paper, 1 to 6. With `walks = true` he looks back from the round after his number on.
-- With `open = true` its doors stand open, with `isSilent = true` one doesn't hear them. `ghosts` stand before the
-- paper, `picture = true` hangs on it. `lamp` is how far beside the middle the lamp hangs, `lampAhead` how far ahead of
-- it, and `lampBehind` how far beside the middle another one hangs as far behind.
--
-- The four doors of a corner's way out are door5 to door8. Behind them the corner brings the first room of the new
-- direction along, `next`: it is shown as they open.
local drawing = "regions/shrine/LoopRoom"
local deep, wide, high, panel = 6.85, 5.2, 3.4, 1.13

local function piece(name, picture, position, rotation, more)
  local object = {
    name = name, picture = drawing .. "#" .. picture, position = position, rotation = rotation, scale = { 1, 1, 1 },
  }
  for key, value in pairs(more or {}) do object[key] = value end
  return object
end
local function inRounds(from, to) return { InRounds = { from = from, to = to } } end

-- The wall where nobody has lit the lamp. In the fourth round it has a hole, in the sixth somebody looks through it.
-- Then the lamp is lit.
local function dark(who)
  return {
    piece("paper", "wallPaper", { 0, 0, 0 }, nil, inRounds(7)),
    piece("guest", "guest" .. who, { 0, 0, 0 }, nil, inRounds(7)),
    piece("headBack", "head" .. who .. "Back", { 0, 0, 0 }, nil, inRounds(7)),
    piece("unlit", "wallUnlit", { 0, 0, 0 }, nil, inRounds(1, 6)),
    piece("fingerHole", "fingerHole", { 0, 0, 0 }, nil, inRounds(4, 5)),
    piece("eyeInTheHole", "eyeInTheHole", { 0, 0, 0 }, nil, inRounds(6, 6)),
  }
end

-- All sheets of a wall stand in one place: what comes later in the drawing lies before. The right one is the left one
-- in a mirror.
local function wall(name, o, position, rotation, side)
  local children = o.unlit and dark(o.who) or { piece("paper", "wallPaper", { 0, 0, 0 }) }
  if o.who and not o.unlit then
    children[2] = piece("guest", "guest" .. o.who, { 0, 0, 0 })
    children[3] = piece("head", "head" .. o.who, { 0, 0, 0 }, nil,
      o.walks and inRounds(1, o.who) or { active = not o.looksBack })
    children[4] = piece("headBack", "head" .. o.who .. "Back", { 0, 0, 0 }, nil,
      o.walks and inRounds(o.who + 1) or { active = o.looksBack or false })
  end
  children[#children + 1] = piece("lattice", "wallLattice", { 0, 0, 0 })
  if o.picture then children[#children + 1] = piece("image", "picture", { 0, 2.5, 0 }, { 0, 0, 2 }) end
  return { name = name, position = position, rotation = rotation, scale = { side, 1, 1 }, children = children }
end

-- Four doors in their frame. The middle pair opens onto the outer one.
local function doors(name, first, frame, position, rotation, open)
  local row = {}
  for i = 1, 4 do
    local inner = i == 2 or i == 3
    local slot = open and inner and (i - 2) * 3 + 1 or i
    row[i] = piece("door" .. first + i - 1, "door" .. i, { (slot - 2.5) * panel, 0, inner and 0.02 or 0.01 })
  end
  return {
    name = name .. "Side", position = position, rotation = rotation,
    children = {
      { name = name == "front" and "allDoors" or "moreDoors", children = row }, piece(name, frame, { 0, 0, 0 }),
    },
  }
end

-- It can be cut down by its stick or by its foot. So it hangs from the lid, and swings from there.
local function lamp(name, x, z)
  local size = { 0.6, 0.6, 1 }
  local function part(name, y, more)
    more = more or {}
    more.scale = size
    return piece(name, name, { 0, y, 0 }, nil, more)
  end
  local function struck(shape) return { layer = "Wood", Collider2D = shape, Body2D = {}, TriggerHandler = {} } end
  return {
    name = name,
    position = { x, high, z },
    JapaneseLamp = { lamp = "lamp", lampBottom = "lampBottom", stick = "stick", light = "lampLight" },
    children = {
      part("stick", 0, struck { box = { 0.9, 1.2 }, offset = { 0, -0.6 } }),
      part("lamp", -0.4, struck { fit = "bounds" }), part("lampBottom", -0.96),
      piece("lampLight", "lampLight", { 0, -0.7, z < 0 and 0.02 or -0.02 }),  -- on the side of the eye
    },
  }
end

local function room(o)
  local corner, turn = o.turn and "corner" or "", o.turn or 1
  local half = (o.turn and deep or wide) / 2
  local children = {
    piece("floor1", corner == "" and "floor1" or "cornerFloor1", { 0, 0, -deep / 4 }, { 90, 0, 0 }),
    piece("floor2", corner == "" and "floor2" or "cornerFloor2", { 0, 0, deep / 4 }, { 90, 0, 0 }),
    piece("top1", corner == "" and "top1" or "cornerTop1", { 0, high, -deep / 4 }, { 90, 0, 0 }),
    piece("top2", corner == "" and "top2" or "cornerTop2", { 0, high, deep / 4 }, { 90, 0, 0 }),
  }
  local controller
  local function put(part) children[#children + 1] = part end
  if o.turn then
    put(wall("front", o.front or {}, { 0, 0, deep / 2 }, { 0, 0, 0 }, turn))
    put(wall(turn > 0 and "leftWall" or "rightWall", o.left or {}, { -turn * half, 0, 0 }, { 0, -turn * 90, 0 }, turn))
    put(doors("side", 5, "cornerFront", { turn * half, 0, 0 }, { 0, turn * 90, 0 }, o.open))
    local next = room { name = "next", open = true, lamp = -0.95 }
    next.position, next.rotation, next.active = { turn * deep, 0, 0 }, { 0, turn * 90, 0 }, false
    next.JapaneseDoorController = nil
    put(next)
    controller = { sideDoors = { "door5", "door6", "door7", "door8" }, next = "next" }
  else
    put(wall("leftWall", o.left or {}, { -half, 0, 0 }, { 0, -90, 0 }, 1))
    put(wall("rightWall", o.right or {}, { half, 0, 0 }, { 0, 90, 0 }, -1))
    put(doors("front", 1, "front", { 0, 0, deep / 2 - 0.03 }, nil, o.open))
    controller = { doors = { "door1", "door2", "door3", "door4" }, isSilent = o.isSilent }
    for _, name in ipairs { "allDoors", "front", "top1", "top2", "floor1", "floor2", "rightWall", "leftWall" } do
      controller[name] = name
    end
    controller.lamp = "hanging"
  end
  for i, ghost in ipairs(o.ghosts or {}) do
    local x = (i - (#o.ghosts + 1) / 2) * 0.95 - (o.turn and turn * 0.6 or 0)
    put(piece("ghost" .. i, "ghost" .. ghost, { x, 0, deep / 2 - 0.5 - i % 2 * 0.3 }, nil, o.bows))
  end
  for _, part in ipairs(o.more or {}) do put(part) end
  put(lamp("hanging", o.lamp or 0.95, o.lampAhead or 0))
  if o.lampBehind then put(lamp("lampBehind", o.lampBehind, -o.lampAhead)) end
  return {
    name = o.name, position = { 0, 0, o.z or 0 }, active = o.active, children = children,
    JapaneseDoorController = controller,
  }
end
return room
