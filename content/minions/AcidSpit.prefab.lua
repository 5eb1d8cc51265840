return include "minions/missile.lua" ("AcidSpit", "minions/spells#acid",
  { scale = 0.8, spin = 160, burst = "minions/Acid", blocked = "minions/AcidDrops" })
