#pragma once
#include <coroutine>
#include <functional>
#include <memory>
#include <vector>

#include "engine/core/Ref.h"
#include "engine/core/Time.h"

namespace engine {

class Component;

// What a routine waits for; it is asked once a frame.
struct Wait {
  double until = 0;
  const double* clock = nullptr;  // null: the test decides, and without a test the next frame is enough
  std::function<bool()> test;
  bool Over() const {
    constexpr double kSlack = 1e-5;  // so that 0.1 s is six frames, never seven
    if (clock) return *clock >= until - kSlack;
    return !test || test();
  }
  bool await_ready() const { return false; }
  template <class Promise> void await_suspend(std::coroutine_handle<Promise> handle) {
    handle.promise().Sleep(std::move(*this));
  }
  void await_resume() const {}
};

inline Wait NextFrame() { return {}; }
inline Wait Seconds(double n) { return {Time::now + n, &Time::now, {}}; }
inline Wait RealSeconds(double n) { return {Time::realNow + n, &Time::realNow, {}}; }
inline Wait Until(std::function<bool()> test) { return {0, nullptr, std::move(test)}; }

// A function that takes its time: Routine Flash(Ref<Sprite> s) { ...; co_await Seconds(0.1); if (s) ...; }
// Start it with `Run` of a component. Take arguments by value, never make a capturing lambda a routine, keep each
// `co_await` a statement of its own, and test every `Ref` after it.
class Routine {
 public:
  struct promise_type;
  using Handle = std::coroutine_handle<promise_type>;

  // One running routine, with those that it waits for on top of it.
  struct Task : Referable {
    std::vector<Handle> stack;
    Wait wait;
    Ref<Component> owner;
    long frame = 0;  // of its last step
    bool running = false, ended = false;
    ~Task();
  };

  struct promise_type {
    Task* task = nullptr;
    void Sleep(Wait wait) { task->wait = std::move(wait); }
    Routine get_return_object() { return Routine(Handle::from_promise(*this)); }
    std::suspend_always initial_suspend() noexcept { return {}; }
    std::suspend_always final_suspend() noexcept { return {}; }
    void return_void() {}
    void unhandled_exception() { throw; }
  };

  Routine(Routine&& o) noexcept : handle_(std::exchange(o.handle_, nullptr)) {}
  Routine(const Routine&) = delete;
  ~Routine() { if (handle_) handle_.destroy(); }

  // A routine may wait for another one: co_await Walk(door);
  bool await_ready() const { return false; }
  void await_suspend(Handle caller) {
    Task* task = caller.promise().task;
    handle_.promise().task = task;
    task->stack.push_back(std::exchange(handle_, nullptr));
    task->wait = {0, nullptr, {}}, task->wait.clock = &kAtOnce;
  }
  void await_resume() const {}

 private:
  friend class Routines;
  static inline const double kAtOnce = 1;
  explicit Routine(Handle handle) : handle_(handle) {}
  Handle handle_;
};

// Stops a routine; harmless when it has ended.
class RoutineHandle {
 public:
  RoutineHandle() = default;
  explicit RoutineHandle(Routine::Task* task) : task_(task) {}

 private:
  friend class Routines;
  Ref<Routine::Task> task_;
};

// Resumes what is due, in the order of their starts: each once a frame, and first in the frame after its start.
class Routines {
 public:
  RoutineHandle Start(Component& owner, Routine routine);
  void End(const RoutineHandle& handle);
  void EndAll(Component& owner);
  void Step();
  size_t Count() const { return tasks_.size(); }

 private:
  void Resume(Routine::Task& task);
  std::vector<std::unique_ptr<Routine::Task>> tasks_;
};

}  // namespace engine
