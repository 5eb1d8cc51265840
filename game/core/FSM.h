#pragma once
#include <deque>
#include <memory>
#include <vector>

#include "engine/core/Event.h"
#include "engine/objects/Routine.h"
#include "game/core/Singleton.h"
#include "game/core/State.h"

namespace game {

// The scene machine, the only road from one scene to the next. A switch ends the old scene behind a black screen,
// puts the managers of a scene back, loads, waits for everybody who was asked for, and wakes the new scene.
class FSM : public Singleton<FSM> {
 public:
  engine::Event<FSMState> StateOut;  // with the scene that has ended
  engine::Event<FSMState> StateIn;   // with the scene that comes, before it loads

  FSMState curStateEnum = FSMState::Entry;  // already the new one while the old one can still be seen
  FSMState preStateEnum = FSMState::None;
  bool isSceneTransited = false;  // from the start of a switch until the new scene is awake: ignore taps and keys
  double gameTime = 0;            // seconds played, saved and loaded with the game

  // Goes to another scene. Ignored while a switch is under way.
  void Switch(FSMState to);

  // `Gamecore` calls these.
  void Awake();
  void Update();
  void OnDestroy();

  // Drops the remembered scenes, so that the next visit finds each as new. The current one stays.
  void ForgetStates();
  struct Pooled { FSMState name; std::shared_ptr<State> state; };
  const std::deque<Pooled>& GetStatePool() const { return pool_; }

 private:
  static constexpr size_t kMostPooled = 5;
  std::shared_ptr<State> GetCurrentState(FSMState state);
  engine::Routine LoadScene(std::string scene);
  void ResetValues();
  void InitCurState();

  std::shared_ptr<State> current_;
  std::deque<Pooled> pool_;                     // in the order of creation
  std::vector<std::shared_ptr<State>> left_;    // may still be running the call that left them
  bool switching_ = false;
};

// Hosts the routine that changes scenes; lies on an object that outlives them.
class FSMCoroutine : public engine::Component, public MonoSingleton<FSMCoroutine> {};

}  // namespace game
