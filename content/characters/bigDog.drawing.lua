-- The big dog says woof. It means tomorrow.
require "standing"
figure()

local stone, moss, cape, gold = "#9aa0a8", "#6f9a4a", "#e0483a", "#f0b840"
local hewn = sheets {
  rough = 2.8, edge = 2.2, edgeShare = 0.65, shadow = { 5, 9, 8, 0.45 }, shadowColour = "#14121c",
  rim = { "#9fc4ff", 0.4, 1.3 },
}
local function rock(dark)
  return fade({ { 0, "#eceae2" }, { 0.45, stone }, { 1, mix("#44465a", "#0a0a14", dark or 0) } }, 0, 0, 1, 0.5)
end

part("body", function()
  piece(
    shape(whole("M-110 130C-260 180 -330 420 -360 760H-60ZM120 130C280 180 340 420 376 760H60Z",
      "M-110 130C-260 180 -330 420 -370 800Q-220 826 -60 806ZM120 130C280 180 340 420 386 800Q230 826 60 806Z"),
      cloth(cape, 0.25, 0.5)),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds({ { { -190, 260 }, { -300, 760 }, { -230, 760 } }, { { 200, 260 }, { 250, 760 }, { 320, 760 } } }, 0.35)
  hewn(shape(
    "M-130 120C-210 190 -256 320 -240 470C-250 590 -250 680 "
      .. whole("-240 760H260C268 680", "-236 770Q-236 816 -190 820H210Q258 816 258 770C268 680")
      .. " 262 590 252 470C262 320 220 190 144 120Z",
    rock()
  ))
  -- A chest that has been carved by somebody who liked chests.
  for row = 0, 4 do
    for i = 0, 4 - row % 2 do
      local x, y = -94 + i * 52 + row % 2 * 26, 256 + row * 44
      add(line(
        path("M", x - 20, y - 14, "Q", x - 16, y + 12, x + 2, y + 24, "Q", x + 18, y + 8, x + 20, y - 14),
        "#4a4c62",
        5,
        { opacity = 0.5 }
      )
        .. line(path("M", x - 16, y - 12, "Q", x - 12, y + 12, x + 4, y + 24), "#ffffff", 2.4, { opacity = 0.35 }))
    end
  end
  hewn(
    shape(
      "M-160 520Q-104 440 -44 520C-30 590 -26 680 "
        .. whole("-30 760H-190C-190 690", "-26 790Q-30 830 -70 832H-160Q-204 830 -200 790C-194 690")
        .. " -180 600 -160 520ZM60 520Q120 436 176 520C194 600 204 690 "
        .. whole("206 760H50C44 680", "214 790Q214 830 176 832H80Q40 830 42 790C42 680") .. " 46 590 60 520Z",
      rock(0.15)
    ),
    { shadow = { 3, 8, 6, 0.45 } }
  )
  add(line("M200 250L170 290L190 320L160 360M-220 420L-190 440L-204 476", "#3a3c50", 5, { opacity = 0.7 }))
  add(many(20, function(i)
    return disc(
      150 + (i * 53) % 90,
      420 + (i * 67) % 300,
      12 + (i * 5) % 14,
      moss,
      { opacity = 0.55, ry = 8 + (i * 3) % 7 }
    )
  end))
  piece(
    shape("M-150 112Q10 214 160 106L170 152Q10 268 -160 160Z", "#a82a2a")
      .. disc(10, 218, 33, gold)
      .. line("M-4 206h26M8 206v26M-4 232h26", "#8a4a14", 7),
    { shadow = { 2, 7, 5, 0.5 } }
  )
end)

part("necklace", { hidden = true }, function()
  for i = 0, 16 do
    local a = math.pi * (i + 0.5) / 17
    piece(
      disc(
        10 - 170 * math.cos(a),
        150 + 190 * math.sin(a),
        20,
        "none",
        { stroke = i % 2 == 0 and gold or "#b87a20", stroke_width = 11, ry = 15 }
      ),
      { shadow = { 2, 5, 4, 0.5 } }
    )
  end
  piece(
    disc(10, 372, 56, fade({ { 0, "#fff0a0" }, { 0.5, gold }, { 1, "#8a4a14" } }, 0, 0, 1, 1))
      .. line("M-10 348q20 -16 34 2q6 16 -14 26q-22 8 -22 24h40", "#8a4a14", 9),
    { shadow = { 2, 6, 4, 0.5 } }
  )
end)

part("head", function()
  hewn(shape("M-120 -84C-190 -100 -230 -20 -216 90C-210 150 -170 160 -150 110C-138 50 -130 0 -110 -40Z", rock()))
  hewn(shape("M130 -84C200 -96 236 -20 222 84C214 146 176 152 160 104C150 50 140 0 124 -40Z", rock(0.35)))
  hewn(shape(
    "M-146 0C-160 -110 -90 -176 8 -176C110 -176 172 -110 160 0C168 90 120 176 12 180C-90 178 -152 90 -146 0Z",
    rock()
  ))
  add(shape(
    "M70 -160C120 -70 120 90 60 172C136 156 164 70 160 0C172 -90 130 -150 70 -160Z",
    "#20223a",
    { opacity = 0.25 }
  ))
  -- Heavy lids, heavier brows.
  for _, e in ipairs { { -56, -18, 22 }, { 78, -20, 18 } } do
    add(disc(e[1], e[2], e[3], "#1c1a24")
      .. disc(e[1] - 6, e[2] - 6, e[3] * 0.3, "#ffffff")
      .. shape(
        path(
          "M", e[1] - 30, e[2] - 2, "Q", e[1], e[2] - 26, e[1] + 30, e[2] - 4, "L", e[1] + 28, e[2] - 30, "H",
          e[1] - 30, "Z"
        ),
        mix(stone, "#5a5c70", 0.2)
      ))
  end
  hewn(
    shape(
      "M-100 -46C-80 -74 -40 -74 -22 -48L-26 -32Q-60 -54 -98 -30ZM44 -48C62 -74 100 -74 122 -50L120 -34Q84 -54 48 -32Z",
      mix(stone, "#ffffff", 0.25)
    ),
    { shadow = { 2, 5, 3, 0.4 } }
  )
  hewn(
    shape(
      "M12 18C-30 14 -90 40 -112 100C-106 150 -60 156 -20 130L12 114L46 130C88 156 128 146 134 98C112 40 56 14 12 18Z",
      "#d6d4d0"
    ),
    { shadow = { 3, 8, 6, 0.45 } }
  )
  piece(
    shape("M-26 20Q12 -4 52 20Q52 50 12 64Q-24 50 -26 20Z", "#24222e") .. disc(0, 22, 10, "#9a98b0", { ry = 6 }),
    { shadow = { 1, 4, 3, 0.5 } }
  )
  add(line("M12 64V114", "#24222e", 6)
    .. many(6, function(i) return disc(i < 4 and -84 + i * 18 or 30 + i * 12, 84 + (i * 7) % 22, 4, "#6a687a") end)
    .. shape("M-10 130Q12 176 36 130Q12 146 -10 130Z", "#d85a70"))
  add(disc(-104, -100, 24, moss, { opacity = 0.65, ry = 14 })
    .. disc(-80, -122, 15, moss, { opacity = 0.6, ry = 10 })
    .. line("M120 60L138 84L126 104", "#3a3c50", 4))
end)

part("hairTonic", { hidden = true }, function()
  -- It works on stone. Nobody knows about the rest.
  local d = dice(7)
  local tonic = sheets {
    edge = 1.5, edgeShare = 0.5, shadow = { 3, 6, 5, 0.42 }, rough = 1.6, shadowColour = "#2a1208",
  }
  for row, o in ipairs { { 8, 30, 150, 40 }, { 6, 38, 120, 14 }, { 4, 44, 84, -10 } } do
    for i = -3, 3 do
      local x, foot = 8 + i * o[2], -104 - row * 16 + i * i * 5
      tonic(strand(
        { x - 34, foot },
        { x + 34, foot },
        { x + i * 16 + 46, foot - o[3] + i * i * 4 + d:between(-8, 8) },
        mix("#e08a3a", (i + row) % 2 == 0 and "#ffe0a0" or "#8a3a18", 0.22),
        { bend = -0.24, belly = -0.16 }
      ))
    end
  end
  tonic(shape(
    "M-138 -64C-110 -124 -60 -146 8 -148C80 -146 130 -122 152 -66C120 -92 70 -108 8 -108C-56 -108 -106 -92 -138 -64Z",
    fade({ { 0, "#ffd890" }, { 0.5, "#e08a3a" }, { 1, "#8a3a18" } }, 0, 0, 1, 0.4)
  ))
end)

part("glasses", { hidden = true }, function()
  piece(
    shape(
      "M-120 -46H-4L12 -32L28 -46H140L132 6Q124 28 88 28Q50 28 38 -6L12 -16L-14 -6Q-26 30 -66 30Q-108 30 -114 6Z",
      "#16121c"
    )
      .. shape("M-102 -34L-52 -34L-86 16Q-104 6 -102 -34ZM50 -34H90L62 12Q48 0 50 -34Z", "#e08a6a", { opacity = 0.7 }),
    { shadow = { 2, 7, 5, 0.55 } }
  )
  add(line("M-120 -44L-148 -54M140 -44L164 -56", "#16121c", 10))
end)

-- He sits. He has sat since the square was a wood.
local function claws()
  add(line("M-142 806v24M-110 810v24M-78 806v24M92 806v24M126 810v24M160 806v24", "#4a4c62", 6, { opacity = 0.7 }))
end
stands(function() end, {
  ground = 836, shadow = 390, hem = 800, over = claws, heads = { Glasses = "head glasses" },
})
