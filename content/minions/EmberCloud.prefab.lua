return include "minions/cloud.lua" ("EmberCloud", { "#ffc870", "#f0a050", "#ffe8b0" },
  { "combat/slash#ember", "combat/slash#chip" })
