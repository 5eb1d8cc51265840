-- The small dog saves the world. It is made of stone, which helps with staying calm.
require "standing"
figure()

local stone, moss, cape, gold = "#a8aec0", "#7a9a52", "#3a6ae0", "#f0b840"
local hewn = sheets {
  rough = 2.4, edge = 2, edgeShare = 0.7, shadow = { 4, 7, 7, 0.45 }, shadowColour = "#10142a",
  rim = { "#9fc4ff", 0.45, 1.3 },
}
local function rock(dark)
  return fade({ { 0, "#f2f0ee" }, { 0.45, stone }, { 1, mix("#4a5274", "#0a0a20", dark or 0) } }, 0, 0, 1, 0.5)
end

part("body", function()
  piece(
    shape(whole("M-60 120C-160 160 -230 420 -250 760H-60ZM60 120C170 160 230 420 260 760H60Z",
      "M-60 120C-160 160 -230 420 -256 782Q-160 806 -60 790ZM60 120C170 160 230 420 268 782Q170 806 60 790Z"),
      cloth(cape, 0.28, 0.5)),
    { shadow = { 6, 9, 9, 0.45 } }
  )
  folds({ { { -120, 240 }, { -200, 760 }, { -150, 760 } }, { { 130, 240 }, { 160, 760 }, { 216, 760 } } }, 0.35)
  hewn(shape(
    "M-74 120C-110 200 -146 330 -140 460C-150 580 -160 660 "
      .. whole("-156 760H168C176 660", "-156 752Q-156 798 -120 802H136Q170 798 168 752C176 660")
      .. " 160 580 150 460C152 330 118 200 84 120Z",
    rock()
  ))
  hewn(
    shape(
      "M-60 450Q-34 400 -10 450C-2 540 -2 640 "
        .. whole("-6 760H-96C-90 650", "-4 780Q-6 812 -30 814H-76Q-106 812 -102 780C-92 650")
        .. " -80 540 -60 450ZM24 450Q50 398 76 450C94 540 104 650 "
        .. whole("112 760H22C20 650", "118 780Q120 812 94 814H46Q16 812 18 780C18 650") .. " 18 540 24 450Z",
      rock(0.1)
    ),
    { shadow = { 3, 8, 6, 0.45 } }
  )
  add(line("M-10 300Q6 320 26 300M-30 350Q6 376 44 346", "#5a6484", 5, { opacity = 0.6 })
    .. line("M-120 300L-96 330L-110 356L-86 384M110 520L90 548L104 570", "#4a5274", 4, { opacity = 0.7 }))
  add(many(16, function(i)
    return disc(
      -132 + (i * 47) % 90,
      560 + (i * 71) % 180,
      10 + (i * 5) % 12,
      moss,
      { opacity = 0.55, ry = 7 + (i * 3) % 6 }
    )
  end))
  piece(
    shape("M-96 116Q6 190 104 112L112 150Q6 232 -104 156Z", "#2a50b8")
      .. disc(6, 190, 27, gold)
      .. shape("M-6 178h16q12 2 8 14q-2 8 -12 8h-2l12 12h-10l-12 -14v-6h10q6 0 4 -6h-14Z", "#8a4a14"),
    { shadow = { 2, 6, 5, 0.5 } }
  )
end)

part("necklace", { hidden = true }, function()
  for i = 0, 14 do
    local a = math.pi * (i + 0.5) / 15
    piece(
      disc(
        6 - 116 * math.cos(a),
        140 + 150 * math.sin(a),
        14,
        "none",
        { stroke = i % 2 == 0 and gold or "#b87a20", stroke_width = 8, ry = 11 }
      ),
      { shadow = { 2, 4, 3, 0.5 } }
    )
  end
  piece(
    shape("M6 272L52 300L40 352H-28L-40 300Z", fade({ { 0, "#fff0a0" }, { 0.5, gold }, { 1, "#8a4a14" } }, 0, 0, 1, 1))
      .. shape("M-14 330V304L6 318L26 304V330Z", "#8a4a14"),
    { shadow = { 2, 6, 4, 0.5 } }
  )
end)

part("head", function()
  -- One ear listens, the other has heard enough.
  hewn(shape("M-60 -92C-90 -150 -100 -214 -74 -236C-36 -220 -8 -160 -2 -110Z", rock())
    .. shape("M-56 -110C-70 -150 -76 -190 -66 -206C-44 -190 -28 -150 -24 -116Z", "#6a7290"))
  hewn(shape("M46 -112C70 -150 110 -170 146 -140C176 -110 168 -60 150 -30C130 -50 110 -70 84 -80Z", rock(0.3)))
  hewn(shape(
    "M-112 6C-124 -70 -70 -124 8 -124C90 -124 140 -74 130 6C128 60 96 118 12 124C-66 124 -106 70 -112 6Z",
    rock()
  ))
  add(shape(
    "M54 -112C90 -50 90 60 44 118C110 108 128 50 130 6C138 -60 110 -104 54 -112Z",
    "#2a3050",
    { opacity = 0.24 }
  )
    .. shape(
      "M-100 -40C-90 -100 -30 -110 -14 -60C-6 -20 -30 20 -66 18C-92 14 -104 -10 -100 -40Z",
      "#7a84a2",
      { opacity = 0.6 }
    ))
  for _, e in ipairs { { -44, -4, 23 }, { 66, -6, 19 } } do
    add(disc(e[1], e[2], e[3], "#1a1e36")
      .. disc(e[1] - 6, e[2] - 8, e[3] * 0.34, "#ffffff")
      .. disc(e[1] + 6, e[2] + 7, e[3] * 0.18, "#9fc4ff"))
  end
  add(line("M-76 -44Q-50 -60 -26 -42M44 -44Q66 -60 92 -44", "#4a5274", 8))
  hewn(
    shape("M-34 46C-36 18 -8 14 14 14C40 14 66 20 62 46C62 88 40 104 14 104C-12 104 -36 88 -34 46Z", "#d8d8de"),
    { shadow = { 2, 4, 4, 0.35 } }
  )
  piece(
    shape("M-10 24Q14 8 38 24Q36 46 14 54Q-8 46 -10 24Z", "#2a2c48") .. disc(6, 26, 6, "#9aa6d0", { ry = 4 }),
    { shadow = { 1, 3, 3, 0.5 } }
  )
  add(line("M14 54V70Q0 88 -16 78M14 70Q28 88 46 76", "#2a2c48", 5)
    .. shape("M6 82Q14 112 28 84Q16 90 6 82Z", "#e0607a")
    .. line("M-90 70L-70 84L-78 100", "#4a5274", 3.6))
  add(disc(104, -58, 17, moss, { opacity = 0.7, ry = 11 }) .. disc(88, -76, 11, moss, { opacity = 0.6, ry = 8 }))
end)

part("glasses", { hidden = true }, function()
  piece(
    shape(
      "M-92 -26H-4L8 -14L20 -26H104L98 14Q92 30 66 30Q36 30 28 6L8 -2L-10 6Q-20 32 -50 32Q-84 32 -88 14Z",
      "#14142a"
    )
      .. shape("M-78 -16L-40 -16L-66 20Q-80 14 -78 -16ZM36 -16H66L46 18Q34 8 36 -16Z", "#7a8ae0", { opacity = 0.7 }),
    { shadow = { 2, 6, 5, 0.55 } }
  )
  add(line("M-92 -24L-112 -30M104 -24L130 -34", "#14142a", 8))
end)

-- He sits, too: like the big one, but for less long.
local function claws()
  add(line("M-74 792v18M-52 796v18M-30 792v18M46 792v18M70 796v18M94 792v18", "#4a5274", 5, { opacity = 0.7 }))
end
stands(function() end, {
  ground = 818, shadow = 280, hem = 784, over = claws, heads = { Glasses = "head glasses" },
})
