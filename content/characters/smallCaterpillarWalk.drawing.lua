-- The small caterpillar as it is met on the way: as large as a boot, with the dignity of two.
require "people"
drawing { scale = 2, grain = 0.25 }

local sky, ink, brass = "#5ab4d8", "#1c2440", "#e0b050"
local ring = sheets {
  edge = 1.1, edgeShare = 0.75, shadow = { 2, 4, 3, 0.42 }, rough = 1, shadowColour = "#0a1a34",
  rim = { "#d0f0ff", 0.4, 1.2 },
}

local function piecePart(name, x, y, draw) group(name, { joint = { x, y } }, function() at(x, y, 1, 0, 1, draw) end) end

for i = 5, 1, -1 do
  piecePart("ring" .. i, 596 + i * 21, 376 - (i == 3 and 3 or 0), function()
    local tone, r = ramp({ sky, "#4aa0a8", "#3f8a7a" }, (i - 1) / 4), 18 - i * 1.1
    for _, s in ipairs { -5, 6 } do
      ring(
        shape(path("M", s - 3, r * 0.5, "q-1 9 2 12q3 2 4 -1q1 -6 -1 -11Z"), "#f0b050"),
        { shadow = { 1, 2, 1, 0.4 } }
      )
    end
    ring(disc(
      0,
      0,
      r,
      fade({ { 0, mix(tone, "#ffffff", 0.45) }, { 0.5, tone }, { 1, mix(tone, ink, 0.5) } }, 0, 0, 1, 0.7)
    ))
    add(disc(1, r * 0.35, r * 0.6, "#fbeecb", { ry = r * 0.45, opacity = 0.7 }))
  end)
end

piecePart("head", 594, 358, function()
  add(line("M-6 -18q-3 -12 -12 -14M8 -18q3 -12 12 -12", mix(sky, ink, 0.4), 2.4)
    .. disc(-18, -32, 3.6, "#f0b050")
    .. disc(20, -30, 3.4, "#d8783a"))
  ring(disc(
    0,
    0,
    24,
    fade({ { 0, mix(sky, "#ffffff", 0.45) }, { 0.5, sky }, { 1, mix(sky, ink, 0.5) } }, 0, 0, 1, 0.6),
    { ry = 22 }
  ))
  for _, e in ipairs { { -11, 8.5 }, { 7, 7.5 } } do
    add(disc(e[1], -2, e[2], "#ffffff")
      .. disc(e[1] - 1, -1, e[2] * 0.5, "#0e1220")
      .. disc(e[1], -2, e[2] + 0.8, "none", { stroke = brass, stroke_width = 1.8 })
      .. line(path("M", e[1] - e[2], -5, "q", e[2], -3, e[2] * 2, 0), ink, 1.6))
  end
  add(line("M-8 12q5 2 10 0", ink, 1.8))
  ring(shape("M-17 -17Q0 -23 18 -17L17 -24H-16Z", "#2a2c50") .. shape("M-28 -26L2 -35L31 -25L3 -17Z", "#3a3e70"))
  add(line("M2 -27Q-14 -26 -23 -22V-12", "#e8b04a", 1.6) .. shape("M-26 -13h5l1 8h-7Z", "#e8b04a"))
end)
