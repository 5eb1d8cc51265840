#pragma once
#include <algorithm>
#include <string>
#include <vector>

#include "engine/data/Type.h"
#include "game/core/PlayerBaseSettings.h"

namespace game {

// What was written into one chapter of the journal or one quest: the keys of its entries, in the order in which they
// came.
struct MissionsSaveData {
  std::vector<std::string> saveData;

  bool IsContain(const std::string& entry) const { return std::count(saveData.begin(), saveData.end(), entry); }
  // Adding an entry again changes nothing.
  void Add(const std::string& entry) { if (!IsContain(entry)) saveData.push_back(entry); }
  void Remove(const std::string& entry) { std::erase(saveData, entry); }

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

// The player's statistics as a saved page has them. The fields that are listed here are only kept: no rule reads them.
struct PlayerSaveData : PlayerBaseSettings {
  float lightningStrikePoiseDamage = 1000, lightningStrikeCost = 50, executionTreshold = 0.2f;
  float healthRegAuraCost = 30, lightningBladeAuraCost = 30, fortificationAuraCost = 30;

  template <class V> static void Describe(V& v) {
    BASE(PlayerBaseSettings);
    FIELDS(lightningStrikePoiseDamage, lightningStrikeCost, executionTreshold);
    FIELDS(healthRegAuraCost, lightningBladeAuraCost, fortificationAuraCost);
  }
};

}  // namespace game

// Pages call the magic power `magicSpell`; older ones have it under its own name.
template <> struct engine::Convert<game::PlayerSaveData> {
  static void Read(Data data, game::PlayerSaveData& value, Reading& reading) {
    if (data["magicSpell"]) data.Set("magicPower", data["magicSpell"]);
    data.Remove("magicSpell");
    TypeOf<game::PlayerSaveData>().Read(data, &value, reading);
  }
  static Data Write(const game::PlayerSaveData& value) {
    Data data = TypeOf<game::PlayerSaveData>().Write(&value);
    data.Set("magicSpell", data["magicPower"]);
    data.Remove("magicPower");
    return data;
  }
};
