-- The other one. He carries the lunch, and the responsibility.
require "characters/watchman"
figure()

local skin, hair = "#d8987a", "#3a2430"

part("body", function()
  neck(skin, 1.5)
  liverySleeve({ 214, 290 }, { 320, 450 }, { 160, 500 }, false, { 116, 104, 76 })
  livery(232)
  folds({ { { -160, 320 }, { -180, 470 }, { -130, 470 } }, { { 190, 320 }, { 200, 470 }, { 150, 470 } } })
  piece(
    shape("M-262 470Q10 560 280 462L284 520Q10 624 -266 532Z", "#6a4030")
      .. line("M-24 520h64v52h-64Z", "#e8b04a", 10, { stroke_linejoin = "miter" }),
    { shadow = { 2, 7, 5, 0.5 } }
  )
  add(disc(-40, 330, 12, "#e8c890", { opacity = 0.7, ry = 8 })
    .. disc(-20, 352, 7, "#e8c890", { opacity = 0.7 })
    .. disc(60, 384, 9, "#c86a3a", { opacity = 0.5, ry = 6 }))
  -- Evidence, half eaten.
  liverySleeve({ -208, 296 }, { -330, 440 }, { -230, 372 }, true, { 120, 106, 78 })
  piece(pin(-236, 280, 9))
  at(-216, 330, 1.1, -26, 1, function()
    piece(shape("M-7 40L-7 -20H7L7 40Z", "#fff6ea") .. disc(-8, 46, 11, "#fff6ea") .. disc(8, 47, 11, "#fff6ea"))
    piece(shape(
      "M-18 -14C-70 -50 -64 -140 -10 -150Q-6 -128 10 -134Q14 -150 26 -146C70 -120 62 -44 16 -14Z",
      fade({ { 0, "#f0a860" }, { 0.5, "#c8703a" }, { 1, "#6a2a1c" } }, 0, 0, 1, 0.4)
    ))
    add(shape("M-10 -150Q-6 -128 10 -134Q14 -150 26 -146Q30 -120 8 -116Q-14 -120 -10 -150Z", "#f8dcb8")
      .. line("M-44 -100Q-46 -60 -20 -36", "#ffd8a0", 5, { opacity = 0.6 }))
  end)
  fist(-212, 366, -24, skin, 1.12, -1)
  fist(172, 504, -66, mix(skin, "#5a1c34", 0.14), 1.06)
end)

heads({ normal = { -3, 0, 0.66, -0.1, 4, 0, -0.25, 0, 1 }, smile = { 5, 6, 0.5, 0.1, 0, 0, 1.2, 0.6, 1.2 },
  pain = "pain" }, function(mood, name)
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 112, 18, 21, mix(skin, "#a03a3a", s < 0 and 0.1 or 0.3), { ry = 30 }))
  end
  face(mood, {
    skin = skin,
    outline = "M-116 -40C-126 8 -128 60 -108 98C-84 134 -32 152 10 152C52 152 92 130 108 98C124 60 122 12 114 -10C112 -40 104 -62 96 -78C60 -140 -88 -140 -116 -40Z",
    iris = "#5a4030",
    brows = hair,
    brow = 20,
    eyes = { 44, 17 },
    nose = 0.95,
    lip = false,
    lashes = 0.2,
    blush = "#d8483a",
    tears = name == "pain",
  })
  add(together(
    shape("M-130 40Q-70 70 -40 66Q10 50 60 66Q90 66 130 36V170H-130Z", hair, { opacity = 0.26 }),
    {
      clip_path = clip("M-116 -40C-126 8 -128 60 -108 98C-84 134 -32 152 10 152C52 152 92 130 108 98C124 60 122 12 114 -10C112 -40 104 -62 96 -78C60 -140 -88 -140 -116 -40Z"),
    }
  ))
  add(disc(70, 96, 5, "#e8c890") .. disc(60, 112, 3.4, "#e8c890"))
  if name == "pain" then
    piece(disc(60, -112, 27, mix(skin, "#d8283e", 0.4), { ry = 24 }), { shadow = { 1, 3, 3, 0.4 } })
    add(shape("M-130 -120l10 -18l10 18l20 4l-16 13l4 20l-18 -10l-18 10l4 -20l-16 -13Z", "#ffd860"))
  end
  -- A hat like a pot lid. It has been one.
  piece(
    shape("M-96 -78C-96 -150 -50 -186 8 -186C70 -186 108 -148 108 -78Z", steelFill()),
    { shadow = { 2, 6, 5, 0.45 } }
  )
  piece(
    shape(
      "M-190 -50C-150 -98 -70 -108 8 -108C90 -108 170 -96 206 -54C130 -40 80 -64 8 -64C-70 -64 -130 -36 -190 -50Z",
      steelFill(0.2)
    ),
    { shadow = { 2, 10, 7, 0.5 } }
  )
  piece(disc(8, -188, 13, "#e8b04a") .. disc(4, -192, 4, "#fff4c0"))
  add(line("M-60 -140L-40 -118L-52 -104", "#4a546c", 4.5))
end)

-- The same cloth, the other way round. There was more than enough of it.
stands(function()
  leg({ 120, 740 }, { 150, 850 }, { 130, 950 }, "#5a2a5e", { widths = { 190, 156, 116 } })
  boot(128, 986, "#6f9a40", { turn = 0.6, shaft = 56, wide = 62, tip = 10 })
  leg({ -96, 740 }, { -128, 850 }, { -112, 960 }, "#7fae4a", { widths = { 190, 160, 118 } })
  boot(-112, 1002, "#4a2a50", { turn = -0.45, shaft = 56, wide = 62, tip = 10 })
end, { ground = 1010, shadow = 260, over = function() liveryHem(268) end })
