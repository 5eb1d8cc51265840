-- A candy ghost is over.
return include "minions/cloud.lua" ("SugarBurst", { "#f07aa0", "#ffb0c8", "#fff0dc" }, { "minions/scraps#sugar" }, true)
