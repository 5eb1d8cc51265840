-- The pattern of her tablecloth, as it stays on a face for a moment.
return { name = "LacePrint", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 118, pictures = { "bosses/spiderQueen#body4" }, burst = 1, duration = 0.1,
  life = 0.6, speed = 0, size = 3, sizeOverLife = { 1, 1.1 }, colorOverLife = { "#ffd08a90", "#ffd08a40", "#ffd08a00" },
} }
