-- The name of a key, at the foot of the button that it works.
return {
  name = "KeyHint", rect = { anchor = { 0.5, 0 }, pivot = { 0.5, 0.5 }, position = { 0, -6 }, size = { 10, 10 } },
  BindingDisplay = { cap = "Cap", text = "Cap/Key" },
  children = { { name = "Cap", active = false, rect = { size = { 140, 74 } }, image = "menus/settings#key",
    children = { { name = "Key", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { -2, 8 },
      size = { -42, -30 } }, Label = { size = 26, smallest = 14, wraps = false, align = "centre", vertical = "middle",
      color = "#fff4dc" } } } } },
}
