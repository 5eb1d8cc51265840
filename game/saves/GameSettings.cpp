#include "game/saves/GameSettings.h"

#include "engine/app/Application.h"
#include "engine/dialogue/StoryStore.h"
#include "game/characters/UILogicCompanion.h"
#include "game/core/FSM.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"

namespace game {

void GameSettings::SetDisplayData() {
  FSM& fsm = FSM::Instance();
  displayData_.date = engine::Application::LocalTime();
  displayData_.state = fsm.curStateEnum == FSMState::Dead ? fsm.preStateEnum : fsm.curStateEnum;
  displayData_.preState = fsm.preStateEnum;
  displayData_.location = engine::NameOf(displayData_.state);
  displayData_.companions = UIProxy::Call(&UILogicCompanion::GetCurrentCompanionAry);
  displayData_.playTime = float(fsm.gameTime);
  displayData_.progress = Store::Instance().GetProgress();
  displayData_.timeLine = engine::Use<engine::StoryStore>().Int("TimeLine");
}

}  // namespace game
