#pragma once
#include <type_traits>

#include "engine/core/Ref.h"
#include "engine/data/Type.h"

namespace engine {

class Object;
class Routine;
class RoutineHandle;

// One behaviour of an object: a sprite, a collider, a monster, a panel. Derive from it, override the hooks that
// you need, list your fields in `Describe`, and name the class for data with `Known`.
class Component : public Referable {
 public:
  virtual ~Component() = default;

  // Once, inside the call that first shows the object; fields from data are there. Also when switched off.
  virtual void OnCreated() {}
  // Each time the object is shown and this is switched on, and each time that ends.
  virtual void OnEnabled() {}
  virtual void OnDisabled() {}
  // Once, in the first frame that finds it shown and enabled, before any frame, fixed step or contact.
  virtual void OnStart() {}
  virtual void OnFrame() {}
  virtual void OnFixedStep() {}
  virtual void OnDestroyed() {}
  virtual void OnQuit() {}

  bool IsEnabled() const { return enabled_; }  // its own switch
  void SetEnabled(bool enabled);
  // Shown, switched on and alive: it gets its frames.
  bool IsRunning() const { return running_; }
  // It has had its `OnStart`; before that no contact reaches it.
  bool HasStarted() const { return started_; }

  // Runs a routine up to its first wait, and on from there frame by frame. It ends when this object is hidden.
  RoutineHandle Run(Routine routine);
  void Stop(RoutineHandle& routine);

  Ref<Object> object;

  template <class V> static void Describe(V&) {}
  const Type& GetType() const { return *type_; }

 private:
  friend class Object;
  friend class World;
  const Type* type_ = nullptr;
  long number_ = 0;  // counts up with every component made
  bool enabled_ = true, created_ = false, started_ = false, running_ = false;
};

template <class T> requires std::is_base_of_v<Component, T> void DescribeClass(T*, Type& type) {
  if constexpr (!std::is_abstract_v<T>) type.make = [] { return static_cast<Component*>(new T); };
  type.cast = [](Component* component) -> void* { return static_cast<T*>(component); };
  // A hook that nobody overrides still has the type of the base's own.
  type.frames = !std::is_same_v<decltype(&T::OnFrame), void (Component::*)()>;
  type.steps = !std::is_same_v<decltype(&T::OnFixedStep), void (Component::*)()>;
}

}  // namespace engine
