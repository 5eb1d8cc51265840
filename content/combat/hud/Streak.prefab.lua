-- The count of cuts, at the left edge between the auras and the shield for thumbs, where nobody stands; and what a
-- lightning strike was worth, over the middle.
local cream, night = "#fff4dc", "#12101f"
return {
  name = "Streak",
  rect = "fill",
  UILogicAttackCounter = {
    damageStreakTrans = "Cuts", number = "CutCount", LSDamageObj = "Splat", LSNumber = "SplatNumber",
  },
  children = {
    { name = "Cuts", rect = {
      anchor = { 0, 0 }, pivot = { 0.5, 0.5 }, position = { 150, 372 }, size = { 220, 150 },
    }, children = {
      {
        name = "CutCount",
        rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 22 } },
        Label = { size = 118, align = "centre", vertical = "middle", color = cream, outline = night, wraps = false },
      },
      {
        name = "CutWord",
        rect = { anchor = { 0.5, 0 }, size = { 220, 46 } },
        Label = { key = "Cuts", size = 34, align = "centre", vertical = "middle", color = "#e8b04a", outline = night },
      },
    } },
    {
      name = "Splat", rect = { anchor = { 0.5, 1 }, position = { 0, -150 }, size = { 330, 240 } },
      image = "combat/gauges#splat",
      children = { {
        name = "SplatNumber", rect = "fill",
        Label = { size = 84, align = "centre", vertical = "middle", color = cream, outline = night },
      } },
    },
  },
}
