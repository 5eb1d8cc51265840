#pragma once
#include "engine/objects/Component.h"
#include "game/core/FSMState.h"
#include "game/screen/UILogicLocation.h"

namespace game {

// The ways out of a scene that needs no class of its own: an arrow for each, the step into the picture, and the banner
// with the place's name. Once the scene has a class, that one decides.
//   Ways = { left = "Island1_1_Branch", right = "Island1_2", ground = "Grass", place = "Island1_1" }
class Ways : public engine::Component {
 public:
  FSMState forward = FSMState::None, left = FSMState::None, right = FSMState::None, backward = FSMState::None;
  std::string ground = "Grass";  // what steps sound like
  std::string place;             // the key of its name
  UILogicLocation::ColorType color = UILogicLocation::ColorType::lightBrown;

  void MoveForward();
  void MoveLeft();
  void MoveRight();
  void MoveBackward();

  void OnStart() override;
  template <class V> static void Describe(V& v) { FIELDS(forward, left, right, backward, ground, place, color); }

 private:
  void Leave(FSMState to);
};

}  // namespace game
