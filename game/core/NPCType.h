#pragma once
#include "game/core/Enum.h"

namespace game {

// Who can be called into a scene by name. The numbers stand in saved games and conversations.
#define NPC_TYPES(_) \
    _(none, 0) _(Vasco, 1) _(Meelia, 2) _(Witch, 3) _(Fisherman, 4) _(Joe, 5) _(TheSaint, 6) _(Oni, 7)      \
    _(Robert, 8) _(Christie, 9) _(SmallDog, 10) _(BigDog, 11) _(SellSword, 12) _(Gale, 13)                  \
    _(UnknownWoman, 14) _(SmallCaterpillar, 15) _(Laurel, 16) _(Yanny, 17) _(Vazev, 18) _(Ninja, 19)        \
    _(Igor, 20) _(Farmer, 21) _(SecretMan, 22) _(Drake, 23) _(GhostCandy, 100) _(GhostFaceless, 101)        \
    _(GhostLamp, 102) _(GhostThreeEyes, 103) _(GhostOldMan, 104) _(CaterpillarLV2NPC, 105) _(BigCow, 200)   \
    _(SmallCow, 201) _(MonitorNPC, 250) _(Warrior1, 300) _(Warrior2, 301) _(Haruko, 302) _(LizardMan, 303)  \
    _(Guganza, 400) _(Baguer, 401) _(MistForestElder, 402) _(MistForestShopOwner, 403)                      \
    _(MistForestHypnotist, 404) _(CaravanLeader, 500) _(HorseRider, 550) _(PigTina, 600) _(PigeonMan, 601)  \
    _(HyenaMan, 602) _(LionMan, 603) _(CrocodileMan, 604) _(CastleKnightA, 700) _(CastleKnightB, 701)       \
    _(Aelred, 702) _(PlazaMerchant1, 800) _(ShoeShinyBoyStand, 850) _(ShoeShinyBoySit, 851) _(oldMan, 852)  \
    _(PoorGirl, 853) _(RandomAdventurer, 854)
OPEN_ENUM(NPCType, NPC_TYPES)

#define MINION_SPAWNER_TYPES(_) \
    _(None, 0) _(NewEyeMonster, 10) _(NewEyeMonsterDark, 11) _(NewEyeMonsterBrown, 12)                  \
    _(NewEyeMonsterBloodMoon, 13) _(Caterpillar, 20) _(NewEyeMonsterDarkCaterpillarLV2Mix2_3, 30)       \
    _(GhostCandyBrownEye2_0, 50) _(GhostFacelessBrownEye2_0, 51) _(GhostLampBrownEye2_0, 52)            \
    _(WheelGhostLamp1_1, 60) _(WheelGhostLamp2_2, 61) _(WheelGhostLampLV2_1_1, 62)                      \
    _(WheelGhostLampLV2_2_2, 63) _(Mushroom1_2, 100) _(MushroomCaterpillarlv2Mix2_2, 101)               \
    _(MushroomCaterpillarlv2Mix2_3, 102) _(MushroomElite2_2, 103) _(Spider1_2, 200) _(Spider2_3, 201)   \
    _(SpiderWhiteMix2_0Spawner, 202) _(SpiderLV1LV2_2_3, 203) _(SpiderLV1LV2_2_2, 204)                  \
    _(CaterpillarSandSpawner, 205) _(SewerMouseLv1_1_2, 300) _(SewerMouseGreenLV1EliteEyeDark2_3, 301)  \
    _(SewerMouseLV1_2_3, 302) _(NewEyeMonsterTutorialNoDamage, 9998) _(NewEyeMonsterTutorial, 9999)
OPEN_ENUM(MinionSpawnerType, MINION_SPAWNER_TYPES)

#define BOSS_TYPES(_) \
    _(none, 0) _(NewPigWarrior, 1) _(Ninja, 2) _(Harpy, 3) _(Demon, 4) _(NinjaWithSwordEasy, 5)  \
    _(NinjaWithSwordHard, 6) _(Frog, 7) _(Lizard, 8) _(SpiderQueen, 9) _(Knight, 10)             \
    _(TimeMachineBoss, 11) _(TheSaintBoss, 12)
OPEN_ENUM(BossType, BOSS_TYPES)

// Those who may travel with the player.
#define COMPANIONS(_)                                                                        \
  _(Vasco, 0) _(Meelia, 1) _(Gale, 2) _(Yanny, 3) _(Joe, 4) _(Rosebeth, 5) _(Haruko, 6) \
  _(Guganza, 7) _(Baguer, 8) _(none, 99)
NAMED_ENUM(Companion, COMPANIONS)

// The character of a companion, and back; `none` for everybody else.
NPCType CharacterOf(Companion companion);
Companion CompanionOf(NPCType type);

}  // namespace game
