return include "minions/spawner.lua" ("NewEyeMonsterTutorialSpawner", {
  { { "NewEyeMonsterTutorial", -1.3, 0.1 }, { "NewEyeMonsterTutorial", 1.4, 0.1 } },
})
