/*
 * Registers new tweens with `Tweens` and walks through those registered to kill or put away the
 * ones that match.
 */
#include "engine/tweens/Tween.h"

#include "engine/tweens/Sequence.h"

namespace engine {

Tween::Tween(std::shared_ptr<TweenCore> core) : TweenHandle(std::move(core)) { Use<Tweens>().Add(core_); }
// Shares the core without registering it, as `Sequence` does that when a step is added.
Tween::Tween(const Sequence& sequence) : TweenHandle(sequence.Core()) {}

void KillTweens(const std::string& id) {
  Use<Tweens>().Each([&](TweenCore& tween) { if (tween.id == id) tween.Kill(); });
}
void KillTweensOf(const Referable* target) {
  Use<Tweens>().Each([&](TweenCore& tween) { if (tween.Aims(target)) tween.Kill(); });
}
void PutTweensAway(const Object& root) {
  Use<Tweens>().Each([&](TweenCore& tween) { tween.PutAway(root); });
}

Tween After(double seconds, std::function<void()> fn) {
  // Shows nothing; only its duration and `onEnd` matter.
  struct Nothing : TweenCore { void Show(double) override {} };
  auto core = std::make_shared<Nothing>();
  core->duration = seconds;
  return Tween(core).OnEnd(std::move(fn));
}

}  // namespace engine
