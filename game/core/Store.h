#pragma once
#include <array>
#include <string>

#include "engine/core/Event.h"
#include "game/core/SaveRecords.h"
#include "game/core/Singleton.h"

namespace game {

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
  // The line that tells why a quest can't be won any more. It goes when the quest is taken up again.
  static std::string WhyLost(const std::string& quest) { return quest + "_Failed"; }
  void SetQuestSuccess(std::string quest);
  void SetQuestFailure(std::string quest);
  void SetQuestAbandoned(std::string quest);

  // All lines of a chapter or a log as one text, in the current language.
  static std::string Tell(const MissionsSaveData& lines);

  // How much of the story has been seen, 0 to 100.
  float GetProgress() const;
  int GetTimeLine() const;
  void ClearData();
  // After a load, when the story's records are there: the journal, the logs and their marks as they were saved, and the
  // bag as the records have it. What is missing is empty.
  void Load(MissionSaveDataArray journal, MissionSaveDataArray quests, NewIconData marks);

  const std::array<MyItemData, kItems>& Items() const { return myItems; }
  const MissionSaveDataArray& Journal() const { return journalSaveData; }
  const MissionSaveDataArray& Quests() const { return questContextSaveData; }
  // What the player has not looked at yet; the book takes the marks away.
  NewIconData badges;

  // Raised when the bag, the journal or a log has changed; `gained` when there is something new to look at; `loaded`
  // when all of it was replaced, `cleared` when all of it is gone.
  engine::Event<> changed, gained, loaded, cleared;
  // What the screen shows of it at once: a line of news, and the card of a slot.
  engine::Event<const std::string&> news;
  engine::Event<int> heldUp;

 private:
  static int SlotOf(const std::string& name);
  void SetCount(const std::string& name, int slot, int count);
  void MakeRoom();  // for as many as the book can show
  void LoadItems();

  std::array<MyItemData, kItems> myItems;
  MissionSaveDataArray journalSaveData, questContextSaveData;
};

}  // namespace game
