#include "engine/animation/Animator.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/core/State.h"
#include "game/places/BeginFight.h"
#include "game/places/Fading.h"
#include "game/places/Visit.h"
#include "game/screen/Weather.h"

using namespace engine;

namespace game {
namespace {

// The knight's room in the tower. He takes his time to wake up, but only once: whoever comes back after a death finds
// him on his feet.
class CastleTowerKnightBossBG : public State {
 public:
  void LoadOthers() override {
    if (Stage() < kKilled) LoadPrefabManager::Instance().LoadBoss(BossType::Knight);
  }

  void OfferFunctions() override {
    Offer("ShowKnightBoss", this, &CastleTowerKnightBossBG::ShowKnightBoss);
  }

  void Awake() override {
    Hear(this, &CastleTowerKnightBossBG::Done);
  }

  void Start() override {
    if (Stage() >= kKilled) return;
    if (Stage() >= kShown) return ShowKnightBoss(false);
    Dialogue::Start("TheTimeTraveler/Night4/CastleTower/CastleTowerKnightBossBG/Start");
    Story().Set(kStage, kShown);
  }

 private:
  static constexpr const char* kStage = "TheMainStory.TheTimeTraveler";
  static constexpr int kShown = 2450, kKilled = 2500;
  static constexpr double kFades = 1.6;  // his shadow, with what lies there
  static constexpr double kReads = 3;    // before the way on lies over his last word

  static int Stage() { return Story().Int(kStage); }

  void ShowKnightBoss(bool showAnimation) {
    if (auto knight = LoadPrefabManager::Instance().GetBoss(BossType::Knight))
      knight->Get<Animator>(Where::Below)->SetBool("IsAwake", !showAnimation);
    if (auto storm = First<Thunderstorm>()) storm->Strike();
    BeginFight(BossType::Knight, !showAnimation);
  }

  bool Done(const BattleManager::BossBattleEnd&) {
    Story().Set(kStage, std::max(Stage(), kKilled));
    EndFight();
    Vanish(Part("KnightShadow"), kFades);
    After(kReads, [] { First<Visit>()->GoOn(); });
    return true;
  }
};

const KnownState<CastleTowerKnightBossBG> known(FSMState::CastleTowerKnightBossBG);

}  // namespace
}  // namespace game
