#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/State.h"
#include "game/screen/BlackHole.h"

using namespace engine;

namespace game {
namespace {

// Behind the gate there is another world, and it is heavy: light bends round the keyhole.
class CastleTowerStudyRoom : public State {
 public:
  void Awake() override { Offer("BendTheAir", this, &CastleTowerStudyRoom::BendTheAir); }
  void OnDestroy() override {
    if (!lens_) return;
    lens_->radius = 0;
    lens_->SetEnabled(false);
  }

 private:
  void BendTheAir() {
    constexpr double kBegins = 2, kGrows = 21;
    constexpr float kMost = 0.03f;
    lens_ = First<BlackHole>();
    lens_->BHTrans = Resolve("aurora", nullptr);
    lens_->radius = 0;
    lens_->SetEnabled(true);
    Plan().Wait(kBegins).Append(Value(0, kMost, kGrows, [this](float radius) { lens_->radius = radius; }));
  }

  Ref<BlackHole> lens_;
};

const KnownState<CastleTowerStudyRoom> known(FSMState::CastleTowerStudyRoom);

}  // namespace
}  // namespace game
