-- The time machine: a wardrobe with a gun that was never in the plan, and Igor at the wrong levers. Without the gun
-- it is harmless, and only slides from side to side.
local around = include "bosses/around.lua"

local function shadow(name, x)
  return {
    name = name,
    picture = "bosses/timeMachine#" .. name,
    position = { x, 0, 0 },
    sprite = { sortingLayer = "Monster", order = -1 },
  }
end
local muzzle = around.motes("Muzzle", { -0.64, -0.24, -0.1 }, {
  pictures = { "combat/slash#flash", "combat/slash#spark" }, sortingLayer = "MonsterSkill", order = 70, burst = 5,
  duration = 0.05,
  shape = "ring", extent = { 0.25, 0 }, outward = true, life = { 0.06, 0.16 }, speed = { 0.4, 2 },
  size = { 0.2, 0.6 }, turn = { 0, 360 },
  colors = { "#ffe08a", "#ffb347" },
})

return {
  name = "TimeMachineBoss", active = false, position = { 0, -1.38, 0 }, Animator = { rig = "bosses/timeMachine" },
  TimeMachineBoss = {
    figures = include "bosses/TimeMachineBossConfig.lua",
    rootAnimator = "TimeMachineBoss", shakingTrans = "Shaking", shakingStrength = 0.05, interval = "attackInterval",
    intervalSpread = 1.2,
    isDamageable = false,
    machine = "Slide", gunShadow = "gunShadow", electricLoop = "Electric", charge = "Charge",
    heart = "window", lettering = false, scream = "NavigatorNoise", music = "timeMachineBattle",
    wordsAgain = "MachineAgain", wordsWinning = "MachineWins", wordsDying = "MachineDies",
    blood = false, bodyExplosion = false,
    parts = {
      door = {}, window = {},
      timeMachineGun = { hp = "machineGunHP", readyAt = 0.2, lock = true, always = true,
        wounds = { call("BreakGun"), call("MusicPhase", 2) } },
    },
    wounds = { 0.66, call("Show", "doorDents"), 0.4, call("Show", "windowCracks"), 0.4, call("Say", "MachineClock") },
    attacks = {
      bullet = { damage = "machineGunDamage", blockDamage = "machineGunBlockDamage", shaking = "micro",
        onHit = "bosses/BulletHole" },
      sniperShot = {
        damage = "sniperShotDamage", blockDamage = "sniperShotBlockDamage", shaking = "strong",
        onHit = "bosses/SniperHole",
      },
    },
    actions = {
      { trigger = "MultipleShot", needs = "timeMachineGun" }, { trigger = "SniperShot", needs = "timeMachineGun" },
    },
  },
  children = {
    around.floor(-0.95),
    { name = "Slide", children = {
      shadow("machineShadow", 0.1), shadow("gunShadow", -1.25),
      { name = "Machine", children = { { name = "Recoil", children = { { name = "Shaking", children = {
        include "combat/puppet.lua" ("bosses/timeMachine", {
          at = { 0.05, 1.35, 0 }, layer = "Metal", hang = { timeMachineGun = { muzzle } },
          bare = "hull lunchBox igor igorLeft igorRight glass windowCracks doorDents",
        }),
      } } } } } },
      around.motes("Smoke", { 0.3, 1.9, 0 }, {
        pictures = { "minions/scraps#puff", "minions/scraps#puff2" }, burst = 9, duration = 0.1, shape = "circle",
        extent = { 0.5, 0 },
        angle = 90, spread = 60, life = { 0.8, 1.8 }, speed = { 0.3, 1.2 }, drag = 1, size = { 0.3, 0.8 },
        turn = { 0, 360 },
        sizeOverLife = { 0.4, 1, 1.2 }, colors = { "#7a7484", "#a49aa8" },
        colorOverLife = { "#ffffffd0", "#ffffff90", "#ffffff00" },
      }),
      around.motes("Sparks", { 0, 1.3, 0 }, {
        pictures = { "combat/effects#string" }, order = 61, looping = true, rate = 9, shape = "box",
        extent = { 1.4, 1.6 }, speed = 0,
        life = { 0.08, 0.2 }, size = { 0.3, 0.8 }, turn = { 0, 360 },
      }),
    } },
    around.motes("Wind", { 0, 1.2, 0 }, {
      rate = 50, duration = 2.6, shape = "box", extent = { 6, 2.4 }, angle = 180,
      spread = 6,
      life = { 0.5, 1 }, speed = { 4, 9 }, size = { 0.03, 0.09 }, colors = { "#c8e8ff" },
      colorOverLife = { "#ffffff00", "#ffffff", "#ffffff00" },
    }),
    -- It settles on whoever is meant.
    {
      name = "Light",
      active = false,
      picture = "screen/motes#mote",
      position = { 0, 1.4, -0.5 },
      sprite = { sortingLayer = "MonsterSkill", order = 100, color = "#7ae8ff" },
    },
    { name = "Charge", SoundEmitter = { event = "TimeMachineGunCharge" } },
    { name = "Electric", SoundEmitter = { event = "timeMachineElectricLoop" } },
  },
}
