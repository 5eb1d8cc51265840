#pragma once
#include "engine/core/Services.h"
#include "engine/objects/World.h"

namespace game {

// A manager of which each running game has one: class FSM : public Singleton<FSM>. It is made when first asked
// for and goes with the game, so that a test gets a fresh one.
template <class T> class Singleton {
 public:
  static T& Instance() { return engine::Use<T>(); }
  static void ResetSingleton() { engine::Services::Current().Drop<T>(); }
};

// A component of which the loaded scenes hold one: class CachedNPC : public engine::Component, public
// MonoSingleton<CachedNPC>. When no scene has one, it is made on an object "manager", which dies with the scene.
template <class T> class MonoSingleton {
 public:
  static T& Instance() {
    engine::Ref<T>& known = engine::Use<Known>().component;
    if (!known) known = engine::First<T>();
    if (!known) known = engine::Create("manager")->template Add<T>();
    return *known;
  }

 private:
  struct Known { engine::Ref<T> component; };
};

// Asks a component singleton for something if there is one now, else the answer is the default:
// CallIfThere(&BattleManager::ResetValue).
template <class T, class R, class... P, class... A> R CallIfThere(R (T::*operation)(P...), A&&... arguments) {
  engine::Ref<T> found = engine::First<T>();
  return found ? (found.Get()->*operation)(std::forward<A>(arguments)...) : R();
}

}  // namespace game
