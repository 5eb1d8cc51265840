-- The navigator: a brass bird with one eye and a bad conscience. Please follow it. The others did.
require "people"
drawing { scale = 2, grain = 0.25 }

local brass, copper, dark, glass = "#d8a850", "#b86a3a", "#3a2028", "#fff6e0"
local metal = sheets {
  edge = 1.3, edgeShare = 0.8, shadow = { 2, 5, 4, 0.45 }, rough = 1, shadowColour = "#0a1418",
  rim = { "#c8f0e0", 0.45, 1.2 },
}
local function shine1(colour) return fade({ { 0, "#fff4c8" }, { 0.45, colour }, { 1, dark } }, 0, 0, 1, 0.7) end
local function bit(name, x, y, options, draw)
  if type(options) == "function" then draw, options = options, {} end
  options.joint = { 640 + x, 360 + y }
  group(name, options, function() at(640 + x, 360 + y, 1, 0, 1, draw) end)
end

bit("smoke", 0, 60, { hidden = true }, function()
  local d = dice(3)
  soft(
    many(12, function()
      return disc(
        d:between(-60, 60), d:between(-40, 130), d:between(14, 36), mix("#4a5a58", "#c8d8d0", d:next()),
        { opacity = 0.7 }
      )
    end),
    7,
    0.85
  )
end)

for _, s in ipairs { { "wingLeft", -1 }, { "wingRight", 1 } } do
  bit(s[1], s[2] * 66, -10, function()
    for i = 3, 0, -1 do
      metal(
        shape(
          path(
            "M0 0C", s[2] * 30, -34 + i * 16, s[2] * 80, -44 + i * 22, s[2] * (122 - i * 13), -24 + i * 25, "C",
            s[2] * 80, -8 + i * 22, s[2] * 40, 6 + i * 10, "0 10Z"
          ),
          mix(i % 2 == 0 and brass or copper, "#10202a", s[2] > 0 and 0.3 or 0.04)
        ),
        { shadow = { 1, 4, 3, 0.4 } }
      )
    end
    metal(disc(0, 4, 11, copper) .. disc(-1, 3, 5, glass))
  end)
end

bit("body", 0, 0, function()
  metal(shape("M-10 66L-26 128L0 112L28 130L12 66Z", mix(copper, "#10202a", 0.2)))
  metal(shape("M-70 0C-74 -52 -40 -80 0 -80C42 -80 78 -52 74 0C74 50 40 80 2 80C-38 80 -70 50 -70 0Z", shine1(brass)))
  add(shape("M34 -72C62 -30 62 34 30 76C58 62 74 34 74 0C78 -40 62 -62 34 -72Z", dark, { opacity = 0.3 })
    .. many(9, function(i)
      local a = i * 0.7
      return disc(62 * math.cos(a), 66 * math.sin(a), 3, dark, { opacity = 0.6 })
    end))
  -- A compass that points at you.
  metal(disc(0, 58, 13, glass) .. shape("M0 47L5 58L0 69L-5 58Z", "#c8283e"))
  metal(shape("M-12 -78L-4 -110L4 -110L12 -78Z", copper) .. disc(0, -114, 8, "#c8283e"))
  add(disc(0, -4, 45, dark) .. disc(0, -4, 45, "none", { stroke = copper, stroke_width = 6 }))
end)

bit("eyeWhite", 0, -4, function()
  add(disc(0, 0, 37, halo { { 0, "#ffffff" }, { 0.7, glass }, { 1, "#c8b898" } })
    .. line("M-30 8q8 2 12 8M28 -12q-8 2 -10 8", "#d88a7a", 1.6))
end)
bit("eyeBlack", 0, -4, function()
  add(disc(0, 0, 17, "#3f9a8a") .. disc(0, 0, 9, "#0a1014") .. disc(-6, -7, 4, "#ffffff"))
end)
bit("lid", 0, -78, function()
  metal(shape(
    "M-50 -24C-30 -44 30 -44 50 -24C54 0 46 22 40 34Q0 18 -40 34C-46 22 -54 0 -50 -24Z",
    shine1(mix(brass, copper, 0.3))
  ))
  add(line("M-36 28Q0 13 36 28", "#fff0c0", 2, { opacity = 0.7 }))
end)

bit("beak", 0, 40, function()
  metal(shape("M-15 -6Q0 -14 15 -6L2 22Z", shine1(copper)))
  add(line("M-11 1Q0 -3 11 1", dark, 2))
end)

bit("lights", 0, 0, { light = true }, function()
  for _, l in ipairs { { -52, -46 }, { 54, -46 }, { 0, -114 } } do glow(l[1], l[2], 46, "#ffd070", 0.9) end
  glow(0, 0, 170, "#ffb84a", 0.3)
end)
