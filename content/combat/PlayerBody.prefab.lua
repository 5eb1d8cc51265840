-- What stands for the player in the world: his body, which things fly at, and the glint that follows his finger while
-- he explores.
return {
  name = "PlayerBody",
  PlayerPointer = { playerPointer = "Glint" },
  children = {
    { name = "Body", position = { 0, 0, -3 }, Collider3D = { radius = 0.5 }, PlayerCollider3D = {} },
    { name = "Glint", active = false, ParticleSystem = {
      sortingLayer = "MonsterSkill", order = 49, pictures = { "combat/slash#chip", "combat/slash#chip2" }, rate = 24,
      looping = true,
      life = { 0.3, 0.6 }, speed = { 0.05, 0.25 }, size = { 0.015, 0.035 }, spin = { -200, 200 }, gravity = 0.08,
      colorOverLife = { "#ffffff", "#ffffff00" },
    } },
  },
}
