-- What something heavy stirs up where it comes down. The dust hangs as long as the sound lasts.
return function(name, sound, colors)
  return {
    name = name,
    SoundEmitter = { event = sound, whileShown = true },
    ParticleSystem = {
      sortingLayer = "MonsterSkill", order = 68, pictures = { "screen/motes#smoke" }, burst = 16, duration = 0.1,
      shape = "line", extent = { 0.7, 0 }, angle = 90, spread = 120, speed = { 0.3, 1.5 }, drag = 2.4, gravity = 0.04,
      life = { 0.7, 1.5 }, size = { 0.2, 0.55 }, sizeOverLife = { 0.5, 1, 1.3 },
      colors = colors, colorOverLife = { "#ffffff70", "#ffffff48", "#ffffff00" },
    },
  }
end
