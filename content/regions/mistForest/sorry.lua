-- The lamp of the guide, seen from far away. Every twenty seconds it blinks twice: he is still sorry.
local blinks = { 0, 1, 18, 1, 18.1, 0.1, 18.3, 0.1, 18.4, 1, 18.7, 1, 18.8, 0.1, 19, 0.1, 19.2, 1 }
return { Animator = include "places/clip.lua" (20, { alpha = blinks }, "again") }
