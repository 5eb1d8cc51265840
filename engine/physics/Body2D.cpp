/*
 * Signs a body on and off with Physics2D, and gathers the pushes that add up in `force_` and
 * `torque_`.
 */
#include "engine/physics/Body2D.h"

#include "engine/core/Services.h"
#include "engine/physics/Physics2D.h"

namespace engine {

static const Known<Body2D> known("Body2D");

void Body2D::OnEnabled() { Use<Physics2D>().Add(*this); }
void Body2D::OnDisabled() { Use<Physics2D>().Remove(*this); }

void Body2D::AddForce(Vec2 force, Vec2 point) {
  force_ += force;
  // With the middle at {0, 0}, a force of {0, 2} at {3, 0} adds 3 * 2 = 6 of torque.
  torque_ += Cross(point - Middle(), force);
}

Vec2 Body2D::Middle() const {
  // Without a collider, or with an empty outline, the object's own position has to do.
  Ref<Collider2D> collider = object->Get<Collider2D>();
  return collider && !collider->WorldPaths().empty() ? collider->WorldBounds().Centre()
                                                     : Vec2(object->transform.Position());
}

void Body2D::CopyMotion(const Body2D& o) {
  type = o.type, drag = o.drag, angularDrag = o.angularDrag, gravityScale = o.gravityScale;
  freezeX = o.freezeX, freezeY = o.freezeY, freezeRotation = o.freezeRotation;
  velocity = o.velocity, angularVelocity = o.angularVelocity;
}

}  // namespace engine
