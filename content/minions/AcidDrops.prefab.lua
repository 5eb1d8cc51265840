-- Spit that the blade has caught.
return include "minions/burst.lua" ("AcidDrops", { order = 109, pictures = { "minions/spells#acidDrop" },
  aligned = true, size = { 0.06, 0.15 } })
