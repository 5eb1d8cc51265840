#pragma once
#include <string>

#include "engine/data/Data.h"
#include "game/core/SaveRecords.h"
#include "game/core/Singleton.h"
#include "game/saves/GameSettings.h"

namespace game {

// Saves and loads the game in its slots. A loaded slot first waits here, checked and whole, until the scene
// `LoadingSavingFile` puts it in the place of the running game.
class SaveLoadManager : public Singleton<SaveLoadManager> {
 public:
  // Tells the save system what the game keeps in a slot; call once at the start.
  void Awake();

  // Both answer with nothing when all went well, else with the reason, fit to be shown. A slot that can't be loaded
  // leaves the running game as it is.
  std::string Save(int slot);
  std::string Load(int slot);
  // What a slot says about its game; false when it is empty, or damaged: then `why` says so.
  static bool Describe(int slot, DisplayData& display, std::string* why = nullptr);

  // `LoadingSavingFile` does these in turn: the companions' characters are fetched, everything is put in place, the
  // saved scene is entered, and what was kept here is dropped.
  void RequestCompanions();
  void LoadingDataFromSaveSlot();
  void LoadState();
  void Reset() { loaded_ = {}; }

 private:
  struct Loaded {
    engine::Data story;  // the old scene may write into the running one until it is gone
    DisplayData display;
    MissionSaveDataArray journal, quests;
    NewIconData marks;
    PlayerSaveData player;
  };
  Loaded loaded_;
};

}  // namespace game
