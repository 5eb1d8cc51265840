#pragma once
#include "engine/objects/Object.h"

namespace game {

// Rocks its object to and fro: a feather that writes, a lamp in a draught.
class Swaying : public engine::Component {
 public:
  float degrees = 9, period = 0.9f;  // to each side, and seconds for both
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(degrees, period); }
};

}  // namespace game
