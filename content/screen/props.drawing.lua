-- Things that scenes are furnished with. Parts that move hang on their joints.
require "woods"
drawing { loose = true, width = 1600, height = 900, scale = 1.6, grain = 0.2 }

local paper = {
  rough = 1.5, edge = 1.5, edgeColour = "#ffeccb", edgeShare = 0.7, shadow = { 4, 6, 6, 0.45 },
  shadowColour = "#0a0a20",
}
local function like(more) return setmetatable(more or {}, { __index = paper }) end
local function lay(body, more) sheet(body, like(more)) end

-- A flag of four strips that follow each other, on its pole.
group("pole", { joint = { 60, 340 } }, function()
  lay(shape("M54 50H66L68 340H52Z", fade({ { 0, "#c89a5a" }, { 0.5, "#8a5a34" }, { 1, "#4a2c22" } }, 0, 0, 1, 0))
    .. disc(60, 42, 13, gold)
    .. shape("M60 29A13 13 0 0 1 60 55Z", "#a87828"))
end)
for i = 1, 4 do
  local x, height = 70 + i * 60, 118 - i * 10
  group("flag" .. i, { joint = { x, 70 + height / 2 } }, function()
    local tail = i == 4 and path(
      "L", x + 62, 70 + 8, "L", x + 38, 70 + height / 2, "L", x + 62, 70 + height - 8
    ) or path("L", x + 64, 72, "L", x + 64, 68 + height)
    lay(
      shape(
        path("M", x - 3, 70) .. tail .. path("L", x - 3, 70 + height, "Z"),
        fade({ { 0, i % 2 == 0 and "#d8384a" or "#c02c44" }, { 1, "#8a1c38" } }, 0, 0, 1, 0)
      ),
      { edge = 1.1, shadow = { 2, 5, 5, 0.4 } }
    )
    if i == 2 then
      add(disc(x + 30, 70 + height / 2, 26, "#f4e0b0") .. disc(x + 42, 70 + height / 2 - 4, 23, "#b02a42"))
    end
    if i ~= 4 then add(line(path("M", x, 77, "H", x + 62, "M", x, 63 + height, "H", x + 62), gold, 2.4)) end
  end)
end

-- A singing bowl on its cushion, and the stick that goes round it.
group("cushion", { joint = { 460, 300 } }, function()
  lay(shape(
    "M370 280Q380 262 460 262Q540 262 550 280Q558 300 540 308Q460 322 380 308Q362 300 370 280Z",
    fade { { 0, "#d8384a" }, { 1, "#7a1a34" } }
  )
    .. line("M372 288Q460 306 548 288", gold, 2))
end)
group("bowl", { joint = { 460, 270 } }, function()
  lay(shape(
    "M384 196Q388 272 430 276H490Q532 272 536 196Z",
    fade({ { 0, "#f0c868" }, { 0.35, "#c8923a" }, { 1, "#5a3420" } }, 0, 0, 1, 0)
  )
    .. disc(460, 196, 76, "#3a2220", { ry = 15 })
    .. disc(460, 199, 68, "#6a4428", { ry = 11 }))
  add(line("M396 226Q460 244 524 226", "#fff0b8", 1.6, { opacity = 0.55 })
    .. line("M400 234Q460 252 520 234", "#5a3420", 1.4, { opacity = 0.6 }))
end)
group("stick", { joint = { 536, 196 } }, function()
  lay(shape("M528 200L556 100L570 104L544 204Z", fade({ { 0, "#b8804a" }, { 1, "#5a3424" } }, 0, 0, 1, 0))
    .. shape("M526 206L536 168L553 173L543 211Z", "#a82a40"))
end)

-- A box whose lid has two flaps.
group("box", { joint = { 700, 300 } }, function()
  lay(shape("M630 200L770 200L758 304H642Z", fade { { 0, "#d8a868" }, { 1, "#8a5a3a" } })
    .. shape("M700 200H770L758 304H700Z", "#a8743f", { opacity = 0.5 }))
  add(line("M700 202V302", "#f4e0b0", 12, { opacity = 0.6, stroke_linecap = "butt" }))
end)
group("flapLeft", { joint = { 632, 200 } }, function()
  lay(shape("M630 202L702 202L694 180H616Z", fade({ { 0, "#f0cc90" }, { 1, "#c08c50" } }, 0, 0, 1, 0)))
end)
group("flapRight", { joint = { 768, 200 } }, function()
  lay(shape("M770 202L698 202L706 180H784Z", fade({ { 0, "#c08c50" }, { 1, "#8a5a3a" } }, 0, 0, 1, 0)))
end)

-- Hangs from its ring; the light in it is a sheet of its own.
group("lantern", { joint = { 880, 90 } }, function()
  lay(line("M880 92V122", "#3a2230", 4)
    .. disc(880, 92, 8, "none", { stroke = "#3a2230", stroke_width = 4 })
    .. shape("M850 134L866 118H894L910 134Z", "#4a2a38"))
  lay(
    shape("M854 134H906L914 210Q880 222 846 210Z", halo { { 0, "#fff0b0" }, { 0.5, "#ffb850" }, { 1, "#c8562c" } }),
    { edgeColour = "#fff4d0" }
  )
  lay(shape("M846 208H914L906 224H854Z", "#4a2a38")
    .. line("M866 134Q862 172 864 212M894 134Q898 172 896 212", "#7a3a2c", 2.4)
    .. line("M880 224V244", red, 3)
    .. shape("M874 244H886L890 268H870Z", red))
end)
group("lanternLight", { light = true, joint = { 880, 176 } }, function() glow(880, 176, 150, "#ffb050", 0.75) end)

-- Tufts that bend: their joint is the ground.
for i, t in ipairs { { "#6f9a48", "#c8d878" }, { "#4f8a5a", "#a8d89a" }, { "#8a9a3c", "#e8d878" } } do
  local x, d = 960 + i * 110, dice(i * 7)
  group("tuft" .. i, { joint = { x, 300 } }, function()
    for row = 1, 2 do
      lay(many(9, function(k)
        local a, l = math.rad(-90 + (k - 5) * 9 + d:between(-5, 5)), (row == 1 and 128 or 92) * d:between(0.72, 1.08)
        local ex, ey, foot = x + math.cos(a) * l * 1.1, 304 + math.sin(a) * l, x + (k - 5) * 4
        return shape(
          path(
            "M", foot - 4, 304, "Q", foot - 2, 304 - l * 0.5, ex, ey, "Q", foot + 8, 304 - l * 0.45, foot + 5, 304, "Z"
          ),
          mix(t[1], row == 1 and "#16303c" or t[2], d:between(0.1, 0.5))
        )
      end), { edge = 1, shadow = { 2, 3, 3, 0.35 } })
    end
  end)
end
group("flower", { joint = { 1400, 300 } }, function()
  lay(line("M1400 304Q1392 240 1402 176", "#4f7a3c", 5)
    .. shape("M1398 250Q1370 240 1362 216Q1390 218 1400 240Z", "#6f9a48")
    .. shape("M1400 262Q1426 250 1436 228Q1408 230 1398 250Z", "#4f7a3c"))
  lay(
    many(7, function(i)
      local a = i * math.pi * 2 / 7
      return ('<ellipse cx="%.1f" cy="%.1f" rx="13" ry="22" fill="%s" transform="rotate(%.0f %.1f %.1f)"/>'):format(
        1402 + math.cos(a) * 21, 172 + math.sin(a) * 21, i % 2 == 0 and "#f4e8cf" or "#fffaf0", math.deg(a) + 90,
        1402 + math.cos(a) * 21, 172 + math.sin(a) * 21
      )
    end),
    { edge = 1 }
  )
  lay(disc(1402, 172, 12, gold), { edge = 1, shadow = { 1, 2, 2, 0.4 } })
end)

-- What a rope is laid of, piece after piece; a plank that hangs on it; a peg.
group("rope", { joint = { 60, 470 } }, function()
  add(shape("M46 440H74V500H46Z", fade({ { 0, "#f0d8a0" }, { 0.4, "#c8a060" }, { 1, "#6a4630" } }, 0, 0, 1, 0)))
  inside("M46 440H74V500H46Z", function()
    add(line(
      "M44 456L76 440M44 476L76 460M44 496L76 480M44 516L76 500",
      "#6a4630",
      3.4,
      { opacity = 0.75, stroke_linecap = "butt" }
    ))
  end)
end)
group("thread", { joint = { 110, 470 } }, function()
  add(shape(
    "M104 440H116V500H104Z",
    fade({ { 0, "#ffffff", 0 }, { 0.5, "#ffffff", 0.95 }, { 1, "#dfe8ff", 0 } }, 0, 0, 1, 0)
  ))
end)
group("plank", { joint = { 220, 470 } }, function()
  lay(shape("M160 458H280V484H160Z", fade { { 0, "#c89460" }, { 1, "#7a4c34" } })
    .. line("M168 468H268M178 476H240", "#5a3428", 1.6, { opacity = 0.6 }))
end)
group("peg", { joint = { 330, 560 } }, function()
  lay(shape("M318 430H342L346 562H314Z", fade({ { 0, "#b8804a" }, { 0.5, "#7a4c34" }, { 1, "#3a2224" } }, 0, 0, 1, 0))
    .. disc(330, 430, 13, "#d8a868", { ry = 5 }))
end)

-- A straw target that no blade goes through: whole, cut about, and worn out.
for i, cuts in ipairs { "", "M508 492L612 536M520 566L604 500", "M508 492L612 536M520 566L604 500M560 448L548 590M500 530L618 512" } do
  group("target" .. i, { joint = { 560, 520 } }, function()
    lay(disc(560, 520, 74, fade { { 0, "#f0d090" }, { 1, "#a8743c" } }) .. disc(560, 520, 54, "#f4e4bc")
      .. disc(560, 520, 34, "#4f86b0") .. disc(560, 520, 14, "#f4e4bc"))
    if i > 1 then add(line(cuts, "#5a3020", 4 + i * 1.5) .. line(cuts, "#ffe8b0", 1.6)) end
  end)
end

-- An arrow that falls from above; its joint is the tip that sticks in the floor.
group("arrow", { joint = { 420, 640 } }, function()
  lay(
    shape("M417 450H423L424 620H416Z", fade({ { 0, "#c89a5a" }, { 1, "#6a3c28" } }, 0, 0, 1, 0))
      .. shape("M420 646L409 612L420 619L431 612Z", "#cfd8e8")
      .. shape("M420 646L420 619L431 612Z", "#7a86a4"),
    { edge = 1 }
  )
  lay(
    shape("M418 446L404 458V502L418 488Z", "#d8384a") .. shape("M422 446L436 458V502L422 488Z", "#8a1c38"),
    { edge = 1, shadow = { 2, 3, 3, 0.4 } }
  )
end)

-- Tiles of a road that passes by; each joins the next.
local function hills(name, y, height, seed, colour, dark, more)
  group(name, { joint = { 1240, 700 }, scale = 1 }, function()
    local function skyline(x)
      local u = (x - 760) / 480 * 2 * math.pi
      return y + height * (math.sin(u + seed) * 0.6 + math.sin(2 * u + seed * 2) * 0.3 + math.sin(3 * u) * 0.15)
    end
    local points = {}
    for x = 750, 1250, 10 do points[#points + 1] = { x, skyline(x) } end
    inside("M760 400H1240V900H760Z", function()
      lay(
        shape(curve(points, true) .. "L1250 920L750 920Z", fade { { 0, colour }, { 1, dark } }),
        { rough = 0, shadow = { 0, -2, 5, 0.4 }, angle = 80 }
      )
      if more then more(skyline) end
    end)
  end)
end
hills("roadFar", 560, 34, 1, "#a8c8b0", "#7fa898")
hills("roadMiddle", 620, 26, 3, "#8fb04a", "#5a843c", function(skyline)
  for _, x in ipairs { 830, 960, 1150 } do
    lay(shape(path("M", x - 3, skyline(x) + 6, "V", skyline(x) - 30, "H", x + 4, "V", skyline(x) + 6, "Z"), "#5a3a2c")
      .. disc(x, skyline(x) - 46, 20, "#4f7a3c")
      .. disc(x + 12, skyline(x) - 36, 14, "#6f9a48")
      .. disc(x - 12, skyline(x) - 34, 15, "#3c6434"))
  end
end)
hills("roadNear", 700, 10, 5, "#4f7a3c", "#20382c", function(skyline)
  lay(
    many(6, function(i)
      local x = 780 + i * 72
      return shape(
        path("M", x, skyline(x) + 20, "V", skyline(x) - 36, "H", x + 9, "V", skyline(x) + 20, "Z"),
        "#b8905a"
      )
    end)
      .. shape("M752 672H1248V680H752ZM752 690H1248V697H752Z", "#a87c4a"),
    { shadow = { 2, 4, 3, 0.4 } }
  )
end)

-- A ball of rags that rolls through the grass.
group("ball", { joint = { 1360, 560 } }, function()
  lay(disc(1360, 560, 44, halo({ { 0, "#ff8a6a" }, { 0.6, "#d8384a" }, { 1, "#7a1a34" } }, 0.35, 0.3, 0.8)))
  add(line(
    "M1320 546Q1360 580 1400 544M1330 588Q1350 540 1344 520M1392 588Q1372 548 1382 524",
    "#ffd8a0",
    3.4,
    { opacity = 0.8 }
  ))
end)

-- A pond whose picture can ripple, and a beam that falls from above.
group("pond", { joint = { 560, 800 } }, function()
  lay(
    disc(560, 800, 170, "#8a7a5a", { ry = 46 })
      .. disc(560, 797, 158, fade { { 0, "#bfe8e4" }, { 0.4, "#5fb4c0" }, { 1, "#2f7f98" } }, { ry = 40 }),
    { rough = 4 }
  )
  add(glints(540, 50, 770, 826, "#f4fff8", 26, 4))
end)
group("beam", { light = true, joint = { 1460, 330 } }, function()
  shine(shape("M1440 330H1480L1560 660H1380Z", fade { { 0, "#fff2c8", 0.6 }, { 1, "#fff2c8", 0 } }), 7, 1)
end)

-- What something falls on: a stain of paint.
for i = 1, 3 do
  local d, x = dice(i * 3), 1340 + i * 70
  group("stain" .. i, { joint = { x, 740 } }, function()
    add(disc(x, 740, 16, red)
      .. many(9, function()
        local a, l = d:between(0, 6.28), d:between(8, 26)
        return disc(x + math.cos(a) * l, 740 + math.sin(a) * l * 0.8, d:between(2, 8), red)
      end))
  end)
end

-- The plate that tells what stands above it.
group("plate", { border = { 30, 14, 30, 20 } }, function()
  lay(
    shape("M60 800H340L332 820L340 840H60L68 820Z", fade { { 0, "#f7ecd4" }, { 1, "#dcc89c" } }),
    { shadow = { 2, 4, 4, 0.45 }, edge = 1 }
  )
end)
