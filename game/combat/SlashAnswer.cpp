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

// Once a frame, whatever the slash goes through, and only for its own skins.
void SlashAnswer::SlashTriggerFunction(const SlashTrigger& touch) {
  if (!touch.gameObject || !touch.gameObject->IsSameOrBelow(object.Get())) return;
  if (std::exchange(frame_, Time::frame) == Time::frame) return;
  float size = SplashSize();
  Play(sound);
  if (size < least) return;
  Ref<Object> shown = effect ? Spawn("Basic", effect, touch.TriggerPos, AlongSlash()) : nullptr;
  if (shown) shown->transform.SetLocalScale(Vec3{1, 1, 1} * size);
  if (shakes) UIProxy::Call(&UILogicCamera::OnMeleeShaking);
}

}  // namespace game
