-- What a place sounds like when nobody speaks: loops of twenty seconds and more, whose ends flow into their starts.
-- Where music plays they lie ten decibels below it. Wind and waves cover a tune sooner than one thinks.
require "noises"

local function place(recipe, volume, more)
  local facts = { recipe, volume = volume }
  for key, value in pairs(more or {}) do facts[key] = value end
  return facts
end
local function wide(signal, seconds, share)
  local length = signal:seconds()
  return signal:room(seconds or 1.5, share or .12):cut(length)
end

local function seagulls(seconds, rate)
  return scatter(seconds, rate, function()
    local call = silence(.1)
    for i = 0, math.floor(chance(1, 4.9)) do
      local pitch = chance(950, 1150)
      call:add(
        throat(.32, {
          pitch = { 0, pitch, .08, pitch * 1.35, .32, pitch * .8 },
          vowels = "ia",
          size = .6,
          rough = .3,
          growl = 40,
          breath = .2,
        }),
        i * .37,
        1 - i * .12
      )
    end
    return call:pan(chance(-.8, .8))
  end)
end
local function drips(seconds, rate)
  return scatter(seconds, rate, function() return drop(chance(500, 1700)):room(2.2, .5):pan(chance(-.7, .7)) end)
end
local function leaves(seconds) return tremble(noise(seconds):band(4200, .5), .7, .8):peak() end
local function calls(seconds, rate, low, high)
  return scatter(seconds, rate, function() return birds(.8, 1.6, low, high):pan(chance(-.9, .9)) end)
end
local function people(seconds)  -- voices across a square, no word of them clear
  return scatter(seconds, 3.2, function()
    local low = chance(105, 230)
    return mutter(
      {
        low = low, high = low * 2,
        vowels = ({ "aeo", "oae", "iea" })[math.floor(chance(1, 3.99))],
        size = chance(.9, 1.15), breath = .2,
      },
      4
    ):low(1500):pan(chance(-.8, .8))
  end)
end
local function howl(seconds)
  return throat(seconds, {
    pitch = { 0, 210, seconds * .3, 390, seconds * .8, 370, seconds, 240 },
    vowels = "uou",
    size = 1.1,
    breath = .2,
  })
end
local function owl()
  return sine({ 0, 380, .3, 350 }, .3):shape { 0, 0, .08, 1, .3, 0 }
    :add(sine({ 0, 390, .7, 345 }, .7):shape { 0, 0, .1, 1, .7, 0 }, .55)
end

sounds({ bus = "Ambience", loop = true, fade = 2 }, {
  -- dungeon and caves
  dungeon1_1_Ambience = place(function()
    return wide(
      wind(24, 90, 420, 2.5):gain(.5)
        :add(drips(22, .7), 0, .5)
        :add(crackle(24, 40, 500, 2600), 0, .35)
        :add(scatter(22, .2, function()
          return strike("chain", chance(500, 900), { hard = .5, ring = 2 }):add(strike("chain", chance(600, 1100)), .12)
        end), 0, .3),
      2.2, .2
    ):seamless(2.5)
  end, .28),
  cellAmb = place(function()  -- no music plays in the first cell: wind at the bars, and a drop for the bowl
    return wind(26, 160, 560, 2):gain(.5)
      :add(scatter(23, .3, function()
        return drop(760):add(strike("metal", 1150, { hard = .1, ring = .3 }), .02, .25):room(1.6, .3)
      end), 0, .5)
      :seamless(2.5)
  end, .34),
  wetCave = place(
    function() return wide(wind(22, 70, 190, 2):gain(.5):add(drips(20, 1.7), 0, .9), 2.6, .25):seamless(2.5) end,
    .26
  ),
  sewerAmb = place(function()
    return wide(
      noise(22):band(520, .5):peak():gain(.3)
        :add(scatter(22, 14, function() return drop(chance(300, 900)) end), 0, .25)
        :add(drips(20, .9), 0, .7)
        :add(drone(22, 55, 1), 0, .15),
      2, .2
    ):seamless(2.5)
  end, .4),

  -- island and sea: they lie under music
  island1_1_Ambience = place(function()
    return waves(28, 6):gain(.6):add(calls(26, .7, 1800, 3400), 0, .3):add(leaves(28), 0, .15):seamless(3)
  end, .21),
  island1_1_Branch_waterfall = place(function()
    return noise(20):band(1100, .35):peak():gain(.6)
      :add(noise(20):low(300):peak(), 0, .4)
      :add(scatter(20, 30, drop), 0, .12)
      :add(calls(18, .35, 2000, 3600), 0, .12)
      :pan(.1)
      :seamless(2)
  end, .22),
  oceanAndSeagull = place(function() return waves(30, 5.5):add(seagulls(27, .22), 0, .28):seamless(3) end, .2),
  beachMorning = place(
    function() return waves(30, 7):add(seagulls(27, .12), 0, .2):add(wind(30, 200, 600), 0, .12):seamless(3) end,
    .21
  ),
  beachNight = place(
    function()
      return waves(30, 8):gain(.7)
        :add(crickets(30, 4300):pan(.5), 0, .07)
        :add(crickets(30, 3900):pan(-.6), 0, .05)
        :seamless(3)
    end,
    .15
  ),

  -- the city
  squareDayAmb = place(function()
    local s = wide(people(26), 1.4, .25):gain(.6)
    s:add(scatter(26, .5, function() return strike("box", chance(150, 260)):pan(chance(-.8, .8)) end), 0, .25)
      :add(calls(24, .4, 2300, 3700), 0, .2)
      :add(noise(26):band(700, .4):peak(), 0, .08)
    return s:seamless(3)
  end, .28),
  cityNightAmb = place(function()
    return crickets(26, 4100):pan(.4):gain(.12)
      :add(wind(26, 120, 340), 0, .3)
      :add(scatter(24, .07, function() return strike("bell", 294, { hard = .1 }):low(900):room(2.4, .5) end), 0, .12)
      :add(scatter(24, .1, function()
        return throat(.16, { pitch = { 0, 320, .16, 240 }, vowels = "ao", size = .9, rough = .5, growl = 40 }):low(1200)
          :room(1.8, .5)
      end), 0, .25)
      :seamless(3)
  end, .17),
  fountain = place(
    function() return noise(12):band(2300, .4):peak():gain(.5):add(scatter(12, 45, drop), 0, .25):seamless(1.5) end,
    .35,
    { fade = .6 }
  ),
  fountainWater = place(
    function()
      return noise(12):band(1500, .4):peak():gain(.4)
        :add(scatter(12, 60, function() return drop(chance(400, 1300)) end), 0, .3)
        :seamless(1.5)
    end,
    .24,
    { fade = .6 }
  ),

  -- roads and forests
  toWindmillAmb = place(function()
    local s = wind(28, 180, 620):gain(.4):add(calls(26, .8, 2200, 4200), 0, .3):add(leaves(28), 0, .2)
    -- the mill turns
    for t = 1, 24, 3.4 do
      s:add(
        strike("box", 105, { hard = .2 })
          :add(saw({ 0, 95, .5, 130, .8, 90 }, .8):band(600, 4):shape { 0, 0, .3, 1, .8, 0 }:peak(), .1, .4)
          :low(900),
        t, .2
      )
    end
    return s:seamless(3)
  end, .18),
  mushroomForestAmb = place(function()
    -- spores that pop
    return leaves(28):gain(.15):add(crickets(28, 2900), 0, .06):add(drips(26, .4), 0, .4):add(scatter(26, .5, function()
      return sine({ 0, chance(180, 420), .1, chance(500, 900) }, .12):shape { 0, 0, .02, 1, .12, 0 }:room(1.8, .4)
        :pan(chance(-.8, .8))
    end), 0, .35):add(drone(28, 73, 1), 0, .1):seamless(3)
  end, .3),
  mistForestAmb = place(function()
    return wind(28, 130, 420, 2.2):gain(.45)
      :add(scatter(25, .12, owl), 0, .18)
      :add(scatter(26, .3, function()
        return strike("wood", chance(180, 420), { hard = .3 }):room(2.4, .5):pan(chance(-.8, .8))
      end), 0, .25)
      :seamless(3)
  end, .26),
  castle2ForestNightAmb = place(
    function()
      return crickets(28, 3700):gain(.08)
        :add(wind(28, 110, 380), 0, .4)
        :add(scatter(24, .07, function() return howl(2.2):room(2.6, .6) end), 0, .16)
        :add(scatter(25, .12, owl), 0, .14)
        :seamless(3)
    end,
    .4
  ),

  -- heights, fire, weather
  flyingWindAmb = place(function()
    return wind(22, 320, 1500, 1.4)
      :add(wind(22, 150, 500), 0, .6)
      :add(scatter(21, .7, function() return flap(1.4):low(1200) end), 0, .25)
      :seamless(2.5)
  end, .24, { fade = 1 }),
  volcanoAmb = place(function()
    return tremble(noise(24):low(170), 5, .5):peak()
      :add(tremble(noise(24):band(430, .8), 5, .8):peak(), 0, .25)
      :add(crackling(24), 0, .4)
      :add(scatter(23, .8, function() return sine({ 0, 70, .3, 130 }, .35):shape { 0, 0, .1, 1, .35, 0 } end), 0, .5)
      :seamless(2.5)
  end, .28),
  controlRoomAmb = place(function()
    return engine(20, 55, 2):gain(.35)
      :add(noise(20):band(1800, .8):peak(), 0, .08)
      :add(scatter(19, .6, function()
        return sine(chance(700, 1900), .07):shape { 0, 0, .01, 1, .07, 0 }:pan(chance(-.8, .8))
      end), 0, .15)
      :seamless(2)
  end, .23),
  rainingCastleTower = place(function()
    return rain(24, 90)
      :add(wind(24, 140, 520, 2), 0, .35)
      :add(scatter(20, .06, function() return thunder(3):low(500) end), 0, .5)
      :seamless(3)
  end, .28),
  heavySnowingWithCampFire = place(
    function() return wind(24, 220, 800, 1.8):add(crackling(24), 0, .5):seamless(2.5) end,
    .45
  ),
  campFire = place(function() return crackling(14):seamless(1.5) end, .28, { fade = .8 }),
  fireLightLoop = place(function() return crackling(9):high(250):seamless(1) end, .25, { fade = .6 }),
  rain_medium = place(
    function() return rain(16, 160):seamless(2) end,
    .32,
    { fade = 1, parameters = { Volumn = { changes = "Volume", start = 1 } } }
  ),
  rain_light = place(
    function() return rain(16, 45):high(900):seamless(2) end,
    .35,
    { fade = 1, parameters = { Volumn = { changes = "Volume", start = 1 } } }
  ),
})

sounds({ bus = "Ambience", files = 3 }, {
  thunder = place(function() return thunder(3.2):low(2400):room(2, .2) end, .6),
})
