#pragma once
#include "engine/core/Event.h"
#include "game/core/FSMState.h"
#include "game/core/Singleton.h"

namespace game {

// Where the player is, and the only road from one scene to the next. Everybody may ask for a switch; `SceneChange`,
// which knows all that a scene leaves behind, carries it out.
class FSM : public Singleton<FSM> {
 public:
  engine::Event<FSMState> StateOut;  // with the scene that has ended
  engine::Event<FSMState> StateIn;   // with the scene that comes, before it loads

  FSMState curStateEnum = FSMState::Entry;  // already the new one while the old one can still be seen
  FSMState preStateEnum = FSMState::None;
  bool isSceneTransited = false;  // from the start of a switch until the new scene is awake: ignore taps and keys
  double gameTime = 0;            // seconds played, saved and loaded with the game

  // Goes to another scene. Ignored while a switch is under way.
  void Switch(FSMState to) { asked(to); }
  engine::Event<FSMState> asked;
};

}  // namespace game
