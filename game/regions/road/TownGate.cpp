#include <algorithm>

#include "engine/dialogue/StoryStore.h"
#include "engine/objects/Calls.h"
#include "engine/objects/World.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

// Before a gate of the town. It stands open for whoever comes from there and shuts behind him when he walks on; for
// whoever comes home it opens by itself, and stays open as long as he is there. The chain is heard whenever it moves.
class TownGate : public State {
 public:
  void OfferFunctions() override {
    Offer("MoveToCity", this, &TownGate::MoveToCity);
    Offer("OpenGate", this, &TownGate::OpenGate);
    Offer("ShutGate", this, &TownGate::ShutGate);
  }

  void Awake() override {
    gate_ = Find("gate");
    FSMState before = FSM::Instance().preStateEnum;
    isOpen_ = before == FSMState::CityMorning || before == FSMState::CityNight;
    if (!gate_) return;
    shut_ = gate_->transform.LocalPosition();
    circle_ = gate_->Child("Chalk");
    if (circle_) onTheRoad_ = circle_->transform.LocalPosition();
    if (!isOpen_) return;
    gate_->transform.SetLocalPosition(shut_ + kRaised);
    if (circle_) circle_->transform.SetLocalPosition(onTheRoad_ - kRaised);
  }

 protected:
  virtual FSMState Town() const { return Story().Bool("IsMorning") ? FSMState::CityMorning : FSMState::CityNight; }

 private:
  static constexpr Vec3 kRaised{0, 1.1f, 0};  // no higher than the wall hides
  static constexpr double kSlides = 2;  // seconds

  void MoveToCity() {
    Play("stepGrass");
    OpenGate();
    UIProxy::Call(&UILogicCamera::ZoomRight);
    FSM::Instance().Switch(Town());
  }
  void OpenGate() {
    if (!std::exchange(isOpen_, true)) Slide(shut_ + kRaised);
  }
  void ShutGate() {
    if (std::exchange(isOpen_, false)) Slide(shut_);
  }
  void Slide(Vec3 to) {
    if (!gate_) return;
    Play("gateWithChain");
    MoveLocal(&gate_->transform, to, kSlides);
    if (circle_) MoveLocal(&circle_->transform, onTheRoad_ + shut_ - to, kSlides);
  }

  Ref<Object> gate_, circle_;  // the circle of chalk is a part of the gate, but stays on the road when that slides
  Vec3 shut_, onTheRoad_;      // where both are while the gate is shut
  bool isOpen_ = false;
};

// On the way to the windmill.
class ToWindMill : public TownGate {
 public:
  void OfferFunctions() override {
    TownGate::OfferFunctions();
    Offer("ReduceHP", this, &ToWindMill::ReduceHP);
  }

  // On the third day Joe waits in the cart, and hay tickles.
  void Start() override {
    constexpr double kTickles = 7;  // seconds
    int mission = Story().Int("SideQuests.JoeMission");
    Ref<Object> cart = Find("cart");
    bool isToday = Story().Bool("IsMorning") && Story().Int("Day") == 3;
    if (!cart || !isToday || mission < 2 || mission >= 50) return;
    Plan().Wait(kTickles).Call([cart] {
      RunOperation(*cart, "ShakingObjOnClick", "ShakingObj");
      Play("poof");
    }).Loops(-1);
  }

 private:
  // What the caterpillar spits hurts, but nobody dies of it.
  void ReduceHP() {
    float& health = PlayerData::Instance().currentHP;
    health = std::max(1.f, health - 50);
  }
};

// On the way to the mist forest. Who comes home from the castle on the fifth day is awaited on the plaza.
class ToForest : public TownGate {
  FSMState Town() const override {
    bool isAwaited = Story().Bool("IsMorning") && Story().Int("TheMainStory.TheTimeTraveler") == 3500;
    return isAwaited ? FSMState::PlazaMorning : TownGate::Town();
  }
};

const KnownState<ToWindMill> windmill(FSMState::ToWindMill);
const KnownState<ToForest> forest(FSMState::ToForest);

}  // namespace
}  // namespace game
