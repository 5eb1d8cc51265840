-- Coins, while somebody sells something, and the blade: drawn or in its scabbard, at the right under the book.
return {
  name = "Status",
  rect = "fill",
  UILogicPlayerStatus = {
    coinCanvas = "Purse", coins = "PurseCoins", katana = "Scabbard",
    pictures = { "combat/gauges#drawn", "combat/gauges#sheathed" },
  },
  children = {
    {
      name = "Scabbard",
      rect = { anchor = { 1, 1 }, position = { -58, -178 }, size = { 96, 96 } },
      image = "combat/gauges#drawn",
      Button = { onClick = call("Status", "UILogicPlayerStatus.ToggleSheath"), reach = 12 },
      children = { { prefab = "menus/keyHint", BindingDisplay = { action = "WeaponToggle", presses = true } } },
    },
    {
      name = "Purse", rect = { anchor = { 1, 1 }, position = { -200, -48 }, size = { 230, 84 } },
      image = "places/trade#purse",
      children = {
        {
          name = "PurseCoin", rect = { anchor = { 0, 0.5 }, position = { 20, 0 }, size = { 56, 56 } },
          image = "combat/gauges#coin",
        },
        {
          name = "PurseCoins", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 30, 0 } },
          Label = { size = 44, align = "centre", vertical = "middle", color = "#fff4dc" },
        },
      },
    },
  },
}
