-- Music for the small orchestra of the paper theatre. Tunes are abc notation, harmony is counted from the key note,
-- so that a tune can change its key, its mode and its players:
--
--   music("inn", { volume = .6 }, function()
--     local s = score { key = "Dm", tempo = 96, beats = 3, chords = "1 | 4 | 5! | 1" }
--     s:voice("clarinet", "A2 d2 f2 | g3 f e2 | ^c2 e2 A2 | d6 |", { pan = .2 })
--     s:pattern("harp", "1 2 3 4 3 2")
--     s:drum("tambourine", ". x x")
--     return s
--   end)
--
-- Notes: C to B, c to b an octave above, "," and "'" an octave down and up, ^ _ = sharp, flat, natural, z a rest,
-- [CEG] together, (3abc three in the time of two, "-" holds on into the next. Lengths count eighths: A2 A/2 A3/2.
-- Chords: the step of the scale, "!" with a major third and a seventh, "M" and "m" for the third alone, "7" a seventh,
-- "b" and "#" before the step, "/5" over another bass. Several in a bar share it.
-- Patterns divide each bar evenly: 1 2 3 ... notes of the chord upwards, "b" the bass below, "." a rest, "-" holds on,
-- "123" together. A "|" begins the pattern of the next bar.
--
-- A fight has an intro, phases and an end. Its score counts the bars of the intro with `intro`; they are heard once.
-- Voices with `phase = 2` are heard in the second phase alone, those without in all. What is called like it with "End"
-- follows when the fight is over; it begins with the last blow:
--
--   fight("frogBattle", { volume = .7, phases = 3 }, function() return score { intro = 4, ... } end)
--   music("frogBattleEnd", { loop = false }, ...)

local players = {
  piano = 0, harpsichord = 6, celesta = 8, glockenspiel = 9, musicbox = 10, vibraphone = 11, marimba = 12,
  xylophone = 13, bells = 14, dulcimer = 15, organ = 19, harmonium = 20, accordion = 21, guitar = 24, bass = 32,
  violin = 40, viola = 41, cello = 42, contrabass = 43, tremolo = 44, pizzicato = 45, harp = 46, timpani = 47,
  strings = 48, slowstrings = 49, choir = 52, voice = 53, trumpet = 56, trombone = 57, tuba = 58, mutedtrumpet = 59,
  horn = 60, oboe = 68, englishhorn = 69, bassoon = 70, clarinet = 71, piccolo = 72, flute = 73, recorder = 74,
  panflute = 75, shakuhachi = 77, whistle = 78, ocarina = 79, pad = 89, glass = 92, sitar = 104, banjo = 105,
  shamisen = 106, koto = 107, kalimba = 108, fiddle = 110, shawm = 111, steeldrum = 114, taiko = 116,
}
local drums = {
  kick = 36, snare = 38, tom = 45, hightom = 48, cymbal = 49, tambourine = 54, bongo = 60, lowbongo = 61, slap = 62,
  hand = 63, lowhand = 64, shaker = 70, claves = 75, block = 76, lowblock = 77, triangle = 81, castanets = 85,
  surdo = 87, click = 37, bell = 53,
}
-- Bowed and blown instruments breathe on long notes.
local breathes = {}
for name in ([[violin viola cello contrabass strings slowstrings choir voice trumpet trombone horn oboe englishhorn
    bassoon clarinet flute recorder shakuhachi fiddle shawm accordion harmonium]]):gmatch "%a+" do
  breathes[name] = true
end

-- Seconds from the stroke to the tone: so much earlier they begin, and are there on the beat with all the others.
local slow = {
  choir = .14, pad = .2, glass = .13, contrabass = .13, cello = .12, slowstrings = .14, viola = .11, violin = .11,
  fiddle = .11, strings = .09, oboe = .09, piccolo = .07, flute = .07, whistle = .06, englishhorn = .08,
  shakuhachi = .06, trombone = .05, horn = .05, bassoon = .05, recorder = .04, panflute = .04, clarinet = .04,
  accordion = .05, harmonium = .05, organ = .04, voice = .04, tremolo = .03,
}

local natural = { C = 0, D = 2, E = 4, F = 5, G = 7, A = 9, B = 11 }
local letters = { "C", "D", "E", "F", "G", "A", "B" }
local modes = {
  [""] = { 0, 2, 4, 5, 7, 9, 11 }, m = { 0, 2, 3, 5, 7, 8, 10 }, dor = { 0, 2, 3, 5, 7, 9, 10 },
  phr = { 0, 1, 3, 5, 7, 8, 10 },
  lyd = { 0, 2, 4, 6, 7, 9, 11 }, mix = { 0, 2, 4, 5, 7, 9, 10 }, har = { 0, 2, 3, 5, 7, 8, 11 },
  ara = { 0, 1, 4, 5, 7, 8, 10 },
}

-- What a key does to each letter, and its scale.
local function readKey(name)
  local letter, sign, mode = name:match("^([A-G])([b#]?)(%a*)$")
  local scale = assert(modes[mode], "there is no key " .. name)
  local tonic = natural[letter] + (sign == "b" and -1 or sign == "#" and 1 or 0)
  local key = { tonic = tonic, scale = scale, shift = {} }
  local first = ("CDEFGAB"):find(letter)
  for i = 1, 7 do
    local at = letters[(first + i - 2) % 7 + 1]
    key.shift[at] = (tonic + scale[i] - natural[at] + 6) % 12 - 6
  end
  return key
end

local function readLength(text)
  local above, slash, below = text:match("^(%d*)(/?)(%d*)$")
  return (tonumber(above) or 1) / (slash == "/" and (tonumber(below) or 2) or 1)
end

-- Notes of a tune, in eighths: { start, length, key }. Every bar must be as long as the metre says.
local function readTune(text, key, bar)
  local notes, at, i, barStart, held, triplet = {}, 0, 1, 0, {}, 0
  local marks, together = {}, nil
  local function stretch(length)
    if triplet > 0 and not together then triplet = triplet - 1; return length * 2 / 3 end
    return length
  end
  while i <= #text do
    local rest = text:sub(i)
    local sign, letter, octave, length = rest:match("^([%^_=]*)([A-Ga-gz])([,']*)([%d/]*)")
    if letter then
      i = i + #sign + 1 + #octave + #length
      local eighths = stretch(readLength(length))
      if letter ~= "z" then
        local upper = letter:upper()
        local pitch = 60 + natural[upper] + (letter ~= upper and 12 or 0)
        for mark in octave:gmatch(".") do pitch = pitch + (mark == "'" and 12 or -12) end
        if sign ~= "" then marks[upper .. octave .. letter] = sign == "^" and 1 or sign == "_" and -1 or 0 end
        pitch = pitch + (marks[upper .. octave .. letter] or key.shift[upper])
        if held[pitch] then
          held[pitch][2] = held[pitch][2] + eighths
          notes.last, held[pitch] = held[pitch], nil
        else
          notes[#notes + 1] = { at, eighths, pitch }
          notes.last = notes[#notes]
        end
      end
      if together then together = math.max(together, eighths) else at = at + eighths end
    else
      local char = rest:sub(1, 1)
      i = i + 1
      if char == "[" then together = 0
      elseif char == "]" then
        local longer = rest:match("^%]([%d/]+)")
        if longer then
          i = i + #longer
          for n = #notes, 1, -1 do
            if notes[n][1] == at then notes[n][2] = together * readLength(longer) else break end
          end
          together = together * readLength(longer)
        end
        at, together = at + stretch(together), nil
      elseif char == "(" and rest:match("^%(3") then triplet, i = 3, i + 1
      elseif char == "-" then held[notes.last[3]] = notes.last
      elseif char == "|" then
        if math.abs(at - barStart - bar) > .001 then
          error(("a bar has %g eighths, not %g: %s"):format(at - barStart, bar, text:sub(math.max(1, i - 30), i)), 0)
        end
        barStart, marks = at, {}
      elseif not char:match("%s") then error("what is " .. rest:sub(1, 10) .. "?", 0) end
    end
  end
  return notes, at
end

-- The notes of one chord, from its root upwards.
local function readChord(word, key)
  local sign, step, kind, bass = word:match("^([b#]?)(%d)([!Mm7o]*)/?(%d?)$")
  assert(step, "what chord is " .. word .. "?")
  step = tonumber(step)
  local function at(n) return key.scale[(n - 1) % 7 + 1] + 12 * ((n - 1) // 7) end
  local root = at(step) + (sign == "b" and -1 or sign == "#" and 1 or 0)
  local third, fifth, seventh = at(step + 2), at(step + 4), at(step + 6)
  if sign ~= "" then third, fifth = root + 4, root + 7 end
  if kind:find("[!M]") then third, fifth = root + 4, root + 7 end
  if kind:find("m") then third, fifth = root + 3, root + 7 end
  if kind:find("o") then third, fifth = root + 3, root + 6 end
  local chord = { root, third, fifth }
  if kind:find("!") then chord[4] = root + 10 elseif kind:find("7") then chord[4] = seventh end
  for i = 1, #chord do chord[i] = chord[i] + key.tonic end
  chord.bass = key.tonic + (bass ~= "" and at(tonumber(bass)) or root)
  return chord
end

local Score = {}
Score.__index = Score

-- A new piece: key, tempo (quarters a minute), beats (quarters in a bar), chords; `up` moves all by half tones, `pulse`
-- says how many eighths make a beat (2, or 3 for a lilt), `swing`, `hall` and `wet` (how long and how much the room
-- rings), `intro` (bars that come once, before the first).
function score(facts)
  local s = setmetatable(facts, Score)
  s.beats, s.parts, s.bars, s.harmony = s.beats or 4, {}, 0, {}
  s.scale = readKey(s.key)
  for bar in (s.chords .. "|"):gmatch("([^|]*)|") do
    local chords = {}
    for word in bar:gmatch("%S+") do chords[#chords + 1] = readChord(word, s.scale) end
    if #chords > 0 then s.harmony[#s.harmony + 1] = chords end
  end
  s.bars = #s.harmony
  return s
end

-- The bars in which somebody plays. Those of the intro are counted backwards from the loop, ending with 0.
function Score:span(options)
  local intro = self.intro or 0
  return (options.from or 1) + intro, options.to and options.to + intro or self.bars
end

function Score:bar() return self.beats * 60 / self.tempo end
function Score:length() return self.bars * self:bar() end

-- The chord at a time in eighths.
function Score:chordAt(at)
  local bar = self.beats * 2
  local chords = self.harmony[math.floor(at / bar + 1e-6) + 1]
  return chords[math.min(#chords, math.floor(at % bar * #chords / bar + 1e-6) + 1)]
end

-- Its highest note at least a third below a pitch.
local function under(chord, pitch)
  local best = 0
  for _, tone in ipairs(chord) do best = math.max(best, pitch - 3 - (pitch - 3 - tone) % 12) end
  return best
end

-- Somebody plays a tune, again and again if it is short. `options`: octave, loud (1 leads, .5 goes along), pan (-1 to
-- 1), phase, layer, from and to (bars), short (the share of each note that sounds), swing (0 to 1); `under` makes it
-- the second voice, which sings the nearest note of the chord below the tune.
function Score:voice(player, tune, options)
  local o, bar = options or {}, self.beats * 2
  local notes, length = readTune(tune, self.scale, bar)
  local first, last = self:span(o)
  local from, to, whole = (first - 1) * bar, last * bar, {}
  for start = from, to - .01, length do
    for _, note in ipairs(notes) do
      local at, pitch = start + note[1], note[3]
      if at < to then
        whole[#whole + 1] = {
          at,
          note[2],
          (o.under and under(self:chordAt(at), pitch) or pitch) + 12 * (o.octave or 0),
        }
      end
    end
  end
  o.player, o.notes = player, whole
  self.parts[#self.parts + 1] = o
end

-- Calls `play(time, step, length)` for each step of a pattern, whose bars come again in turn.
local function follow(s, pattern, o, play)
  local bars, length = {}, s.beats * 2
  for bar in (pattern .. "|"):gmatch("([^|]*)|") do
    local steps = {}
    for step in bar:gmatch("%S+") do steps[#steps + 1] = step end
    if #steps > 0 then bars[#bars + 1] = steps end
  end
  local from, to = s:span(o)
  for b = from, to do
    local steps = bars[(b - from) % #bars + 1]
    for i, step in ipairs(steps) do play((b - 1) * length + (i - 1) * length / #steps, step, length / #steps) end
  end
end

-- The note of a chord that a digit of a pattern means, counted upwards from `floor`.
local function toneOf(chord, digit, floor)
  if digit == "b" then return chord.bass % 12 + 12 * ((floor + 4) // 12) end
  local tones, n = {}, tonumber(digit) - 1
  for _, tone in ipairs(chord) do tones[#tones + 1] = (tone - floor) % 12 + floor end
  table.sort(tones)
  return tones[n % #tones + 1] + 12 * (n // #tones)
end

-- An accompaniment that follows the chords. Its notes lie around middle C, or `octave` from there.
function Score:pattern(player, pattern, options)
  local o, notes, last = options or {}, {}, {}
  follow(self, pattern, o, function(at, step, length)
    if step == "-" then
      for _, note in ipairs(last) do note[2] = note[2] + length end
      return
    end
    last = {}
    for digit in step:gmatch("[%db]") do
      last[#last + 1] = { at, length, toneOf(self:chordAt(at), digit, 55 + 12 * (o.octave or 0)) }
      notes[#notes + 1] = last[#last]
    end
  end)
  o.player, o.notes = player, notes
  self.parts[#self.parts + 1] = o
end

-- A rhythm: "x" a stroke, "X" a strong one, "o" a soft one, "." none.
function Score:drum(drum, pattern, options)
  local o, notes, force = options or {}, {}, { x = 1, X = 1.25, o = .65 }
  local key = assert(drums[drum], "there is no drum " .. drum)
  follow(self, pattern, o, function(at, step)
    if force[step] then notes[#notes + 1] = { at, .5, key, force[step] } end
  end)
  o.drum, o.notes = true, notes
  self.parts[#self.parts + 1] = o
end

-- Players are never quite together, lean on the first beat and sing upwards.
local function perform(s, part)
  local eighth, notes, bar, swing = 30 / s.tempo, {}, s.beats * 2, part.swing or s.swing or 0
  for _, note in ipairs(part.notes) do
    local start, length, pitch, force = note[1], note[2], note[3], note[4] or 1
    local inBar = start % bar
    local accent = inBar < .01 and 1.12 or inBar % (s.pulse or 2) < .01 and 1 or .88
    if swing > 0 and math.abs(start % 2 - 1) < .01 then start = start + swing / 3 end
    local usual = part.drum and 78 or 62 + (pitch - 60) * .25
    local velocity = usual * accent * force * (part.loud or 1) ^ .5 + chance(-4, 4)
    notes[#notes + 1] = math.max(0, start * eighth + chance(-.006, .009))
    notes[#notes + 1] = length * eighth * (part.short or .96)
    notes[#notes + 1] = pitch + (part.drum and 0 or s.up or 0)
    notes[#notes + 1] = velocity
  end
  return notes
end

-- The loop's first bars once more, behind its end: so many that nothing of the intro rings in them.
local function comeBack(s, notes, bars)
  local first = s.intro * s:bar()
  for i = 1, #notes, 4 do
    if notes[i] > first - .02 and notes[i] < first + bars * s:bar() + .02 then
      table.move(notes, i, i + 3, #notes + 1)
      notes[#notes - 3] = notes[i] + s:length() - first
    end
  end
  return notes
end

-- Who comes in before a loop begins does so at its end.
local function beginEarly(s, notes, seconds)
  for i = 1, #notes, 4 do
    local start = notes[i] - seconds
    notes[i] = start >= 0 and start or (s.intro or s.once) and 0 or start + s:length()
  end
  return notes
end

-- The finished sound of one layer, as a loop without a seam: what rings over the end sounds at the beginning, or, after
-- an intro, in the first bars of the second turn.
function Score:render(layer)
  local whole, length = silence(.1), self:length()
  local again = math.ceil((1 + (self.hall or 1.8)) / self:bar())
  for _, part in ipairs(self.parts) do
    if (part.layer or (part.phase or 0) + 1) == layer and #part.notes > 0 then
      local program = part.drum and 128 or assert(players[part.player], "nobody plays the " .. part.player)
      local notes = perform(self, part)
      if self.intro then comeBack(self, notes, again) end
      local sound = play(program, beginEarly(self, notes, slow[part.player] or 0), breathes[part.player])
      whole:add(sound:level(.2 * (part.loud or 1)):pan(part.pan or 0))
    end
  end
  whole:room(self.hall or 1.8, self.wet or .12, .5)
  if self.once then return whole end
  if self.intro then
    local more = again * self:bar()
    return whole:cut(length + more):turn(self.intro * self:bar() + more, self:bar())
  end
  whole:wrap(length)
  return self.backwards and whole:reverse() or whole
end

-- Says what a piece of music is called and how it is written. With `layers` the recipe runs once for each.
function music(path, facts, recipe)
  facts.bus, facts.fade, facts.loop = "Music", facts.fade or 1.5, facts.loop ~= false
  sound(path, facts, function(layer)
    local s = recipe(layer)
    s.once = not facts.loop
    return s:render(layer)
  end)
end

-- Music of a fight with so many `phases`.
function fight(path, facts, recipe)
  facts.layers, facts.phases, facts.fade = facts.phases + 1, nil, .4
  facts.parameters = { Phase = { changes = "Phase", start = 1 } }
  music(path, facts, recipe)
end

-- A few notes for an effect: tones("celesta", "c e g c'2", { tempo = 200 }).
function tones(player, tune, options)
  local o = options or {}
  local notes, list, eighth = readTune(tune, readKey(o.key or "C"), 1e9), {}, 30 / (o.tempo or 120)
  for _, note in ipairs(notes) do
    local key = drums[player] or note[3] + 12 * (o.octave or 0)
    for _, value in ipairs { note[1] * eighth, note[2] * eighth * (o.short or 1), key, o.force or 90 } do
      list[#list + 1] = value
    end
  end
  return play(
    drums[player] and 128 or assert(players[player], "nobody plays the " .. player),
    list,
    breathes[player]
  ):peak()
end
