#pragma once
#include <deque>
#include <memory>
#include <vector>

#include "engine/objects/Routine.h"
#include "game/core/Singleton.h"
#include "game/core/State.h"

namespace game {

// Carries out what `FSM::Switch` asks for. A switch ends the old scene behind a black screen, puts the managers of a
// scene back, loads, waits for everybody who was asked for, and wakes the new scene.
class SceneChange : public Singleton<SceneChange>, public engine::Referable {
 public:
  // `Gamecore` calls these.
  void Awake();
  void Update();
  void OnDestroy();

  // Drops the remembered scenes, so that the next visit finds each as new. The current one stays.
  void ForgetStates();

 private:
  static constexpr size_t kMostPooled = 5;
  struct Pooled { FSMState name; std::shared_ptr<State> state; };
  void Switch(FSMState to);
  std::shared_ptr<State> GetCurrentState(FSMState state);
  engine::Routine LoadScene(std::string scene);
  void ResetValues();
  void InitCurState();

  std::shared_ptr<State> current_;
  std::deque<Pooled> pool_;                   // in the order of creation
  std::vector<std::shared_ptr<State>> left_;  // may still be running the call that left them
  bool switching_ = false;
};

// Hosts the routine that changes scenes; lies on an object that outlives them.
class FSMCoroutine : public engine::Component, public MonoSingleton<FSMCoroutine> {};

}  // namespace game
