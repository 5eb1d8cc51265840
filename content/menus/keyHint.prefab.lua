-- The name of a key, at the foot of the button that it works.
return {
  name = "KeyHint", rect = { anchor = { 0.5, 0 }, pivot = { 0.5, 0.5 }, position = { 0, -6 }, size = { 10, 10 } },
  BindingDisplay = { cap = "Cap", text = "Cap/Key" },
  children = { { name = "Cap", active = false, rect = { size = { 140, 74 } }, image = "menus/settings#key",
    children = { { name = "Key", rect = { position = { -2, 8 }, size = { 98, 44 } }, Label = { size = 26, smallest = 14, wraps = false, align = "centre", vertical = "middle", color = "#fff4dc" } } } } },
}
