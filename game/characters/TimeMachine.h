#pragma once
#include <vector>

#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"

namespace game {

// The time machine as it stands in a scene: it comes out of nowhere, opens its door slowly, and sometimes there is
// somebody in it.
class TimeMachine : public engine::Component {
 public:
  void SetColor(engine::Color color);
  void FadeIn() { FadeTo(1); }
  void FadeOut() { FadeTo(0); }
  void SetScientistActive(bool isActive) { scientist->SetActive(isActive); }

  void OpenTheDoor() { Swing(true); }
  void CloseTheDoor() { Swing(false); }
  void OpenDoorImmediately() { Place(true); }
  void CloseDoorImmediately() { Place(false); }
  // Not while it swings.
  void ToggleDoor();
  // One time in five, while it is here.
  void RandomPlayNoiseSound();

  bool isOpen = true;

  template <class V> static void Describe(V& v) {
    FIELDS(door, scientist, doorOpenPos, doorOpenRotation, doorClosePos, doorCloseRotation);
    OPERATIONS(ToggleDoor, RandomPlayNoiseSound);
  }

 private:
  const std::vector<engine::Ref<engine::SpriteRenderer>>& Sprites();
  void FadeTo(float alpha);
  void Swing(bool open);
  void Place(bool open);

  engine::Ref<engine::Object> door, scientist;
  engine::Vec3 doorOpenPos{-1.85f, 3.44f, 0}, doorOpenRotation;
  engine::Vec3 doorClosePos{-0.967f, 3.089f, 0}, doorCloseRotation{0, 0, 26.7f};
  std::vector<engine::Ref<engine::SpriteRenderer>> srArray;  // taken when somebody first needs them
  bool isReadyToMoveTheDoor = true;
};

}  // namespace game
