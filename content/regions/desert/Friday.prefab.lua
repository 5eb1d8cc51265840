-- What a cut lets out of a sandworm here: sand, and a leaf of a calendar that was stuck in its teeth.
return {
  name = "Friday",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 74, pictures = { "regions/desert/MistForestDesertSandWormArea#friday" },
    burst = 1, duration = 0.1, angle = 90, spread = 150, life = { 1.6, 2.2 }, speed = { 2, 3.4 }, gravity = 0.8,
    size = { 1.1, 1.3 }, tumble = { 200, 400 }, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
  },
  children = { { prefab = "minions/SandSpray" } },
}
