#include "engine/animation/Animator.h"
#include "engine/core/Signals.h"
#include "game/bosses/BossHealthController.h"
#include "game/bosses/SpiderQueen.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UILogicBase.h"
#include "game/core/UIProxy.h"
#include "game/places/BeginFight.h"
#include "game/places/Visit.h"

using namespace engine;

namespace game {
namespace {

// The spider queen at her dressing table. She is called away in the middle of the fight, and two of her children stay.
class UILogicMistForestMiddleBattle5_2 : public UILogicBase {
 public:
  struct DoneBattle { bool isBattleDone = false; };

  void SetSpiderInScene(bool isActive) { spiderQueenInScene->SetActive(isActive); }
  void SpiderInSceneJump() { spiderQueenInScene->Get<Animator>()->SetTrigger("Jump"); }
  void ShowSpiderQueen();
  // After the fight nothing is left of her, her music neither.
  void PutQueenAway() { Destroy(spiderQueenGO); }

  template <class V> static void Describe(V& v) { FIELDS(spiderQueenGO, spiderQueenInScene); }

 protected:
  void AwakeInit() override;

 private:
  void HalfHP();
  void ShowSpiderMinions();
  void Done();

  Ref<Object> spiderQueenGO;       // the one who fights, off at first
  Ref<Object> spiderQueenInScene;  // the one in the mirror
  Ref<SpiderQueen> spiderQueen;
  Ref<SpiderManager> spiderManager;
  bool isLastWave = false;         // children whom she calls by herself don't end it
};

const Known<UILogicMistForestMiddleBattle5_2> knownPanel("UILogicMistForestMiddleBattle5_2");

void UILogicMistForestMiddleBattle5_2::AwakeInit() {
  spiderQueen = spiderQueenGO->Get<SpiderQueen>(Where::Below);
  spiderManager = spiderQueenGO->Get<SpiderManager>(Where::Below);
  spiderQueen->TurnOffCallSpider();
  spiderQueen->onHalfHP.Subscribe(this, &UILogicMistForestMiddleBattle5_2::HalfHP);
  spiderManager->OnAllDead.Subscribe(this, &UILogicMistForestMiddleBattle5_2::Done);
}

// A clip asks for her, and clips that begin now only move her in the next frame: she would stand there for one.
void UILogicMistForestMiddleBattle5_2::ShowSpiderQueen() {
  Sequence().Call([this] {
    SetSpiderInScene(false);
    spiderQueenGO->SetActive(true);
  }).Link(object);
}

void UILogicMistForestMiddleBattle5_2::HalfHP() {
  constexpr double kAlone = 2;
  spiderQueen->RunAway();
  Sequence().Wait(kAlone).Call([this] { ShowSpiderMinions(); }).Link(object);
}

void UILogicMistForestMiddleBattle5_2::ShowSpiderMinions() {
  isLastWave = true;
  spiderManager->ShowSpiders();
  UIProxy::Call(&BossHealthController::CleanBossUI);
}

void UILogicMistForestMiddleBattle5_2::Done() {
  if (std::exchange(isLastWave, false)) Broadcast(DoneBattle{true});
}

// Her reflection. Its jump calls this once she is out of the mirror.
class SpiderQueenInMistForestMiddleBattle5_2 : public Component {
 public:
  void StartBattle() {
    PlayerData::Instance().isOnBusy = false;
    PlayerData::Instance().SetBattle(true);
    UIProxy::Call(&UILogicMistForestMiddleBattle5_2::ShowSpiderQueen);
  }
  template <class V> static void Describe(V& v) { OPERATIONS(StartBattle); }
};

const Known<SpiderQueenInMistForestMiddleBattle5_2> knownFigure("SpiderQueenInMistForestMiddleBattle5_2");

// Where she is met for the first time.
class MistForestMiddleBattle5_2 : public State {
 public:
  using Panel = UILogicMistForestMiddleBattle5_2;

  void Awake() override {
    Offer("SpiderInSceneJump", [] {
      PlayerData::Instance().isOnBusy = true;
      UIProxy::Call(&Panel::SpiderInSceneJump);
    });
    Hear(this, &MistForestMiddleBattle5_2::Done);
  }

  void Start() override { UIProxy::Call(&Panel::SetSpiderInScene, Story().Int(kStage) < kMetTheQueen); }

 private:
  static constexpr const char* kStage = "TheMainStory.VedOvidIrezav";
  static constexpr int kMetTheQueen = 1900;

  bool Done(const Panel::DoneBattle&) {
    Story().Set(kStage, std::max(Story().Int(kStage), kMetTheQueen));
    PlayerData::Instance().SetBattle(false);
    PlayerData::Instance().isOnBusy = true;
    After(2, [] {
      UIProxy::Call(&Panel::PutQueenAway);
      EndFight();
      PlayerData::Instance().isOnBusy = false;
      First<Visit>()->GoOn();
      Dialogue::Start("VedOvidIrezav/Day4/MistForestMiddle/MistForestMiddleMaze5_2/AfterBattle");
    });
    return true;
  }
};

const KnownState<MistForestMiddleBattle5_2> known(FSMState::MistForestMiddleBattle5_2);

}  // namespace
}  // namespace game
