-- What the lake has left of Rosebeth: her own pose in bone, so that she can come back into it. Measured as people are,
-- from the point between the eyes.
require "people"

local bone, hollow, rose, gold = "#f2ead8", "#221a38", "#c8405a", "#e0b060"
local near = { shadow = { 3, 6, 6, 0.5 } }

-- Thick at both ends, as dogs like them.
local function long(a, b, width, tone)
  local dx, dy = b[1] - a[1], b[2] - a[2]
  local length = math.sqrt(dx * dx + dy * dy)
  local nx, ny = -dy / length * width * 0.5, dx / length * width * 0.5
  piece(line(path("M", a, "L", b), tone or bone, width)
    .. disc(a[1] + nx, a[2] + ny, width * 0.66, tone or bone) .. disc(a[1] - nx, a[2] - ny, width * 0.66, tone or bone)
    .. disc(b[1] + nx, b[2] + ny, width * 0.6, tone or bone) .. disc(b[1] - nx, b[2] - ny, width * 0.6, tone or bone),
    near)
end

-- Of the feathers only the quills are left, and here and there a tuft.
local function quills()
  for i = -6, 6 do
    local a = math.rad(i * 15.5 - 90)
    local x, y, length = 10 + i * 13, 236 + math.abs(i) * 4, 400 - math.abs(i) * 12 - i % 2 * 46
    local tip = { x + math.cos(a) * length, y + math.sin(a) * length }
    piece(line(path("M", x, y, "L", tip), "#cfd6e8", 9), near)
    if i % 3 ~= 0 then
      at(tip[1], tip[2], 1, i * 15.5, 1, function()
        piece(shape("M0 -16C-22 20 -20 70 0 104C8 78 22 60 8 44C24 34 16 0 0 -16Z", "#3a4a80"), near)
      end)
    end
  end
end

local function trunk()
  piece(many(9, function(i) return disc(6 + i % 2 * 2, 130 + i * 43, 17, bone, { ry = 15 }) end), near)
  for i = 0, 5 do
    local y, half = 226 + i * 40, 138 - math.abs(i - 1.6) * 15
    piece(line(path("M", 6, y, "C", -half * 0.7, y - 34, -half * 1.1, y + 6, -half * 0.82, y + 44), bone, 15)
      .. line(path("M", 10, y, "C", half * 0.76, y - 34, half * 1.16, y + 6, half * 0.86, y + 44),
        mix(bone, "#4a4a78", 0.18), 15), near)
  end
  piece(line("M-140 222Q-70 186 6 214Q84 184 146 220", bone, 17), near)
  piece(shape("M-96 520C-124 560 -104 628 -54 628C-30 660 44 660 66 628C116 628 134 560 112 520C70 556 50 560 8 552"
    .. "C-34 560 -56 556 -96 520Z", bone) .. disc(-44, 590, 20, hollow) .. disc(60, 590, 20, hollow), near)
end

-- Both hands rest where the belt was, and hold on to it.
local function hand(x, y, flip)
  at(x, y, 1, 0, flip, function()
    piece(many(4, function(i)
      return line(path("M", -10, i * 5, "L", 20, -22 + i * 13, "L", 44, -14 + i * 14), bone, 9)
    end), near)
  end)
end

local function skull()
  piece(shape("M-88 -40C-96 -130 -50 -172 8 -172C66 -172 104 -128 94 -40C92 -6 82 18 66 34L58 84Q8 106 -42 84L-54 34"
    .. "C-72 18 -84 -6 -88 -40Z", cloth(bone, 0.3, 0.24)), near)
  piece(shape("M-44 92Q8 114 58 92L52 124Q34 150 8 150Q-20 150 -36 124Z", mix(bone, "#4a4a78", 0.12)), near)
  add(disc(-36, -6, 29, hollow, { ry = 26 }) .. disc(52, -6, 26, hollow, { ry = 25 })
    .. shape("M10 26L-4 56Q10 62 22 56Z", hollow)
    .. line("M-30 80V100M-12 84V106M8 86V108M28 84V106M46 80V100", "#8a7a84", 4))
  glow(-34, -6, 26, "#8affa0", 0.7)
  glow(52, -6, 24, "#8affa0", 0.7)
  -- Combed to the last.
  piece(strand({ 8, -178 }, { 34, -172 }, { -104, -40 }, "#e8ecff", { bend = 0.36, belly = 0.02 }), near)
  piece(line("M30 -168Q70 -196 92 -236M34 -166Q84 -176 120 -196", "#cfd6e8", 7) .. disc(40, -168, 14, gold)
    .. disc(40, -168, 7, rose), near)
end

function rosebethsBones()
  quills()
  for _, s in ipairs { 1, -1 } do
    local tone = s > 0 and mix(bone, "#4a4a78", 0.25) or bone
    long({ 8 + s * 74, 612 }, { 8 + s * 66, 812 }, 26, tone)
    long({ 8 + s * 66, 846 }, { 8 + s * 44, 1030 }, 22, tone)
    piece(line(path("M", 8 + s * 44, 1052, "l", s * 16, 50, "M", 8 + s * 44, 1052, "l", s * -10, 54,
      "M", 8 + s * 44, 1052, "l", s * 36, 34), tone, 11), near)
  end
  trunk()
  long({ 146, 238 }, { 232, 410 }, 24, mix(bone, "#4a4a78", 0.22))
  long({ 232, 436 }, { 118, 508 }, 20, mix(bone, "#4a4a78", 0.22))
  long({ -142, 240 }, { -232, 412 }, 24)
  long({ -232, 440 }, { -116, 484 }, 20)
  piece(shape("M-112 500Q8 534 130 500L128 524Q8 560 -112 526Z", rose)
    .. shape("M108 500C128 476 164 486 160 510C180 524 152 548 126 534C102 546 86 524 108 500Z", mix(rose, "#ffffff", 0.1)),
    near)
  hand(-108, 486, 1)
  hand(118, 510, -1)
  skull()
end
