return include "minions/burst.lua" ("SandDrops", { order = 109, pictures = { "minions/spells#grain" }, burst = 60,
  size = { 0.03, 0.08 } })
