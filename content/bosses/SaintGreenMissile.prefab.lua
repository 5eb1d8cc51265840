-- One of those who said yes: for three seconds he curls up, then only light is left of him, and it leaves.
local function part(name, picture, order)
  return {
    name = name,
    picture = "bosses/theSaintBoss#" .. picture,
    position = { 0, 0, 0 },
    sprite = { sortingLayer = "MonsterSkill", order = order },
  }
end
return {
  name = "SaintGreenMissile",
  Collider3D = { radius = 0.2 }, Damage = {}, ParticleExplosion = {
    ExplosionOnBlock = "combat/BlockSpark",
    ExplosionOnHit = "bosses/HumanShapeExplosion",
  },
  Projectile = { gathers = 3, seconds = 0.6 },
  Animator = { rig = { states = { Curl = { clip = {
    length = 3.7,
    tracks = {
      Figure = {
        scale = { 0, 0.05, 0.5, 1, "OutBack", 2.2, 0.9, 3, 0.25, "InCubic" },
        rotation = { 0, -30, 0.5, 0, 1.2, 8, 1.9, -10, 3, -540, "InCubic" },
      },
      Light = {
        scale = { 0, 0.01, 1.9, 0.05, 2.9, 0.75, "InCubic", 3, 1.25, "OutCubic", 3.15, 1 },
        rotation = { 0, 0, 3.7, 540, "Linear" },
      },
    },
    events = { 3.02, call("Release", "SoundEmitter.Play") },
  } } } } },
  children = {
    part("Light", "light", 58), part("Figure", "curled", 59),
    { name = "Hold", SoundEmitter = { event = "TheSaintMissileHold", whileShown = true } },
    { name = "Release", SoundEmitter = { event = "TheSaintMissileRelease" } },
    {
      name = "Gathering",
      ParticleSystem = {
        sortingLayer = "MonsterSkill", order = 57, pictures = { "screen/motes#mote" }, rate = 24, duration = 2.6,
        shape = "ring", extent = { 0.45, 0 }, outward = true, life = 0.6, speed = { -0.8, -0.6 },
        size = { 0.03, 0.07 }, colors = { "#9ff0c8" }, colorOverLife = { "#ffffff00", "#ffffff" },
      },
    },
  },
}
