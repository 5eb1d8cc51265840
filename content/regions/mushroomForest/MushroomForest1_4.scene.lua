-- A cave like an open mouth, with a doorbell. Its visitors left their hats outside.
local clip = include "places/clip.lua"
local joe = "SideQuests.JoeMission"
local stage, first, taken = "Int('" .. joe .. "')", joe .. ".BeenIn1_4", "Bool('" .. joe .. ".IsTreasureTaken')"

-- The light in its mouth breathes, and lies on the tongue.
local glow = { Animator = clip(5, { alpha = { 0, 1, 2.2, 0.72, 5, 1 } }, "again") }
local into = { to = "CaveInMushroomForest", step = "stepLeaves" }

return include "places/place.lua" ("regions/mushroomForest/MushroomForest1_4", {
  cast = { always = "Joe" },
  taps = {
    hats = "SideQuests/JoeMission/Day3/Hats",
    treasureClose = { "SideQuests/JoeMission/Day3/Treasure", when = "not " .. taken },
  },
  doors = { cave = into, tongue = into },
  offers = { SetTreasureOpen = "treasureOpen -treasureClose", ShowBoxWithCoin = "boxWithCoin" },
  dress = {
    tongue = glow,
    bell = {
      Swaying = { degrees = 2, period = 2.6 },
      Collider2D = { fit = "bounds", isTrigger = true }, SoundEmitter = { event = "ding" },
      Tap = call("SoundEmitter.Play"),
    },
    treasureOpen = { sprite = {} },
  },
  objects = { { prefab = "screen/Fireflies" } },
  rules = {
    { when = taken, show = "treasureOpen -treasureClose" },
    {
      when = "not Bool('" .. first .. "')",
      run = "Set('" .. first .. "', true)",
      talk = "SideQuests/JoeMission/Day3/MushroomForest1_4",
    },
  },
  -- Joe doesn't go home before there is something to carry.
  forward = {
    { arrow = stage .. " >= 60", when = stage .. " < 90", talk = "SideQuests/JoeMission/Day3/Warning" },
    { arrow = stage .. " >= 60", run = "Set('" .. joe .. "', 100)", to = "ToWindMill", step = "stepLeaves" },
  },
  backward = { { arrow = stage .. " >= 60", to = "MushroomForest1_3", step = "stepLeaves" } },
})
