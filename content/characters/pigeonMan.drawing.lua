-- The pigeon has one letter to deliver, and isn't allowed to say. Coo.
require "standing"
figure()

local grey, green, violet, navy, brass, cream = "#9aa4c0", "#3fa08a", "#9a5ac0", "#2a3a78", "#e8b850", "#f6ecd6"
local down = sheets {
  edge = 1.6, edgeShare = 0.65, shadow = { 3, 6, 6, 0.42 }, rough = 1.6, shadowColour = "#0a1028",
  rim = { "#c8d8ff", 0.4, 1.2 },
}

local function wing(s)
  for i = 5, 0, -1 do
    at(s * (160 - i * 7) + 8, 300 + i * 34, 1, s * (14 - i * 7), s, function()
      down(shape(
        "M-30 -10C-80 40 -96 160 -60 270C-20 220 20 100 20 0Z",
        fade(
          { { 0, mix(grey, "#ffffff", 0.4 - i * 0.05) }, { 0.6, mix(grey, "#3a4468", i * 0.08) }, { 1, "#2a3050" } },
          0,
          0,
          0.4,
          1
        )
      ))
      add(line("M-10 0C-40 80 -60 160 -60 256", "#4a5478", 3, { opacity = 0.5 }))
    end)
  end
end

part("body", function()
  wing(1)
  neck(grey, 1)
  piece(
    shape(
      "M-76 176C-150 200 -200 270 -210 380C-220 560 -190 680 "
        .. whole("-170 760H190C212 680", "-176 780Q-120 836 -20 822L10 782L42 822Q140 834 196 776C212 680")
        .. " 240 560 226 380C216 270 160 200 84 176Z",
      cloth(navy, 0.26, 0.5)
    ),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  -- A chest that takes up most of the uniform.
  down(shape(
    "M-70 176C-130 260 -130 400 8 440C146 400 148 260 84 176Z",
    fade({ { 0, "#ffffff" }, { 0.6, "#c8cede" }, { 1, "#7a84a4" } }, 0, 0, 0.5, 1)
  ))
  for row = 0, 3 do
    add(many(6 - row, function(i)
      return line(
        path("M", -74 + row * 14 + i * 28 - 22, 262 + row * 38, "q13 20 26 0"),
        "#7a84a4",
        4,
        { opacity = 0.6 }
      )
    end))
  end
  add(many(5, function(i) return disc(-30, 466 + i * 46, 9, brass) .. disc(50, 466 + i * 46, 9, brass) end))
  piece(shape("M-176 250L-146 226L184 520L168 556Z", "#7a4a34"), { shadow = { 2, 5, 4, 0.5 } })
  at(170, 560, 1, 5, 1, function()
    piece(
      shape("M-76 -60H76V70H-76Z", "#8a5238")
        .. shape("M-80 -66H80V0Q0 40 -80 0Z", "#a86a48")
        .. disc(0, 12, 11, brass)
        .. shape("M-50 -86h60v30h-60ZM4 -96h48v40h-48Z", cream),
      { shadow = { 3, 7, 6, 0.5 } }
    )
  end)
  wing(-1)
  -- The letter. Held where nobody can read the address.
  at(-20, 452, 1, -9, 1, function()
    piece(
      shape("M-96 -58H96V62H-96Z", cream) .. line("M-96 -58L0 14L96 -58", "#b8a080", 4),
      { shadow = { 3, 8, 6, 0.5 } }
    )
    piece(disc(0, 12, 21, "#c8283e") .. line("M-8 12l6 8l12 -16", "#ffb0a8", 4), { shadow = { 1, 3, 2, 0.45 } })
  end)
  down(shape("M-150 430C-110 410 -80 430 -84 452L-110 448L-88 470L-116 466L-104 490C-140 490 -160 460 -150 430Z", grey))
end)

part("head", function()
  down(shape(
    "M-80 40C-96 110 -90 170 -66 214Q8 262 88 212C108 166 104 110 90 40Z",
    fade({ { 0, green }, { 0.45, violet }, { 1, mix(grey, "#3a4468", 0.3) } }, 0, 0, 0.4, 1)
  ))
  for row = 0, 3 do
    add(many(6, function(i)
      return line(
        path("M", -86 + i * 26 + row % 2 * 12, 90 + row * 32, "q12 18 24 0"),
        row < 2 and "#a8ffe0" or "#e8c0ff",
        3.4,
        { opacity = 0.5 }
      )
    end))
  end
  down(shape(
    "M-108 -8C-112 -90 -60 -132 8 -132C78 -132 126 -90 120 -8C118 60 74 98 8 98C-60 98 -106 60 -108 -8Z",
    fade({ { 0, "#e8ecf8" }, { 0.5, grey }, { 1, "#3a4468" } }, 0, 0, 1, 0.5)
  ))
  -- Eyes at the sides: it sees both ends of a corridor and worries about each.
  for _, e in ipairs { { -58, -16, 34 }, { 76, -18, 28 } } do
    add(disc(e[1], e[2], e[3] + 5, cream)
      .. disc(e[1], e[2], e[3], "#f08a3a")
      .. disc(e[1] + 3, e[2], e[3] * 0.46, "#140a14")
      .. disc(e[1] - 5, e[2] - 8, e[3] * 0.2, "#ffffff"))
  end
  add(line("M-90 -66Q-56 -86 -26 -62M48 -66Q78 -84 106 -66", "#3a4468", 8))
  piece(
    shape(
      "M-18 4Q14 -16 46 4C52 40 34 84 12 106C-4 80 -22 40 -18 4Z",
      fade({ { 0, "#ffd890" }, { 0.5, "#e0a050" }, { 1, "#8a5028" } }, 0, 0, 1, 0.5)
    )
      .. shape("M-14 6Q14 -18 42 6Q34 22 14 20Q-6 22 -14 6Z", "#ffffff"),
    { shadow = { 3, 6, 5, 0.45 } }
  )
  add(line("M-10 52Q14 64 36 50", "#7a4020", 4))
  -- Post office, second class.
  piece(
    shape("M-96 -90C-104 -170 -50 -192 8 -192C70 -192 118 -170 108 -90Q8 -120 -96 -90Z", cloth(navy, 0.3, 0.5)),
    { shadow = { 2, 6, 5, 0.45 } }
  )
  piece(
    shape("M-102 -114Q8 -146 114 -114V-88Q8 -118 -102 -86Z", "#c8283e")
      .. shape("M-84 -84C-40 -108 60 -108 104 -84C90 -54 50 -66 10 -66C-30 -66 -70 -52 -84 -84Z", "#14183c"),
    { shadow = { 2, 7, 5, 0.5 } }
  )
  piece(
    disc(8, -140, 23, brass) .. shape("M-8 -136C-2 -152 16 -154 24 -146C16 -142 12 -132 2 -130Z", navy),
    { shadow = { 1, 4, 3, 0.45 } }
  )
end)

-- Regulation trousers, and below them what no regulation foresaw.
stands(function()
  claw({ 92, 920 }, { 96, 1094 }, 0.7)
  leg({ 74, 740 }, { 100, 850 }, { 92, 950 }, "#1e2a5c", { widths = { 128, 108, 92 } })
  claw({ -64, 930 }, { -64, 1112 }, -0.2)
  leg({ -48, 740 }, { -70, 850 }, { -64, 962 }, "#2c3a78", { widths = { 128, 108, 92 } })
  add(line("M-98 800C-118 850 -112 900 -106 950M140 800C152 850 144 900 136 940", "#c8283e", 9))
end, { shadow = 200 })
