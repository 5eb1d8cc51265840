/*
 * Counts the blows that a trigger reports and runs the calls for a blow that counts, one that
 * comes too early and the last.
 */
#include "game/places/TakesBlows.h"

#include "engine/core/Math.h"
#include "engine/objects/References.h"
#include "engine/tweens/TransformTweens.h"
#include "game/places/Visit.h"

using namespace engine;

namespace game {

static const Known<TakesBlows> known("TakesBlows");

void TakesBlows::OnCreated() { object->Get<TriggerHandler>()->OnTrigger.Subscribe(this, &TakesBlows::Hit); }

void TakesBlows::Hit(const Blow& blow) {
  constexpr float kLongest = 0.1f;
  constexpr double kTrembles = 0.2;
  // With 5 blows the fifth runs onBlow and then onGone; a sixth ends here and doesn't even shake
  // it.
  if (taken_ >= blows) return;
  Shake(&object->transform, kLongest * Clamp01(blow.slash.curslashRange), kTrembles);
  // After the shaking, so a blow that comes too early is seen to hit but isn't counted.
  if (!First<Visit>()->Holds("", when)) return tooEarly.Run();
  onBlow.Run();
  if (++taken_ == blows) onGone.Run();
}

}  // namespace game
