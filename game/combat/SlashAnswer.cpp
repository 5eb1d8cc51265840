/*
 * Answers a SlashTrigger whose object is this one or lies below it with sound, effect and camera
 * shake, and lets a shy one sound for others too.
 */
#include "game/combat/SlashAnswer.h"

#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/pools/Pools.h"
#include "game/core/Play.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {

static const Known<SlashAnswer> known("SlashAnswer");

void SlashAnswer::OnCreated() { Subscribe<SlashTrigger>(this, &SlashAnswer::SlashTriggerFunction); }

// Once a frame, whatever the slash goes through.
void SlashAnswer::SlashTriggerFunction(const SlashTrigger& touch) {
  bool isStruck = touch.gameObject && touch.gameObject->IsSameOrBelow(object.Get());
  if (!isStruck && !isShy) return;
  bool isHeard = heardAt_ == Time::frame;
  heardAt_ = Time::frame;
  if (!isHeard) Play(sound);
  // Kept apart from `heardAt_`: a shy one that has already sounded for another in this frame still
  // brings out its effect when it is struck itself.
  if (!isStruck || struckAt_ == Time::frame) return;
  struckAt_ = Time::frame;
  float size = SplashSize(touch.slash);
  // With `least` at 0.15, a slash shorter than a tenth of the maximum range ends here.
  if (size < least) return;
  for (auto& cry : cries) Play(cry);
  Ref<Object> shown = effect ? Spawn("Basic", effect, touch.TriggerPos, AlongSlash(touch.slash)) : nullptr;
  if (shown) shown->transform.SetLocalScale(Vec3{1, 1, 1} * size);
  if (shakes) UIProxy::Call(&UILogicCamera::OnMeleeShaking, touch.slash);
}

}  // namespace game
