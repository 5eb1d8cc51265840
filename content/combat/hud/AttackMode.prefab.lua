-- The switch between the own hand and the blade that aims, beside the lightning; below them is the companions' place.
return {
  name = "AttackMode",
  Canvas = {},
  rect = { anchor = { 1, 1 }, position = { -186, -210 }, size = { 135, 70 } },
  scale = { 1.25, 1.25, 1 },
  image = "combat/gauges#groove",
  AttackingModeButton = { reach = 14, buttonTransform = "AttackMode/Knob" },
  UILogicAttackingMode = {
    buttonTransform = "AttackMode/Knob",
    pictures = { "combat/gauges#byHand", "combat/gauges#byItself" },
  },
  children = {
    {
      name = "Knob",
      image = "combat/gauges#byHand",
      rect = { anchorMin = { 1, 0.5 }, anchorMax = { 1, 0.5 }, position = { -35, 0 }, size = { 56, 56 } },
    },
    {
      prefab = "menus/keyHint", scale = 0.8,
      rect = { anchor = { 0.5, 0 }, pivot = { 0.5, 0.5 }, position = { 0, -16 }, size = { 10, 10 } },
      BindingDisplay = { action = "AttackingMode" },
    },
  },
}
