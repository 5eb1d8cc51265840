-- Rain over a whole scene, in three depths, with the rings that it makes on the ground near us. `RainController` thins
-- it out.
local slant = 8  -- degrees from upright

-- One depth: how low the ground lies there, how many drops a second, their length and speed.
local function depth(name, z, ground, rate, size, speed, colour)
  local half = (z + 3) * 0.58  -- of the picture's height there
  local width, near = half * 4.4, z < 1
  local life = (half + ground + 0.3) / speed
  local rings = { name = "Rings", position = { 0, -half - 0.3 - ground, 0.01 },
    ParticleSystem = { order = near and 39 or 0, pictures = { "screen/motes#ripple" }, rate = rate * 0.3,
      looping = true, ahead = 1.5, shape = "box", extent = { width, near and 0.12 or 0.5 },
      speed = 0, life = { 0.3, 0.55 }, size = { size * 0.5, size * 0.9 }, sizeOverLife = { 0.1, 0.8, 1 },
      colorOverLife = { "#ffffffc0", "#ffffff80", "#ffffff00" } } }
  return { name = name, position = { 0, half + 0.3, z },
    ParticleSystem = { order = near and 40 or 0, pictures = { "screen/motes#drop" }, rate = rate, looping = true,
      ahead = 1.5, most = 400, shape = "line", extent = { width, 0 },
      angle = 270 - slant, spread = 3, speed = { speed * 0.9, speed * 1.1 }, life = { life * 0.92, life * 1.02 },
      size = { size * 0.7, size }, aligned = true, stretch = 0.06, colors = { colour } },
    children = z < 5 and { rings } or {} }
end

return {
  name = "Rain",
  RainController = {
    frontRain = "Front", collisionRain = "Falling", rainMediumSoundEmitter = "Medium", rainLightSoundEmitter = "Light",
  },
  children = {
    depth("Front", 0.2, 1.75, 80, 0.42, 13, "#f4faffc0"),
    {
      name = "Falling",
      ParticleSystem = {},
      children = {
        depth("Near", 2.6, 2.6, 210, 0.46, 14, "#ecf6ffa8"),
        depth("Far", 7, 1.7, 330, 0.6, 17, "#e4f2ff80"),
      },
    },
    { name = "Medium", SoundEmitter = { event = "rain_medium", whileShown = true } },
    { name = "Light", active = false, SoundEmitter = { event = "rain_light", whileShown = true } },
  },
}
