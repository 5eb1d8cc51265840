-- A bullet has found its way.
return include "combat/companionSkill.lua" ("CompanionShot", {
  { pictures = { "combat/slash#flash" }, burst = 2, life = { 0.06, 0.12 }, size = { 0.8, 1.3 }, turn = { 0, 90 } },
  {
    pictures = { "combat/effects#goldSpark" }, burst = 16, life = { 0.15, 0.35 }, speed = { 2, 5 }, drag = 3,
    size = { 0.03, 0.08 }, aligned = true, stretch = 0.15, colorOverLife = { "#ffffff", "#ffd890", "#ff9a3a00" },
  },
  {
    pictures = { "screen/motes#smoke" }, burst = 5, life = { 0.5, 0.9 }, speed = { 0.1, 0.4 }, size = { 0.3, 0.6 },
    spin = { -40, 40 }, colorOverLife = { "#d8d0e0a0", "#d8d0e000" }, sizeOverLife = { 0.5, 1 },
  },
})
