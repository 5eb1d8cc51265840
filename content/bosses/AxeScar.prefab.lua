-- What an axe leaves on the picture for a moment.
return {
  name = "AxeScar",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 119, pictures = { "combat/effects#scar" }, burst = 1, duration = 0.1,
    life = 0.8,
    speed = 0, size = { 2, 2.4 }, turn = { -14, 14 }, sizeOverLife = { 0.6, 1, 1, 1, 1, 1, 1, 1 },
    colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
  },
}
