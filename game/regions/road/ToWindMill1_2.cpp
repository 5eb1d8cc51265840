#include "engine/objects/World.h"
#include "game/core/State.h"

using namespace engine;

namespace game {
namespace {

// The meadow with the two cows. The talk in which somebody needs beef says which of them still stand there.
class ToWindMill1_2 : public State {
 public:
  void Awake() override {
    bigCow_ = Find("bigCow");
    smallCow_ = Find("smallCow");
    Offer("SetCowAlive", this, &ToWindMill1_2::SetCowAlive);
  }

 private:
  void SetCowAlive(bool isBigCowAlive, bool isSmallCowAlive) {
    if (bigCow_) bigCow_->SetActive(isBigCowAlive);
    if (smallCow_) smallCow_->SetActive(isSmallCowAlive);
  }
  Ref<Object> bigCow_, smallCow_;
};

const KnownState<ToWindMill1_2> known(FSMState::ToWindMill1_2);

}  // namespace
}  // namespace game
