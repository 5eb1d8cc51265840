-- The cave behind the waterfall: three stones hang over the water, and a pendulum takes what falls into it.
local here = "regions/island/Puzzle1"
local near = 6.4                                  -- all that falls or is hit lies at this depth
local pixel = include "places/pixel.lua".size(near)  -- one of the drawing's, there
local function at(x, y) return { (x - 640) * pixel, (360 - y) * pixel, near } end
local function sheet(name, more)
  local object = { name = name, picture = here .. "#" .. name, depth = near }
  for key, value in pairs(more or {}) do object[key] = value end
  return object
end

-- Ropes to cut, and what hangs on them.
local clockwork = {}
for i, radius in ipairs { 40, 34, 44 } do
  clockwork[#clockwork + 1] = sheet("rope" .. i, {
    layer = "Wood", Collider2D = { fit = "picture" }, Body2D = {},
    DestructibleSprite = { onSplit = call("stone" .. i, "HangingStone.Fall") },
  })
  clockwork[#clockwork + 1] = sheet("stone" .. i, {
    layer = "Enviroment", HangingStone = {}, Body2D = { mass = 4, angularDrag = 2 },
    Collider2D = { radius = radius * pixel, friction = 0.9, bounce = 0.1 },
  })
end

local function wall(name, x, y, width, height)
  return { name = name, position = at(x, y), Collider2D = { box = { width * pixel, height * pixel }, friction = 0.9 } }
end
-- One side of the ladle, seen from the middle of the clock.
local function ladle(name, x, y, width, height)
  return { name = name, position = { x * pixel, -y * pixel, 0 },
    Collider2D = { box = { width * pixel, height * pixel }, friction = 1 } }
end
local function detector(name, y, operation)
  return {
    name = name, position = at(560, y), Collider2D = { box = { 760 * pixel, 8 * pixel }, isTrigger = true },
    ItemDropEnviromentTrigger = { onAction = call("Clock", operation) },
  }
end

return include "places/place.lua" (here, {
  place = "Puzzle1",
  hasPointer = false,
  dress = {
    drops = { Drifting = { by = { 0, 0.12, 0 }, period = 9 } },
    healingGem = {
      Drifting = { by = { 0, 0.03, 0 }, period = 3 },
      PickUpItem = { itemName = "HealingStone", showDescAfterPickingUp = true, pickable = false },
    },
    pendulum = {
      depth = near, Body2D = {}, PuzzleOneMotor = { degrees = 31, period = 4.4 },
      children = { ladle("Bottom", 0, 298, 96, 18), ladle("LeftRim", -58, 262, 12, 64),
        ladle("RightRim", 58, 262, 12, 64) },
    },
  },
  objects = {
    {
      name = "Clock",
      UILogicPuzzleOne = {
        chainsPrefab = "Clockwork", links = { "link1", "link2", "link3", "link4" }, waterTop = "waterTop",
        wheel = "wheel",
        healingGem = "healingGem", pendulum = "pendulum", splash = "Splash",
      },
    },
    { name = "Clockwork", active = false, children = clockwork },
    wall("LeftLedge", 200, 560, 200, 180), wall("RightLedge", 915, 590, 196, 180), wall("Mud", 560, 900, 900, 60),
    detector("StoneDetection", 436, "UILogicPuzzleOne.MoveChain"),
    detector("WaterSurface", 592, "UILogicPuzzleOne.RiseWater"),
    {
      name = "Splash", position = at(560, 590),
      ParticleSystem = {
        playOnShow = false, pictures = { "screen/motes#mote" }, burst = 34, duration = 0.1, shape = "line",
        extent = { 0.5, 0 }, angle = 90,
        spread = 70, speed = { 1.5, 4.2 }, gravity = 0.8, life = { 0.4, 0.9 }, size = { 0.05, 0.17 },
        colors = { "#d8fff4", "#8ff0e0", "#ffffff" },
      },
    },
    { prefab = "places/Counter", Counter = { pictures = { stone = here .. "#stone1" } } },
    {
      prefab = "screen/SideButtons",
      UILogicPuzzleTutorial = {
        rootAnimator = "SideButtons", sideButtonsText = "SideButtons/Strip/Words", place = "SideButtons/Place",
      },
    },
  },
  -- Some pages are from a time when one could leave while the last stone fell, and the gem was lost.
  rules = { { when = "Bool('Puzzle1_completed') and not Item('HealingStone', 'IsOwn')", run = "HandOverStone()" } },
  right = { { to = "Island1_1_Branch", step = "stepGrass" } },
})
