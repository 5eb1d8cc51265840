-- An old man who remembers. There was soup here once.
require "standing"
figure()

local skin, cardigan, scarf, white, wood = "#dcb098", "#8a7a5a", "#a83a4a", "#ecebf0", "#7a4a30"
local hairs = { edgeShare = 0.7, shadow = { 2, 6, 5, 0.38 }, rim = { "#c8d0ff", 0.4, 1.2 } }

part("body", function()
  at(0, 24, 1, 0, 1, function()
    neck(skin, 0.8)
    sleeve({ 150, 300 }, { 250, 450 }, { 60, 520 }, mix(cardigan, "#2a1a24", 0.25), { widths = { 98, 88, 66 } })
    piece(
      shape(
        "M-66 166C-140 176 -190 214 -196 284C-186 420 -160 560 -176 760"
          .. whole("H198", hem(-180, 204, 806) .. "L198 760")
          .. "C182 560 208 420 208 284C200 214 150 176 74 166Z",
        cloth(cardigan, 0.28, 0.5)
      ),
      { shadow = { 6, 9, 9, 0.45 } }
    )
    add(many(10, function(i) return line(path("M", -170 + i * 32, 230, "V760"), "#4a3a34", 4, { opacity = 0.25 }) end)
      .. line("M8 330V760", "#4a3a34", 5, { opacity = 0.6 })
      .. many(5, function(i) return disc(-8, 380 + i * 60, 8, i == 2 and "#c8283e" or "#e0c890") end))
    piece(
      shape("M-150 470l70 -4l4 80q-36 14 -74 0Z", mix(cardigan, "#ffffff", 0.12))
        .. shape("M-136 440l40 -8l8 40h-44Z", "#f4e8cf"),
      { shadow = { 1, 4, 3, 0.4 } }
    )
    -- Wound three times: the church had no stove.
    for i = 2, 0, -1 do
      piece(
        shape(
          path(
            "M", -92 - i * 12, 160 + i * 24, "Q8", 230 + i * 30, 106 + i * 12, 156 + i * 24, "L", 112 + i * 12,
            190 + i * 24, "Q8", 270 + i * 30, -98 - i * 12, 196 + i * 24, "Z"
          ),
          cloth(mix(scarf, i % 2 == 0 and "#ffffff" or "#2a0a1c", 0.12), 0.26, 0.4)
        ),
        { shadow = { 2, 6, 5, 0.45 } }
      )
    end
    piece(
      shape("M60 260L116 250L132 460L114 446L102 466L88 446L76 462Z", cloth(scarf, 0.24, 0.45)),
      { shadow = { 3, 7, 5, 0.45 } }
    )
    -- A spoon. He carries it in case.
    at(30, 500, 1, 12, 1, function()
      piece(
        shape("M-7 120L-5 -60H5L7 120Z", "#c8ccd8")
          .. disc(0, -90, 27, "#dfe4ee", { ry = 38 })
          .. disc(2, -88, 18, "#9aa4b8", { ry = 28 }),
        { shadow = { 3, 6, 5, 0.5 } }
      )
    end)
    fist(46, 526, -60, mix(skin, "#5a1c34", 0.14), 0.92)
    sleeve({ -146, 306 }, { -262, 460 }, { -190, 560 }, cardigan, { widths = { 100, 90, 68 } })
    at(-196, 540, 1, 2, 1, function()
      piece(line(whole("M0 260V-10C0 -60 -70 -60 -70 -10", "M0 552V-10C0 -60 -70 -60 -70 -10"), wood, 19), { shadow = { 3, 7, 5, 0.5 } })
      add(line("M-4 250V-10C-4 -50 -60 -54 -66 -16", "#c88a5a", 4, { opacity = 0.6 }))
    end)
    fist(-204, 532, 30, skin, 0.98, -1)
  end)
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    piece(disc(s * 92, 22, 21, mix(skin, "#a03a3a", s < 0 and 0.1 or 0.28), { ry = 38 }))
  end
  face(
    { 15, -10, 0.5, 0.2, -6, -2, 0.55, 0, 0.9 },
    {
      skin = skin, outline = "old", iris = "#7a9ab8", brows = white, brow = 17, eyes = { 46, 18 }, nose = 1.4,
      lip = false, lashes = 0.2, blush = "#e0705a", age = 1,
    }
  )
  for _, s in ipairs { -1, 1 } do
    piece(
      lock(
        { { 14, 62 }, { 14 + s * 40, 60 }, { 14 + s * 72, 96 }, { 14 + s * 56, 104 }, { 14 + s * 20, 84 }, { 14, 78 } },
        white
      ),
      hairs
    )
  end
  for _, s in ipairs { -1, 1 } do
    for i, t in ipairs { { 142, -56 }, { 156, -6 }, { 138, 40 } } do
      piece(
        strand(
          { s * 84, -64 + i * 26 },
          { s * 88, -16 + i * 26 },
          { s * t[1], t[2] + (s > 0 and 6 or 0) },
          mix(white, i % 2 == 0 and "#ffffff" or "#9a96b0", 0.2),
          { bend = -0.2 * s, belly = -0.1 * s }
        ),
        hairs
      )
    end
  end
  -- A flat cap that has been sat on by history.
  piece(
    shape(
      "M-104 -64C-130 -130 -40 -168 30 -160C110 -154 140 -110 112 -62Q6 -96 -104 -64Z",
      cloth("#5a6a7a", 0.28, 0.5)
    ),
    { shadow = { 2, 7, 6, 0.45 } }
  )
  add(together(
    many(8, function(i) return line(path("M", -120 + i * 28, -170, "v120"), "#2a3444", 3, { opacity = 0.4 }) end),
    { clip_path = clip("M-104 -64C-130 -130 -40 -168 30 -160C110 -154 140 -110 112 -62Q6 -96 -104 -64Z") }
  ))
  piece(shape("M-120 -46C-80 -84 60 -92 110 -66C90 -46 -60 -58 -120 -46Z", "#3a4656"), { shadow = { 2, 7, 5, 0.5 } })
  add(disc(-36, 2, 35, "none", { stroke = "#a8804a", stroke_width = 4.5 })
    .. disc(55, 2, 29, "none", { stroke = "#a8804a", stroke_width = 4.5 })
    .. line("M-1 0Q12 -8 26 0", "#a8804a", 4.5))
end)

-- In slippers: he was only going to look whether there is soup.
stands(function()
  bootedLegs("#56566a", "#c8404a", { widths = { 124, 106, 84 }, shaft = 30, wide = 48, sole = "#f0d8c0" })
end)
sits(function() end, { cut = 640, over = function()
  lap("#56566a", function(x, y, side)
    boot(x, y, "#c8404a", { turn = side * 0.5, shaft = 30, wide = 48, sole = "#f0d8c0" })
  end)
end })
