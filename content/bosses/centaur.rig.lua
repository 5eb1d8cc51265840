-- The centaur gallops on nothing, whatever else he does. How each leg rests is how it is drawn, at full stretch;
-- `stands` is the turn that brings it under him.
local legs = {
  thigh = { stands = -52, reach = -66, lag = 0 }, shin = { stands = -8, reach = 42, lag = 0.06 },
  farThigh = { stands = 24, reach = -34, lag = 0.08 }, farShin = { stands = -52, reach = -40, lag = 0.12 },
  fore = { stands = 70, reach = 84, lag = 0.1 }, foreShin = { stands = -14, reach = -78, lag = 0.16 },
  farFore = { stands = 34, reach = -34, lag = 0.3 }, farForeShin = { stands = -96, reach = 70, lag = 0.34 },
}
local stride = 0.62

local function beat(length, way, lag)
  local keys, time = { 0, 0 }, 0
  while time + stride <= length + 0.01 do
    for _, value in ipairs { time + stride * 0.5, way, time + stride, 0 } do keys[#keys + 1] = value end
    time = time + stride
  end
  return { rotation = keys, lag = lag }
end
-- Adds the gallop to what the man does meanwhile; a clip is as long as so many strides.
local function gallop(strides, tracks)
  local length = strides * stride
  for name, leg in pairs(legs) do tracks[name] = beat(length, leg.reach, leg.lag) end
  tracks.tail, tracks.scarf, tracks.tails = beat(length, 16, 0.1), beat(length, -14, 0.2), beat(length, 18, 0.15)
  tracks.horseHips = beat(length, -5)
  tracks.horseBody = tracks.horseBody or {}
  tracks.horseBody.rotation = tracks.horseBody.rotation or beat(length, 3).rotation
  tracks.horseBody.y = tracks.horseBody.y or beat(length, 0.1).rotation
  return tracks
end
local function clip(strides, tracks, events)
  return { length = strides * stride, tracks = gallop(strides, tracks), events = events }
end

-- He overtakes, bends down to whoever sat in the coach, has a look, and falls into step. He is smaller at first: as
-- large as later, he would flicker beyond what sensitive eyes bear if lightning struck him on his way.
local arrive = clip(5, {
  horseBody = {
    x = { 0, 6, 1, 0.1, "OutCubic", 1.9, 0.3, 2.9, 0 }, y = { 0, -0.9, 1, -1.2, "OutCubic", 1.9, -1.2, 2.9, 0 },
    scale = { 0, 1.3, 1, 1.75, 1.9, 1.7, 2.9, 1 },
  },
  body = { rotation = { 0, -6, 1, 8, "OutCubic", 1.9, 6, 2.9, 0 } },
  head = { rotation = { 0, 0, 0.9, -14, 1.25, 12, "OutBack", 1.7, 14, 2.1, -6, 2.9, 0 } },
}, { 1, call("Sound", "CentaurScream"), 1.1, call("Snow", "ParticleSystem.Play", true) })

-- The whip goes back over the hips and comes round.
local melee = clip(3, {
  body = {
    rotation = { 0, 0, 0.5, -12, 0.95, -14, 1.1, 14, "OutCubic", 1.5, 10, 1.86, 0 },
    scale = { 0, 1, 1, 1, 1.1, 1.18, "OutCubic", 1.5, 1.14, 1.86, 1 },
  },
  rightArm = { rotation = { 0, 0, 0.5, -84, "OutCubic", 0.95, -94, 1.1, 46, "OutCubic", 1.5, 40, 1.86, 0 } },
  rightForeArm = { rotation = { 0, 0, 0.5, -30, 0.95, -38, 1.1, 30, "OutCubic", 1.86, 0 } },
  whip = {
    rotation = { 0, 0, 0.5, -60, 0.95, -90, 1.1, 50, "OutCubic", 1.86, 0 },
    scale = { 0, 1, 0.95, 1, 1.1, 1.9, "OutCubic", 1.4, 1.5, 1.86, 1 },
    lag = 0.03,
  },
}, { 0.5, call("Warn", "rightHand", { 0, 0 }), 1, call("Sound", "CentaurMelee"), 1.1, call("MeleeDamage") })

-- He blows the horn, and frost grows out of the ground that isn't there.
local ice_spike = clip(4, {
  leftArm = { rotation = { 0, 0, 0.5, 46, "OutCubic", 1.6, 48, 2.2, 0 } }, leftForeArm = {
    rotation = { 0, 0, 0.5, 62, "OutCubic", 1.6, 64, 2.2, 0 },
  },
  head = { rotation = { 0, 0, 0.5, -8, 1.5, -10, 1.6, 6, 2.2, 0 } }, body = {
    rotation = { 0, 0, 0.5, -6, 1.45, -8, 1.55, 5, 2.2, 0 },
  },
  IceSpikes = { active = { 0, false, 0.85, true, 2.36, false },
    scale = { 0, 0.5, 0.85, 0.5, 1.4, 0.72, 1.5, 1.25, "OutCubic", 2, 1.25, 2.36, 1.3 },
    y = { 0, -1.2, 0.85, -1.2, 1.4, -0.5, 1.5, 0, "OutCubic", 2, 0, 2.36, -1.4, "InQuad" } },
}, { 0.3, call("Sound", "castingIce"), 0.9, call("Warn", "horseBody", { -1, 0 }), 1.42, call("Sound", "FrostSpike"),
  1.5, call("Strike", "iceSpike") })

local armour = clip(2, {
  leftArm = { rotation = { 0, 0, 0.4, -50, 0.8, -52, 1.24, 0 } },
  rightArm = { rotation = { 0, 0, 0.4, 50, 0.8, 52, 1.24, 0 } },
  horseArmor = { scale = { 0, 1, 0.6, 1.25, "OutBack", 1.24, 1 } },
  chestIce = { scale = { 0, 0.2, 0.6, 0.2, 0.75, 1.3, "OutBack", 1.24, 1 } },
  head = { y = { 0, 0, 0.5, -0.06, 1.24, 0 } },
}, { 0.1, call("Sound", "castingIce"), 0.6, call("Sound", "IceBuff"), 0.6, call("CastFortificationBuff") })
local weapon = clip(2, {
  whipIce = { scale = { 0, 0.4, 0.6, 0.4, 0.75, 1.2, "OutBack", 1.24, 1 } },
  rightArm = { rotation = { 0, 0, 0.5, -40, "OutBack", 0.9, -40, 1.24, 0 } }, whip = {
    scale = { 0, 1, 0.6, 1.4, "OutBack", 1.24, 1 },
    rotation = { 0, 0, 0.6, 60, 1.24, 0 },
  },
}, { 0.1, call("Sound", "castingIce"), 0.6, call("Sound", "IceBuff"), 0.6, call("CastWeaponBuff") })
-- With each beat of his heart something of it goes to the lamps.
local sharing = clip(5, {
  rightArm = { rotation = { 0, 0, 0.5, 66, 2.6, 66, 3.1, 0 } }, rightForeArm = {
    rotation = { 0, 0, 0.5, 40, 2.6, 40, 3.1, 0 },
  },
  heart = { scale = { 0, 1, 0.9, 1, 1.1, 1.8, "OutCubic", 1.5, 1, 1.8, 1, 2, 1.8, "OutCubic", 2.5, 1 } },
  head = { rotation = { 0, 0, 0.6, 12, 2.6, 12, 3.1, 0 } },
}, { 0.3, call("ArrangeNewEyeMonsterFrost"), 0.5, call("Say", "CentaurFeeds"), 1.1, call("SharingHPToMonster"),
  2, call("SharingHPToMonster") })

local function reel(strides, power)
  local length = strides * stride
  return clip(strides, {
    horseBody = {  -- it shies
      x = { 0, 0, 0.2, 0.25, "OutQuad", length, 0 }, y = { 0, 0, 0.3, 0.16, "OutQuad", length * 0.6, 0.1, length, 0 },
      rotation = { 0, 0, 0.3, -power * 2, "OutQuad", length * 0.5, -power * 1.6, length * 0.7, 3, length, 0 },
    },
    body = {
      rotation = { 0, 0, 0.2, -power * 2, "OutQuad", length * 0.7, power, length, 0 },
    }, head = { rotation = { 0, 0, 0.2, -power * 2, length * 0.7, power * 2, length, 0 } },
    leftArm = { rotation = { 0, 0, 0.2, 60, length * 0.7, 20, length, 0 } }, rightArm = {
      rotation = { 0, 0, 0.2, -60, length * 0.7, 20, length, 0 },
    },
  })
end

-- He has arrived somewhere. After a while the horse lies down.
local still = {
  horseBody = {
    x = { 0, 0, 2.4, 0, 3.6, -0.5, 7, -0.5 }, y = { 0, 0, 0.9, -0.12, "OutQuad", 2.4, -0.12, 3.6, -0.62, 7, -0.66 },
    scaleY = { 0, 1, 4.6, 1, 7, 0.8 }, rotation = { 0, 0, 2.4, 0, 3, 6, 3.6, 0 },
  },
  tail = { rotation = { 0, 0, 1.2, -50, 2.4, -40, 3.6, -16, 7, -14 } },
}
local folded = {
  thigh = 46, shin = -112, farThigh = 40, farShin = -100, fore = -52, foreShin = 118, farFore = -44,
  farForeShin = 110,
}
for name, leg in pairs(legs) do
  still[name] = { rotation = { 0, 0, 0.9, leg.stands, "OutQuad", 2.4, leg.stands, 3.6, leg.stands + folded[name] } }
end
for _, name in ipairs { "horseBody", "horseHips", "tail", "thigh", "shin", "fore", "foreShin",
  "farThigh", "farShin", "farFore", "farForeShin", "collar" } do
  still[name .. "Skin"] = { color = { 0, "#ffffff", 1, "#ffffff", 6, "#9fd8ff" } }
end

return {
  first = "Arrive", parameters = {
    "Melee", "IceSpike", "Fortification", "Buff", "SharingLife", "Stagger", "LSStagger", "Dead",
  },
  states = {
    Arrive = { clip = arrive }, Idle = { tag = "Idle", loop = true, clip = clip(1, {}) }, Melee = { clip = melee },
    IceSpike = { clip = ice_spike }, Fortification = { clip = armour }, Buff = { clip = weapon },
    SharingLife = { clip = sharing }, Stagger = { clip = reel(3, 8) }, LSStagger = { clip = reel(2, 6) },
    Dead = { clip = { length = 7, tracks = still, events = { 0, call("Snow", "ParticleSystem.Stop", true) } } },
  },
  transitions = {
    { on = "Dead", to = "Dead", blend = 0.1 },
    { from = "Arrive", to = "IceSpike", blend = 0.2 },
    { on = "Stagger", to = "Stagger", blend = 0.06 },
    { on = "LSStagger", to = "LSStagger", blend = 0.06 },
    { on = "Melee", to = "Melee", blend = 0.1 },
    { on = "IceSpike", to = "IceSpike", blend = 0.1 },
    { on = "Fortification", to = "Fortification", blend = 0.1 },
    { on = "Buff", to = "Buff", blend = 0.1 },
    { on = "SharingLife", to = "SharingLife", blend = 0.1 },
    { from = "Melee", to = "Idle", blend = 0.2 },
    { from = "IceSpike", to = "Idle", blend = 0.2 },
    { from = "Fortification", to = "Idle", blend = 0.2 },
    { from = "Buff", to = "Idle", blend = 0.2 },
    { from = "SharingLife", to = "Idle", blend = 0.2 },
    { from = "Stagger", to = "Idle", blend = 0.2 },
    { from = "LSStagger", to = "Idle", blend = 0.2 },
  },
}
