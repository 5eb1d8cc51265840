-- The great ones. Each has a voice and a weapon; what they share (blows, fire, portals) is made the same way.
require "noises"

local function steel(frequency, ring) return strike("blade", frequency, { hard = .9, ring = ring or 1 }) end
local function swing(weight)
  return whoosh(
    .2 + weight * .18,
    { 0, 700 / weight, .1 + weight * .1, 2900 / weight, .2 + weight * .18, 600 / weight },
    { narrow = 1.6 }
  )
end
local function slam(weight)
  return thump(120 / weight ^ .5, 34, .3 + weight * .2)
    :add(noise(.2):low(1100):fade(.2), 0, .6)
    :add(crackle(.5, { 0, 300, .5, 15 }, 700, 3500), .05, .35)
    :drive(1.5)
    :peak()
end
local function quake(seconds)
  return tremble(
    noise(seconds):low(160):peak()
      :add(thump(60, 30, seconds), 0, .8)
      :add(noise(seconds):band(430, .9):peak(), 0, .3),
    15, .7
  )
    :shape { 0, 0, .1, 1, seconds * .6, .7, seconds, 0 }
    :add(scatter(seconds, 16, function() return strike("stone", chance(150, 500)) end), 0, .4)
    :peak()
end
local function fire(seconds) return crackling(seconds, { 0, 0, .05, 1, seconds * .5, .7, seconds, 0 }) end
local function portal(seconds)
  return drone(seconds, 82)
    :add(shimmer(seconds, 660, 24), 0, .4)
    :add(whoosh(seconds, { 0, 200, seconds, 2200 }, { top = .8, narrow = 3 }), 0, .7)
    :room(1.4, .2)
end
local function charge(seconds, low)
  return drone(seconds, low or 70, { 0, 0, seconds * .96, 1, seconds, 0 })
    :add(tremble(noise(seconds):band({ 0, 400, seconds, 3200 }, 3):shape { 0, 0, seconds, 1 }:peak(), 30, .6), 0, .5)
end
local function freeze(seconds)
  return scatter(seconds, { 0, 60, seconds, 12 }, function() return strike("ice", chance(900, 3600), { hard = .8 }) end)
    :add(noise(seconds):high(5000):shape { 0, 0, .05, 1, seconds, 0 }:peak(), 0, .25)
    :peak()
end
local function loop(recipe, volume) return { recipe, loop = true, fade = .35, files = 1, volume = volume or .45 } end

local pig = { low = 62, high = 170, vowels = "roa", size = 1.55, rough = .8, growl = 31, breath = .4, drive = 2 }
local demon = { low = 48, high = 125, vowels = "oao", size = 1.9, rough = .6, growl = 23, breath = .7, drive = 2 }
local frog = { low = 70, high = 150, vowels = "oro", size = 1.7, rough = 1, growl = 17, breath = .2 }
local queen = { low = 420, high = 1250, vowels = "iei", size = .95, rough = 1, growl = 71, breath = .7, drive = 2 }
local harpy = { low = 520, high = 1500, vowels = "eai", size = .85, rough = .7, growl = 49, breath = .4 }
local centaur = { low = 130, high = 520, vowels = "iea", size = 1.25, rough = .5, growl = 19, breath = .5 }
local saint = { low = 180, high = 420, vowels = "aoa", size = 1.15, rough = .25, growl = 12, breath = .4 }
local ninja = { low = 170, high = 340, vowels = "ia", size = 1, rough = .2, growl = 30, breath = .4 }

local function heartBeat() return thump(72, 36, .28):add(thump(62, 33, .26), .27, .8) end

sounds({ volume = .7, files = 2, vary = 1 }, {
  earthquake = { function() return quake(2.4) end, files = 1, volume = .8 },
  HitTheGround = function() return slam(1.3) end,

  -- the pig warrior and his axe
  newPigWarriorRoar = { function() return roar(pig, 1.7):room(1.2, .15) end, volume = .8 },
  newPigWarriorAttackRoar = function() return roar(pig, .7) end,
  newPigWarriorGetsDamagedRoar = function()
    return scream({ low = 190, high = 520, vowels = "iei", size = 1.3, rough = .7, growl = 37, breath = .3 }, .6)
  end,
  newPigWarriorAxe = function() return swing(1.3):add(steel(520, .9), .3, .5):add(slam(1), .32, .9) end,

  -- the ninja: silk, stars and smoke
  ninjaThrow = function() return whoosh(.16, { 0, 2200, .16, 6500 }, { narrow = 3 }):add(steel(3100, .2), .02, .25) end,
  ninjaSlash = function() return swing(.5):add(cut(.35), .07, .8) end,
  ninjaShadowCloak = {
    function()
      return paper(.5, .5):add(whoosh(.7, { 0, 2600, .7, 220 }), 0, .9):add(noise(.5):low(900):fade(.5), .05, .4)
    end,
    volume = .55,
  },
  ninjaClone = {
    function()
      return whoosh(.3, { 0, 500, .3, 3000 })
        :add(whoosh(.3, { 0, 500, .3, 3000 }), .11, .8)
        :add(whoosh(.3, { 0, 500, .3, 3000 }), .22, .6)
        :add(strike("wood", 880), .3, .4)
    end,
    volume = .55,
  },
  ninjaStrongAttackCast = function() return charge(.9, 98):add(steel(1400, 1.4), .84, .5) end,
  ninjaUltimateMove = function()
    return charge(1.3, 74):add(steel(980, 2), 1.2, .7):add(whoosh(.5, { 0, 600, .5, 6000 }), 1, .7)
  end,
  ninjaUltimateCut = { function()
    local s = silence(.1)
    for i = 0, 6 do s:add(cut(chance(.2, .7)), i * .075, .6 + i * .07) end
    return s:add(steel(1700, 2), .5, .6):add(slam(1), .52, .8)
  end, volume = .85 },
  ninjaScream = function() return scream(ninja, .45) end,
  HeartBeat = { heartBeat, files = 1, vary = 0 },
  farHeartBeat = { heartBeat, files = 1, vary = 0, volume = .3 },

  -- the demon, who is never quite in the room
  demonVoice1 = { function() return mutter(demon, 5):room(2.6, .45, .3) end, files = 1 },
  demonVoice2 = {
    function() return roar(demon, 1.6):reverse():add(mutter(demon, 4), .8):room(2.6, .45, .3) end,
    files = 1,
  },
  demonVoice3 = {
    function()
      return mutter(demon, 9)
        :add(mutter({ low = 96, high = 200, vowels = "ue", size = 1.5, breath = 1.5 }, 9), .06, .5)
        :room(3, .5, .3)
    end,
    files = 1,
  },
  demonScream = { function() return roar(demon, 1.4):add(scream(queen, 1.2):low(2500), 0, .25) end, volume = .85 },
  demonDead = { function() return dying(demon, 2.4):add(slam(1.6), 1.9, .9) end, volume = .85 },
  demonDeadVoice = { function() return mutter(demon, 7):speed { 0, 1, 2.4, .5 }:room(2.6, .45, .3) end, volume = .55 },
  demonMeleeAttack = function() return swing(1.6):add(slam(1.2), .3, .8) end,
  demonClaw = function() return swing(1.1):add(tear(.3, 700), .15, .9):add(tear(.26, 950), .2, .7) end,
  demonStomp = function() return slam(1.6) end,
  demonStompHit = function() return slam(1.2):add(quake(.9), .05, .7) end,
  demonSummon = function() return charge(1.4, 58):add(mutter(demon, 4), .2, .4) end,
  demonSummonRelease = function() return thunder(1.2):add(sparks(.5), 0, .6) end,
  demonLBAttack = function() return sparks(.5, 80):add(thunder(.9), .05, .8) end,
  demonLBGetAttacked = function() return strike("glass", 540, { hard = .8, ring = 1.3 }):add(sparks(.25), 0, .5) end,
  demonLBGetDestoried = function()
    return strike("glass", 380, { hard = 1 })
      :add(crackle(.6, { 0, 300, .6, 20 }, 2500, 9000), .01, .7)
      :add(boom(.7), .02, .6)
  end,
  demonLBLoopSound = loop(function() return sparks(3, 30):add(drone(3, 110, 1), 0, .5):seamless(.4) end, .35),

  -- the frog
  frogLeftLeg = function() return splash(.35, 1.4):add(slam(.9), 0, .7) end,
  frogRightLeg = function() return splash(.35, 1.1):add(slam(.7), 0, .7) end,
  frogJump = function()
    return sine({ 0, 70, .25, 190 }, .3):shape { 0, 0, .05, 1, .3, 0 }:add(squelch(.2), 0, .4):add(slam(1.6), .75, 1)
  end,
  frogLick = function()
    return sine({ 0, 900, .12, 180 }, .14):shape { 0, 0, .01, 1, .14, 0 }
      :add(squelch(.2), .1, .8)
      :add(strike("skin", 210), .16, .8)
  end,
  frogSwarmFirstPart = function() return roar(frog, .9):add(charge(.9, 90), 0, .4) end,
  frogSwarm = { function()
    return tremble(saw({ 0, 190, 1, 240, 2, 180 }, 2):add(saw({ 0, 203, 2, 214 }, 2)):band(1500, 1), 40, .7)
      :shape { 0, 0, .4, 1, 1.5, .8, 2, 0 }
  end, volume = .95 },
  frogScream = { function() return roar(frog, 1.1) end, volume = .8 },
  frogDead = { function() return dying(frog, 1.9):add(splash(.9, 1.8), 1.5, .8) end, volume = .8 },

  -- the spider queen
  spiderQueenScream = { function() return scream(queen, 1):room(1.4, .2) end, volume = .42 },
  spiderQueenDead = { function() return dying(queen, 2):add(burst(1.3), 1.5, .8):room(1.4, .2) end, volume = .5 },
  spiderQueenMeleeAttack = function() return bite(1.3):add(cut(.6, .3), .06) end,
  spiderQueenSpecialAttack = function()
    return scatter(.7, 26, function() return strike("wood", chance(500, 1500), { hard = .9, ring = .4 }) end)
      :add(swing(.7), .5, .7)
      :add(slam(.8), .68, .7)
  end,
  spiderQueenSpecialAttack2 = function()
    return charge(.7, 120):add(scream(queen, .5), .5, .6):add(cut(.9, .4), .75)
  end,
  spiderQueenWeb = function() return launch(.6, 5600, 1500):add(tear(.5, 2000), .05, .6) end,

  -- the knight: a cupboard full of pans, and fire
  KnightSwing = function() return swing(1.2):add(strike("chain", 1900, { hard = .6 }), .05, .3) end,
  KnightFireSwing = function() return swing(1.3):add(fire(.8), .05, .9) end,
  KnightShieldHit = function() return strike("metal", 310, { hard = .7, ring = .8 }):add(thump(140, 60, .2), 0, .8) end,
  KnightShieldBreak = {
    function()
      return strike("metal", 240, { hard = 1, ring = 1.3 })
        :add(
          scatter(.9, { 0, 40, .9, 6 }, function() return strike("metal", chance(500, 1900), { ring = .2 }) end),
          .03, .7
        )
        :add(slam(1), 0, .8)
    end,
    volume = .85,
  },
  KnightShieldAttack = function()
    return swing(1.1):add(strike("metal", 260, { hard = .6, ring = .6 }), .25, .9):add(thump(120, 45, .25), .25, .8)
  end,
  KnightShieldBash = function() return strike("metal", 210, { hard = .5, ring = .9 }):add(slam(1.1), .01, 1) end,
  KnightHitOnArmor = function()
    return steel(760, .5):add(strike("chain", 1500), .01, .5):add(thump(170, 80, .1), 0, .5)
  end,
  KnightHitOnSword = function() return steel(1280, 1.5):add(crackle(.08, 700, 4000, 11000), 0, .4) end,
  KnightFireBall = function() return launch(.6, 300, 1700):add(fire(.9), 0, .9) end,
  KnightFireBuff = function() return charge(.8, 65):add(fire(1.4), .6, 1):add(boom(.5, 80), .75, .5) end,
  KnightFireBallExplosion = { function() return boom(1.2, 46):add(fire(1.3), .05, .6) end, volume = .85 },
  KnightHealing = function()
    return chime("bell", 262, { 0, 3, 7 }, .14, { hard = .1, ring = .6 }):add(drone(1.2, 65), 0, .5)
  end,
  KnightFireBallBurning = loop(function() return crackling(3.2):seamless(.5) end),
  KnightHealingLoop = loop(function()
    return drone(4.5, 65, 1)
      :add(throat(4.5, { pitch = 131, vowels = "ou", breath = .4, shape = 1 }), 0, .4)
      :add(shimmer(4.5, 393, 8), 0, .3)
      :seamless(1)
  end, .35),
  FadeInMetalCollision = {
    function()
      return scatter(1.2, { 0, 8, 1.2, 26 }, function() return strike("metal", chance(300, 1300), { ring = .3 }) end)
        :add(strike("metal", 190, { hard = .8 }), 1.15)
        :room(1.3, .2)
    end,
    files = 1,
  },
  FadeInElectricity = { function() return sparks(1.5, 35):shape { 0, .2, 1.4, 1, 1.5, 0 } end, files = 1 },
  FadeInHelmet = {
    function()
      return strike("metal", 420, { ring = .5 })
        :add(strike("metal", 370, { ring = .8 }), .13)
        :add(drone(.8, 55), .1, .4)
        :room(1.3, .2)
    end,
    files = 1,
  },

  -- the lizard who opens doors in the air
  LizardFireStart = function() return whoosh(.7, { 0, 200, .7, 1900 }, { top = .85 }):add(fire(.9), .3, .8) end,
  LizardFireExplosion = { function() return boom(1.1, 52):add(fire(1), .04, .5) end, volume = .8 },
  LizardSpike = function()
    return tear(.2, 1300):add(strike("stone", 420, { hard = .9, ring = 2 }), .12):add(thump(140, 60, .2), .12, .8)
  end,
  LizardSummonPort = function() return portal(1.3) end,
  LizardSummonItem = function() return portal(.6):add(strike("box", 190), .55, .8) end,
  LizardSummonGroundPort = function() return portal(1.1):add(quake(1.1), 0, .5) end,

  -- the harpy
  HarpyFeatherSound = { function() return flap(1.1):add(flap(1), .3, .8) end, volume = .55, files = 3 },
  HarpyScream = { function() return scream(harpy, .95):room(1.2, .15) end, volume = .45 },
  HarpyDead = function() return dying(harpy, 1.6):add(flap(1.2), .7, .5):add(slam(1), 1.4, .7) end,
  HarpyFireClaw = function() return tear(.2, 1100):add(tear(.2, 1400), .07, .8):add(fire(.7), .05, .8) end,
  HarpyFireArrowCast = function() return charge(.8, 110):add(fire(.8), .1, .5) end,
  HarpyFireArrowRelease = function()
    return launch(.4, 900, 3800)
      :add(launch(.4, 900, 3800), .1, .8)
      :add(launch(.4, 900, 3800), .2, .7)
      :add(fire(.6), .05, .5)
  end,
  HarpyFireTornadoCast = function()
    return whoosh(1.2, { 0, 150, 1.2, 1100 }, { top = .9, narrow = 2 }):add(fire(1.2), 0, .5)
  end,
  HarpyFireTornadoRelease = function()
    return tremble(noise(1.8):band({ 0, 900, .9, 1700, 1.8, 500 }, 1.6), 9, .8):shape { 0, .3, .3, 1, 1.8, 0 }:peak()
      :add(fire(1.8), 0, .9)
  end,

  -- the centaur of ice
  CentaurRunning = loop(function()  -- coconut shells, three and a rest
    local s = silence(1.12)
    for i = 0, 1 do
      for j, at in ipairs { .02, .15, .27 } do
        s:add(
          strike("box", 190 + j * 34, { hard = .6 })
            :add(thump(110, 55, .1), 0, .9)
            :add(noise(.05):low(1600):fade(.05), 0, .3),
          i * .56 + at,
          ({ .75, .85, 1 })[j]
        )
      end
    end
    return s:wrap(1.12)
  end, .55),
  CentaurScream = function() return scream(centaur, 1.1) end,
  CentaurMelee = function() return swing(1.2):add(steel(640, .6), .25, .5):add(cut(.9, .3), .24) end,
  CentaurWaterHose = {
    function()
      return noise(2.6):band({ 0, 900, .4, 2500, 2.6, 700 }, .6):shape { 0, 0, .1, 1, 1.8, .8, 2.6, 0 }:peak()
        :add(scatter(2.6, 40, drop), 0, .4)
    end,
    files = 1,
  },
  FrostSpike = function()
    return freeze(.5):add(strike("ice", 640, { hard = 1, ring = 1.5 }), .1):add(thump(150, 70, .15), .1, .7)
  end,
  FrostMelee = function() return swing(1):add(freeze(.6), .2, .8):add(thump(130, 55, .2), .22, .7) end,
  IceBuff = { function()
    return freeze(1):reverse()
      :add(chime("ice", 1200, { 0, 5, 7, 12 }, .08, { hard = .4, ring = 2 }), .85, .8)
      :room(1.3, .2)
  end, volume = .42 },
  castingIce = function() return charge(.9, 140):high(300):add(freeze(.9):reverse(), 0, .8) end,
  castingShareLife = { function()
    return chime("glass", 330, { 0, 3, 7, 12 }, .16, { hard = .1, ring = 1.6 })
      :add(throat(1.2, { pitch = 165, vowels = "uou", breath = .6 }), 0, .5)
      :room(1.6, .25)
  end, volume = .52 },

  -- the time machine, armed
  TimeMachineGunShot = { function() return shot(.8):add(strike("metal", 1400, { ring = .1 }), .03, .3) end, files = 4 },
  TimeMachineSniperShot = {
    function() return shot(1.8):add(launch(.3, 6000, 1500), .02, .4):room(1.6, .2) end,
    volume = .9,
  },
  TimeMachineGunCharge = {
    function() return charge(1.6, 92):add(engine(1.6, { 0, 90, 1.6, 420 }, 18), 0, .5) end,
    files = 1,
  },
  TimeMachineFadeInWind = {
    function() return whoosh(2.6, { 0, 150, 2, 1900, 2.6, 300 }, { top = .7 }):add(sparks(1.2, 20), 1.2, .3) end,
    files = 1,
  },

  -- the Saint: wind, bells, and the voice of many
  TheSaintWindMove = { function() return whoosh(.5, { 0, 250, .5, 1500 }, { narrow = 2 }) end, volume = .5 },
  TheSaintWindFadeOut = { function() return whoosh(1.9, { 0, 1900, 1.9, 120 }, { top = .1 }) end, files = 1 },
  TheSaintMissileRelease = function()
    return launch(.6, 500, 3600):add(strike("bell", 620, { hard = .4, ring = .4 }), 0, .6)
  end,
  TheSaintExplosionRelease = {
    function() return boom(1.8, 38):add(strike("bell", 131, { hard = .6 }), 0, .5):room(2, .18) end,
    volume = .95,
  },
  TheSaintScream = function()
    return scream(saint, 1.3)
      :add(scream({ low = 270, high = 630, vowels = "aoa", size = 1, breath = .5 }, 1.3), .02, .6)
      :add(scream({ low = 90, high = 210, vowels = "aoa", size = 1.5, breath = .5 }, 1.3), .04, .7)
      :room(2, .25)
  end,
  TheSaintTattooDefense = function()
    return strike("bell", 392, { hard = .5, ring = .5 })
      :add(strike("glass", 980, { hard = .5 }), .01, .5)
      :add(whoosh(.4, { 0, 2600, .4, 500 }, { top = .1 }), 0, .5)
  end,
  TheSaintMissileHold = loop(function() return drone(3.6, 98, 1):add(shimmer(3.6, 784, 20), 0, .4):seamless(.8) end),
  TheSaintExplosionHold = {
    function()
      return charge(2.6, 49)
        :add(
          throat(2.6, { pitch = { 0, 98, 2.6, 196 }, vowels = "uoa", breath = .5, shape = { 0, 0, 2.5, 1, 2.6, 0 } }),
          0, .6
        )
    end,
    files = 1,
  },
  TheSaintHumanShapeMissile = loop(function()
    return tremble(noise(3.2):band(700, 2), 8, .5):peak()
      :add(throat(3.2, { pitch = 147, vowels = "oao", rough = .4, breath = .6, shape = 1 }), 0, .6)
      :seamless(.6)
  end),

  -- fallen angels
  fallenAngelWingFlap = { function() return flap(1) end, volume = .5, files = 3 },
  fallenAngelSummonPort = function()
    return portal(1.2):add(chime("bell", 523, { 0, 6 }, .3, { hard = .1, ring = .4 }), .2, .4)
  end,
  fallenAngelLaserAttack = loop(function()
    return square(233, 2.4)
      :add(saw(234.5, 2.4))
      :times(sine(58, 2.4))
      :band(1900, .8)
      :peak()
      :add(sparks(2.4, 50), 0, .3)
      :seamless(.3)
  end),
})
