-- Who is found under which prefab. Characters have prefabs of their own name; spawners and bosses add what they are,
-- because some share a name with a character.
local function rows(names, ending)
  local table = {}
  for name in names:gmatch("%S+") do table[name] = name:gsub(ending .. "$", "") .. ending end
  return table
end

return {
  characters = rows([[
    Vasco Meelia Witch Fisherman Joe TheSaint Oni Robert Christie SmallDog BigDog SellSword Gale UnknownWoman
    SmallCaterpillar Laurel Yanny Vazev Ninja Igor Farmer SecretMan Drake
    GhostCandy GhostFaceless GhostLamp GhostThreeEyes GhostOldMan CaterpillarLV2NPC BigCow SmallCow MonitorNPC
    Warrior1 Warrior2 Haruko LizardMan Guganza Baguer MistForestElder MistForestShopOwner MistForestHypnotist
    CaravanLeader HorseRider PigTina PigeonMan HyenaMan LionMan CrocodileMan CastleKnightA CastleKnightB Aelred
    PlazaMerchant1 ShoeShinyBoyStand ShoeShinyBoySit oldMan PoorGirl RandomAdventurer
  ]], ""),
  spawners = rows([[
    NewEyeMonster NewEyeMonsterDark NewEyeMonsterBrown NewEyeMonsterBloodMoon Caterpillar
    NewEyeMonsterDarkCaterpillarLV2Mix2_3 GhostCandyBrownEye2_0 GhostFacelessBrownEye2_0 GhostLampBrownEye2_0
    WheelGhostLamp1_1 WheelGhostLamp2_2 WheelGhostLampLV2_1_1 WheelGhostLampLV2_2_2 Mushroom1_2
    MushroomCaterpillarlv2Mix2_2 MushroomCaterpillarlv2Mix2_3 MushroomElite2_2 Spider1_2 Spider2_3
    SpiderWhiteMix2_0Spawner SpiderLV1LV2_2_3 SpiderLV1LV2_2_2 CaterpillarSandSpawner SewerMouseLv1_1_2
    SewerMouseGreenLV1EliteEyeDark2_3 SewerMouseLV1_2_3 NewEyeMonsterTutorialNoDamage NewEyeMonsterTutorial
  ]], "Spawner"),
  bosses = rows([[
    NewPigWarrior Ninja Harpy Demon NinjaWithSwordEasy NinjaWithSwordHard Frog Lizard SpiderQueen Knight
    TimeMachineBoss TheSaintBoss
  ]], "Boss"),
}
