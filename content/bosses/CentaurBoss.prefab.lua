-- The centaur, who comes with the sky that he gallops on: a scene has him as a prefab, switched off, and switches him
-- on.
-- Ice is outside; only the warm parts count.
local around = include "bosses/around.lua"

local function plate(name, hp)
  return {
    hp = hp, readyAt = 0.25, hurts = false, poise = false, kills = false, lock = true,
    wounds = call("LosePlate", name),
  }
end

local parts = {
  head = {
    hp = "headHP", lock = true,
    wounds = { call("Sound", "CentaurScream"), call("LosePlate", "head"), call("Say", "CentaurHead") },
  },
  horseArmor = plate("horseArmor", "horseArmorHP"),
  leftShoulderArmor = plate("leftShoulderArmor", "shoulderArmorHP"),
  rightShoulderArmor = plate("rightShoulderArmor", "shoulderArmorHP"),
}
for _, name in ipairs { "body", "horseBody", "horseHips", "thigh", "rightForeArm", "rightArm", "rightHand",
  "leftForeArm", "leftArm", "leftHand" } do
  parts[name] = {}
end
local ice = { layer = "Metal" }

local function flakes(name, at, more)
  return around.motes(name, at, {
    looping = true, pictures = { "bosses/centaur#flake" }, rate = 22, shape = "circle", extent = { 0.8, 0 },
    life = { 0.5, 1 }, speed = { 0.1, 0.6 }, size = { 0.06, 0.16 }, spin = { -90, 90 },
    colorOverLife = around.glow,
  }, more)
end
local function drops(name)
  return flakes(name, { 0, 0, 0 }, {
    pictures = { "screen/motes#mote" }, order = 70, rate = 60, extent = { 0.08, 0 }, size = { 0.08, 0.2 },
    colors = { "#ff5a4a", "#ffb08a" },
  })
end

local ground = around.floor(-0.9)
ground.active = false

return {
  name = "Centaur", active = false, position = { 0, -1.28, 0 }, Animator = { rig = "bosses/centaur" },
  Centaur = {
    figures = include "bosses/CentaurConfig.lua",
    rootAnimator = "Centaur", shakingTrans = "Shaking", shakingStrength = 0.06,
    health = "HP", interval = "actionInterval",
    newEyeMonsterFrost = "minions/NewEyeMonsterFrost", iceArmor = "IceArmor", iceWeapon = "IceWeapon", thaw = "Thaw",
    sharingLife = { "SharingLife1", "SharingLife2" },
    running = "Running", floor = "Floor",
    music = "centaurBattleBGM", scream = "CentaurScream",
    executionOffset = { -0.3, 1.5, 0 }, electrocuted = { 0, 1.9, 0 },
    wordsAgain = "CentaurAgain", wordsWinning = "CentaurWins", wordsDying = "CentaurDies",
    bodyExplosion = false,
    parts = parts,
    wounds = { 0.2, call("KeepTheRest"), 0.2, call("MusicPhase", 2), 0.2, call("Say", "CentaurLast") },
    attacks = {
      whip = { damage = "meleeDamage", blockDamage = "meleeBlockDamage", sound = "Sharp", onHit = "bosses/AxeScar" },
      iceWhip = {
        damage = "iceWhipDamage", blockDamage = "iceWhipBlockDamage", sound = "Sharp",
        onHit = "bosses/AxeScar", condition = "Ice",
      },
      iceSpike = {
        damage = "iceSpikeDamage", blockDamage = "iceSpikeBlockDamage", shaking = "strong", sound = "Sharp",
        blockSound = "spell", condition = "Ice",
      },
    },
    actions = {
      { trigger = "Melee", weight = 30 },
      { trigger = "IceSpike", weight = 20 },
      { trigger = "Fortification", weight = 25, wait = 15 },
      { trigger = "Buff", weight = 25, wait = 15 },
      { trigger = "SharingLife", weight = 50, wait = 27, first = 15 },
    },
  },
  children = {
    -- He gallops on nothing; there is ground for what is left of him.
    ground,
    { name = "Shaking", children = {
      include "combat/puppet.lua" ("bosses/centaur", {
        at = { 0.115, 0.82, 0 },
        bare = "farShin farForeShin tail farThigh farFore shin foreShin fore collar tails heart scarf stump whip "
          .. "chestIce whipIce",
        dress = { horseArmor = ice, leftShoulderArmor = ice, rightShoulderArmor = ice },
      }),
    } },
    {
      name = "IceSpikes",
      active = false,
      picture = "bosses/centaur#iceSpikes",
      position = { 0, -0.45, 0 },
      sprite = { sortingLayer = "MonsterSkill", order = 62 },
    },
    { name = "Heart", position = { -0.45, 1.6, 0 }, children = { drops "SharingLife1", drops "SharingLife2" } },
    flakes("IceArmor", { 0, 1, 0 }),
    flakes("IceWeapon", { -1, 1.7, 0 }, { extent = { 0.4, 0 }, colors = { "#8fd0ff" } }),
    flakes("Snow", { -4.4, 1.3, 0 }, {
      playOnShow = true, order = -2, rate = 26, shape = "box", extent = { 0.3, 4 },
      angle = 0, spread = 8, speed = { 5, 9 }, life = { 1, 1.6 },
    }),
    flakes("Thaw", { 0, 0.6, 0 }, {
      pictures = { "screen/motes#drop" }, colors = { "#9fd8ff" }, rate = 70, shape = "box", extent = { 2.2, 0.6 },
      angle = 270, spread = 6, speed = { 0.4, 1 }, gravity = 0.6, size = { 0.14, 0.26 }, spin = 0, aligned = true,
    }),
    { name = "Running", SoundEmitter = { event = "CentaurRunning", whileShown = true } },
  },
}
