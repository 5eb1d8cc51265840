#pragma once
#include "engine/graphics/Camera.h"
#include "engine/objects/References.h"

namespace game {

// The hole in the sky, on a camera: light bends round whatever stands at `BHTrans`. It is seen while this is on and
// `radius` is above 0; the nearer the hole, the larger. Where light comes through it isn't black.
class BlackHole : public engine::Component {
 public:
  float radius = 0;
  bool isBlack = true;
  engine::Ref<engine::Object> BHTrans;

  void OnCreated() override;
  void OnDisabled() override;

  template <class V> static void Describe(V& v) { FIELDS(radius, isBlack, BHTrans); }

 private:
  void Bend();
  engine::Ref<engine::Camera> myCamera;
};

}  // namespace game
