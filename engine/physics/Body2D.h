#pragma once
#include "engine/objects/Object.h"

namespace engine {

// Static things never move, kinematic ones go where they are put or where their velocity takes them, dynamic ones fall.
enum class BodyType { Static, Kinematic, Dynamic };
inline std::span<const EnumName> Names(BodyType) {
  static const EnumName names[] = {{"static", 0}, {"kinematic", 1}, {"dynamic", 2}};
  return names;
}

// Makes an object, with the colliders on it and below it, one solid thing. Triggers and the blade notice only what
// belongs to a body.
class Body2D : public Component {
 public:
  BodyType type = BodyType::Kinematic;
  float mass = 1, drag = 0, angularDrag = 0.05f, gravityScale = 1;
  bool freezeX = false, freezeY = false, freezeRotation = false;
  Vec2 velocity;              // units a second
  float angularVelocity = 0;  // degrees a second, counter-clockwise

  // A push that lasts for one step; at a point of the world it also turns the body. Call it each step to keep pushing.
  void AddForce(Vec2 force) { force_ += force; }
  void AddForce(Vec2 force, Vec2 point);
  void AddTorque(float torque) { torque_ += torque; }

  // The middle of its collider, which tells where a piece of something lies: its object's place is where the whole
  // one had it.
  Vec2 Middle() const;

  // Takes over how another one moves and falls, but neither its mass nor its forces.
  void CopyMotion(const Body2D& other);

  void OnEnabled() override;
  void OnDisabled() override;

  template <class V> static void Describe(V& v) {
    FIELDS(type, mass, drag, angularDrag, gravityScale, freezeX, freezeY, freezeRotation, velocity, angularVelocity);
  }

 private:
  friend class Dynamics;
  Vec2 force_;
  float torque_ = 0;
};

}  // namespace engine
