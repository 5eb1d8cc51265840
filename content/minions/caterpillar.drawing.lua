-- The caterpillar: five rings, too many teeth. Cut the rings and it goes on with what is left.
require "beasts"
drawing { width = 1280, height = 720, scale = 1.4, grain = 0.25 }

local colours, widths, heights = {
  "#5f9a4a", "#4f8f55", "#437f5c", "#3a6d60", "#335a60",
}, { 196, 206, 200, 178, 142 }, { 112, 116, 114, 104, 92 }
local function ring(i)
  return function()
    local w, h, thorn = widths[i], heights[i], ({ 58, 70, 66, 54, 60 })[i]
    hide(spike(w * 0.4, -h * 0.26, thorn * 0.8, 22, -h * 0.13 - 6, nil, { bend = -0.18 })
      .. spike(w * 0.4, h * 0.02, thorn * 1.1, 22, -5, nil, { bend = -0.18 })
      .. spike(w * 0.4, h * 0.3, thorn, 22, h * 0.15 - 6, nil, { bend = -0.18 }))
    hide(
      many(2, function(k)
        return shape(path("M", -w * 0.42, (k - 1.5) * h * 0.38, "q-34 4 -50 30q22 -8 30 4q10 -14 28 -12Z"), "#c8503a")
      end),
      { shadow = { 3, 5, 4, 0.4 } }
    )
    ringOfBody(w, h, colours[i])
    hide(
      disc(w * 0.13, -h * 0.2, 15, "#f0803a")
        .. disc(w * 0.13, -h * 0.2, 8, "#ffe08a")
        .. disc(w * 0.2, h * 0.2, 11, "#f0803a")
        .. disc(w * 0.2, h * 0.2, 5, "#ffe08a"),
      { shadow = { 1, 3, 2, 0.5 }, edge = 1.1 }
    )
  end
end

local function head()
  hide(spike(34, -66, 150, 26, -62, nil, { bend = -0.22 }) .. spike(72, -34, 128, 24, -30, nil, { bend = -0.22 }))
  hide(shape(curve({ { -118, 16 }, { -112, -58 }, { -50, -104 }, { 36, -104 }, { 104, -56 }, { 112, 20 }, { 70, 82 },
    { -20, 100 }, { -92, 74 } }, false, 0.56),
    fade({ { 0, "#f6e690" }, { 0.3, "#8fb85a" }, { 0.62, "#4a7f4a" }, { 1, "#241444" } }, 0, 0, 1, 0.4)))
  add(shape("M4 -102Q60 -30 20 92Q84 60 110 10Q104 -60 36 -104Z", "#1f1440", { opacity = 0.35 }))
  -- It bites on when the lips are gone.
  hide(disc(-62, 26, 46, halo { { 0, "#14040e" }, { 0.7, "#4a0a20" }, { 1, "#8a2038" } }),
    { shadow = { 1, 3, 3, 0.5 }, edge = 1 })
  hide(many(7, function(i)
    local a = math.rad(i * 360 / 7 - 20)
    return spike(-62 + math.cos(a) * 42, 26 + math.sin(a) * 42, 26, 17, math.deg(a) + 180, "#fff2d4",
      { foot = "#c9a070", bend = 0.08 })
  end), { shadow = { 1, 3, 2, 0.5 }, edge = 1 })
  beastEye(6, -46, 25)
  beastEye(52, -22, 17)
  beastEye(-40, -66, 14)
end

local function lips()
  hide(shape(
    curve(
      { { -76, 4 }, { -58, -58 }, { 4, -76 }, { 62, -46 }, { 74, 16 }, { 42, 66 }, { -22, 76 }, { -66, 50 } },
      false,
      0.56
    ),
    fade({ { 0, "#ff9a7a" }, { 0.4, "#d8384a" }, { 1, "#5a0a2a" } }, 0, 0, 1, 0.6)
  ))
  add(disc(-2, 0, 50, halo { { 0, "#14040e" }, { 0.7, "#3a0618" }, { 1, "#7a1228" } }))
  hide(many(8, function(i)
    local a = math.rad(i * 45 - 25)
    return spike(
      -2 + math.cos(a) * 53, math.sin(a) * 54, 36, 21, math.deg(a) + 180, "#fff2d4", { foot = "#c9a070", bend = 0.08 }
    )
  end), { shadow = { 1, 4, 3, 0.6 }, edge = 1.1 })
  add(many(3, function(i)
    local x, l = ({ -34, -6, 20 })[i], ({ 60, 86, 44 })[i]
    return shape(
      path("M", x, 44, "q", l * 0.06, l * 0.6, 0, l, "q5 8 10 0q-2", -l * 0.4, 4, -l, "Z"),
      "#d8ffb0",
      { opacity = 0.75 }
    )
  end))
end

puppet(600, 600, {
  { "body5", nil, 0, 0, -74, 1, ring(5) }, { "body4", "body5", 0, -72, 16, 2, ring(4) },
  { "body3", "body4", 0, -84, 34, 3, ring(3) }, {
    "body2", "body3", 0, -92, 26, 4, ring(2),
  },
  { "body1", "body2", 0, -96, 6, 5, ring(1) }, {
    "head", "body1", -14, -104, -8, 6, head,
  }, { "lips", "head", -66, 24, 0, 7, lips },
})
