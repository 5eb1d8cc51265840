#include "engine/physics/Body2D.h"
#include "engine/tweens/TransformTweens.h"
#include "game/screen/Ropes.h"

using namespace engine;

namespace game {
namespace {

// A ghost that floats down a little and up again, for ever.
class MistForestGhostMove : public Component {
 public:
  void OnStart() override {
    float low = object->transform.LocalPosition().y - 0.5f;
    Move(&object->transform, Axis::Y, low, 3).Ease(Linear).Loops(-1, Loop::BackAndForth).Link(object);
  }
  template <class V> static void Describe(V&) {}
};

// A hanging rope that is touched where it is seen. A tap pushes its free end.
class MistForestRope : public Component {
 public:
  Vec3 touchStrength;
  void AddForceToEndPoint() { endPointRb->AddForce(touchStrength); }
  void OnStart() override { collider->SetEnabled(true); }
  void OnFrame() override { lineCollision->UpdateCollider(); }
  template <class V> static void Describe(V& v) {
    FIELDS(touchStrength, collider, lineCollision, endPointRb);
    OPERATIONS(AddForceToEndPoint);
  }

 private:
  Ref<Collider2D> collider;
  Ref<LineCollision> lineCollision;
  Ref<Body2D> endPointRb;
};

const Known<MistForestGhostMove> knownGhost("MistForestGhostMove");
const Known<MistForestRope> knownRope("MistForestRope");

}  // namespace
}  // namespace game
