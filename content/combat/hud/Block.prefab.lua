-- The button that blocks, for the hand that doesn't cut.
return {
  name = "Block",
  Canvas = {},
  rect = { anchor = { 0, 0 }, position = { 60, 60 }, size = { 200, 200 } },
  image = "combat/gauges#shield",
  TouchArea = {
    reach = 20,
    blocks = true,
    onDown = call("Player", "PlayerController.BlockButton"),
    onUp = call("Player", "PlayerController.CancelBlockButton"),
  },
  children = { { prefab = "menus/keyHint", BindingDisplay = { action = "Block" } } },
}
