return include "minions/caterpillar.lua" ("Caterpillar", "minions/caterpillar", { spit = "minions/AcidSpit" })
