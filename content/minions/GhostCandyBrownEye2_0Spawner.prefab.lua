-- The first guest on the road to the windmill, and the eye that watches him.
return include "minions/spawner.lua" ("GhostCandyBrownEye2_0Spawner", {
  { { "GhostCandyMonster", -0.9 }, { "NewEyeMonsterBrown", 1.3, 0.2 } },
})
