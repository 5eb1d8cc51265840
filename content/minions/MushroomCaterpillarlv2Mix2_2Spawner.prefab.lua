return include "minions/spawner.lua" ("MushroomCaterpillarlv2Mix2_2Spawner", {
  { { "Mushroom", -1.2 }, { "CaterpillarLV2", 1.1 } },
  { { "Mushroom", -1.2 }, { "Mushroom", 1.2 } },
})
