-- A lantern goes out for good.
return include "minions/cloud.lua" ("EmberBurst", { "#8a4a3a", "#ffc870", "#5a2a30" },
  { "combat/slash#ember", "combat/slash#chip" }, true)
