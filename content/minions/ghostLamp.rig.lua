-- How the lantern is pulled up, drifts, bites in the dark and breathes fire. Its upper half hangs on a hinge.
local flicker = { 0, 1, 0.3, 0.86, 0.5, 1, 1.1, 0.9, 1.3, 1.04, 1.9, 0.85, 2.6, 1 }
-- Strips of paper in a wind that nobody else feels.
local function strips(tracks, length, power)
  for i, name in ipairs { "hairLeft", "hairLeft2", "hairRight", "hairRight2" } do
    local s = (i > 2 and -1 or 1) * power
    tracks[name] = { rotation = { 0, -s, length / 2, s, length, -s }, lag = i % 2 == 0 and 0.35 or 0 }
  end
  return tracks
end

local idle = strips({
  headDown = { y = { 0, 0, 1.3, 0.08, 2.6, 0 }, rotation = { 0, -2.5, 1.3, 2.5, 2.6, -2.5 } },
  headTop = { rotation = { 0, 0, 0.8, 6, 1.5, -3, 2.6, 0 } },
  lightSkin = { alpha = flicker },
}, 2.6, 9)
-- A folded disc that somebody pulls up by its handle.
local arrive = strips({
  headDown = { y = { 0, -0.7, 0.35, -0.7, 0.8, 0.16, "OutCubic", 1.2, 0 },
    scaleY = { 0, 0.06, 0.35, 0.06, 0.8, 1.22, "OutQuad", 1.2, 1 } },
  headTop = { rotation = { 0, 13, 0.8, 13, 0.95, -14, 1.2, 0 } },
  lightSkin = { alpha = { 0, 0, 0.8, 0, 1, 1.3, 1.2, 1 } },
}, 1.2, 20)
-- The light goes out, and two rows of teeth come nearer.
local bite = strips({
  headDown = {
    scale = { 0, 1, 0.5, 1.06, 0.98, 1.1, 1.1, 1.85, "InQuad", 1.5, 1.75, 2, 1 },
    rotation = { 0, 0, 0.5, 10, 0.98, 14, 1.1, -5, "InQuad", 1.5, -3, 2, 0 },
    y = { 0, 0, 0.98, 0.1, 1.1, -0.2, 1.5, -0.18, 2, 0 },
  },
  headTop = { rotation = { 0, 0, 0.5, -30, 0.98, -44, 1.1, 12, "InQuad", 1.5, 11, 2, 0 } },
  lightSkin = { alpha = { 0, 1, 0.3, 0.05, 1.2, 0.05, 1.6, 1.2, 2, 1 } },
  headDownSkin = { color = { 0, "#ffffff", 0.3, "#7a6a9a", 1.1, "#7a6a9a", 1.5, "#ffffff" } },
  headTopSkin = { color = { 0, "#ffffff", 0.3, "#7a6a9a", 1.1, "#7a6a9a", 1.5, "#ffffff" } },
}, 2, -24)

-- He breathes in until his teeth are lit from below; then four seconds of flame, in sixteen doses.
local burns, doses, every = 2, 16, 0.25
local over = burns + doses * every
local function tremble(from, to, least, most)
  local keys = {}
  for i = 0, math.floor((to - from) / 0.14) do
    keys[#keys + 1] = from + i * 0.14
    keys[#keys + 1] = i % 2 == 0 and least or most
  end
  return keys
end
local function with(first, middle, last)
  local all = {}
  for _, keys in ipairs { first, middle, last } do
    for _, key in ipairs(keys) do all[#all + 1] = key end
  end
  return all
end
local fire = strips({
  headDown = {
    scale = with({ 0, 1, 1.3, 1.2, 1.85, 1.24 }, tremble(burns, over, 1.12, 1.16), { over + 0.5, 1 }),
    rotation = { 0, 0, 1.3, 8, 1.85, 11, burns, -4, "InQuad", over, -3, over + 0.5, 0 },
  },
  headTop = { rotation = with({ 0, 0, 0.4, 10, 1.3, 8, 1.85, 4 }, tremble(burns, over, -30, -36),
    { over + 0.3, 12, over + 0.6, 0 }) },
  fireInTheMouth = { scale = { 0, 0, 0.3, 0, 1.3, 1, burns, 1.2, over, 0.7, over + 0.4, 0 } },
  lightSkin = { alpha = { 0, 1, 1.3, 1.7, over, 1.6, over + 0.5, 0.6 } },
}, over + 0.7, 26)
local flames = {
  0.2, call("Show", "fireInTheMouth"), call("Sound", "ghostLampBeforeFireAttck"),
  burns - 0.6, call("Warn", "headDown", { 0, 0.1 }),
  burns, call("Flame", "ParticleSystem.Play", true), call("Flame", "SoundEmitter.Play"),
  call("Rain", "fire", doses, every, 0),
}
local no_more = { call("Flame", "ParticleSystem.Stop", true), call("Flame", "SoundEmitter.Stop") }
flames[#flames + 1] = over
flames[#flames + 1] = no_more

local reel = strips({
  headDown = { rotation = { 0, 0, 0.15, -20, "OutQuad", 0.6, 12, 1.3, 0 } },
  headTop = { rotation = { 0, 0, 0.1, 13, 0.9, 13, 1.3, 0 } },
  lightSkin = { alpha = { 0, 0.2, 0.1, 1.4, 0.2, 0.2, 0.35, 1.2, 0.5, 0.3, 0.8, 0.9, 1, 0.4, 1.3, 1 } },
}, 1.3, 40)

return {
  first = "Arrive",
  parameters = { "Attack", "Fire", "Stagger" },
  states = {
    Arrive = { clip = { length = 1.2, tracks = arrive } },
    Idle = { tag = "Idle", loop = true, clip = { length = 2.6, tracks = idle } },
    Attack = { clip = { length = 2, tracks = bite,
      events = { 0.5, call("Warn", "headDown", { 0, 0.1 }), 0.98, call("Sound", "ghostLampBite"), 1.1,
        call("Strike", "bite") } } },
    Fire = { clip = { length = over + 0.7, tracks = fire, events = flames },
      leave = { no_more[1], no_more[2], call("Hide", "fireInTheMouth") } },
    Stagger = { clip = { length = 1.3, tracks = reel } },
  },
  transitions = {
    { on = "Attack", to = "Attack", blend = 0.1 }, { on = "Fire", to = "Fire", blend = 0.1 },
    { on = "Stagger", to = "Stagger", blend = 0.05 },
    { from = "Arrive", to = "Idle", blend = 0.2 }, { from = "Attack", to = "Idle", blend = 0.2 },
    { from = "Fire", to = "Idle", blend = 0.2 },
    { from = "Stagger", to = "Idle", blend = 0.25 },
  },
}
