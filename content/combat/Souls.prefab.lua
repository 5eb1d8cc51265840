return {
  name = "Souls",
  DontDestroy = {},
  CollectSoul = {},
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 120, pictures = { "combat/slash#ember" }, rate = 0, duration = 0.1,
    life = 1.6, speed = 0.15, size = 0.3,
  },
}
