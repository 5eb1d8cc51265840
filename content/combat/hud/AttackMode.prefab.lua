-- The switch between the own hand and the blade that aims, beside the lightning; below them is the companions' place.
return {
  name = "AttackMode",
  rect = { anchor = { 1, 1 }, position = { -190, -208 }, size = { 96, 96 } },
  image = "combat/gauges#byHand",
  Button = { reach = 14, onClick = call("AttackMode", "UILogicAttackingMode.Toggole") },
  UILogicAttackingMode = { button = "AttackMode", pictures = { "combat/gauges#byHand", "combat/gauges#byItself" } },
  children = { { prefab = "menus/keyHint", BindingDisplay = { action = "AttackingMode" } } },
}
