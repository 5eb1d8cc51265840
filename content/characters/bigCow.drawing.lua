-- The big cow wants grass, and gets ideas only when she has it.
require "people"
figure()

local cream, patch, pink, horn, gold = "#fbf4e8", "#4a3a52", "#f0a8a0", "#e8d0a0", "#e8b04a"
local hide = sheets {
  edge = 1.8, edgeShare = 0.7, shadow = { 5, 8, 8, 0.42 }, rough = 2, shadowColour = "#1a0a24",
  rim = { "#9fc4ff", 0.45, 1.3 },
}
local function coat(dark)
  return fade({ { 0, "#ffffff" }, { 0.5, cream }, { 1, mix("#8a7a98", "#2a1a3a", dark or 0) } }, 0, 0, 1, 0.4)
end

part("body", function()
  local back = "M-150 120C-300 170 -390 330 -400 760H420C410 330 320 170 170 120Z"
  hide(shape(back, coat()))
  add(together(
    shape(curve { { -330, 300 }, { -240, 250 }, { -190, 330 }, { -220, 440 }, { -320, 470 }, { -380, 400 } }, patch)
      .. shape(
        curve { { 190, 230 }, { 300, 250 }, { 340, 380 }, { 260, 470 }, { 180, 400 } },
        mix(patch, "#140a1e", 0.35)
      )
      .. shape(curve { { -80, 560 }, { 40, 520 }, { 90, 620 }, { 20, 720 }, { -90, 690 } }, patch),
    { clip_path = clip(back) }
  ))
  piece(
    trim({ { -170, 150 }, { -60, 220 }, { 20, 232 }, { 110, 216 }, { 196, 146 } }, "#c8283e", 40),
    { shadow = { 3, 8, 6, 0.5 } }
  )
  add(trim(
    { { -168, 146 }, { -60, 214 }, { 20, 226 }, { 110, 210 }, { 194, 142 } },
    "#ffd890",
    3,
    { stroke_dasharray = "10 8" }
  ))
  at(12, 290, 1, 3, 1, function()
    piece(
      shape("M-16 -60H16V-30H-16Z", "#6a4030")
        .. shape(
          "M-44 -34C-36 -60 36 -60 44 -34L70 64Q0 88 -70 64Z",
          fade({ { 0, "#fff0a8" }, { 0.5, gold }, { 1, "#7a4418" } }, 0, 0, 1, 0.3)
        )
        .. disc(2, 80, 15, "#7a4418"),
      { shadow = { 3, 8, 6, 0.5 } }
    )
    add(line("M-40 0Q0 16 48 0", "#8a5220", 4))
  end)
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    hide(shape(
      path(
        "M", s * 96, -70, "C", s * 150, -110, s * 250, -110, s * 268, -50, "C", s * 240, -10, s * 160, -10, s * 104,
        -30, "Z"
      ),
      s < 0 and patch or coat(0.3)
    ))
    add(shape(
      path(
        "M", s * 120, -64, "C", s * 160, -88, s * 220, -90, s * 240, -54, "C", s * 210, -30, s * 160, -32, s * 120, -44,
        "Z"
      ),
      pink,
      { opacity = 0.85 }
    ))
    hide(shape(
      path(
        "M", s * 40, -120, "C", s * 70, -190, s * 130, -200, s * 150, -244, "C", s * 176, -180, s * 140, -120, s * 92,
        -96, "Z"
      ),
      fade({ { 0, "#ffffff" }, { 0.4, horn }, { 1, "#8a6a48" } }, 0, 0, 0.4, 1)
    ))
  end
  local face = "M-118 -40C-124 -130 -60 -154 8 -154C80 -154 140 -130 132 -40C130 30 120 90 104 130H-90C-106 90 -116 30 -118 -40Z"
  hide(shape(face, coat()))
  add(together(
    shape(curve { { -130, -160 }, { -20, -160 }, { -6, -70 }, { -40, 20 }, { -100, 40 }, { -140, -20 } }, patch),
    { clip_path = clip(face) }
  )
    .. shape(
      "M60 -150C110 -60 100 60 70 130H104C120 90 130 30 132 -40C140 -130 110 -150 60 -150Z",
      "#5a4a70",
      { opacity = 0.25 }
    ))
  for _, e in ipairs { { -50, -26, 24 }, { 68, -28, 20 } } do
    add(disc(e[1], e[2], e[3] + 3, "#ffffff")
      .. disc(e[1] + 3, e[2] + 3, e[3], "#2a1a2c")
      .. disc(e[1] - 5, e[2] - 6, e[3] * 0.33, "#ffffff")
      .. shape(
        path(
          "M", e[1] - e[3] - 8, e[2] - 4, "Q", e[1], e[2] - e[3] * 1.7, e[1] + e[3] + 8, e[2] - 6, "Q", e[1],
          e[2] - e[3] * 0.5, e[1] - e[3] - 8, e[2] - 4, "Z"
        ),
        "#2a1a2c"
      ))
    add(many(3, function(i)
      return line(path("M", e[1] - 34 + i * 16, e[2] - 26 - (i == 2 and 8 or 0), "l", (i - 2) * 8, -12), "#2a1a2c", 4)
    end))
  end
  hide(
    shape(
      "M-110 90C-120 40 -50 36 10 36C74 36 140 40 128 92C132 150 80 178 10 178C-62 178 -114 150 -110 90Z",
      fade({ { 0, "#ffd8d0" }, { 0.5, pink }, { 1, "#a85a68" } }, 0, 0, 1, 0.5)
    ),
    { shadow = { 2, 6, 5, 0.4 } }
  )
  add(disc(-44, 82, 14, "#7a3448", { ry = 20 })
    .. disc(66, 80, 13, "#7a3448", { ry = 19 })
    .. line("M-60 136Q10 160 84 132", "#7a3448", 6))
  -- Grass: the part of the day that went well.
  piece(
    many(5, function(i)
      return shape(
        path(
          "M70 136Q", 110 + i * 12, 120 + i * 8, 140 + i * 14, 96 + i * 22, "Q", 112 + i * 10, 134 + i * 8, "66 146Z"
        ),
        mix("#7ac04a", i % 2 == 0 and "#ffffff" or "#1a4a20", 0.2)
      )
    end)
      .. line("M70 142Q136 150 190 100", "#5aa03a", 5)
      .. many(6, function(i)
        local a = i * math.pi / 3
        return disc(192 + 13 * math.cos(a), 96 + 13 * math.sin(a), 9, "#ffffff")
      end)
      .. disc(192, 96, 9, gold),
    { shadow = { 1, 4, 3, 0.4 } }
  )
  hide(shape(
    curve {
      { -50, -130 }, { -30, -186 }, { 10, -170 }, { 44, -190 }, { 60, -130 }, { 40, -92 }, { 10, -108 }, { -20, -88 },
    },
    "#c8905a"
  ))
end)

part("blood", { hidden = true }, function()
  piece(shape("M-260 300C-100 250 160 340 310 270C290 330 200 350 190 420C186 520 150 520 146 430C130 390 80 400 70 470C64 600 26 600 20 470C-10 400 -60 410 -70 500C-80 560 -110 550 -112 480C-130 390 -240 380 -260 300Z", fade({ { 0, "#e8303c" }, { 1, "#7a0a1c" } }))
    .. disc(-170, 470, 15, "#d8202c")
    .. disc(230, 430, 12, "#d8202c")
    .. disc(110, 560, 9, "#d8202c"), { edgeColour = "#ff9a90", shadow = { 2, 5, 4, 0.4 } })
end)
