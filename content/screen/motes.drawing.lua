-- Small things that fly: what rain, wind, dust, fire and cuts are made of.
require "interface"
drawing { loose = true, width = 1280, height = 400, scale = 2, grain = 0.12 }

local scrap = { shadow = { 1, 2, 2, 0.35 }, edge = 1, edgeShare = 0.8, rough = 0.4 }
local function each(name, x, draw) group(name, { joint = { x, 100 } }, function() at(x, 100, 1, 0, 1, draw) end) end

-- A streak of rain, its head on top, since things that fly lead with their upper end; the ring that it makes; the drops
-- that jump from it.
each("drop", 40, function()
  add(shape(
    "M0 40Q2.4 -14 2.4 -26Q2.4 -32 0 -32Q-2.4 -32 -2.4 -26Q-2.4 -14 0 40Z",
    fade { { 0, "#ffffff", 0.95 }, { 0.5, "#dceeff", 0.5 }, { 1, "#e4f2ff", 0 } }
  ))
end)
each("ripple", 110, function()
  add(disc(0, 0, 30, "none", { ry = 9, stroke = "#f0f8ff", stroke_width = 2.2, opacity = 0.9 })
    .. disc(0, 0, 17, "none", { ry = 4.6, stroke = "#f0f8ff", stroke_width = 1.3, opacity = 0.6 }))
end)
each("bead", 170, function() add(disc(0, 0, 6, "#eaf6ff") .. disc(-1.6, -2, 2, "#ffffff")) end)

local leaf1, leaf2 = "M0 -20C11 -14 15 -2 0 20C-15 -2 -11 -14 0 -20Z", "M0 -20C11 -14 15 -2 0 20Z"
for i, tone in ipairs { "#7fa83c", "#d8a83a", "#c8583a" } do
  each("leaf" .. i, 170 + i * 60, function()
    sheet(
      shape(leaf1, tone)
        .. shape(leaf2, mix(tone, "#1a2a3c", 0.3))
        .. line("M0 -16V26", mix(tone, "#fff4d0", 0.5), 1.3),
      scrap
    )
  end)
end
each("petal", 410, function()
  sheet(
    shape("M0 16Q-15 0 -8 -13Q-3 -17 0 -11Q3 -17 8 -13Q15 0 0 16Z", "#ffd0d8")
      .. shape("M0 16Q15 0 8 -13Q3 -17 0 -11Z", "#f0a0b4"),
    scrap
  )
end)
each("seed", 470, function()
  add(many(9, function(i)
    local a = math.rad(-170 + i * 16)
    return line(path("M", 0, 2, "L", math.cos(a) * 17, math.sin(a) * 17), "#fffdf4", 0.9, { opacity = 0.85 })
  end)
    .. line("M0 2V17", "#c8b48a", 1.6))
end)

-- Scraps of the paper that everything is made of.
each("chip1", 530, function() sheet(shape("M-11 -9L9 -12L13 6L-4 12Z", "#fffaf0"), scrap) end)
each("chip2", 580, function() sheet(shape("M-8 -12L12 4L-6 11Z", "#fffaf0"), scrap) end)
each("chip3", 630, function() sheet(shape("M-14 -4L12 -7L14 2L-12 6Z", "#fffaf0"), scrap) end)

each("snow", 690, function()
  add(many(6, function(i)
    return ('<path d="M0 0V-16M0 -9l-5 -5M0 -9l5 -5" stroke="#ffffff" stroke-width="2.2" stroke-linecap="round" fill="none" transform="rotate(%d)"/>'):format(i * 60)
  end))
end)
each("feather", 750, function()
  sheet(
    shape("M0 24Q-12 4 2 -24Q15 -8 3 18Z", cream)
      .. shape("M0 24Q4 4 2 -24Q15 -8 3 18Z", "#d8c6a4")
      .. line("M0 28Q2 2 2 -20", "#a08a68", 1),
    scrap
  )
end)
each("smoke", 830, function()
  soft(disc(-6, 4, 20, "#ffffff") .. disc(12, -4, 15, "#ffffff") .. disc(2, -12, 12, "#ffffff"), 5, 0.5)
end)

-- A moth from above, its wings open and half closed.
for i, w in ipairs { 1, 0.55 } do
  each("moth" .. i, 850 + i * 60, function()
    local function wing(side)
      return shape(
        path(
          "M", 0, -5, "Q", side * 13 * w, -23, side * 25 * w, -15, "Q", side * 24 * w, 0, side * 10 * w, 3, "Q",
          side * 17 * w, 13, side * 8 * w, 17, "Q", 0, 12, 0, 4, "Z"
        ),
        side < 0 and "#f6e6c0" or "#cdb488"
      )
    end
    sheet(wing(-1) .. wing(1), scrap)
    add(disc(-13 * w, -11, 2.6 * w, "#c8583a")
      .. disc(13 * w, -11, 2.6 * w, "#a8402a")
      .. shape("M-2 -9Q0 -13 2 -9L1.6 12L0 15L-1.6 12Z", "#4a3428")
      .. line("M-1 -11l-6 -8M1 -11l6 -8", "#4a3428", 1))
  end)
end

-- Lights: they add to what lies behind them.
local function shining(name, x, draw)
  group(name, { joint = { x, 100 }, light = true }, function() at(x, 100, 1, 0, 1, draw) end)
end
shining("mote", 1050, function() glow(0, 0, 16, "#fff6d8", 1) end)
shining("spark", 1110, function()
  shine(shape("M0 -24Q3 -3 22 0Q3 3 0 24Q-3 3 -22 0Q-3 -3 0 -24Z", "#fff2c8"), 1, 1)
  glow(0, 0, 20, "#ffb850", 0.7)
end)
shining("ring", 1200, function() shine(disc(0, 0, 34, "none", { stroke = "#ffe2a0", stroke_width = 4 }), 1.6, 1) end)
