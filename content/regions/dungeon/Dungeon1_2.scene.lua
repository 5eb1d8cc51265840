-- The guardroom before the cells. On the first visit one learns to fight in it.
local props, pixel = include "regions/dungeon/props.lua", include "places/pixel.lua"
local drawing = "regions/dungeon/Dungeon1_2"

-- What hangs on the line falls in pieces, by the blade or by lightning.
local function washing(name)
  return {
    name = name, tag = "Slice", layer = "Destructible", picture = drawing .. "#" .. name,
    Collider2D = { fit = "picture" }, Body2D = {}, SlicedObjectSettings = { dropValue = 1 },
    Swaying = { degrees = 1.5, period = 3.1 },
  }
end

-- Those that teach are easily hurt, and throw as if they were sorry.
local function pupil(i, x, y)
  return {
    prefab = "minions/NewEyeMonster", name = "monterTutorial" .. i, position = { x, y, 0 }, MinionDeadMsg = {},
    children = { { name = "Body", NewEyeMonster = { toughness = 0.6, strength = 0.3 } } },
  }
end

return include "places/place.lua" (drawing, {
  taps = {
    table = { "Dungeon/Dungeon1_2_Table", of = "Wood" },
    cellRight = { "Dungeon/Dungeon1_2_Cell", of = "Metal" },
  },
  -- Round the top of the table. The eyes in the cell are mark enough.
  chalk = { table = { 1056, 508, 350, 150, shape = "frame" }, cellRight = false },
  cuts = { line = {
    of = "Wood",
    leastCut = 0.02,
    run = "Throw('sock drawers vest otherSock', 0.1, -1.2, 0.5) "
      .. "Turn('sock vest', 20, 0.5) Turn('drawers otherSock', -25, 0.5)",
  } },
  dress = { neighbour = { Animator = props.blinks(4.7) } },
  objects = {
    props.flame(drawing, "flame1", 1.1),
    props.flame(drawing, "flame2", 0.9),
    washing "sock", washing "drawers", washing "vest", washing "otherSock",
    { name = "Floor", layer = "Enviroment", position = pixel.at(640, 640, 2), Collider2D = { box = { 40, 1 } } },
    {
      prefab = "minions/Carrion", active = false, position = { 0.3, -0.28, 0 }, scale = 0.5,
      children = { { name = "Halves", Carrion = { carrionHP = 50 } } },
    },
    pupil(1, 0.2, 0.1), pupil(2, -0.5, 0.2), pupil(3, 0.6, 0),
    include "regions/dungeon/lesson.lua",
  },
})
