/*
 * Keeps the picked mushrooms as flags in the story store and shows their number. Counts are worked
 * out from the flags each time, so no separate total can disagree with them. A switch hides itself
 * at the start if its flag is set; a new pick sets the flag first and then sends the fresh count
 * to the panel.
 */
#include "game/regions/mushroomForest/MushroomCounter.h"

#include "engine/core/Log.h"
#include "engine/dialogue/StoryStore.h"
#include "game/core/Play.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {

std::string MushroomCounter::Name(const char* colour, int number) {
  // Red and 2 give "SideQuests.RedMushroomWhiteMushroom.Red2". Picks are stored under these keys,
  // so another spelling would lose those already made.
  return "SideQuests.RedMushroomWhiteMushroom." + std::string(colour) + std::to_string(number);
}

bool MushroomCounter::IsTaken(const char* colour, int number) { return Use<StoryStore>().Bool(Name(colour, number)); }

bool MushroomCounter::Mark(const char* colour, int number) {
  // Count looks only at 0 to 5, so a flag outside that range would never be counted.
  if (number < 0 || number >= kOfEach) {
    Log::Error("There is no mushroom ", colour, number);
    return false;
  }
  if (IsTaken(colour, number)) return false;
  Use<StoryStore>().Set(Name(colour, number), true);
  return true;
}

int MushroomCounter::Count(const char* colour) {
  int count = 0;
  for (int number = 0; number < kOfEach; ++number) count += IsTaken(colour, number);
  return count;
}

void UILogicMushroomForest::OnStart() {
  ShowRedMushroomAmount(MushroomCounter::redMushroomNum());
  ShowWhiteMushroomAmount(MushroomCounter::whiteMushroomNum());
}

namespace {

// A mushroom that can be picked, once and for all.
class MushroomSwitch : public Component {
 public:
  bool isWhite = false;
  int index = 0;  // 0 to 5

  void OnStart() override {
    bool isTaken =
        isWhite ? MushroomCounter::isTheWhiteMushroomTaken(index) : MushroomCounter::isTheRedMushroomTaken(index);
    if (isTaken) object->SetActive(false);
  }

  // Somebody has picked it.
  void MarkMushroom(int number) {
    bool isNew = isWhite ? MushroomCounter::MarkWhiteMushroom(number) : MushroomCounter::MarkRedMushroom(number);
    // A repeated or unknown number ends here, without sound or a change to the panel.
    if (!isNew) return;
    Play("acquireItem");
    if (isWhite) UIProxy::Call(&UILogicMushroomForest::ShowWhiteMushroomAmount, MushroomCounter::whiteMushroomNum());
    else UIProxy::Call(&UILogicMushroomForest::ShowRedMushroomAmount, MushroomCounter::redMushroomNum());
  }

  template <class V> static void Describe(V& v) {
    FIELDS(isWhite, index);
    OPERATIONS(MarkMushroom);
  }
};

const Known<MushroomSwitch> knownSwitch("MushroomSwitch");
const Known<UILogicMushroomForest> knownPanel("UILogicMushroomForest");

}  // namespace
}  // namespace game
