-- Dust out of every seam.
return include "minions/burst.lua" ("SporeBurst", {
  pictures = { "minions/spells#spore" }, burst = 60, speed = { 0.6, 2.6 }, drag = 1.8, life = { 0.8, 1.9 },
  size = { 0.12, 0.42 }, spin = { -60, 60 },
  gravity = 0.04, colorOverLife = { "#ffffffe0", "#ffffff90", "#ffffff00" }, sizeOverLife = { 0.5, 1, 1.3 },
})
