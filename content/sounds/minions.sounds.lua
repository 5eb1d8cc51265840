-- What lives in the dark between the scenes. Each kind has one voice, from which its screams and its end are made.
require "noises"

local voices = {
  -- thin and wet
  newEyemonster = { low = 340, high = 860, vowels = "ieu", size = .8, rough = .45, growl = 33, breath = .2 },
  -- a saw in a sack
  Caterpillar = { low = 150, high = 420, vowels = "rer", size = 1.05, rough = .85, growl = 62, breath = .35 },
  -- an owl in a jug
  mushroom = { low = 190, high = 330, vowels = "uou", size = 1.1, rough = .15, growl = 12, breath = .5 },
  -- a chimney
  ghostLamp = { low = 130, high = 390, vowels = "oau", size = 1.3, rough = .3, growl = 18, breath = .8 },
  -- an axle without grease
  ghostwheel = { low = 210, high = 640, vowels = "ear", size = 1, rough = .6, growl = 27, breath = .3 },
  -- a child who cheats
  ghostCandy = { low = 480, high = 1100, vowels = "iea", size = .65, rough = .2, growl = 9, breath = .25 },
  -- behind a wall
  ghostFaceless = { low = 95, high = 210, vowels = "uuo", size = 1.5, rough = .4, growl = 14, breath = 1.2 },
  -- scissors
  spider = { low = 700, high = 1900, vowels = "ii", size = .7, rough = 1, growl = 88, breath = .5 },
  crazyMouse = { low = 900, high = 2300, vowels = "ie", size = .5, rough = .5, growl = 41, breath = .1 },
}
for name, voice in pairs(voices) do
  sound(name .. "Scream", { volume = .5, files = 3 }, function() return scream(voice, chance(.5, .75)) end)
  sound(name .. "Dead", { volume = .55, files = 2 }, function() return dying(voice) end)
end

local talkers = { ghostLamp = voices.ghostLamp, ghostCandy = voices.ghostCandy, ghostFaceless = voices.ghostFaceless,
  ghostThreeEyes = { low = 260, high = 420, vowels = "aeo", size = .95, rough = .2, growl = 21, breath = .7 },
  ghostOldMan = { low = 105, high = 160, vowels = "oera", size = 1.15, rough = .75, growl = 24, breath = .5 } }
for name, voice in pairs(talkers) do
  sound(name .. "Conversation", { volume = .4, files = 3 }, function() return mutter(voice, 6):room(1.2, .25) end)
end

local function acid(seconds)
  return crackle(seconds, { 0, 700, seconds, 60 }, 2500, 9000)
    :add(noise(seconds):high(4000):fade(seconds), 0, .3)
    :peak()
end

sounds({ volume = .55, files = 2, vary = 1 }, {
  bodySplat = { function() return burst(1.2):add(squelch(.3), .05, .6) end, volume = .65 },
  bodySplatMinion = function() return burst(.6) end,
  eyemonsterDie = function()
    return strike("skin", 310, { hard = .4 }):add(squelch(.25), .01, .9):add(drop(520), .12, .6):add(chips(.4), .05, .4)
  end,

  newEyemonsterCast = function()
    return sine(
      { 0, 300, .5, 1200, .62, 500 }, .62
    ):times(sine({ 0, 31, .6, 70 }, .62)):shape { 0, 0, .5, 1, .62, 0 }:add(launch(.35, 700, 3200), .45, .8)
  end,
  newEyeMonsterHealing = function()
    return chime("glass", 520, { 0, 3, 7, 10, 12 }, .09, { hard = .15, ring = 1.3 })
      :add(scream(voices.newEyemonster, .7):low(1200), 0, .2)
      :room(1, .2)
  end,

  CaterpillarSpit = function() return squelch(.18):add(launch(.4, 2600, 700), .1, .8):add(splash(.3, .8), .36, .5) end,
  CaterpillarBite = function() return bite(1) end,
  CaterpillarSandDamage = function()
    return cut(.5):add(noise(.35):band({ 0, 1900, .35, 900 }, .7):fade(.35), .03, .7):add(acid(.3), .05, .3)
  end,

  mushroomBuff = function()
    return noise(.8):low({ 0, 3200, .8, 500 }):shape { 0, 0, .03, 1, .8, 0 }:peak()
      :add(chips(.8), .05, .3)
      :add(scream(voices.mushroom, .5), 0, .4)
  end,
  mushroomJump = function()
    return sine({ 0, 120, .14, 310 }, .2):shape { 0, 0, .02, 1, .2, 0 }:drive(2.5)
      :add(strike("skin", 240), 0, .7)
      :add(noise(.12):band(900, .7):fade(.1):peak(), 0, .5)
  end,

  ghostLampBeforeFireAttck = function()
    return noise(.9):band({ 0, 300, .9, 1500 }, 1.4):shape { 0, 0, .85, 1, .9, 0 }:peak()
      :add(throat(.9, { pitch = { 0, 90, .9, 220 }, vowels = "uo", breath = 1.5, size = 1.4 }), 0, .6)
  end,
  ghostLampBite = function() return bite(1.4):add(strike("glass", 900, { ring = .4 }), .02, .35) end,
  ghostLampGetAttacked = function()
    return strike("glass", 620, { hard = .7 }):add(scream(voices.ghostLamp, .45), .01, .6)
  end,

  ghostwheelAttack = function()
    return launch(.45, 500, 1900)
      :add(strike("wood", 260, { hard = .8 }), .38)
      :add(strike("metal", 700, { ring = .3 }), .39, .5)
  end,
  ghostwheelFire = function()
    return boom(.5, 75):add(crackling(.9, { 0, 1, .9, 0 }), .05, .8):add(launch(.4, 2400, 700), 0, .5)
  end,
  ghostwheelJump = function()
    return strike("wood", 190)
      :add(engine(.35, { 0, 130, .35, 290 }, 26), .02, .35)
      :add(whoosh(.35, { 0, 500, .35, 1800 }), .02, .6)
  end,
  ghostCandyAttack = function()
    return whoosh(.2, { 0, 1500, .2, 4200 })
      :add(strike("stone", 900, { hard = .9 }), .15, .8)
      :add(mutter(voices.ghostCandy, 2), .05, .3)
  end,
  ghostFacelessAttack = function()
    return whoosh(.28, { 0, 300, .28, 1300 }):add(thump(130, 45, .25), .2, 1):add(noise(.1):low(1500):fade(.1), .2, .6)
  end,

  spiderAttack = function() return bite(.7):add(cut(.25), .05, .6):add(strike("wood", 1300, { ring = .2 }), .1, .4) end,
  spiderWebJet = function() return launch(.5, 5200, 1800):add(tear(.3, 2200), .05, .4):add(squelch(.1), .4, .5) end,
  crazyMouseAttack = function() return bite(.6):add(scream(voices.crazyMouse, .2), 0, .4) end,
  crazyMouseGrowThorn = function()
    return scatter(.5, { 0, 20, .5, 60 }, function()
      return strike("wood", chance(900, 2200), { hard = .9, ring = .4 })
    end)
      :add(tear(.5, 1000), 0, .3)
  end,
  crazyMouseThorn = function() return launch(.2, 4200, 2000):add(strike("wood", 720, { hard = .9 }), .14, .9) end,

  DesertDemonAttack = { function() return whoosh(.3, { 0, 400, .3, 2400 }):add(cut(1, .4), .22, 1) end, volume = .7 },
  DesertDemonLaugh = { function()
    local s, voice = silence(.1), {
      low = 88, high = 150, vowels = "ao", size = 1.5, rough = .5, growl = 29, breath = .5,
    }
    for i = 0, 6 do
      s:add(
        throat(.17, {
          pitch = { 0, 150 - i * 7, .17, 105 - i * 5 },
          vowels = "a",
          size = 1.45,
          rough = .5,
          growl = 29,
          breath = .6,
        }),
        i * .19,
        1 - i * .08
      )
    end
    return s:room(1.8, .3)
  end, volume = .6 },
  DesertSandWormFadeIn = {
    function()
      return thump(70, 30, 1.6)
        :add(
          tremble(noise(2.2):low({ 0, 200, 1.4, 1500, 2.2, 400 }), 16, .7):shape { 0, 0, 1.4, 1, 2.2, 0 }:peak(),
          0, 1
        )
        :add(crackle(1, 500, 900, 3500), 1.2, .5)
    end,
    volume = .75,
    files = 1,
  },
  SandWormRoar = {
    function()
      return roar({ low = 45, high = 130, vowels = "oar", size = 2, rough = .9, growl = 26, breath = .7 }, 1.9)
        :room(1.6, .2)
    end,
    volume = .85,
    files = 1,
  },
  DesertSteamSound = {
    function() return noise(1.8):high(2500):shape { 0, 0, .04, 1, .9, .6, 1.8, 0 } end,
    volume = .4,
    files = 1,
  },
})

sounds({ volume = .5, loop = true, fade = .3 }, {
  ghostLampFireAttck = function()
    return crackling(3.4):add(noise(3.4):band(800, .6):peak(), 0, .7):drive(1.4):seamless(.5)
  end,
  DesertDemonRun = function()
    local s = silence(1.6)
    for i = 0, 3 do
      s:add(
        thump(110, 45, .2):add(noise(.16):band(1400, .6):fade(.16), .01, .6),
        i * .4 + (i % 2) * -.09 + .1,
        i % 2 == 0 and 1 or .8
      )
    end
    return s:wrap(1.6)
  end,
})
