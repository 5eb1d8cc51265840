#include "game/characters/FisherMan.h"

#include "engine/dialogue/StoryStore.h"

namespace game {

static const engine::Known<FisherMan> known("FisherMan");

bool FisherMan::IsShowingFlute() {
  bool isShown = !engine::Use<engine::StoryStore>().Bool("HideFlute");
  flute->SetActive(isShown);
  return isShown;
}

}  // namespace game
