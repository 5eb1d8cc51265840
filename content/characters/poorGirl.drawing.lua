-- The girl at the window is only looking. It's free until noon.
require "people"
figure()

local skin, hair, grey, patch, shawl = "#f0ccb0", "#8a5a34", "#8a90a4", "#d8843a", "#7a9a8a"
local tress = sheets {
  edge = 1.5, edgeShare = 0.5, rim = { "#ffd8a0", 0.35, 1.2 }, shadow = { 3, 6, 6, 0.42 }, rough = 1.6,
  shadowColour = "#1a0a14",
}

part("body", function()
  neck(skin, 0.64)
  at(2, -34, 1, 0, 1, function()
    piece(
      shape(
        "M-46 160C-90 172 -120 200 -128 250C-130 400 -170 580 -200 760H218C186 580 146 400 140 250C132 200 98 172 54 160Z",
        cloth(grey, 0.3, 0.5)
      ),
      { shadow = { 6, 9, 9, 0.45 } }
    )
    folds(
      {
        { { -70, 430 }, { -150, 760 }, { -90, 760 } },
        { { 30, 440 }, { 10, 760 }, { 60, 760 } },
        { { 96, 430 }, { 120, 760 }, { 180, 760 } },
      },
      0.28
    )
    for _, p in ipairs { { -90, 540, patch, -8 }, { 90, 600, "#5a8ac0", 10 }, { -20, 660, "#c8606a", 4 } } do
      at(p[1], p[2], 1, p[4], 1, function()
        piece(
          shape("M-32 -30H34V32H-32Z", p[3]) .. line("M-26 -24H28V26H-26Z", "#fff4dc", 3, { stroke_dasharray = "7 6" }),
          { shadow = { 1, 3, 2, 0.35 } }
        )
      end)
    end
    -- A shawl that was a curtain and would like to be a coat.
    piece(
      shape(
        "M-56 150C-130 180 -176 250 -176 350L10 520L196 342C194 250 140 178 66 148Q6 204 -56 150Z",
        cloth(shawl, 0.3, 0.48)
      ),
      { shadow = { 4, 9, 8, 0.5 } }
    )
    piece(
      many(16, function(i)
        local t = i / 17
        local x, y = t < 0.5 and -176 + 372 * t or -176 + 372 * t, t < 0.5 and 350 + 340 * t or 520 - 356 * (t - 0.5)
        return line(path("M", x, y, "l", (i % 3 - 1) * 4, 34), mix(shawl, "#1a3030", 0.2), 6)
      end),
      { shadow = { 1, 3, 2, 0.35 } }
    )
    folds({ { { -110, 230 }, { -60, 430 }, { -88, 410 } }, { { 130, 230 }, { 76, 430 }, { 104, 410 } } }, 0.26)
    -- Something that she found and is keeping for somebody: half a biscuit.
    piece(
      shape(
        "M26 330A40 40 0 1 0 32 398Q20 390 28 380Q14 374 24 364Q14 352 28 346Q20 338 26 330Z",
        "#e8b468",
        { stroke = "#c8843a", stroke_width = 4 }
      )
        .. disc(-8, 356, 5, "#6a3424")
        .. disc(4, 380, 5, "#6a3424")
        .. disc(-14, 378, 4, "#6a3424"),
      { shadow = { 2, 5, 4, 0.45 } }
    )
    fist(-32, 384, 50, skin, 0.72, -1)
    fist(42, 390, -50, mix(skin, "#5a1c34", 0.12), 0.7)
  end)
end)

part("head", function()
  for _, s in ipairs { -1, 1 } do
    -- Two plaits, one longer: the ribbon was for one.
    for i = 4, 0, -1 do
      tress(
        shape(
          path("M", s * 104 - 24, 40 + i * 38, "q24 -20 48 0q6 30", -24, 46, "q-30 -16 -24 -46Z"),
          fade({ { 0, mix(hair, "#ffd090", 0.4) }, { 1, mix(hair, "#1a0810", 0.4) } }, 0, 0, 1, 0.4)
        ),
        { shadow = { 2, 4, 3, 0.4 } }
      )
    end
    if s < 0 then
      piece(
        shape("M-104 226L-140 210L-138 250ZM-104 226L-68 210L-70 250Z", "#c8283e") .. disc(-104, 228, 9, "#e8455a"),
        { shadow = { 1, 4, 3, 0.4 } }
      )
    else
      piece(shape("M94 222h22v10h-22Z", "#d8c8a0"), { shadow = { 1, 3, 2, 0.4 } })
    end
  end
  tress(lock(
    {
      { -96, 30 }, { -112, -50 }, { -70, -136 }, { 10, -154 }, { 88, -130 }, { 108, -50 }, { 96, 30 }, { 40, 0 },
      { -40, 0 },
    },
    mix(hair, "#1a0810", 0.35)
  ))
  face(
    { 13, 2, 1.12, 0.1, 5, -2, 0.35, 0, 0.65 },
    {
      skin = skin, outline = "child", iris = "#6aa0c8", brows = hair, brow = 9, eyes = { 62, 28 }, nose = 0.7,
      lip = "#d07a74", lashes = 0.8, blush = "#f07a6a",
    }
  )
  add(line("M-86 52q14 8 28 2M60 20l14 8", "#8a7a80", 6, { opacity = 0.4 })
    .. disc(-26, -10, 5, "#ffffff")
    .. disc(62, -10, 4.5, "#ffffff"))
  for _, s in ipairs { { { 4, -148 }, { -10, -120 }, { -112, 10 }, 0.24, 0.1 },
    { { 8, -148 }, { -4, -124 }, { -64, -40 }, 0.24, 0.24 }, { { 8, -148 }, { 24, -120 }, { 110, 12 }, -0.24, 0 },
    { { 6, -148 }, { 20, -124 }, { 64, -44 }, -0.2, 0.14 } } do
    tress(
      strand(s[1], s[2], s[3], mix(hair, "#ffd090", s[5]), { bend = s[4], belly = 0.1 }),
      { shadow = { 2, 5, 4, 0.4 } }
    )
  end
  tress(lock(
    {
      { -104, -30 }, { -106, -110 }, { -50, -160 }, { 8, -170 }, { 68, -158 }, { 108, -108 }, { 108, -30 },
      { 70, -104 }, { 8, -146 }, { -54, -104 },
    },
    mix(hair, "#ffd090", 0.08)
  ))
end)
