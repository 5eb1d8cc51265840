-- The sellsword's body: arms over a sheath without a sword, a scarf like something that has been shed.
require "standing"

local moss, leather, iron = "#8fae3a", "#5a4634", "#8a94a8"

-- `skin` is what looks out of the sleeves.
function sheathBearer(skin)
  part("body", function()
    -- Upper arms rise behind the bar, forearms fall in front of it.
    sleeve({ 150, 290 }, { 270, 282 }, { 316, 176 }, mix(moss, "#10241c", 0.5), { widths = { 104, 84, 66 } })
    sleeve({ -150, 290 }, { -262, 280 }, { -312, 186 }, mix(moss, "#10241c", 0.2), { widths = { 104, 84, 66 } })
    -- The sheath: too long for any sword that people remember.
    at(4, 196, 1, -3, 1, function()
      piece(
        shape(
          "M-410 -26L380 -30L418 -2L380 26L-410 30Z",
          fade(
            { { 0, mix(leather, "#ffe0b0", 0.3) }, { 0.5, leather }, { 1, mix(leather, "#120a10", 0.5) } },
            0,
            0,
            0,
            1
          )
        ),
        { shadow = { 5, 12, 9, 0.55 } }
      )
      add(line("M-400 -10L376 -14", "#e8c89a", 2, { stroke_dasharray = "12 9", opacity = 0.7 }))
      for _, x in ipairs { -398, -236, 212, 356 } do
        piece(shape(path("M", x, -34, "h26v66h-26Z"), fade({ { 0, "#dfe6f2" }, { 0.5, iron }, { 1, "#3a4258" } })))
      end
    end)
    for i = 0, 6 do
      piece(
        disc(
          -222 + (i % 2) * 4,
          226 + i * 25,
          10,
          "none",
          { ry = 16, stroke = i % 2 == 0 and iron or "#5a6478", stroke_width = 6 }
        ),
        { shadow = { 2, 4, 3, 0.5 } }
      )
    end
    neck(skin, 1.25)
    piece(
      shape(
        "M-70 180C-120 196 -170 220 -190 280C-180 400 -150 500 -160 760"
          .. whole("H190", hem(-178, 210, 884, { points = 6 }) .. "L190 760")
          .. "C176 520 190 400 196 280C170 220 130 196 76 180Z",
        cloth("#6a6250", 0.2, 0.55)
      ),
      { shadow = { 6, 9, 9, 0.45 } }
    )
    folds {
      { { -60, 420 }, { -90, 760 }, { -40, 760 } },
      { { 60, 440 }, { 70, 760 }, { 120, 760 } },
      { { 0, 480 }, { -10, 760 }, { 20, 760 } },
    }
    piece(shape("M-66 178L4 430L74 176Q10 222 -66 178Z", mix(skin, "#5a3a3a", 0.22))
      .. line("M-20 250Q6 262 30 246M-8 300Q8 308 22 298", mix(skin, "#3a2028", 0.5), 3, { opacity = 0.6 }))
    -- A scarf like the skin of something that has been shed.
    local fall = "M-110 170C-150 210 -150 250 -120 290C-60 330 70 330 130 286C160 250 150 206 112 166C70 210 -60 214 -110 170Z"
    piece(shape(fall, cloth(moss, 0.3, 0.5)), { shadow = { 4, 9, 7, 0.5 } })
    add(together(many(5, function(row) return many(15, function(i)
      local x, y = -170 + i * 23 + row % 2 * 11, 178 + row * 24 + ((i - 7.5) / 7.5) ^ 2 * -26
      return shape(
        path("M", x - 11, y, "Q", x, y + 26, x + 11, y),
        mix(moss, (i + row) % 3 == 0 and "#e8f0a0" or "#1a3a20", 0.22),
        { stroke = mix(moss, "#10241c", 0.55), stroke_width = 1.6 }
      )
    end) end), { clip_path = clip(fall) }))
    piece(
      shape(
        "M-60 296C-110 380 -120 520 -90 640L-64 618L-44 650L-24 616L0 640C-30 520 -20 390 20 300Z",
        cloth(moss, 0.2, 0.45)
      ),
      { shadow = { 4, 8, 7, 0.5 } }
    )
    folds({ { { -40, 330 }, { -70, 600 }, { -44, 600 } } }, 0.3, "#10241c")
    hand(-318, 168, 12, skin, 1.25, 1, 0.35)
    hand(318, 154, -10, mix(skin, "#3a2028", 0.15), 1.2, -1, 0.2)
  end)
end
