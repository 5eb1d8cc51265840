#include "engine/objects/Component.h"
#include "game/core/AudioConfig.h"

namespace game {
namespace {

// What one hears when the lizard leaves; the clip of his jump calls it.
class LizardJumpAnimationTriggerFunctions : public engine::Component {
 public:
  void PlayLizardManJumpSound() { Play(&AudioConfig::LizardManJump); }
  void PlayStarBlinkSound() { Play(&AudioConfig::StarBlink); }
  template <class V> static void Describe(V& v) { OPERATIONS(PlayLizardManJumpSound, PlayStarBlinkSound); }
};

const engine::Known<LizardJumpAnimationTriggerFunctions> known("LizardJumpAnimationTriggerFunctions");

}  // namespace
}  // namespace game
