#pragma once
#include <vector>

#include "engine/graphics/SpriteRenderer.h"
#include "engine/physics/Collider2D.h"

namespace game {

// A circle of chalk round something that can be talked to or used. While the player can't attend to it, the circle is
// gone and the thing that it marks can't be tapped.
class ChalkCircleController : public engine::Component {
 public:
  // For good: the thing stays tappable without a circle, or can't be tapped any more.
  void ForceCircleOff() { Settle(true); }
  void DisableParentCollider() { Settle(false); }

  void OnCreated() override;
  void OnFrame() override;
  void OnDisabled() override { OnFrame(); }

  template <class V> static void Describe(V& v) {
    FIELDS(sprites);
    OPERATIONS(ForceCircleOff, DisableParentCollider);
  }

 private:
  void Show(bool circle, bool tappable);
  void Settle(bool tappable);

  std::vector<engine::Picture> sprites;  // one of them, by chance
  engine::Ref<engine::Collider2D> parentCollider;
  engine::Ref<engine::SpriteRenderer> sr;
  bool isUpdatingCircle = true;
};

}  // namespace game
