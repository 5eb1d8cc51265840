/*
 * Puts a group of figures into a fixed order of drawing and starts their movement together. On
 * creation the sprites of each figure are shifted by its layer number, and Move later sends one
 * trigger to the animator below each figure. An empty reference is skipped in both.
 */
#include "engine/animation/Animator.h"
#include "engine/graphics/SpriteRenderer.h"

using namespace engine;

namespace game {
namespace {

// Guests of the murder rooms who stand together: who is before whom, and that they move as one.
class GhostManager : public Component {
 public:
  Ref<Object> threeEyes, oldMan, candy, faceless, lamp;
  int threeEyeLayerOrder = 0, oldManLayerOrder = 0, candyLayerOrder = 0, facelessLayerOrder = 0, lampLayerOrder = 0;

  void OnCreated() override {
    Place(threeEyes, threeEyeLayerOrder);
    Place(oldMan, oldManLayerOrder);
    Place(candy, candyLayerOrder);
    Place(faceless, facelessLayerOrder);
    Place(lamp, lampLayerOrder);
  }
  void Move() {
    for (auto& ghost : {threeEyes, oldMan, candy, faceless, lamp})
      if (ghost) ghost->Get<Animator>(Where::Below)->SetTrigger("Move");
  }
  template <class V> static void Describe(V& v) {
    FIELDS(threeEyes, oldMan, candy, faceless, lamp);
    FIELDS(threeEyeLayerOrder, oldManLayerOrder, candyLayerOrder, facelessLayerOrder, lampLayerOrder);
    OPERATIONS(Move);
  }

 private:
  static void Place(const Ref<Object>& ghost, int layer) {
    constexpr int kApart = 100;
    if (!ghost) return;
    // Adding keeps the order within a figure: with layer 2, sprites at 3 and 5 go to 203 and 205.
    for (auto& sprite : ghost->All<SpriteRenderer>(Where::Below)) sprite->order += layer * kApart;
  }
};

const Known<GhostManager> known("GhostManager");

}  // namespace
}  // namespace game
