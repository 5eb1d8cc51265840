#pragma once
#include "engine/tweens/TransformTweens.h"

namespace engine {

// Tweens, waits and calls on one timeline:
//   Sequence().Append(Fade(sprite, 1, 0.5)).Wait(2).Call(fn).Link(object);
// It begins by itself at the next update, on game time, and needs no ease. Times are absolute, so that nothing drifts;
// calls come in their order, each once a round. A sequence that has ended takes no more steps: for the next use assign
// a new one, or `Keep` it and `Restart`.
class Sequence : public TweenHandle<Sequence> {
 public:
  Sequence();
  Sequence& Append(const Tween& tween);               // after all there is
  Sequence& Join(const Tween& tween);                 // together with the step before it
  Sequence& Insert(double time, const Tween& tween);  // counted from the start
  Sequence& Wait(double seconds);
  Sequence& Call(std::function<void()> fn);           // after all there is
  Sequence& CallAt(double time, std::function<void()> fn);

 private:
  Sequence& Add(double time, std::shared_ptr<TweenCore> step);
  class SequenceCore& Steps() const;
};

}  // namespace engine
