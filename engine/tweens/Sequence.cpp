#include "engine/tweens/Sequence.h"

#include <algorithm>

namespace engine {

class SequenceCore : public TweenCore {
 public:
  SequenceCore() { ease = Linear; }

  void Add(double time, std::shared_ptr<TweenCore> tween) {
    tween->step_ = true;
    last = time, duration = std::max(duration, time + tween->Whole());
    auto after = std::upper_bound(steps_.begin(), steps_.end(), time,
                                  [](double t, const Step& s) { return t < s.time; });
    steps_.insert(after, {time, std::move(tween)});
  }

  bool PutAway(const Object& root) override {
    if (TweenCore::PutAway(root)) return true;
    for (auto& step : steps_) step.tween->PutAway(root);
    return false;
  }

  double last = 0;  // where the last one added begins

 private:
  struct Step { double time; std::shared_ptr<TweenCore> tween; };

  // From the last step to the first: when two steps change the same property, it begins as the first one wants it.
  void Rewind() override {
    shown_ = 0;
    for (size_t i = steps_.size(); i-- > 0;) steps_[i].tween->Restart(grown_);
  }

  void Show(double share) override {
    int start = starts_, loop = loop_;
    while (shown_ < loop) {
      Run(Back() ? 0 : duration, start);
      if (!IsRunning() || starts_ != start) return;
      Turn();
    }
    Run(share * duration, start);
  }

  // A call may kill this sequence, start it anew, add to it or end the scene.
  void Run(double now, int start) {
    bool back = Back();
    for (size_t i = 0; i < steps_.size() && IsRunning() && starts_ == start; ++i) {
      Step step = steps_[back ? steps_.size() - 1 - i : i];
      step.tween->GoTo(now - step.time, back);
    }
  }

  bool Back() const { return loop == Loop::BackAndForth && shown_ % 2; }

  // The next loop begins.
  void Turn() {
    int next = shown_ + 1;
    if (loop == Loop::BackAndForth)
      for (auto& step : steps_) step.tween->done_ = false;
    else for (size_t i = steps_.size(); i-- > 0;)
      steps_[i].tween->Restart(loop == Loop::Incremental ? next : 0);
    shown_ = next;
  }

  std::vector<Step> steps_;  // by time
  int shown_ = 0;            // the loop that the steps are in
};

Sequence::Sequence() : TweenHandle(std::make_shared<SequenceCore>()) {}
SequenceCore& Sequence::Steps() const { return static_cast<SequenceCore&>(*core_); }

// It begins to run with its first step; until then it may lie empty in a field.
Sequence& Sequence::Add(double time, std::shared_ptr<TweenCore> step) {
  if (!core_->IsRunning()) {
    step->Kill();
    return *this;
  }
  Steps().Add(time, std::move(step));
  Use<Tweens>().Add(core_);
  return *this;
}

static std::shared_ptr<TweenCore> Silence(double seconds) {
  struct Nothing : TweenCore { void Show(double) override {} };
  auto core = std::make_shared<Nothing>();
  core->duration = seconds;
  return core;
}

Sequence& Sequence::Append(const Tween& tween) { return Insert(core_->duration, tween); }
Sequence& Sequence::Join(const Tween& tween) { return Insert(Steps().last, tween); }
Sequence& Sequence::Insert(double time, const Tween& tween) { return Add(time, tween.Core()); }
Sequence& Sequence::Wait(double seconds) { return Add(core_->duration, Silence(seconds)); }
Sequence& Sequence::Call(std::function<void()> fn) { return CallAt(core_->duration, std::move(fn)); }
Sequence& Sequence::CallAt(double time, std::function<void()> fn) {
  auto call = Silence(0);
  call->onEnd = std::move(fn);
  return Add(time, call);
}

}  // namespace engine
