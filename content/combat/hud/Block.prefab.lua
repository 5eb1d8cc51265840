-- The button that blocks, for the thumb that doesn't cut: it is there while the game is played by touch.
return {
  name = "Block",
  rect = { anchor = { 0, 0 }, position = { 60, 60 }, size = { 200, 200 } },
  ForThumbs = { button = "Shield" },
  children = {
    {
      name = "Shield",
      rect = "fill",
      image = "combat/gauges#shield",
      TouchArea = {
        reach = 20,
        blocks = true,
        onDown = call("Player", "PlayerController.BlockButton"),
        onUp = call("Player", "PlayerController.CancelBlockButton"),
      },
    },
  },
}
