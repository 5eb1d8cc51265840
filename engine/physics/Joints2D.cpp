/*
 * Lets an area push, in each fixed step, the dynamic bodies whose middle it contains.
 */
#include "engine/physics/Joints2D.h"

#include "engine/core/Services.h"
#include "engine/physics/Physics2D.h"

namespace engine {

static const Known<Hinge2D> hinge("Hinge2D");
static const Known<AreaForce2D> area("AreaForce2D");

void AreaForce2D::OnFixedStep() {
  Ref<Collider2D> collider = object->Get<Collider2D>();
  if (!collider) return;
  // The same for all bodies: angle 90 and force 2 push straight up with 2. Only the outward share
  // depends on where the body is.
  Vec2 push = Vec2{std::cos(angle * kDegrees), std::sin(angle * kDegrees)} * force;
  Vec2 middle = object->transform.Position();
  for (Body2D* body : Use<Physics2D>().Bodies()) {
    Vec2 at = body->Middle();
    if (body->type == BodyType::Dynamic && collider->Contains(at))
      body->AddForce(push + Normalise(at - middle) * outward);
  }
}

}  // namespace engine
