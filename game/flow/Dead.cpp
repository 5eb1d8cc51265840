#include <algorithm>

#include "engine/core/Time.h"
#include "engine/dialogue/Dialogue.h"
#include "game/combat/UILogicAura.h"
#include "game/combat/UILogicSkillUI.h"
#include "game/core/AudioConfig.h"
#include "game/core/AudioManager.h"
#include "game/core/Config.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/flow/FSM.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/ScreenBlood.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicDead.h"

namespace game {
namespace {

// Who dies up to `last` (and behind the row before) comes back in `to`, and hears `talk` there.
struct Respawn {
  FSMState last;
  FSMState to;  // None: where he died
  const char* talk = "";
};

const Respawn& RespawnOf(FSMState died) {
  using enum FSMState;
  static constexpr Respawn kRespawns[] = {
      {Intro, MistForestTopMaze1},
      {Dungeon1_1, None, "Dead/Kill"},
      {DungeonExplore3, Dungeon1_1, "Dead/Kill"},
      {DungeonExplore4, DungeonExplore3, "Dead/Rock"},
      {Dungeon1_4, Dungeon1_1, "Dead/Kill"},
      {Island1_1, None, "Dead/Kill"},
      {Island1_2, None, "Dead/Cliff"},
      {Island1_1_Branch, Island1_1, "Dead/Kill"},
      {Island_Sea, InnIndoor},
      {Island_Sail, Island1_1, "Dead/Kill"},
      {SeaMorning, IslandBeachNight},
      {IslandBeachNight, None},
      {IslandNight, IslandBeachNight},
      {GeneralStore, InnIndoor},
      {InnIndoor, None},
      {WeaponShopNight, InnIndoor},
      {ArenaRing, WeaponShopNight, "Dead/WeaponShopBasement"},  // at night
      {BloodMoonToWindMill1_4, BloodMoonInnIndoor, "Dead/BloodMoonInn"},
      {BloodMoonDungeon1_3_10000Ago, BloodMoonDungeon1_1_10000Ago},
      {BloodMoonDungeon1_4, BloodMoonDungeon1_1},
      {BloodMoonIsland1_2, BloodMoonIsland1_1},
      {BloodMoonVolcano2, BloodMoonVolcano},
      {AirshipStation, ToWindMill},
      {DemonRoom, JapaneseShrine, "Dead/Kill"},
      {InsideTimeMachine, MistForestTopMaze1},
      {MushroomForestCamp, MushroomForestBR, "Dead/Kill"},
      {CaveInMushroomForest, MushroomForest1_1, "Dead/Kill"},
      {ToForest3Interior2, ToForest},  // but for a stretch of the story
      {MistForestEntry, ToMistForest4, "Dead/Kill"},
      {MistForestDeadEnd2, MistForestMaze1, "Dead/Kill"},
      {MistForestTownEntry, MistForestBattleScene3},
      {MistForestBattleSceneForSpiderHeart, MistForestBottomTreeHouses, "Dead/Kill"},
      {MistForestMiddleBattle3, MistForestMiddleMaze1, "Dead/Kill"},
      {MistForestMiddleRelic, MistForestMiddleMaze4, "Dead/Kill"},
      {MistForestTopMaze1, MainMenu},
      {MistForestTopMaze2, MistForestTopMaze1},
      {MistForestDesertSandWormArea, MistForestDesertLong1},
      {MistForestDesert3Cycle, None},
      {Landing, MainMenu},
      {ToCastle2, ToCastle2},
      {SewerStarting, None},
      {Sewer1Right, Sewer1Mid},
      {Sewer2Left, Sewer2Mid},
      {SewerUnderKitchen, Sewer1Mid},
      {CastleLab2, CastleFountainRoom},
      {CastleTowerPuzzle6, CastleTowerPuzzle1},
      {DebugScene, CastleTowerPuzzle6},
  };
  return *std::find_if(std::begin(kRespawns), std::end(kRespawns), [&](auto& row) { return died <= row.last; });
}

// Three seconds of death, then the place where the story takes the player up again.
class Dead : public State {
 public:
  void Awake() override {
    AudioManager::Instance().StopAll();
    timer_ = 0, isBlackScreenOn_ = false;
    SetHud(false);
    UIProxy::Call(&UILogicCamera::SetBleedingEffect, true);
    SetLeastBlood(2);
    UIProxy::Call(&UILogicDead::SetBlackImage, false);
  }

  void Update() override {
    timer_ += engine::Time::delta;
    SetHud(false);  // the end of the talk in which somebody died has brought it back
    if (timer_ >= BLACKSCREEN && !isBlackScreenOn_) {
      isBlackScreenOn_ = true;
      UIProxy::Call(&UILogicDead::SetBlackImage, true);
      UIProxy::Call(&UILogicDead::SetBlackColorFadeOut);
    }
    if (timer_ >= DURATION) RespawnBaseOnPreState(FSM::Instance().preStateEnum);
  }

  void OnDestroy() override {
    PlayerData::Instance().SetBattle(false);
    constexpr double kUntilBlack = 0.9;  // the red paper stays until nobody sees it go
    engine::Sequence().Wait(kUntilBlack).Call([] {
      UIProxy::Call(&UILogicCamera::SetBleedingEffect, false);
      SetLeastBlood(0);
    });
  }

 private:
  static constexpr double BLACKSCREEN = 2, DURATION = 3;

  void RespawnBaseOnPreState(FSMState died) {
    SetHud(true);
    UIProxy::Call(&Glowgrading::BackFromParallel, 1);
    AudioManager::Instance().PlayOneShot(Config<AudioConfig>().universe, 1);
    auto [last, to, talk] = RespawnOf(died);
    auto& story = engine::Use<engine::StoryStore>();
    if (last == FSMState::ArenaRing && story.Bool("IsMorning")) to = FSMState::InnIndoor, talk = "";
    int traveller = story.Int("TheMainStory.TheTimeTraveler");
    if (last == FSMState::ToForest3Interior2 && traveller >= 3350 && traveller < 3500) to = FSMState::ToMistForest3;
    if (*talk) engine::Dialogue::Start(talk);
    FSM::Instance().Switch(to == FSMState::None ? died : to);
  }

  void SetHud(bool isActive) {
    UIProxy::Call(&UILogicSkillUI::SetRightUI, isActive);
    UIProxy::Call(&UILogicAura::SetLeftUIobj, isActive);
  }

  static void SetLeastBlood(float amount) {
    if (auto blood = engine::First<ScreenBlood>()) blood->minimum = amount;
  }

  double timer_ = 0;
  bool isBlackScreenOn_ = false;
};

const KnownState<Dead> known(FSMState::Dead);

}  // namespace
}  // namespace game
