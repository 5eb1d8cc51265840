#include "engine/tweens/Sequence.h"

#include <algorithm>

namespace engine {

class SequenceCore : public TweenCore {
 public:
  struct Step { double time; std::shared_ptr<TweenCore> tween; std::function<void()> call; bool over = false; };
  std::vector<Step> steps;
  double last = 0;  // where the last appended one begins
  int round = 0;

  SequenceCore() { ease = Linear; }

  void Add(double time, std::shared_ptr<TweenCore> tween, std::function<void()> call) {
    double end = time + (tween ? tween->delay + tween->duration * std::max(tween->loops, 1) : 0);
    if (tween) tween->inSequence = true;
    auto after = std::upper_bound(steps.begin(), steps.end(), time, [](double t, const Step& s) { return t < s.time; });
    steps.insert(after, {time, std::move(tween), std::move(call)});
    duration = std::max(duration, end);
  }

  void Rewind() override {
    round = 0;
    Again();
  }
  void Again() {
    for (auto& step : steps) {
      step.over = false;
      if (step.tween) step.tween->Restart();
    }
  }

  void Show(float share, int currentRound) override {
    if (currentRound > round) Run(duration), Again(), round = currentRound;
    Run(double(share) * duration);
  }

  // A step may kill this sequence or end the scene; then nothing more runs.
  void Run(double now) {
    constexpr double kSlack = 1e-5;
    for (size_t i = 0; i < steps.size() && !killed; ++i) {
      if (steps[i].over || now < steps[i].time - kSlack) continue;
      if (auto call = steps[i].call) {
        steps[i].over = true;
        call();
        continue;
      }
      auto tween = steps[i].tween;
      double own = now - steps[i].time - tween->delay;
      if (tween->killed || own < -kSlack || !tween->Seek(own)) continue;
      steps[i].over = true;
      if (tween->onEnd) tween->onEnd();
    }
  }
};

Sequence::Sequence() : Tween(std::make_shared<SequenceCore>()) {}
SequenceCore& Sequence::Steps() { return static_cast<SequenceCore&>(*core_); }

Sequence& Sequence::Insert(double time, const Tween& tween) {
  if (core_->IsRunning()) Steps().Add(time, tween.Core(), {});
  else tween.Core()->Kill();
  return *this;
}
Sequence& Sequence::Append(const Tween& tween) {
  Steps().last = core_->duration;
  return Insert(Steps().last, tween);
}
Sequence& Sequence::Join(const Tween& tween) { return Insert(Steps().last, tween); }
Sequence& Sequence::Wait(double seconds) {
  if (core_->IsRunning()) Steps().last = core_->duration += seconds;
  return *this;
}
Sequence& Sequence::CallAt(double time, std::function<void()> fn) {
  if (core_->IsRunning()) Steps().Add(time, nullptr, std::move(fn));
  return *this;
}
Sequence& Sequence::Call(std::function<void()> fn) { return CallAt(core_->duration, std::move(fn)); }

}  // namespace engine
