#pragma once
#include "engine/canvas/Image.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/Tween.h"

namespace game {

// How heavy the auras weigh. When it is too much they all go out, and stay out while the needle spins.
class PressureMeter : public engine::Component {
 public:
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(pointer, pressureMeter, finalColor, smoke); }

 private:
  void Weigh(float delta);
  void Overheat();

  engine::Ref<engine::Object> pointer;
  engine::Ref<engine::Image> pressureMeter;
  engine::Color finalColor{1, 0.35f, 0.25f, 1};  // at full pressure
  engine::Ref<engine::ParticleSystem> smoke;
  engine::Tween spinning_;
};

}  // namespace game
