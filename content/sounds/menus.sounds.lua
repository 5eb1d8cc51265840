-- The book, the bag and the buttons: everything is paper, card, wood and brass.
require "noises"
require "score"

local function tick(frequency, hard) return strike("wood", frequency, { hard = hard or .5, ring = .35 }) end
local function card(seconds) return paper(seconds or .09, 1.2, { 0, 0, .008, 1, seconds or .09, 0 }) end
local function page() return paper(.34, 1, { 0, .4, .09, .7, .16, .35, .24, 1, .34, 0 }) end

sounds({ volume = .35 }, {
  MenuClick = { function() return tick(920):add(card(), .004, .5) end, files = 3 },
  MenuClick2 = { function() return tick(700):add(card(.06), .004, .4) end, files = 3 },
  MenuExitButton = function() return tick(620):add(tick(440), .07, .8):add(card(.14), .02, .4) end,
  SuccessMoveButton = { function() return tick(760, .4):add(paper(.12, .8), .01, .6) end, volume = .25 },
  clickItem = { function() return card(.07):add(tick(1150, .3), 0, .5) end, files = 3 },
  dialogueContinue = {
    function() return paper(.11, 1.3, { 0, 0, .02, 1, .11, 0 }):add(tick(1300, .2), .012, .25) end,
    volume = .22,
    files = 5,
  },
  menuIndex = { function() return paper(.15, 1.1) end, volume = .3, files = 3 },
  menuTab = { page, volume = .45, files = 3 },
  bagOpen = {
    function()
      return strike("metal", 1900, { ring = .06 }):gain(.4):add(page(), .05):add(thump(120, 80, .12), .06, .4)
    end,
    volume = .45,
  },
  bagClose = {
    function()
      return page():reverse():add(thump(150, 70, .18), .3, .9):add(strike("metal", 1700, { ring = .05 }), .36, .3)
    end,
    volume = .45,
  },
  ReadParchment = { function() return paper(.8, .8, { 0, 0, .1, .8, .25, .3, .5, 1, .8, 0 }) end, volume = .45 },
  writeIn = { function()  -- a quill, three words and a dot
    local s = silence(.1)
    for i = 0, 6 do
      s:add(
        noise(.09):band({ 0, 3000, .05, 4600, .09, 3600 }, 2):shape { 0, 0, .02, 1, .07, .6, .09, 0 },
        i * .115 + chance(0, .03),
        chance(.5, 1)
      )
    end
    return s:add(tick(1500), .95, .8)
  end, volume = .35 },
  Save = { function()  -- a stamp, and ink that dries
    return paper(.25, 1):gain(.4)
      :add(strike("box", 240, { hard = .6 }), .22)
      :add(tones("celesta", "e b e'2", { tempo = 260 }), .38, .5)
  end, volume = .5 },
  Load = {
    function() return page():add(page(), .18, .8):add(tones("celesta", "e' b e2", { tempo = 260 }), .3, .45) end,
    volume = .45,
  },
  Unavailable = { function() return tick(230, .3):add(tick(205, .3), .11, .9):low(1600) end, volume = .45 },
  AuraButton = function() return tick(840):add(strike("glass", 1320, { hard = .2, ring = .8 }), .01, .5) end,
  gearTurn = { function()  -- the stage machinery: a ratchet, then the beam falls into place
    local s = silence(.05)
    for i = 0, 6 do
      s:add(strike("wood", 500 + i * 22, { ring = .3, hard = .8 }), i * .042 + i * i * .002, .5)
        :add(strike("metal", 1450, { ring = .05 }), i * .042 + i * i * .002, .2)
    end
    return s:add(strike("box", 130, { hard = .6 }), .43):add(thump(110, 50, .2), .43, .7):room(.6, .1)
  end, volume = .5 },
  acquireItem = { function()
    return tones("celesta", "(3gbd' g'3", { tempo = 190, key = "G" })
      :add(shimmer(.7, 2100, 26), .12, .22)
      :add(paper(.2, 1.2), 0, .2)
      :room(1, .12)
  end, volume = .5 },
  LevelUp = { function()
    return tones("glockenspiel", "c' e' g' c''4", { tempo = 300 }):gain(.7)
      :add(tones("trumpet", "c e g c'4", { tempo = 300, force = 80 }), 0, .5)
      :add(tones("harp", "CEGceg", { tempo = 600 }), 0, .5)
      :add(shimmer(1.1, 1050, 34), .3, .2)
      :room(1.4, .15)
  end, volume = .6 },
  GameStart = { function()  -- the title is cut, and the curtain goes up
    return cut(.6)
      :add(tones("bells", "d4", { tempo = 60, octave = -1 }), .12, .6)
      :add(whoosh(1.4, { 0, 300, 1.4, 2400 }), .1, .4)
      :add(drone(1.6, 73), .05, .25)
      :room(2, .16)
  end, volume = .7 },
  pressureMeterbreak = { function()
    return strike("glass", 900, { hard = .9 })
      :add(crackle(.3, { 0, 300, .3, 30 }, 2500, 9000), 0, .8)
      :add(whoosh(.9, { 0, 7000, .9, 2500 }, { top = .06 }), .03, .5)
      :add(thump(160, 50, .3), 0, .7)
  end, volume = .7 },
  pressureMeterIncreasing = {
    function() return tremble(noise(3):band(3800, 1.4), 30, .5):peak():add(engine(3, 70, 9), 0, .5):seamless(.5) end,
    volume = .35, loop = true, fade = .3,
    parameters = { Pressure = { changes = "Pitch", from = { 0, 100 }, to = { -5, 10 } } },
  },
})
