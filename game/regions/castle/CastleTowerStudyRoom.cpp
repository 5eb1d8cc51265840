#include "engine/tweens/Sequence.h"
#include "game/core/State.h"
#include "game/screen/BlackHole.h"

using namespace engine;

namespace game {
namespace {

// Behind the gate there is another world, and it is heavy: light bends round the keyhole until there is too much.
class CastleTowerStudyRoom : public State {
 public:
  void OfferFunctions() override { Offer("BendTheAir", this, &CastleTowerStudyRoom::BendTheAir); }
  void OnDestroy() override {
    if (!lens_) return;
    lens_->radius = 0;
    lens_->isBlack = true;
    lens_->SetEnabled(false);
  }

 private:
  void BendTheAir() {
    constexpr double kBegins = 2, kGrows = 15.6, kDrowns = 2.4;
    constexpr float kMost = 0.03f;
    auto bend = [this](float radius) { lens_->radius = radius; };
    lens_ = First<BlackHole>();
    lens_->BHTrans = Part("aurora");
    lens_->radius = 0;
    lens_->isBlack = false;
    lens_->SetEnabled(true);
    Plan().Wait(kBegins).Append(Value(0, kMost, kGrows, bend)).Append(Value(kMost, 0, kDrowns, bend).Ease(InCubic));
  }

  Ref<BlackHole> lens_;
};

const KnownState<CastleTowerStudyRoom> known(FSMState::CastleTowerStudyRoom);

}  // namespace
}  // namespace game
