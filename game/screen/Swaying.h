#pragma once
#include "engine/objects/Object.h"

namespace game {

// The game's time stands for so many seconds, and with it all that sways or drifts.
void HoldStill(double seconds);

// Rocks its object to and fro: a feather that writes, a lamp in a draught.
class Swaying : public engine::Component {
 public:
  float degrees = 9, period = 0.9f;  // to each side, and seconds for both
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(degrees, period); }
};

// Goes a little way to and fro about its place: waves, clouds, a boat at anchor.
class Drifting : public engine::Component {
 public:
  engine::Vec3 by{0.2f, 0, 0};   // to each side
  float period = 8, lag = 0;     // seconds for both, and how late it sets out
  void OnCreated() override { place_ = object->transform.LocalPosition(); }
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(by, period, lag); }

 private:
  engine::Vec3 place_;
};

}  // namespace game
