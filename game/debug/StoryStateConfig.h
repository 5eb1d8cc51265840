#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/data/Type.h"
#include "game/combat/UILogicAura.h"
#include "game/core/FSMState.h"
#include "game/core/NPCType.h"

namespace game {

// The places of the story that a developer can jump to, in the order of the story.
#define STORY_STATES(_)                                                                                               \
  _(None, 0) _(Start, 1) _(LeaveTheJail, 2) _(Onboard, 3)                                                             \
  _(Day1Begin, 4) _(Day1End, 5) _(Night1Begin, 6) _(Night1End, 7)                                                     \
  _(Day2Begin, 8) _(Day2DoneMushroomForest, 9) _(Day2End, 10) _(Night2Begin, 11) _(Night2End, 12)                     \
  _(Day3Begin, 13) _(Day3End, 14) _(Night3Begin, 15) _(Night3End, 16)                                                 \
  _(BloodMoonStart, 17) _(BloodMoonDungeon, 18)                                                                       \
  _(Day4Begin, 19) _(Day4MistForestBottomTreeHouses, 20) _(Day4MistForestMiddleMaze1, 21)                             \
  _(Day4MistForestMiddleDoneRope, 22) _(Day4MistForestMiddleDoneStair, 23) _(Day4Desert1, 24)                         \
  _(Day4DoneParasite, 25) _(Day4KilledSpiderQueen, 26)                                                                \
  _(Night4ArrivedAtToCastle1, 27) _(Night4SewerStarting, 28) _(Night4CastleKitchenStarting, 29)                       \
  _(Night4CastleKitchenStartInvestigation, 30) _(Night4CastleKitchenStartInvestigationPart2, 31)                      \
  _(Night4CastleTowerPuzzle1Start, 32) _(Night4CastleTowerStairs, 33) _(Night4CastleTowerReadyToLeave, 34)            \
  _(Day5ArrivedOnToForest3, 35) _(Day5Begin, 36) _(Day5End, 37) _(Night5Begin, 38)                                    \
  _(JoeEndRich, 39) _(JoeEndPoor, 40) _(JoeEndControlled, 41) _(JoeEndAdventurer, 42)
NAMED_ENUM(StoryState, STORY_STATES)

// Something that has happened by one checkpoint and still holds at those after it, up to `to`.
struct StoryStep {
  StoryState from = StoryState::None, to = StoryState::JoeEndAdventurer;
  FSMState scene = FSMState::None;  // where play goes on from here
  std::string unless;               // nothing of it happens once this record of the story is true
  std::map<std::string, engine::Data> set;
  std::map<std::string, std::string> quests;      // the line that each quest has got
  std::vector<std::vector<std::string>> journal;  // lines by chapter
  std::map<std::string, int> items;
  std::vector<UILogicAura::AuraType> auras;
  std::vector<Companion> companions;

  template <class V> static void Describe(V& v) {
    FIELDS(from, to, scene, unless, set, quests, journal, items, auras, companions);
  }
};

// Puts the running game at a checkpoint: tells the story again from its beginning, as far as that. Which choices the
// player has made on the way stands at the top of the data.
class StoryStateConfig {
 public:
  StoryState storyState = StoryState::None;  // the checkpoint

  // Brings everything about and gives the scene in which play goes on; the caller switches to it.
  FSMState Init() const;

  template <class V> static void Describe(V& v) { FIELDS(story); }

 private:
  static void Apply(const StoryStep& step);
  static void SetTheSaintEnding();
  std::vector<StoryStep> story;
};

}  // namespace game
