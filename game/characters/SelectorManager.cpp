#include "engine/input/Tap.h"
#include "engine/objects/Object.h"
#include "game/core/Exploring.h"

using namespace engine;

namespace game {

// Lets the things of a scene be used only while nothing else has the player's attention.
class SelectorManager : public Component {
 public:
  void OnFrame() override { Selector::SetOn(CanUse()); }
  template <class V> static void Describe(V&) {}
};

static const Known<SelectorManager> known("SelectorManager");

}  // namespace game
