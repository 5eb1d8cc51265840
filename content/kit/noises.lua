-- What the man behind the paper stage makes noises with: boards, sheets of metal, a wind machine, a bucket of gravel.
-- Each function gives a new sound whose loudest point is 1; `a:add(b, seconds, volume)` puts them together.

-- How things ring when they are struck: partials over the lowest, how long, how much the stroke itself is heard.
local things = {
  wood = { 1, 2.57, 4.05, 5.9, 7.3, ring = .16, click = .35 },
  box = { 1, 1.42, 2.2, 3.1, 4.6, ring = .22, click = .2 },
  metal = { 1, 1.51, 2.03, 2.74, 3.37, 3.76, 4.07, 5.23, 6.8, ring = 1.1, click = .15 },
  blade = { 1, 1.83, 2.76, 3.95, 5.4, 6.1, 7.7, ring = .7, click = .25 },
  chain = { 1, 1.37, 1.91, 2.43, 3.2, 4.4, ring = .16, click = .3 },
  glass = { 1, 2.32, 4.25, 6.63, 9.4, ring = .55, click = .12 },
  stone = { 1, 1.71, 2.93, 4.31, 5.6, ring = .05, click = .6 },
  skin = { 1, 1.59, 2.14, 2.3, 2.65, 2.92, ring = .32, click = .2 },
  bell = { .5, 1, 1.19, 1.5, 2, 2.51, 3.01, 4.17, ring = 3.2, click = .04 },
  ice = { 1, 1.93, 2.84, 4.7, 6.3, 8.1, ring = .25, click = .4 },
}

-- A blow on a thing: the lowest partial, `hard` 0 a glove to 1 a hammer, `ring` how long against the usual.
function strike(thing, frequency, options)
  local o, kind = options or {}, things[thing]
  local hard, ring = o.hard or .5, (o.ring or 1) * kind.ring
  local modes = {}
  for i, ratio in ipairs(kind) do
    modes[#modes + 1] = frequency * ratio * chance(.988, 1.012)
    modes[#modes + 1] = (1 / i ^ (1.5 - hard)) * chance(.7, 1.2)
    modes[#modes + 1] = ring / i ^ .6
  end
  local length = .0015 + .014 * (1 - hard)
  local blow = noise(length):shape { 0, 1, length, 0 }:low(600 + 14000 * hard ^ 2)
  local body = blow:copy():cut(math.min(6, ring * 1.15 + .05)):body(modes):peak()
  return body:add(blow:peak(), 0, kind.click * (o.click or 1)):peak()
end

-- Something heavy meets something soft. Small speakers can't move its low tone; there one hears what gives way to it.
function thump(from, to, seconds)
  local floor, ring = 180 + from, .1 + seconds * .6
  local knock = struck({
    floor, 1, ring, floor * 1.62, .8, ring * .8, floor * 2.41, .6, ring * .6, floor * 3.7, .4, ring * .4,
  }, seconds):peak():add(noise(.02):band(900, .7):fade(.02):peak(), 0, .4):peak()
  return sine({ 0, from, seconds * .25,
    to }, seconds):shape({ 0, 0, .002, 1, .01, 1 }):fade(seconds * .9):drive(1.6):peak()
    :add(knock, 0, 1.4):drive(1.2):peak()
end

-- Air that is moved: frequencies along the way, `narrow` lets it whistle, `top` says when it is loudest (0 to 1),
-- `from` how much of it is there at once.
function whoosh(seconds, frequencies, options)
  local o = options or {}
  local top, from = o.top or .5, o.from or 0
  local air = noise(seconds):band(frequencies, o.narrow or 1.2):add(
    noise(seconds):band(frequencies, (o.narrow or 1.2) * 3),
    0,
    .6
  )
  return air:shape {
    0, from, seconds * top * .5, math.max(.35, from), seconds * top, 1, seconds * (top + (1 - top) * .4), .4,
    seconds, 0,
  }:peak()
end

-- Many small sounds, thrown by chance: `rate` a second along a curve { time, rate, ... }.
function scatter(seconds, rate, make, spread)
  local all, t = silence(seconds), 0
  local function rateAt(at)
    if type(rate) == "number" then return rate end
    for i = 3, #rate, 2 do
      if at < rate[i] then
        return rate[i - 1] + (rate[i + 1] - rate[i - 1]) * (at - rate[i - 2]) / (rate[i] - rate[i - 2])
      end
    end
    return rate[#rate]
  end
  while true do
    t = t - math.log(1 - chance(0, .9999)) / math.max(.5, rateAt(t))
    if t >= seconds then break end
    all:add(make(t), t, chance(1 - (spread or .8), 1))
  end
  return all
end

function crackle(seconds, rate, low, high)
  return scatter(seconds, rate, function()
    local length = chance(.0008, .006)
    return noise(length):shape { 0, 1, length, 0 }:band(chance(low, high), 1.5)
  end, .95):peak()
end

-- A sheet of paper: moved, turned, crumpled (`stiff` above 1), or torn.
function paper(seconds, stiff, swell)
  stiff = stiff or 1
  local sheet = crackle(seconds, 500 * stiff, 1200 * stiff, 5500 * stiff)
  sheet:add(noise(seconds):band(3200 * stiff, .8):peak(), 0, .35)
  return sheet:shape(swell or { 0, 0, seconds * .3, 1, seconds * .6, .5, seconds, 0 }):high(500):peak()
end

function tear(seconds, low)
  low = low or 900
  local strip = crackle(seconds, { 0, 500, seconds * .7, 1600, seconds, 900 }, low, low * 5)
  strip:add(noise(seconds):band({ 0, low * 2, seconds, low * 4.5 }, 1), 0, .8)
  return strip:shape { 0, .2, .01, .8, seconds * .8, 1, seconds, 0 }:peak()
end

-- What the blade does to this world: the shear, the slit, the two halves parting.
function cut(thickness, wet)
  local seconds = .12 + thickness * .16
  local edge = whoosh(.06, { 0, 2500, .06, 9000 }, { narrow = 2, top = .4, from = .6 })
  edge:add(tear(seconds, 700 + 700 / (thickness + .4)), .015, 1)
  edge:add(thump(190 - 60 * thickness, 60, .16), .015, .5 + thickness * .5)
  if wet then edge:add(squelch(.16), .035, wet) end
  return edge:peak()
end

-- Wet cloth in a fist.
function squelch(seconds)
  return scatter(seconds, 90, function()
    local f, length = chance(250, 900), chance(.01, .035)
    return sine({ 0, f, length, f * chance(1.4, 2.6) }, length):shape { 0, 0, length * .3, 1, length, 0 }
  end):add(noise(seconds):low(900):shape { 0, 1, seconds, 0 }, 0, .7):peak()
end

-- Trembles by chance, as everything alive does.
function tremble(signal, rate, depth)
  local points, seconds = {}, signal:seconds()
  for t = 0, seconds + 1 / rate, 1 / rate do
    points[#points + 1], points[#points + 2] = t, 1 - depth * chance()
  end
  return signal:shape(points)
end

local vowels = {
  a = { 800, 1250, 2800 }, o = { 460, 820, 2700 }, u = { 320, 700, 2500 }, e = { 420, 1750, 2600 },
  i = { 290, 2250, 3050 }, r = { 500, 1300, 1650 },
}

-- A throat: `pitch` a curve, `vowels` such as "ao" that it moves through, `size` of the mouth (2 a giant's),
-- `rough` and `breath` from 0 to 1, `growl` turns a second of a loose throat.
function throat(seconds, options)
  local o = options
  local source = saw(o.pitch, seconds)
  if (o.rough or 0) > 0 then tremble(source, o.growl or 55, o.rough) end
  if o.breath then source:add(noise(seconds), 0, o.breath) end
  local result, size = silence(seconds), o.size or 1
  for i = 1, 3 do
    local curve = {}
    for n = 1, #o.vowels do
      curve[#curve + 1] = #o.vowels == 1 and 0 or seconds * (n - 1) / (#o.vowels - 1)
      curve[#curve + 1] = vowels[o.vowels:sub(n, n)][i] / size
    end
    result:add(source:copy():band(curve, 5 + i), 0, ({ 1, .7, .4 })[i])
  end
  result:add(source:low(250 / size), 0, .4)
  result:shape(o.shape or { 0, 0, seconds * .08, 1, seconds * .6, .8, seconds, 0 })
  return (o.drive and result:peak():drive(o.drive) or result):peak()
end

function crackling(seconds, swell)  -- fire: a soft roar and bursting knots
  local fire = tremble(noise(seconds):low(500), 14, .7):peak()
  fire:add(tremble(noise(seconds):band(1400, .7), 22, .9):peak(), 0, .3):add(crackle(seconds, 26, 900, 5000), 0, .5)
  return (swell and fire:shape(swell) or fire):peak()
end

function sparks(seconds, rate)  -- lightning in a jar
  local buzz = saw(100, seconds):add(square(50.5, seconds), 0, .6):high(900):peak()
  buzz = tremble(buzz, rate or 60, 1):drive(3)
  buzz:add(crackle(seconds, 500, 2500, 11000), 0, .9)
  return tremble(buzz, (rate or 60) / 3, .8):peak()
end

function thunder(seconds)
  local sheet = noise(seconds):low({ 0, 5000, .15, 900, seconds, 90 }, .8):shape {
    0, 0, .004, 1, .2, .55, .5, .75, seconds * .5, .3, seconds, 0,
  }
  sheet = tremble(sheet, 11, .7)
  return sheet:add(thump(95, 32, .9), 0, .5):add(crackle(.12, 900, 1500, 9000), 0, .4):peak():drive(1.8):peak()
end

function boom(seconds, low)  -- an explosion, far from paper walls
  low = low or 55
  local air = noise(seconds):low({ 0, 6000, .08, 1200, seconds, 120 }):shape { 0, 0, .002, 1, .07, .6 }:fade(seconds)
  return air:peak():add(thump(low * 3, low, seconds * .6), 0, 1):drive(2):add(
    crackle(seconds, { 0, 400, seconds, 10 }, 800, 5000):fade(seconds),
    .03,
    .2
  ):peak()
end

function shot(size)  -- a gun: 1 a pistol, 2 a cannon
  local s = boom(.35 * size, 75 / size)
  s:add(noise(.012):high(2500):shape { 0, 1, .012, 0 }, 0, .8):add(strike("metal", 900, { ring = .08 }), .02, .12)
  return s:room(.7, .18, .4):peak()
end

-- Water: one drop, or a body of it that something falls into.
function drop(frequency)
  local f, seconds = frequency or chance(600, 1800), .07
  return sine({ 0, f, .012, f * .92, seconds, f * 1.9 }, seconds):shape { 0, 0, .003, 1 }:fade(.07):peak()
end

function splash(seconds, depth)
  depth = depth or 1
  local water = noise(seconds):band(
    { 0, 2600 / depth, seconds, 900 / depth }, .6
  ):shape { 0, 0, .01, 1, seconds * .25, .5 }:fade(seconds)
  water:peak():add(thump(220 / depth, 90 / depth, .16), 0, .5)
  return water:add(
    scatter(seconds, { 0, 130, seconds, 15 }, function() return drop(chance(400, 2200) / depth ^ .5) end),
    .04,
    .5
  ):peak()
end

-- Long things, to be made endless with :seamless(2).
function wind(seconds, low, high, howl)
  local gusts, t = {}, 0
  while t < seconds do gusts[#gusts + 1], gusts[#gusts + 2] = t, chance(low, high); t = t + chance(.9, 2.4) end
  local air = noise(seconds):band(gusts, howl or 1):add(noise(seconds):low(low), 0, .5)
  return tremble(air, .9, .6):peak()
end

function rain(seconds, rate)
  local s = noise(seconds):band(5200, .5):peak():gain(.35)
  s:add(noise(seconds):band(900, .6):peak(), 0, .12)
  return s:add(scatter(seconds, rate, function()
    local length = chance(.002, .01)
    return noise(length):fade(length):band(chance(1500, 7000), 2)
  end), 0, 1.1):peak()
end

function waves(seconds, every)
  local sea = noise(seconds):low(280):peak():gain(.25)
  for t = 0, seconds - every, every do
    local length = every * chance(1.1, 1.4)
    local wave = noise(length):low({ 0, 400, length * .35, 3800, length, 700 }):shape {
      0, 0, length * .2, .3, length * .38, 1, length * .55, .4, length, 0,
    }
    sea:add(wave:peak(), t + chance(0, every * .3), chance(.6, 1))
  end
  return sea:cut(seconds):peak()
end

function birds(seconds, rate, low, high)
  return scatter(seconds, rate, function()
    local song, t, base = silence(.1), 0, chance(low, high)
    for _ = 1, math.floor(chance(2, 6)) do
      local length, bend = chance(.04, .13), chance(.75, 1.35)
      song:add(
        sine(
          { 0, base, length * .5, base * bend, length, base * chance(.9, 1.2) },
          length
        ):shape { 0, 0, length * .3, 1, length, 0 },
        t
      )
      t = t + length + chance(.02, .08)
    end
    return song
  end)
end

function crickets(seconds, pitch)
  local chirp = silence(.01)
  for i = 0, 3 do chirp:add(sine(pitch, .02):shape { 0, 0, .006, 1, .02, 0 }, i * .026) end
  local s, t = silence(seconds), 0
  while t < seconds - .2 do s:add(chirp, t, chance(.6, 1)); t = t + chance(.24, .31) end
  return s
end

-- A curve of the same form, so many times as high.
local function times(curve, factor)
  if type(curve) == "number" then return curve * factor end
  local result = {}
  for i, value in ipairs(curve) do result[i] = i % 2 == 0 and value * factor or value end
  return result
end

-- A machine that runs: its pitch, and how many strokes a second.
function engine(seconds, pitch, strokes)
  local s = saw(pitch, seconds):add(saw(times(pitch, 1.007), seconds)):add(
    square(times(pitch, .5), seconds), 0, .6
  ):low(times(pitch, 7))
  local points = {}
  for t = 0, seconds, 1 / strokes do
    for _, v in ipairs { t, 1, t + .3 / strokes, .55, t + .95 / strokes, .5 } do points[#points + 1] = v end
  end
  return s:shape(points):peak()
end

-- Things that go up, for good news and magic; `notes` are half tones over the first, `gap` seconds apart.
function chime(thing, frequency, notes, gap, options)
  local s = silence(.05)
  for i, note in ipairs(notes) do
    s:add(strike(thing, frequency * 2 ^ (note / 12), options or { hard = .3 }), (i - 1) * gap, .7 + .3 * i / #notes)
  end
  return s:peak()
end

-- Light that shimmers: high tones that come and go.
function shimmer(seconds, frequency, rate)
  local scale = { 0, 2, 4, 7, 9, 12, 14, 16, 19, 21, 24 }
  return scatter(seconds, rate or 30, function()
    local f, length = frequency * 2 ^ (scale[math.floor(chance(1, 11.99))] / 12), chance(.12, .5)
    return sine(f, length):add(sine(f * 2.01, length), 0, .3):shape { 0, 0, .008, 1, .05, .6, length, 0 }
  end):peak()
end

-- A dark hum that grows or fades, under spells and bad news.
function drone(seconds, pitch, swell)
  local s = saw(pitch, seconds):add(saw(pitch * 1.004, seconds)):add(saw(pitch * 1.498, seconds), 0, .5)
  return tremble(
    s:low({ 0, pitch * 3, seconds * .6, pitch * 9, seconds, pitch * 3 }),
    6,
    .4
  ):shape(swell or { 0, 0, seconds * .5, 1, seconds, 0 }):peak()
end

-- Declares sounds of one family: sounds({ volume = .5 }, { name = recipe, other = { recipe, volume = .7 } }).
function sounds(facts, recipes)
  local names = {}
  for name in pairs(recipes) do names[#names + 1] = name end
  table.sort(names)
  for _, name in ipairs(names) do
    local recipe, own = recipes[name], {}
    for key, value in pairs(facts) do own[key] = value end
    if type(recipe) == "table" then
      for key, value in pairs(recipe) do if key ~= 1 then own[key] = value end end
      recipe = recipe[1]
    end
    sound(name, own, recipe)
  end
end

-- Creatures. A voice is { low, high, vowels, size, rough, growl, breath }; the same throat screams, dies and speaks.
local function speak(voice, seconds, pitch, vowels, shape)
  return throat(seconds, { pitch = pitch, vowels = vowels or voice.vowels, size = voice.size, rough = voice.rough,
    growl = voice.growl,
    breath = voice.breath, drive = voice.drive, shape = shape })
end

function scream(voice, seconds)
  local s, a, b = seconds or .7, voice.low * chance(.93, 1.07), voice.high * chance(.93, 1.07)
  return speak(voice, s, { 0, a, s * .15, b, s * .35, b * .92, s * .6, b * 1.04, s, a })
end

function roar(voice, seconds)
  local s = seconds or 1.3
  return speak(
    voice,
    s,
    { 0, voice.low, s * .3, voice.high * .8, s, voice.low * .7 },
    nil,
    { 0, 0, s * .12, 1, s * .7, .8, s, 0 }
  ):add(noise(s):low(700):shape { 0, 0, s * .2, 1, s, 0 }:peak(), 0, .3):peak():drive(1.7)
end

-- The last breath, and the paper that it was made of.
function dying(voice, seconds)
  local s = seconds or 1.1
  local last = speak(
    voice,
    s,
    { 0, voice.high, s * .2, voice.high * .8, s, voice.low * .45 },
    voice.vowels:reverse(),
    { 0, 0, .03, 1, s * .5, .7, s, 0 }
  )
  return tremble(last, 13, .5):add(chips(.8), s * .45, .6):peak()
end

function mutter(voice, syllables)
  local s, t = silence(.1), 0
  for _ = 1, syllables or 5 do
    local length, pitch = chance(.08, .2), voice.low * chance(1, 1.5)
    local from, to = math.floor(chance(1, #voice.vowels + .99)), math.floor(chance(1, #voice.vowels + .99))
    s:add(
      speak(
        voice,
        length,
        { 0, pitch, length, pitch * chance(.8, 1.25) },
        voice.vowels:sub(from, from) .. voice.vowels:sub(to, to)
      ),
      t,
      chance(.6, 1)
    )
    t = t + length + chance(.01, .07)
  end
  return s:peak()
end

-- Paper chips that come down.
function chips(seconds)
  return crackle(seconds, { 0, 320, seconds, 12 }, 1200, 6500):shape { 0, 1, seconds, .2 }:peak()
end

-- A body that bursts: red paper, no more.
function burst(weight)
  return cut(.4 + weight * .4, .4 + weight * .3):add(
    thump(120 / weight ^ .5, 40, .25), .03, .9
  ):add(chips(.6 + .3 * weight), .08, .5):peak()
end

-- A bite: two rows of card.
function bite(size)
  return strike("wood", 620 / size, { hard = .8, ring = .5 }):add(
    strike("wood", 540 / size, { hard = .8, ring = .5 }),
    .025,
    .9
  ):add(squelch(.1), .02, .4):peak()
end

function flap(weight)
  return whoosh(
    .24 * weight,
    { 0, 260 / weight, .1, 900 / weight, .24 * weight, 200 / weight },
    { top = .4 }
  ):add(paper(.2 * weight, .5), .02, .4):peak()
end

-- A thing thrown or launched that arrives elsewhere.
function launch(seconds, from, to) return whoosh(seconds, { 0, from, seconds, to }, { narrow = 2, top = .2 }) end
