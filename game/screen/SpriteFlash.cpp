#include <cmath>

#include "engine/core/Time.h"
#include "engine/graphics/SpriteRenderer.h"

using namespace engine;

namespace game {
namespace {

constexpr float kDark = -0.1f, kLight = 0.3f, kSeconds = 0.3f;  // from one to the other

// A sprite that blinks for as long as somebody shall notice it.
class SpriteFlash : public Component {
 public:
  void StartFlash() {
    if (std::exchange(isFlash_, true)) return;
    flashMat_ = FindMaterial("HSVFlash")->Copy();
    startedAt_ = Time::now;
  }
  void StopFlash() {
    isFlash_ = false;
    if (flashMat_) flashMat_->SetVector("_HSVAAdjust", {0, 0, 0, 0});
  }

  void OnDisabled() override { StopFlash(); }
  void OnFrame() override {
    if (!isFlash_) return;
    float share = 0.5f - 0.5f * std::cos(float(Time::now - startedAt_) * kPi / kSeconds);
    flashMat_->SetVector("_HSVAAdjust", {0, 0, Lerp(kDark, kLight, share), 0});
    object->Get<SpriteRenderer>()->material = flashMat_;  // whoever has changed it meanwhile gives way
  }
  template <class V> static void Describe(V& v) { OPERATIONS(StartFlash, StopFlash); }

 private:
  MaterialRef flashMat_;
  bool isFlash_ = false;
  double startedAt_ = 0;
};

const Known<SpriteFlash> known("SpriteFlash");

}  // namespace
}  // namespace game
