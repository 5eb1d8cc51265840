-- Something that a monster throws, and that flies for 0.6 s, in which it may be blocked. Its attack names it as
-- `thrown`, and a clip lets it go: call("Throw", "spit", "lips")
--
--   return include "minions/missile.lua" ("AcidSpit", "minions/spells#acid", { burst = "minions/Acid", spin = 160 })
--
--   burst, blocked   what is seen where it hits, and at the blade; `burst` for both when there is no other
--   trail            a ParticleSystem that it leaves behind
return function(name, picture, o)
  local trail = { sortingLayer = "MonsterSkill", order = 59, looping = true, life = { 0.25, 0.5 },
    speed = { 0.1, 0.5 }, sizeOverLife = { 1, 0 } }
  for key, value in pairs(o.trail or {}) do trail[key] = value end
  return {
    name = name,
    picture = picture,
    position = { 0, 0, 0 },
    scale = o.scale,
    sprite = { sortingLayer = "MonsterSkill", order = 60 },
    Collider3D = { radius = 0.2 },
    Damage = { blockSoundType = o.sound },
    ParticleExplosion = { ExplosionOnBlock = o.blocked or o.burst, ExplosionOnHit = o.burst },
    Projectile = { spin = o.spin, swing = { 0, 0.3, 0 } },
    children = o.trail and { { name = "Trail", ParticleSystem = trail } } or nil,
  }
end
