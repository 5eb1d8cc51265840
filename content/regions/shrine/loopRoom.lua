-- One room of the corridor as an object: the pieces of LoopRoom.drawing.lua, standing. The middle of its floor is at
-- (0, 0, 0), and it looks along z.
--
--   loopRoom { left = { who = 3, looksBack = true }, right = { unlit = true }, lamp = -0.95 }
--   loopRoom { turn = 1, ghosts = { "WomanBack", "ChildBack" } }      a corner: 1 leads to the right, -1 to the left
--
-- `who` is the guest behind the paper, 1 to 6. With `open = true` its doors stand open.
--
-- The four doors of a corner's way out are door5 to door8. Behind them the corner brings the first room of the new direction
-- along, `next`: show it as they open.
local drawing = "regions/shrine/LoopRoom"
local deep, wide, high, panel = 6.85, 5.2, 3.4, 1.13

local function piece(name, picture, position, rotation, more)
  local object = { name = name, picture = drawing .. "#" .. picture, position = position, rotation = rotation, scale = { 1, 1, 1 } }
  for key, value in pairs(more or {}) do object[key] = value end
  return object
end

-- All sheets of a wall stand in one place: what comes later in the drawing lies before. The right one is the left one in a mirror.
local function wall(name, o, position, rotation, side)
  local children = { piece("paper", o.unlit and "wallUnlit" or "wallPaper", { 0, 0, 0 }) }
  if o.who then
    children[2] = piece("guest", "guest" .. o.who, { 0, 0, 0 })
    children[3] = piece("head", "head" .. o.who, { 0, 0, 0 }, nil, { active = not o.looksBack })
    children[4] = piece("headBack", "head" .. o.who .. "Back", { 0, 0, 0 }, nil, { active = o.looksBack or false })
  end
  children[#children + 1] = piece("lattice", "wallLattice", { 0, 0, 0 })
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
    children = { { name = name == "front" and "allDoors" or "moreDoors", children = row }, piece(name, frame, { 0, 0, 0 }) },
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
  local function put(part) children[#children + 1] = part end
  if o.turn then
    put(wall("front", o.front or {}, { 0, 0, deep / 2 }, { 0, 0, 0 }, turn))
    put(wall(turn > 0 and "leftWall" or "rightWall", o.left or {}, { -turn * half, 0, 0 }, { 0, -turn * 90, 0 }, turn))
    put(doors("side", 5, "cornerFront", { turn * half, 0, 0 }, { 0, turn * 90, 0 }, o.open))
    local next = room { name = "next", open = true, left = o.next and o.next.left, right = o.next and o.next.right, lamp = -0.95 }
    next.position, next.rotation, next.active = { turn * deep, 0, 0 }, { 0, turn * 90, 0 }, o.next ~= nil
    put(next)
    for i, ghost in ipairs(o.ghosts or {}) do
      put(piece("ghost" .. i, "ghost" .. ghost, { (i - (#o.ghosts + 1) / 2) * 0.95 - turn * 0.6, 0, deep / 2 - 0.5 - i % 2 * 0.3 }))
    end
  else
    put(wall("leftWall", o.left or {}, { -half, 0, 0 }, { 0, -90, 0 }, 1))
    put(wall("rightWall", o.right or {}, { half, 0, 0 }, { 0, 90, 0 }, -1))
    put(doors("front", 1, "front", { 0, 0, deep / 2 - 0.03 }, nil, o.open))
  end
  local lamp = o.lamp or 0.95
  put(piece("stick", "stick", { lamp, 3.4, 0 }, nil, { scale = { 0.6, 0.6, 1 } }))
  put(piece("lamp", "lamp", { lamp, 3, 0 }, nil, { scale = { 0.6, 0.6, 1 } }))
  put(piece("lampBottom", "lampBottom", { lamp, 2.44, 0 }, nil, { scale = { 0.6, 0.6, 1 } }))
  put(piece("lampLight", "lampLight", { lamp, 2.7, -0.02 }))
  return { name = o.name, position = { 0, 0, o.z or 0 }, children = children }
end
return room
