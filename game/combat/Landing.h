#pragma once
#include "engine/physics/Physics2D.h"

namespace game {

// On pieces that fall after a cut: when one lands it makes the sound and dust of its layer. In a scene without ground
// it lands just below the picture.
class Landing : public engine::Component, public engine::ContactHandler2D {
 public:
  void OnEnabled() override { isFalling_ = isDown_ = false; }
  void OnFrame() override;
  void OnCollisionBegin2D(const engine::Contact2D& contact) override;

  template <class V> static void Describe(V&) {}

 private:
  void Land(engine::Vec2 at);
  bool isFalling_ = false;  // from the frame after the cut; what was cut below the picture falls unheard
  bool isDown_ = false;
};

}  // namespace game
