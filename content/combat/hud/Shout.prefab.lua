-- What a friend calls out in a fight: right of the eye and above the lightning, in every window.
return {
  name = "Shout",
  active = false,
  rect = { anchor = { 0, 1 }, position = { 762, -30 }, size = { 1130, 108 } },
  ComesAndGoes = {},
  Label = {
    align = "centre", vertical = "middle", wraps = false, smallest = 42, color = "#fff4dc", outline = "#2a1a2c",
  },
  Lettering = { size = "BossPopupSize" },
}
