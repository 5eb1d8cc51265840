#pragma once
#include "engine/animation/Animator.h"
#include "engine/graphics/LineRenderer.h"
#include "engine/objects/References.h"

namespace game {

// The casting hand. Its clips say when lightning gathers in it, leaves it, goes out, or spreads into a shield.
class PlayerCasting : public engine::Component {
 public:
  void StartCasting();
  void ReleaseLightingStrike();
  void StopCasting();       // the hand is free again
  void StopCastingSound();  // nothing was thrown
  void ShowLightingBlock() { SetShield(true); }
  void HideLightingBlock() { SetShield(false); }

  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(rootAnimator, lightningShield, thrown, palm);
    OPERATIONS(StartCasting, ReleaseLightingStrike, StopCasting, StopCastingSound);
    OPERATIONS(ShowLightingBlock, HideLightingBlock);
  }

 private:
  void SetShield(bool isOn);

  engine::Ref<engine::Animator> rootAnimator;
  engine::Ref<engine::Object> lightningShield, palm;
  engine::Ref<engine::LineRenderer> thrown;  // from the palm to what was struck
  engine::Vec3 struck_;
  float light_ = 0;  // seconds for which that is still seen
};

}  // namespace game
