-- Faces: a mood is nine numbers, a person the rest. The head is turned a little to the right, the light comes from the
-- upper left, and everything is measured from the point between the eyes:
--
--   face("angry", { skin = "#f3c39c", outline = "young", iris = "#2f9aa0", brows = "#2c2a5a" })
--
-- What makes a person: skin, outline ("young", "long", "broad", "old", "round", "gaunt", "child"), iris, brows
-- (colour), brow (weight, 9 fine to 21 heavy), eyes = { width, height }, white, nose (length), lip (colour, false for
-- none), lashes (0 to 1), blush (colour, false for none), age (0 to 1: wrinkles), tears, mouth = false (hidden by a
-- beard or a mask; draw it later with `mouth`).
require "paper"

-- Brow: inner and outer end lifted. Lid: open, slant (inner end down). Look: right, down. Mouth: curve, open, width.
moods = {
  calm = { 0, 0, 1, 0, 0, 0, 0.25, 0, 1 },
  angry = { -13, 9, 0.74, -0.55, 0, 1, -0.75, 0.55, 0.95 },
  sad = { 14, -9, 0.66, 0.35, 0, 7, -0.7, 0, 0.72 },
  smile = { 4, 3, 0.85, 0.1, 0, 0, 1, 0.5, 1.1 },
  shock = { 14, 12, 1.3, 0, 0, 0, -0.1, 1, 0.6 },
  laugh = { 8, 8, 0.28, 0, 0, 0, 1.2, 1.1, 1.2 },
  worry = { 12, -6, 0.9, 0.2, 5, 2, -0.3, 0, 0.85 },
  worrySmile = { 12, -6, 0.85, 0.2, 0, 2, 0.8, 0, 0.95 },
  fear = { 17, 2, 1.25, 0.1, 0, 0, -0.6, 0.6, 0.7 },
  gloom = { 10, -8, 0.42, 0.3, 0, 8, -0.9, 0, 0.8 },
  pain = { -9, -4, 0.06, 0, 0, 0, -0.9, 0.7, 0.9 },
  proud = { 2, 10, 0.55, 0.1, 4, -1, 0.7, 0, 0.9 },
  doubt = { -4, 12, 0.7, -0.2, 6, 0, -0.35, 0, 0.8 },
  tired = { 3, -7, 0.4, 0.2, 0, 5, -0.2, 0, 0.9 },
  mad = { -8, 14, 1.3, -0.3, 0, 0, 1.3, 0.9, 1.25 },
  asleep = { 2, -2, 0, 0, 0, 0, 0.1, 0, 0.9 },
}

-- A mood by its name, or by numbers of your own.
local function numbers(mood)
  return type(mood) == "table" and mood or moods[mood] or error("there is no mood " .. tostring(mood), 3)
end

outlines = {
  young = "M-91 -50C-99 -8 -93 40 -75 76C-60 104 -22 130 6 137C26 140 43 124 57 101C74 76 88 42 91 4C94 -26 92 -56 84 -72C58 -132 -72 -132 -91 -50Z",
  broad = "M-108 -50C-114 0 -114 52 -100 88C-80 124 -30 148 10 150C50 150 82 122 94 88C106 54 110 20 108 -14C106 -44 102 -64 94 -78C62 -134 -84 -134 -108 -50Z",
  old = "M-90 -54C-96 -8 -92 34 -82 64C-74 100 -40 132 4 146C30 148 50 126 62 98C70 76 88 42 90 4C93 -26 92 -56 84 -74C56 -142 -72 -142 -90 -54Z",
  long = "M-88 -54C-96 -8 -92 44 -80 84C-64 112 -26 138 8 142C34 142 50 128 62 106C76 80 88 42 90 4C92 -26 90 -56 82 -74C56 -132 -70 -132 -88 -54Z",
  round = "M-104 -44C-114 0 -112 48 -92 84C-72 116 -30 134 8 136C46 136 74 112 88 80C102 50 106 16 104 -12C102 -42 98 -62 90 -78C60 -136 -82 -136 -104 -44Z",
  gaunt = "M-86 -56C-96 -16 -88 24 -72 58C-66 92 -36 136 4 152C24 154 42 132 52 102C60 76 84 36 86 -2C90 -30 88 -58 80 -76C54 -138 -68 -138 -86 -56Z",
  child = "M-98 -40C-110 6 -104 50 -80 80C-60 106 -24 120 6 122C34 122 60 104 78 76C96 46 102 10 100 -16C98 -46 94 -66 86 -82C56 -142 -78 -142 -98 -40Z",
}

local dark, light = "#6a2440", "#fff4e0"

-- An eye: `side` is 1 when the nose lies to its right.
local function eye(x, y, width, height, side, mood, person)
  local _, _, open, slant, lookX, lookY = table.unpack(mood)
  local lash, half = person.lashes, width / 2
  local inner, outer = { x + side * half, y + 3 }, { x - side * half, y - 2 * lash }
  local innerHigh, outerHigh = height * open * (1 + slant * 0.9), height * open * (1 - slant * 0.35)
  local function lid(lift)
    return { outer[1] + side * width * 0.22, outer[2] - outerHigh - lift }, {
      inner[1] - side * width * 0.28, inner[2] - innerHigh - lift,
    }
  end
  local low = math.max(open, 0.25) > 0.3 and 1 or 0.45
  local a, b = lid(0)
  local almond = path("M", outer, "C", a, b, inner, "C", inner[1] - side * width * 0.25, inner[2] + height * 0.42 * low,
    outer[1] + side * width * 0.25, outer[2] + height * 0.5 * low, outer, "Z")
  local body = ""
  if open > 0.15 then
    local r, ix, iy = height * 0.66, x + lookX - side, y - height * 0.2 + lookY
    body = shape(almond, person.white) .. together(disc(ix, iy, r, person.iris) .. disc(ix, iy, r * 0.52, "#120a14")
      .. disc(ix, iy - r, r * 1.2, "#120a14", { ry = r * 0.5, opacity = 0.45 })
        .. disc(ix - r * 0.35, iy - r * 0.38, r * 0.25, "#ffffff")
      .. shape(almond, "none", { stroke = "#000000", stroke_width = 5, opacity = 0.12 }), { clip_path = clip(almond) })
  else
    body = shape(almond, mix(person.skin, dark, 0.3))
  end
  -- The upper lid: one strip, thicker and longer at its outer end. A closed eye is this strip, hanging.
  local hang = open > 0.15 and 0 or height * 0.9
  local c, d = lid(5.5 * lash + 2 - hang)
  a, b = lid(-hang)
  body = body
    .. shape(path("M", outer[1] - side * 7 * lash, outer[2] - 5 * lash + hang * 0.3, "C", c, d, inner,
      "C", inner[1] - side * width * 0.3, b[2] + 1,
    outer[1] + side * width * 0.24, a[2] + 2, outer[1], outer[2] + 1, "Z"), person.lid)
  c, d = lid(13)
  return body
    .. line(path("M", outer[1] + side * width * 0.06, outer[2] - height * 0.42,
      "C", c, d, inner[1] - side * width * 0.1, inner[2] - height * 0.5),
    mix(person.skin, "#5a2030", 0.5), 2.2, { opacity = 0.7 })
end

local function brow(x, y, width, side, mood, person)
  local lift, outerLift, t = mood[1], mood[2], person.brow
  local inner, outer = { x + side * width * 0.52, y - lift }, { x - side * width * 0.6, y - outerLift + 3 }
  local middle = { x - side * width * 0.12, y - (lift * 0.45 + outerLift * 0.55) - 7 }
  return shape(path("M", inner[1], inner[2] - t * 0.4, "Q", middle[1], middle[2] - t * 0.5, outer,
    "Q", middle[1], middle[2] + t * 0.55,
    inner[1] - side, inner[2] + t * 0.62, "Z"), person.brows)
end

-- The mouth of a mood at a place, for those who carry a beard over theirs.
function mouth(x, y, width, mood, skin, lip)
  local curve, open, wide = table.unpack(numbers(mood), 7, 9)
  local w, side, k, ink, teeth = width * wide, y - curve * 7, curve * 9, "#4a1420", "#fff6ea"
  local body = ""
  if open > 0 and curve < 0 then  -- bared teeth, corners down
    local h = w * 0.42 * open
    body = shape(
      path(
        "M", x - w / 2, side + 2, "Q", x, y - h * 0.7, x + w / 2, side, "Q", x, y + h * 0.65, x - w / 2, side + 2, "Z"
      ),
      ink
    )
      .. shape(
        path(
          "M", x - w * 0.36, y + 1, "Q", x, y - h * 0.52, x + w * 0.36, y, "L", x + w * 0.3, y + h * 0.22, "Q", x,
          y - h * 0.12, x - w * 0.3, y + h * 0.24, "Z"
        ),
        teeth
      )
  elseif open > 0 then
    local h = w * 0.42 * open
    body = shape(
      path(
        "M", x - w / 2, side, "Q", x, y + k * 0.5, x + w / 2, side - 1, "Q", x, y + k + h * 1.5, x - w / 2, side, "Z"
      ),
      ink
    )
      .. shape(
        path(
          "M", x - w * 0.42, side + 2, "Q", x, y + k * 0.6, x + w * 0.42, side + 1, "Q", x, y + k + h * 0.35,
          x - w * 0.42, side + 2, "Z"
        ),
        teeth
      )
  else
    if lip then
      body = shape(path("M", x - w * 0.46, side, "Q", x - w * 0.2, y - 7, x, y - 4,
        "Q", x + w * 0.2, y - 7, x + w * 0.46, side,
        "Q", x + w * 0.2, y + k + 8, x, y + k * 0.8 + 8, "Q", x - w * 0.25, y + k + 8, x - w * 0.46, side, "Z"), lip)
    end
    body = body
      .. shape(
        path("M", x - w / 2, side, "Q", x, y + k + 1, x + w / 2, side - 1, "Q", x, y + k + 6, x - w / 2, side, "Z"),
        ink
      )
  end
  return body
    .. line(
      path("M", x - w * 0.17, y + 17 + math.max(0, k) + open * w * 0.22, "q", w * 0.17, 5, w * 0.34, 0),
      mix(skin, "#5a2030", 0.45),
      3,
      { opacity = 0.7 }
    )
end

-- A folded triangle of paper: its far plane is dark, its ridge catches the light.
local function nose(length, skin)
  local n = length
  return shape(
    path("M", 12, -14 * n, "L", 26 + 10 * n, 42 * n, "Q", 24 + 8 * n, 54 * n, 10, 54 * n, "L", 14, 30 * n, "Z"),
    mix(skin, dark, 0.38),
    { opacity = 0.72 }
  )
    .. shape(
      path("M", 12, -14 * n, "L", 26 + 10 * n, 43 * n, "L", 14, 32 * n, "Z"),
      mix(skin, light, 0.45),
      { opacity = 0.55 }
    )
    .. line(path("M", 9, 54 * n, "q6 5 13 1"), mix(skin, "#4a1428", 0.6), 3)
end

local function wrinkles(skin, age)
  local marks = {
    "M-66 26q18 12 40 6", "M34 30q16 8 34 0", "M-12 62q-16 14 -20 34", "M44 60q12 12 12 30", "M-60 -66q50 -16 110 -2",
    "M-48 -84q44 -12 92 0",
  }
  return many(#marks, function(i) return line(marks[i], mix(skin, "#5a2030", 0.55), 2.4, { opacity = 0.6 * age }) end)
end

local function cheek(x, y, r, ry, colour)
  return disc(x, y, r, halo { { 0, colour, 0.42 }, { 0.6, colour, 0.22 }, { 1, colour, 0 } }, { ry = ry })
end

local usual = { skin = "#f3c39c", outline = "young", iris = "#3f7f86", brows = "#2a1a2c", brow = 9, eyes = { 54, 21 },
  white = "#f8f1e4", lid = "#241420",
  nose = 1, lip = "#c2505a", lashes = 1, blush = "#e8756a", age = 0 }

-- Puts the face down: its skin as one sheet, then what moves.
function face(mood, person)
  person = setmetatable(person, { __index = usual })
  local feel, skin = numbers(mood), person.skin
  local shade, outline = mix(skin, dark, 0.38), outlines[person.outline] or person.outline
  piece(shape(
    outline,
    fade({ { 0, mix(skin, light, 0.32) }, { 0.55, skin }, { 1, mix(skin, "#7a3048", 0.22) } }, 0, 0, 1, 0.35)
  ))
  -- The far side of the face is one darker plane behind a crisp fold.
  local body = shape(
    curve(
      {
        { 36, -130 }, { 58, -40 }, { 66, -6 }, { 56, 34 }, { 62, 64 }, { 44, 104 }, { 30, 150 }, { 130, 160 },
        { 130, -130 },
      },
      false,
      0.6
    ),
    shade,
    { opacity = 0.42 }
  )
  if person.blush then body = body .. cheek(-52, 44, 34, 20, person.blush) .. cheek(68, 44, 24, 17, person.blush) end
  body = body .. nose(person.nose, skin)
  if person.age > 0 then body = body .. wrinkles(skin, person.age) end
  local w, h = table.unpack(person.eyes)
  body = body
    .. shape(
      path("M", -36 - w * 0.62, -6, "q", w * 0.55, -30, w * 1.25, -4, "q", -w * 0.5, 14, -w * 1.25, 4, "Z"),
      shade,
      { opacity = 0.22 }
    )
    .. shape(
      path("M", 52 - w * 0.45, -6, "q", w * 0.42, -28, w * 0.95, 0, "q", -w * 0.4, 14, -w * 0.95, 0, "Z"),
      shade,
      { opacity = 0.25 }
    )
    .. eye(-36, 0, w, h, 1, feel, person) .. eye(53, 0, w * 0.8, h, -1, feel, person)
    .. brow(-36, -33, w, 1, feel, person) .. brow(54, -33, w * 0.78, -1, feel, person)
  if person.mouth ~= false then body = body .. mouth(16, 90, 54, feel, skin, person.lip) end
  if person.tears then
    body = body
      .. shape("M-52 20q-12 26 -3 34q11 4 13 -8q0 -12 -10 -26Z", "#cfeaff", { stroke = "#ffffff", stroke_width = 1.5 })
  end
  add(together(body, { clip_path = clip(outline) }))
end

-- The sheets that people are made of: a second, cold edge on the shade side ties them to any scene.
piece = sheets {
  edge = 1.6, edgeShare = 0.7, shadow = { 4, 6, 6, 0.42 }, rough = 1.6, shadowColour = "#1a0a24",
  rim = { "#9fc4ff", 0.5, 1.3 },
}
