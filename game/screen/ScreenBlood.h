#pragma once
#include "engine/objects/Component.h"

namespace game {

// Red paper that closes in on the picture when the player is hurt. It draws back by itself, but not below `minimum`.
class ScreenBlood : public engine::Component {
 public:
  float minimum = 0;     // 0; 0.5 while bleeding; 2 in death, when it goes on closing
  float fading = 0.35f;  // a second

  // A wound: so much is seen at once (0..1), also when nothing bled before.
  void Set(float amount);
  void Reset() { amount_ = 0; }

  void OnFrame() override;
  void OnDisabled() override;
  template <class V> static void Describe(V& v) { FIELDS(minimum, fading); }

 private:
  float amount_ = 0;
};

}  // namespace game
