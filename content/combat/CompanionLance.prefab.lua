-- A lance, straight through.
return include "combat/companionSkill.lua" ("CompanionLance", {
  {
    pictures = { "combat/slash#blade" },
    burst = 1,
    life = 0.2,
    size = 2.4,
    turn = 78,
    sizeOverLife = { 0.5, 1, 0.9 },
    colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
  },
  {
    pictures = { "combat/slash#flash" }, burst = 2, life = { 0.1, 0.2 }, size = { 0.6, 0.9 }, turn = { 0, 90 },
    sizeOverLife = { 0.6, 1, 0.2 },
  },
  {
    pictures = { "combat/slash#chip", "combat/slash#chip2" }, burst = 10, life = { 0.3, 0.6 }, speed = { 1, 3 },
    angle = 10, spread = 50, gravity = 0.4, size = { 0.03, 0.07 }, spin = { -300, 300 },
    colorOverLife = { "#ffffff", "#ffffff00" },
  },
})
