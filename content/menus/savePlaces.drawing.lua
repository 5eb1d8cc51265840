-- A postcard of each place where the game can be saved. They are drawn as large as the stage and put down small, so a
-- few big sheets say all there is to say.
require "stage"
require "interface"
drawing { loose = true, grain = 0.2, scale = 1.5 }

local width, height, count = 156, 88, 0
local thick = sheets { rough = 7, edge = 9, edgeShare = 0.6, shadow = { 18, 26, 30, 0.5 } }

-- `draw` gets the colours of the region.
local function card(name, region, draw)
  local x, y = 20 + count % 4 * 200, 20 + count // 4 * 120
  count = count + 1
  group(name, function()
    local edge = path("M", x, y, "h", width, "v", height, "h", -width, "Z")
    leaf(shape(edge, "#fffaf0", { stroke = "#fffaf0", stroke_width = 6 }), { shadow = { 2, 4, 4, 0.45 } })
    inside(edge, function()
      at(x, y, width / 1280, 0, 1, function()
        local p = palettes[region]
        add(shape("M-40 -40H1320V780H-40Z", fade { { 0, p.sky[1] }, { 0.75, p.sky[2] } }))
        draw(p)
      end)
    end)
  end)
end

local function ground(y, colour, seed, swell)
  thick(shape(ridge { y = y, height = swell or 26, wave = 330, seed = seed }, colour))
end
-- A wall with a hole in it, through which the sky is seen.
local function wall(colour, hole) thick(shape("M-60 -60H1340V800H-60Z" .. hole, colour, { fill_rule = "evenodd" })) end
local function block(x, y, w, h) return path("M", x, y, "h", w, "v", h, "h", -w, "Z") end
local function arch(x, y, w, h) return path("M", x, y, "v", -h, "a", w / 2, w / 2, 0, 0, 1, w, 0, "v", h, "Z") end

card("Dungeon1_3", "dungeon", function(p)
  thick(disc(640, 250, 120, "#eaf2ff"))
  wall(p.middle, arch(440, 470, 400, 190))
  thick(many(5, function(i) return shape(block(436 + i * 68, 70, 20, 420), p.frame) end))
  ground(600, p.near, 2, 12)
  thick(shape(block(930, 520, 250, 40) .. block(950, 560, 30, 90) .. block(1130, 560, 30, 90), "#7a4a30"))
end)

local function beach(p, sky, sea)
  thick(disc(900, 230, sky.size, sky.colour))
  thick(shape("M-60 430H1340V800H-60Z", sea))
  ground(560, p.lamps[2], 4)
  thick(line("M300 640C330 470 300 330 390 190", "#7a4a30", 40) .. many(7, function(i)
    local a = math.pi * (0.95 + i * 0.16)
    return shape(
      path(
        "M390 190Q", 390 + 170 * math.cos(a), 120 + 150 * math.sin(a), 390 + 300 * math.cos(a), 260 + 190 * math.sin(a),
        "Q", 390 + 130 * math.cos(a), 190 + 100 * math.sin(a), "390 190Z"
      ),
      i % 2 == 0 and p.middle or p.near
    )
  end))
end
card("Island1_1", "island", function(p) beach(p, { size = 110, colour = "#fff6d8" }, "#3f9ab0") end)
card("BloodMoonIsland1_1", "bloodMoon", function(p) beach(p, { size = 170, colour = "#e8503a" }, "#4a1c34") end)

local function inn(p, moon)
  if moon then thick(disc(930, 230, 105, moon)) end
  wall(p.middle, block(760, 120, 300, 260))
  thick(shape(block(760, 245, 300, 16) .. block(902, 120, 16, 260), p.near))
  thick(shape(block(-60, 470, 900, 60), "#c98a54") .. shape(block(-60, 530, 860, 300), p.near))
  thick(many(3, function(i)
    return shape(
      path("M", 130 + i * 170, 470, "v-110q0-30 22-44v-70h36v70q22 14 22 44v110Z"),
      ({ p.accents[1], p.accents[2], "#5f8f4a" })[i]
    )
  end))
  glow(910, 250, 420, "#ffd890", 0.6)
end
card("InnIndoor", "inn", function(p) inn(p) end)
card("BloodMoonInnIndoor", "bloodMoon", function(p) inn(p, "#e8503a") end)

card("JapaneseShrine", "shrine", function(p)
  thick(disc(640, 330, 210, "#fff0bc"))
  ground(560, p.middle, 6)
  thick(shape("M250 130Q640 190 1030 130L1050 200Q640 250 230 200Z", p.accents[1])
    .. shape(block(340, 300, 600, 50), p.accents[1])
    .. shape(block(390, 210, 60, 500), p.accents[1])
    .. shape(block(830, 210, 60, 500), p.accents[1]))
end)

local function bigTree(x, wide, colour)
  thick(shape(
    path(
      "M", x - wide * 0.9, 800, "Q", x - wide * 0.4, 500, x - wide * 0.5, -60, "H", x + wide * 0.5, "Q", x + wide * 0.4,
      500, x + wide * 0.9, 800, "Z"
    ),
    colour
  ))
end

card("MistForestBottomTreeHouses", "mistForest", function(p)
  bigTree(1050, 150, p.far)
  bigTree(330, 210, p.middle)
  thick(shape("M170 300H610V520H170Z", "#b08a5a")
    .. shape("M110 320L390 130L670 320Z", "#7a4a3a")
    .. shape(block(340, 380, 100, 140), "#ffcf70")
    .. shape(block(120, 520, 540, 30), "#5a3a30"))
  thick(line("M640 530Q850 640 1010 510", "#5a3a30", 18))
  glow(390, 450, 260, "#ffb34a", 0.7)
end)

card("MistForestMiddleMaze1", "mistForest", function(p)
  for i, x in ipairs { 180, 560, 1130 } do bigTree(x, 90 + i * 20, i == 2 and p.far or p.middle) end
  thick(shape("M-60 560Q640 500 1340 580V800H-60Z", p.near))
  thick(line("M820 -60V330", "#5a3a30", 12)
    .. shape("M720 330H920L890 480H750Z", "#c98a54")
    .. line("M730 370H910M738 420H902", "#7a4a30", 12))
end)

card("SewerStarting", "sewer", function(p)
  wall(p.near, arch(340, 560, 600, 200))
  thick(disc(640, 360, 300, "none", { stroke = p.middle, stroke_width = 60 }))
  thick(shape("M420 560H860L1100 800H180Z", "#b8e070"))
  glow(640, 380, 420, "#c8f08a", 0.5)
end)

card("CastleFountainRoom", "castle", function(p)
  wall(p.near, arch(120, 520, 240, 240) .. arch(520, 520, 240, 280) .. arch(920, 520, 240, 240))
  thick(line("M640 400C560 250 480 300 470 470M640 400C720 250 800 300 810 470M640 420V250", "#cfe8ff", 22))
  thick(shape("M380 470H900L840 600H440Z", p.far) .. shape(block(560, 600, 160, 90), p.middle))
end)

local function tower(p, x, w, top)
  thick(shape(path("M", x - w, 800, "L", x - w * 0.86, top, "H", x + w * 0.86, "L", x + w, 800, "Z"), p.near)
    .. shape(path("M", x - w * 1.1, top, "L", x, top - w * 1.7, "L", x + w * 1.1, top, "Z"), p.accents[1]))
end

card("CastleTowerPuzzle1", "castle", function(p)
  thick(disc(300, 190, 90, "#f4f8ff"))
  tower(p, 760, 190, 250)
  thick(shape(arch(690, 720, 140, 130), "#ffcf70") .. shape(arch(725, 460, 70, 60), "#ffcf70"))
  add(many(26, function(i)
    return line(path("M", i * 53 - 60, (i * 167) % 620, "l-24 90"), "#e8f0ff", 6, { opacity = 0.6 })
  end))
end)

card("CastleTowerControlRoom", "laboratory", function(p)
  wall(p.near, block(330, 110, 620, 330))
  thick(line("M430 330L530 210L640 300L750 190L850 300", p.middle, 24))
  thick(shape("M200 520H1080L1180 800H100Z", p.middle)
    .. many(8, function(i)
      return disc(260 + i * 84, 610, 26, i % 3 == 0 and p.accents[2] or i % 3 == 1 and p.lamps[2] or "#d8fff4")
    end))
  glow(640, 270, 460, "#8ff0ff", 0.5)
end)

card("ToMistForest4", "mistForest", function(p)
  for i, x in ipairs { 90, 330, 980, 1210 } do bigTree(x, 70 + i % 2 * 30, i % 2 == 0 and p.far or p.middle) end
  ground(520, p.near, 9)
  thick(shape("M560 540Q640 525 720 540Q760 640 980 800H300Q520 650 560 540Z", "#e8d8a8"))
  soft(disc(640, 470, 420, "#eef6e0", { ry = 90 }), 40, 0.7)
end)
