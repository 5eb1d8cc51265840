-- What is seen where a companion strikes: each is some bursts, one over the other, and may have a sound of its own.
--   include "combat/companionSkill.lua" ("CompanionPunch", { { burst = 3, ... }, ... })
return function(name, bursts, sound)
  local whole = { name = name, SoundEmitter = sound and { event = sound, whileShown = true }, children = {} }
  for i, burst in ipairs(bursts) do
    local system = { sortingLayer = "MonsterSkill", order = 120 + i, duration = 0.1, speed = 0 }
    for key, value in pairs(burst) do system[key] = value end
    if i == 1 then
      whole.ParticleSystem = system
    else
      whole.children[i - 1] = { name = "burst" .. i, ParticleSystem = system }
    end
  end
  return whole
end
