-- What is seen where a companion strikes: each is some bursts, one over the other, and may have a sound of its own.
--   include "combat/companionSkill.lua" ("CompanionPunch", { { burst = 3, ... }, ... })
return function(name, bursts, sound)
  local children = {}
  for i, burst in ipairs(bursts) do
    local system = { sortingLayer = "MonsterSkill", order = 120 + i, duration = 0.1, speed = 0 }
    for key, value in pairs(burst) do system[key] = value end
    children[i] = { name = "burst" .. i, ParticleSystem = system }
  end
  return { name = name, SoundEmitter = sound and { event = sound, whileShown = true }, children = children }
end
