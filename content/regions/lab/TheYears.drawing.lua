-- What goes past the window of the time machine: a lit door for each age, and in each somebody who puts out the bins.
-- One window is Igor's. It is no larger than the others.
require "regions/lab/rotunda"
require "town"
drawing { loose = true, width = 1700, height = 900, scale = 1.6, grain = 0.25 }

local night, day = "#180c34", "#ffe0a0"
local paper = sheets { rough = 1.4, edge = 1.7, edgeColour = "#fff4d8", edgeShare = 0.8, shadow = { 4, 6, 6, 0.5 },
  shadowColour = "#10082a" }
local thin = sheets { rough = 0.8, edge = 1.3, edgeColour = "#fff4d8", edgeShare = 0.85, shadow = { 2, 3, 3, 0.45 },
  shadowColour = "#10082a" }

-- A bin on its way out, and whoever has been sent with it. Feet at (0, 0), 100 high.
local function bins(coat, hat)
  add(shape("M-60 0L-44 6H70L40 -2Z", "#10082a", { opacity = 0.4 }))
  thin(shape("M-12 -2L-16 -34Q-16 -62 -8 -70Q0 -76 8 -70Q15 -60 14 -34L16 -2H4L1 -24L-2 -2Z", coat))
  thin(shape("M2 -66Q16 -54 28 -46L25 -40Q10 -46 0 -54Z", mix(coat, "#ffffff", 0.14)))
  thin(disc(2, -84, 11, "#f0c8a0") .. hat)
  thin(shape("M24 -44H56L52 0H28Z", "#8a94a8")
    .. shape("M21 -50H59V-43H21Z", "#a8b4c4")
    .. shape("M34 -55H46V-50H34Z", "#a8b4c4"))
  add(line("M33 -36L35 -8M40 -36V-8M47 -36L45 -8", "#5a6478", 2))
end

-- A doorway, 190 wide and 260 high: its wall, its arch (how round: 0 to 1), its light.
local function doorway(name, x, wall, round, light, coat, hat, more)
  group(name, { joint = { x + 95, 150 } }, function()
    local function door(grow)
      local a, b, top = x + 34 - grow, x + 156 + grow, 60 - grow
      return path("M", a, 270, "V", top + 60 * round, "Q", a, top, x + 95, top - 12 * round,
        "Q", b, top, b, top + 60 * round, "V", 270, "Z")
    end
    paper(shape(path("M", x, 20, "h190V280h-190Z"), fade { { 0, mix(wall, "#ffffff", 0.1) },
      { 1, mix(wall, night, 0.45) } }))
    paper(shape(door(12), mix(wall, night, 0.4)))
    add(shape(door(0), fade { { 0, mix(light, "#ffffff", 0.4) }, { 1, light } }))
    at(x + 84, 272, 1.3, 0, 1, function() bins(coat, hat) end)
    if more then more(x) end
    glow(x + 95, 170, 150, light, 0.3)
  end)
end
local cap = shape("M-10 -88Q-8 -100 3 -99Q14 -98 13 -88L19 -86H-9Z", "#b8433c")
doorway("year1", 40, "#d9a878", 0.2, day, "#4f8a90", cap, function(x)
  thin(shape(path("M", x - 8, 24, "L", x + 95, -10, "L", x + 198, 24, "L", x + 190, 36, "H", x, "Z"), "#a84a3c"))
end)
doorway(
  "year2", 270, "#8a94b8", 1, "#bcd8ff", "#8a93a8",
  shape("M-11 -74V-92Q2 -108 14 -92V-74L8 -72V-86H-2V-72Z", "#c8d0e0"),
  function(x) thin(many(4, function(i) return shape(path("M", x - 38 + i * 50, 20, "v-18h28v18Z"), "#7a84a8") end)) end
)
doorway("year3", 500, "#8a3c30", 0, "#ffb860", "#2f3a34", shape("M-16 -86Q2 -106 22 -84Q2 -80 -16 -86Z", "#e8c078"),
  function(x)
  thin(shape(path("M", x - 20, 30, "Q", x + 95, 4, x + 210, 30, "L", x + 200, 44, "H", x - 10, "Z"), "#4a1c1c"))
end)
doorway("year4", 730, "#6a5a70", 1, "#e8d0a0", "#c8788a",
  shape("M-14 -80Q-22 -100 -8 -96Q2 -106 12 -96Q26 -100 18 -80L12 -88H-8Z", "#e8a0a8"), function(x)
  add(line(path("M", x + 50, 70, "V", 262, "M", x + 140, 70, "V", 262), "#2a2038", 5))
end)
doorway("year5", 960, "#5fae8a", 0.9, "#e8ffb0", "#7a4a6a",
  shape("M-20 -88Q-14 -112 3 -112Q20 -112 24 -88Q2 -80 -20 -88Z", "#c8425a")
  .. disc(-6, -98, 3, "#fff0dc") .. disc(10, -102, 3.4, "#fff0dc"))

-- ---------------------------------------------------------------- the kitchen with the light on

group("kitchen", { scale = 2, joint = { 300, 590 } }, function()
  paper(shape("M60 380H540V800H60Z", fade { { 0, "#c89a78" }, { 1, "#6a4050" } }))
  local pane = "M110 430H490V700H110Z"
  inside(pane, function()
    add(shape(pane, fade { { 0, "#ffe8b0" }, { 1, "#ffc070" } }))
    -- A morning wall with a clock at five to nine, a shelf, and a calendar on which nothing was planned.
    thin(disc(190, 486, 26, "#fff8e8"))
    add(line("M190 486L181 470M190 486L180 489", "#5a3a34", 3) .. disc(190, 486, 2.4, "#c8283e"))
    thin(shape("M236 470H300V520H236Z", "#fffaf0") .. shape("M236 470H300V480H236Z", "#c8283e"))
    add(many(8, function(i) return disc(246 + (i - 1) % 4 * 15, 492 + (i - 1) // 4 * 14, 2.6, "#c8a890") end))
    -- She has her back to us. She has just said something.
    thin(shape("M372 712Q362 640 374 588Q382 566 406 566Q430 566 438 588Q450 640 440 712Z", "#4f8a90"))
    thin(shape("M376 590Q350 610 338 634L348 642Q366 624 384 616Z", "#5f9aa0")
      .. shape("M404 588L396 712H414Z", "#3f7a80"))
    thin(disc(406, 540, 23, "#f0c8a0", { ry = 25 })
      .. shape("M382 548Q378 508 406 508Q434 508 430 548Q426 566 406 568Q386 566 382 548Z", "#8a4a34")
      .. disc(406, 504, 12, "#8a4a34"))
    -- The table: two cups, and one chair that has been pushed back in a hurry.
    thin(shape("M110 656H330L342 676H110Z", "#b8704a") .. shape("M110 676H336V700H110Z", "#8a4a38"))
    thin(many(2, function(i)
      return shape(path("M", 128 + i * 44, 634, "h26q-1 22 -8 22h-10q-7 0 -8 -22Z"), i == 1 and "#fffaf0" or "#8ff0ff")
    end))
    add(line("M198 638q10 2 6 12M242 638q10 2 6 12", "#fffaf0", 3))
    thin(line("M118 700L128 600L160 604", "#6a3a34", 7))
  end)
  thin(shape("M100 420H500V710H100ZM112 432V698H488V432Z", "#fff0dc", { fill_rule = "evenodd" })
    .. shape("M296 432H304V698H296ZM112 544H488V551H112Z", "#fff0dc"))
  thin(shape("M86 708H514V722H86Z", "#fff0dc"))
  glow(300, 566, 330, "#ffc070", 0.5)
end)
-- By itself, since it sings.
group("kettle", { scale = 2, joint = { 240, 656 } }, function()
  at(-44, 92, 0.86, 0, 1, function()
    thin(shape("M300 656Q296 616 330 612Q364 616 360 656Z", "#c8283e")
      .. shape("M358 634L382 618L386 624L362 650Z", "#c8283e")
      .. disc(330, 609, 5, "#2a1a2c") .. line("M306 620Q330 584 354 620", "#2a1a2c", 4))
    add(line("M308 646Q306 626 322 620", "#ff9a8a", 3))
  end)
end)
group("steam", { scale = 1, light = true, grain = 0, joint = { 290, 622 } }, function()
  soft(line("M290 622Q302 606 294 588Q286 568 304 552Q320 536 310 514", "#fff8e8", 9), 5, 0.8)
end)
