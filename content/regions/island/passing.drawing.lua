-- What passes by on the way up from the island: what came along, who has let go, and what others have left up there.
require "interface"
require "regions/island/aurora"
drawing { loose = true, width = 1520, height = 240, scale = 1.6, grain = 0.12 }

local function each(name, x, draw) group(name, { joint = { x, 120 } }, function() at(x, 120, 1, 0, 1, draw) end) end
local function cutOut(colour) return { rough = 1, edge = 2, edgeColour = colour, edgeShare = 0.9, shadow = { 3, 5, 5, 0.4 } } end

-- Clods of the island. On one a daisy still stands, and on one somebody's washing line.
local night = cutOut "#8fffc8"
local function clod(wide, deep)
  sheet(shape(path("M", -wide, -8, "Q", -wide * 0.8, deep * 0.7, -wide * 0.2, deep * 0.8, "L", 2, deep, "L", wide * 0.3,
    deep * 0.7, "Q", wide * 0.9, deep * 0.6, wide, -8, "Z"), "#1d4450")
    .. disc(-wide * 0.3, deep * 0.34, 6, "#3a6a70") .. disc(wide * 0.4, deep * 0.2, 4, "#3a6a70"), night)
  sheet(shape(path("M", -wide - 4, -4, "Q", -wide * 0.5, -22, 0, -16, "T", wide + 4, -4, "L", wide * 0.6, 6, "L",
    wide * 0.2, -2, "L", -wide * 0.2, 8, "L", -wide * 0.6, -2, "Z"), "#2f8f78"), night)
end
each("clod1", 70, function()
  add(line("M0 -14Q4 -34 0 -52", "#4fb890", 4))
  sheet(many(8, function(i)
    local turn = i * math.pi / 4
    return disc(math.cos(turn) * 11, -56 + math.sin(turn) * 11, 6.4, "#f4fff8")
  end) .. disc(0, -56, 7, "#f0b850"), night)
  clod(44, 46)
end)
each("clod2", 220, function()
  add(line("M-44 -14V-62M44 -14V-62M-44 -58Q0 -46 44 -58", "#d8c8a0", 3.4))
  sheet(shape("M-26 -54L-8 -50L-10 -26L-26 -28Z", "#c8583a") .. shape("M8 -50L28 -54L30 -30L20 -32L18 -22L8 -24Z", "#f4ecd8"),
    night)
  clod(58, 40)
end)
each("clod3", 340, function() clod(26, 30) end)

-- One of the paper people, alone. Nobody is meant to be that.
each("letGo", 440, function()
  sheet(disc(0, -40, 13, "#8fffc8")
    .. shape("M-7 -28H7L40 -50L44 -42L12 -10L20 22L24 50H12L0 24L-12 50H-24L-20 22L-12 -10L-44 -42L-40 -50Z", "#8fffc8"),
    cutOut "#e8fff4")
end)

-- Two of the sky, as they come down when it lets go: their hands are still out to both sides.
for i, seed in ipairs { 1, 5 } do
  each("comesDown" .. i, 1180 + i * 110, function()
    sheet(dolls(function() return 50 end, { from = -48, to = 48, size = 100, colour = "#8fffc8", seed = seed }), night)
  end)
end

each("fallingStar", 540, function()
  add(shape("M0 96Q5 -20 5 -34Q5 -42 0 -42Q-5 -42 -5 -34Q-5 -20 0 96Z",
    fade { { 0, "#ffffff", 0.95 }, { 0.3, "#d8ccff", 0.5 }, { 1, "#b8a8ff", 0 } }))
end)
each("speed", 600, function()
  add(shape("M0 100Q7 0 0 -100Q-7 0 0 100Z", fade { { 0, "#ffffff", 0 }, { 0.5, "#ffffff", 1 }, { 1, "#ffffff", 0 } }))
end)

-- They had been told that they wouldn't need any of it.
local space = cutOut "#c8b8ff"
each("shoe", 700, function()
  sheet(shape("M-40 -30L-12 -34L-6 -6Q26 0 42 14Q46 24 42 30H-40Z", "#8a5a4a")
    .. shape("M-42 24H44V34H20L18 30H-18L-20 38H-42Z", "#4a2c34"), space)
  add(line("M-12 -22L0 -26M-10 -12L4 -16M-4 -4L8 -10", "#f4e6c8", 3.4))
end)
each("spoon", 810, function()
  sheet(disc(0, -36, 15, "#d8d8e8", { ry = 21 }) .. shape("M-4 -18H4L7 54Q0 62 -7 54Z", "#c0c0d8"), space)
  add(disc(-3, -38, 8, "#9898b8", { ry = 13 }))
end)
each("mug", 910, function()
  sheet(disc(30, 2, 16, "none", { stroke = "#c8583a", stroke_width = 9 }) .. shape("M-28 -30H28L24 32H-24Z", "#d8684a"), space)
  sheet(disc(0, -30, 28, "#7a2c24", { ry = 8 }), space)
  add(shape("M-9 -6Q0 -16 0 -4Q0 -16 9 -6Q8 6 0 14Q-8 6 -9 -6Z", "#f4e6c8"))
end)
each("umbrella", 1030, function()
  add(line("M0 -40V48Q0 60 -10 58T-16 48", "#c89a58", 5))
  sheet(shape("M-58 -2Q-50 -52 0 -56Q50 -52 58 -2Q44 -12 29 -2Q14 -12 0 -2Q-14 -12 -29 -2Q-44 -12 -58 -2Z", "#3f7fb0")
    .. shape("M-29 -2Q-20 -44 0 -56Q20 -44 29 -2Q14 -12 0 -2Q-14 -12 -29 -2Z", "#5fa0c8"), space)
end)
each("alarmClock", 1160, function()
  sheet(disc(-20, -34, 13, "#e8b04a") .. disc(20, -34, 13, "#e8b04a") .. shape("M-28 24L-36 42L-20 34ZM28 24L36 42L20 34Z",
    "#a8702c") .. disc(0, 0, 36, "#e8b04a"), space)
  sheet(disc(0, 0, 27, "#f8f0dc"), space)
  add(line("M0 0V-18M0 0L-11 9", "#3a2444", 4))
end)
