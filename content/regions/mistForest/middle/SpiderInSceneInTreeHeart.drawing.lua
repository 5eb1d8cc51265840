-- One of the queen's children, whom she sends down to look in at all the windows: dressed in white, and with a napkin
-- on.
require "beasts"
drawing { width = 1280, height = 720, scale = 1, grain = 0.2 }

local night, wool, pale = "#2a1830", "#e4dce8", "#ffffff"
local small = { shadow = { 2, 4, 3, 0.5 }, edge = 1.1 }
local fibre = { shadow = { 1, 2, 1, 0.3 }, edge = 0.8, edgeShare = 0.5 }

-- Her needles, already on the way to his size: hip, knee and foot of each.
local function legs(side)
  return function()
    for i, leg in ipairs { { 34, -28, 150, -178, 214, 44 }, { 44, -12, 178, -112, 268, 92 },
      { 44, 6, 150, -52, 206, 128 }, { 34, 22, 96, -4, 108, 150 } } do
      local hx, hy, kx, ky, fx, fy = side * leg[1], leg[2], side * leg[3], leg[4], side * leg[5], leg[6]
      local dark = 0.42 - i * 0.1
      hide(line(path("M", hx, hy, "Q", (hx + kx) / 2, ky - 8, kx, ky), mix(wool, night, dark), 22))
      hide(shape(path("M", kx - 9, ky, "L", fx, fy, "L", kx + 9, ky, "Z"),
        fade { { 0, mix("#f6dcc4", night, dark) }, { 1, "#5c3048" } }), small)
      hide(disc(kx, ky, 15, mix("#fff0dc", night, dark)), small)
    end
  end
end
-- A ball of white wool, wound in two directions.
local function ball()
  local outline = curve { { 0, -200 }, { 70, -180 }, { 104, -118 }, { 92, -48 }, { 46, 4 }, { -46, 4 }, { -94, -48 },
    { -104, -118 }, { -70, -180 } }
  hide(shape(outline, wool), { rim = { pale, 0.3, 1.2 } })
  inside(outline, function()
    for i, turn in ipairs { 62, -30 } do
      at(0, -100, 1, turn, 1, function()
        hide(many(18, function(k)
          local y = -130 + k * 14 + i * 5
          return line(path("M-150", y + 26, "Q0", y - 22, 150, y + 26),
            mix(wool, k % 3 == 0 and pale or "#a894b4", 0.6), 10)
        end), fibre)
      end)
    end
  end)
  add(shape(
    outline,
    halo({ { 0, "#ffffff", 0.4 }, { 0.5, "#8a6a94", 0.1 }, { 1, "#2a1030", 0.75 } }, -40, -160, 180, true)
  ))
end
local eyesAt = { { -27, -4, 21 }, { 27, -4, 21 }, { -55, -20, 9 }, { 54, -20, 9 }, { -16, -36, 8 }, { 17, -36, 8 } }
local function head()
  hide(shape(curve { { -72, -26 }, { -36, -60 }, { 36, -60 }, { 72, -26 }, { 62, 34 }, { 0, 58 }, { -62, 34 } },
    mix(wool, "#a884a4", 0.35)), { rim = { pale, 0.3, 1.2 } })
  for _, e in ipairs(eyesAt) do add(disc(e[1], e[2], e[3] + 3, night)) end
  hide(shape("M-44 38Q0 62 44 38L58 104L22 92L0 122L-22 92L-58 104Z", "#fffaf0")
    .. line("M-34 58Q0 76 34 58", "#c8283e", 5), small)
end
local function eyes()
  for _, e in ipairs(eyesAt) do
    add(disc(e[1], e[2], e[3] * 0.8, "#ffb040") .. disc(e[1], e[2] + 1, e[3] * 0.42, night)
      .. disc(e[1] - e[3] * 0.3, e[2] - e[3] * 0.36, e[3] * 0.22, "#ffffff"))
  end
end
local function burning()
  for i = 1, 2 do
    local e = eyesAt[i]
    glow(e[1], e[2], e[3] * 3.2, "#ff3a2a", 0.95)
    add(disc(e[1], e[2], e[3] * 0.8, "#fff0c0"))
  end
end

puppet(640, 440, {
  { "body", nil, 0, 0, 0, 20, ball },
  { "legsLeft", "body", 0, 0, 0, 10, legs(-1) },
  { "legsRight", "body", 0, 0, 0, 11, legs(1) },
  { "head", "body", 0, 20, 0, 30, head },
  { "eyes", "head", 0, 0, 0, 31, eyes },
  { "eyesBurn", "head", 0, 0, 0, 32, burning, { light = true, scale = 0.75 } },
})
group("thread", { joint = { 640, 250 } }, function() add(line("M640 -1200V250", "#fff4e8", 3, { opacity = 0.7 })) end)
