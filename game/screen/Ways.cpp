/*
 * Offers a scene's exits as arrows when it starts, and shows a banner if `place` is set. An
 * arrow's action moves the camera, except on the way back, then `Leave` plays a footstep and
 * switches the state.
 */
#include "game/screen/Ways.h"

#include "game/core/AudioManager.h"
#include "game/core/FSM.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicMovement.h"

namespace game {

static const engine::Known<Ways> known("Ways");

void Ways::OnStart() {
  if (State::IsWritten(FSM::Instance().curStateEnum)) return;
  // An exit left at `None` gives an empty action, which keeps its arrow hidden.
  auto way = [this](FSMState to, void (Ways::*move)()) { return to == FSMState::None ? MoveAction() : MoveAction(this, move); };
  UIProxy::Call(&UILogicMovement::AssignButtons, way(forward, &Ways::MoveForward), way(left, &Ways::MoveLeft), way(right, &Ways::MoveRight), way(backward, &Ways::MoveBackward));
  if (place.empty()) return;
  // The colour is set before the banner is shown.
  UIProxy::Call(&UILogicLocation::SetColor, color);
  UIProxy::Call(&UILogicLocation::Show, place, false);
}

void Ways::MoveForward() { UIProxy::Call(&UILogicCamera::ZoomIn), Leave(forward); }
void Ways::MoveLeft() { UIProxy::Call(&UILogicCamera::ZoomLeft), Leave(left); }
void Ways::MoveRight() { UIProxy::Call(&UILogicCamera::ZoomRight), Leave(right); }
void Ways::MoveBackward() { Leave(backward); }

void Ways::Leave(FSMState to) {
  AudioManager::Instance().PlayFootStep(ground);
  FSM::Instance().Switch(to);
}

}  // namespace game
