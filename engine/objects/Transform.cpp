/*
 * Works out world placement only when it is asked for. The setters change local values and Moved
 * marks the tree below as stale; World then rebuilds the matrix, parents first. Rotation and Scale
 * keep nothing and climb the parents at each call.
 */
#include "engine/objects/Object.h"

namespace engine {

const Transform* Transform::Parent() const { return owner_->parent_ ? &owner_->parent_->transform : nullptr; }

// The children of a transform that is marked already are marked, too: moving it again costs nothing.
void Transform::Moved() {
  if (stale_) return;
  stale_ = true;
  ++version_;
  for (Object* child : owner_->children_) child->transform.Moved();
}

const Mat4& Transform::World() const {
  if (!stale_) return world_;
  Mat4 local = Mat4::Place(position_, rotation_, scale_);
  // This freshens the parents as well, which the early return in Moved relies on.
  world_ = Parent() ? Parent()->World() * local : local;
  stale_ = false;
  return world_;
}

void Transform::SetPosition(Vec3 p) { SetLocalPosition(Parent() ? Parent()->ToLocal(p) : p); }
Quat Transform::Rotation() const { return Parent() ? Parent()->Rotation() * rotation_ : rotation_; }
// Under a parent turned by 90 degrees, 120 about the same axis becomes a local 30.
void Transform::SetRotation(Quat q) { SetLocalRotation(Parent() ? Parent()->Rotation().Inverse() * q : q); }

Vec3 Transform::Scale() const {
  Vec3 s = Parent() ? Parent()->Scale() : Vec3{1, 1, 1};
  return {s.x * scale_.x, s.y * scale_.y, s.z * scale_.z};
}

void Transform::LookAt(Vec3 point) { SetRotation(Quat::Look(point - Position())); }

}  // namespace engine
