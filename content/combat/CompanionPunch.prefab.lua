-- A fist has landed.
return include "combat/companionSkill.lua" ("CompanionPunch", {
  {
    pictures = { "combat/effects#wave" }, burst = 1, life = 0.28, size = 1.1, sizeOverLife = { 0.3, 0.9, 1 },
    colorOverLife = { "#ffffff", "#ffffff00" },
  },
  {
    pictures = { "combat/slash#flash" }, burst = 2, life = { 0.1, 0.18 }, size = { 0.7, 1 }, turn = { 0, 90 },
    sizeOverLife = { 0.6, 1, 0.2 },
  },
  {
    pictures = { "combat/slash#chip", "combat/slash#chip2" }, burst = 14, life = { 0.3, 0.6 }, speed = { 1, 3 },
    drag = 2, gravity = 0.5, size = { 0.03, 0.07 }, spin = { -300, 300 }, colors = { "#ffe2a0", "#f4e8cf" },
    colorOverLife = { "#ffffff", "#ffffff00" },
  },
})
