-- The coins, while somebody sells something: also in talks, where the rest of the display is away. Its flaps fall.
local flaps, names = {}, {}
for i = 1, 3 do
  names[i] = "Digit" .. i
  flaps[i] = {
    name = "Flap" .. i,
    rect = { anchor = { 0, 0.5 }, pivot = { 0.5, 0.5 }, position = { 119 + (i - 1) * 43, 6 }, size = { 48, 65 } },
    image = "combat/gauges#flap",
    children = { {
      name = names[i], rect = "fill",
      Label = { size = 42, align = "centre", vertical = "middle", wraps = false },
    } },
  }
end
return {
  name = "Coins",
  active = false,
  rect = { anchor = { 1, 1 }, position = { -190, -30 }, size = { 278, 117 } },
  Canvas = {},
  image = "combat/gauges#counter",
  children = flaps,
}
