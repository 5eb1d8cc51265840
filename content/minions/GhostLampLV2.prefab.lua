-- He has burnt for longer.
return include "minions/variant.lua" ("GhostLampMonster", "GhostLampLV2", { is = "GhostLamp", level = 2, paper = "CharredLantern" })
