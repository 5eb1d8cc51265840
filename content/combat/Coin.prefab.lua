-- A coin that was won. The outer object hops, the coin on it spins.
local shine = {
  sortingLayer = "MonsterSkill", order = 62, pictures = { "screen/motes#spark" }, looping = true, rate = 1.4,
  shape = "circle", extent = { 0.14, 0 }, speed = 0, life = 0.6, size = { 0.1, 0.2 }, spin = { -60, 60 },
  sizeOverLife = { 0, 1, 0 },
}
local smoke = {
  playOnShow = false, sortingLayer = "MonsterSkill", order = 59, pictures = { "screen/motes#mote" }, burst = 10,
  duration = 0.1, life = { 0.3, 0.7 }, speed = { 0.2, 0.7 }, drag = 2, size = { 0.05, 0.14 },
  colorOverLife = { "#ffffffa0", "#ffffff00" },
}
local burst = {
  playOnShow = false, sortingLayer = "MonsterSkill", order = 63, pictures = { "screen/motes#spark" }, burst = 12,
  duration = 0.1, life = { 0.3, 0.6 }, speed = { 0.6, 1.6 }, drag = 2, size = { 0.06, 0.16 },
  colors = { "#ffe08a", "#ffffff" },
  sizeOverLife = { 1, 0 },
}
return {
  name = "Coin",
  Collider2D = { box = { 0.5, 0.5 }, isTrigger = true },
  AddCoinAfterBattle = {
    coin = "CoinItself", coinSr = "CoinItself", coinShadow = "CoinShadow", coinShadowSr = "CoinShadow",
    coinLoop = "CoinShine", smokeEffect = "CoinSmoke", coinExplode = "CoinBurst",
  },
  children = {
    {
      name = "CoinShadow", picture = "combat/gauges#coinShadow", position = { 0, -0.25, 0 }, scale = 0.9,
      sprite = { sortingLayer = "MonsterSkill", order = 60 },
    },
    {
      name = "CoinItself", picture = "combat/gauges#coin", position = { 0, 0, 0 }, scale = 0.9,
      sprite = { sortingLayer = "MonsterSkill", order = 61 },
    },
    { name = "CoinShine", ParticleSystem = shine },
    { name = "CoinSmoke", ParticleSystem = smoke },
    { name = "CoinBurst", ParticleSystem = burst },
  },
}
