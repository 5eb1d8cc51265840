-- The blade: drawn or in its scabbard, at the right under the book.
return {
  name = "Scabbard",
  rect = { anchor = { 1, 1 }, position = { -58, -178 }, size = { 96, 96 } },
  image = "combat/gauges#drawn",
  Button = { onClick = call("PlayerHud", "UILogicPlayerStatus.ToggleSheath"), reach = 12 },
  children = { {
    prefab = "menus/keyHint", BindingDisplay = { action = "WeaponToggle", presses = true, restsInFights = true },
  } },
}
