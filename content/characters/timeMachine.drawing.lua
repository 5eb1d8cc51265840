-- The time machine: a kettle that boils backwards. Igor built it; he will.
require "people"
drawing { scale = 1.5, grain = 0.25 }

local copper, brass, navy, cyan, dark = "#c8683a", "#e0b058", "#2a3a5c", "#7ae8ff", "#2a1420"
local metal = sheets {
  edge = 1.6, edgeShare = 0.75, shadow = { 5, 9, 8, 0.45 }, rough = 1.3, shadowColour = "#14060c",
  rim = { "#9fe4ff", 0.45, 1.3 },
}
local function plate(colour)
  return fade({ { 0, mix(colour, "#fff0d0", 0.5) }, { 0.45, colour }, { 1, mix(colour, dark, 0.65) } }, 0, 0, 1, 0.4)
end
local function bit(name, x, y, options, draw)
  if type(options) == "function" then draw, options = options, {} end
  options.joint = { 640 + x, 360 + y }
  group(name, options, function() at(640 + x, 360 + y, 1, 0, 1, draw) end)
end
local function rivets(list)
  add(many(#list, function(i)
    return disc(list[i][1], list[i][2], 5, mix(copper, dark, 0.5)) .. disc(list[i][1] - 1, list[i][2] - 2, 2, "#ffd8a0")
  end))
end

bit("hull", 0, 0, function()
  -- Legs of three lengths: it has never landed on the same ground twice.
  for _, l in ipairs { { -120, 210, -40 }, { 0, 236, 0 }, { 124, 200, 36 } } do
    metal(shape(
      path(
        "M", l[1] - 13, 150, "L", l[1] + 13, 150, "L", l[1] + l[3] + 10, l[2] + 60, "L", l[1] + l[3] - 10, l[2] + 60,
        "Z"
      ),
      plate(navy)
    )
      .. disc(l[1] + l[3], l[2] + 64, 27, brass, { ry = 10 }))
  end
  for i = 0, 2 do
    metal(
      shape(
        path(
          "M", 120 + i * 34, -170 + i * 22, "C", 190 + i * 30, -210 + i * 10, 230 + i * 20, -150 + i * 20, 210 + i * 14,
          -70 + i * 34, "L", 190 + i * 14, -74 + i * 34, "C", 206 + i * 14, -140 + i * 20, 180 + i * 24, -180 + i * 14,
          130 + i * 30, -146 + i * 22, "Z"
        ),
        mix(brass, copper, i * 0.3)
      ),
      { shadow = { 2, 5, 4, 0.45 } }
    )
  end
  metal(shape(
    "M-210 20C-216 -120 -130 -236 0 -240C134 -236 222 -120 216 20C214 130 130 200 0 204C-128 200 -208 130 -210 20Z",
    plate(copper)
  ))
  add(shape(
    "M110 -216C200 -120 200 110 96 186C170 160 212 100 216 20C222 -100 180 -180 110 -216Z",
    dark,
    { opacity = 0.3 }
  ))
  metal(
    trim({ { -206, -20 }, { -120, 22 }, { 0, 38 }, { 124, 20 }, { 212, -22 } }, brass, 26),
    { shadow = { 2, 5, 4, 0.4 } }
  )
  rivets {
    { -180, -70 }, { -150, -130 }, { -104, -180 }, { 150, -136 }, { 184, -70 }, { -170, 90 }, { -130, 146 },
    { 136, 144 }, { 176, 90 },
  }
  -- The dial counts in both directions and disagrees with itself.
  metal(disc(0, -262, 52, brass) .. disc(0, -262, 41, "#fbf2dc"), { shadow = { 2, 5, 4, 0.45 } })
  add(many(12, function(i)
    local a = i * math.pi / 6
    return disc(32 * math.cos(a), -262 + 32 * math.sin(a), i % 3 == 0 and 3.4 or 2, dark)
  end)
    .. line("M0 -262L-14 -282M0 -262L18 -250M0 -262L6 -290", "#c8283e", 4))
  -- The doorway, and what glows at its far end.
  metal(disc(0, -10, 118, brass) .. disc(0, -10, 102, "#0a1a2c"))
  add(disc(0, -10, 100, halo { { 0, cyan }, { 0.4, "#2a78a8" }, { 1, "#0a1a2c" } }))
end)

bit("scientist", 0, 40, { hidden = true }, function()
  inside("M-100 -50A100 100 0 1 0 100 -50A100 100 0 1 0 -100 -50Z", function()
    piece(shape("M-70 100C-70 20 -40 0 0 0C44 0 74 20 74 100Z", navy)
      .. shape("M-22 4L0 60L24 4Z", "#f4ead8")
      .. shape("M-16 10H18L12 24L1 16L-10 24Z", cyan))
    piece(disc(0, -34, 32, "#f2c8a2", { ry = 38 }))
    for i = -3, 3 do
      piece(
        strand(
          { i * 9 - 8, -56 + math.abs(i) * 4 },
          { i * 9 + 9, -56 + math.abs(i) * 4 },
          { i * 22, -116 + i * i * 6 },
          mix("#f0b83a", i % 2 == 0 and "#ffffff" or "#8a4a10", 0.2),
          { belly = -0.1 }
        ),
        { shadow = { 1, 3, 2, 0.4 } }
      )
    end
    piece(
      disc(-13, -38, 13, brass) .. disc(13, -38, 12, brass) .. disc(-13, -38, 9, cyan) .. disc(13, -38, 8, "#ffb04a"),
      { shadow = { 1, 3, 2, 0.4 } }
    )
    add(line("M-12 -12Q2 2 16 -14", "#4a1420", 4))
    hand(-70, 20, 160, "#f2c8a2", 0.6, 1, 0.8)
  end)
end)

bit("door", -104, -10, function()
  metal(disc(104, 0, 106, plate(mix(copper, brass, 0.3))))
  metal(disc(104, -16, 52, brass)
    .. disc(104, -16, 40, "#1a4a6a")
    .. shape("M80 -10L108 -50L124 -44L98 0Z", cyan, { opacity = 0.55 }))
  rivets { { 20, -20 }, { 36, 54 }, { 104, 92 }, { 172, 54 }, { 188, -20 }, { 60, -84 }, { 148, -84 } }
  metal(shape("M-8 -50H26V-30H-8ZM-8 30H26V50H-8Z", brass))
  metal(
    disc(176, 26, 21, "none", { stroke = brass, stroke_width = 8 }) .. disc(176, 26, 6, brass),
    { shadow = { 2, 4, 3, 0.45 } }
  )
end)

bit("sparks", 0, -60, { light = true }, function()
  glow(-190, -110, 70, cyan, 0.7)
  glow(196, 40, 60, cyan, 0.6)
  add(line("M-214 -150L-190 -120L-204 -108L-170 -70M180 10L204 36L190 48L216 80", "#e8fcff", 4))
end)
