#pragma once
#include <algorithm>
#include <string>
#include <vector>

#include "engine/data/Describe.h"

namespace game {

// What was written into one chapter of the journal or one quest: the keys of its entries, in the order in which they
// came.
struct MissionsSaveData {
  std::vector<std::string> saveData;

  bool IsContain(const std::string& entry) const { return std::count(saveData.begin(), saveData.end(), entry); }
  // Adding an entry again changes nothing.
  void Add(const std::string& entry) { if (!IsContain(entry)) saveData.push_back(entry); }

  template <class V> static void Describe(V& v) { FIELDS(saveData); }
};

// All chapters of the journal, or all quests.
struct MissionSaveDataArray {
  std::vector<MissionsSaveData> dataArray;
  template <class V> static void Describe(V& v) { FIELDS(dataArray); }
};

// What the player hasn't looked at yet: item slots, chapters, quests.
struct NewIconData {
  std::vector<bool> newItemArrayBool, newJournalArrayBool, newQuestArrayBool;

  template <class V> static void Describe(V& v) { FIELDS(newItemArrayBool, newJournalArrayBool, newQuestArrayBool); }
};

}  // namespace game
