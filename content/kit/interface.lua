-- The interface: torn paper, red ribbons, night blue with a thin gold line. Pieces are drawn where they lie on the
-- 1280 x 720 screen, each as a group of its own, so that the drawing is the layout:
--
--   require "interface"
--   board()
--   group("name", { border = { 40, 20, 40, 20 } }, function() leaf(ribbon(430, 26, 420, 60, red)) end)
--   group("book", function() button(1206, 62, 42) at(1206, 62, 1, 0, 1, function() sign(signs.book) end) end)
--
-- `leaf` is the sheet that all of it is made of, `sign` the smaller one that lies on it.
require "paper"
require "palettes"

-- Begins a drawing of interface pieces.
function board(options)
  options = options or {}
  options.grain = options.grain or 0.17
  drawing(options)
end

leaf = sheets { shadow = { 3, 6, 6, 0.5 }, edge = 1.6, edgeShare = 0.8, rough = 0.6, shadowColour = "#05040f" }
sign = sheets { shadow = { 2, 4, 3, 0.5 }, edge = 1.2, edgeShare = 0.8, rough = 0.5, shadowColour = "#05040f" }

-- Letters in the game's own hand. Options: anchor ("start", "middle", "end"), weight, font, spacing.
function words(x, y, text, size, colour, o)
  o = o or {}
  return ('<text x="%.1f" y="%.1f" font-size="%s" fill="%s" text-anchor="%s" font-weight="%s" letter-spacing="%s" font-family="%s">%s</text>')
    :format(
      x, y, size, colour or ink, o.anchor or "middle", o.weight or 600, o.spacing or 0,
      o.font or "Vollkorn, 'Noto Serif CJK SC'", text
    )
end

-- A strip of paper whose short ends are torn; `ends` is "both", "left" or "right".
function torn(x, y, width, height, colour, seed, ends)
  local d, points = dice(seed or 1), { { x, y }, { x + width, y } }
  if ends ~= "left" then
    for i = 1, 6 do points[#points + 1] = { x + width - d:between(0, 14), y + height * i / 7 } end
  end
  points[#points + 1], points[#points + 2] = { x + width, y + height }, { x, y + height }
  if ends ~= "right" then
    for i = 1, 6 do points[#points + 1] = { x + d:between(0, 14), y + height - height * i / 7 } end
  end
  return shape(straight(points), colour or cream)
end

-- A band with swallow tails at both ends, or a point at the left one.
function ribbon(x, y, width, height, colour, pointed)
  local tail = height * 0.37
  return shape(straight { { x, y }, { x + width, y }, { x + width - tail, y + height / 2 }, { x + width, y + height },
    { x, y + height },
    { x + (pointed and -tail * 0.7 or tail), y + height / 2 } }, colour or red)
end

-- A round button of night blue with its gold ring; what it shows comes on top with `sign`.
function button(x, y, r, rim, ground)
  leaf(disc(x, y, r, ground or night) .. disc(x, y, r - 3, "none", { stroke = rim or gold, stroke_width = 3 }))
end

-- The folded dart that shows a way: up at turn 0, red when it is pressed.
function dart(x, y, turn, pressed)
  local left, right = "#fff6e2", "#b9a78e"
  if pressed then left, right = "#ff7a6a", "#a81e38" end
  at(x, y, 1, turn, 1, function()
    leaf(
      shape("M0 -46L44 34L0 14Z", right) .. shape("M0 -46L-44 34L0 14Z", left),
      { shadow = { 4, 8, 6, 0.55 }, edge = 2 }
    )
    add(line("M0 -46L44 34L0 14L-44 34Z", gold, 2.4, { opacity = 0.9, stroke_linejoin = "miter" }))
  end)
  if pressed then glow(x, y, 80, "#ff5a4a", 0.6) end
end

-- The dark card with a slot in which a bar runs, and the ribbon that fills it, torn at its end.
function slot(x, y, width, height)
  local outline = path(
    "M", x - 8, y - 7, "h", width + 16, "l", 12, height / 2 + 7, "l", -12, height / 2 + 7, "h", -width - 16, "l", -12,
    -height / 2 - 7, "Z"
  )
  leaf(shape(outline, night) .. line(outline, gold, 2.2, { stroke_linejoin = "miter" }), { edgeShare = 0.4 })
  add(shape(path("M", x, y, "h", width, "v", height, "h", -width, "Z"), "#07060f"))
end
function filling(x, y, width, height, colours, seed)
  local d, rim, edge = dice(seed or 1), { { x, y }, { x + width, y } }, { { x, y }, { x + width, y } }
  for i = 1, 5 do
    local across = x + width + d:between(-6, 5)
    edge[#edge + 1], rim[#rim + 1] = { across, y + height * i / 6 }, { across + 6, y + height * i / 6 }
  end
  for _, points in ipairs { rim, edge } do
    points[#points + 1], points[#points + 2] = { x + width - 2, y + height }, { x, y + height }
  end
  leaf(
    shape(straight(rim), "#fff6ea") .. shape(straight(edge), fade { { 0, colours[1] }, { 1, colours[2] } }),
    { shadow = { 1, 3, 3, 0.6 }, edge = 1, rough = 0.5 }
  )
end

-- A quill, its point at (x, y).
function feather(x, y, scale, turn, colour)
  colour = colour or cream
  at(x, y, scale or 1, turn, 1, function()
    leaf(shape("M0 0Q-14 -40 6 -96Q34 -60 12 -14Z", colour)
      .. shape("M0 0Q10 -40 6 -96Q34 -60 12 -14Z", mix(colour, "#5a4a7a", 0.35))
      .. line("M-4 22Q2 -30 7 -90", red, 3) .. line("M-6 -34l-8 -8M-4 -54l-6 -8M14 -30l10 -8", night, 2.5))
  end)
end

-- A dark card with a golden line, for icons that are about 100 wide around (0, 0): card(x, y, "#2a4a6a", draw)
function card(x, y, ground, draw, scale)
  at(x, y, scale or 1, 0, 1, function()
    leaf(shape("M-62 -62H62V62H-62Z", halo { { 0, mix(ground, "#8a9ad8", 0.35) }, { 1, ground } })
      .. line("M-55 -55H55V55H-55Z", gold, 1.6, { opacity = 0.7, stroke_linejoin = "miter" }))
    draw()
  end)
end

-- Small pictures around (0, 0) that say one thing.
signs = {
  heart = shape("M0 -8C-10 -26 -36 -18 -30 6C-26 20 -10 28 0 38Z", "#ff6a5a")
    .. shape("M0 -8C10 -26 36 -18 30 6C26 20 10 28 0 38Z", "#a81e38"),
  bolt = shape("M6 -34L-20 6H-3L-10 36L20 -8H2Z", "#8fd0ff") .. shape("M6 -34L2 -8H20L-10 36L-3 6Z", "#3a7ad8"),
  eye = shape("M-34 0Q0 -30 34 0Q0 30 -34 0Z", cream) .. disc(0, 0, 14, red) .. disc(0, 0, 6, "#12060e"),
  book = shape("M-30 -20Q-14 -28 0 -18Q14 -28 30 -20V20Q14 12 0 22Q-14 12 -30 20Z", cream)
    .. shape("M0 -18V22Q14 12 30 20V-20Q14 -28 0 -18Z", "#c9b494")
    .. shape("M14 -24V6L19 0L24 5V-22Z", red),
  cross = line("M-11 -11L11 11M11 -11L-11 11", cream, 6),
  gear = many(8, function(i)
    return ('<path d="M-7 -32H7L9 -17H-9Z" fill="%s" transform="rotate(%d)"/>'):format(i % 2 == 0 and cream
      or "#d8c6a4", i * 45)
  end)
    .. disc(0, 0, 21, cream) .. shape("M0 -21A21 21 0 0 1 0 21Z", "#c9b494") .. disc(0, 0, 8.5, night),
  check = line("M-14 0L-4 11L15 -12", cream, 7),
  left = shape("M12 -18L-14 0L12 18L5 0Z", cream),
  right = shape("M-12 -18L14 0L-12 18L-5 0Z", cream),
  flame = shape("M0 -36C22 -12 26 2 18 20C12 32 -12 32 -18 20C-26 2 -6 -8 0 -36Z", "#ff8a3a")
    .. shape("M2 -8C12 4 14 12 8 20C4 26 -6 26 -8 20C-12 12 0 6 2 -8Z", "#ffe08a"),
  drop = shape("M0 -34C18 -8 24 4 18 20C10 34 -10 34 -18 20C-24 4 -18 -8 0 -34Z", "#ff6a5a")
    .. shape("M0 -34C18 -8 24 4 18 20C14 28 6 31 0 31Z", "#a81e38"),
  sword = shape("M-4 18L-5 -28L0 -38L5 -28L4 18Z", "#e8eef8")
    .. shape("M0 18V-38L5 -28L4 18Z", "#8a9ab8")
    .. shape("M-15 14H15V20H-15Z", gold)
    .. shape("M-3 20H3V34H-3Z", "#7a4a30"),
}
