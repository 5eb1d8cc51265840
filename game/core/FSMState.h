#pragma once
#include <string>

#include "game/core/Enum.h"

namespace game {

// Every scene of the game, region by region. The numbers stand in saved games: never change one.
#define FSM_STATES(_) \
  /* no scene yet */                                                                                        \
    _(None, 0)                                                                                              \
  /* system states */                                                                                       \
    _(MainMenu, 1) _(LoadingSavingFile, 2) _(Dead, 3) _(Entry, 4)                                           \
  /* intro and jail dungeon */                                                                              \
    _(Intro, 8) _(Dungeon1_1, 10) _(Dungeon1_2, 11) _(DungeonExplore1, 12) _(DungeonExplore2, 13)           \
    _(DungeonExplore2Dark, 14) _(DungeonExplore3, 15) _(DungeonExplore4, 16) _(Dungeon1_3, 17)              \
    _(Dungeon1_4, 18)                                                                                       \
  /* islands and sea */                                                                                     \
    _(Island1_1, 30) _(Island1_2, 31) _(Island1_3, 32) _(Island1_1_Branch, 33) _(Island_Sea, 34)            \
    _(Puzzle1, 35) _(Island_Sail, 36) _(SeaNight, 37) _(SeaMorning, 38) _(IslandBeachNight, 39)             \
    _(IslandNight, 40)                                                                                      \
  /* city by day */                                                                                         \
    _(ToBeach, 50) _(Fountain, 51) _(Inn, 52) _(Shops, 53) _(ToForest, 54) _(ToWindMill, 55) _(Church, 56)  \
    _(PlazaMorning, 57)                                                                                     \
  /* city by night, city map screens */                                                                     \
    _(ToBeachNight, 80) _(FountainNight, 81) _(InnNight, 82) _(ShopsNight, 83) _(ToForestNight, 84)         \
    _(ChurchNight, 85) _(PlazaNight, 86) _(CityMorning, 87) _(CityNight, 88)                                \
  /* city interiors */                                                                                      \
    _(GeneralStore, 100) _(InnIndoor, 101) _(InnRoom, 102) _(WeaponShop, 103) _(WeaponShopNight, 104)       \
    _(WeaponShopBasement, 105) _(CathedralConfession, 106) _(CathedralMain, 107)                            \
    _(CathedralConfessionNight, 108) _(CathedralMainNight, 109) _(ConfessionRoom, 110)                      \
  /* dream, Tibet, training ground, home */                                                                 \
    _(Dream, 111) _(Tibet, 112) _(Training, 113) _(Home, 114)                                               \
  /* arena */                                                                                               \
    _(ArenaRing, 190)                                                                                       \
  /* Blood Moon era */                                                                                      \
    _(BloodMoonInnRoom, 200) _(BloodMoonInnIndoor, 201) _(BloodMoonInn, 202) _(BloodMoonShops, 203)         \
    _(BloodMoonGeneralStore, 204) _(BloodMoonWeapon, 205) _(BloodMoonChurch, 206)                           \
    _(BloodMoonFountain, 207) _(BloodMoonToWindMill, 208) _(BloodMoonToWindMill1_2, 209)                    \
    _(BloodMoonToWindMill1_3, 210) _(BloodMoonToWindMill1_4, 211) _(BloodMoonDungeon1_1_10000Ago, 212)      \
    _(BloodMoonDungeon1_2_10000Ago, 213) _(BloodMoonDungeon1_3_10000Ago, 214) _(BloodMoonDungeon1_1, 215)   \
    _(BloodMoonDungeon1_2, 216) _(BloodMoonDungeon1_3, 217) _(BloodMoonDungeon1_4, 218)                     \
    _(BloodMoonIsland1_1, 219) _(BloodMoonIsland1_2, 220) _(BloodMoonVolcano, 221)                          \
    _(BloodMoonVolcano2, 222)                                                                               \
  /* windmill roads */                                                                                      \
    _(ToWindMill1_2, 300) _(ToWindMill1_3, 301) _(ToWindMill1_4, 302)                                       \
  /* airship station */                                                                                     \
    _(AirshipStation, 303)                                                                                  \
  /* shrine, loop and murder rooms */                                                                       \
    _(JapaneseShrine, 320) _(JapaneseLoop, 323) _(JapaneseLoop2, 324) _(MurderRoom, 325) _(DemonRoom, 326)  \
  /* laboratory and time machine */                                                                         \
    _(Lab1_1, 350) _(InsideTimeMachine, 351)                                                                \
  /* mushroom forest */                                                                                     \
    _(MushroomForestBR, 400) _(MushroomForestTR, 401) _(MushroomForestBL, 402) _(MushroomForestTL, 403)     \
    _(MushroomForestCamp, 404) _(MushroomForest1_1, 410) _(MushroomForest1_2, 411)                          \
    _(MushroomForest1_3, 412) _(MushroomForest1_4, 413) _(CaveInMushroomForest, 414)                        \
  /* roads to the mist forest */                                                                            \
    _(ToMistForest2, 500) _(ToMistForest3, 501) _(ToForest3Interior1, 502) _(ToForest3Interior2, 503)       \
    _(ToMistForest4, 504) _(ToMistForest4_1, 505)                                                           \
  /* mist forest */                                                                                         \
    _(MistForestEntry, 600) _(MistForestMaze1, 610) _(MistForestMaze2, 611) _(MistForestMaze3, 612)         \
    _(MistForestBattleScene1, 620) _(MistForestBattleScene1_2, 621) _(MistForestBattleScene2, 622)          \
    _(MistForestBattleScene3, 623) _(MistForestCave, 624) _(MistForestDeadEnd1, 625)                        \
    _(MistForestDeadEnd2, 626) _(MistForestTownEntry, 650) _(MistForestBottomTreeHouses, 651)               \
    _(MistForestMiddleTreeHouses, 652) _(MistForestMiddleTreeHousesElderRoom, 653) _(MistForestShop, 654)   \
    _(MistForestHypnotistRoom, 655) _(MistForestFountain, 656) _(MistForestBattleSceneForSpiderHeart, 657)  \
    _(MistForestMiddleMaze1, 670) _(MistForestMiddleMaze2, 671) _(MistForestMiddleBattle1, 672)             \
    _(MistForestMiddleBattle1_2, 673) _(MistForestMiddleBattle1_3, 674) _(MistForestMiddleMaze3, 675)       \
    _(MistForestMiddleBattle2, 676) _(MistForestMiddleBattle2_2, 677) _(MistForestMiddleBattle2_3, 678)     \
    _(MistForestMiddleBranchEnd, 679) _(MistForestMiddleBattle3, 680) _(MistForestMiddleMaze4, 681)         \
    _(MistForestMiddleBattle4, 682) _(MistForestMiddleBattle4_2, 683) _(MistForestMiddleMaze5, 684)         \
    _(MistForestMiddleBattle5, 685) _(MistForestMiddleBattle5_2, 686) _(MistForestMiddleMaze6, 687)         \
    _(MistForestMiddleBattle6, 688) _(MistForestMiddleRelic, 689) _(MistForestMiddleMazeTreeHeart, 690)     \
    _(MistForestTopMaze1, 691) _(MistForestTopMaze2, 692)                                                   \
  /* desert */                                                                                              \
    _(MistForestDesert, 693) _(MistForestDesert2, 694) _(MistForestDesert2Phase1, 695)                      \
    _(MistForestDesert2FaceDemon1, 696) _(MistForestDesert2FaceDemon2, 697)                                 \
    _(MistForestDesert2RunAway1, 698) _(MistForestDesert2RunAway2, 699) _(MistForestDesertLong1, 700)       \
    _(MistForestDesertLong2, 701) _(MistForestDesertChase, 702) _(MistForestDesertChase2, 703)              \
    _(MistForestDesertBattleField1, 704) _(MistForestDesertBattleField2, 705)                               \
    _(MistForestDesertSandWormArea, 706) _(MistForestDesert3, 707) _(MistForestDesert3Sunset, 708)          \
    _(MistForestDesert3Night, 709) _(MistForestDesert3Cycle, 710)                                           \
  /* fight on the road, hang-glider flight */                                                               \
    _(TwoMenFighting, 740) _(Flying, 741)                                                                   \
  /* landing */                                                                                             \
    _(Landing, 742)                                                                                         \
  /* roads to the castle */                                                                                 \
    _(ToCastle1, 760) _(ToCastle2, 761) _(ToCastle3, 762)                                                   \
  /* sewer */                                                                                               \
    _(SewerStarting, 800) _(Sewer1Left, 801) _(Sewer1Mid, 802) _(Sewer1Right, 803) _(Sewer2Left, 804)       \
    _(Sewer2Mid, 805) _(Sewer2Right, 806) _(SewerExit, 807) _(SewerUnderKitchen, 808)                       \
  /* castle map screen */                                                                                   \
    _(CastleMap, 900)                                                                                       \
  /* castle and tower */                                                                                    \
    _(CastleKitchen, 901) _(CastleHall, 902) _(CastleGate, 903) _(CastleJail, 904) _(CastleBarrack, 905)    \
    _(CastleBarrackRoom1, 906) _(CastleBarrackRoom2, 907) _(CastleFountainRoom, 908)                        \
    _(CastleCorridor, 909) _(CastleLionsRoom, 910) _(CastleLab, 911) _(CastleLab2, 912)                     \
    _(CastleTower, 930) _(CastleTowerPuzzle1, 931) _(CastleTowerPuzzle2, 932) _(CastleTowerPuzzle3, 933)    \
    _(CastleTowerPuzzle4, 934) _(CastleTowerPuzzle5, 935) _(CastleTowerPuzzle6, 936)                        \
    _(CastleTowerKnightBossBG, 937)                                                                         \
  /* upper tower and the escape */                                                                          \
    _(CastleTowerStairs, 950) _(CastleTowerStudyRoom, 951) _(CastleTowerAelredRoom, 952)                    \
    _(CastleTowerControlRoom, 953) _(LeavingCastle, 960)                                                    \
  /* gate */                                                                                                \
    _(TheGate, 970)                                                                                         \
  /* airship and the future */                                                                              \
    _(InsideAirship, 971) _(AirshipInTheSky, 972) _(FutureAirshipStation, 980) _(FutureToWindMill1_2, 981)  \
    _(FutureToWindMill1_3, 982) _(FutureInn, 983) _(FutureInnIndoor, 984) _(FutureGeneralStore, 985)        \
    _(FuturePlaza, 986) _(FutureBeach, 987)                                                                 \
  /* debug scene */                                                                                         \
    _(DebugScene, 1000)
// Expands the list twice: `_(Inn, 52)` becomes the enumerator `Inn = 52` and then the table entry
// `{"Inn", 52}`, so the two can't drift apart. A new member needs a number that is still free,
// since C++ lets two enumerators share a value and nothing could then tell the scenes apart; gaps
// do no harm. The underlying type is fixed as `int`, so a state may also hold a number that only
// `core/names.lua` knows. Such a state has no enumerator to write in C++ and is reached by its
// name. `Names` takes a state merely to pick the right overload and ignores its value.
OPEN_ENUM(FSMState, FSM_STATES)

// The engine scene that a state loads; empty for the few that live without one.
std::string SceneOf(FSMState state);

}  // namespace game
