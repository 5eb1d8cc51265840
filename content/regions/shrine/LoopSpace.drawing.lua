-- What lies round the corridor when its walls are gone: a sky with holes in it, things that nobody misses, and a house
-- on a thread.
require "regions/dreams/home"
require "regions/shrine/demon"
drawing()

local night, cold, warm, edge = "#05060f", "#8fb0ff", "#ffb850", "#fffaf0"

-- ---------------------------------------------------------------- the house: the one that he'll dream of

local lit = light("#191c34", { { 422, 222, 130, warm, 1.1 }, { 900, 120, 420, "#4a5a9c", 0.55 } })
home {
  lit = lit, sky = { { 0, night }, { 1, night } }, sun = { 0, 0, 1, night, rings = {} },
  peak = { snow = night, rock = night, shade = night, rim = night },
  ridges = { night, night }, grass = night, land = night, near = night, wall = "#c8b8a8", side = "#8a8098",
  roof = "#7a4a5a", timber = "#5a4450",
  rim = "#a8b8ff", shade = "#04050c",
}
local built, kept = result.groups, {}
for i = #built, 1, -1 do
  kept[built[i].name] = built[i]
  built[i] = nil
end

group("space", { depth = 40, scale = 0.6 }, function()
  add(everywhere(fade { { 0, "#04050e" }, { 0.6, "#0a1028" }, { 1, "#04050e" } }))
  -- The dark comes in sheets, too; one sees their edges if one waits.
  for i, r in ipairs { { 200, "#080b1c" }, { 330, "#0b1026" }, { 470, "#0e1430" } } do
    sheet(shape(ridge { y = 90 + i * 190, height = 70, wave = 420, seed = 60 + i }, r[2], { opacity = 0.8 }),
      { rough = 8, edge = 1.4, edgeColour = "#2a3a6c", edgeShare = 0.5, shadow = { 0, -8, 22, 0.5 },
        shadowColour = "#02030a" })
  end
  local d = dice(12)
  add(many(170, function()
    return disc(d:between(-300, 1580), d:between(-60, 780), d:between(0.5, 1.8),
      d:pick { "#c8d8ff", "#fff0d0", "#8fa8e0" },
      { opacity = ("%.2f"):format(d:between(0.2, 0.8)) })
  end))
end)

-- Of the home that stands on a mountain only the house is here. Its window is lit before one sees the rest.
local function hung(from, name, k, x, y)
  local made = kept[from]
  made.name, made.depth, made.scale = name, 12, 1.6
  local move, parts = ('<g transform="translate(%.1f %.1f) scale(%.3f)">'):format(x, y, k), {}
  for i, layer in ipairs(made.layers) do
    layer.svg, layer.scale = move .. layer.svg .. "</g>", (layer.scale or 1) * k
    parts[i] = ('<g id="l%d">%s</g>'):format(i, layer.svg)
  end
  made.svg = table.concat(parts)
  if made.joint then made.joint = { made.joint[1] * k + x, made.joint[2] * k + y } end
  built[#built + 1] = made
end
local k, x, y = 0.86, 130, 96
local gable = { 458 * k + x, 126 * k + y }
group("homeThread", { depth = 12.1, scale = 1, joint = { gable[1], -72 } }, function()
  add(line(path("M", gable[1], -72, "V", gable[2] + 4), "#c8d4ff", 1.5, { opacity = 0.75 }))
end)
hung("house", "home", k, x, y)
hung("lamp", "homeWindow", k, x, y)
for i = 1, 3 do hung("pendulum" .. i, "homePendulum" .. i, k, x, y) end
-- Somebody lifts his head.
group("homeFather", { depth = 11.9, scale = 2.4, hidden = true, joint = { 422 * k + x, 250 * k + y } }, function()
  local cx, cy = 422 * k + x, 247 * k + y
  inside(path("M", 408 * k + x, cy, "V", 217 * k + y, "Q", 410 * k + x, 202 * k + y, 422 * k + x, 200 * k + y,
    "Q", 434 * k + x, 202 * k + y,
    436 * k + x, 217 * k + y, "V", cy, "Z"), function()
    add(shape(path("M", cx - 10, cy, "Q", cx - 10, cy - 10, cx - 2, cy - 12, "H", cx + 4,
      "Q", cx + 11, cy - 9, cx + 11, cy, "Z"), "#2a1420")
      .. disc(cx + 1, cy - 19, 6.4, "#2a1420", { ry = 7.6 }) .. line(path("M", cx + 3, cy - 19, "h4"), "#ffd890", 0.8))
  end)
end)

-- ---------------------------------------------------------------- the hole

-- Somebody has put his foot through the sky. The paper has curled back; behind it there's nothing, not even dark.
local function hole(name, cx, cy, r, seed, more)
  group(name, { depth = 30, scale = 1.4, joint = { cx, cy }, hidden = more }, function()
    local d, rim, angle = dice(seed), {}, 0.3
    while angle < 0.3 + 2 * math.pi - 0.25 do
      local reach = r * d:between(0.78, 1.1)
      rim[#rim + 1] = { cx + math.cos(angle) * reach, cy + math.sin(angle) * reach * 0.92, angle }
      angle = angle + d:between(0.3, 0.74)
    end
    glow(cx, cy, r * 2.2, cold, 0.35)
    -- What has been torn open, bent outwards. Each flap has a fold, and an end that went its own way.
    for i, p in ipairs(rim) do
      local q = rim[i % #rim + 1]
      local mx, my = (p[1] + q[1]) / 2 - cx, (p[2] + q[2]) / 2 - cy
      local function out(point, share, lean)
        local x, y = point[1] - cx, point[2] - cy
        return { cx + (x * math.cos(lean) - y * math.sin(lean)) * share,
          cy + (x * math.sin(lean) + y * math.cos(lean)) * share }
      end
      local long, lean = d:between(1.16, 1.5), d:between(-0.12, 0.12)
      local a, b = out(p, long, lean + 0.05), out(q, long * d:between(0.8, 1.05), lean - 0.08)
      local tip = out({ (a[1] + b[1]) / 2, (a[2] + b[2]) / 2 }, d:between(1.02, 1.16), d:between(-0.06, 0.06))
      local bright = math.max(0, math.min(1, 0.5 - 0.55 * (mx + my) / r))
      sheet(shape(straight { p, a, tip, b, q }, fade({ { 0, mix("#2a3670", "#b8c8f4", bright) },
        { 0.35, mix("#3a4a8c", "#eef4ff", bright) },
        { 1, mix("#1a2250", "#8fa4e0", bright) } }, (p[1] + q[1]) / 2, (p[2] + q[2]) / 2, tip[1], tip[2], true)),
        { rough = 8, edge = 2.4, edgeColour = edge, edgeShare = 0.9, shadow = { 6, 9, 12, 0.6 },
          shadowColour = "#02030a" })
    end
    sheet(shape(straight(rim), "#000004"), { rough = 10, edge = 0, shadow = { 0, 0, 10, 0.9 },
      shadowColour = "#000000" })
    -- The tear goes on a little further than the foot.
    for _, i in ipairs { 2, 5, 8 } do
      local p = rim[math.min(i, #rim)]
      local function far(k, turn) return { cx + math.cos(p[3] + turn) * r * k, cy + math.sin(p[3] + turn) * r * k } end
      add(line(path("M", p, "L", far(1.5, 0.05), "L", far(1.75, -0.03), "L", far(2.1, 0.04)), edge, 1.7,
        { opacity = 0.5 }))
    end
  end)
end
hole("hole", 940, 330, 150, 5)

-- ---------------------------------------------------------------- what flies towards it

local thing = sheets { rough = 1.2, edge = 1.8, edgeColour = "#c8d8ff", edgeShare = 0.8, shadow = { 5, 7, 7, 0.5 },
  shadowColour = "#02030a" }
-- A room in which somebody had just laid the table.
group("floatingRoom", { depth = 14, scale = 1.4, hidden = true, joint = { 300, 560 } }, function()
  thing(shape("M196 592L330 640L430 590L300 548Z", "#b07a48"))
  thing(shape("M196 592V488L300 446V548Z", "#6a3226") .. shape("M300 548V446L430 486V590Z", "#8a4430"))
  add(shape("M206 580V504L248 486V562ZM254 560V484L292 468V544Z", "#ffd890")
    .. shape("M312 540V464L362 480V558ZM370 560V482L420 498V578Z", "#ffc468")
    .. line("M227 572V494M206 542L248 524M273 552V476M254 522L292 506M337 550V472M312 502L362 518M395 570V490M370 520L420 536", "#3a1820", 2))
  thing(shape("M286 592L330 606L366 588L322 574Z", "#a83a28")
    .. disc(314, 588, 8, "#f4dcc0", { ry = 4 })
    .. disc(338, 590, 8, "#f4dcc0", { ry = 4 }))
  thing(line("M330 640V668", "#8a6a4a", 1.6), { edge = 0 })
end)
group("floatingRock", { depth = 14, scale = 1.2, hidden = true, joint = { 560, 590 } }, function()
  thing(shape("M508 600L530 552L578 540L618 574L606 624L554 640Z", "#4a5078"))
  add(shape("M530 552L578 540L566 580L524 592Z", "#7a84b4") .. shape("M566 580L618 574L606 624L572 618Z", "#2e3358"))
end)
-- Whoever wore it needs it no longer. It hasn't stopped smiling.
group("floatingMask", { depth = 14, scale = 1.6, hidden = true, joint = { 740, 590 } }, function()
  thing(shape("M700 544Q740 524 780 544Q790 596 740 648Q690 596 700 544Z",
    fade({ { 0, "#fff8ec" }, { 0.6, "#e8d4c0" }, { 1, "#a88a8c" } }, 0, 0, 1, 0.1)))
  add(line("M712 566q10 -7 20 0M748 566q10 -7 20 0", "#2a1420", 3)
    .. shape("M724 602Q740 610 756 602Q752 618 740 619Q728 618 724 602Z", "#d3283a")
    .. line("M713 552q10 -5 16 -2M751 550q8 -3 16 2", "#2a1420", 2, { opacity = 0.5 })
    .. disc(720, 590, 6, "#e88a7a", { opacity = 0.5 })
    .. disc(760, 590, 6, "#e88a7a", { opacity = 0.5 }) .. line("M740 526L734 548L742 560", "#8a6a70", 1.6))
  thing(line("M702 556Q680 570 676 604M778 556Q800 574 802 612", "#d3283a", 4), { edge = 1 })
end)

-- ---------------------------------------------------------------- the demon's seal

-- His head as a print: pressed on the air like a stamp on a letter. Where the block was dry it has left something out.
group("demonHead", { depth = 10, scale = 1.4, hidden = true, joint = { 640, 330 } }, function()
  glow(640, 330, 330, "#d3283a", 0.35)
  at(610, 800, 2, 0, 1, function() demonSeal("#d3283a", "#20060e") end)
end)
