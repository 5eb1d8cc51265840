#pragma once
#include <functional>
#include <memory>

#include "engine/dialogue/Dialogue.h"
#include "game/core/FSMState.h"

namespace game {

// What happens in one scene. Derive a class with the name of its `FSMState` and announce it in its .cpp:
//   static const KnownState<CastleHall> known(FSMState::CastleHall);
// The scene machine keeps the last five and wakes them again with their fields as they were.
class State : public engine::Referable {
 public:
  virtual ~State() = default;

  // Ask here for the characters, spawners and bosses that the scene needs; the screen stays black until they came.
  virtual void LoadOthers() {}
  // Each time the scene is entered: set the arrows, register functions, subscribe.
  virtual void Awake() {}
  // Right after `Awake`: begin what happens by itself.
  virtual void Start() {}
  virtual void Update() {}
  // The scene is left: withdraw everything that `Awake` registered, but for what was offered.
  virtual void OnDestroy() {}
  // The scene machine ends a scene with this: `OnDestroy`, then all offers are withdrawn.
  void Leave();

  // Makes the state of a scene; a scene that nobody has written yet gets one in which nothing happens.
  static std::unique_ptr<State> Make(FSMState state);
  // Whether the scene has a class of its own.
  static bool IsWritten(FSMState state);
  // Called before `main`, by `KnownState`. Gives what was there before, so that a test can put it back.
  using Maker = std::function<std::unique_ptr<State>()>;
  static Maker Register(FSMState state, Maker make);

 protected:
  // Gives conversations a function for as long as the scene runs: Offer("ShakeForever", this, &Cave::Shake), or a lambda.
  template <class T, class F> void Offer(const std::string& name, T* scene, F function) {
    engine::Dialogue::Register(name, scene, function);
    offered_.push_back(name);
  }
  template <class F> void Offer(const std::string& name, F function) { Offer(name, static_cast<engine::Referable*>(this), function); }

 private:
  std::vector<std::string> offered_;
};

template <class T> struct KnownState {
  explicit KnownState(FSMState state) {
    State::Register(state, [] { return std::make_unique<T>(); });
  }
};

}  // namespace game
