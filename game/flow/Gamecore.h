#pragma once
#include "engine/objects/Component.h"

namespace game {

// The root of the running game, on an object that outlives all scenes: prepares everything and drives the scene
// machine.
class Gamecore : public engine::Component {
 public:
  // Begins the game at its title, or in one scene, to try it: an `FSMState` or the name of any scene file.
  static bool Open(const std::string& scene = "");
  // `Entry` calls this when everything is there.
  static void EnterFirstScene();

  void OnCreated() override;
  void OnStart() override;
  void OnFrame() override;
  void OnDestroyed() override;
};

// Keeps its object when scenes change.
class DontDestroy : public engine::Component {
 public:
  void OnCreated() override;
};

}  // namespace game
