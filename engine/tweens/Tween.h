#pragma once
#include "engine/tweens/TweenCore.h"

namespace engine {

// What tweens and sequences have in common. The settings can stand in any order behind what made them:
//   MoveLocal(t, {0, 0, -1.7f}, 1).Ease(OutCubic).Link(object).Id("Landing").OnEnd(fn);
// The object is only a handle: it may be kept to stop or restart the change, copied, or thrown away.
template <class Self> class TweenHandle {
 public:
  Self& Ease(engine::Ease ease) {
    core_->ease = ease;
    return Me();
  }
  Self& Delay(double seconds) {
    core_->delay = seconds;
    return Me();
  }
  // On real time: runs on at its speed, however slow the game is.
  Self& Real(bool real = true);
  // Below 0 it goes on for ever.
  Self& Loops(int count, Loop loop = Loop::Restart) {
    core_->loops = count;
    core_->loop = loop;
    return Me();
  }
  // The end value is added to the start value.
  Self& Relative() {
    core_->relative = true;
    return Me();
  }
  // Ends with this object. Whoever captures `this` in a function links it to his object.
  Self& Link(Ref<Object> object) {
    core_->Link(std::move(object));
    return Me();
  }
  // A name under which `KillTweens` finds it.
  Self& Id(std::string id) {
    core_->id = std::move(id);
    return Me();
  }
  // Called after the delay.
  Self& OnStart(std::function<void()> fn) {
    core_->onStart = std::move(fn);
    return Me();
  }
  // One that is killed never calls this.
  Self& OnEnd(std::function<void()> fn) {
    core_->onEnd = std::move(fn);
    return Me();
  }
  // For those that are made once and restarted for each use; such a one is only paused when its object goes to a pool.
  Self& Keep() {
    core_->keep = true;
    return Me();
  }

  // These are harmless on an empty or finished handle.
  Self& Pause() {
    if (core_) core_->paused = true;
    return Me();
  }
  Self& Play();
  // From the beginning and with its first start values, also when it has ended or was killed.
  void Restart();
  // Ends it where it is, without a call.
  void Kill() { if (core_) core_->Kill(); }
  bool IsRunning() const { return core_ && core_->IsRunning() && !core_->paused; }
  const std::shared_ptr<TweenCore>& Core() const { return core_; }

 protected:
  TweenHandle() = default;
  explicit TweenHandle(std::shared_ptr<TweenCore> core) : core_(std::move(core)) {}
  Self& Me() { return static_cast<Self&>(*this); }
  std::shared_ptr<TweenCore> core_;
};

// One change of one thing over time. It runs on game time, with the ease `OutQuad`, and reads its start value when it
// starts. A tween whose target is gone ends silently.
class Tween : public TweenHandle<Tween> {
 public:
  Tween() = default;
  explicit Tween(std::shared_ptr<TweenCore> core);
  Tween(const class Sequence& sequence);
};

// Calls a function some seconds later, on the game's clock as every tween: After(1.5, fn).Link(object);
Tween After(double seconds, std::function<void()> fn);

// Kills all with that id, sequences too.
void KillTweens(const std::string& id);
// Kills all single tweens of one target: a transform, its sprite, a camera are different ones. Sequences live on.
void KillTweensOf(const Referable* target);
template <class T> void KillTweensOf(const Ref<T>& target) { KillTweensOf(target.Get()); }
// Everything that moves an object or what is below it ends, as when it goes back to a pool. Kept ones are paused.
void PutTweensAway(const Object& root);

// Leads a value from one to another; `get` is asked once, `set` at every step.
template <class V, class Get, class Set> class ValueTween : public TweenCore {
 public:
  ValueTween(Get get, Set set, V to) : get_(std::move(get)), set_(std::move(set)), to_(to) {}

 private:
  void Begin() override {
    from_ = get_();
    if (relative) to_ = from_ + to_;
  }
  void Show(double share) override {
    share += grown_;
    set_(share == 1 ? to_ : from_ + (to_ - from_) * float(share));
  }

  Get get_;
  Set set_;
  V from_{}, to_;
};

// Changes anything that can be read and written. A new kind of tween is one line:
//   inline Tween FieldOfView(Ref<Camera> c, float to, double t) { return Change<&Camera::fieldOfView>(c, to, t); }
//   inline Tween Fill(Ref<Image> i, float to, double t) { return Change<&Image::Fill, &Image::SetFill>(i, to, t); }
template <class V, class T, class Get, class Set> Tween Change(Ref<T> target, Get get, Set set, V to, double time) {
  auto core = std::make_shared<ValueTween<V, Get, Set>>(std::move(get), std::move(set), to);
  core->Aim(target.Get());
  core->duration = time;
  return Tween(core);
}
template <auto Member, class T, class V = std::decay_t<decltype(std::declval<T&>().*Member)>>
Tween Change(Ref<T> target, std::type_identity_t<V> to, double time) {
  return Change<V>(
      target, [t = target.Get()] { return t->*Member; }, [t = target.Get()](V v) { t->*Member = v; }, to, time);
}
template <auto Get, auto Set, class T, class V = std::decay_t<decltype((std::declval<T&>().*Get)())>>
Tween Change(Ref<T> target, std::type_identity_t<V> to, double time) {
  return Change<V>(
      target, [t = target.Get()] { return (t->*Get)(); }, [t = target.Get()](V v) { (t->*Set)(v); }, to, time);
}

// Calls a setter at every step with a value between two: Value(0, 1, 2, [=](float volume) { ... }).Link(object);
template <class V = float, class Set>
Tween Value(std::type_identity_t<V> from, std::type_identity_t<V> to, double time, Set set) {
  auto get = [=] { return from; };
  auto core = std::make_shared<ValueTween<V, decltype(get), Set>>(get, std::move(set), to);
  core->duration = time;
  return Tween(core);
}
// The same with an operation, and it ends with its owner: Value(this, &Wind::SetSpeed, 0, 1, 2);
template <class T, class C, class R, class V>
Tween Value(T* owner, R (C::*set)(V), std::type_identity_t<std::decay_t<V>> from,
            std::type_identity_t<std::decay_t<V>> to, double time) {
  return Change<std::decay_t<V>>(
      Ref<T>(owner), [=] { return from; }, [=](std::decay_t<V> v) { (owner->*set)(v); }, to, time);
}

template <class Self> Self& TweenHandle<Self>::Real(bool real) {
  core_->SetReal(real);
  return Me();
}
template <class Self> Self& TweenHandle<Self>::Play() {
  if (core_) {
    core_->paused = false;
    Use<Tweens>().Add(core_);
  }
  return Me();
}
template <class Self> void TweenHandle<Self>::Restart() {
  if (core_) {
    core_->Restart();
    Use<Tweens>().Add(core_);
  }
}

}  // namespace engine
