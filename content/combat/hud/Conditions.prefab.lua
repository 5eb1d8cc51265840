-- What troubles the player, under the gauges: icons that run out from above, and how much there is of it.
local slots, names = {}, {}
for i = 1, 5 do
  names[i] = "Condition" .. i
  slots[i] = {
    name = names[i],
    active = false,
    ConditionIcon = { under = "Under", lit = "Lit", stack = "Stack" },
    rect = { anchor = { 0, 0.5 }, position = { (i - 1) * 76, 0 }, size = { 72, 72 } },
    children = {
      { name = "Under", rect = "fill", Image = { color = "#4a4a5ac0", keepsShape = true } },
      { name = "Lit", rect = "fill", Image = { fillsUp = true, keepsShape = true } },
      {
        name = "Stack",
        rect = { anchor = { 1, 0 }, position = { 0, -4 }, size = { 40, 40 } },
        Label = { size = 30, align = "right", vertical = "bottom", color = "#fff4dc", outline = "#12101f" },
      },
    },
  }
end
return {
  name = "Conditions",
  rect = { anchor = { 0, 1 }, position = { 140, -170 }, size = { 420, 84 } },
  Canvas = {},
  ConditionManager = {
    icons = names,
    pictures = {
      "combat/conditions#dizzy", "combat/conditions#fire", "combat/conditions#poison", "combat/conditions#slow",
      "combat/conditions#ice",
    },
  },
  children = slots,
}
