-- A blow that was caught: golden sparks fly off to one side.
return {
  name = "BlockSpark",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 182, pictures = { "combat/effects#goldSpark" }, burst = 20, duration = 0.1,
    life = { 0.2, 0.45 }, speed = { 1.5, 4.5 }, angle = 25, spread = 60, drag = 2, gravity = 0.5,
    size = { 0.04, 0.1 }, aligned = true, stretch = 0.15, colorOverLife = { "#ffffff", "#ffd890", "#ff9a3a00" },
  },
  children = { {
    name = "flash",
    ParticleSystem = {
      sortingLayer = "MonsterSkill", order = 181, pictures = { "combat/slash#spark" }, burst = 1, duration = 0.1,
      life = 0.12, speed = 0, size = 0.5, sizeOverLife = { 0.6, 1, 0.3 },
    },
  } },
}
