#include "game/flow/Run.h"

#include "game/core/UIProxy.h"
#include "game/flow/FSM.h"
#include "game/screen/UILogicLocation.h"

namespace game {

void Run::Begin() {
  kept_.clear();
  UIProxy::Call(&UILogicLocation::ClearList);
  FSM::Instance().ForgetStates();
  FSM::Instance().gameTime = 0;
}

}  // namespace game
