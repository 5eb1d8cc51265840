#pragma once
#include "engine/physics/Physics2D.h"

namespace game {

// On what falls after a cut: it comes down with a sound and dust, as its layer wants them. Where a scene has no ground,
// that is just below the picture.
class Landing : public engine::Component, public engine::ContactHandler2D {
 public:
  void OnEnabled() override { isDown_ = false; }
  void OnFrame() override;
  void OnCollisionBegin2D(const engine::Contact2D& contact) override;

  template <class V> static void Describe(V&) {}

 private:
  void Land(engine::Vec2 at);
  bool isDown_ = false;
};

}  // namespace game
