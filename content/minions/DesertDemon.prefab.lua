-- The desert demon: scenes say how large it is, where it runs and when it can be hurt.
local parts = {}
for name in ("head1 head2 head3 body leftArm leftShoulder leftLeg rightArm rightShoulder rightLeg"):gmatch "%S+" do parts[name] = {}
end
return {
  name = "DesertDemon",
  Animator = { rig = "minions/desertDemon" },
  DesertDemon = {
    rootAnimator = "DesertDemon", shakingTrans = "Shaking", shakingStrength = 0.05, subTransform = "Size",
    shadow = "Shadow",
    isDamageable = false, figures = { maxHP = 400 }, ghostly = true, nightColor = "#8a90d0",
    parts = parts, scream = "demonScream", steam = "DesertSteamSound", sand = "minions/SandSpray",
  },
  children = {
    { name = "Shadow", children = { {
      name = "ShadowPicture", picture = "minions/desertDemon#shadow", position = { 0, 0.01, 0 }, scale = 0.85,
      sprite = { sortingLayer = "Monster", order = -1 },
    } } },
    { name = "Size", children = { { name = "Shaking", children = {
      include "combat/puppet.lua" ("minions/desertDemon", { at = { 0, 0.885, 0 }, scale = 0.85,
        layer = "Destructible" }),
    } } } },
    { name = "Steps", SoundEmitter = { event = "DesertDemonRun" } },
    { name = "Sand", position = { 0, 0.05, 0 }, ParticleSystem = {
      playOnShow = false, sortingLayer = "Monster", order = 30,
      pictures = { "minions/scraps#puff", "minions/scraps#puff2" }, burst = 10,
      duration = 0.1, shape = "line", extent = { 0.6, 0 }, angle = 90, spread = 140, life = { 0.4, 0.8 },
      speed = { 0.4, 1.4 }, drag = 2,
      size = { 0.15, 0.35 }, colors = { "#f0a468", "#d8805a", "#ffd28a" }, sizeOverLife = { 0.4, 1, 0 },
    } },
  },
}
