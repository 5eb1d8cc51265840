#pragma once
#include "engine/objects/Component.h"

namespace game {

// How a thing takes being cut: which of its pieces fall, and whether they can be cut again.
class SlicedObjectSettings : public engine::Component {
 public:
  static constexpr float kDropValue = 0.4f;
  float dropValue = kDropValue;  // a piece falls if it is at most this share of the whole
  bool sliceable = true;         // false: slashes never cut the pieces again
  bool isDrop = false;           // this piece fell

  void ResetForPooling() {
    dropValue = kDropValue;
    sliceable = true;
    isDrop = false;
  }
  void ResetDropValue() { dropValue = kDropValue; }

  template <class V> static void Describe(V& v) { FIELDS(dropValue, sliceable); }
};

// Marks a piece and remembers what it was part of.
class SlicedSprite : public engine::Component {
 public:
  float rootArea = 0;              // of the uncut sprite
  int CutsSinceParentObject = 0;   // from the uncut sprite to this piece
  int ExplosionsSinceParentObject = 0;

  template <class V> static void Describe(V&) {}
};

}  // namespace game
