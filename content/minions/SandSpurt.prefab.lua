-- What runs out of baked clay where it is cut.
return include "minions/burst.lua" ("SandSpurt", {
  pictures = { "minions/spells#grain" }, burst = 0, rate = 420, duration = 0.5, angle = 90, spread = 60,
  speed = { 2, 6 },
  life = { 0.5, 1.1 }, size = { 0.08, 0.2 }, gravity = 1,
})
