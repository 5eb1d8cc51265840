#include "engine/objects/Component.h"
#include "game/core/Play.h"

namespace game {
namespace {

// What one hears when the lizard leaves; the clip of his jump calls it.
class LizardJumpAnimationTriggerFunctions : public engine::Component {
 public:
  void PlayLizardManJumpSound() { Play("LizardManJump"); }
  void PlayStarBlinkSound() { Play("StarBlink"); }
  template <class V> static void Describe(V& v) { OPERATIONS(PlayLizardManJumpSound, PlayStarBlinkSound); }
};

const engine::Known<LizardJumpAnimationTriggerFunctions> known("LizardJumpAnimationTriggerFunctions");

}  // namespace
}  // namespace game
