/*
 * Brings a game to the point of the story that `storyState` names. Init goes through the steps in
 * their order and applies those whose range includes that point, to the story's values, the Store
 * and the interface, and returns the scene to begin in. Later steps build on what earlier ones
 * have set, so their order matters.
 */
#include "game/debug/StoryStateConfig.h"

#include "engine/core/Log.h"
#include "engine/dialogue/StoryStore.h"
#include "game/characters/UILogicCompanion.h"
#include "game/core/Config.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"

namespace game {
namespace {

const KnownConfig<StoryStateConfig> known("StoryStateConfig");

engine::StoryStore& Story() { return engine::Use<engine::StoryStore>(); }

}  // namespace

FSMState StoryStateConfig::Init() const {
  FSMState scene = FSMState::None;
  for (const StoryStep& step : story) {
    if (storyState < step.from || storyState > step.to) continue;
    // The last fitting step that names a scene wins, even if its `unless` then keeps the rest of
    // it from being applied.
    if (step.scene != FSMState::None) scene = step.scene;
    if (step.unless.empty() || !Story().Bool(step.unless)) Apply(step);
  }
  // Comes after the loop, because the ending is worked out from values that the steps set.
  if (storyState == StoryState::Night5Begin) SetTheSaintEnding();
  return scene;
}

void StoryStateConfig::Apply(const StoryStep& step) {
  Store& store = Store::Instance();
  for (auto& [name, value] : step.set) Story().Set(name, value);
  for (auto& [quest, line] : step.quests) store.AddQuest(quest, line, false);
  for (size_t chapter = 0; chapter < step.journal.size(); ++chapter)
    for (auto& line : step.journal[chapter]) store.AddJournal(int(chapter), line, false);
  for (auto& [item, count] : step.items) store.AddItem(item, false, count, true);
  for (auto aura : step.auras) UIProxy::Call(&UILogicAura::LearnAura, aura, false);
  for (auto companion : step.companions) UIProxy::Call(&UILogicCompanion::AddCompanion, companion);
}

// How it ends for the Saint follows from what was done to others.
void StoryStateConfig::SetTheSaintEnding() {
  constexpr int kToYourself = 3;
  // The first condition that fits decides: with Meelia taken to the Saint it is 4, even at a
  // Backlash of 120. With none of the first four, an elixir value of 3 gives 0 and any other gives
  // 1.
  int end = Story().Bool("SideQuests.UltimateGoal.TakeMeeliaToTheSaint") ? 4
      : Story().Int("SideQuests.Backlash") >= 100 ? 5
      : !Story().Bool("IsSellswordSaved") ? 3
      : !Story().Bool("TheMainStory.TheTimeTraveler.isPlayerAcceptThePower") ? 2
      : Story().Int("TheMainStory.GiveHemomorphElixirTo") == kToYourself ? 0 : 1;
  Story().Set("TheMainStory.TheSaintEnd", end);
  engine::Log::Info("Show TheSaint End: ", end);
}

}  // namespace game
