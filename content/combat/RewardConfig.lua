-- Coins for a won battle, by the spawner that was beaten last. Enough for the shops and some thirty levels at the
-- fountain in a whole game.
return {
  usual = 5,
  coins = {
    NewEyeMonsterTutorial = 0, NewEyeMonsterTutorialNoDamage = 0,  -- who only practises isn't paid
    None = 6,  -- who belongs to no spawner: the monsters of the desert
    NewEyeMonster = 3, NewEyeMonsterDark = 4, NewEyeMonsterBrown = 4, NewEyeMonsterBloodMoon = 7,
    Caterpillar = 4, NewEyeMonsterDarkCaterpillarLV2Mix2_3 = 7, CaterpillarSandSpawner = 7,
    GhostCandyBrownEye2_0 = 5, GhostFacelessBrownEye2_0 = 5, GhostLampBrownEye2_0 = 5,
    WheelGhostLamp1_1 = 4, WheelGhostLamp2_2 = 6, WheelGhostLampLV2_1_1 = 5, WheelGhostLampLV2_2_2 = 8,
    Mushroom1_2 = 5, MushroomCaterpillarlv2Mix2_2 = 7, MushroomCaterpillarlv2Mix2_3 = 8, MushroomElite2_2 = 8,
    Spider1_2 = 5, Spider2_3 = 8, SpiderWhiteMix2_0Spawner = 6, SpiderLV1LV2_2_3 = 9, SpiderLV1LV2_2_2 = 8,
    SewerMouseLv1_1_2 = 5, SewerMouseLV1_2_3 = 7, SewerMouseGreenLV1EliteEyeDark2_3 = 9,
  },
}
