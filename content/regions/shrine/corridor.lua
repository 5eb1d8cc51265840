-- The corridor that has no end, for both scenes in which it runs: its rooms, the sky round it, and the flights of the
-- eye. The rooms wait switched off; the panel takes copies of them. `returns` tells how far one is turned upside down
-- when the hole lets go, and how far when one stands again.
local clip = include "places/clip.lua"
local room = include "regions/shrine/loopRoom.lua"
local eyeAt = { 0, 0, -3 }

local sheet = include "screen/sheets.lua" "regions/shrine/LoopSpace"

-- ---------------------------------------------------------------- the rooms

-- The people of the house are on their way to supper: each behind the right wall of his room, and once more two rooms
-- on.
local people, rooms, names = 6, {}, {}
-- Somebody is bleeding ahead of you, and it is getting closer.
local function drops(name, size, from, to)
  return {
    name = name, picture = "regions/shrine/LoopRoom#drops", position = { 0.2, 0.01, -1.7125 }, rotation = { 90, 0, 0 },
    scale = { size, size, 1 }, InRounds = { from = from, to = to },
  }
end
for i = 1, people do
  local before = (i + 2) % people + 1
  names[i] = "room" .. i
  rooms[i] = room {
    name = names[i], active = false, lamp = i % 2 == 0 and 0.95 or -0.95,
    isSilent = i == people - 1,  -- one beat is missing; then it gets dark
    left = { who = before, walks = true, unlit = before == people },
    right = { who = i, walks = true, unlit = i == people },
    more = { drops("dry", 0.5, 1, 4), drops("wet", 1, 5) },
  }
end

-- On the way back they have turned round, and bow as one leaves.
local bows = { Animator = clip(8, {
  rotation = { 0, { 0, 0, 0 }, 2.6, { 0, 0, 0 }, 3.6, { 20, 0, 0 }, "InOutSine" },
}) }
local function add(name, o)
  o.name, o.active = name, false
  rooms[#rooms + 1] = room(o)
end
add("plainRoom", {})
-- Somebody has come from its far end up to your own heels.
add("lastRoom", { more = { { name = "prints", picture = "regions/shrine/LoopRoom#prints", position = { 0, 0.01, 1.7 },
  rotation = { 90, 0, 0 }, scale = { 1, 1, 1 } } } })
add("turnRightRoom", { turn = 1 })
add("turnLeftRoom", { turn = -1 })
add("fiveInTheCorner", { turn = 1, ghosts = { "WomanBack", "ManBack", "ChildBack", "WomanBack", "ManBack" } })
add("threeInTheCorner", { turn = -1, ghosts = { "ManBack", "ChildBack", "WomanBack" } })
add("fiveBow", { bows = bows, ghosts = { "WomanFront", "ManFront", "ChildFront", "WomanFront", "ManFront" } })
add("threeBow", { bows = bows, ghosts = { "ManFront", "ChildFront", "WomanFront" } })
add("oneBows", { bows = bows, ghosts = { "ChildFront" } })
add("roomWithImage", { left = { picture = true }, right = { picture = true } })

-- The room in which one stands at first. Whichever way one looks there hangs a lamp.
local startingRoom = { name = "startingRoom", lamp = -0.95, lampAhead = 2.8, lampBehind = -1.1 }

-- ---------------------------------------------------------------- the sky

-- Four sheets of it stand round the eye, as wide as they are far, every second one in a mirror: so their edges meet.
local sky = {}
for i, side in ipairs { "ahead", "right", "behind", "left" } do
  sky[i] = {
    name = side, position = eyeAt, rotation = { 0, (i - 1) * 90, 0 },
    children = { { name = "sheet", position = { 0, 0, 3 }, scale = { 0.65, 1.5, 1 }, children = {
      sheet("space", { sprite = { order = -100, flipX = i % 2 == 0 } }),
    } } },
  }
end

local function hole(name, position, turn, size)
  return {
    name = name, position = position, rotation = { 0, turn, 0 }, scale = size,
    children = { sheet("hole", { position = { 0, 0, 0 }, sprite = { order = -90 } }) },
  }
end

local function floating(name, size, rotation, seconds)
  return {
    name = name, active = false, scale = size, ObjectInOuterSpace = { rotation = rotation, timeToRotation = seconds },
    children = { sheet(name, { name = "sheet", position = { 0, 0, 0 }, sprite = { order = -80 } }) },
  }
end

-- ---------------------------------------------------------------- the house on its thread

local knot = include "places/pixel.lua".at(524, -72, 12)
knot[3] = 0  -- its sheets hang in their own depth
local function plays(length, tracks, loops)
  return { rig = { states = { Plays = { loop = loops, clip = { length = length, tracks = tracks } } } } }
end
local function comes(from, to) return { Animator = plays(to, { ["."] = { alpha = { 0, 0, from, 0, to, 1 } } }) } end

-- First one sees only the window.
local house = {
  name = "house", position = { -knot[1], -knot[2], 0 },
  children = {
    sheet("homeThread", comes(0.3, 1.3)), sheet("home", comes(0.3, 1.3)), sheet "homeWindow",
    sheet("homePendulum1", comes(0.3, 1.3)), sheet("homePendulum2", comes(0.3, 1.3)),
    sheet("homePendulum3", comes(0.3, 1.3)), sheet("homeFather", { active = false }),
  },
}
local home = {
  name = "home",
  children = { { name = "round", scale = { 1.8, 1.8, 1 }, children = { sheet "space" } }, {
    name = "thread", position = knot, children = { house },
    Animator = plays(18, { ["."] = { rotation = { 0, -1.5, 4.5, 1.5, 9, -1.5, 13.5, 1.5, 18, -1.5 } } }, true),
  } },
}

-- ---------------------------------------------------------------- the eye

local function holds(rotation)
  return { loop = true, clip = { length = 1, tracks = { Eye = { rotation = { 0, rotation } } } } }
end
local function flight(length, tracks, events)
  return { clip = { length = length, tracks = tracks, events = events } }
end
local function shows(what) return call("UILogicBlackHole." .. what) end

-- Up and down at each step.
local function steps(from, to, each, height)
  local keys, up = {}, false
  for at = from, to, each do
    for _, key in ipairs { at, up and height or 0 } do keys[#keys + 1] = key end
    up = not up
  end
  return keys
end

-- The same lantern, again and again, past the left shoulder.
local function lantern(first, each, count)
  local x, y, z, there = {}, {}, {}, { 0, false, first, true }
  for i = 0, count - 1 do
    local at = first + i * each
    for _, key in ipairs { at, -0.25, "Linear", at + each - 0.01, -1.3, "InCubic" } do x[#x + 1] = key end
    for _, key in ipairs { at, 0.15, "Linear", at + each - 0.01, 0.85, "InCubic" } do y[#y + 1] = key end
    for _, key in ipairs { at, 14, "Linear", at + each - 0.01, -2.6, "Linear" } do z[#z + 1] = key end
  end
  there[#there + 1], there[#there + 2] = first + count * each, false
  return { x = x, y = y, z = z, active = there }
end

-- Each flight by its name, and how the eye stands afterwards.
local ends = {
  { "SeeBlackHole", "Behind" }, { "RunAway", "Stands" }, { "TurnBack", "Stands" },
  { "SeeBlackHoleSecondTime", "AtTheLeft" }, { "TurnBackFromSecondBlackHole", "Leans" },
  { "SuckInBlackHole", "UpsideDown" }, { "ReturnFromBlackHole", "Returned" },
  { "SeeThirdBlackHole", "LooksBack" }, { "TurnBackFromThirdBlackHole", "Stands" }, { "LeanRight", "Runs" },
  { "LeanLeft", "Runs" },
}
local triggers, transitions = { "Start" }, { { on = "Start", to = "Runs" } }
for i, flight in ipairs(ends) do
  local name, stands = flight[1], flight[2]
  triggers[i + 1] = name
  -- Whoever reads fast runs to the end all the same, before he turns round.
  transitions[#transitions + 1] = { on = name, to = name, from = name == "TurnBack" and "Stands" or nil }
  transitions[#transitions + 1] = { from = name, to = stands }
end

local function flights(returns)
  return {
    parameters = triggers,
    first = "Stands",
    states = {
      Stands = holds { 0, 0, 0 },
      Runs = { loop = true, clip = { length = 1.2, tracks = { Eye = { y = { 0, 0, 0.6, 0.02, 1.2, 0 } } } } },
      LeanRight = flight(0.8, { Eye = { rotation = { 0, 0, 0.4, -2, 0.8, 0 } } }),
      LeanLeft = flight(0.8, { Eye = { rotation = { 0, 0, 0.4, 2, 0.8, 0 } } }),
      -- At first the room turns with you.
      SeeBlackHole = flight(5, { Eye = { rotation = { 0, { 0, 0, 0 }, 1.8, { 0, 0, 0 }, 3.2, { 0, 180, 0 } } } },
        { 2.4, shows "ShowBlackHole", 4.99, shows "DonePlayingSeeBlackHole" }),
      Behind = holds { 0, 180, 0 },
      RunAway = flight(7, {
        Eye = {
          rotation = {
            0, { 0, 180, 0 }, 0.5, { 0, 360, 0 }, 5.2, { 0, 360, 0 }, 5.45, { 6, 360, 0 }, 5.7, { 0, 360, 0 },
          },
          y = steps(0.5, 7, 0.1923, 0.05),
        },
        Lantern = lantern(1, 1.2, 4),
      }, { 0.25, shows "HideBlackHole", 0.6, shows "RemoveWall" }),
      TurnBack = flight(3, {
        Eye = { rotation = { 0, { 0, 0, 0 }, 0.9, { 0, 180, 0 }, 1.9, { 0, 180, 0 }, 2.8, { 0, 360, 0 } } },
      }, { 0.45, shows "ShowBlackHole3", 2.3, shows "HideBlackHole", 2.99, shows "DonePlayingTurnBack" }),
      SeeBlackHoleSecondTime = flight(2.5, { Eye = { rotation = { 0, { 0, 0, 0 }, 1.4, { 0, -90, 0 } } } },
        { 0.7, shows "ShowBlackHole2" }),
      AtTheLeft = holds { 0, -90, 0 },
      TurnBackFromSecondBlackHole = flight(1.2, { Eye = { rotation = { 0, { 0, -90, 0 }, 1.2, { 0, 0, 3 } } } },
        { 0.6, shows "HideBlackHole" }),
      Leans = holds { 0, 0, 3 },
      SuckInBlackHole = flight(3, {
        Eye = { rotation = { 0, { 0, 0, 3 }, 1.4, { 0, 0, 7 }, 3, { 0, 0, 180 }, "InCubic" } },
      }),
      UpsideDown = holds { 0, 0, 180 },
      ReturnFromBlackHole = flight(3, { Eye = {
        rotation = { 0, { 0, 0, returns[1] }, 1.2, { 0, 0, returns[1] }, 3, { 0, 0, returns[2] } },
      } }),
      Returned = holds { 0, 0, returns[2] },
      SeeThirdBlackHole = flight(3, { Eye = { rotation = { 0, { 0, 0, 0 }, 2, { 0, -180, 0 } } } },
        { 1, shows "ShowBlackHole3" }),
      LooksBack = holds { 0, -180, 0 },
      TurnBackFromThirdBlackHole = flight(2.5, { Eye = { rotation = { 0, { 0, -180, 0 }, 2.5, { 0, -360, 0 } } } },
        { 1.2, shows "HideBlackHole" }),
    },
    transitions = transitions,
  }
end

-- ---------------------------------------------------------------- all of it

local before = { order = 3 }  -- it comes from afar, though the doors are shut
local function heard(name, sound)
  return { name = name, active = false, SoundEmitter = { event = sound, whileShown = true } }
end

return function(o)
  startingRoom.active = o.startsInARoom
  local drifts = {}
  for i, drift in ipairs(o.drifts) do
    drift.kinds = {
      { thing = "Debris/floatingRoom", interval = 3.1, isTurned = true },
      { thing = "Debris/floatingRock", interval = 0.9 },
      { thing = "Debris/floatingMask", interval = 2.3 },
    }
    drifts[i] = { name = "drift" .. i, active = false, ObjectInOuterSpaceManager = drift }
  end
  local objects = {
    { name = "Sky", children = sky },
    { name = "blackHoleAllSet", children = {
      hole("backBH", { 2, 1, -33 }, 180, 0.16), hole("leftBH", { -33, 1, -3 }, -90, 0.5),
    } },
    { name = "maze", position = { 0, -1.6, -3 }, children = { room(startingRoom) } },
    { name = "Rooms", children = rooms },
    { name = "Debris", children = {
      floating("floatingRoom", 2, { 40, 70, 30 }, 9), floating("floatingRock", 2, { 60, 20, 90 }, 7),
      floating("floatingMask", 2, { 20, 200, 40 }, 11),
    } },
    { name = "Seal", position = { 0, 0.5, 0 }, scale = 3 / 13, children = {
      sheet("demonHead", { position = { 0, 0, 0 }, active = false, LoopRoomDemonHead = {}, sprite = { order = 5 } }),
    } },
    -- Who has been sucked in hangs upside down, and so does the house for everybody else.
    { name = "HomeSide", active = false, rotation = { 0, 0, 180 }, children = { home } },
    {
      name = "CutScene",
      Animator = { rig = flights(o.returns) },
      UILogicBlackHole = {
        backBHTransform = "backBH", leftBHTransform = "leftBH",
        roomTop = "startingRoom/top1", roomTop2 = "startingRoom/top2", roomLeft = "startingRoom/leftWall",
        roomRight = "startingRoom/rightWall",
        onSeen = call("Place", "Visit.Do", "LookIntoIt()"), onTurnedBack = call("Place", "Visit.Do", "RunFromIt()"),
      },
      children = {
        { name = "Eye", position = eyeAt, Eye = {} },
        { name = "Lantern", active = false, scale = 0.8, children = {
          {
            name = "body", picture = "regions/shrine/LoopRoom#lamp", position = { 0, 0, 0 }, scale = { 1, 1, 1 },
            sprite = before,
          },
          {
            name = "light", picture = "regions/shrine/LoopRoom#lampLight", position = { 0, -0.3, -0.02 },
            scale = { 1, 1, 1 }, sprite = before,
          },
        } },
      },
    },
    heard("wind", "flyingWindAmb"), heard("windReverse", "flyingWindAmb"), heard("spaceSound", "loopRoomSpace"),
    heard("pull", "VaccumAttackLoop"),
    { name = "corners", picture = "regions/shrine/JapaneseLoop#corners" },
    { name = "motes", picture = "regions/shrine/JapaneseLoop#motes" },
    {
      name = "Corridor",
      UILogicJapaneseLoop = {
        maze = "maze", pool = "JapaneseLoop", cutSceneAnimator = "CutScene", startingRoom = "startingRoom",
        normalRooms = names,
        plainRoom = "plainRoom", lastRoom = "lastRoom", turnLeftRoom = "turnLeftRoom", turnRightRoom = "turnRightRoom",
        roomTurnRight5GhostPrefab = "fiveInTheCorner", roomTurnLeft3GhostPrefab = "threeInTheCorner",
        roomWithGhostNum5 = "fiveBow", roomWithGhostNum3 = "threeBow", roomWithGhostNum1 = "oneBows",
        roomWithImage = "roomWithImage",
      },
    },
  }
  for _, drift in ipairs(drifts) do objects[#objects + 1] = drift end
  return objects
end
