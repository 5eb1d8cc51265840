#pragma once
#include "engine/core/Math.h"
#include "engine/core/Ref.h"

namespace engine {

class Object;

// Where an object stands: place, rotation and size, its own (local, within its parent) and in the world.
class Transform : public Referable {
 public:
  Vec3 LocalPosition() const { return position_; }
  void SetLocalPosition(Vec3 p) {
    position_ = p;
    Moved();
  }
  Quat LocalRotation() const { return rotation_; }
  void SetLocalRotation(Quat q) {
    rotation_ = q;
    Moved();
  }
  Vec3 LocalScale() const { return scale_; }
  void SetLocalScale(Vec3 s) {
    scale_ = s;
    Moved();
  }
  // Degrees, read back in [0, 360).
  Vec3 LocalEuler() const { return rotation_.Euler(); }
  void SetLocalEuler(Vec3 degrees) { SetLocalRotation(Quat::FromEuler(degrees)); }

  Vec3 Position() const { return World().Point({}); }
  void SetPosition(Vec3 p);
  Quat Rotation() const;
  void SetRotation(Quat q);
  Vec3 Euler() const { return Rotation().Euler(); }
  void SetEuler(Vec3 degrees) { SetRotation(Quat::FromEuler(degrees)); }
  Vec3 Scale() const;  // the world's, as far as one can speak of it under turned parents

  // Turns the z axis towards a point.
  void LookAt(Vec3 point);
  const Mat4& World() const;
  Vec3 ToWorld(Vec3 local) const { return World().Point(local); }
  Vec3 ToLocal(Vec3 world) const { return World().Inverse().Point(world); }
  // Grows by one whenever this or a parent moves, so that others can keep what they worked out.
  int Version() const { return version_; }

  Object& owner() const { return *owner_; }

 private:
  friend class Object;
  friend class World;
  void Moved();
  const Transform* Parent() const;

  Object* owner_ = nullptr;
  Vec3 position_, scale_{1, 1, 1};
  Quat rotation_;
  mutable Mat4 world_;
  mutable bool stale_ = true;
  int version_ = 0;
};

}  // namespace engine
