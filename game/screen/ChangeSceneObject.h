#pragma once
#include "engine/objects/Component.h"
#include "engine/tweens/Sequence.h"
#include "game/core/FSMState.h"

namespace game {

// A way out that stands in the scene itself: a door, a cellar hatch, a zip line. Data binds it to a tap:
//   Tap = { call("ChangeSceneObject.ChangeScene", "CastleHall") }
class ChangeSceneObject : public engine::Component {
 public:
#define ENTER_SOUNDS(_) _(none, 0) _(smallDoor, 1) _(mediumDoor, 2) _(bigDoor, 3) _(zipline, 4)
  enum class EnterSoundType : int { ENTER_SOUNDS(NAMED_ENUM_MEMBER) };

  EnterSoundType enterSoundType = EnterSoundType::none;
  float delayPlaySound = 0, delayChangeScene = 0;  // seconds, both from the call

  // Takes the player out of here; from now on he can do nothing else. Without a scene it stays as it was.
  void ChangeScene(FSMState scene);
  void PlaySound(EnterSoundType type);

  template <class V> static void Describe(V& v) {
    FIELDS(enterSoundType, delayPlaySound, delayChangeScene);
    OPERATIONS(ChangeScene);
  }

 private:
  engine::Tween leaving_;
};

inline std::span<const engine::EnumName> Names(ChangeSceneObject::EnterSoundType) {
  static constexpr engine::EnumName all[] = {ENTER_SOUNDS(NAMED_ENUM_NAME)};
  return all;
}

}  // namespace game
