-- Somebody is forgotten altogether.
return include "minions/cloud.lua" ("MistBurst", { "#6aa894", "#c8e8dc", "#f2ece2" },
  { "combat/slash#chip", "combat/slash#chip2" }, true)
