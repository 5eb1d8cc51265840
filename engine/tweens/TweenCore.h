#pragma once
#include <algorithm>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/core/Services.h"
#include "engine/core/Time.h"
#include "engine/objects/Object.h"
#include "engine/tweens/Ease.h"

namespace engine {

enum class Loop { Restart, BackAndForth, Incremental };

// What `Tween` and `Sequence` hold on to: one change that runs by itself, or as a part of a sequence that tells it the
// time. The handles fill in the settings; a class of its own says what changes.
class TweenCore {
 public:
  virtual ~TweenCore() = default;

  Ease ease = OutQuad;
  Loop loop = Loop::Restart;
  int loops = 1;  // below 0: without end
  double delay = 0, duration = 0;
  bool real = false, keep = false, paused = false, relative = false;
  std::string id;
  std::function<void()> onStart, onEnd;

  // It ends silently with what it changes, and with what it is linked to.
  template <class T> void Aim(T* target) {
    target_ = target, aimed_ = true, body_ = ObjectOf(target), killed_ |= !target;
  }
  void SetReal(bool on) { real = on, clock_ = Now(); }
  void Link(Ref<Object> object) { link_ = std::move(object), linked_ = true; }
  bool Aims(const Referable* target) const { return aimed_ && target && target_ == target; }

  // From the beginning, whatever state it is in. The values of the first start come back at once.
  void Restart() { Restart(0); }
  void Kill() { killed_ = true; }
  bool IsRunning() const { return !killed_ && !done_; }
  // When it belongs to an object below `root`, which is put away: it ends, or is paused when it is to be kept.
  virtual bool PutAway(const Object& root);

 protected:
  friend class Tweens;
  friend class SequenceCore;
  virtual void Begin() {}               // reads the start values, once
  virtual void Show(double share) = 0;  // how far it is: 0 to 1, eased, so that some go a little beyond
  virtual void Rewind() { Show(0); }    // back to the start values

  // Goes to a time after its start and makes the calls that are due; backwards in a sequence that runs back.
  void GoTo(double time, bool back = false);
  double Whole() const { return delay + duration * std::max(loops, 1); }
  double Now() const { return real ? Time::realNow : Time::now; }
  bool Lost() const { return (aimed_ && !target_) || (linked_ && !link_); }
  void Restart(int grown);

  int starts_ = 0;  // tells whether a call has started it anew
  int loop_ = 0;    // how many loops are over
  int grown_ = 0;   // how many times incremental loops have added the whole change
  bool killed_ = false, done_ = false;

 private:
  static Object* ObjectOf(Component* component) { return component ? component->object.Get() : nullptr; }
  static Object* ObjectOf(Transform* transform) { return transform ? &transform->owner() : nullptr; }
  static Object* ObjectOf(Referable*) { return nullptr; }

  Ref<Referable> target_;
  Ref<Object> body_, link_;
  bool aimed_ = false, linked_ = false, begun_ = false, listed_ = false, step_ = false;  // a step belongs to a sequence
  int before_ = 0;  // `grown_` at the start
  double elapsed_ = 0, clock_ = 0;
  long number_ = 0;
};

// Everything that runs. The frame moves it on once, in the order of creation.
class Tweens {
 public:
  void Add(const std::shared_ptr<TweenCore>& core);
  void Step();
  size_t Count() const { return running_.size(); }
  template <class Visit> void Each(Visit visit) {
    for (size_t i = 0; i < running_.size(); ++i)
      if (!running_[i]->step_) visit(*running_[i]);
  }

 private:
  std::vector<std::shared_ptr<TweenCore>> running_;
  long lastNumber_ = 0;
  bool unsorted_ = false;
};

}  // namespace engine
