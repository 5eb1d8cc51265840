-- The three auras: a heart that mends, a blade in lightning, a wall of blood. Paper lies over those that he can't do
-- yet.
require "interface"
drawing { loose = true, width = 600, height = 100, scale = 1.5, grain = 0.17 }

local small = { shadow = { 1, 2, 2, 0.5 }, edge = 1, rough = 0.4 }
local function icon(name, i, ground, draw)
  group(name, function()
    button(i * 100 - 50, 50, 42, gold, ground)
    at(i * 100 - 50, 50, 1, 0, 1, draw)
  end)
end

icon("healing", 1, "#1f4a34", function()
  at(0, -3, 0.82, 0, 1, function()
    sheet(
      shape("M0 -8C-10 -26 -36 -18 -30 6C-26 20 -10 28 0 38Z", "#c8f07a")
        .. shape("M0 -8C10 -26 36 -18 30 6C26 20 10 28 0 38Z", "#4f9a4a"),
      small
    )
  end)
  sheet(shape("M-4 -13H4V-4H13V4H4V13H-4V4H-13V-4H-4Z", cream), small)
end)
icon("blade", 2, "#1a3a7a", function()
  at(-4, 0, 0.86, 38, 1, function() sheet(signs.sword, small) end)
  at(11, 4, 0.62, 0, 1, function() sheet(signs.bolt, small) end)
end)
icon("wall", 3, "#5a1420", function()
  sheet(
    shape("M-26 -24Q0 -34 26 -24Q28 14 0 32Q-28 14 -26 -24Z", "#e8505a")
      .. shape("M0 -29Q14 -29 26 -24Q28 14 0 32Z", "#8a1430"),
    small
  )
  add(line("M0 -18V18M0 -8L-12 -16M0 2L13 -7M0 10L-10 4", cream, 3, { opacity = 0.9 }))
end)
group("cap", function()
  -- Quiet, since for a long time there is nothing below it.
  sheet(disc(350, 50, 44, "#262444"), { rough = 2.2, edge = 1, edgeShare = 0.3, shadow = { 2, 4, 4, 0.5 } })
  add(line("M336 40Q350 26 364 40V52M336 40V52", "#8a82ac", 4, { opacity = 0.6 })
    .. shape("M330 50H370V70H330Z", "#8a82ac", { opacity = 0.6 }))
end)
group("cross", function()
  at(450, 50, 1, 0, 1, function()
    sheet(shape("M-34 -26L-26 -34L34 26L26 34Z", red)
      .. shape("M26 -34L34 -26L-26 34L-34 26Z", mix(red, "#3a0824", 0.25)),
      { rough = 1.2, edge = 1.2, shadow = { 1, 3, 3, 0.5 } })
  end)
end)
