#pragma once
#include "engine/objects/Object.h"

namespace game {

// Something that flies at the player and grows as it comes. It needs a Collider3D, and a `Damage` that says what
// happens when it arrives.
class Projectile : public engine::Component {
 public:
  float gathers = 0;     // seconds that it stays where it is before it leaves
  float seconds = 0.6f;  // from there until it arrives, in which the player may block
  engine::Vec3 swing;    // how far its way bends out in the middle
  engine::Vec3 strays;   // and how much that differs, to either side
  float spin = 0;        // degrees a second

  // From a place of the world, now.
  void Fly(engine::Vec3 from);
  // Whoever sent it can't hold it any more: it stops and fades.
  void FadeOut();
  bool IsComing() const { return object->IsShown() && !isFading_; }
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(gathers, seconds, swing, strays, spin); }

 private:
  engine::Vec3 from_, bend_;
  float time_ = 0;
  bool isFading_ = false;
};

}  // namespace game
