-- Which buttons a screen hears, on the dark beside its page, for those who play with keys or a pad:
--   hints({ 0, -512 }, { { "Click", "HintChoose" }, { "Exit", "HintBack" } })       an action and the key of its words
-- With `card`, the width of a dark card, they lie on anything.
return function(position, all, card)
  for i, hint in ipairs(all) do all[i] = { action = hint[1], text = hint[2] } end
  local words = {
    name = "Words", rect = { size = { 1300, 44 } },
    Label = { smallest = 16, wraps = false, align = "centre", vertical = "middle", color = "#fff4dc" },
  }
  local hints = {
    name = "Hints", rect = { position = position }, children = { words },
    KeyboardHints = { hints = all, ink = "#e8b04a" },
  }
  if not card then return hints end
  words.rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { -2, 8 }, size = { -42, -30 } }
  hints.KeyboardHints.card = "Card"
  -- One sees through it a little, so it hides nothing that could be touched.
  hints.children = { {
    name = "Card", active = false, rect = { size = { card, 74 } }, children = { words },
    Image = { picture = "menus/settings#key", color = "#ffffffe0" },
  } }
  return hints
end
