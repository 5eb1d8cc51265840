return include "minions/missile.lua" ("FireBall", "minions/wheelMonster#fireBall", {
  scale = 0.9, spin = 500, burst = "minions/FireBurst",
  trail = { pictures = { "combat/slash#spark", "screen/motes#mote" }, rate = 60, size = { 0.08, 0.2 },
    colors = { "#ffb050", "#ff7a3a" } },
})
