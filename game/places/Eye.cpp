#include "game/places/Eye.h"

#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

namespace game {

static const engine::Known<Eye> known("Eye");

void Eye::OnFrame() {
  const engine::Transform& own = object->transform;
  UIProxy::Call(&UILogicCamera::LookFrom, own.LocalPosition(), own.LocalRotation());
}

void Eye::OnDisabled() {
  // When the whole game ends, the panels may be gone before the places.
  bool arePanelsHere = engine::Services::Running() && engine::Services::Current().Has<UIManager>();
  if (arePanelsHere) UIProxy::Call(&UILogicCamera::GoHome);
}

}  // namespace game
