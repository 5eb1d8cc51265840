-- A word that nobody else knows, and violet light where it was meant to go.
return include "combat/companionSkill.lua" ("CompanionSpell", {
  {
    pictures = { "combat/effects#ring" }, burst = 1, life = 0.4, size = 1.3, sizeOverLife = { 1, 0.5, 0.1 },
    colorOverLife = { "#c89aff", "#8a5ad8" },
  },
  {
    pictures = { "combat/slash#ember", "combat/slash#spark" }, burst = 18, life = { 0.4, 0.8 }, speed = { 0.5, 2 },
    drag = 1.5, size = { 0.06, 0.16 }, spin = { -200, 200 }, colors = { "#d8a8ff", "#ff9ad8" },
    sizeOverLife = { 1, 0 },
  },
}, "companionSpell")
