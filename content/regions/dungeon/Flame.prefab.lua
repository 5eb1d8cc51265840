-- Makes the drawn fire of a torch flicker: give it the picture, and `speed` so that no two burn alike.
local clip = include "places/clip.lua"
return {
  name = "Flame",
  Animator = clip(1, { scale = {
    { 0, { 1, 1, 1 } }, { 0.2, { 0.94, 1.1, 1 } }, { 0.45, { 1.05, 0.93, 1 } }, { 0.7, { 0.97, 1.06, 1 } },
    { 1, { 1, 1, 1 } },
  } }, "again"),
}
