-- What one sees through the slot of the letter box: somebody who has got post.
require "beasts"
require "regions/mistForest/middle/silkHome"
require "regions/dreams/closeUp"
drawing { grain = 0.25 }

local cut = sheets { rough = 1.4, edge = 2, edgeColour = "#e8dcf4", edgeShare = 0.7, shadow = { 6, 10, 9, 0.5 },
  shadowColour = "#0c0612" }
local coat, deep = "#7a6488", "#34243f"
local x, y = 640, 360

closeUp("hole", function()
  add(everywhere(halo({ { 0, "#2c1c34" }, { 0.6, "#160d1c" }, { 1, "#0a060e" } }, x, y, 520, true)))
  -- Other people's letters, wrapped up for later.
  for i, l in ipairs { { 360, 210, -14, "#c8c0b0" }, { 930, 230, 11, "#b8b4ac" }, { 330, 500, 9, "#a8a09c" },
    { 960, 500, -8, "#c0b8a8" } } do
    at(l[1], l[2], 1, l[3], 1, function()
      cut(shape("M-74 -44H74V44H-74Z", mix(l[4], deep, 0.5))
        .. shape("M-74 -44L0 12L74 -44Z", mix(l[4], deep, 0.4)), { edge = 1.2 })
      add(many(7, function(k)
        return line(path("M", -80, -50 + k * 15, "Q", 0, -30 + k * 13, 80, -56 + k * 17), "#f4f8f0", 1.6,
          { opacity = 0.5 })
      end))
    end)
  end
  threads { { { 262, 140 }, { 470, 300 }, 20 }, { { 1020, 150 }, { 820, 290 }, 16 },
    { { 280, 590 }, { 480, 450 }, -10 }, { { 1010, 580 }, { 800, 450 }, -12 } }
end)

-- The one who lives there. All of it comes up from below, and goes again.
group("spider", { hidden = true, scale = 1.4, joint = { x, 610 } }, function()
  inside("M262 112L640 104L1018 114L1022 360L1014 604L640 612L266 602L258 360Z", function()
    at(x, y - 44, 0.94, 0, 1, function()
      -- Two needles on the sill, with some wool still on them.
      for side = -1, 1, 2 do
        cut(line(path("M", side * 60, 40, "Q", side * 190, 20, side * 236, 60), coat, 30))
        cut(line(path("M", side * 236, 60, "L", side * 214, 232), "#e8b0b0", 13) .. disc(side * 236, 56, 19, "#c87a80"))
        add(many(4, function(i)
          return line(path("M", side * (222 + i * 2) - 12, 190 - i * 15, "l", 26, side * 5), "#f08a3a", 5)
        end))
      end
      cut(many(30, function(i)
        local a = i * 0.2094
        return spike(math.cos(a) * 142, math.sin(a) * 122 - 10, 44 + i % 3 * 9, 17, math.deg(a), i % 2 == 0
          and "#9a84a8" or coat, { foot = deep, bend = i % 2 * 0.3 - 0.15 })
      end), { edge = 1, shadow = { 1, 2, 3, 0.4 } })
      cut(shape("M-156 -10Q-150 -140 0 -146Q150 -140 156 -10Q150 110 0 122Q-150 110 -156 -10Z",
        fade({ { 0, "#b49cc4" }, { 0.45, coat }, { 1, deep } }, 0.1, 0, 0.8, 1)))
      for side = -1, 1, 2 do
        local ex = side * 56
        cut(disc(ex, -22, 47, "#fff4d8", { ry = 50 }), { edge = 1.4 })
        add(disc(ex + 4, -10, 25, halo { { 0, "#ffd860" }, { 0.7, "#f0902c" }, { 1, "#b8441c" } })
          .. disc(ex + 4, -10, 12, "#1a0a14")
          .. disc(ex - 4, -20, 7, "#ffffff"))
        cut(shape(path("M", ex - 50, -30, "Q", ex, -92, ex + 50, -30, "Q", ex, -62, ex - 50, -30, "Z"), "#9a84a8"),
          { shadow = { 1, 5, 5, 0.45 } })
        for k, e in ipairs { { 112, -58, 15 }, { 128, -14, 11 }, { 86, -100, 12 } } do
          cut(disc(side * e[1], e[2], e[3], halo { { 0, "#ffe890" }, { 1, "#d86a24" } })
            .. disc(side * e[1] + 1, e[2] + 2, e[3] * 0.42, "#1a0a14"),
            { rough = 0, edge = 1.2, shadow = { 1, 3, 3, 0.4 } })
        end
        cut(shape(path("M", side * 18, 52, "Q", side * 40, 60, side * 40, 84, "Q", side * 36, 112, side * 22, 116,
          "Q", side * 26, 88, side * 8, 70, "Z"), "#fff4dc"), { edge = 1.6 })
      end
      add(shape("M-30 62Q0 50 30 62Q24 84 0 86Q-24 84 -30 62Z", "#1a0a14"))
    end)
  end)
end)
group("tongue", { hidden = true, scale = 1.5, joint = { x, y + 22 } }, function()
  at(0, -74, 1, 0, 1, function()
    cut(shape("M620 452Q612 520 622 556Q640 592 660 556Q672 516 660 452Q640 444 620 452Z",
      fade { { 0, "#8a1c30" }, { 0.3, red }, { 1, "#f0586a" } }), { edgeColour = "#ffb0b4" })
    add(line("M640 462Q636 520 641 566", "#8a1428", 4) .. disc(632, 540, 5, "#ffc0c4", { ry = 8, opacity = 0.7 }))
  end)
end)
