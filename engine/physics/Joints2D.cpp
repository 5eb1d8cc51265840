#include "engine/physics/Joints2D.h"

#include "engine/core/Services.h"
#include "engine/physics/Physics2D.h"

namespace engine {

static const Known<Hinge2D> hinge("Hinge2D");
static const Known<AreaForce2D> area("AreaForce2D");

void AreaForce2D::OnFixedStep() {
  Ref<Collider2D> collider = object->Get<Collider2D>();
  if (!collider) return;
  Vec2 push = Vec2{std::cos(angle * kDegrees), std::sin(angle * kDegrees)} * force;
  for (Body2D* body : Use<Physics2D>().Bodies())
    if (body->type == BodyType::Dynamic && collider->Contains(body->object->transform.Position())) body->AddForce(push);
}

}  // namespace engine
