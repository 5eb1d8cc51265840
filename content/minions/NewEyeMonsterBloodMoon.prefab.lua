-- A small moon that watches the large one.
return include "minions/variant.lua" ("NewEyeMonster", "NewEyeMonsterBloodMoon",
  { paper = "MoonEye", toughness = 1.4, strength = 2.2, figures = { attackCD = 0.9 } })
