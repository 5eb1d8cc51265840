#pragma once
#include <array>
#include <set>
#include <string>
#include <vector>

#include "engine/core/Event.h"
#include "engine/data/Type.h"
#include "game/core/Singleton.h"

namespace game {

// An ordered list of text keys without doubles: a chapter of the journal, or the log of a quest.
struct MissionsSaveData {
  std::vector<std::string> saveData;
  bool Has(const std::string& line) const;
  void Add(const std::string& line);
  template <class V> static void Describe(V& v) { v.Field("saveData", &MissionsSaveData::saveData); }
};

struct MissionSaveDataArray {
  std::vector<MissionsSaveData> dataArray;
  template <class V> static void Describe(V& v) { v.Field("dataArray", &MissionSaveDataArray::dataArray); }
};

// What the player has not looked at yet.
struct NewIconData {
  std::vector<bool> newItemArrayBool, newJournalArrayBool, newQuestArrayBool;
  template <class V> static void Describe(V& v) {
    v.Field("newItemArrayBool", &NewIconData::newItemArrayBool);
    v.Field("newJournalArrayBool", &NewIconData::newJournalArrayBool);
    v.Field("newQuestArrayBool", &NewIconData::newQuestArrayBool);
  }
};

// One row of the bag; a count of 0 leaves it listed in grey.
struct MyItemData {
  std::string itemName;
  int numItems = 0;
};

// What the player carries, knows and has promised. The book shows it, conversations and scenes change it. Facts that
// conversations test lie in the story's records; this keeps what only the book needs.
class Store : public engine::Referable, public Singleton<Store> {
 public:
  static constexpr int kItems = 40, CHAPTER_SIZE = 4, QUEST_SIZE = 20;
  static constexpr float TOTALSTORYSTAGE = 54;

  Store();
  // Adds an item; the count only matters for those that stack. With `showPicture` its card is held up.
  void AddItem(std::string name, bool showPicture, int count, bool showAlert);
  void ReduceItem(std::string name, int count);
  bool IsItemAcquired(const std::string& name) const;
  bool IsItemOwn(const std::string& name) const;
  std::string GetItemDesc(int slot) const;

  void AddJournal(int chapter, std::string line, bool showAlert);
  static std::string GetJournalTitle(int chapter);
  void AddQuest(std::string quest, std::string line, bool showAlert);
  static int GetQuestIndex(const std::string& quest);
  void SetQuestSuccess(std::string quest);
  void SetQuestFailure(std::string quest);
  void SetQuestAbandoned(std::string quest);

  // How much of the story has been seen, 0 to 100.
  float GetProgress() const;
  int GetTimeLine() const;
  void ClearData();
  // After a load: the bag as the story's records have it.
  void LoadItems();

  const std::array<MyItemData, kItems>& Items() const { return myItems; }
  // Live: the savers write and replace them.
  MissionSaveDataArray& Journal() { return journalSaveData; }
  MissionSaveDataArray& Quests() { return questContextSaveData; }
  const MissionSaveDataArray& Journal() const { return journalSaveData; }
  const MissionSaveDataArray& Quests() const { return questContextSaveData; }
  NewIconData badges;

  // Raised when the bag, the journal or a log has changed; `gained` when there is something new to look at.
  engine::Event<> changed, gained;

 private:
  static int SlotOf(const std::string& name);
  void SetCount(const std::string& name, int slot, int count);

  std::array<MyItemData, kItems> myItems;
  MissionSaveDataArray journalSaveData, questContextSaveData;
};

}  // namespace game
