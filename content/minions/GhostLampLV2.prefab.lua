-- He has burnt for longer.
return include "minions/variant.lua" ("GhostLampMonster", "GhostLampLV2",
  { is = "Minion", level = 2, toughness = 1.25, strength = 1, paper = "CharredLantern" })
