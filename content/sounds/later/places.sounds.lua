-- What the places of the later chapters sound like when nobody speaks: the mist, the sand, the castle, the red moon.
require "noises"
require "score"

local function far(signal, seconds, share)
  local length = signal:seconds()
  return signal:room(seconds or 2, share or .4):cut(length)
end
local function drips(seconds, rate, low, high)
  return scatter(seconds, rate, function()
    return drop(chance(low or 500, high or 1600)):room(2, .5):pan(chance(-.7, .7))
  end)
end
local function creak(seconds, from, to)  -- wood or rope that carries something
  return tremble(saw({ 0, from, seconds * .6, to, seconds, from }, seconds), 34, .9):band({ 0, 500, seconds, 900 }, 2.5)
    :shape({ 0, 0, seconds * .4, 1, seconds, 0 }):peak()
end
local function creaks(seconds, rate, low, high)
  return scatter(seconds, rate, function()
    local from = chance(low, high)
    return creak(chance(.5, 1.2), from, from * chance(1.2, 1.7)):room(1.6, .3):pan(chance(-.7, .7))
  end)
end
-- Again and again; a loop lasts 24 seconds, so `every` divides them.
local function ticks(seconds, every, make, first)
  local s, i = silence(seconds), 0
  for t = first or .2, seconds - .3, every do i = i + 1; s:add(make(i), t) end
  return s
end
local function clock(frequency)
  return function(i) return strike("wood", frequency * (i % 2 == 0 and 1 or .82), { hard = .7, ring = .25 }) end
end
local function hum(seconds, pitch) return drone(seconds, pitch, 1) end
local function murmur(seconds, rate)
  return scatter(seconds, rate, function()
    local low = chance(110, 220)
    return mutter({ low = low, high = low * 2, vowels = "aeo", size = chance(.9, 1.15), breath = .3 }, 4):low(1100)
      :room(1.4, .4)
      :pan(chance(-.8, .8))
  end)
end
local function howl()
  return throat(2.1, { pitch = { 0, 210, .6, 380, 1.7, 360, 2.1, 240 }, vowels = "uou", size = 1.1,
    breath = .2 }):low(900):room(2.6, .6)
end

-- name = { volume, recipe }
local airs = {
  -- the mist forest, ever higher
  mistDeepAmb = { 0.27, function(s)
    return wind(s, 110, 360, 2.2):gain(.4)
      :add(creaks(s - 3, .3, 60, 110), 0, .4)
      :add(drips(s - 2, .6), 0, .35)
      :add(crickets(s, 2500), 0, .04)
  end },
  mistHighAmb = { 0.2, function(s)
    return wind(s, 260, 900, 1.6):gain(.5):add(creaks(s - 3, .2, 90, 150), 0, .3)
      :add(tremble(sine(392, s):add(sine(589, s), 0, .6), .5, 1), 0, .04)  -- silk across the wind
      :add(scatter(s - 3, .12, function() return flap(1.6):low(900):room(2, .5) end), 0, .3)
  end },
  treeTownAmb = { 0.35, function(s)  -- two ropes, bamboo, and neighbours above one's head
    return tremble(noise(s):band(4200, .5), .7, .8):peak():gain(.14):add(wind(s, 150, 460), 0, .25)
      :add(ticks(s, 3, function(i)
        return creak(1.1, i % 2 == 0 and 120 or 96, i % 2 == 0 and 165 or 140):pan(i % 2 == 0 and -.6 or .6)
      end), 0, .28)
      :add(scatter(s - 2, .8, function()
        return strike("wood", ({ 523, 587, 698, 784, 880 })[math.floor(chance(1, 5.99))],
          { hard = .3, ring = 2 }):room(1.8, .4):pan(chance(-.8, .8))
      end), 0, .28):add(murmur(s - 3, .25), 0, .22)
  end },
  treeHouseAmb = { 0.39, function(s)
    return wind(s, 80, 240):gain(.35):add(ticks(s, 1.5, clock(640)), 0, .16):add(creaks(s - 3, .2, 70, 120), 0, .3)
      :add(scatter(s, 5, function() return drop(chance(220, 520)) end), 0, .1):add(crackling(s), 0, .12)
  end },
  treeHeartAmb = { 0.46, function(s)  -- it beats, and leaves out a beat now and then
    return hum(s, 73):gain(.12):add(ticks(s, 1.6, function(i)
      return thump(82, 44, .4):add(thump(74, 40, .34), .3, i % 5 == 0 and 0 or .7)
    end), 0, .6):add(creaks(s - 3, .3, 48, 80), 0, .5):add(drips(s - 2, .7, 300, 900), 0, .3)
  end },

  -- the desert that the heart dreams of
  desertAmb = { 0.35, function(s)
    return tremble(noise(s):band(5200, .8), .6, .9):peak():gain(.22):add(wind(s, 160, 520, 1.2), 0, .5)
      :add(tremble(hum(s, 98), .3, 1), 0, .1)  -- the dunes sing
      :add(scatter(s - 3, .08, function()
        return strike("metal", chance(690, 780), { hard = .4, ring = .4 }):low(2600):room(1.5, .5)
      end), 0, .12)
  end },
  desertNightAmb = { 0.39, function(s)
    return wind(s, 90, 320, 1.5):gain(.5):add(crickets(s, 3300):pan(.5), 0, .05)
      :add(scatter(s - 3, .3, function()
        return strike("glass", ({ 1568, 1760, 2093, 2637 })[math.floor(chance(1, 4.99))],
          { hard = .1, ring = 1.6 }):room(2.4, .5):pan(chance(-.8, .8))
      end), 0, .1)
  end },

  -- the castle
  castleHallAmb = { 0.33, function(s)
    return far(
      wind(s, 280, 620, 4):gain(.12)
        :add(noise(s):band(240, .6):peak(), 0, .16)
        :add(scatter(s - 2, .5, function()
          -- somebody lays a table
          return strike("metal", chance(1700, 3000), { hard = .6, ring = .08 }):pan(chance(-.8, .8))
        end), 0, .2)
        :add(scatter(s - 2, .12, function() return thump(95, 55, .14) end), 0, .35),
      2.6, .5
    )
      :add(crackling(s), 0, .22)
  end },
  castleKitchenAmb = { 0.27, function(s)
    return crackling(s):gain(.4):add(scatter(s, 15, function() return drop(chance(170, 430)) end), 0, .3)
      :add(scatter(s - 3, .2, function()
        local chop = silence(.1)
        for i = 0, 5 do chop:add(strike("box", chance(390, 440), { hard = .8 }), i * .17, chance(.6, 1)) end
        return chop:pan(.3)
      end), 0, .3):add(scatter(s - 2, .25, function() return strike("metal", chance(700, 1200), { ring = .15 }) end),
        0, .15)
  end },
  castleLabAmb = { 0.28, function(s)
    return hum(s, 110):gain(.1)
      :add(scatter(s, 7, function() return drop(chance(300, 950)) end), 0, .35)
      :add(noise(s):band(3000, .8):peak(), 0, .05)
      :add(scatter(s - 2, .5, function()
        return strike("glass", chance(1200, 2400), { hard = .5, ring = .25 }):pan(chance(-.7, .7))
      end), 0, .18)
      :add(wind(s, 90, 220), 0, .2)
  end },
  castleNightAmb = { 0.25, function(s)  -- before the walls: banners, and crows that can't sleep
    return wind(s, 130, 440):gain(.45):add(scatter(s - 2, .7,
      function() return flap(1.5):low(1100):pan(chance(-.6, .6)) end), 0, .25)
      :add(scatter(s - 3, .12, function()
        return throat(.3, { pitch = { 0, chance(430, 540), .1, 600, .3, 410 }, vowels = "ae", size = .75, rough = .9,
          growl = 74, breath = .5 }):low(2200):room(2, .6):pan(chance(-.8, .8))
      end), 0, .14)
  end },
  castleTowerAmb = { 0.33, function(s)  -- the storm from inside, and the great clock's shaft
    return rain(s, 60):low(1100):peak():gain(.35):add(far(wind(s, 180, 430, 4), 3, .5), 0, .3)
      :add(far(ticks(s, 2, function(i)
        return strike("metal", i % 2 == 0 and 300 or 255, { hard = .5, ring = .12 })
      end), 2.6, .5), 0, .22)
      :add(scatter(s - 5, .07, function() return thunder(3):low(420) end), 0, .5)
  end },
  gateAmb = { 0.35, function(s)
    return hum(s, 73):gain(.3):add(throat(s, { pitch = 147, vowels = "uoau", breath = .7, size = 1.5, shape = 1 }), 0,
      .3)
      :add(shimmer(s, 587, 6), 0, .18):add(wind(s, 200, 700, 3), 0, .2)
  end },

  -- machines
  labAmb = { 0.38, function(s)  -- no two of his clocks agree
    return engine(s, 82, 1.6):gain(.12)
      :add(ticks(s, 1, clock(1300)):pan(-.5), 0, .12)
      :add(ticks(s, 24 / 22, clock(1750), .5):pan(.6), 0, .09)
      :add(
        scatter(s, 1.6, function() return strike("metal", chance(1500, 2600), { ring = .04 }):pan(chance(-.7, .7)) end),
        0, .1
      )
      :add(ticks(s, 8, function() return noise(1.6):high(2600):shape({ 0, 0, .1, 1, 1.6, 0 }):peak() end, 2), 0, .1)
      :add(scatter(s, 3, function() return drop(chance(260, 700)) end), 0, .12)
  end },
  airshipAmb = { 0.36, function(s)
    return engine(s, 73, 6):gain(.3):add(wind(s, 240, 850, 1.4), 0, .45):add(creaks(s - 3, .4, 90, 160), 0, .25)
      :add(scatter(s - 2, .4, function() return flap(1.3):low(1000) end), 0, .2)
  end },

  -- the house that repeats itself
  shrineAmb = { 0.46, function(s)  -- a bamboo pipe fills, tips, and knocks on its stone
    return tremble(noise(s):band(4000, .5), .6, .8):peak():gain(.1):add(scatter(s, 16,
      function() return drop(chance(500, 1400)) end), 0, .12)
      :add(ticks(s, 8, function()
        return strike("wood", 340, { hard = .8, ring = 1.6 }):add(strike("stone", 620, { ring = 2 }), 0, .4):room(2,
          .35)
      end, 3), 0, .5)
      :add(scatter(s - 3, .16, function()
        return strike("glass", chance(2300, 2420), { hard = .3, ring = 2 }):pan(.5)
      end), 0, .12)
      :add(ticks(s, 12, function() return tremble(sine(3950, 4), 40, 1):shape({ 0, 0, 1.6, 1, 4, 0 }):pan(-.6) end, 5),
        0, .05)
  end },
  emptyHouseAmb = { 0.54, function(s)  -- one corridor further somebody walks at one's own pace
    local function steps()
      return ticks(4.5, .82, function() return thump(120, 80, .12):add(creak(.3, 160, 210), .04, .3) end)
    end
    return tremble(noise(s):band(650, 1), 7, .9):peak():gain(.09):add(hum(s, 61), 0, .1)
      :add(far(ticks(s, 12, steps, 2):low(700), 2, .5), 0, .5):add(scatter(s - 2, .3,
        function() return paper(.5, .6):low(2600) end), 0, .14)
  end },

  -- somebody behind seven doors, who knows only the beginning of the tune of home
  humBehindTheGate = { 0.3, function(s)
    local tune = tones("voice", "A2 f4 e2 B6 A2 B2 g4 f2 e6 d2 c2 a4 g2 f3 e d2 B2", { tempo = 66, octave = -1 })
    return far(silence(s):add(tune, 1.5):low(620), 2.6, .6):add(hum(s, 110), 0, .05)
  end },

  -- the last night of the last age
  bloodMoonAmb = { 0.36, function(s)
    return hum(s, 55):gain(.14):add(tremble(sine(220, s):add(sine(221.3, s)), .4, .6), 0, .05):add(wind(s, 100, 330),
      0, .4)
      :add(scatter(s - 3, .2, function()
        return strike("box", chance(110, 170), { hard = .6 }):room(2, .5):pan(chance(-.8, .8))
      end), 0, .17)
      :add(scatter(s - 5, .06, howl), 0, .16)
      -- it rings before it is struck
      :add(ticks(s, 12, function() return strike("bell", 147, { hard = .2, ring = .9 }):cut(3):reverse() end, 4), 0,
        .16)
  end },
  bloodMoonIndoorAmb = { 0.37, function(s)  -- the clock comes as far as seven
    return hum(s, 55):low(300):peak():gain(.2)
      :add(wind(s, 70, 180), 0, .3)
      :add(ticks(s, 1, function(i) return i % 12 < 7 and clock(700)(i) or silence(.1) end), 0, .2)
      :add(creaks(s - 3, .15, 60, 90), 0, .3)
  end },
  bloodMoonSeaAmb = { 0.22, function(s)  -- the waves go back to where they came from
    return waves(s, 7):reverse():add(hum(s, 55), 0, .1):add(wind(s, 110, 300), 0, .15)
  end },
}

local recipes = {}
for name, air in pairs(airs) do
  recipes[name] = { function() return air[2](27):cut(27):seamless(3) end, volume = air[1] }
end
sounds({ bus = "Ambience", loop = true, fade = 2 }, recipes)
