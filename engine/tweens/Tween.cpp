#include "engine/tweens/Tween.h"

#include <algorithm>

#include "engine/core/Services.h"
#include "engine/core/Time.h"

namespace engine {

constexpr double kSlack = 1e-5;

Tween::Tween(std::shared_ptr<TweenCore> core) : core_(std::move(core)) { Use<Tweens>().Add(core_); }

Tween& Tween::Real(bool real) {
  core_->real = real;
  core_->clock = real ? Time::realNow : Time::now;
  return *this;
}

void Tween::Restart() {
  if (!core_) return;
  core_->Restart();
  if (!core_->inSequence) Use<Tweens>().Add(core_);
}

void TweenCore::Restart() {
  elapsed = 0, done = killed = paused = false;
  clock = real ? Time::realNow : Time::now;
  Rewind();
}

bool TweenCore::Seek(double time) {
  if (hasTarget && !target) return done = true;
  bool first = !begun;
  if (first) begun = true, Begin();
  if (first && onStart) onStart();
  bool over = loops >= 0 && time >= duration * loops - kSlack;
  int round = over ? loops - 1 : duration > 0 ? int((time + kSlack) / duration) : 0;
  float share = over || duration <= 0 ? 1.f : float(Clamp(float((time - round * duration) / duration), 0, 1));
  if (loop == Loop::BackAndForth && round % 2) share = 1 - share;
  Show(Eased(ease, share), round);
  if (onStep) onStep();
  return over;
}

void Tweens::Add(std::shared_ptr<TweenCore> core) {
  if (core->listed) return;
  core->listed = true;
  core->clock = core->real ? Time::realNow : Time::now;
  running_.push_back(std::move(core));
}

void Tweens::Step() {
  for (size_t i = 0, count = running_.size(); i < count; ++i) {
    std::shared_ptr<TweenCore> tween = running_[i];
    double now = tween->real ? Time::realNow : Time::now, passed = now - tween->clock;
    tween->clock = now;
    if (tween->hasLink && !tween->link) tween->Kill();
    if (!tween->IsRunning() || tween->paused || tween->inSequence) continue;
    tween->elapsed += passed;
    if (tween->elapsed < tween->delay - kSlack || !tween->Seek(tween->elapsed - tween->delay) || tween->killed) continue;
    tween->done = true;
    if (tween->onEnd && (!tween->hasTarget || tween->target)) {
      auto end = tween->onEnd;
      end();
    }
  }
  std::erase_if(running_, [](auto& tween) {
    if (tween->IsRunning() && !tween->inSequence) return false;
    tween->listed = false;
    return true;
  });
}

void KillTweens(const std::string& id) {
  for (auto& tween : Use<Tweens>().running_)
    if (tween->id == id) tween->Kill();
}

void KillTweensOf(const Referable* target) {
  for (auto& tween : Use<Tweens>().running_)
    if (target && tween->hasTarget && !tween->inSequence && tween->target == target) tween->Kill();
}

namespace {
struct Call : TweenCore {
  void Show(float, int) override {}
};
}  // namespace

Tween After(double seconds, std::function<void()> fn) {
  auto core = std::make_shared<Call>();
  core->duration = seconds;
  return Tween(core).Real().OnEnd(std::move(fn));
}

}  // namespace engine
