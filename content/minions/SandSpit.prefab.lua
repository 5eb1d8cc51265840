return include "minions/missile.lua" ("SandSpit", "minions/spells#sand",
  { scale = 0.8, spin = 160, burst = "minions/Sand", blocked = "minions/SandDrops" })
