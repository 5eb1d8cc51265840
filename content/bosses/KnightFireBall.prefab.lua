-- What the knight calls up with both hands: it grows, wanders, opens its eyes and leaps. It can be cut before.
local function layer(name, order, o)
  return {
    name = name,
    picture = "combat/fireBall#" .. name,
    position = { 0, 0, 0 },
    sprite = { sortingLayer = "MonsterSkill", order = order },
    Swaying = o,
  }
end
return {
  name = "KnightFireBall",
  KnightFireBall = {
    fireBall = "Fire", eyes = "eyes", body = "Fire", fireBallDestory = "Burst", fireOnBlock = "combat/BlockSpark",
    fireOnHit = "minions/FlameLick", damage = 26,
  },
  children = {
    {
      name = "Fire",
      scale = 0.6,
      layer = "Destructible",
      picture = "combat/fireBall#core",
      position = { 0, 0, 0 },
      sprite = { sortingLayer = "MonsterSkill", order = 58 },
      TriggerHandler = {},
      Body2D = {},
      Collider2D = { radius = 0.36 },
      children = {
        layer("outer", 56, { degrees = 40, period = 1.7 }),
        layer("inner", 57, { degrees = 55, period = 1.1 }),
        {
          name = "eyes",
          active = false,
          picture = "combat/fireBall#eyes",
          position = { 0, 0, 0 },
          sprite = { sortingLayer = "MonsterSkill", order = 59 },
        },
        { name = "Embers", ParticleSystem = {
          sortingLayer = "MonsterSkill", order = 55, pictures = { "combat/slash#ember", "combat/slash#spark" },
          rate = 26, looping = true, shape = "circle", extent = { 0.2, 0 }, life = { 0.4, 0.9 }, speed = { 0.1, 0.5 },
          angle = 90, spread = 40, size = { 0.05, 0.13 }, colors = { "#ffb04a", "#ff7a3a" }, sizeOverLife = { 1, 0 },
        } },
      },
    },
    { name = "Burst", ParticleSystem = {
      sortingLayer = "MonsterSkill", order = 112, pictures = { "combat/slash#flash", "combat/slash#ember" },
      playOnShow = false, burst = 26, duration = 0.1, life = { 0.2, 0.7 }, speed = { 0.6, 3 }, drag = 2,
      size = { 0.08, 0.5 }, turn = { 0, 360 }, colors = { "#ffe08a", "#ff8a3a", "#e8505a" }, sizeOverLife = { 1, 0 },
    } },
  },
}
