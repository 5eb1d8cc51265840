-- What the pointer looks like: a folded dart, a hand for things that can be touched, an eye for those that can be
-- looked at, a bubble for people. The joint is the point that points.
require "interface"
board { scale = 1.25 }

local small = { shadow = { 2, 3, 2, 0.5 }, edge = 1.2 }

group("arrow", { joint = { 100, 100 } }, function()
  at(100, 100, 1, -32, 1, function()
    leaf(
      shape("M0 0L15 38L0 31Z", "#b9a78e")
        .. shape("M0 0L-15 38L0 31Z", "#fff6e2")
        .. line("M0 0L15 38L0 31L-15 38Z", gold, 1.8, { stroke_linejoin = "miter" }),
      small
    )
  end)
end)

group("hand", { joint = { 200, 100 } }, function()
  at(200, 100, 1, 0, 1, function()
    leaf(
      shape("M-4 4Q0 -3 4 4L6 24L24 30Q30 34 28 42L24 58H-2L-14 40Q-16 32 -8 34L-4 38Z", cream)
        .. shape("M14 30L24 30Q30 34 28 42L24 58H12Z", "#c9b494")
        .. line("M6 25V34M13 27V36M20 29V37", "#8a7a68", 2),
      small
    )
    leaf(shape("M-3 56H25V66H-3Z", red), small)
  end)
end)

group("talk", { joint = { 578, 140 } }, function()
  leaf(
    shape("M584 84H632Q640 84 640 92V116Q640 124 632 124H600L578 140L586 122Q576 122 576 114V92Q576 84 584 84Z", cream)
      .. shape("M608 84H632Q640 84 640 92V116Q640 124 632 124H608Z", "#e0cda8"),
    small
  )
  add(disc(594, 104, 4, red) .. disc(608, 104, 4, red) .. disc(622, 104, 4, red))
end)

group("eye", { joint = { 300, 118 } }, function() at(300, 118, 0.62, 0, 1, function() leaf(signs.eye, small) end) end)
