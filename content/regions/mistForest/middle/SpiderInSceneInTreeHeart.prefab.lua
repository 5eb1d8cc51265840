-- She lets herself down, sits and looks, and springs when she is told to. One cut is enough.
local here = "regions/mistForest/middle/SpiderInSceneInTreeHeart"

local dull = { alpha = 0 }
local arrive = {
  Hangs = { y = { 0, 7, 0.7, 0, "OutQuad", 0.86, 0.16, 1, 0 } },
  legsLeft = { rotation = { 0, 26, 0.62, 26, 0.74, -8, 1, 0 } },
  legsRight = { rotation = { 0, -26, 0.62, -26, 0.74, 8, 1, 0 } },
  Thread = { y = { 0, 0.7, 1, 0.7, 1.4, 8, "InQuad" } }, eyesBurnSkin = dull,
}
local sit = {
  Hangs = { y = { 0, 0, 0.9, 0.05, 1.8, 0 } }, head = { rotation = { 0, -5, 0.8, 6, 1, 6, 1.8, -5 } },
  legsLeft = { rotation = { 0, 0, 0.9, 2.5, 1.8, 0 } }, legsRight = { rotation = { 0, 0, 0.9, -2.5, 1.8, 0 } },
  Thread = { y = { 0, 8 } }, eyesBurnSkin = dull,
}
-- Low, with burning eyes; then she is all that one sees.
local spring = {
  Hangs = { y = { 0, 0, 0.4, -0.16, 0.52, 0.5, "OutQuad", 0.66, 0.1, 0.8, 0.1, 1.1, 0 },
    scale = { 0, 1, 0.4, 0.88, 0.66, 2.9, "InQuad", 0.74, 2.9, 1.1, 1 } },
  legsLeft = { rotation = { 0, 0, 0.4, -14, 0.6, 34, 0.74, 34, 1.1, 0 } },
  legsRight = { rotation = { 0, 0, 0.4, 14, 0.6, -34, 0.74, -34, 1.1, 0 } },
  Thread = { y = { 0, 8 } }, eyesBurnSkin = { alpha = { 0, 0, 0.25, 1, 0.7, 1, 1, 0 } },
}
local leave = {
  Hangs = { y = { 0, 0, 0.12, -0.1, 0.5, 7.5, "InQuad" } }, legsLeft = { rotation = { 0, 0, 0.2, 26 } },
  legsRight = { rotation = { 0, 0, 0.2, -26 } },
  Thread = { y = { 0, 0.7 } }, eyesBurnSkin = dull,
}

local unit = 2 * math.tan(math.rad(30)) * 3 / 720
return {
  name = "SpiderInSceneInTreeHeart",
  active = false,
  SpiderInSceneInTreeHeart = { thread = "Thread", scratch = "minions/Scratch" },
  Animator = { rig = {
    parameters = { "Attack", "Leave" },
    first = "FadeIn",
    states = {
      FadeIn = { clip = { length = 1.4, tracks = arrive } },
      Sit = { loop = true, clip = { length = 1.8, tracks = sit } },
      Attack = { clip = { length = 1.1, tracks = spring, events = { 0.64, call("Attack") } } },
      Leave = { clip = { length = 0.5, tracks = leave } },
      Gone = { loop = true, clip = { length = 1, tracks = { Hangs = { y = { 0, 9 } } } } },
    },
    transitions = {
      { from = "Sit", on = "Attack", to = "Attack", blend = 0.05 }, { on = "Leave", to = "Leave", blend = 0.05 },
      { from = "FadeIn", to = "Sit", blend = 0.15 }, { from = "Attack", to = "Sit", blend = 0.15 },
      { from = "Leave", to = "Gone" },
    },
  } },
  children = { { name = "Hangs", children = {
    { name = "Thread", picture = here .. "#thread", position = { 0, 190 * unit, 0 },
      sprite = { sortingLayer = "Monster" } },
    include "combat/puppet.lua" (here, {
      at = { 0, 0, 0 }, bare = "eyes eyesBurn",
      dress = {
        body = { tag = "Slice" }, legsLeft = { tag = "Slice" }, legsRight = { tag = "Slice" }, head = { tag = "Slice" },
        eyes = { sprite = { sortingLayer = "Monster", order = 40 } },  -- what one sees of her when the heart is out
      },
    }),
  } } },
}
