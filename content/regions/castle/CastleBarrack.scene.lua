-- Three doors. Light falls through their keyholes, in the shape of whoever lives behind.
local quest = include "regions/castle/quest.lua"
local talks = "SideQuests/TinasQuest/CastleBarrack/"
local close = "regions/castle/CastleBarrackCloseUps#"
local function keyhole(number) return ("keyLight%d keyBeam%d"):format(number, number) end
local function ajar(door, number)
  return {
    on = ("Appear('%s', 0.1) Stretch('%s', 0.85, 1, 0.5) Vanish('%s', 0.1) PlayOneShot('doorSmallOpen')")
      :format(door, door, keyhole(number)),
    off = ("Vanish('%s', 0) Appear('%s', 0)"):format(door, keyhole(number)),
  }
end

-- A drop runs along the groove to its end. There it hangs, and falls.
local runsAlong = include "places/clip.lua" (4.6, {
  x = { 0, 0, 2.4, -290 }, y = { 0, 0, 2.4, -30, 3.2, -44, 3.7, -330, "InCubic" },
  alpha = { 0, 0, 0.3, 1, 3.5, 1, 3.7, 0, 4.6, 0 },
}, "again")

return include "regions/castle/room.lua" ("CastleBarrack", {
  leaving = "stepConcrete",
  cast = { always = "PigTina LionMan CrocodileMan PigeonMan HyenaMan Guganza" },
  chalk = {
    crossBowInScene = false,
    door1 = { 329, 545, 190 }, toRoom1Door = { 329, 545, 190 },  -- round the doors, not the light that falls out
    door2 = { 640, 545, 190 }, toRoom2Door = { 640, 545, 190 }, toExitDoor = { 951, 545, 190 },
  },
  taps = { crossBowInScene = "SideQuests/TinasQuest/Clue/CrossBow", pikes = "Castle/Barrack/Pikes" },
  doors = {
    door1 = { { when = quest.from(280, 299), talk = talks .. "UnlockDoor1" }, { of = "Lock" } },
    door2 = { { when = quest.from(160, 199), talk = talks .. "Room2Door" }, { of = "Lock" } },
    door3 = { of = "Lock" },
    toRoom1Door = "CastleBarrackRoom1", toRoom2Door = "CastleBarrackRoom2", toExitDoor = "CastleMap",
  },
  cards = {
    SetPeekKeyHole = close .. "peekKeyHole", SetPeekKeyHole2 = close .. "peekKeyHole2",
    SetCrossBow = { close .. "crossBow", over = close .. "drop", moves = runsAlong.rig },
  },
  rules = {
    { run = "Pace()" },
    { when = quest.from(200), show = "toRoom2Door", hide = keyhole(2) },
    { when = quest.from(300), show = "toRoom1Door toExitDoor", hide = keyhole(1) .. " " .. keyhole(3) },
    { when = quest.found(1, 4), show = "crossBowInScene" },
    { when = quest.from(270, 279), talk = talks .. "WhereToBegin" },
  },
  functions = {
    SetToRoom1Door = ajar("toRoom1Door", 1), SetToExitRoom = ajar("toExitDoor", 3),
    -- Whoever lives behind the third door walks up and down.
    Pace = [[
      wait 5
      if Int('SideQuests.TinasQuest') < 300 then Fade('keyLight3 keyBeam3', 0.3, 0.25) end
      wait 0.6
      if Int('SideQuests.TinasQuest') < 300 then Fade('keyLight3 keyBeam3', 1, 0.25) end
      again
    ]],
    -- Somebody comes, and stands behind his keyhole.
    Knock = [[
      PlayOneShot('knockDoor') Swing('door2', 0.4, 0.5)
      wait 0.7
      Fade('keyLight2 keyBeam2', 0.3, 0.3)
    ]],
    JumpAtTheLock = [[
      CameraPunch() PlayOneShot('swordOnWood') Swing('door2', 0.8, 0.5)
      wait 0.6
      CameraPunch() PlayOneShot('swordOnWood') Swing('door2', 1.4, 0.7)
      Vanish('keyLight2 keyBeam2', 0) Throw('lock2', 0.5, -2.35, 0.7) Turn('lock2', 700, 1.4)
      wait 0.7
      PlayOneShot('landedMetal')
      wait 0.5
      PlayOneShot('ChestLock')
    ]],
  },
})
