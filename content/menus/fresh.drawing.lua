-- Something that nobody has looked at yet.
require "interface"
board()

group("fresh", function()
  leaf(
    shape(
      "M700 132l5 8 9 -3 1 10 9 2 -4 9 7 6 -8 6 3 9 -10 1 -2 9 -9 -4 -6 7 -6 -8 -9 3 -1 -10 -9 -2 4 -9 -7 -6 8 -6 -3 -9 10 -1 2 -9 9 4Z",
      gold
    ),
    { shadow = { 1, 3, 3, 0.5 } }
  )
  add(line("M701 147v13M701 168v.5", ink, 4.5))
end)
