-- Moments of the later chapters that happen once. Haruko leaps with her four notes; he who should have leapt with her
-- has them a beat later.
require "noises"
require "score"

local leap, beat = { tempo = 120 }, .5
local function snow()
  return noise(.3):band(1500, .6):shape({ 0, 0, .04, 1, .3, 0 }):peak():add(thump(95, 50, .2), 0, .7)
end

sounds({ volume = .42 }, {
  -- the mountain, and a beach a long time later
  harukoLeaps = function()
    return tones("recorder", "A2 f6 e2 B8", leap):add(whoosh(1.4, { 0, 400, 1.4, 1500 }, { top = .4 }),
      beat, .18):room(3, .28)
  end,
  leapTooLate = function()
    return silence(beat):add(tones("cello", "A2 f6 e2", { tempo = 120, octave = -1 }), beat):cut(beat * 6):add(snow(),
      beat * 6, .8):room(2.4, .22)
  end,
  leapTogether = function()  -- two people, one splash
    return tones("recorder", "d2 b6 a2", leap)
      :add(tones("clarinet", "B2 g6 f2", { tempo = 120, key = "G" }), 0, .8)
      :add(splash(1.2, 1.2), beat * 5, .7)
      :room(1.8, .18)
  end,
  leapApart = function()  -- the water doesn't notice her
    return tones("recorder", "d2 b6 a2", leap):add(tones("clarinet", "B2 g6 f2", { tempo = 120, key = "G" }),
      beat, .8):add(splash(1, 1.1), beat * 6, .7):room(1.8, .18)
  end,
  pocketBell = { function()
    return strike("bell", 1568, { hard = .6, ring = .3 })
      :add(strike("bell", 1568, { hard = .6, ring = .4 }), .2, .8)
      :low(2600)
  end, volume = .3 },

  -- wire on a branch, to one side and to the other
  hangerSwings = { function()
    return strike("metal", 1480, { hard = .15, ring = .5 })
      :add(strike("metal", 1245, { hard = .12, ring = .6 }), 1.05, .8)
      :room(2.4, .4)
  end, volume = .22 },

  -- the name on both sides of the paper: the moon's tune, and the same from behind
  nameThroughPaper = function()
    return paper(.5, .9):gain(.5)
      :add(tones("celesta", "B2 e2 g2 f6", { key = "G", tempo = 150 }), .4)
      :add(tones("musicbox", "f2 g2 e2 B6", { key = "G", tempo = 150 }), .4, .7)
      :room(2.6, .3)
  end,

  -- next door to the murder rooms somebody is served
  demonEats = { function()
    return thump(64, 30, .8):add(strike("box", 140, { hard = .2 }), .03, .5):low(420):room(1.8, .4)
  end, volume = .55 },

  -- the last night of the last age
  moonAtTheWindow = { function()
    return drone(4.4, 49, { 0, 0, 3.6, 1, 4.4, 0 })
      :add(strike("bell", 98, { hard = .5 }):cut(3.6):reverse(), 0, .8)
      :add(strike("bell", 196, { hard = .6 }):cut(3.6):reverse(), 0, .5)
      :add(strike("bell", 392, { hard = .7 }):cut(3.6):reverse(), 0, .6)
      :room(2.6, .3)
  end, volume = .5 },
  islandCracks = { function()  -- like a plate
    return strike("stone", 190, { hard = 1, ring = 6 })
      :add(strike("glass", 340, { hard = 1, ring = 1.4 }), .01, .9)
      :add(scatter(1.6, { 0, 70, 1.6, 8 }, function()
        return strike("glass", chance(500, 2400), { hard = 1, ring = .3 })
          :add(strike("stone", chance(160, 500)), 0, .7)
          :pan(chance(-.8, .8))
      end), .08, .7)
      :add(boom(1.9, 40), .25, .8)
      :room(1.8, .18)
  end, volume = .7 },

  -- fire, stars, glass
  greenFire = { function()  -- it burns backwards at first
    local fire = crackling(2.6, { 0, 0, .1, 1, 1.4, .6, 2.6, 0 })
    return crackling(.6, { 0, 1, .6, 0 }):reverse()
      :add(boom(.7, 75), .5, .5)
      :add(fire, .55, .9)
      :add(throat(2.4, { pitch = { 0, 294, 2.4, 440 }, vowels = "uo", breath = 1.2 }), .6, .45)
      :room(1.8, .22)
  end, volume = .5 },
  rosebethRises = { function()  -- more wings than one person has
    return scatter(1.3, { 0, 26, 1.3, 5 }, function() return flap(chance(.3, .9)):pan(chance(-.8, .8)) end)
      :add(shimmer(2.6, 880, 16), 0, .5)
      :add(tones("celesta", "e2 g2 b2 e3", { key = "G", tempo = 220 }), .25, .5)
      :room(2.4, .3)
  end, volume = .5 },
  starsInTheVase = function()
    return noise(3):band(190, 7):shape({ 0, 0, 1, 1, 3, 0 }):peak():gain(.4)
      :add(shimmer(2.8, 880, 18), .1, .6)
      :add(scatter(2, 7, function() return strike("glass", chance(1500, 3200), { hard = .2, ring = .8 }) end), .3, .35)
      :room(2.4, .35)
  end,
  bottleRolls = function()  -- across a desk, over the edge, into a pocket
    local s, t = silence(.1), 0
    for i = 1, 13 do
      s:add(
        strike("glass", 830 + i % 3 * 46, { hard = .5, ring = .12 }):add(strike("box", 210, { hard = .3 }), 0, .35),
        t, .5 + i * .03
      )
      t = t + .15 - i * .006
    end
    return s:add(paper(.2, .4), t + .26, .6):add(thump(130, 80, .1),
      t + .28, .7):add(strike("glass", 900, { ring = .1 }), t + .29, .25)
  end,
  bottleAtSea = function()  -- the cork, the air, and very far below the sea
    return tremble(saw({ 0, 420, .25, 760 }, .25), 60, .8):band(1600, 3):peak():gain(.5)
      :add(strike("box", 520, { hard = .4 }), .25, .6)
      :add(whoosh(2.2, { 0, 1900, 2.2, 260 }, { top = .15, narrow = 2 }), .6, .5)
      :add(splash(.6, .8):low(1800):room(1.6, .5), 2.9, .25)
  end,
  bottleKnocks = function()  -- at a boat, and only wants to be let in
    local s = silence(.1)
    for i = 0, 2 do
      s:add(strike("glass", 640, { hard = .4, ring = .25 }):add(strike("box", 190, { hard = .4 }), 0, .9),
        i * .62 + chance(0, .05), 1 - i * .12)
      s:add(drop(chance(500, 900)), i * .62 + .2, .35)
    end
    return s
  end,

  tinyWhistle = { function()  -- a constable of the height of a thimble
    local function pip(seconds)
      return tremble(sine({ 0, 3300, .03, 3900, seconds, 3700 }, seconds), 34, .7):shape { 0, 0, .02, 1,
        seconds - .04, 1, seconds, 0 }
    end
    return pip(.16):add(pip(.5), .22):room(1.4, .25)
  end, volume = .3 },

  ribsCounted = function()  -- a stick along a fence that has a gap behind its fourth board; then once more, coldly
    local s, t = silence(.1), 0
    for round = 1, 2 do
      for i = 1, 24 do
        if i ~= 5 then s:add(strike("wood", 420 + i * 17, { hard = .9, ring = .25 }), t, .8) end
        t = t + (round == 1 and .055 or .1)
      end
      t = t + .45
    end
    return s:room(1.6, .2)
  end,
  crossbow = { function()  -- a string, a flight, and a pillow
    return strike("wood", 230, { hard = .8, ring = .3 }):add(launch(.2, 4600, 1900), .03, .6):add(thump(120, 70, .16),
      .22, .8)
      :add(flap(.3), .24, .2):room(.8, .15)
  end, volume = .55 },
  aelredCoughs = function()  -- three times, and after each he waits whether that was all
    local function cough(loud)
      return noise(.2):band(760, .8):shape({ 0, 0, .015, 1, .07, .5, .2, 0 }):add(thump(170, 95, .12), 0, .7):gain(loud)
    end
    return cough(.8)
      :add(cough(.7), .7)
      :add(cough(1), 1.4)
      :add(noise(.5):band(1900, .5):shape({ 0, 0, .2, .12, .5, 0 }), 1.7)
      :room(1, .14)
  end,
  masksFall = function()  -- four of them, and none comes off easily
    local s = silence(.1)
    for i, t in ipairs { 0, .5, .85, 1.5 } do
      s:add(squelch(.25), t, .6):add(tear(.2, 800 + i * 120),
        t + .08, .5):add(strike("wood", 300 + i * 45, { hard = .8, ring = 1.3 }), t + .45, .9)
        :add(strike("wood", 340 + i * 45, { hard = .6 }), t + .56, .4)
    end
    return s:room(1.2, .15)
  end,
  airshipStarts = { function()  -- it coughs twice, out of politeness
    return engine(.32, 66, 12)
      :add(engine(.4, 70, 12), .7, .9)
      :add(engine(3.6, { 0, 52, 2.6, 124, 3.6, 118 }, 11):shape({ 0, 0, .3, 1, 2.8, 1, 3.6, 0 }), 1.5)
      :add(whoosh(3, { 0, 180, 3, 900 }, { top = .8 }), 1.9, .5)
      :add(strike("metal", 420, { ring = .2 }), 1.48, .4)
  end, volume = .55 },
})
