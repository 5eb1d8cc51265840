-- What troubles the player, under the gauges: icons with their time and their stacks.
return {
  name = "Conditions",
  rect = { anchor = { 0, 1 }, position = { 140, -170 }, size = { 420, 84 } },
  Canvas = {},
  ConditionManager = {},
}
