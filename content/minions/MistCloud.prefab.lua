return include "minions/cloud.lua" ("MistCloud", { "#c8e8dc", "#a8c8c8", "#f2ece2" },
  { "combat/slash#chip", "combat/slash#chip2" })
