-- What the demon throws into the room: one good cut, and it is gone.
local function strings(name, more)
  local o = {
    playOnShow = false, sortingLayer = "MonsterSkill", order = 80,
    pictures = { "combat/effects#string" },
    burst = 5, duration = 0.1, life = { 0.12, 0.3 },
    speed = { 0, 0.6 }, size = { 0.6, 1.3 }, turn = { 0, 360 }, colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
  }
  for key, value in pairs(more or {}) do o[key] = value end
  return { name = name, ParticleSystem = o }
end

-- Nothing that strikes hides behind him.
local function inFront(part)
  if part.sprite then part.sprite.order = part.sprite.order + 40 end
  for _, child in ipairs(part.children or {}) do inFront(child) end
  return part
end

return {
  name = "LightningBall",
  children = { {
    name = "Ball", Animator = { rig = "bosses/lightningBall" },
    SoundEmitter = { event = "demonLBLoopSound", whileShown = true },
    Hovering = { XMax = 2.2, XMin = -2.2, YMax = 0.7, YMin = -0.2, seconds = { 8, 9 }, curved = true },
    DemonLightingBall = {
      figures = { HP = 25, damage = 4 },
      rootAnimator = "Ball", shakingTrans = "Shaking", health = "HP", lightningBallDestroied = "Burst",
      parts = { orb = { silent = true } },
      attacks = {
        bolt = { damage = "damage", sound = "normalHit", blockSound = "spell", onHit = "bosses/Struck" },
      },
    },
    children = {
      {
        name = "Shaking",
        children = {
          inFront(include "combat/puppet.lua" ("bosses/lightningBall", {
            at = { 0, 0, 0 }, scale = 0.62, bare = "ring", layer = "Metal",
          })),
        },
      },
      strings("Bolt", { burst = 7, size = { 0.8, 2.6 } }), strings("Burst", {
        burst = 12, speed = { 0.6, 2.4 }, drag = 3, life = { 0.2, 0.6 },
      }),
      strings("Crackle", {
        playOnShow = true, looping = true, burst = 0, rate = 7, size = { 0.2, 0.4 }, shape = "circle",
        extent = { 0.2, 0 }, outward = true,
      }),
    },
  } },
}
