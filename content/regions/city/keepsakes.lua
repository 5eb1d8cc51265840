-- Things of the town that lie in a place and are carried afterwards, so that one knows them again on their cards. All
-- are drawn round (0, 0), about 100 wide; `at` makes them larger or smaller.
require "interface"
require "stage"

local flat = { shadow = { 1, 2, 2, 0.5 }, edge = 0.8 }

-- Letters run round its rim, and somebody has bitten into it.
function churchBadge()
  sign(shape("M-14 -10L-24 46L-8 36L2 46L4 -4Z", red) .. shape("M14 -10L24 46L8 36L-2 46L-4 -4Z", "#8a1a30"))
  sign(disc(0, -12, 34, fade({ { 0, "#ffe9a0" }, { 1, "#a86a20" } }, 0, 0, 1, 1)) .. disc(0, -12, 23, "#3f6fd0"))
  add(disc(0, -12, 28, "none", { stroke = "#7a4a18", stroke_width = 5, stroke_dasharray = "2.4 2 3.6 2 1.6 2.4" }))
  sign(shape("M-4 -30H4V-17H15V-9H4V9H-4V-9H-15V-17H-4Z", cream), flat)
  add(many(3, function(i) return disc(22 + i * 4, -42 + i * 6, 3.4, "#6a4014") end))
end

-- It is broken, and costs extra for that.
function growthHormone()
  sign(shape("M-11 -44H11V-22Q34 -10 34 18V40Q34 48 24 48H-24Q-34 48 -34 40V18Q-34 -10 -11 -22Z", "#d8eee0",
    { opacity = 0.95 })
    .. shape("M-30 2Q0 10 30 0V38Q30 44 22 44H-22Q-30 44 -30 38Z", fade { { 0, "#b8f05a" }, { 1, "#3a8a2a" } }))
  sign(shape("M-14 -56H14V-42H-14Z", "#a8743c"), flat)
  -- On the label one is small, the next larger.
  sign(shape("M-24 8H16V36H-24Z", cream), flat)
  add(many(3, function(i)
    local x, h = -28 + i * 10, 3 + i * 5
    return shape(path("M", x - 4, 33, "V", 33 - h, "l2 -4 2 3 2 -3 2 4V33Z"), "#8a2040")
  end))
  add(line("M28 -14L16 -4L24 4L8 14", "#2a4a3a", 3) .. line("M16 -4L4 -8M24 4L33 10", "#2a4a3a", 2.2))
  sign(shape("M20 -20L34 -6L28 0L14 -14Z", "#e8b090"), flat)
end

-- The traveller's umbrella, open: blue, with one red panel. `tone` is the light that falls on it.
function openUmbrella(tone)
  tone = tone or function(colour) return colour end
  local cut = sheets { rough = 0.4, edge = 0.6, edgeShare = 0.8, shadow = { 1.5, 2, 2, 0.45 } }
  local panels = { "#5a5c8c", "#4a4c7c", "#3c3e6c", "#b02c3c", "#2c2c54", "#201e40" }
  cut(line("M0 -28V42Q0 49 -5 49Q-10 48 -9.5 43", tone "#7a4a34", 2.7))
  cut(many(6, function(i)
    local x0, x1 = 50 * math.cos(math.pi * (7 - i) / 6), 50 * math.cos(math.pi * (6 - i) / 6)
    return shape(path("M0 -35Q", x0 * 2 / 3, -31, x0, 0, "Q", (x0 + x1) / 2, -6.5, x1, 0, "Q", x1 * 2 / 3, -31, "0 -35Z"),
      tone(panels[i]))
  end) .. shape("M-1.2 -34.5L0 -43L1.2 -34.5Z", tone "#d8d0e0"))
end

-- ---------------------------------------------------------------- the face that a ninja wore

local face = "M-98 -36C-60 -52 -30 -57 4 -57C40 -56 70 -50 98 -40C106 30 96 96 62 134C36 160 -24 162 -54 136"
  .. "C-92 100 -106 30 -98 -36Z"
local paper = sheets { rough = 1.5, edge = 3, shadow = { 5, 10, 12, 0.5 } }

-- White paper, and one stroke of the brush where his scar is. It is 200 wide, with the eyes at (0, 0).
function ninjaMask(cut)
  (cut or paper)(shape(face, fade({ { 0, "#ffffff" }, { 0.5, "#f0e8dc" }, { 1, "#9a90a8" } }, 0, 0, 1, 0.3)))
  add(shape(
    "M14 -57C44 -56 72 -50 98 -40C106 30 96 96 62 134C48 150 34 154 20 155L30 60L10 30Z",
    "#5a4a70",
    { opacity = 0.3 }
  ))
  add(shape("M-82 -43C-60 -4 -44 40 -22 84L-26 104L-12 96L-8 122L2 100L14 112C-2 64 -16 10 -42 -52Z", "#c8283e"))
  add(line("M-66 -38L-26 56M-54 -42L-8 78", "#ffffff", 2, { opacity = 0.4 })
    .. line("M4 104Q20 97 40 104", "#5a4a60", 5))
  for _, x in ipairs { -40, 52 } do
    add(shape(path("M", x - 32, 2, "Q", x, -24, x + 31, 4, "Q", x, 19, x - 32, 2, "Z"), "#14101c"))
  end
end

-- What one sees of it from behind: its lining, and the string.
local function lining()
  paper(shape(face, fade { { 0, "#7a6a80" }, { 1, "#4a3c54" } }))
  add(line("M-94 0Q0 44 96 0", "#c8283e", 7))
end

-- It broke where the blade went through it: the left piece, or the right one.
function halfAFace(isLeft, draw)
  at(0, -30, 0.58, 0, 1, function()
    inside(path("M", isLeft and -150 or 150, -120, "H10L-22 0L20 70L-14 220H", isLeft and -150 or 150, "Z"),
      draw or ninjaMask)
  end)
end

-- Both pieces side by side.
function brokenMask(isTurned)
  for side = -1, 1, 2 do
    at(side * 6, side * 3, 0.78, side * 7, 1, function() halfAFace(side < 0, isTurned and lining or nil) end)
  end
end

-- ---------------------------------------------------------------- other small things

-- It is for a child, and about 100 long; the bird sits at the top of its handle.
function birdSpoon()
  sign(line("M0 -30L0 26", "#d8dce8", 7) .. disc(0, 36, 13, "#eef2fa", { ry = 17 }))
  add(disc(1, 37, 8, "#a8b0c8", { ry = 11 }))
  sign(shape("M-24 -36Q-22 -56 -4 -56Q-2 -66 8 -64L20 -58L9 -54Q10 -34 -8 -32Q-16 -32 -24 -36Z", red)
    .. shape("M-14 -48Q-2 -52 2 -44Q-4 -36 -14 -40Z", "#8a1a30"))
  add(disc(6, -58, 2.4, ink))
end

function labInvitation()
  sign(shape("M-32 -46H32V46H-32Z", "#d8fff4") .. shape("M-32 -46H32V-32H-32Z", "#2f8a92"))
  add(line("M-20 26H20M-20 36H8", "#7ab0b0", 3.5, { stroke_linecap = "butt" }))
  sign(shape("M-6 -24H6V-8L20 14H-20L-6 -8Z", "#e8f8f8") .. shape("M-12 2H12L20 14H-20Z", "#ff9a40"), flat)
end

-- There is weather in it.
function lightningStone()
  glow(0, 0, 52, "#7ac0ff", 0.7)
  sign(shape("M-34 10L-18 -34L20 -36L38 0L16 36L-20 34Z", "#2a3a70")
    .. shape("M-18 -34L20 -36L2 -4Z", "#8fc4ff")
    .. shape("M20 -36L38 0L2 -4Z", "#4a7ad0")
    .. shape("M-34 10L-18 -34L2 -4Z", mix("#8fc4ff", "#4a7ad0", 0.5)) .. shape("M38 0L16 36L2 -4Z", "#22305e"))
  sign(shape("M6 -26L-12 4H0L-6 28L16 -6H3Z", "#fff6c8"), flat)
end

-- ---------------------------------------------------------------- a photograph in two halves

local sepia, dark = "#d8b890", "#5a3a34"
local nose = "M2 -56Q14 -40 12 -34Q6 -30 -2 -34"  -- a family has one
local print = sheets { rough = 1.5, edge = 1.9, edgeShare = 0.85, shadow = { 6, 8, 7, 0.45 }, shadowColour = "#140a1c" }

local function blanket(outline)
  print(shape(outline, "#a87860"))
  inside(outline, function()
    add(many(14, function(i) return line(path("M", -250 + i * 72 - 300, -30, "l", 24, 240), "#d8a888", 15) end))
  end)
end
local function bedroom(picture)
  add(shape(picture, halo { { 0, sepia }, { 1, "#8a6450" } }))
  add(many(14, function(i) return line(path("M", -330 + i * 52, -200, "V", -10), "#b08c6c", 5) end))
end

-- Two children lay under one blanket, and each half has kept one of them. About 440 wide.
function photoOfOni()
  print(shape("M-220 -208H224L192 -122L228 -70L190 -10L222 52L196 110L218 190L206 210H-220Z", white),
    { rough = 3, shadow = { 0, 16, 22, 0.7 } })
  local picture = "M-196 -182H200L172 -120L206 -70L168 -10L200 50L176 110L190 160H-196Z"
  inside(picture, function()
    bedroom(picture)
    print(shape("M-180 -60Q-40 -110 200 -66V50H-180Z", "#f4e4c8"))
    print(disc(-14, -64, 62, "#e8c49a", { ry = 66 }))
    print(shape("M-78 -66C-88 -146 60 -150 52 -68Q32 -106 0 -98Q-40 -110 -78 -66Z", dark))
    -- He looks at somebody who isn't there any more.
    add(disc(-24, -58, 11, white, { ry = 9 }) .. disc(24, -58, 11, white, { ry = 9 }))
    add(disc(-18, -57, 6, dark) .. disc(30, -57, 6, dark) .. line(nose .. "M-8 -18q14 8 26 -3", dark, 4.5))
    blanket "M-210 20Q-10 -28 230 12V210H-210Z"
    -- Her hand.
    print(shape("M250 20Q190 8 158 22Q126 20 104 28Q100 37 114 38L138 37"
      .. "Q116 41 100 48Q100 57 114 56L142 50Q124 57 114 65Q117 74 129 70L154 60Q144 68 142 76Q150 82 162 73Q180 64 250 62Z", "#f0cca4"))
  end)
end

function photoOfRose()
  print(shape("M224 -208H-188L-220 -122L-184 -70L-222 -10L-190 52L-216 110L-194 190L-206 210H224Z", white),
    { rough = 3, shadow = { 0, 16, 22, 0.7 } })
  local picture = "M200 -182H-160L-192 -122L-156 -70L-194 -10L-162 52L-188 110L-170 160H200Z"
  inside(picture, function()
    bedroom(picture)
    print(shape("M200 -66Q40 -110 -220 -60V50H200Z", "#f4e4c8"))
    print(shape("M-76 -50C-96 -178 108 -178 90 -50Q122 30 84 44H-66Q-104 20 -76 -50Z", "#3a2430"))
    print(disc(6, -74, 58, "#f0cca4", { ry = 62 }))
    print(shape("M-56 -82C-46 -146 64 -146 70 -78Q34 -120 6 -116Q-30 -114 -56 -82Z", "#3a2430"))
    add(disc(-20, -68, 11, white, { ry = 9 }) .. disc(26, -68, 11, white, { ry = 9 }))
    add(disc(-26, -67, 6, dark) .. disc(20, -67, 6, dark))
    at(3, -12, 1, 0, -1, function() add(line(nose, dark, 4.5)) end)
    -- His nose, and most of the blanket.
    blanket "M-240 6Q0 -46 230 -30V210H-240Z"
  end)
end
