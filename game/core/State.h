#pragma once
#include <functional>
#include <memory>
#include <set>

#include "engine/core/Signals.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/FSMState.h"

namespace game {

// What happens in one scene beyond what its data says (`Visit`). Derive a class with the name of its `FSMState` and
// announce it in its .cpp:
//   static const KnownState<CastleHall> known(FSMState::CastleHall);
// The scene machine keeps the last five and wakes them again with their fields as they were.
//
// What a scene offers, hears or plans ends with it by itself.
class State : public engine::Referable {
 public:
  virtual ~State() = default;

  // Each time the scene is entered: what its talks may call. `--check` asks for it without the scene.
  virtual void OfferFunctions() {}
  // Ask here for the characters, spawners and bosses that the scene needs; the screen stays black until they came.
  virtual void LoadOthers() {}
  // Each time the scene is entered: set the arrows, listen.
  virtual void Awake() {}
  // Right after `Awake`: begin what happens by itself.
  virtual void Start() {}
  virtual void Update() {}
  // The scene is left: put back what it changed elsewhere.
  virtual void OnDestroy() {}
  // The scene machine ends a scene with this: `OnDestroy`, then everything that ends by itself.
  void Leave();

  // Makes the state of a scene; one without a class of its own has only its data.
  static std::unique_ptr<State> Make(FSMState state);
  // What the class of a scene offers, by name.
  static std::set<std::string> FunctionsOf(FSMState state);
  // Whether the scene has a class of its own.
  static bool IsWritten(FSMState state);
  // Called before `main`, by `KnownState`. Gives what was there before, so that a test can put it back.
  using Maker = std::function<std::unique_ptr<State>()>;
  static Maker Register(FSMState state, Maker make);

 protected:
  // Gives conversations a function: Offer("ShakeForever", this, &Cave::Shake), or a lambda.
  template <class T, class F> void Offer(const std::string& name, T* scene, F function) {
    engine::Dialogue::Register(name, scene, function);
    functions_.insert(name);
  }
  template <class F> void Offer(const std::string& name, F function) {
    Offer(name, static_cast<engine::Referable*>(this), function);
  }

  // Listens to what others broadcast: Hear(this, &Cave::OnWon). What OnWon takes, such as a
  // `const BattleManager::MinionBattleEnd&`, says what it hears.
  template <class T, class C, class R, class Record> void Hear(T* scene, R (C::*handler)(const Record&)) {
    engine::Subscribe<Record>(scene, handler);
    endings_.push_back([=] { engine::Unsubscribe<Record>(scene, handler); });
  }

  static engine::StoryStore& Story() { return engine::Use<engine::StoryStore>(); }
  // A part of the scene by its name, also while it is hidden.
  static engine::Ref<engine::Object> Part(const std::string& name) { return engine::Resolve(name); }

  // A timeline of the scene: Plan().Wait(3).Call(...). What hasn't come when the scene is left never comes.
  engine::Sequence Plan();
  // Does one thing later: After(3, [] { Dialogue::Start("EscapeTheJail/Dungeon1_1"); })
  void After(double seconds, std::function<void()> step) { Plan().Wait(seconds).Call(std::move(step)); }

 private:
  std::vector<std::function<void()>> endings_;
  std::set<std::string> functions_;
};

template <class T> struct KnownState {
  explicit KnownState(FSMState state) {
    State::Register(state, [] { return std::make_unique<T>(); });
  }
};

}  // namespace game
