-- Warmth rises before the player: somebody takes care of him.
return include "combat/companionSkill.lua" ("CompanionHeal", {
  {
    pictures = { "screen/motes#mote", "screen/motes#spark" }, burst = 16, rate = 40, duration = 0.5, shape = "line",
    extent = { 2.4, 0 }, life = { 0.7, 1.3 }, speed = { 0.7, 1.8 }, angle = 90, spread = 16, drag = 0.8,
    size = { 0.06, 0.16 }, colors = { "#c8f07a", "#fff6da", "#8fe0a0" }, sizeOverLife = { 0.4, 1, 0 },
  },
})
