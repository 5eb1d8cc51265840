-- The map in the book, cut and glued by somebody who had been to most of it.
require "interface"
require "stage"
board()

local sea, shallow, land, grass, sand, pale = "#7fb4bc", "#a9cdc8", "#e3cfa0", "#b9bf7e", "#ecd9a8", "#f6ecd2"
local glued = { shadow = { 2, 4, 4, 0.4 }, edgeShare = 0.9 }
local frame = "M142 124Q390 108 636 130L644 130Q890 108 1138 124V626Q890 606 640 630Q390 606 142 626Z"

local function house(x, y, s, roof)
  return shape(path("M", x - 8 * s, y, "v", -10 * s, "h", 16 * s, "v", 10 * s, "Z"), pale)
    .. shape(path("M", x - 11 * s, y - 9 * s, "L", x, y - 20 * s, "L", x + 11 * s, y - 9 * s, "Z"), roof)
end
local function peak(x, y, w, h, dark, light)
  return shape(path("M", x - w, y, "L", x, y - h, "L", x + w, y, "Z"), dark)
    .. shape(path("M", x - w, y, "L", x, y - h, "L", x - w * 0.1, y, "Z"), light)
    .. shape(
      path(
        "M", x - w * 0.3, y - h * 0.7, "L", x, y - h, "L", x + w * 0.3, y - h * 0.7, "L", x + w * 0.08, y - h * 0.6,
        "L", x - w * 0.08, y - h * 0.66, "Z"
      ),
      white
    )
end
local function tree(x, y, s, colour)
  return shape(path("M", x - 1.5 * s, y, "v", -8 * s, "h", 3 * s, "v", 8 * s, "Z"), "#7a5238")
    .. disc(x, y - 13 * s, 8 * s, colour, { ry = 10 * s })
end
local function mushroom(x, y, s, colour)
  return shape(path("M", x - 3 * s, y, "v", -10 * s, "h", 6 * s, "v", 10 * s, "Z"), pale)
    .. shape(path("M", x - 12 * s, y - 8 * s, "Q", x, y - 30 * s, x + 12 * s, y - 8 * s, "Z"), colour)
    .. disc(x - 3 * s, y - 14 * s, 2.2 * s, white) .. disc(x + 5 * s, y - 12 * s, 1.6 * s, white)
end
local function way(points) return line(curve(points, true), "#a8543a", 3.2, { stroke_dasharray = "2 9" }) end

group("world", function()
  leaf(shape(frame, fade { { 0, sea }, { 1, mix(sea, "#3f7a9a", 0.4) } }), { shadow = { 0, 2, 2, 0.5 } })
  inside(frame, function()
    add(many(26, function(i)
      local d = dice(i)
      local x, y = d:between(160, 520), d:between(150, 610)
      return line(path("M", x, y, "q6 -6 12 0q6 6 12 0"), "#d8ece8", 2, { opacity = 0.7 })
    end))
    -- the mainland, in three sheets from the water up
    leaf(
      shape(
        curve {
          { 470, 90 }, { 452, 180 }, { 506, 250 }, { 444, 330 }, { 420, 410 }, { 470, 480 }, { 452, 560 }, { 520, 660 },
          { 1200, 700 }, { 1200, 60 },
        }
          .. "Z",
        shallow
      ),
      { shadow = { -2, 3, 5, 0.25 } }
    )
    leaf(
      shape(
        curve {
          { 500, 90 }, { 484, 176 }, { 536, 250 }, { 474, 334 }, { 448, 408 }, { 500, 478 }, { 486, 556 }, { 556, 660 },
          { 1200, 700 }, { 1200, 60 },
        }
          .. "Z",
        land
      ),
      glued
    )
    leaf(
      shape(
        curve {
          { 560, 90 }, { 552, 190 }, { 590, 262 }, { 560, 330 }, { 600, 420 }, { 580, 500 }, { 640, 566 }, { 800, 560 },
          { 900, 500 }, { 960, 380 }, { 930, 240 }, { 960, 90 },
        }
          .. "Z",
        grass
      ),
      glued
    )
    leaf(
      shape(
        curve { { 880, 660 }, { 900, 560 }, { 980, 500 }, { 1080, 470 }, { 1200, 480 }, { 1200, 680 } } .. "Z",
        "#eebc7a"
      ),
      glued
    )
    -- the islands
    for _, i in ipairs { { 262, 452, 78, 46 }, { 250, 246, 56, 36 }, { 352, 560, 30, 16 } } do
      leaf(disc(i[1], i[2], i[3] + 14, shallow, { ry = i[4] + 12 }), { shadow = { 0, 2, 3, 0.2 }, rough = 3 })
      leaf(disc(i[1], i[2], i[3], sand, { ry = i[4] }), { shadow = { 2, 4, 4, 0.4 }, rough = 3 })
    end
    -- what stands on them
    add(way { { 330, 470 }, { 390, 440 }, { 470, 418 }, { 530, 380 } }
      .. way { { 560, 350 }, { 640, 300 }, { 690, 240 }, { 760, 220 } }
      .. way { { 560, 380 }, { 680, 410 }, { 760, 430 } }
      .. way { { 900, 400 }, { 980, 330 }, { 1030, 270 } } .. way { { 880, 450 }, { 950, 510 }, { 1010, 560 } })
    sign(peak(300, 452, 34, 52, "#7a6a78", "#a898a0")
      .. peak(244, 462, 40, 66, "#6a5a70", "#98889a")
      .. shape("M230 462v-12a9 9 0 0 1 18 0v12Z", ink))
    sign(shape("M206 262L234 206H262L296 262Z", "#7a4048")
      .. shape("M234 206H262L256 216L248 210L240 218Z", "#ff7a4a")
      .. shape("M240 204Q226 184 246 174Q262 160 274 178Q268 194 258 204Z", "#d8c8c8", { opacity = 0.9 }))
    sign(house(508, 362, 1.2, red)
      .. house(540, 350, 1.4, "#3f7f86")
      .. house(574, 366, 1.2, "#d98f4a")
      .. house(526, 390, 1.3, "#c8503a")
      .. house(560, 398, 1.1, red)
      .. shape("M592 340h12v-34l-6 -16l-6 16Z", pale) .. shape("M588 308L598 282L608 308Z", "#3f5fa8"))
    sign(shape("M676 252L682 206H698L704 252Z", pale)
      .. shape("M678 208L690 192L702 208Z", red)
      .. line("M690 210L662 186M690 210L718 234M690 210L714 182M690 210L666 238", "#7a4a30", 4))
    sign(mushroom(790, 206, 1.5, red)
      .. mushroom(826, 188, 1.9, "#d8603a")
      .. mushroom(862, 212, 1.4, "#e9c8a0")
      .. mushroom(810, 230, 1.2, "#c8425a"))
    sign(line("M856 286V316M892 286V316M848 288H900M852 298H896", red, 5.5))
    sign(shape("M660 340h44v-16h-10l-6 -14h-12l-6 14h-10Z", "#d8eef0") .. disc(682, 322, 6, "#4a8492"))
    sign(many(17, function(i)
      local d = dice(i + 40)
      return tree(
        738 + (i * 37) % 176 + d:between(-6, 6),
        398 + i * 5.4,
        d:between(1.2, 1.9),
        d:pick { "#5f8a6a", "#4a7a68", "#7a9a6a", "#3f6a60" }
      )
    end))
    soft(many(4, function(i) return disc(730 + i * 34, 388 + i * 26, 80, white, { ry = 9 }) end), 6, 0.55)
    sign(peak(1096, 270, 56, 96, "#5a6488", "#8a98c0") .. peak(980, 262, 44, 66, "#6a749a", "#9aa8d0"))
    sign(shape("M1010 262V214H1018V206H1026V214H1034V176L1044 152L1054 176V214H1062V206H1070V214H1078V262Z", "#2f3660")
      .. shape("M1038 262v-16a6 6 0 0 1 12 0v16Z", gold)
      .. shape("M1041 196h6v10h-6Z", gold))
    sign(line("M950 596q30 -26 62 -8t64 -4M1000 628q34 -22 70 -6t70 -8", "#c8843a", 4)
      .. shape("M1060 572L1078 536L1096 572Z", "#c8743a")
      .. shape("M1078 536L1096 572H1082Z", "#8a4638"))
    -- where the book is folded
    soft("<rect x='626' y='90' width='28' height='580' fill='#4a3420'/>", 11, 0.42)
  end)
end)

group("compass", function()
  leaf(disc(1072, 398, 40, pale) .. disc(1072, 398, 35, "none", { stroke = gold, stroke_width = 2.5 }), glued)
  sign(shape("M1072 362L1079 391L1072 398L1065 391Z", red)
    .. shape("M1072 434L1079 405L1072 398L1065 405Z", night)
    .. shape("M1036 398L1065 391L1072 398L1065 405Z", "#b8a890")
    .. shape("M1108 398L1079 391L1072 398L1079 405Z", "#8a7a6a"))
end)

-- You are here, if the map is to be believed.
group("marker", { joint = { 400, 330 } }, function()
  leaf(
    shape("M400 330L386 300A17 17 0 1 1 414 300Z", red) .. disc(400, 291, 7, cream),
    { shadow = { 4, 6, 4, 0.6 }, edge = 1.6 }
  )
end)
