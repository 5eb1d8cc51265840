-- The same way, driven twice: charred wood, white fire.
return include "minions/variant.lua" ("WheelMonster", "WheelMonsterLV2",
  { level = 2, toughness = 1.25, strength = 1, paper = "CharredWheel" })
