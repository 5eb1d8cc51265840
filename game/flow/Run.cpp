#include "game/flow/Run.h"

#include "game/core/FSM.h"
#include "game/core/UIProxy.h"
#include "game/flow/SceneChange.h"
#include "game/screen/UILogicLocation.h"

namespace game {

void Run::Begin() {
  kept_.clear();
  UIProxy::Call(&UILogicLocation::ClearList);
  SceneChange::Instance().ForgetStates();
  FSM::Instance().gameTime = 0;
}

}  // namespace game
