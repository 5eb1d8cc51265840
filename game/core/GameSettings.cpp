/*
 * Gathers what describes a saved game to the player, such as time, place, companions and progress,
 * into `displayData_`. The values are copied from the running game at the moment of the call, so
 * `SetDisplayData` has to run again whenever they should be up to date.
 */
#include "game/core/GameSettings.h"

#include <ctime>

#include "engine/dialogue/StoryStore.h"
#include "game/combat/UILogicCompanion.h"
#include "game/core/FSM.h"
#include "game/core/UIProxy.h"
#include "game/menus/Store.h"

namespace game {
namespace {

std::string Now() {
  // The format yields exactly 19 characters for a four-digit year, and the closing zero makes 20.
  // A longer format needs a larger array, because `strftime` leaves the contents undefined when
  // the text doesn't fit.
  char text[20];
  std::time_t now = std::time(nullptr);
  // Fields run from year to second with leading zeros, so comparing two such texts also compares
  // their times. `localtime` uses storage shared by the whole process, which is why its result is
  // formatted at once and not kept.
  std::strftime(text, sizeof(text), "%Y/%m/%d %H:%M:%S", std::localtime(&now));
  return text;
}

}  // namespace

void GameSettings::SetDisplayData() {
  FSM& fsm = FSM::Instance();
  displayData_.date = Now();
  // Death is a state of its own, but the entry should show a place: a player who died in `Church`
  // gets `Church` here, and `preState` below then holds the same value.
  displayData_.state = fsm.curStateEnum == FSMState::Dead ? fsm.preStateEnum : fsm.curStateEnum;
  displayData_.preState = fsm.preStateEnum;
  // Must follow the line that sets `state`. This is the state's enumeration name, not the scene
  // from `SceneOf`: `ToBeach` stays "ToBeach".
  displayData_.location = engine::NameOf(displayData_.state);
  displayData_.companions = UIProxy::Call(&UILogicCompanion::GetCurrentCompanionAry);
  // A `float` holds whole seconds exactly up to 16,777,216, about 194 days; the exact time stays
  // in `gameTime`.
  displayData_.playTime = float(fsm.gameTime);
  displayData_.progress = Store::Instance().GetProgress();
  displayData_.timeLine = engine::Use<engine::StoryStore>().Int("TimeLine");
}

}  // namespace game
