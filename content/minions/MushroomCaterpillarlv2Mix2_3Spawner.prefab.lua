return include "minions/spawner.lua" ("MushroomCaterpillarlv2Mix2_3Spawner", {
  { { "Mushroom", -1.2 }, { "CaterpillarLV2", 1.1 } },
  { { "CaterpillarLV2", 0.1 }, { "Mushroom", -1.75 }, { "Mushroom", 1.75 } },
})
