#pragma once
#include "engine/tweens/Tween.h"

namespace engine {

// Tweens, waits and calls on one timeline:
//   Sequence s; s.Append(Fade(sprite, 1, 0.5f)).Wait(2).Call(fn).Link(object);
// It begins by itself at the next update. Times are absolute, so that nothing drifts; calls come in their order, each
// once a round, also after lost time. Adding to a sequence that has ended does nothing.
class Sequence : public Tween {
 public:
  Sequence();
  Sequence& Append(const Tween& tween);                // after all there is
  Sequence& Join(const Tween& tween);                  // with the last one appended
  Sequence& Insert(double time, const Tween& tween);
  Sequence& Wait(double seconds);
  Sequence& Call(std::function<void()> fn);            // after all there is
  Sequence& CallAt(double time, std::function<void()> fn);

  Sequence& Ease(engine::Ease ease) { return Tween::Ease(ease), *this; }
  Sequence& Delay(double seconds) { return Tween::Delay(seconds), *this; }
  Sequence& Real(bool real = true) { return Tween::Real(real), *this; }
  Sequence& Loops(int count, Loop loop = Loop::Restart) { return Tween::Loops(count, loop), *this; }
  Sequence& Id(std::string id) { return Tween::Id(std::move(id)), *this; }
  Sequence& Link(Ref<Object> object) { return Tween::Link(object), *this; }
  Sequence& OnEnd(std::function<void()> fn) { return Tween::OnEnd(std::move(fn)), *this; }
  Sequence& Keep() { return Tween::Keep(), *this; }
  Sequence& Pause() { return Tween::Pause(), *this; }

 private:
  class SequenceCore& Steps();
};

}  // namespace engine
