-- The time machine, for its scenes. The door hangs on its left edge.
local clip = include "places/clip.lua"
local pixel = include "places/pixel.lua".size(0)
local drawing = "characters/timeMachine#"
local shut = { -104 * pixel, 10 * pixel, 0 }
local open, turned = { shut[1] - 0.16, shut[2] - 0.1, 0 }, { 0, 0, 158 }

return {
  name = "TimeMachine",
  TimeMachine = {
    door = "door", scientist = "scientist", doorClosePos = shut, doorCloseRotation = { 0, 0, 0 }, doorOpenPos = open,
    doorOpenRotation = turned,
  },
  -- Standing still it hums to itself, now and then.
  Animator = clip(2.6, { sparks = { scale = { 0, 1, 0.2, 1.05, 0.35, 0.97, 0.5, 1, 2.6, 1 } } }, "again",
    0.3, call("TimeMachine.RandomPlayNoiseSound")),
  children = {
    { name = "hull", picture = drawing .. "hull" },
    { name = "scientist", picture = drawing .. "scientist", active = false },
    { name = "door", picture = drawing .. "door", position = open, rotation = turned },
    { name = "sparks", picture = drawing .. "sparks" },
  },
}
