-- The square with the fountain. By day and by night it is the same square in another light.
require "town"
require "woods"
require "regions/city/nightSky"
require "regions/city/street"

function square(age)
  drawing()
  local eye = camera { focus = 760, horizon = 400, height = 1.7 }
  local lit = light(age.ambient, age.lamps)
  local street = town { lit = lit, eye = eye, windows = age.windows, shade = age.shade }
  local day = age.windows < 0.1

  group("sky", { depth = 40, scale = 0.6 }, function()
    local x, y, light = 330, 120, "#fff6d8"
    add(everywhere(fade(age.sky)))
    if not day then return end
    glow(x, y, 420, light, 0.9)
    sheet(disc(x, y, 52, light), { edge = 2, shadow = { 0, 0, 0, 0 } })
    shine(many(18, function(i)
      local a = i * math.pi / 9 + 0.1
      return shape(
        path(
          "M", x, y, "L", x + math.cos(a) * 1400, y + math.sin(a) * 1400, "L", x + math.cos(a + 0.13) * 1400,
          y + math.sin(a + 0.13) * 1400, "Z"
        ),
        "#fff7d8"
      )
    end), 0, 0.16)
  end)
  if not day then
    aurora(true)
    moons5(652, -62)
  end

  group("clouds", { depth = 30, scale = 0.8 }, function()
    for i, c in ipairs { { 150, 170, 260 }, { 560, 96, 300 }, { 980, 150, 340 }, { 1230, 70, 240 }, { -160, 110, 280 },
      { 1500, 160, 260 } } do
      add(line(path("M", c[1] - 30, -80, "V", c[2]), "#ffffff", 1.2, { opacity = 0.5 }))
      sheet(
        cloud(c[1], c[2], c[3], mix(age.cloud, "#f6e3c4", day and 0.3 + 0.08 * i or 0), i + 3),
        { rough = 4, edge = 2, edgeShare = 0.9, shadow = { 8, 12, 9, 0.22 }, shadowColour = "#1d4c5c" }
      )
    end
  end)

  group("hills", { depth = 20, scale = 0.8 }, function()
    for i, h in ipairs { { 350, 30 }, { 376, 22 } } do
      sheet(
        shape(ridge { y = h[1], height = h[2], wave = 260, seed = i + 1 }, age.far[i]),
        { rough = 4, edge = 1.6, edgeShare = 0.6, shadow = { 0, -4, 6, 0.2 }, shadowColour = "#2a5560" }
      )
    end
    sheet(
      farRoofs { y = 404, size = 44, colour = age.far[3], seed = 3, lights = age.windows, mixed = day and 1 or 0.18 },
      { rough = 2, edge = 1.2, shadow = { 0, -3, 5, 0.25 }, shadowColour = "#2a5560" }
    )
    haze(age.haze, 0.22)
  end)

  group("church", 14, function()
    local x, y, stone = 505, 432, "#efe0c3"
    local function part(colour, px, py, k, ...) return shape(straight { ... }, lit(colour, px, py, k)) end
    sheet(part(stone, x, 260, 1, { x - 46, y }, { x - 46, 190 }, { x + 46, 190 }, { x + 46, y })
      .. shape(straight { { x + 10, y }, { x + 10, 190 }, { x + 46, 190 }, { x + 46, y } }, "#8a7f86",
        { opacity = 0.35 })
      .. part(stone, x + 90, 330, 0.97, { x + 46, y }, { x + 46, 318 }, { x + 116, 262 }, { x + 186, 318 },
        { x + 186, y }), { rough = 2.5, edge = 1.6, edgeShare = 0.8, shadow = { 7, 5, 7, 0.35 } })
    local glass = day and "#4a5a70" or "#ffc45a"
    sheet(part("#4d7f86", x, 150, 1.1, { x - 56, 196 }, { x, 66 }, { x + 56, 196 })
      .. shape(straight { { x, 66 }, { x + 56, 196 }, { x + 8, 196 } }, "#16323f", { opacity = 0.35 })
      .. part("#fff2d8", x, 196, 1, { x - 54, 192 }, { x + 54, 192 }, { x + 50, 204 }, { x - 50, 204 })
        .. part("#fff2d8", x, 300, 1, { x - 50, 300 }, { x + 50, 300 }, { x + 50, 309 }, { x - 50, 309 })
      .. part(
        "#c4664e", x + 100, 300, 1.1, { x + 40, 324 }, { x + 116, 256 }, { x + 192, 324 }, { x + 192, 312 },
        { x + 116, 243 }, { x + 40, 312 }
      )
      .. disc(x, 252, 25, lit("#fff6e2", x, 250))
        .. disc(x, 252, 20, "#3c5c70")
        .. line(path("M", x, 252, "V236M", x, 252, "L", x + 11, 258), "#ffe9b0", 3)
      .. many(2, function(i) return shape(path("M", x - 48 + i * 26, "372v-40a10 10 0 0 1 20 0v40Z"), glass) end)
      .. disc(x + 116, 340, 20, lit("#fff2d8", x, 340))
        .. disc(x + 116, 340, 15, day and "#c9505a" or "#ff9a5a")
        .. line(path("M", x + 101, "340h30M", x + 116, "325v30"), "#fff2d8", 3)
      .. shape(path("M", x + 100, "432v-36a16 18 0 0 1 32 0v36Z"), "#5a3a30")
      .. line(path("M", x, "68V40M", x - 9, "50h18"), "#d9a441", 5),
      { rough = 1.6, edge = 1.4, edgeShare = 0.7, shadow = { 4, 5, 4, 0.45 } })
  end)

  group("ground", { depth = 6, scale = 1.2 }, function()
    haze(age.haze, 0.13)
    local horizon = eye(0, 0, 22)[2] - 2
    add(shape(path("M-340", horizon, "H1620V820H-340Z"), lit("#7d7378", 640, 600, 0.8)))
    sheet(masonry(function(a, b)
      return eye(-20 + a, 0, 22 - b)
    end, { width = 40, height = 20.5, course = 0.42, length = 0.62, colour = "#e5d3b8", lit = lit, seed = 8,
    gap = 0.035, tremble = 0.05, vary = 0.09,
      tints = { "#c9a98a", "#b9b4c0", "#fff2dc" } }), { rough = 3, edge = 0.9, edgeShare = 0.45,
      shadow = { 1, 2, 1.5, 0.4 } })
  end)

  group("farHouses", { depth = 9, scale = 1.2 }, function()
    street.shade(-6.6, 15, 3.6)
    street.shade(6.6, 15, 3.6, 1.2)
    street.house { x = -7.2, z = 16, width = 4, height = 4.6, wall = "#e9c48e", roof = "#b9543f", seed = 3 }
    street.house {
      x = -11.4, z = 16, width = 3.8, height = 5, wall = "#cfd4c0", roof = "#8a4a50", seed = 23, shutters = "#a5433b",
    }
    street.house {
      x = 7, z = 16, width = 4.4, height = 4.4, wall = "#dca78a", roof = "#b9543f", seed = 4, shutters = "#547a4a",
      eave = true,
    }
    street.house { x = 11.5, z = 16, width = 4, height = 4.8, wall = "#f0dfb9", roof = "#a9483c", seed = 24 }
    street.house {
      x = 3.9, z = 17, width = 2.9, height = 5.2, wall = "#f0dfb9", roof = "#8a4a50", seed = 14, shutters = "#a5433b",
    }
  end)

  group("houses", 6, function()
    haze(age.haze, 0.08)
    street.shade(-5.9, 11, 3.6)
    street.house {
      x = -6, z = 11.5, width = 3.9, height = 4.5, wall = "#d98f6a", roof = "#a9483c", seed = 5, eave = true,
      shutters = "#3f6f7a",
    }
    street.house { x = 6.1, z = 11.5, width = 3.7, height = 4.9, wall = "#f2dcae", roof = "#c25a40", seed = 6 }
    local flags = { "#d8433b", "#f2c14e", "#3f7f86", "#f6ecd8" }
    sheet(
      bunting({ 300, 190 }, { 905, 205 }, 46, 19, flags, lit, 2),
      { rough = 1, edge = 1.1, edgeShare = 0.7, shadow = { 8, 16, 5, 0.25 } }
    )
    street.shade(-5.3, 7.4, 3.2, 2.6)
    street.house {
      x = -5.35, z = 7.6, width = 3.5, height = 4.3, wall = "#f3e2bd", roof = "#b64f3d", seed = 9, shutters = "#9c3f3a",
    }
    street.house {
      x = 5.5, z = 7.6, width = 3.5, height = 4.1, wall = "#9fb8a4", roof = "#a5483e", seed = 10, eave = true,
      shutters = "#f0e2c4",
    }
  end)

  group("fountain", 4.2, function()
    local x, y = table.unpack(eye(0.35, 0, 7.2))
    local s = 760 / 7.2
    local function tone(colour, k) return lit(colour, x, y, k) end
    soft(disc(x + 40, y + 10, s * 1.75, "#3a3560", { ry = s * 0.34 }), 6, 0.45)
    local function basin(by, rx, height)
      local ry = rx * 0.2
      return shape(path("M", x - rx, by - height, "A", rx, ry, 0, 0, 0, x + rx, by - height, "L", x + rx * 0.93, by,
        "A", rx * 0.93, ry, 0, 0, 1, x - rx * 0.93, by, "Z"),
        fade({ { 0, lit("#f4ead6", x - rx, y, 1.15) }, { 0.45, tone("#f4ead6") },
          { 1, lit("#f4ead6", x + rx, y, 0.55) } }, 0, 0, 1, 0)),
        disc(x, by - height, rx, tone("#fffaf0"), { ry = ry })
          .. disc(x, by - height + 1, rx * 0.9, tone(age.water or "#2f9fb8"), { ry = ry * 0.8 })
          .. disc(x - rx * 0.2, by - height + 2, rx * 0.5, tone("#9ff0f0"), { ry = ry * 0.35, opacity = 0.7 })
    end
    local wall, pool = basin(y, s * 1.5, s * 0.55)
    sheet(wall, { rough = 2, edgeShare = 0.8, shadow = { 8, 3, 6, 0.4 } })
    sheet(
      pool
        .. many(6, function(i)
          return line(path("M", x + (i - 3.5) * s * 0.4 - 14, y - s * 0.2, "q14 -16 28 0"), tone("#b9a68a"), 3)
        end),
      { rough = 2, edgeShare = 0.6, shadow = { 0, 3, 3, 0.3 } }
    )
    sheet(
      shape(
        path("M", x - s * 0.2, y - s * 0.5, "l8", -s * 0.75, "h", s * 0.4 - 16, "l8", s * 0.75, "Z"),
        fade({ { 0, tone("#fff3dc") }, { 1, tone("#a79a98", 0.9) } }, 0, 0, 1, 0)
      ),
      { rough = 2, shadow = { 4, 3, 4, 0.4 } }
    )
    wall, pool = basin(y - s * 1.2, s * 0.72, s * 0.2)
    sheet(wall .. pool, { rough = 1.5, edgeShare = 0.8, shadow = { 6, 8, 5, 0.45 } })
    -- A girl with a raised sword. Nobody remembers against whom.
    local sx, sy, girl = x, y - s * 1.38, {}
    for i, p in ipairs { { -20, 6 }, { -15, -40 }, { -10, -66 }, { -13, -76 }, { -30, -64 }, { -34, -70 },
      { -12, -90 }, { -6, -92 }, { -8, -108 }, { 0, -116 }, { 9, -107 }, { 6, -92 }, { 14, -90 }, { 25, -116 },
      { 31, -113 }, { 20, -74 }, { 12, -64 }, { 17, -40 }, { 22, 6 } } do girl[i] = { sx + p[1], sy + p[2] } end
    sheet(shape(curve(girl, false, 0.7), fade({ { 0, tone("#fff6e0") }, { 0.55, tone("#cbbfb4") },
      { 1, tone("#8d8490", 0.9) } }, 0, 0, 1, 0))
      .. line(path("M", sx + 27, sy - 112, "l11 -60"), "#ffe7b0", 5),
      { rough = 1, edgeShare = 0.9, shadow = { 5, 5, 4, 0.4 } })
    local d = dice(9)
    sheet(many(6, function(i)
      local q = ({ -1, -0.55, -0.15, 0.3, 0.7, 1 })[i]
      return line(
        path("M", x + q * s * 0.62, y - s * 1.36, "q", q * 26, 4, q * 34, s * 0.84),
        tone("#f4ffff", 1.15),
        d:between(3, 6)
      )
    end), { rough = 1.5, edge = 1, edgeShare = 0.9, shadow = { 3, 3, 2, 0.2 } })
  end)

  -- On the head of the stone girl, who can't do anything about it.
  group("pigeon", { depth = 4.15, joint = { 677, 319 } }, function() pigeon(677, 319, 0.62, -1, lit) end)

  -- What is left of Rosebeth, and her ring.
  if day then
    group("boneOnRim", { depth = 4.1, scale = 1.5, hidden = true, joint = { 792, 528 } }, function()
      at(792, 524, 0.5, -8, 1, function()
        sheet(line("M-34 0H34", "#fff6e4", 15) .. disc(-38, -8, 10, "#fff6e4") .. disc(-38, 8, 10, "#fff6e4")
          .. disc(38, -8, 10, "#fff6e4") .. disc(38, 8, 10, "#fff6e4"),
          { rough = 0.6, edge = 1.4, edgeShare = 0.9, shadow = { 3, 4, 3, 0.5 } })
        add(disc(6, 0, 5, "none", { ry = 11, stroke = "#e8b04a", stroke_width = 4 }))
      end)
    end)
  end
  if age.people then
    group("people", 5, function()
      street.walker { x = -1.95, z = 8.8, coat = "#c8404a", hair = "#3a2620", skirt = true, bag = "#c98a4a" }
      street.walker { x = -1.3, z = 8.5, coat = "#2f7f8f", hair = "#c98a4a", flip = true }
      street.walker { x = 2.75, z = 10.5, coat = "#7a5a9a", hair = "#4a3a44", hat = "#e8b04a" }
      street.walker { x = 3.35, z = 10.2, coat = "#e08a3a", hair = "#2a2030", flip = true, skirt = true }
    end)
  end
  group("stall", 3.2, function() street.stall { x = -3.15, z = 6.1, cloth = "#c8344a", covered = not day } end)

  group("bunting", { depth = -1.1, scale = 1, joint = { 640, 100 } }, function()
    sheet(
      bunting({ -80, 116 }, { 1370, 88 }, 74, 29, { "#d8433b", "#f2c14e", "#3f7f86", "#f6ecd8" }, lit, 5),
      { rough = 1, edge = 1.4, edgeShare = 0.7, shadow = { 14, 26, 8, 0.22 } }
    )
  end)
  group("frame", { depth = -1.2, scale = 1 }, function()
    framing(
      "M56 860V300C58 96 300 14 640 12C980 14 1222 96 1224 300V860Z",
      fade { { 0, age.frame[1] }, { 1, age.frame[2] } },
      { rough = 7, edge = 2.4, edgeColour = age.edge, edgeShare = 0.9, shadow = { 10, 14, 18, 0.5 } }
    )
    local vine = {}
    for i = 0, 24 do vine[i + 1] = { 46 + math.max(0, (230 - i * 22)) * 0.4, 560 - i * 22 } end
    for i = 1, 14 do
      vine[#vine + 1] = { 60 + i * 40, 300 - 286 * math.sin(math.acos(math.min(1, (580 - i * 40) / 584))) }
    end
    local leaves = day and { "#27452f", "#3a5f38", "#4f7a3c", "#8fb04a" } or {
      "#1a2c34", "#22403a", "#2c4c40", "#4a6a48",
    }
    sheet(foliage(vine, 520, leaves, 32, 4, 17), { rough = 0, edge = 1.1, shadow = { 5, 7, 5, 0.5 } })
    vignette(age.corner[1], age.corner[2], 0.6)
  end)
  group("lantern", { depth = -0.8 }, function() lantern(1150, 120, age.windows > 0.5 and 260 or 120, age.lantern) end)
  group("motes", { depth = 1, light = true, grain = 0 }, function()
    dust(60, { 150, 100, 1100, 620 }, "#fff7dc", 4, 0.8, 2.4)
  end)
end
