#pragma once
#include <string>
#include <vector>

#include "game/core/FSMState.h"
#include "game/core/NPCType.h"
#include "game/core/Singleton.h"

namespace game {

// What a save slot says about its game.
struct DisplayData {
  std::string date;      // "2031/05/09 21:40:00"
  std::string location;  // the name of `state`
  FSMState state = FSMState::None, preState = FSMState::None;
  std::vector<Companion> companions;
  float playTime = 0;  // seconds
  float progress = 0;  // percent of the story
  int timeLine = 0;

  template <class V> static void Describe(V& v) {
    FIELDS(date, location, state, preState, companions, playTime, progress, timeLine);
  }
};

// The numbers of the special save slots, and what the next save will say about itself. (For what designers tune,
// see Config.h.)
class GameSettings : public Singleton<GameSettings> {
 public:
  static constexpr int GLOBAL_SETTINGS_SAVESLOT = 101;
  static constexpr int ACHIEVEMENT_DATA_SLOT = 130;
  static constexpr const char* ACHIEVEMENT_SAVER = "AchievementSaver";

  // Describes the game as it is now; call it before saving.
  void SetDisplayData();
  DisplayData GetDisplayData() const { return displayData_; }

 private:
  DisplayData displayData_;
};

}  // namespace game
