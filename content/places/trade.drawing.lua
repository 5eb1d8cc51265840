-- What lies on a trade screen beside the paper of the other menus.
require "interface"
board()

group("coin", function()
  leaf(disc(100, 100, 17, gold) .. disc(100, 100, 13, "none", { stroke = "#b8782a", stroke_width = 2 }),
    { shadow = { 1, 3, 3, 0.45 } })
  add(line("M94 93L100 107L106 93", "#7a4a1a", 3.6))
end)

-- The purse: a strip of night paper on which the coins are counted.
group("purse", { border = { 40, 14, 24, 14 } }, function()
  leaf(ribbon(200, 80, 300, 52, night, true)
    .. line("M206 86H482M206 126H482", gold, 1.4), { shadow = { 2, 6, 6, 0.5 } })
end)

-- What a bar will be once the player has paid.
group("barThen", { border = { 4, 3, 4, 3 } }, function()
  add(shape("M200 200H390V208H200Z", "#7fc46a") .. shape("M200 200H390V203H200Z", "#c8f0a0"))
end)
