return include "combat/landed.lua" ("LandedWood", "landedWood", { "#d9b48a", "#b08a68", "#e8d8b8" })
