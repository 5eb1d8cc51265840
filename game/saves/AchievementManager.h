#pragma once
#include <string>
#include <vector>

#include "game/core/Enum.h"
#include "game/core/Singleton.h"

namespace game {

#define ACHIEVEMENTS(_) \
  _(JoesDream, 0) _(TheAmazingStone, 1) _(OniTheOnly, 2) _(TheMovingStatue, 3) _(FishingMaster, 4)        \
  _(TheMeaningOfLife, 5) _(TheSecretInConfessionRoom, 6) _(RedMushroomWhiteMushroom, 7) _(TheStalker, 8)  \
  _(SubGodfather, 9) _(Gamble, 10) _(GoodToBeAlive, 11) _(Twins, 12) _(HeroDogs, 13) _(Cycle, 14)         \
  _(AelredChest, 15) _(TinasQuest, 16) _(FreeSellsword, 17) _(ResurrectingTheWitch, 18)                   \
  _(VazevEnding1, 19) _(VazevEnding2, 20) _(VazevEnding3, 21) _(VazevEnding4, 22) _(SaintEnding1, 23)     \
  _(SaintEnding2, 24) _(SaintEnding3, 25) _(SaintEnding4, 26) _(SaintEnding5, 27) _(SaintEnding6, 28)     \
  _(JoyValleyEnding1, 29) _(JoyValleyEnding2, 30) _(JoyValleyEnding3, 31) _(JoyValleyEnding4, 32)         \
  _(thankYou, 33)
NAMED_ENUM(AchievementType, ACHIEVEMENTS)

// Endings and side quests that the player has reached in whatever game. They lie in a slot of their own, which no
// other save touches.
class AchievementManager : public Singleton<AchievementManager> {
 public:
  AchievementManager() { Init(); }
  // Reads them anew; the title calls this each time it opens.
  void Init();
  // Kept on the disk at once. A quest is achieved under its title.
  void GetAchievement(const std::string& name);
  void GetAchievement(AchievementType achievement) { GetAchievement(engine::NameOf(achievement)); }
  // All so far, in their order, each once however often it was reached.
  const std::vector<std::string>& All() const { return achievementList_; }

 private:
  bool Add(const std::string& name);  // whether it wasn't there yet
  std::vector<std::string> achievementList_;
};

}  // namespace game
