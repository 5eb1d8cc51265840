-- Two pictures before the first day. Once upon a time, and then again.
require "town"
require "woods"
drawing { scale = 1.25 }

local p = palettes.bloodMoon

-- The world as a wheel: the same town, the same castle, the same trees, all the way round. It turns; its hub waits.
local x, y = 640, 372

group("sky", {}, function()
  add(everywhere(halo({ { 0, "#8a2036" }, { 0.5, "#3a1238" }, { 1, "#0e0c26" } }, x, y, 760, true)))
  for _, ring in ipairs { { 560, "#1a1030" }, { 470, "#241236" }, { 390, "#34143c" } } do
    sheet(disc(x, y, ring[1], ring[2]), {
      rough = 8, edge = 1.8, edgeColour = "#ff8a7a", edgeShare = 0.35, shadow = { 0, 4, 16, 0.4 },
    })
  end
  dust(120, { -320, -70, 1600, 790 }, "#ffe0d0", 4, 0.6, 1.9)
  glow(x, y, 330, "#ff4a3a", 0.35)
  vignette("#07030f", 0.75, 0.5)
end)

group("wheel", { joint = { x, y } }, function()
  local r, d = 214, dice(8)
  local function round(share, draw, size)
    at(x + math.sin(share * 2 * math.pi) * r, y - math.cos(share * 2 * math.pi) * r, size or 1, share * 360, 1, draw)
  end
  local edge = { rough = 1.5, edge = 1.8, edgeColour = "#ffb090", edgeShare = 0.8, shadow = { 3, 5, 6, 0.5 } }
  local dark, lamp = "#1e0c2a", "#ffc45a"
  local function tower(px, w, h, roof)
    return shape(path("M", px - w / 2, 10, "V", -h, "L", px, -h - roof, "L", px + w / 2, -h, "V10Z"), dark)
      .. shape(path("M", px - 3, -h * 0.6, "v-10a3 4 0 0 1 6 0v10Z"), lamp)
  end
  round(0, function()
    sheet(
      tower(-46, 22, 62, 34)
        .. tower(0, 34, 92, 54)
        .. tower(44, 22, 56, 32)
        .. shape("M-66 10V-34H66V10Z", dark)
        .. shape("M-30 -14v-9h7v9ZM24 -14v-9h7v9Z", lamp),
      edge
    )
  end)
  for i = 0, 4 do
    round(0.1 + i * 0.042, function()
      local w, h = d:between(34, 46), d:between(30, 48)
      sheet(
        shape(
          path("M", -w / 2, 10, "V", -h, "L0", -h - w * 0.6, "L", w / 2, -h, "V10Z"),
          mix("#3a1438", "#6a2440", d:next())
        )
          .. shape(path("M", -w * 0.25, -h * 0.3, "v-10h8v10ZM", w * 0.1, -h * 0.3, "v-10h8v10Z"), lamp),
        edge
      )
    end)
  end
  round(0.34, function()  -- the windmill
    sheet(shape("M-16 10L-10 -66H10L16 10Z", "#4a1836") .. shape("M-12 -64L0 -84L12 -64Z", dark), edge)
    sheet(
      many(4, function(i)
        return ('<path d="M-2 0L-7 -54H8L3 0Z" fill="#f0d0b8" transform="translate(0 -64) rotate(%d)"/>'):format(i * 90 + 20)
      end),
      edge
    )
  end)
  for i = 0, 7 do
    round(0.42 + i * 0.034, function()
      local h = d:between(40, 78)
      sheet(
        shape(path("M-4 10L-2", -h, "H2L4 10Z"), dark)
          .. shape(
            path("M", -h * 0.42, -h * 0.3, "L0", -h * 1.5, "L", h * 0.42, -h * 0.3, "Z"),
            mix("#2a1038", "#5a1c3c", d:next())
          ),
        edge
      )
    end)
  end
  round(0.72, function()  -- a boat that never arrives
    sheet(
      shape("M-44 -6H44L30 14H-30Z", dark)
        .. line("M0 -6V-70", dark, 5)
        .. shape("M5 -68L40 -20H5Z", "#f0d0b8")
        .. shape("M-4 -60L-30 -18H-4Z", red),
      edge
    )
  end)
  round(0.82, function()
    sheet(line("M-14 10V-42M14 10V-42M-24 -42H24M-18 -30H18", red, 7, { stroke_linecap = "butt" }), edge)
  end)
  round(0.91, function()
    sheet(
      shape("M-40 10C-40 -20 -16 -52 0 -52C16 -52 40 -20 40 10Z", "#4a1836")
        .. shape("M-8 10v-16a8 9 0 0 1 16 0v16Z", "#0e0618"),
      edge
    )
  end)
  sheet(
    disc(x, y, r + 8, "#5a1a30") .. disc(x, y, r - 12, "#2a0c1c"),
    { rough = 4, edge = 2.4, edgeColour = "#ff9a7a", edgeShare = 0.9, shadow = { 0, 6, 12, 0.6 } }
  )
  sheet(
    many(12, function(i)
      return ('<path d="M-7 -92L-5 -204H5L7 -92Z" fill="#4a1628" transform="translate(%d %d) rotate(%d)"/>'):format(x,
        y, i * 30)
    end),
    { rough = 1, edge = 1.6, edgeColour = "#ff9a7a", edgeShare = 0.7 }
  )
end)

group("hub", {}, function()
  sheet(
    disc(x, y, 104, halo({ { 0, "#ff8a5a" }, { 0.55, "#e0343a" }, { 1, "#9a1430" } }, 0.4, 0.36, 0.75)),
    { rough = 2, edge = 2, edgeColour = "#ffd0b0", edgeShare = 0.8, shadow = { 0, 6, 12, 0.6 } }
  )
  add(many(5, function(i)
    local c = ({ { -40, -34, 20 }, { 28, -56, 12 }, { 44, 14, 26 }, { -20, 40, 16 }, { 8, 72, 10 } })[i]
    return disc(x + c[1], y + c[2], c[3], "#7a0f2a", { opacity = 0.3 })
      .. disc(x + c[1] + 2.5, y + c[2] + 3, c[3] * 0.86, "#e8484a", { opacity = 0.35 })
  end))
  glow(x, y, 230, "#ff4a3a", 0.5)
end)

-- The night before: two men on the mountain road, in the rain. They have the same face.
group("road", { hidden = true }, function()
  local pale = "#a8c0e0"
  add(everywhere(fade { { 0, "#0c1024" }, { 0.5, "#26345c" }, { 0.8, "#4a5a80" } }))
  sheet(disc(900, 170, 70, "#c83a3a"), { rough = 3, edge = 1, shadow = { 0, 0, 0, 0 } })
  glow(900, 170, 260, "#ff5a40", 0.5)
  for i, c in ipairs { { 760, 210, 460 }, { 1080, 150, 420 }, { 300, 130, 520 }, { 20, 220, 380 },
    { 1420, 220, 400 } } do
    sheet(
      cloud(c[1], c[2], c[3], mix("#1c2748", "#34436c", i / 5), i),
      { rough = 5, edgeColour = pale, edgeShare = 0.45, shadow = { 4, 10, 12, 0.4 } }
    )
  end
  -- High enough for what is said below them.
  at(0, -145, 1, 0, 1, function()
    sheet(
      shape(
        "M-340 520L-120 330L10 420L190 250L330 380L470 300L640 470L820 330L990 440L1160 280L1330 410"
          .. "L1620 300V820H-340Z",
        "#2c3a62"
      ),
      { rough = 6, edgeColour = pale, edgeShare = 0.5 }
    )
    sheet(
      farWood {
        y = 520, count = 16, height = { 60, 130 }, width = { 40, 70 }, colour = "#1a2444", seed = 4, crowns = true,
        clear = { 640, 260 },
      },
      { rough = 4, edgeColour = pale, edgeShare = 0.45 }
    )
    sheet(
      shape("M-340 590C0 540 300 552 640 560C980 552 1280 540 1620 590V980H-340Z", "#131a34"),
      { rough = 5, edgeColour = pale, edgeShare = 0.6, shadow = { 0, -6, 12, 0.5 } }
    )
    sheet(
      shape("M520 566C560 600 380 660 110 980H1170C900 660 740 600 760 566Z", "#2a3458"),
      { rough = 5, edgeColour = pale, edgeShare = 0.4 }
    )
    -- Rain stands in the ruts.
    for _, q in ipairs { { 470, 738, 70 }, { 800, 768, 92 }, { 610, 826, 120 } } do
      add(disc(q[1], q[2], q[3], "#5a6a98", { ry = q[3] * 0.12, opacity = 0.6 }))
    end
    local edge = { rough = 1, edge = 2, edgeColour = "#d8e8ff", edgeShare = 0.9, shadow = { 4, 4, 5, 0.5 } }
    at(760, 650, 1.15, 0, 1, function()  -- the one who stands
      sheet(shape("M-18 0L-12 -72H14L24 0H10L2 -52L-6 0Z", "#0a0c1a")
        .. shape("M-30 -172C-34 -120 -44 -60 -58 -18L-40 -26L-30 -12L-14 -28"
          .. "L2 -14L18 -30L52 -20C40 -70 34 -120 30 -172C20 -186 -20 -186 -30 -172Z", "#141830")
        .. shape("M-26 -168L-64 -206L-58 -214L-16 -180Z", "#141830")
          .. shape("M-62 -206L-10 -330L-5 -328L-54 -202Z", "#e8f2ff")
          .. disc(-60, -208, 7, "#141830")
        .. disc(0, -196, 17, "#0a0c1a", { ry = 20 })
        .. shape("M14 -206C40 -222 62 -204 88 -214C74 -194 50 -190 16 -192Z", "#0a0c1a")
        .. shape("M20 -176C56 -176 84 -192 120 -176C92 -164 60 -158 22 -164Z", red), edge)
    end)
    at(520, 668, 1.15, 0, 1, function()  -- the one who kneels
      sheet(shape("M-60 0C-58 -40 -40 -60 -20 -66L34 -60C48 -44 50 -18 64 0Z", "#0a0c1a")
        .. shape("M-34 -128C-44 -96 -48 -60 -44 -34L40 -36C40 -70 34 -104 20 -132C8 -142 -24 -140 -34 -128Z", "#1a2040")
        .. shape("M14 -120L52 -74L44 -4L34 -6L36 -68L2 -96Z", "#1a2040")
        .. disc(-4, -152, 17, "#0a0c1a", { ry = 20, transform = "rotate(14)" })
        .. shape("M-30 -126C-62 -122 -84 -134 -112 -116C-88 -108 -60 -106 -28 -114Z", red), edge)
      sheet(shape("M70 -4L190 6L192 11L70 4Z", "#c8d8f0") .. line("M68 -12V12", gold, 4), edge)
    end)
  end)
  vignette("#04050f", 0.75, 0.5)
end)
