-- What stands, falls, opens and breaks in the scenes.
require "noises"
require "score"

local function hinge(seconds, from, to)
  return tremble(saw({ 0, from, seconds * .6, to, seconds, from * 1.1 }, seconds), 38, .9)
    :band({ 0, 900, seconds, 1500 }, 3)
    :shape { 0, 0, seconds * .3, 1, seconds, 0 }
    :peak()
end
local function latch(frequency)
  return strike("metal", frequency, { hard = .8, ring = .06 })
    :add(strike("wood", frequency * .4, { hard = .7 }), .02, .7)
end
local function closing(size)
  return strike("box", 150 / size, { hard = .5, ring = 1.2 })
    :add(thump(130 / size, 45, .18 * size), 0, .9)
    :add(latch(1200 / size), .06, .3)
end
local function slide(seconds, frequency)
  return tremble(noise(seconds):band(frequency, 1.2), 46, .6)
    :shape { 0, 0, seconds * .2, 1, seconds * .85, .8, seconds, 0 }
    :peak()
end
local function chain(seconds, rate)
  return scatter(seconds, rate, function() return strike("chain", chance(900, 2600), { hard = .8 }) end)
end
local function quake(seconds)
  return tremble(noise(seconds):low(150):peak(), 15, .7)
    :add(scatter(seconds, 12, function() return strike("stone", chance(140, 420)) end), 0, .4)
    :add(tremble(noise(seconds):band(430, .9):peak(), 15, .9), 0, .3)
    :peak()
end
local function loop(recipe, volume) return { recipe, loop = true, fade = .6, volume = volume or .45 } end
local function note(pitch, volume)
  return {
    function()
      return tones("vibraphone", pitch .. "3", { tempo = 100 })
        :add(tones("marimba", pitch, { tempo = 100 }), 0, .5)
        :cut(1.6)
        :fade(2)
    end,
    volume = volume or .5,
  }
end

-- A hand on a thing that has nothing else to say, softer than whatever happens by itself.
sounds({ volume = .34 }, {
  touchedWood = {
    function() return strike("box", 190, { hard = .4 }):add(strike("wood", 410, { hard = .45 }), .004, .6) end,
    files = 3,
  },
  touchedMetal = {
    function()
      return strike("metal", 620, { hard = .55, ring = .45 }):add(strike("metal", 810, { hard = .4, ring = .3 }), .13,
        .4)
    end,
    files = 3,
  },
  touchedGlass = { function() return strike("glass", 880, { hard = .45, ring = .5 }):low(7000) end, files = 2 },
  touchedCloth = { function() return paper(.35, .5):add(paper(.3, .6), .25, .8):low(5200) end, files = 3 },
  touchedPaper = { function() return paper(.22, 1.3):add(thump(150, 80, .06), .16, .25) end, files = 3 },
  touchedLock = {
    function()
      return latch(1500)
        :add(strike("box", 150, { hard = .45 }), .03, .8)
        :add(latch(1250), .19, .8)
        :add(strike("box", 160), .21, .5)
    end,
    files = 2,
  },
})

sounds({ volume = .5 }, {
  -- doors and gates
  doorSmallOpen = {
    function() return latch(1500):add(hinge(.5, 190, 320), .08, .5):add(whoosh(.4, { 0, 300, .4, 700 }), .1, .25) end,
    files = 2,
  },
  doorMediumOpen = {
    function() return latch(1100):add(hinge(.8, 120, 210), .1, .6):add(thump(90, 50, .2), .1, .5) end,
    files = 2,
  },
  doorHudeOpen = {
    function()
      return latch(600)
        :add(hinge(1.9, 62, 118), .15, .9)
        :add(noise(1.9):low(220):shape { 0, 0, .5, 1, 1.9, 0 }:peak(), .15, .8)
        :room(1.6, .2)
    end,
    volume = .65,
  },
  doorSmallClose = { function() return closing(.9) end, files = 2 },
  doorMediumClose = { function() return closing(1.3) end, files = 2 },
  bangDoor = {
    function() return closing(1.4):add(closing(1.4), .34, .9):add(closing(1.5), .62):room(.8, .15) end,
    volume = .7,
  },
  knockDoor = function()
    return strike("box", 210, { hard = .8 })
      :add(strike("box", 205, { hard = .8 }), .19, .9)
      :add(strike("box", 215, { hard = .8 }), .38)
  end,
  slidingDoor = function() return slide(.55, 950):add(strike("wood", 380), .53, .8) end,
  confessionRoomSlidingDoor = function() return slide(.3, 1500):add(strike("wood", 620), .28, .7) end,
  closetDoor = function() return latch(1700):add(hinge(.35, 260, 430), .04, .4):add(strike("box", 260), .36, .5) end,
  gateWithChain = {
    function()
      return chain(2.2, { 0, 12, .5, 26, 2.2, 20 }):add(quake(2.2), 0, .4):add(closing(2), 2.2):room(1.3, .15)
    end,
    volume = .65,
  },
  lockOpen = function() return chain(.2, 20):add(latch(1900), .2):add(latch(1300), .34) end,
  moveBrick = {
    function() return slide(.9, 420):add(strike("stone", 210, { hard = .7, ring = 3 }), .86, .9) end,
    files = 2,
  },
  reelIn = {
    function()
      return scatter(1.4, 22, function() return strike("wood", chance(1300, 1700), { hard = .9, ring = .04 }) end)
        :add(drop(700), 1.3, .8)
    end,
    volume = .4,
  },
  woodTrap = function()
    return strike("box", 170, { hard = .9 })
      :add(strike("wood", 420, { hard = .9 }), .05, .8)
      :add(whoosh(.3, { 0, 600, .3, 200 }), .05, .5)
  end,
  trapSwitch = function()
    return slide(.15, 700):add(strike("stone", 360, { hard = .9, ring = 2 }), .13):add(chain(.3, 16), .3, .4)
  end,

  -- chests, money, things found
  ChestDrop = function() return closing(1.2):add(closing(1), .16, .5):add(chain(.25, 14), .02, .4) end,
  ChestUnlock = function()
    return latch(1500):add(latch(1900), .15):add(strike("metal", 880, { ring = .2 }), .3, .5)
  end,
  ChestLock = function() return latch(1900):add(latch(1200), .14, 1) end,
  ChestOpen = function()
    return hinge(.6, 150, 260):gain(.6):add(strike("box", 170), .6, .7):add(shimmer(.9, 1046, 22), .4, .4)
  end,
  coin = {
    function()
      return strike("metal", 2350, { hard = .9, ring = .3 })
        :add(strike("metal", 3140, { hard = .9, ring = .25 }), .07, .8)
    end,
    files = 3,
    vary = 2,
    volume = .4,
  },
  pay = function()
    local s = silence(.1)
    for i = 0, 4 do
      s:add(strike("metal", chance(2100, 3200), { hard = .9, ring = .2 }), i * .07 + chance(0, .02), chance(.6, 1))
    end
    return s:add(strike("box", 280), .42, .6)
  end,
  discovery = {
    function()
      return tones("celesta", "e g b2 e'4", { tempo = 200 })
        :add(tones("harp", "EGBeg", { tempo = 620 }), 0, .6)
        :room(1.5, .18)
    end,
    volume = .55,
  },
  appear = { function()
    return whoosh(.5, { 0, 400, .5, 3200 }, { top = .8 })
      :add(strike("bell", 880, { hard = .2, ring = .3 }), .42, .7)
      :room(1, .15)
  end },
  acquireFloatingObject = {
    function()
      return tones("celesta", "c e g c' e' g'3", { tempo = 420 }):add(shimmer(1.1, 1046, 26), .1, .35):room(1.5, .2)
    end,
    volume = .55,
  },
  showSuspect = {
    function()
      return tones("pizzicato", "[C^FB]4", { tempo = 90, octave = -1 })
        :add(tones("bassoon", "C,2^F,6", { tempo = 140 }), .1, .7)
        :add(strike("skin", 70), 0, .8)
        :room(1.5, .18)
    end,
    volume = .6,
  },
  puzzleCircle = function()
    return slide(.7, 520)
      :add(strike("stone", 300, { ring = 3 }), .68, .8)
      :add(strike("glass", 784, { hard = .2, ring = 1.5 }), .7, .6)
      :room(1, .15)
  end,
  showSewerHole = function()
    return slide(1.1, 300)
      :add(strike("metal", 170, { hard = .5, ring = .6 }), 1.1, .9)
      :add(drop(700), 1.5, .5)
      :room(1.5, .25)
  end,

  -- paper, cloth, food, tools
  poof = {
    function()
      return noise(.4):low({ 0, 4200, .4, 300 }):fade(.35):peak()
        :add(thump(170, 70, .12), 0, .5)
        :add(chips(.4), .03, .3)
    end,
    files = 2,
  },
  EquipClothes = function()
    return paper(.35, .5):add(paper(.3, .6), .25, .8):add(strike("metal", 1800, { ring = .05 }), .48, .4)
  end,
  chainMail = function() return chain(.7, { 0, 50, .35, 90, .7, 20 }):low(6000) end,
  woodShield = function()
    return strike("box", 230, { hard = .8 }):add(strike("wood", 520), .005, .6):add(thump(150, 70, .12), 0, .6)
  end,
  biteApple = function()
    return crackle(.1, { 0, 1100, .1, 500 }, 900, 4200)
      :add(crackle(.4, 90, 800, 3000), .16, .35)
      :add(thump(210, 120, .05), 0, .4)
  end,
  throwSandTo = function()
    return whoosh(.25, { 0, 900, .25, 2600 }):add(crackle(.45, { 0, 900, .45, 40 }, 2200, 6500), .12, .6)
  end,
  bambooSwordHit = {
    function()
      return strike("wood", 460, { hard = .9, ring = .9 }):add(strike("wood", 690, { hard = .9 }), .004, .7)
    end,
    files = 3,
    vary = 2,
  },
  bambooSwordFight = function()
    local s = silence(.1)
    for _, t in ipairs { 0, .3, .45, .95, 1.1, 1.25, 1.8 } do
      s:add(
        strike("wood", chance(420, 560), { hard = .9, ring = .9 }):add(whoosh(.12, { 0, 800, .12, 2500 }), 0, .3),
        t,
        chance(.7, 1)
      )
    end
    return s
  end,
  arrowsKillShot = { function()
    local s = silence(.1)
    for i = 0, 6 do
      s:add(launch(.2, 4800, 2100), i * .05, .5):add(strike("wood", chance(380, 620), { hard = .9 }), i * .05 + .17, .8)
    end
    return s:add(cut(.8, .4), .3)
  end, volume = .7 },
  zipline = function()
    return engine(2.2, { 0, 180, 1.6, 520, 2.2, 300 }, 34):band({ 0, 1300, 1.6, 3200, 2.2, 1500 }, 1.2)
      :shape { 0, 0, .2, 1, 1.9, 1, 2.2, 0 }
      :peak()
      :add(whoosh(2.2, { 0, 400, 1.7, 2000, 2.2, 500 }), 0, .5)
  end,
  grabHangGlider = function() return paper(.3, .4):add(strike("box", 300), .08, .6):add(flap(1.2), .2, .8) end,
  hangGliderImpact = {
    function()
      return tear(.4, 700)
        :add(strike("wood", 210, { hard = 1 }), .05)
        :add(strike("wood", 280, { hard = 1 }), .14, .8)
        :add(thump(100, 40, .4), .05)
    end,
    volume = .7,
  },
  branchLeavesImpact = function()
    return crackle(.9, { 0, 700, .9, 50 }, 1300, 6500)
      :add(strike("wood", 290, { hard = 1 }), .05, .7)
      :add(strike("wood", 380, { hard = 1 }), .2, .5)
  end,
  fallingImpact = {
    function() return thump(110, 36, .5):add(noise(.2):low(900):fade(.2), 0, .6):add(chips(.5), .05, .3) end,
    volume = .7,
  },
  tinaMove = { function() return slide(.3, 800):gain(.4):add(strike("box", 200), .2, .6) end, files = 3 },
  tinaMoveBody = function() return paper(.6, .4):add(slide(.8, 480), .1, .7):add(thump(90, 50, .2), .8, .7) end,

  -- animals and people out of sight
  waterSplash = { function() return splash(.9, 1.2) end, files = 2 },
  RunningOnWetGround = function()
    local s = silence(.1)
    for i = 0, 6 do s:add(splash(.2, .9):add(thump(120, 70, .07), 0, .5), i * .21 + chance(0, .02), 1 - i * .09) end
    return s
  end,
  crowScream = {
    function()
      return throat(.34, {
        pitch = { 0, 480, .1, 620, .34, 430 },
        vowels = "ae",
        size = .75,
        rough = .9,
        growl = 74,
        breath = .5,
      })
    end,
    files = 2,
  },
  crows = function()
    local s = silence(.1)
    for _ = 1, 9 do
      s:add(
        throat(.3, {
          pitch = { 0, chance(420, 560), .1, 600, .3, 410 },
          vowels = "ae",
          size = .75,
          rough = .9,
          growl = 74,
          breath = .5,
        }),
        chance(0, 2.2),
        chance(.25, 1)
      )
    end
    for i = 0, 7 do s:add(flap(.6), .2 + i * .16, .5) end
    return s:room(1.6, .2)
  end,
  wingFlaps = {
    function() local s = silence(.1) for i = 0, 4 do s:add(flap(.6), i * .13, 1 - i * .12) end return s end,
    files = 2,
  },
  WingsFlapping = function()
    local s = silence(.1)
    for i = 0, 6 do s:add(flap(1.1), i * .28, 1 - i * .08) end
    return s
  end,
  spiderGiggle = function()
    local s = silence(.1)
    for i = 0, 7 do
      s:add(
        throat(.08, {
          pitch = { 0, 900 + i * 40, .08, 1250 },
          vowels = "i",
          size = .6,
          rough = .4,
          growl = 60,
          breath = .3,
        }),
        i * .1
      )
    end
    return s:room(1.2, .2)
  end,
  sleepBreath = loop(function()
    return noise(4):band({ 0, 420, 1.4, 900, 2, 500, 3.2, 350, 4, 420 }, 1.4)
      :shape { 0, 0, .7, .9, 1.4, .1, 1.9, 0, 2.6, .7, 3.6, 0, 4, 0 }
      :peak()
      :wrap(4)
  end, .3),
  flute = {
    function() return tones("flute", "A2 d f a3 g f e d4", { tempo = 130, key = "Dm" }):room(1.8, .2) end,
    volume = .5,
  },
  BadSing = { function()
    return throat(1.5, {
      pitch = { 0, 330, .4, 352, .8, 300, 1.1, 415, 1.5, 280 },
      vowels = "aeao",
      size = .95,
      breath = .2,
    })
  end },
  Do = note "c", Re = note "d", Mi = note "e", Fa = note "f", So = note "g",
  farDo = note("c", .12), farRe = note("d", .12), farMi = note("e", .12), farFa = note("f", .12),
  farSo = note("g", .12),

  -- comedy
  boing = function()  -- a spring under a lid
    local pitch = { 0, 150 }
    for i = 1, 16 do
      pitch[#pitch + 1], pitch[#pitch + 2] = i * .045, 250 + (i % 2 == 0 and -90 or 130) * (1 - i / 18)
    end
    return triangle(pitch, .8):shape { 0, 0, .005, 1, .8, 0 }:add(pluck(125, .8, .8), 0, .7)
  end,
  ding = function() return strike("bell", 1568, { hard = .6, ring = .5 }) end,
  aFewMomentsLater = {
    function()
      return tones("accordion", "G2 c e g2 e c G4", { tempo = 200 }):add(tones("triangle", "c", {}), 0, .3):room(1, .12)
    end,
    volume = .5,
  },
  BoxingBell = function()
    local s = silence(.1)
    for i = 0, 2 do s:add(strike("bell", 980, { hard = .9, ring = .5 }), i * .22) end
    return s
  end,
  BoxingCheer = function()
    local s = tremble(noise(3):band(900, .6), 9, .5):shape { 0, 0, .4, 1, 1.8, .8, 3, 0 }:peak()
    for _ = 1, 34 do
      s:add(
        throat(chance(.5, 1.3), {
          pitch = { 0, chance(160, 420), .4, chance(220, 560), 1.3, 200 },
          vowels = ({ "ea", "oa", "ae", "ei" })[math.floor(chance(1, 4.99))],
          size = chance(.85, 1.2),
          breath = .4,
        }),
        chance(0, 1.6),
        chance(.1, .3)
      )
    end
    return s:room(1.2, .2)
  end,

  -- earth, sky and what lies behind
  thunderStrike = { function() return thunder(3):room(1.8, .12) end, volume = .8, files = 2 },
  GunShot = { function() return shot(1) end, volume = .7 },
  windBlow = function() return whoosh(2, { 0, 250, .9, 1300, 2, 300 }, { narrow = 1.4 }) end,
  -- The rock that comes at noon: far off it rolls, near it takes the air along.
  rockComes = { function()
    local seconds = 2.6
    return tremble(noise(seconds):low(190):peak(), 9, .8)
      :add(scatter(seconds, { 0, 6, seconds, 22 }, function() return strike("stone", chance(90, 260)) end), 0, .6)
      :shape { 0, 0, .4, .4, seconds * .8, 1, seconds, 0 }
      :room(1.4, .25)
  end, volume = .65, files = 1 },
  rockPasses = { function()
    return whoosh(1, { 0, 180, .4, 900, 1, 140 }, { top = .35 }):add(thump(80, 30, .7), .3, 1)
      :add(scatter(.9, 40, function() return strike("stone", chance(90, 320)) end), .3, .6):room(1.2, .2)
  end, volume = .8, files = 1 },
  loopRoomEarthquake = { function() return quake(3) end, volume = .7 },
  murderRoomEarthquake = { function() return quake(2.2):add(hinge(1.8, 55, 90), .2, .5) end, volume = .7 },
  earthquakeloop = loop(function() return quake(5):seamless(1) end, .7),
  muderRoomSign = function()
    return tear(.5, 600):add(thump(70, 38, .5), .1, .8):add(strike("metal", 210, { hard = .3 }), .12, .4):room(1.8, .3)
  end,
  -- Lasts as long as one watches the gate in the tower's study: it pulls harder and harder, and swallows papers, books
  -- and a flame. At 16 s it has the whole room and lets go. Then a house hangs there, in which a stair creaks.
  gateFromTheOtherWorld = {
    function()
      local has_all, lets_go = 16, 17.6
      local pull = drone(lets_go, 49, { 0, 0, 1, .35, 8, .5, has_all, 1, lets_go, 0 })
        :add(
          throat(lets_go, {
            pitch = { 0, 73, 4, 98, has_all, 147, lets_go, 49 }, vowels = "uouoau", breath = .7, size = 1.6,
            shape = { 0, 0, 1, .5, 8, .5, has_all, 1, lets_go, 0 },
          }),
          0,
          .5
        )
        :add(whoosh(lets_go, { 0, 240, has_all, 1500, lets_go, 200 }, { narrow = 2, top = .91 }), 0, .5)
        :add(shimmer(has_all, 587, { 0, 14, has_all, 5 }), 1, .3)
        :add(thump(70, 30, 1.4), has_all, .7)
      for _, at in ipairs { 3.7, 4.8, 5.9, 7, 8.1, 8.6, 9.5, 10.5, 11.4, 12.4, 13 } do
        pull:add(whoosh(.8, { 0, 300, .8, 2600 }, { narrow = 3, top = .9 }):add(drop(500), .76, .5), at - .8, .3)
      end
      local house = wind(10, 260, 620, 2)
        :add(drone(10, 98, 1), 0, .5)
        :add(shimmer(10, 587, 4), 0, .3)
        :shape { 0, 0, 2, 1, 5.5, .9, 10, 0 }
        :add(hinge(.5, 85, 130), 4.1, .7)
      return pull:add(house, has_all, .55):room(2.6, .35)
    end,
    volume = .65,
  },
  universe = {
    function()
      return drone(3.4, 55)
        :add(shimmer(3.4, 880, 20), 0, .5)
        :add(strike("bell", 220, { hard = .1 }), .02, .5)
        :room(2.6, .35)
    end,
    volume = .55,
  },
  teleport = loop(function()
    return drone(4, 87, 1):add(shimmer(4, 698, 34), 0, .5):add(noise(4):band(1900, 4):peak(), 0, .3):seamless(.9)
  end, .5),
  spaceJump = {
    function()
      return whoosh(1.3, { 0, 120, 1.1, 6500, 1.3, 900 }, { top = .85, narrow = 2 })
        :add(boom(1.2, 42), 1.1, .9)
        :room(2, .2)
    end,
    volume = .75,
  },
  warmhole = loop(function()
    return tremble(noise(6):band({ 0, 300, 3, 1100, 6, 300 }, 2.4), 4, .6):peak()
      :add(drone(6, 41, 1), 0, .8)
      :add(shimmer(6, 440, 12), 0, .25)
      :seamless(1.5)
  end, .55),
  soulMoveToBrain = function()
    return throat(1.1, { pitch = { 0, 220, 1.1, 660 }, vowels = "uoi", breath = .6 })
      :add(shimmer(1.1, 784, 28), 0, .5)
      :room(1.6, .3)
  end,
  Rewind = {
    function()
      return paper(.5, 1)
        :add(tones("musicbox", "c' b a g f e d c", { tempo = 420 }), 0, 1)
        :reverse()
        :speed { 0, .6, 1.5, 2.6 }
        :add(engine(.9, { 0, 120, .9, 620 }, 40):high(400), 0, .3)
    end,
    volume = .6,
  },
  BigBell = {
    function()
      return strike("bell", 98, { hard = .5, ring = 1.5 })
        :add(strike("metal", 196, { hard = .3, ring = 2 }), 0, .3)
        :add(strike("bell", 392, { hard = .6, ring = .7 }), 0, .45)
        :room(3, .25)
    end,
    volume = .75,
  },
  StarBlink = {
    function() return chime("glass", 2093, { 0, 7 }, .05, { hard = .1, ring = 1.4 }):room(1.6, .3) end,
    files = 3,
    vary = 3,
    volume = .35,
  },
  LizardManJump = function()
    return sine({ 0, 110, .2, 330 }, .25):shape { 0, 0, .04, 1, .25, 0 }
      :add(whoosh(.5, { 0, 400, .5, 2000 }), .05, .7)
      :add(thump(120, 60, .15), 0, .6)
  end,
  DemonRoomTeleport = function()
    return whoosh(.8, { 0, 3200, .8, 140 }, { top = .3 }):add(thump(70, 34, .7), .35, .9):room(1.8, .3)
  end,
  DemonRoomLightningStoneClick = function()
    return strike("stone", 520, { hard = .9, ring = 3 }):add(sparks(.4), .03, .7)
  end,
  DemonRoomLightningStone = loop(function() return sparks(3.4, 18):add(drone(3.4, 73, 1), 0, .8):seamless(.5) end, .35),

  -- machines of another time
  beep = function() return sine(1320, .12):add(sine(2640, .12), 0, .2):shape { 0, 0, .005, 1, .11, 1, .12, 0 } end,
  dialing = function()
    local s = silence(.1)
    for i = 0, 6 do
      s:add(
        sine(({ 697, 770, 852, 941 })[i % 4 + 1], .09)
          :add(sine(({ 1209, 1336, 1477 })[i * 2 % 3 + 1], .09))
          :shape { 0, 0, .005, 1, .085, 1, .09, 0 },
        i * .14
      )
    end
    return s
  end,
  timeMachineBeep = function() return sine(990, .1):add(sine(1485, .1), .13):shape { 0, 0, .01, 1, .22, 1, .23, 0 } end,
  timeMachineDoorOpen = function()
    return noise(.7):high(2500):shape { 0, 0, .02, 1, .7, 0 }
      :add(engine(.9, { 0, 80, .9, 150 }, 14), .1, .7)
      :add(strike("metal", 300, { ring = .3 }), 1, .6)
  end,
  timeMachineDoorClose = function()
    return engine(.8, { 0, 150, .8, 80 }, 14)
      :add(strike("metal", 210, { hard = .6, ring = .5 }), .78)
      :add(noise(.5):high(2500):fade(.5), .85, .4)
  end,
  timeMachineFly = {
    function()
      return engine(3, { 0, 60, 3, 380 }, 20)
        :add(whoosh(3, { 0, 200, 2.7, 3800, 3, 900 }, { top = .85 }), 0, .8)
        :room(1.5, .15)
    end,
    volume = .6,
  },
  timeMachineNoise = function()
    return engine(1.4, 74, 9):add(crackle(1.4, 70, 1500, 6000), 0, .4):add(strike("metal", 260, { ring = .3 }), .6, .5)
  end,
  timeMachineRumble = loop(function()
    return engine(4, 46, 7)
      :add(noise(4):low(240):peak(), 0, .8)
      :add(scatter(4, 5, function() return strike("chain", chance(700, 1500)) end), 0, .2)
      :seamless(.57)
  end, .5),
  timeMachineElectric = { function() return sparks(.6, 40):shape { 0, 1, .6, 0 } end, files = 2 },
  timeMachineElectricLoop = loop(function() return sparks(3.2, 24):seamless(.4) end, .4),
  aiStart = function()
    return tones("vibraphone", "c g c' d'4", { tempo = 320 })
      :add(sine({ 0, 110, .6, 440 }, .6):shape { 0, 0, .3, 1, .6, 0 }, 0, .4)
  end,
  aiChangeFace = {
    function()
      return square({ 0, 300, .1, 900, .2, 450 }, .22):low(2400):shape { 0, 0, .01, 1, .22, 0 }
        :add(crackle(.15, 600, 2500, 8000), 0, .4)
    end,
    files = 3,
    vary = 3,
    volume = .35,
  },
  aiDance = {  -- two notes before the first beat of its minuet
    function()
      return tones("marimba", "d f a4", { tempo = 300, key = "Dm" })
        :add(tones("vibraphone", "D2 A4", { tempo = 300, key = "Dm" }), 0, .5)
    end,
    files = 1,
    vary = 0,
  },
  whiteNoise = function() return noise(1.6):band(3000, .4):shape { 0, 0, .01, 1, 1.5, 1, 1.6, 0 } end,
  VaccumAttack = {
    function() return whoosh(1.2, { 0, 4200, 1.2, 300 }, { top = .9, narrow = 2 }):add(boom(.5, 70), 1.1, .7) end,
    volume = .65,
  },
  VaccumAttackLoop = loop(function()
    return noise(3):band(1700, 2):peak():add(engine(3, 170, 30), 0, .6):seamless(.4)
  end),
  arrow = loop(function()  -- a rain of them
    return scatter(4, 15, function()
      return launch(.22, 5200, 2100):add(strike("wood", chance(350, 800), { hard = .9 }), .18, .8)
    end):seamless(.6)
  end, .55),
  IslandNightToSky = loop(function() return wind(7, 300, 1500, 1.6):add(shimmer(7, 587, 9), 0, .4):seamless(2) end),
  IslandNightSpace = loop(function()
    return drone(8, 49, 1):add(shimmer(8, 988, 7), 0, .5):room(2.5, .4):seamless(2.4)
  end),
})
