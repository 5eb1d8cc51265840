-- People who make a noise of their own, and the guide of the mist forest: a brass bird that speaks like a music box
-- with a cold.
require "noises"
require "score"

local bird = { low = 620, high = 1300, vowels = "ie", size = .55, rough = .25, growl = 70 }

sounds({ volume = .45 }, {
  NavigatorNormal = {
    function()
      return tones("musicbox", "g' e' a'", { tempo = 420 }):gain(.6)
        :add(mutter(bird, 3), .05, .5)
        :add(strike("metal", 2100, { ring = .05 }), 0, .2)
    end,
    files = 2,
  },
  NavigatorAngry = {
    function()
      return mutter({ low = 820, high = 1500, vowels = "ea", size = .5, rough = .8, growl = 45 }, 6)
        :add(strike("metal", 1500, { ring = .1 }), 0, .4)
        :drive(2)
    end,
    files = 2,
  },
  NavigatorNoise = { function()
    return engine(.7, 190, 16):high(600):peak():add(noise(.7):band({ 0, 1200, .7, 4200 }, 3):peak(), 0, .4)
  end },
  NavigatorClick = function()
    return strike("metal", 2600, { ring = .05, hard = .9 }):add(strike("wood", 1250), .03, .6)
  end,
  NavigatorFly = function()
    local s = silence(.1)
    for i = 0, 6 do s:add(flap(.45), i * .09, 1 - i * .11) end
    return s:add(engine(.8, 240, 22):high(900), 0, .12)
  end,
  NavigatorBroken = { function()  -- the spring runs down
    return tones("musicbox", "g' e' c' a g e c", { tempo = 330 }):speed { 0, 1, 1.8, .35 }
      :add(crackle(.5, 120, 1500, 6000), .2, .3)
      :add(strike("metal", 420, { ring = .7 }), 1.2, .6)
      :cut(3.4)
      :shape { 2, 1, 3.4, 0 }
  end, volume = .55 },

  smallCaterpillarJump = {
    function() return sine({ 0, 240, .09, 760 }, .13):shape { 0, 0, .01, 1, .13, 0 }:add(paper(.1), .02, .3) end,
    files = 2,
    vary = 2,
  },
  smallCaterpillarType = function()
    local s = silence(.1)
    for i = 0, 7 do
      s:add(strike("wood", chance(900, 1500), { hard = .8, ring = .2 }), i * .085 + chance(0, .03), chance(.5, 1))
    end
    return s:add(strike("bell", 2100, { ring = .25 }), .78, .4)
  end,
  monitorNPC_GunShot = { function() return shot(1.2) end, volume = .7 },
  monitorNPC_GunShotBackGround = { function()
    local s = silence(.1)
    for i = 0, 4 do s:add(shot(1), i * .13 + chance(0, .03), chance(.6, 1)) end
    return s:low(1800):room(1.6, .35, .3)
  end },
  lionmanAttack = {
    function()
      return roar({ low = 90, high = 190, vowels = "oa", size = 1.35, rough = .7, growl = 38, breath = .3 }, .7)
        :add(cut(.5, .2), .3, .8)
    end,
    volume = .7,
  },
  meeliaCastFire = {
    function()
      return launch(.5, 400, 2600):reverse():add(boom(.6, 70), .38, .7):add(crackling(1.1, { 0, 1, 1.1, 0 }), .4, .8)
    end,
    volume = .65,
  },
})
