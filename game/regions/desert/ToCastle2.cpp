#include "game/combat/BattleManager.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/places/BeginFight.h"
#include "game/places/Visit.h"
#include "game/regions/desert/UILogicToCastle2.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

// The ride through the night: a passenger who knows the player, a dream, and then the one who draws the coach.
class ToCastle2 : public State {
 public:
  using Panel = UILogicToCastle2;

  void Awake() override {
    Hear(this, &ToCastle2::Done);
  }

  void Start() override {
    int stage = Story().Int(kStage);
    if (stage >= kKilledCentaur) return ShowTheRoad();
    UIProxy::Call(&Panel::SetHorseGallopingSound, true);
    if (stage <= kLeftCastle1) Dialogue::Start("TheTimeTraveler/Day4/ToCastle/ToCastle2/Start");
    else if (stage < kBackFromDream) After(0, [] { FSM::Instance().Switch(FSMState::Home); });  // he still sleeps
    else WakeUp();
  }

 private:
  static constexpr const char* kStage = "TheMainStory.TheTimeTraveler";
  static constexpr int kLeftCastle1 = 1200, kBackFromDream = 1350, kKilledCentaur = 1450;

  // Whoever has lost the fight that follows opens his eyes at once.
  void WakeUp() {
    constexpr float kFromSleep = 5, kFromDeath = 1.5f;
    float opens = Story().Bool("TheMainStory.TheTimeTraveler.FellOutOfTheCoach") ? kFromDeath : kFromSleep;
    UIProxy::Call(&Glowgrading::SetVignette, 1, 0, opens, true);
    PlayerData::Instance().isOnBusy = true;
    After(opens, [] {
      Dialogue::Start("TheTimeTraveler/Day4/ToCastle/ToCastle2/BackFromDream");
      PlayerData::Instance().isOnBusy = false;
    });
  }

  static void ShowTheRoad() {
    UIProxy::Call(&Panel::StopMovingBGImmediately);
    UIProxy::Call(&Panel::RemoveHorseCartAndDialogue);
    UIProxy::Call(&UILogicCamera::StopShakingForever);
  }

  // The wood comes to a stand, and only then the one who ran through it.
  bool Done(const BattleManager::BossBattleEnd&) {
    constexpr double kStands = 3, kSpeaks = 4;
    Story().Set(kStage, std::max(Story().Int(kStage), kKilledCentaur));
    UIProxy::Call(&Panel::StopMovingBG, 3);
    UIProxy::Call(&UILogicCamera::shakingForever, 0.008f, 0.01f);
    PlayerData::Instance().SetBattle(false);
    PlayerData::Instance().isOnBusy = true;
    Plan().CallAt(kStands, [] { UIProxy::Call(&UILogicCamera::StopShakingForever); }).CallAt(kSpeaks, [] {
      PlayerData::Instance().isOnBusy = false;
      First<Visit>()->GoOn();
      Dialogue::Start("TheTimeTraveler/Day4/ToCastle/ToCastle2/KillCentaur");
    });
    return true;
  }
};

const KnownState<ToCastle2> known(FSMState::ToCastle2);

}  // namespace
}  // namespace game
