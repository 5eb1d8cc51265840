return include "minions/cloud.lua" ("SugarCloud", { "#ffb0c8", "#ffd8e0", "#fff0dc" }, { "minions/scraps#sugar" })
