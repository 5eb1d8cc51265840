-- The player's blade and lightning, what they meet, and what the companions add.
require "noises"

local function blade(from, to, seconds)
  return whoosh(seconds, { 0, from, seconds * .6, to, seconds, from }, { narrow = 1.8, top = .25, from = .5 })
end
local function steel(frequency, ring) return strike("blade", frequency, { hard = .9, ring = ring or 1 }) end
-- What hits the player, and whom he hits with a fist. It costs health, so it has to be heard over any music.
local function blow(weight)
  return thump(210 - 70 * weight, 50, .12 + .1 * weight)
    :add(noise(.03):low(2800):fade(.03), 0, .5)
    :add(tear(.12, 1100):fade(.2), 0, 1.1)
    :add(strike("stone", 640, { hard = .9 }), 0, .6)
end

sounds({ volume = .6, files = 3, vary = 1 }, {
  -- the blade alone and on things
  cutNothing = {
    function() return blade(900, 3800, .2):add(blade(3000, 7500, .13), .03, .4) end,
    volume = .4,
    files = 4,
  },
  cutFlesh = function() return cut(.5, .3) end,
  swordOnFlesh = function() return cut(.8, .4) end,
  hitFlesh = function() return blow(.5):add(squelch(.12), .01, .45) end,
  hitMetal = function()
    return steel(1250, 1.1):add(crackle(.09, 700, 4000, 11000), 0, .4):add(thump(180, 90, .08), 0, .5)
  end,
  swordOnWood = function()
    return strike("wood", 290, { hard = .85, ring = 1.3 }):add(tear(.1, 1200), .01, .5):add(thump(150, 70, .12), 0, .8)
  end,
  swordOnWoodWeak = function() return strike("wood", 410, { hard = .6 }):add(thump(160, 90, .07), 0, .4) end,
  cuttingApple = {
    function()
      return blade(2500, 6000, .09):gain(.4)
        :add(crackle(.07, 900, 900, 3800), .015)
        :add(strike("wood", 520, { ring = .4 }), .06, .5)
    end,
    files = 2,
  },
  cuttingStrawMat = function()
    return blade(1500, 5000, .14):gain(.5)
      :add(tear(.2, 1900), .02)
      :add(crackle(.3, { 0, 300, .3, 20 }, 1500, 6000), .15, .3)
  end,
  -- what was cut comes down: it drops, tips over, and lies
  landedPaper = {
    function()
      return thump(150, 60, .09):gain(.7):add(tear(.05, 900), .005, .3):add(thump(120, 70, .07), .13, .3)
    end,
    volume = .45,
  },
  landedWood = {
    function()
      return thump(130, 48, .16):add(strike("wood", 190, { hard = .35, ring = 1.2 }), .004, .8)
        :add(strike("wood", 245, { hard = .3 }), .17, .35):add(strike("wood", 215, { hard = .25 }), .26, .18)
    end,
    volume = .55,
  },
  landedMetal = {
    function()
      return thump(110, 40, .22)
        :add(strike("metal", 310, { hard = .55, ring = .8 }), .004, .7)
        :add(strike("metal", 395, { hard = .45, ring = .5 }), .19, .4)
        :add(strike("metal", 350, { hard = .4, ring = .4 }), .3, .22)
        :add(strike("stone", 240), .0, .4)
    end,
    volume = .6,
  },
  katanaUnsheathed = { function()  -- out of wood, along brass, into the air
    return whoosh(.32, { 0, 1500, .32, 7200 }, { narrow = 3, top = .8 })
      :add(strike("wood", 700, { ring = .3 }), 0, .4)
      :add(steel(1900, 1.6), .27, .5)
  end, files = 1 },
  katanaSheathed = {
    function()
      return whoosh(.24, { 0, 6000, .24, 1600 }, { narrow = 3 })
        :add(strike("wood", 480), .25, .9)
        :add(steel(2300, .12), .25, .4)
    end,
    files = 1,
  },

  -- blows that reach the player
  hit = function() return blow(.4) end,
  normalHit = function() return blow(.6):add(strike("skin", 130), 0, .4) end,
  strongAttack = {
    function() return blow(1):add(strike("skin", 85), 0, .7):add(noise(.1):low(1200):fade(.1), 0, .5):drive(1.8) end,
    volume = .75,
  },
  sharpAttack = function() return cut(.3, .25):add(steel(2100, .25), 0, .3) end,
  deepPunchAttack = {
    function() return blow(1.2):low(1500):add(strike("skin", 65, { hard = .2 }), 0, .8) end,
    volume = .7,
  },
  clubAttack = function() return blow(.9):add(strike("wood", 210, { hard = .6, ring = .8 }), 0, .8) end,
  axeAttack = function() return blow(.8):add(steel(880, .4), 0, .45):add(tear(.12, 800), .015, .6) end,
  heavyAxeAttack = {
    function()
      return blow(1.3):add(steel(560, .7), 0, .55):add(tear(.2, 600), .015, .7):add(thump(90, 36, .35), 0, .8)
    end,
    volume = .8,
  },
  punch = function() return blow(.5):add(strike("skin", 190, { hard = .5 }), 0, .35) end,

  -- the guard
  blockMelee = function()
    return steel(1020, 1.2)
      :add(steel(1460, .8), .008, .6)
      :add(thump(200, 90, .1), 0, .7)
      :add(crackle(.08, 800, 5000, 12000), 0, .3)
  end,
  blockRange = function()
    return strike("glass", 760, { hard = .6, ring = .7 })
      :add(whoosh(.3, { 0, 3500, .3, 900 }, { top = .1 }), 0, .5)
      :add(thump(170, 80, .12), 0, .5)
  end,
  parriedEffect = {
    function()
      return steel(1660, 2.2):add(steel(2490, 1.8), .01, .7):add(shimmer(.5, 2490, 40), .02, .25):room(1.1, .15)
    end,
    volume = .65,
  },
  castDenied = {
    function() return sparks(.16, 40):shape { 0, 1, .16, 0 }:add(strike("box", 170), .06, .8) end,
    volume = .5,
  },
})

local function bolt(seconds, weight)
  return sparks(seconds, 70):shape { 0, 1, seconds * .3, .6, seconds, 0 }
    :add(crackle(.05, 2000, 3000, 12000), 0, 1)
    :add(thump(170 - weight * 50, 40, seconds * .8), 0, weight)
end
local function loop(recipe) return { recipe, loop = true, fade = .35, files = 1, volume = .35 } end

sounds({ volume = .65 }, {
  lightningStrike = {
    function() return bolt(.5, 1):add(thunder(1.1), .03, .7):room(1.2, .12) end,
    volume = .8,
    files = 2,
  },
  lightningStrikeImpact = { function() return bolt(.35, 1.2):add(boom(.8, 50), 0, .8) end, volume = .8, files = 2 },
  lightningBlade = { function() return cut(.4):add(bolt(.28, .4), .02, .8) end, files = 3 },
  electrocute = function() return bolt(1, .3):add(sparks(.9, 25), .05, .6) end,
  lightningShieldAbsorb = function()
    return bolt(.25, .3):reverse():add(strike("glass", 1180, { ring = 1.2, hard = .3 }), .2, .7):room(.8, .12)
  end,
  LSExecutionCasting = {
    function()
      return sparks(1.6, 30):shape { 0, .05, 1.5, 1, 1.6, 0 }:add(drone(1.6, 62, { 0, 0, 1.55, 1, 1.6, 0 }), 0, .8)
    end,
    volume = .7,
  },
  LSExecution = {
    function() return bolt(.8, 1.3):add(thunder(2.4), .02):add(boom(1.2, 42), 0, .8):room(1.8, .14) end,
    volume = .95,
  },
  fireExecution = {
    function() return boom(.9, 48):add(crackling(2, { 0, .3, .2, 1, 2, 0 }), .05, .9) end,
    volume = .85,
  },
  absorbHealingSoul = {
    function()
      return shimmer(.7, 880, 40):shape { 0, 0, .5, 1, .9, 0 }
        :add(throat(.7, { pitch = { 0, 440, .7, 880 }, vowels = "uo", breath = .5 }), 0, .3)
        :room(1.2, .2)
    end,
    volume = .45,
    files = 2,
  },
  killerVision = { function()  -- the world holds its breath
    return whoosh(.7, { 0, 5000, .7, 160 }, { top = .15 })
      :add(thump(75, 38, .5), .1, 1)
      :add(thump(70, 36, .5), .42, .8)
      :add(strike("metal", 330, { ring = 1.3, hard = .2 }), .1, .3)
      :room(1.4, .15)
  end },

  killerVisionLoop = loop(function()
    local s = drone(6, 55, 1):seamless(1.2):gain(.5)
    for i = 0, 3 do s:add(thump(70, 38, .35), i * 1.2 + .02, 1):add(thump(62, 35, .3), i * 1.2 + .3, .7) end
    return s:wrap(4.8)
  end),
  lightningStrikeCast = loop(function() return sparks(2.6, 45):add(drone(2.6, 98, 1), 0, .5):seamless(.4) end),
  lightningShieldLoop = loop(function()
    return sparks(2.6, 22):band(2600, .6):peak():add(drone(2.6, 131, 1), 0, .6):seamless(.4)
  end),
  healingAura = loop(function()
    return shimmer(6, 523, 14)
      :add(throat(6, { pitch = 262, vowels = "uo", breath = .3, shape = 1 }), 0, .4)
      :add(throat(6, { pitch = 393, vowels = "ou", breath = .3, shape = 1 }), 0, .3)
      :room(1.5, .2)
      :seamless(1.6)
  end),
  fortification = loop(function()
    return drone(5, 65, 1)
      :add(tremble(noise(5):band(420, 3), 5, .6):peak(), 0, .3)
      :add(scatter(5, 3, function() return strike("stone", chance(200, 400)) end), 0, .35)
      :seamless(1)
  end),
})

sounds({ volume = .55, files = 2, vary = 1 }, {
  companion_PunchLight = function() return blow(.2):add(strike("skin", 240), 0, .4) end,
  companion_PunchMedium = function() return blow(.7):add(strike("skin", 150), 0, .4) end,
  companion_LanceAttack = function()
    return blade(700, 3000, .16):gain(.6):add(cut(.6, .2), .1):add(steel(1350, .3), .1, .3)
  end,
  companion_GunFire = function() return shot(1) end,
  companionSpell = function()
    return launch(.28, 350, 2400):gain(.5)
      :add(chime("bell", 392, { 0, 6, 11 }, .05, { hard = .25, ring = .15 }), .2)
      :add(shimmer(.45, 784, 30), .22, .35)
  end,
  companion_HealOnce = function()
    return chime("glass", 660, { 0, 4, 7, 12 }, .07, { hard = .2, ring = 1.2 })
      :add(shimmer(.6, 1320, 24), .1, .3)
      :room(1.2, .2)
  end,
})
