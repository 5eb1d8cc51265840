-- The pattern of her tablecloth, as it stays on a face for a moment.
return { name = "LacePrint", ParticleSystem = {
  sortingLayer = "MonsterSkill", order = 118, pictures = { "bosses/spiderQueen#body4" }, burst = 1, duration = 0.1,
  life = 0.7,
  speed = 0, size = 5, sizeOverLife = { 1, 1.1 }, colorOverLife = { "#ffd08ad0", "#ffd08a60", "#ffd08a00" },
} }
