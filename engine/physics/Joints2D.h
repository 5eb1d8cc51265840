#pragma once
#include "engine/objects/References.h"
#include "engine/physics/Body2D.h"

namespace engine {

// Pins a falling body to the wall, or to another body, so that it swings round a point. With torque its motor turns it.
class Hinge2D : public Component {
 public:
  Vec2 anchor;           // in the object's own space
  Ref<Body2D> to;        // empty: the wall
  float motorSpeed = 0;  // degrees a second, counter-clockwise; may change at any time
  float motorTorque = 0;

  template <class V> static void Describe(V& v) { FIELDS(anchor, to, motorSpeed, motorTorque); }
};

// A wind: pushes all falling bodies whose middle lies in the collider of its object.
class AreaForce2D : public Component {
 public:
  float force = 1, angle = 0;  // degrees from the right, counter-clockwise
  float outward = 0;           // away from the middle of the object
  void OnFixedStep() override;

  template <class V> static void Describe(V& v) { FIELDS(force, angle, outward); }
};

}  // namespace engine
