#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/core/Ref.h"
#include "engine/objects/Object.h"
#include "engine/tweens/Ease.h"

namespace engine {

enum class Loop { Restart, BackAndForth, Incremental };

// One change that runs by itself; what `Tween` and `Sequence` hold on to. It can be part of a sequence, which then
// says what time it is.
class TweenCore : public Referable {
 public:
  virtual ~TweenCore() = default;

  Ease ease = OutQuad;
  double delay = 0, duration = 0;
  bool real = false, keep = false, paused = false, inSequence = false;
  int loops = 1;  // below 0: for ever
  Loop loop = Loop::Restart;
  std::string id;
  Ref<Referable> target;
  bool hasTarget = false, hasLink = false;
  Ref<Object> link;
  std::function<void()> onStart, onStep, onEnd;

  // Shows the change at this time of its own, counted from its start and without the delay. True at the end.
  bool Seek(double time);
  // From the beginning, whatever state it is in; the first start's values hold.
  void Restart();
  void Kill() { killed = true; }
  bool IsRunning() const { return !killed && !done; }

 protected:
  friend class Tweens;
  friend class Tween;
  friend class SequenceCore;
  virtual void Begin() {}                         // reads the start values
  virtual void Show(float share, int round) = 0;  // share 0..1, eased; `round` counts finished loops
  virtual void Rewind() {}

  bool begun = false, done = false, killed = false, listed = false;
  double elapsed = 0, clock = 0;
};

// A change of something over time. What it does is said by the functions below: MoveLocal(t, {0, 0, -1.7f}, 1)
//   .Ease(OutCubic).Link(object).Id("Landing").OnEnd(fn);
// It runs on game time; `Real` makes it run on, whatever the game's speed. A tween whose target is gone ends silently.
class Tween {
 public:
  Tween() = default;
  explicit Tween(std::shared_ptr<TweenCore> core);

  Tween& Ease(engine::Ease ease) { return core_->ease = ease, *this; }
  Tween& Delay(double seconds) { return core_->delay = seconds, *this; }
  Tween& Real(bool real = true);
  Tween& Loops(int count, Loop loop = Loop::Restart) { return core_->loops = count, core_->loop = loop, *this; }
  Tween& Id(std::string id) { return core_->id = std::move(id), *this; }
  Tween& Link(Ref<Object> object) { return core_->link = object, core_->hasLink = true, *this; }
  Tween& OnStart(std::function<void()> fn) { return core_->onStart = std::move(fn), *this; }
  Tween& OnStep(std::function<void()> fn) { return core_->onStep = std::move(fn), *this; }
  Tween& OnEnd(std::function<void()> fn) { return core_->onEnd = std::move(fn), *this; }
  // Survives its end, so that it can be restarted.
  Tween& Keep() { return core_->keep = true, *this; }
  Tween& Pause() { return core_->paused = true, *this; }
  Tween& Play() { return core_->paused = false, *this; }
  void Restart();
  // Ends it where it is, without a call; harmless on an empty or finished one.
  void Kill() { if (core_) core_->Kill(); }
  bool IsRunning() const { return core_ && core_->IsRunning() && !core_->paused; }
  const std::shared_ptr<TweenCore>& Core() const { return core_; }

 protected:
  std::shared_ptr<TweenCore> core_;
};

// Everything that runs; the frame moves it on in its seventh phase.
class Tweens {
 public:
  void Add(std::shared_ptr<TweenCore> core);
  void Step();
  size_t Count() const { return running_.size(); }

 private:
  friend void KillTweens(const std::string&);
  friend void KillTweensOf(const Referable*);
  std::vector<std::shared_ptr<TweenCore>> running_;
};

// All with that id, sequences too.
void KillTweens(const std::string& id);
// All single tweens of one target: a transform, a sprite, a camera. The steps of sequences live on.
void KillTweensOf(const Referable* target);

// A change of anything that can be read and written: the way to teach tweens a new property in one line.
template <class V> class ValueTween : public TweenCore {
 public:
  std::function<V()> get;
  std::function<void(V)> set;
  V from{}, to{};
  bool relative = false, hasFrom = false;

 protected:
  void Begin() override {
    if (!hasFrom) from = get();
    if (relative) to = from + to;
  }
  void Show(float share, int round) override { set(from + (to - from) * (share + float(loop == Loop::Incremental ? round : 0))); }
};

template <class V, class T> Tween Change(Ref<T> target, std::function<V()> get, std::function<void(V)> set, V to, double time) {
  auto core = std::make_shared<ValueTween<V>>();
  core->target = Ref<Referable>(target.Get()), core->hasTarget = true;
  core->get = std::move(get), core->set = std::move(set), core->to = to, core->duration = time;
  return Tween(core);
}

// Calls a setter at every step with a value between two.
template <class V> Tween Value(V from, V to, double time, std::function<void(V)> set) {
  auto core = std::make_shared<ValueTween<V>>();
  core->set = std::move(set), core->from = from, core->hasFrom = true, core->to = to, core->duration = time;
  return Tween(core);
}

// Calls a function after some seconds of REAL time.
Tween After(double seconds, std::function<void()> fn);

// Moves in the world and within the parent; the axes can be moved alone.
Tween Move(Ref<Transform> t, Vec3 to, double time);
Tween MoveLocal(Ref<Transform> t, Vec3 to, double time);
enum class Axis { X, Y, Z };
Tween MoveLocal(Ref<Transform> t, Axis axis, float to, double time);
Tween Scale(Ref<Transform> t, Vec3 to, double time);
// The shortest way round, or all the way when `whole` is set (720 turns twice).
Tween Rotate(Ref<Transform> t, Vec3 degrees, double time, bool whole = false);
Tween RotateLocal(Ref<Transform> t, Vec3 degrees, double time, bool whole = false);
// In an arc, `power` high, so many times.
Tween Jump(Ref<Transform> t, Vec3 to, float power, int count, double time);
// Both end exactly where they began.
Tween Punch(Ref<Transform> t, Vec3 by, double time, int vibrato = 10, float elasticity = 1);
Tween Shake(Ref<Transform> t, Vec3 strength, double time, int vibrato = 10, float randomness = 90, bool fades = true);
inline Tween Shake(Ref<Transform> t, float strength, double time) { return Shake(t, {strength, strength, strength}, time); }
// Through all points, smoothly; or along curves given as triples of end, first and second control point.
Tween Path(Ref<Transform> t, std::vector<Vec3> points, double time, bool closed = false, bool local = false);
Tween Bezier(Ref<Transform> t, std::vector<Vec3> triples, double time, bool local = false);

}  // namespace engine
