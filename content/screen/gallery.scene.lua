-- Everything that scenes can be furnished with, room by room: ./play --scene gallery
local trade = include "places/trade.lua"

local function press(name, what)
  return function(i)
    return { name = name, rect = { anchor = { 0, 1 }, position = { 30 + i // 4 * 330, -150 - i % 4 * 88 },
      size = { 330, 116 } }, image = "screen/hud#button", Button = { onClick = what },
      children = { { name = "Text", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 9 },
        size = { -60, -40 } }, Label = { text = name, size = 26, smallest = 16, align = "centre", vertical = "middle",
        color = "#fff4dc" } } } }
  end
end

local function buttons(list)
  local children = {}
  for i, make in ipairs(list) do children[i] = make(i - 1) end
  return { name = "Buttons", Canvas = { order = 120 }, children = children }
end

-- An exhibit with its name under it.
local function exhibit(name, x, thing, y)
  return {
    name = name .. " stand",
    children = {
      thing,
      {
        name = "Plate",
        position = { x, y or -1.32, -0.2 },
        WorldText = { text = name, size = 26, color = "#f4e8cf", box = { 1.6, 0.3 }, order = 60 },
      },
    },
  }
end
local function names(...)
  local plates = {}
  for i, plate in ipairs { ... } do
    plates[i] = {
      name = plate[1] .. " plate",
      position = { plate[2], plate[3] or -1.42, -0.2 },
      WorldText = { text = plate[1], size = 26, color = "#f4e8cf", box = { 2.4, 0.3 }, order = 210 },
    }
  end
  return { name = "Names", children = plates }
end

-- A ball that does one thing, in a row of others.
local function mover(name, i, y, more, children)
  more.name, more.picture, more.scale = name, "screen/props#ball", 0.42
  more.position = more.position or { -1.5 + i * 0.6, y, 0 }
  more.children = children
  return exhibit(name, -1.5 + i * 0.6, more, y - 0.26)
end
local function touched(operation, ...)
  return { Collider2D = { radius = 0.22, isTrigger = true }, Tap = call(operation, ...) }
end
local function both(a, b)
  for key, value in pairs(b) do a[key] = value end
  return a
end
local function with(prefab, more)
  more.prefab = "screen/" .. prefab
  return more
end

local function guest(name, drawing, x)
  return { name = name, position = { x, 0.5, 0 }, Animator = { rig = "screen/guest" }, children = {
    { name = "Figure", children = { include "combat/puppet.lua" ("minions/" .. drawing, { at = { 0, 0, 0 },
      scale = 0.5, plain = true }) } },
  } }
end

local function room(name, children) return { name = name, active = false, children = children } end

local function grass()
  local tufts = {}
  for i = 0, 12 do
    tufts[#tufts + 1] = with("Tuft", { name = "Tuft" .. i, position = { -1.65 + i * 0.275, -1.05 + (i % 3) * 0.03,
      -0.02 * (i % 3) }, scale = 0.9 + (i * 7 % 5) * 0.06,
      picture = "screen/props#tuft" .. (i * 5 % 3 + 1) })
  end
  tufts[#tufts + 1] = names({ "Grass that gives way", 0 })
  tufts[#tufts + 1] = { name = "Ball", picture = "screen/props#ball", position = { -2, -0.9, -0.05 }, scale = 0.9,
    ShiftTransform = { from = { -2.1, -0.9, -0.05 }, to = { 2.1, -0.9, -0.05 }, speed = 0.55 },
    Collider2D = { radius = 0.2, isTrigger = true }, FIInteractor = { worldSpaceRadius = 0.55,
      pointOffset = { 0, 0.25, 0 } } }
  return tufts
end

-- Five tiles of a row that passes by, and their names.
local function tiles(name)
  local names = {}
  for i = 1, 5 do names[i] = name .. i end
  return names
end
local function row(children, name, y, z, scale)
  for i, tile in ipairs(tiles(name)) do
    children[#children + 1] = {
      name = tile,
      picture = "screen/props#" .. name,
      position = { (i - 1.01) * 478 * 0.004811 * scale, y, z },
      scale = scale,
    }
  end
end
local function road()
  local children = {}
  row(children, "roadFar", -1.3, 2, 2.5)
  row(children, "roadMiddle", -1.3, 1, 2)
  row(children, "roadNear", -1.3, 0, 1.5)
  return children
end

local function fence()
  local children = {}
  row(children, "roadNear", -1.3, 0, 1.5)
  return children
end

-- Lanterns on a thread that goes up for ever.
local function upwards()
  local children = {}
  for i, tile in ipairs(tiles "lantern") do
    local at = { 0, (i - 1) * 0.7 - 1.7, 0 }
    children[i] = { name = tile, picture = "screen/props#lantern", position = at, scale = 0.5 }
  end
  return children
end

-- One that bows, turns round, hops and shrugs.
local function acts(tracks) return { clip = { length = 0.9, tracks = { ["."] = tracks } } } end
local actor = {
  parameters = { "Action1", "Action2", "Action3", "Action4" }, first = "Rests",
  states = {
    Rests = { loop = true, clip = { length = 1, tracks = {} } },
    Bows = acts { rotation = { 0, 0, 0.4, -35, 0.9, 0 } }, Turns = acts { scaleX = { 0, 1, 0.4, -1, 0.9, 1 } },
    Hops = acts { y = { 0, 0, 0.4, 0.35, 0.9, 0 } }, Shrugs = acts { scaleY = { 0, 1, 0.4, 0.7, 0.9, 1 } },
  },
  transitions = {
    { on = "Action1", to = "Bows" }, { on = "Action2", to = "Turns" }, { on = "Action3", to = "Hops" },
    { on = "Action4", to = "Shrugs" }, { from = "Bows", to = "Rests" }, { from = "Turns", to = "Rests" },
    { from = "Hops", to = "Rests" }, { from = "Shrugs", to = "Rests" },
  },
}

local function grades()
  local list = { press("No colours", call("Effects", "Glowgrading.SetLutOff", 0)) }
  for _, name in ipairs { "ninjaSpell", "mushroomPoison", "inMemory", "travelAtLightSpeed", "raining", "evening",
    "bloodMoon", "jumpFromMountain", "desertChase", "joeFuture" } do
    list[#list + 1] = press(name, {
      call("Effects", "Glowgrading.SetLutTexture", name),
      call("Effects", "Glowgrading.SetLutOn", 0, 1, 0.3),
    })
  end
  return list
end

return {
  picture = "core/bareStage",
  objects = {
    { name = "Gallery", Gallery = {}, children = {
      room("Props", {
        exhibit("Flag", -1.25, with("Flag", { position = { -1.6, -1.2, 0 } })),
        exhibit("Singing bowl", -0.2, with("Bowl", { position = { -0.2, -1.1, 0 } })),
        exhibit("Paper box", 0.75, with("Box", { position = { 0.75, -1.12, 0 } })),
        exhibit(
          "Lantern and moth",
          1.55,
          {
            name = "Night",
            children = {
              with("Lantern", { position = { 1.5, 0.9, 0 } }),
              with("Moth", { position = { 1.2, 0.6, -0.1 }, Moth = { center = "Night/Lantern/Light" } }),
            },
          }
        ),
      }),
      room("Rain", {
        with("Rain", {}),
        names({ "Rain", 0 }),
        buttons {
          press("Rain to light", call("Rain/Rain", "RainController.MediumToLight", 4)),
          press("Rain ends", call("Rain/Rain", "RainController.LightToEnd", 4)),
        },
      }),
      room("Wind", {
        with("Leaves", {}), with("Fireflies", {}), with("Dust", {}), names({ "Leaves, fireflies, dust", 0 }),
      }),
      room("Meadow", grass()),
      room("Light", {
        exhibit(
          "Sun",
          -1.3,
          {
            name = "Beams",
            picture = "screen/props#beam",
            position = { -1.3, 0.9, 0 },
            Sun = { xMax = 24, changingSpeed = 9, interval = 0.5, duration = 3 },
          }
        ),
        exhibit(
          "Water",
          0,
          {
            name = "Pond",
            picture = "screen/props#pond",
            position = { 0, -1, 0 },
            scale = 0.75,
            sprite = { material = "Water" },
            Water = { UvRotateSpeed = 30, UvBumpRotateSpeed = 24 },
          }
        ),
        exhibit("Clouds over grass", 1.3, { name = "Lawn", TerrainWindColorChanger = { myTerrain = "Lawn", xMin = 0.45,
          xMax = 1, changingSpeed = 0.5, interval = 0.5, duration = 4 },
          children = { { name = "Left", picture = "screen/props#tuft1", position = { 1.1, -1.1, 0 }, GrassSwing = {} },
            { name = "Middle", picture = "screen/props#tuft3", position = { 1.35, -1.12, -0.01 },
              GrassSwing = { bending = 0.5 } },
            { name = "Flower", picture = "screen/props#flower", position = { 1.6, -1.1, 0 }, GrassSwing = {} } } }),
        {
          name = "Painting",
          position = { 0, 0.75, 0 },
          MovingCutSceneImage = { imageTransform = "Canvas", duration = 6 },
          children = { { name = "Canvas", picture = "screen/hints#ring", position = { 0, 0, 0 } } },
        },
        names({ "A picture that drifts", 0, 0.3 }),
      }),
      room("Movers", {
        mover(
          "ShiftTransform",
          0,
          0.75,
          { ShiftTransform = { from = { -1.7, 0.75, 0 }, to = { -1.3, 0.75, 0 }, speed = 0.3 } }
        ),
        mover(
          "ShiftingObj",
          1,
          0.75,
          { ShiftingObj = { finalPos = { -0.9, 1.1, 0 }, delayTime = 1, time = 1, EaseType = "OutBounce" } }
        ),
        mover("RotateObj", 2, 0.75, { RotateObj = { finalPos = { 0, 0, 300 }, time = 3, delayTime = 0.5 } }),
        {
          name = "Beside it",
          position = { 0.6, 0, 0 },
          children = {
            mover(
              "FollowRotation",
              2,
              0.75,
              { FollowRotation = { targetRotation = "RotateObj", rotationOffset = { 0, 0, 90 } } }
            ),
          },
        },
        mover("MoveAngle", 4, 0.75, { MoveAngle = { xMax = 70 } }),
        mover("DoMove", 0, -0.1, { DoMove = { trans = "DoMove", endPos = { -1.5, 0.2, 0 }, duration = 3 } }),
        mover("RepeatedMove", 1, -0.1, { RepeatedMove = { movingSpeed = 0.2, xMax = 5 } }),
        mover("MoveToBoundry", 2, -0.1, { MoveToBoundry = { movingSpeed = 0.4, isFromRightToLeft = false } }),
        mover(
          "Shaking",
          3,
          -0.1,
          both(touched "ShakingObjOnClick.ShakingObj", { ShakingObjOnClick = { shakingStrength = 0.1 } })
        ),
        mover(
          "Jumping",
          4,
          -0.1,
          both(touched "InstantMoveEvent.Move", {
            InstantMoveEvent = { transform = "Jumping", directionVector = { 0, 0.08, 0 } },
          })
        ),
        mover(
          "Changing",
          0,
          -0.95,
          both(
            touched "SpriteChanger.RandomChangeSprite",
            {
              SpriteChanger = {
                sprites = { "screen/props#ball", "screen/props#flower", "screen/props#plank", "screen/props#bowl" },
              },
            }
          )
        ),
        mover(
          "Numbered",
          1,
          -0.95,
          both(
            touched("UISpriteChanger.SetImageSpriteImmediate", 0),
            { UISpriteChanger = { spriteID = 1, changeSpriteList = { "screen/props#ball", "screen/props#lantern" } } }
          )
        ),
        mover(
          "Blinking",
          2,
          -0.95,
          { TurnOnAndOff = { component = "Lamp light", onInterval = 0.6, offInterval = 0.4, randomOffset = 0.5 } },
          { { name = "Lamp light", picture = "screen/props#lanternLight", position = { 0, 0, -0.01 } } }
        ),
        mover(
          "Splat",
          3,
          -0.95,
          both(touched("Splat.Init", "background"), {
            Splat = {
              minSize = 0.9,
              maxSize = 1.1,
              sprites = { "screen/props#stain1", "screen/props#stain2", "screen/props#stain3" },
            },
          })
        ),
        mover(
          "Fading",
          4,
          -0.95,
          both(touched "FadeAndReturnToPool.SendSplitPrefabToPool", { FadeAndReturnToPool = { disappearTime = 1 } })
        ),
      }),
      room("Falling", {
        {
          name = "Floor", layer = "Enviroment", position = { 0, -1.4, 0 }, Collider2D = { box = { 6, 0.3 } },
          Body2D = { type = "static" }, GroundTrigger = { isSetToUntagged = true },
        },
        { name = "Drops", position = { -1, 1.1, 0 }, ParticleSubEmitter = { subParticle = "screen/Stains" },
          ParticleSystem = { pictures = { "screen/motes#bead" }, colors = { "#c8283e" }, rate = 8, looping = true,
            shape = "line", extent = { 0.8, 0 }, angle = 270, spread = 0, speed = 0.5, gravity = 0.3, life = 4,
            size = { 0.05, 0.09 }, collides = { "Enviroment" } } },
        {
          name = "Apple", layer = "Enviroment", picture = "screen/props#ball", position = { 0.4, 1.2, 0 }, scale = 0.5,
          Collider2D = { radius = 0.2 }, Body2D = { type = "dynamic" },
        },
        {
          name = "Sensor",
          position = { 0.4, 0, 0 },
          Collider2D = { box = { 0.6, 0.1 }, isTrigger = true },
          Body2D = {},
          ItemDropEnviromentTrigger = {
            onAction = call("PopText", "UILogicPopText.SetText", "GalleryShout", 1, { 0.4, 0.6, 0 }),
          },
        },
        {
          name = "Pebble", layer = "Wood", picture = "screen/props#ball", position = { 1.3, 1.2, 0 }, scale = 0.5,
          Collider2D = { radius = 0.2 }, Body2D = { type = "dynamic" },
        },
        {
          name = "Nothing",
          position = { 1.3, -0.6, 0 },
          Collider2D = { box = { 0.6, 0.1 }, isTrigger = true },
          Body2D = {},
          DisableObjectTrigger = { layerMask = "Wood" },
        },
        names({ "Drops leave stains", -1 }, { "Speaks up once", 0.4 }, { "Lets wood vanish", 1.4 }),
      }),
      room("Ropes", {
        {
          name = "LeftPeg",
          picture = "screen/props#peg",
          position = { -1.55, -1.2, 0 },
          children = { { name = "LeftEnd", position = { 0, 0.5, 0 } } },
        },
        {
          name = "RightPeg",
          picture = "screen/props#peg",
          position = { 0.3, -1.2, 0 },
          children = { { name = "RightEnd", position = { 0, 0.5, 0 } } },
        },
        {
          name = "Bridge",
          LineRenderer = { picture = "screen/props#rope" },
          RopeBridge = {
            StartPoint = "LeftEnd", EndPoint = "RightEnd", ropeSegLen = 0.1, segmentLength = 21, lineWidth = 0.06,
          },
        },
        { name = "High", position = { 0.9, 1.1, 0 } }, { name = "Low", position = { 1.7, -1, 0 } },
        {
          name = "Thread",
          LineRenderer = { picture = "screen/props#thread" },
          RopeBridge3D = {
            StartPoint = "High", EndPoint = "Low", ropeSegLen = 0.1, segmentLength = 24, lineWidth = 0.05,
          },
        },
        names({ "Rope", -0.6 }, { "Thread", 1.3 }),
        buttons { press("Push the thread", call("Thread", "RopeBridge3D.AddAdditionalForce", { 9, 3, 0 }, 8)) },
      }),
      room("Spells", {
        {
          name = "Thrower", position = { -1.2, 0.2, 3 },
          SpawnProjectiles = { projectilePrefab = "combat/DirtThrow", poolName = "Spells", MaxSpawnTime = 1.6 },
        },
        {
          name = "Wave", TurnOnAndOff = { component = "Ring", onInterval = 1, offInterval = 0.3, randomOffset = 0 },
          children = { { name = "Ring", picture = "screen/hints#ring", position = { 0, 0, 0 },
            ShockwaveScript = { startingSize = { 0.2, 0.2, 1 }, finalSize = { 1.6, 1.6, 1 }, speed = 1.05 } } },
        },
        mover("Sent away", 4.4, 0.6, { CustDestionationProjectile = { destination = { 1.14, -0.7, 0 } } }),
        with("Lantern", { name = "Pendulum", position = { 1.75, 1.15, 0 }, Swaying = { degrees = 15 } }),
        {
          name = "Motes", position = { 1.75, -1.2, 0 },
          ParticleToTarget = { Target = "Pendulum/Light", curve = { 0.88, 0.97, 1, 1 } },
          ParticleSystem = {
            looping = true, pictures = { "screen/motes#mote" }, colors = { "#ffd070" }, rate = 9,
            shape = "circle", extent = { 0.25, 0 }, spread = 120, speed = { 0.2, 0.5 }, life = { 1.5, 2 },
            size = { 0.1, 0.2 }, sizeOverLife = { 0, 1, 1, 1 },
          },
        },
        names({ "Throws clods", -1.2 }, { "Shockwave", 0 }, { "Drawn to light", 1.75 }),
      }),
      room("Forest and shrine", {
        {
          name = "Ghost", position = { -1.4, 0.9, 0 }, scale = 0.16, MistForestGhostMove = {},
          children = {
            { name = "Sheet", picture = "characters/ghostCandy#body", position = { 0, 0, 0 } },
            { name = "Face", picture = "characters/ghostCandy#head", position = { 0, 0.36, -0.1 } },
          },
        },
        { name = "Branch", picture = "screen/props#peg", position = { -0.35, 1.2, 0 } },
        {
          name = "Knot", picture = "screen/props#ball", position = { -0.35, 0.1, 0 }, scale = 0.3,
          Collider2D = { radius = 0.1 }, Body2D = { type = "dynamic", drag = 0.4 }, Hinge2D = { anchor = { 0, 3.6 } },
        },
        {
          name = "Hanging rope", LineRenderer = { picture = "screen/props#rope" },
          RopeBridge = {
            StartPoint = "Branch", EndPoint = "Knot", ropeSegLen = 0.058, segmentLength = 19, lineWidth = 0.06,
          },
          Collider2D = { isTrigger = true, box = { 0.01, 0.01 } }, LineCollision = {},
          MistForestRope = {
            touchStrength = { 90, 0, 0 }, collider = "Hanging rope", lineCollision = "Hanging rope", endPointRb = "Knot",
          },
          Tap = call("MistForestRope.AddForceToEndPoint"),
        },
        {
          name = "Floor boards", JapaneseFloor = { floor1 = "First board", floor2 = "Second board" },
          children = {
            { name = "First board", picture = "screen/props#plank", position = { 0.45, -0.5, 0 } },
            { name = "Second board", picture = "screen/props#plank", position = { 0.45, -0.75, -0.01 } },
          },
        },
        {
          name = "Tree", position = { 1.4, 1.4, 0 }, rotation = { 30, 0, 20 },
          SpawnProjectiles = { projectilePrefab = "screen/PaperLeaf", poolName = "Leaves", MaxSpawnTime = 1.5 },
        },
        {
          name = "Trembling", position = { 0.5, 0.6, 0 }, TextEffects = { NOISE_MAGNITUDE_ADJUSTMENT = 0.05 },
          WorldText = { text = "WHO IS THERE?", size = 40, color = "#f4e8cf", box = { 1.4, 0.4 }, order = 210 },
        },
        {
          name = "Procession",
          MovingBGTest = { movingTrans = "Walker", xMax = 1.6, speed = 12 },
          EnableInRelease = { left = "Left bank", right = "Right bank" },
          children = {
            { name = "Walker", picture = "screen/props#lantern", position = { -1.6, -0.9, 0 }, scale = 0.5 },
            { name = "Left bank", active = false, picture = "screen/props#tuft1", position = { -1.6, -1.2, 0 } },
            { name = "Right bank", active = false, picture = "screen/props#tuft2", position = { 1.6, -1.2, 0 } },
          },
        },
        names({ "A ghost", -1.4, 0 }, { "A rope to push", -0.35, -0.2 }, { "Boards that rise", 0.45, -0.95 },
          { "A leaf with weight", 1.4, -0.2 }),
      }),
      room("Road", {
        { name = "Cart", MovingBG = { movingLayers = {
          { transforms = tiles("roadFar"), speed = -0.3 }, { transforms = tiles("roadMiddle"), speed = -0.9 },
          { transforms = tiles("roadNear"), speed = -2.2 } } },
          children = road() },
        names({ "A road that passes by", 0 }),
        buttons { press("Stop the cart", call("Cart", "MovingBG.StopMoving", 0, 3)) },
      }),
      room("Passing by", {
        { name = "Fence", ScrollingBG = { movingLayers = { transforms = tiles "roadNear", speed = -0.8 } },
          children = fence() },
        { name = "Rising", position = { 1.5, 0, 0.1 }, children = upwards(), ScrollingBGYAxis = { movingLayers = {
          transforms = tiles "lantern", speed = 0.4, height = 1.7, yMax = 1.8,
        } } },
        { name = "Actor", position = { 0.5, -0.75, 0 }, Animator = { rig = actor },
          FlagController2 = { rootAnimator = "Actor" },
          children = { { name = "Flower", picture = "screen/props#flower", position = { 0, 0, 0 } } } },
        { name = "Album", Canvas = { order = 110 }, children = { {
          name = "Page", rect = { position = { 0, 330 }, size = { 200, 200 } }, image = "screen/props#ball",
          UIImageChanger = { isUseNativeSize = true,
            changeSpriteList = { "screen/props#ball", "screen/props#bowl", "screen/props#plank" } },
        } } },
        names({ "One row", -1.2 }, { "Does four things", 0.5, -0.9 }, { "Upwards", 1.5 }),
        buttons {
          press("Bows", call("Actor", "FlagController2.TriggerAction1")),
          press("Turns", call("Actor", "FlagController2.TriggerAction2")),
          press("Hops", call("Actor", "FlagController2.TriggerAction3")),
          press("Shrugs", call("Actor", "FlagController2.TriggerAction4")),
          press("Next picture", call("Page", "UIImageChanger.SetImageSpriteImmediate", 1)),
          press("Stop the fence", call("Fence", "ScrollingBG.StopMoving", 0, 1)),
          press("Stop the lanterns", call("Rising", "ScrollingBGYAxis.StopMoving", 1, 0, 1)),
        },
      }),
      room("Arrows", {
        { name = "FarLeft", position = { -1.1, -0.75, 0 } }, { name = "FarRight", position = { 1.1, -0.75, 0 } },
        { name = "NearLeft", position = { -1.7, -1.5, 0 } }, {
          name = "NearRight", position = { 1.7, -1.5, 0 },
        },
        {
          name = "Trap",
          ArrowOnTheGround = {
            Arrow = "screen/FallenArrow", arrowStartingY = 2.4, minSize = 0.35, maxSize = 0.8, topLeft = "FarLeft",
            topRight = "FarRight", bottomLeft = "NearLeft", bottomRight = "NearRight",
          },
        },
        buttons {
          press("Long volley", call("Trap", "ArrowOnTheGround.AutoShoot")),
          press("Kill volley", call("Trap", "ArrowOnTheGround.KillShoot")),
        },
      }),
      room("Foes", {
        exhibit("Counts cuts", -1.5, {
          name = "Target", layer = "Wood", picture = "screen/props#target1", position = { -1.5, -0.3, 0 },
          Collider2D = { radius = 0.34 }, Body2D = { type = "static" }, DamageMeter = {},
          DestructibleSprite = { indestructible = true, looks = {
            { picture = "screen/props#target1" }, { from = 20, picture = "screen/props#target2" },
            { from = 100, picture = "screen/props#target3" },
          } },
        }, -0.9),
        exhibit("Wants to be noticed", -0.2, {
          name = "Signal", picture = "screen/props#lantern", position = { -0.2, -0.05, 0 }, SpriteFlash = {},
        }, -0.9),
        { name = "Anger", PigWarriorAttack = { projectilePrefab = "minions/SandSpurt", minSpawnTime = 1,
          MaxSpawnTime = 4 } },
        { name = "Guests", position = { 1.25, -0.9, 0 },
          GhostManager = { candy = "Candy", faceless = "Faceless", candyLayerOrder = 1, facelessLayerOrder = 2 },
          children = { guest("Candy", "ghostCandy", -0.35), guest("Faceless", "ghostFaceless", 0.3) } },
        names({ "Guests", 1.25, -1.15 }),
        buttons {
          press("Blinks", call("Signal", "SpriteFlash.StartFlash")),
          press("Is seen", call("Signal", "SpriteFlash.StopFlash")),
          press("Guests bow", call("Guests", "GhostManager.Move")),
        },
      }),
      room("Looks", { buttons {
        press(
          "Blur",
          call("Effects", "Glowgrading.SetBlurOn", 0, 4, 0.5)
        ), press("No blur", call("Effects", "Glowgrading.SetBlurOff", 0.5)),
        press("Drunk", call("Effects", "Glowgrading.SetDrunk", 4)), press(
          "Dreams",
          call("Effects", "Glowgrading.SetBlurAndBloom", 0, 3, 0, 1, 1)
        ),
        press(
          "Drug",
          call("Effects", "Glowgrading.OnDrugForASecond", 4)
        ), press("Open eyes", call("Effects", "Glowgrading.OpenEye", 3)),
        press(
          "Back to life",
          call("Effects", "Glowgrading.BackFromParallel", 0)
        ), press("As before", call("Effects", "Glowgrading.ResetToDefault")),
      } }),
      room("Colours", { buttons(grades()) }),
      room("Camera", { buttons {
        press("Hit", call("Effects", "UILogicCamera.OnHitShaking")), press(
          "Strong hit",
          call("Effects", "UILogicCamera.OnStrongHitShaking")
        ), press("Pushed", call("Effects", "UILogicCamera.BePushed")),
        press("Boing", call("Effects", "UILogicCamera.BoingEffect")),
        press("Walk on", call("Effects", "UILogicCamera.ZoomIn")), press(
          "Walk left", call("Effects", "UILogicCamera.ZoomLeft")
        ),
        press("Walk right", call("Effects", "UILogicCamera.ZoomRight")), press(
          "At rest",
          call("Effects", "UILogicCamera.ResetMainCamera")
        ),
      } }),
      room("Papers", { buttons {
        press("Place", call("Location", "UILogicLocation.Show", "Gallery", true)),
        press("Item", call("ItemInfo", "UILogicItemInfo.ShowItemInfoPanel", 0)), press(
          "Shout",
          call("PopText", "UILogicPopText.SetText", "GalleryShout", 2, { 0, 0.4, 0 })
        ),
        press(
          "Killer vision",
          call("Vignettes", "UILogicVignette.ShowVignette")
        ), press("No vision", call("Vignettes", "UILogicVignette.HideVignette")),
          press("Wound", call("Vignettes", "UILogicVignette.ShowBloodVignette")),
        press(
          "Black for a second",
          call("BlackScreen", "UILogicBlackScreen.SetBlackScreenInSecond", 1)
        ), press("Death", call("Dead", "UILogicDead.SetBlackImage", true)),
          press("Fades", call("Dead", "UILogicDead.SetBlackColorFadeOut")),
      } }),
      room("Trade", {
        trade("Wishes", "MakeAWish", "UILogicFountain"),
        buttons {
          press("The fountain", call("Wishes", "UILogicFountain.Open")),
          press("Ten coins", call("Gallery", "Gallery.GiveCoins", 10)),
        },
      }),
      room("Hints", { buttons {
        press("Menu hint", call("Tutorial", "UILogicTutorial.ShowMenuTutorial")),
        press("Slice hint", call("Tutorial", "UILogicTutorial.ShowSliceTutorial")),
        press("Control hint", call("Tutorial", "UILogicTutorial.ShowControlTutorial")),
        press("Side hint", call("SideButtons", "UILogicPuzzleTutorial.ShowSideButtonTutorial")),
      }, { prefab = "screen/SideButtons", UILogicPuzzleTutorial = { rootAnimator = "SideButtons",
        sideButtonsText = "SideButtons/Strip/Words", place = "SideButtons/Place" } } }),
    } },
  },
}
