#include "engine/animation/Animator.h"
#include "engine/core/Signals.h"
#include "engine/tweens/Sequence.h"
#include "game/bosses/BossHealthController.h"
#include "game/bosses/SpiderQueen.h"
#include "game/combat/BattleManager.h"
#include "game/core/PlayerData.h"
#include "game/core/UILogicBase.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {
namespace {

// The spider queen in her mirror, where she is met for the first time. She steps out of it, is called away in the middle
// of the fight, and two of her children stay.
class UILogicMistForestMiddleBattle5_2 : public UILogicBase {
 public:
  void SpiderInSceneJump() {
    PlayerData::Instance().isOnBusy = true;
    object->Get<Animator>()->SetTrigger("Jump");
  }

  // That jump calls this once she is out of the mirror. Clips that begin now only move her in the next frame: she would
  // stand there for one.
  void StartBattle() {
    PlayerData::Instance().isOnBusy = false;
    PlayerData::Instance().SetBattle(true);
    Sequence().Call([this] {
      object->SetActive(false);
      spiderQueenGO->SetActive(true);
    }).Link(object);
  }

  // After the fight nothing is left of her, her music neither.
  void PutQueenAway() { Destroy(spiderQueenGO); }

  template <class V> static void Describe(V& v) {
    FIELDS(spiderQueenGO);
    OPERATIONS(SpiderInSceneJump, StartBattle, PutQueenAway);
  }

 protected:
  void AwakeInit() override {
    spiderQueen = spiderQueenGO->Get<SpiderQueen>(Where::Below);
    spiderManager = spiderQueenGO->Get<SpiderManager>(Where::Below);
    spiderQueen->TurnOffCallSpider();
    spiderQueen->onHalfHP.Subscribe(this, &UILogicMistForestMiddleBattle5_2::HalfHP);
    spiderManager->OnAllDead.Subscribe(this, &UILogicMistForestMiddleBattle5_2::Done);
  }

 private:
  void HalfHP() {
    constexpr double kAlone = 2;
    spiderQueen->RunAway();
    Sequence().Wait(kAlone).Call([this] { ShowSpiderMinions(); }).Link(object);
  }
  void ShowSpiderMinions() {
    isLastWave = true;
    spiderManager->ShowSpiders();
    UIProxy::Call(&BossHealthController::CleanBossUI);
  }
  void Done() {
    if (std::exchange(isLastWave, false)) Broadcast(BattleManager::BossBattleEnd{});
  }

  Ref<Object> spiderQueenGO;  // the one who fights, off at first
  Ref<SpiderQueen> spiderQueen;
  Ref<SpiderManager> spiderManager;
  bool isLastWave = false;  // children whom she calls by herself don't end it
};

const Known<UILogicMistForestMiddleBattle5_2> known("UILogicMistForestMiddleBattle5_2");

}  // namespace
}  // namespace game
