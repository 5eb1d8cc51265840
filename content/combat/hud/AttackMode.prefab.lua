-- The switch between the own hand and the blade that aims, at the lower left.
return {
  name = "AttackMode",
  rect = { anchor = { 0, 0 }, position = { 40, 40 }, size = { 240, 96 } },
  Canvas = {},
  UILogicAttackingMode = {},
}
