-- How an eye hangs in the air, gathers its shadow, and reels. Its blades open when it breathes and lie back before it
-- throws; the lid is the shutter.
local fans, beard = { "C1", "C2", "C3", "A1", "A2", "A3", "B1", "B2", "B3" }, { "D1", "D2", "D3" }

-- Blades turn away from the middle of the ruff by so many degrees.
local function ruff(tracks, keys)
  for i, name in ipairs(fans) do
    local side, rotation, is_angle = (i - 5) / 4, {}, false
    for k, key in ipairs(keys) do
      rotation[k] = is_angle and -side * key or key
      if type(key) == "number" then is_angle = not is_angle end
    end
    tracks[name] = { rotation = rotation, lag = math.abs(side) * 0.08 }
  end
  return tracks
end
local function sway(tracks, length, power)
  for i, name in ipairs(beard) do
    tracks[name] = { rotation = { 0, -power, length / 2, power, length, -power }, lag = i * 0.16 }
  end
  return tracks
end

local idle = ruff(sway({
  body = { rotation = { 0, -2, 1.7, 2, 3.4, -2 }, y = { 0, 0, 0.85, 0.05, 2.55, -0.05, 3.4, 0 } },
  lid = { y = { 0, 0, 2.7, 0, 2.78, -0.16, 2.9, 0, 3.4, 0 } },
  pupil = { scaleX = { 0, 1, 1.2, 0.85, 2, 1.1, 3.4, 1 }, x = { 0, 0, 0.9, 0.02, 1, -0.02, 2.2, -0.02, 2.3, 0.01, 3.4,
    0 } },
}, 3.4, 5), { 0, 0, 1.7, 5, 3.4, 0 })

-- 2 s of charge; the shadow leaves when the shutter opens.
local charge = ruff(sway({
  body = { scale = { 0, 1, 1.8, 0.9, 2, 1.16, "OutCubic", 2.5, 1 }, rotation = { 0, 0, 1.8, 7, 2, -3, 2.5, 0 } },
  lid = { y = { 0, 0, 1.6, -0.17, 1.95, -0.19, 2, 0.05, "OutCubic", 2.5, 0 } },
  lowerLid = { y = { 0, 0, 1.6, 0.1, 1.95, 0.11, 2, -0.03, "OutCubic", 2.5, 0 } },
  pupil = { scale = { 0, 1, 1.8, 1.45, 2, 0.7, 2.5, 1 } },
}, 2.5, 8), { 0, 0, 1.8, -26, 2, 16, "OutCubic", 2.5, 0 })

local reel = ruff(sway({
  body = { rotation = { 0, 0, 0.15, -16, "OutQuad", 0.5, 12, 0.9, -6, 1.3, 0 }, y = { 0, 0, 0.2, -0.12, 1.3, 0 } },
  pupil = { scaleX = { 0, 1, 0.05, 0.25, 1, 0.3, 1.3, 1 } },
  lid = { y = { 0, 0, 0.1, 0.05, 1, 0.05, 1.3, 0 } },
}, 1.3, 16), { 0, 0, 0.15, 22, "OutQuad", 1.3, 0 })

return {
  parameters = { "Charge", "Stagger" },
  states = {
    Idle = { tag = "Idle", loop = true, clip = { length = 3.4, tracks = idle } },
    Charge = { clip = { length = 2.5, tracks = charge, events = { 0,
      call("darkEnergy", "ParticleSystem.Play", true), 2, call("Sound", "newEyemonsterCast"),
      call("Throw", "shadow", "eyeBall") } } },
    Stagger = { clip = { length = 1.3, tracks = reel, events = { 0,
      call("darkEnergy", "ParticleSystem.Clear", true) } } },
  },
  transitions = {
    { on = "Charge", to = "Charge", blend = 0.15 }, { on = "Stagger", to = "Stagger", blend = 0.05 },
    { from = "Charge", to = "Idle", blend = 0.25 }, { from = "Stagger", to = "Idle", blend = 0.25 },
  },
}
