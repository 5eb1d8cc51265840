return include "combat/landed.lua" ("LandedMetal", "landedMetal", { "#c8b090", "#a8a2b0", "#e8d8b8" })
