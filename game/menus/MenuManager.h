#pragma once
#include "game/core/SaveRecords.h"
#include "game/core/Singleton.h"

namespace game {

// The book: items, quests and the journal.
class MenuManager : public engine::Component, public MonoSingleton<MenuManager> {
 public:
  // A new game begins with an empty book.
  virtual void ClearData() = 0;
  virtual float GetProgress() = 0;  // of the whole story, in percent

  // For saves. Loaded arrays always have their full length.
  virtual MissionSaveDataArray GetJournalSaveData() = 0;
  virtual MissionSaveDataArray GetQuestSaveData() = 0;
  virtual NewIconData GetNewIconData() = 0;
  virtual void LoadJournal(const MissionSaveDataArray& journal) = 0;
  virtual void LoadQuest(const MissionSaveDataArray& quests) = 0;
  virtual void LoadItems() = 0;
  virtual void LoadNewIconData(const NewIconData& marks) = 0;
};

}  // namespace game
