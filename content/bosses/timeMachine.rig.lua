-- The time machine: it arrives before itself, slides on its own shadow, and shoots because Igor pulls levers. The
-- second layer knows on which side it stands, the third one has the gun: it shoots whatever the machine does.
local right, left = 1.1, -0.75

-- Igor waves, pulls, and apologises with both hands.
local function igor(tracks, length, zeal)
  local left, right, lean, time = { 0, 0 }, { 0, 0 }, { 0, 0 }, 0
  while time + 0.5 <= length + 0.01 do
    for _, key in ipairs { { 0.25, 1 }, { 0.5, 0 } } do
      left[#left + 1], left[#left + 2] = time + key[1], key[2] * 34 * zeal
      right[#right + 1], right[#right + 2] = time + key[1], key[2] * -26 * zeal
      lean[#lean + 1], lean[#lean + 2] = time + key[1], key[2] * 5 * zeal
    end
    time = time + 0.5
  end
  tracks.igorLeft, tracks.igorRight = { rotation = left }, { rotation = right, lag = 0.12 }
  tracks.igor = { rotation = lean }
  return tracks
end

local idle = igor({
  hull = { y = { 0, 0, 1.5, 0.06, 3, 0 }, rotation = { 0, -0.8, 1.5, 0.8, 3, -0.8 } },
  machineShadow = { scale = { 0, 1, 1.5, 0.95, 3, 1 } }, gunShadow = { scale = { 0, 1, 1.5, 0.95, 3, 1 } },
}, 3, 0.6)

-- Wind; then it is there for a moment, elsewhere, upside down; then it has always been there.
local arrive = igor({
  Machine = {
    active = { 0, false, 1, true, 1.1, false, 1.6, true, 1.72, false, 2.1, true, 2.22, false, 2.6, true },
    x = { 0, -2.4, 1.3, -2.4, 1.31, 0.6, 1.9, 0.6, 1.91, -0.9, 2.4, -0.9, 2.41, 0 },
    y = { 0, 0.3, 1.9, 0.3, 1.91, 2.4, 2.4, 2.4, 2.41, 0.5, 2.6, 0.5, 2.85, 0, "InQuad", 3.05, 0.12, "OutQuad", 3.25,
      0, "InQuad" },
    rotation = { 0, -12, 1.3, -12, 1.31, 14, 1.9, 14, 1.91, 180, 2.4, 180, 2.41, 7, 2.85, -5, 3.05, 3, 3.4, 0 },
  },
  machineShadow = { alpha = { 0, 0, 2.5, 0, 2.85, 1 } }, gunShadow = { alpha = { 0, 0, 2.5, 0, 2.85, 1 } },
}, 4, 1)

local function slide(way)
  return igor({
    hull = {
      rotation = { 0, 0, 0.3, 7 * way, 0.9, 9 * way, 1.2, -6 * way, "OutQuad", 1.6, 0 },
      y = { 0, 0, 0.3, 0.1, 1.1, 0.1, 1.6, 0 },
    },
  }, 1.6, 1)
end

-- Nine shots, a quarter of a second apart; the first one is the warning.
local recoil, kick = { 0, 0, 0.45, 5 }, { 0, 0, 0.45, 0 }
for i = 0, 8 do
  local at = 0.5 + i * 0.25
  for _, value in ipairs { at, 0, at + 0.04, -5 - i % 2 * 3, at + 0.2, 2 } do recoil[#recoil + 1] = value end
  for _, value in ipairs { at, 0, at + 0.04, 0.09, at + 0.2, 0 } do kick[#kick + 1] = value end
end
recoil[#recoil + 1], recoil[#recoil + 2] = 3, 0
local burst = {
  timeMachineGun = { rotation = recoil, x = kick, scale = { 0, 1, 0.45, 1.12, 2.6, 1.12, 3, 1 } },
  Recoil = { rotation = { 0, 0, 0.5, 0, 0.7, 3, 2.6, 4, 3, 0 } },
}

-- A thin light looks for somebody, and finds him.
local sniper = {
  timeMachineGun = {
    rotation = { 0, 0, 0.6, 9, 1.9, 12, 2, -20, "OutQuad", 2.5, 0 },
    scale = { 0, 1, 1.9, 1.25, 2, 1.05, "OutQuad", 2.6, 1 },
  },
  Recoil = { rotation = { 0, 0, 1.9, -3, 2, 9, "OutQuad", 2.3, 7, 2.8, 0 } },
  Light = {
    active = { 0, false, 0.2, true, 2, false },
    x = { 0, -1.6, 0.5, 1.3, 0.9, -0.8, 1.25, 0.4, 1.5, 0, 2, 0 },
    y = { 0, 0.6, 0.5, -0.5, 0.9, 0.4, 1.25, -0.2, 1.5, 0, 2, 0 },
    scale = { 0, 9, 1.5, 5, 1.95, 1.5 },
  },
}
-- With the rest of it, it is thrown about, and hangs its head.
local lands = { length = 4, tracks = { timeMachineGun = { rotation = { 0, 0, 2.85, 0, 3, -16, 3.3, 8, 3.7, 0 } } } }
local rests = { length = 3, tracks = { timeMachineGun = { rotation = { 0, 0, 1.5, 3, 3, 0 } } } }
local droops = { length = 1.8, tracks = { timeMachineGun = { rotation = { 0, 0, 0.2, -26, "OutQuad", 1.3, -20, 1.8, 0 } } } }

local function reel(length, power)
  local tracks = igor({
    hull = {
      rotation = { 0, 0, 0.12, power, "OutQuad", 0.4, -power, 0.75, power * 0.6, 1.1, -power * 0.3, length, 0 },
      y = { 0, 0, 0.2, -0.1, length, 0 },
    },
    door = { rotation = { 0, 0, 0.3, 60, length, 0 } },
  }, length, 1.6)
  return { length = length, tracks = tracks }
end

-- It coughs, hops, rises, and takes its time about it. A hand waves.
local leave = igor({
  Machine = {
    y = { 0, 0, 1, 0, 1.3, 0.35, "OutQuad", 1.6, 0, "InQuad", 2.8, 0, 3.2, 0.6, "OutQuad", 3.6, 0, "InQuad", 4.9, 0,
      7, 0.9, 10.8, 4.6, "InQuad" },
    x = { 0, 0, 4.9, 0, 7.6, 0.5, 10.8, -1.6 },
    rotation = { 0, 0, 0.2, 9, 0.8, -6, 1.3, 5, 1.6, 0, 3.2, -12, 3.6, 0, 4.9, 0, 6.2, 10, 7.8, -14, 9.2, 12, 10.8,
      -20 },
    scale = { 0, 1, 6, 1, 10.8, 0.4 },
  },
  machineShadow = { alpha = { 0, 1, 4.9, 1, 8.5, 0 }, scale = { 0, 1, 4.9, 1, 8.5, 0.5 } },
}, 10.8, 1)

local smoke = call("Smoke", "ParticleSystem.Play", true)
local shots = { 0.3, call("SayOnce", "MachineWipers"), 0.5, call("Warn", "timeMachineGun", { -0.6, -0.2 }),
  0.5, call("Rain", "bullet", 9, 0.25, 0.05) }
for i = 0, 8 do
  shots[#shots + 1], shots[#shots + 2] = 0.55 + i * 0.25, call("Muzzle", "ParticleSystem.Play", true)
  shots[#shots + 1], shots[#shots + 2] = 0.55 + i * 0.25, call("Sound", "TimeMachineGunShot")
end

return {
  first = "FadeIn",
  parameters = { "MultipleShot", "SniperShot", "MoveLeft", "MoveRight", "Stagger", "LSStagger", "GunBreaks",
    "BeDestoried", IsLeft = false },
  states = {
    FadeIn = { clip = { length = 4, tracks = arrive, events = {
      0, call("Sound", "TimeMachineFadeInWind"), 0, call("Wind", "ParticleSystem.Play", true),
      1, call("Sound", "timeMachineElectric"),
      1.6, call("Sound", "timeMachineElectric"), 2.1, call("Sound", "timeMachineElectric"), 2.85, call("ShakeGround"),
      2.85, smoke,
      2.85, call("Sound", "timeMachineNoise"), 4, call("StartBattle"),
    } } },
    Idle = { tag = "Idle", loop = true, clip = { length = 3, tracks = idle } },
    MoveLeft = { clip = { length = 1.6, tracks = slide(1), events = { 0, call("Sound", "timeMachineBeep") } } },
    MoveRight = { clip = { length = 1.6, tracks = slide(-1), events = { 0, call("Sound", "timeMachineBeep") } } },
    Stagger = { clip = reel(1.8, 10) }, LSStagger = { clip = reel(1.4, 7) },
    BeDestoried = { clip = { length = 10.8, tracks = leave, events = {
      0.1, smoke, 1.3, smoke, 1.3, call("Sound", "timeMachineNoise"), 3.2, smoke,
      3.2, call("Sound", "timeMachineNoise"), 4.9, smoke,
      4.9, call("Sound", "timeMachineFly"), 4.9, call("Sparks", "ParticleSystem.Stop", true),
    } } },
  },
  transitions = {
    { on = "BeDestoried", to = "BeDestoried", blend = 0.1 },
    { on = "Stagger", to = "Stagger", blend = 0.06 }, { on = "LSStagger", to = "LSStagger", blend = 0.06 },
    { from = "Idle", on = "MoveLeft", to = "MoveLeft", blend = 0.1 },
    { from = "Idle", on = "MoveRight", to = "MoveRight", blend = 0.1 },
    { from = "FadeIn", to = "Idle", blend = 0.2 }, { from = "MoveLeft", to = "Idle", blend = 0.2 },
    { from = "MoveRight", to = "Idle", blend = 0.2 },
    { from = "Stagger", to = "Idle", blend = 0.25 }, { from = "LSStagger", to = "Idle", blend = 0.25 },
  },
  layers = { {
    first = "Right",
    states = {
      Right = { loop = true, clip = { length = 1, tracks = { Slide = { x = right } } } },
      Left = { loop = true, clip = { length = 1, tracks = { Slide = { x = left } } } },
      ToLeft = { clip = { length = 1.3, tracks = { Slide = { x = { 0, right, 1.3, left } } } } },
      ToRight = { clip = { length = 1.3, tracks = { Slide = { x = { 0, left, 1.3, right } } } } },
    },
    transitions = {
      { from = "Right", on = "IsLeft", to = "ToLeft" }, { from = "ToLeft", to = "Left" },
      { from = "Left", off = "IsLeft", to = "ToRight" }, { from = "ToRight", to = "Right" },
    },
  }, {
    first = "Lands",
    states = {
      Lands = { clip = lands }, Rests = { loop = true, clip = rests }, Droops = { clip = droops },
      MultipleShot = { clip = { length = 3, tracks = burst, events = shots }, leave = { call("EndRain") } },
      SniperShot = {
        clip = { length = 2.8, tracks = sniper, events = {
          0, call("Charge", "SoundEmitter.Play"), 0.2, call("SayOnce", "MachineLight"),
          1.4, call("Warn", "timeMachineGun", { -0.6, -0.2 }),
          1.95, call("Sound", "TimeMachineSniperShot"), 2, call("Muzzle", "ParticleSystem.Play", true),
          2, call("Strike", "sniperShot"),
        } },
        leave = { call("Charge", "SoundEmitter.Stop") },
      },
    },
    transitions = {
      { on = "GunBreaks", to = "Rests" }, { on = "BeDestoried", to = "Rests" },
      { on = "Stagger", to = "Droops", blend = 0.06 }, { on = "LSStagger", to = "Droops", blend = 0.06 },
      { on = "MultipleShot", to = "MultipleShot", blend = 0.1 }, { on = "SniperShot", to = "SniperShot", blend = 0.1 },
      { from = "Lands", to = "Rests" }, { from = "Droops", to = "Rests", blend = 0.2 },
      { from = "MultipleShot", to = "Rests", blend = 0.2 }, { from = "SniperShot", to = "Rests", blend = 0.2 },
    },
  } },
}
