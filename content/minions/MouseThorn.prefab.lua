return include "minions/missile.lua" ("MouseThorn", "minions/spells#thorn",
  { scale = 0.7, sound = "physics", burst = "combat/CutWood" })
