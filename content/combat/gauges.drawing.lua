-- What the fight adds to the screen: how heavy the auras weigh, what the hands can do, what a blow was worth, and
-- coins.
require "interface"
drawing { loose = true, width = 1500, height = 200, scale = 1.5, grain = 0.17 }

local small = { shadow = { 1, 2, 2, 0.5 }, edge = 1, rough = 0.4 }

-- A round button with a sign on it; `i` is its place in this drawing.
local function round(name, i, draw, ground)
  group(name, function()
    button(i * 100 - 50, 50, 42, gold, ground)
    at(i * 100 - 50, 50, 1, 0, 1, draw)
  end)
end

round("shield", 1, function()
  sheet(
    shape("M-24 -24Q0 -33 24 -24Q26 14 0 31Q-26 14 -24 -24Z", "#d8e4f8")
      .. shape("M0 -29Q14 -29 24 -24Q26 14 0 31Z", "#7a8ab0"),
    small
  )
end)

-- The blade that follows the hand, and the one that aims by itself.
round("byHand", 2, function()
  at(0, 2, 0.72, 42, 1, function() sheet(signs.sword, small) end)
  add(line("M-26 20Q0 34 26 14", cream, 3, { stroke_dasharray = "7 6" }))
end)
round("byItself", 3, function()
  add(disc(0, 0, 25, "none", { stroke = red, stroke_width = 4, stroke_dasharray = "26 13" }))
  at(0, 2, 0.6, 42, 1, function() sheet(signs.sword, small) end)
end)

-- What their knob slides in. At each end lies what waits there.
group("groove", function()
  leaf(shape("M1233 17H1299A33 33 0 0 1 1299 83H1233A33 33 0 0 1 1233 17Z", night)
    .. shape("M1233 20H1299A30 30 0 0 1 1299 80H1233A30 30 0 0 1 1233 20Z", "none", { stroke = gold, stroke_width = 3 }))
  add(disc(1234, 50, 15, "none", { stroke = red, stroke_width = 3.5, stroke_dasharray = "16 7.6" }))
  add(line("M1283 58Q1298 68 1313 52", cream, 3, { stroke_dasharray = "7 6" }))
end)

round("sheathed", 4, function()
  at(0, 0, 1, 42, 1, function()
    sheet(shape("M-6 -30H6V14H-6Z", "#7a2a3a") .. shape("M0 -30H6V14H0Z", "#4a1424"), small)
    sheet(shape("M-13 14H13V20H-13Z", gold) .. shape("M-4 20H4V34H-4Z", "#7a4a30"), small)
  end)
end)
round("drawn", 5, function() at(0, 0, 0.9, 42, 1, function() sheet(signs.sword, small) end) end)

-- A dial for the weight of the auras, and the needle that turns on it.
group("dial", function()
  button(550, 50, 42)
  add(line("M526 70A31 31 0 1 1 574 70", cream, 5, { opacity = 0.85 }) .. line("M571 73A31 31 0 0 0 581 52", red, 7))
end)
group("needle", { joint = { 650, 50 } }, function()
  sheet(shape("M646 56L650 22L654 56Z", "#ff8a6a") .. disc(650, 50, 6, gold), small)
end)

-- A parry leaves one of these for a while: strength comes back faster.
group("charge", function()
  at(750, 50, 0.6, 0, 1, function() sheet(signs.bolt, small) end)
end)

-- What the lightning was worth stands on this.
group("splat", function()
  sheet(
    shape("M820 92L846 62L822 42L858 46L862 8L888 38L918 10L914 46L952 38L930 64L964 88L922 84L914 112L892 88L862 116L858 84Z", red),
    { shadow = { 3, 7, 6, 0.5 }, edge = 2, rough = 1.6 }
  )
end)

group("coin", function()
  sheet(disc(1050, 50, 30, gold)
    .. shape("M1050 20A30 30 0 0 1 1050 80Z", "#b87a24"), { shadow = { 0, 0, 0, 0 }, edge = 2, rough = 0.6 })
  add(disc(1050, 50, 22, "none", { stroke = "#8a5418", stroke_width = 2.5 })
    .. line("M1040 40L1050 62L1060 40", "#7a4a1a", 5))
end)
-- The coins that one has while somebody sells something: a card with a coin at its end, and three flaps that fall.
group("counter", function()
  leaf(shape("M1226 22H1372L1386 50L1372 78H1226Z", night)
    .. line("M1226 27H1369L1380 50L1369 73H1226", gold, 2.2, { stroke_linejoin = "miter" }), { edgeShare = 0.5 })
  leaf(disc(1226, 50, 33, night) .. disc(1226, 50, 30.5, "none", { stroke = gold, stroke_width = 2.6 }))
  at(1226, 50, 0.72, 0, 1, function()
    sheet(disc(0, 0, 30, gold) .. shape("M0 -30A30 30 0 0 1 0 30Z", "#b87a24"), small)
    add(disc(0, 0, 22, "none", { stroke = "#8a5418", stroke_width = 2.5 }) .. line("M-10 -10L0 12L10 -10", "#7a4a1a", 5))
  end)
end)
group("flap", function()
  sheet(shape("M1420 30H1448V70H1420Z", cream) .. shape("M1420 50H1448V70H1420Z", "#dccba8"), small)
  add(line("M1420 50H1448", "#8a7a60", 1.2))
end)

group("coinShadow", function() soft(disc(1150, 50, 30, "#05040f", { ry = 9, opacity = 0.6 }), 4) end)
