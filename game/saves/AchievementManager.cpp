/*
 * Keeps the names of the achievements reached, each once, in a record of its own. Each new one is
 * added to the list as last stored, and the whole list is written back.
 */
#include "game/saves/AchievementManager.h"

#include <algorithm>

#include "engine/core/Log.h"
#include "engine/saves/Saves.h"
#include "game/saves/GameSettings.h"

namespace game {

static constexpr int kSlot = GameSettings::ACHIEVEMENT_DATA_SLOT;
static constexpr const char* kList = "achievementList";

void AchievementManager::Init() {
  engine::Data record = engine::Saves::ReadRecord(kSlot, GameSettings::ACHIEVEMENT_SAVER);
  // Without a record the list in memory stays as it is.
  if (!record) return;
  achievementList_.clear();
  for (auto& name : record[kList].Items()) Add(name.Text());
}

bool AchievementManager::Add(const std::string& name) {
  bool isNew = std::find(achievementList_.begin(), achievementList_.end(), name) == achievementList_.end();
  if (isNew) achievementList_.push_back(name);
  return isNew;
}

void AchievementManager::GetAchievement(const std::string& name) {
  Init();  // another game of the same player may have reached some meanwhile
  if (!Add(name)) return;
  engine::Data record;
  record.Set(kList, engine::WriteValue(achievementList_));
  std::string why = engine::Saves::WriteRecord(kSlot, GameSettings::ACHIEVEMENT_SAVER, record);
  // After a failed write the name lasts only until an Init that finds a record replaces the list;
  // then it counts as new again.
  if (!why.empty()) engine::Log::Warning("The achievement ", name, " can't be kept: ", why);
}

}  // namespace game
