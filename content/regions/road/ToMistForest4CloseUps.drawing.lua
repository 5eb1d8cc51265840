-- What the big dog has dug: a hole, full of water, and in the water a castle. It is the one behind you.
require "regions/road/closeup"
drawing { grain = 0.25 }

local earth, wet, stone, shade = "#8f6f4c", "#5a4638", "#56628f", "#2a3038"
local paper = sheets {
  rough = 3, edge = 2, edgeColour = "#f4f0c8", edgeShare = 0.7, shadow = { 5, 8, 8, 0.45 }, shadowColour = shade,
}
local pool = "M352 372Q344 262 470 226Q640 186 806 228Q934 264 928 372Q924 486 790 524Q640 560 486 522Q358 484 352 372Z"

-- A tower that hangs head down: x, where its wall ends, half of its width.
local function tower(x, foot, half)
  return shape(path("M", x - half, 236, "H", x + half, "V", foot, "H", x - half, "Z"), stone)
    .. shape(path("M", x - half - 6, foot, "h", 2 * half + 12, "L", x, foot + half * 2.6, "Z"), "#39427a")
end

local function paw(x, y, turn)
  at(x, y, 1, turn, 1, function()
    paper(shape("M-34 70V-4Q-36 -34 0 -36Q36 -34 34 -4V70Z", "#a8b0c4")
      .. line("M-12 -32V-10M12 -32V-10", "#5a6078", 3.5))
  end)
end

closeup("waterlogged", function()
  add(everywhere(fade { { 0.1, "#8fac84" }, { 0.9, "#5f8468" } }))
  add(many(150, function(i)
    local d = dice(i)
    local x, y = d:between(262, 1018), d:between(120, 620)
    return line(path("M", x, y, "q", d:between(-4, 4), -9, d:between(-9, 9), d:between(-24, -13)),
      d:pick { "#a8c088", "#4f7458", "#6f9470" }, 3.4)
  end))
  -- He threw it all to one side, and then to the other.
  local thrown = "M296 396Q268 250 452 196Q640 150 836 196Q1004 244 986 388Q990 528 810 562Q640 590 470 560Q300 520 296 396Z"
  paper(shape(thrown, earth))
  paper(shape("M880 300Q930 212 1000 236Q1060 300 1030 380Q950 400 880 300Z", "#a08058")
    .. shape("M300 470Q262 430 250 500Q260 570 350 560Q356 500 300 470Z", "#a08058"))
  add(shape(pool, wet, { stroke = wet, stroke_width = 20, stroke_linejoin = "round" }))
  inside(pool, function()
    add(everywhere(fade { { 0.3, "#7f9f9c" }, { 0.55, "#cfe0d4" }, { 0.78, "#f4ecc8" } }))
    soft(shape("M500 190H790V322H770V308H752V322H734V308H716V322H560V308H542V322H524V308H500Z", stone)
      .. tower(528, 372, 17)
      .. tower(586, 414, 20) .. tower(650, 452, 25) .. tower(712, 396, 18) .. tower(766, 352, 15), 1, 0.9)
    add(shape("M641 416H659V394Q650 384 641 394Z", "#ffe9a0"))
    glow(650, 402, 80, "#ffc85a", 0.95)
    add(many(7, function(i)
      local x, y = 400 + i * 61 % 230, 262 + i * 34
      return line(path("M", x, y, "q 40 -6 80 0 t 80 0"), "#ffffff", 2.2, { opacity = 0.35 })
    end))
  end)
  paw(420, 566, 14)
  paw(508, 582, 4)
end)
