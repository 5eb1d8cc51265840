-- The small cow has seen four summers and would like a fifth.
require "people"
figure()

local tan, cream, pink, blue = "#d88a52", "#fff0dc", "#f4b0a8", "#5a9ad0"
local hide = sheets {
  edge = 1.8, edgeShare = 0.7, shadow = { 4, 7, 7, 0.42 }, rough = 1.8, shadowColour = "#2a0a14",
  rim = { "#9fc4ff", 0.45, 1.3 },
}
local function coat(dark)
  return fade({ { 0, "#ffc890" }, { 0.5, tan }, { 1, mix("#7a3a30", "#2a0a1a", dark or 0) } }, 0, 0, 1, 0.5)
end

part("body", function()
  hide(shape("M-80 110C-150 170 -190 360 -196 760H220C212 360 170 170 96 110Z", coat()))
  add(shape("M-50 210C-80 330 -80 560 -70 760H90C100 560 100 330 68 210Q8 180 -50 210Z", cream, { opacity = 0.9 }))
  hide(
    shape(
      "M-150 500Q-110 430 -70 500C-56 570 -48 660 -50 760H-176C-176 680 -170 580 -150 500ZM76 500Q120 428 164 500C184 580 194 680 196 760H62C56 660 64 570 76 500Z",
      coat(0.2)
    ),
    { shadow = { 2, 6, 5, 0.4 } }
  )
  piece(
    shape("M-92 112Q8 190 108 106L116 144Q8 236 -100 154Z", blue)
      .. shape("M84 140C130 120 160 150 150 176C170 200 130 216 106 190Z", mix(blue, "#ffffff", 0.2)),
    { shadow = { 2, 6, 5, 0.5 } }
  )
  piece(
    disc(8, 204, 24, "#ffe08a") .. shape("M8 188l5 11h12l-9 8l4 12l-12 -7l-12 7l4 -12l-9 -8h12Z", "#d8843a"),
    { shadow = { 1, 4, 3, 0.45 } }
  )
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    hide(shape(
      path(
        "M", s * 100, -40, "C", s * 150, -60, s * 220, -30, s * 218, 24, "C", s * 180, 46, s * 130, 30, s * 106, 4, "Z"
      ),
      coat(s < 0 and 0 or 0.4)
    ))
    add(shape(
      path(
        "M", s * 122, -26, "C", s * 156, -36, s * 194, -16, s * 196, 14, "C", s * 170, 24, s * 140, 14, s * 122, -2, "Z"
      ),
      pink
    ))
    hide(
      shape(path("M", s * 46, -126, "Q", s * 52, -172, s * 66, -176, "Q", s * 88, -160, s * 84, -112, "Z"), "#f4e4c0"),
      { shadow = { 2, 4, 3, 0.4 } }
    )
  end
  hide(shape(
    "M-120 -20C-130 -110 -70 -144 8 -144C88 -144 144 -110 134 -20C134 70 90 124 8 124C-72 124 -118 70 -120 -20Z",
    coat()
  ))
  add(shape("M-26 -140Q8 -60 -8 20L30 20Q16 -60 50 -138Q8 -148 -26 -140Z", cream, { opacity = 0.95 })
    .. shape(
      "M64 -136C110 -50 100 50 60 116C110 96 134 50 134 -20C144 -90 112 -126 64 -136Z",
      "#4a1a30",
      { opacity = 0.22 }
    ))
  -- All eyes.
  for _, e in ipairs { { -52, -14, 37 }, { 74, -16, 31 } } do
    add(disc(e[1], e[2], e[3], "#2a1420")
      .. disc(e[1] + 4, e[2] + 6, e[3] * 0.72, "#5a3040")
      .. disc(e[1] + 3, e[2] + 3, e[3] * 0.5, "#14080e")
      .. disc(e[1] - 10, e[2] - 13, e[3] * 0.32, "#ffffff")
      .. disc(e[1] + 12, e[2] + 14, e[3] * 0.16, "#ffffff"))
    add(line(
      path("M", e[1] - e[3] - 2, e[2] - 14, "Q", e[1], e[2] - e[3] - 16, e[1] + e[3] + 2, e[2] - 16),
      "#2a1420",
      6
    )
      .. line(path("M", e[1] - 20, e[2] - 62, "q20 -12 40 -2"), "#7a3a30", 7))
  end
  hide(
    shape(
      "M-62 66C-64 36 -30 30 12 30C54 30 90 36 86 66C88 104 56 122 12 122C-34 122 -64 104 -62 66Z",
      fade({ { 0, "#ffe0d8" }, { 0.6, pink }, { 1, "#b86a70" } }, 0, 0, 1, 0.5)
    ),
    { shadow = { 2, 4, 4, 0.35 } }
  )
  add(disc(-14, 60, 7, "#8a3a48", { ry = 10 })
    .. disc(40, 59, 7, "#8a3a48", { ry = 10 })
    .. line("M-10 94Q12 104 34 92", "#8a3a48", 5)
    .. disc(-92, 40, 20, "#f07a6a", { opacity = 0.4, ry = 12 })
    .. disc(110, 36, 16, "#f07a6a", { opacity = 0.4, ry = 11 }))
  hide(
    shape(
      curve {
        { -30, -130 }, { -34, -176 }, { -2, -160 }, { 16, -190 }, { 34, -158 }, { 60, -168 }, { 48, -126 },
        { 10, -108 },
      },
      "#8a4a30"
    ),
    { shadow = { 2, 5, 4, 0.4 } }
  )
  piece(
    many(5, function(i)
      local a = i * math.pi * 0.4
      return disc(-74 + 14 * math.cos(a), -122 + 14 * math.sin(a), 10, "#ffffff")
    end)
      .. disc(-74, -122, 9, "#f0b840"),
    { shadow = { 1, 4, 3, 0.4 } }
  )
end)

part("blood", { hidden = true }, function()
  piece(
    shape(
      "M-140 260C-40 220 90 290 170 240C160 290 120 300 114 350C110 430 82 430 78 350C60 310 30 330 24 390C20 480 -10 480 -14 390C-30 330 -60 340 -66 400C-74 440 -96 430 -98 380C-110 320 -134 310 -140 260Z",
      fade({ { 0, "#e8303c" }, { 1, "#7a0a1c" } })
    )
      .. disc(-100, 440, 10, "#d8202c")
      .. disc(120, 440, 8, "#d8202c"),
    { edgeColour = "#ff9a90", shadow = { 2, 5, 4, 0.4 } }
  )
end)
