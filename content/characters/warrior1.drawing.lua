-- The tall one. He has the drawing of the man they look for, and holds it with care.
require "characters/watchman"
figure()

local skin, hair = "#f0c4a0", "#c89a4a"

part("body", function()
  at(196, 250, 1, whole(4, 0), 1, function()
    piece(
      shape(whole("M-8 520V-330H8V520Z", "M-8 924V-330H8V924Z"), "#8a5a38")
        .. shape("M0 -480L30 -350L0 -326L-30 -350Z", steelFill())
        .. shape("M8 -330C60 -350 90 -310 84 -250C60 -280 30 -286 8 -276Z", steelFill(0.3)),
      { shadow = { 3, 7, 6, 0.45 } }
    )
    piece(shape("M-14 -300h28v16h-28Z", "#c8283e"))
  end)
  neck(skin, 0.78)
  piece(shape("M-36 150h80v44h-80Z", mix(skin, "#5a1c34", 0.3)))
  liverySleeve({ 120, 286 }, { 230, 430 }, { 200, 452 }, false, { 82, 70, 52 })
  livery(140)
  folds({ { { -90, 300 }, { -60, 470 }, { -94, 470 } }, { { 110, 300 }, { 80, 470 }, { 116, 470 } } })
  fist(198, 460, 4, skin, 0.92)
  liverySleeve({ -130, 290 }, { -236, 430 }, { -98, 470 }, true, { 84, 72, 54 })
  fist(-98, 456, 60, skin, 0.9, -1)
  piece(pin(-142, 266, 8))
end)

-- WANTED. The face is upside down; the reward isn't.
part("warrant", function()
  at(-10, 416, 1, -5, 1, function()
    piece(shape("M-88 -112L86 -118L92 112L-40 118L-92 108Z", "#f0dcae"), { shadow = { 4, 9, 7, 0.5 } })
    add(shape("M-52 -64C-60 -10 -30 40 0 46C34 40 58 -10 50 -64Z", "#5a4a58", { opacity = 0.85 })
      .. shape("M-32 -54C-36 -14 -20 16 0 22C20 16 34 -14 30 -54Z", "#f0dcae")
      .. disc(-12, -16, 4, "#2a1a2c")
      .. disc(12, -16, 4, "#2a1a2c")
      .. line("M-12 -38Q0 -46 12 -38", "#2a1a2c", 3.6)
      .. line("M-58 74h116", "#2a1a2c", 9) .. line("M-34 94h68", "#c8283e", 7) .. line("M-52 -88h104", "#2a1a2c", 12))
  end)
  fist(-98, 456, 60, skin, 0.9, -1)
end)

heads({ normal = { 3, 7, 0.8, 0, 3, 0, -0.1, 0, 0.8 }, smile = { 6, 7, 0.7, 0.1, 3, 0, 1.1, 0.5, 1.1 } },
  function(mood, name)
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 82, 18, 16, mix(skin, "#a03a3a", s < 0 and 0.1 or 0.3), { ry = 34 }))
  end
  face(mood, {
    skin = skin,
    outline = "M-78 -60C-84 -8 -82 54 -70 96C-54 130 -26 162 6 166C34 166 54 140 64 106C76 72 80 40 82 0C84 -30 82 -58 74 -78C50 -132 -58 -132 -78 -60Z",
    iris = "#6a7a4a",
    brows = hair,
    brow = 10,
    eyes = { 46, 18 },
    nose = 1.5,
    lip = false,
    lashes = 0.2,
    blush = "#e8705a",
  })
  if name == "smile" then add(shape("M12 96h12v12h-12Z", "#4a1420")) end
  for _, s in ipairs { -1, 1 } do
    piece(
      strand({ 15, 92 }, { 15, 80 }, { 15 + s * 50, 96 }, hair, { bend = 0.2 * s, belly = 0.08 }),
      { shadow = { 1, 3, 3, 0.3 } }
    )
  end
  piece(strand({ -80, -60 }, { -60, -90 }, { -86, 50 }, hair, { bend = 0.1 }))
  -- A helmet for a longer head.
  piece(
    shape(
      "M-88 -52C-92 -130 -50 -176 -4 -200L6 -246L18 -200C60 -176 98 -130 92 -52L66 -64L4 -74L-62 -62Z",
      steelFill()
    ),
    { shadow = { 2, 8, 6, 0.5 } }
  )
  piece(
    shape("M-6 -74H14L18 30L4 44L-8 30Z", steelFill(0.2))
      .. shape("M-92 -70Q4 -98 96 -70V-48Q4 -76 -92 -46Z", "#e8b04a"),
    { shadow = { 2, 5, 4, 0.5 } }
  )
  piece(shape("M6 -240C60 -250 80 -200 130 -196C90 -176 50 -190 14 -206Z", "#c8283e"), { shadow = { 2, 5, 4, 0.4 } })
end)

-- One leg of each colour. The cloth was gone before he was.
stands(function()
  leg({ 74, 740 }, { 100, 930 }, { 80, 1130 }, "#74a244", { widths = { 112, 92, 66 } })
  boot(78, 1166, "#4a2a50", { turn = 0.5, shaft = 60, wide = 40, tip = 30 })
  leg({ -52, 740 }, { -74, 930 }, { -66, 1140 }, "#5a2a5e", { widths = { 112, 92, 66 } })
  boot(-66, 1182, "#6f9a40", { turn = -0.5, shaft = 60, wide = 40, tip = 30 })
end, { ground = 1190, shadow = 190, over = function() liveryHem(168) end })
