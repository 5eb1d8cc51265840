return include "combat/landed.lua" ("LandedPaper", "landedPaper", { "#efe4cf", "#d8cbb8" })
