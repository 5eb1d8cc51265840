#include "engine/core/Signals.h"
#include "engine/physics/Body2D.h"
#include "engine/tweens/LookTweens.h"
#include "game/characters/UILogicCompanion.h"
#include "game/combat/BattleManager.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/screen/Glowgrading.h"

using namespace engine;

namespace game {
namespace {

// What the ninja shows of himself, and what he drops.
class UILogicIsland1_1_Branch : public UILogicBase {
 public:
  Ref<Object> NinjaMask, ninjaShadow, hoe;

  void SetNinjaMask(bool isOn) {
    NinjaMask->SetActive(isOn);
    ninjaShadow->SetActive(false);
  }

  // It appears where he was, and falls as it fades.
  void DropHoe() {
    Ref<SpriteRenderer> sprite = hoe->Get<SpriteRenderer>();
    sprite->color.a = 0;
    hoe->SetActive(true);
    Fade(sprite, 1, 0.1).OnEnd([this, sprite] {
      hoe->Get<Body2D>()->type = BodyType::Dynamic;
      Fade(sprite, 0, 1).Link(object);
    }).Link(object);
  }

  template <class V> static void Describe(V& v) { FIELDS(NinjaMask, ninjaShadow, hoe); }
};

// The waterfall beside the beach.
class Island1_1_Branch : public State {
 public:
  void Awake() override {
    Offer("Island1_1_Branch_ShowMask", this, &Island1_1_Branch::ShowMask);
    Hear(this, &Island1_1_Branch::Done);
  }

  // Whoever leaves before the fight with them leaves them behind.
  void OnDestroy() override {
    constexpr int kDefeatNinja = 10;
    if (Story().Int("TheMainStory.LeaveTheIsland") != kDefeatNinja) return;
    for (Companion companion : {Companion::Vasco, Companion::Meelia})
      UIProxy::Call(&UILogicCompanion::RemoveCompanion, companion);
  }

 private:
  void ShowMask(bool isActive) {
    UIProxy::Call(&UILogicIsland1_1_Branch::SetNinjaMask, isActive);
    if (!isActive) return UIProxy::Call(&Glowgrading::SetLutOff, 1);
    UIProxy::Call(&Glowgrading::SetLutTexture, Glowgrading::LutTextureType::ninjaSpell);
    UIProxy::Call(&Glowgrading::SetLutOn, 0, 1, 1);
  }
  void Done(const BattleManager::BossBattleEnd&) { UIProxy::Call(&UILogicIsland1_1_Branch::DropHoe); }
};

const KnownState<Island1_1_Branch> known(FSMState::Island1_1_Branch);
const Known<UILogicIsland1_1_Branch> knownPanel("UILogicIsland1_1_Branch");

}  // namespace
}  // namespace game
