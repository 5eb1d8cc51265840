-- A scrap of night.
return include "minions/missile.lua" ("ShadowMissile", "combat/effects#shadow", {
  spin = 300, burst = "combat/ShadowBurst",
  trail = { pictures = { "combat/effects#shadowScrap" }, rate = 50, size = { 0.06, 0.14 }, spin = { -300, 300 } },
})
