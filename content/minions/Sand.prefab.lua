-- A mouthful of sand on the picture; it trickles down.
return include "minions/burst.lua" ("Sand", {
  order = 119, pictures = { "minions/spells#sandSplash" }, burst = 2, life = { 1.2, 1.7 }, speed = 0, gravity = 0.03,
  spin = 0,
  shape = "circle", extent = { 0.5, 0 }, turn = { -12, 12 }, size = { 0.9, 1.4 },
  sizeOverLife = { 0.5, 1, 1, 1, 1, 1, 1 },
}, { (include "minions/SandDrops.prefab.lua") })
