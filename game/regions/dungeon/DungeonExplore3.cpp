#include "engine/canvas/Canvas.h"
#include "engine/canvas/Label.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/Sequence.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/screen/Exits.h"

using namespace engine;

namespace game {
namespace {

// The hint that a choice is one.
class UILogicDungeonExplore3 : public UILogicBase {
 public:
  Ref<CanvasGroup> prompt;
  Ref<Label> choiceTutorialText;

  void ShowChoiceTutorial() {
    LanguageTextConfig::Dress(*choiceTutorialText, &TextSettings::TutorialTextSize);
    Sequence().Wait(2).Call([this] { Fade(prompt, 1, 0.3).Link(object); }).Wait(5).Call([this] { Fade(prompt, 0, 0.3).Link(object); }).Link(object);
  }
  void HideTutorial() { prompt->object->SetActive(false); }

  template <class V> static void Describe(V& v) { FIELDS(prompt, choiceTutorialText); }
};

// The second fork: one way is forbidden, the other has a mat.
class DungeonExplore3 : public State {
 public:
  void Awake() override {
    PlayerData::Instance().SetBattle(false);
    PlayerData::Instance().isPlayerPointerOn = false;
    OfferExits(this, {.left = &DungeonExplore3::TurnLeft, .right = &DungeonExplore3::TurnRight});
    UIProxy::Call(&UILogicDungeonExplore3::ShowChoiceTutorial);
  }
  void OnDestroy() override { UIProxy::Call(&UILogicDungeonExplore3::HideTutorial); }

 private:
  void TurnLeft() { Dialogue::Start("Enter/DungeonExplore/Explore3TurnLeft"); }
  void TurnRight() { Dialogue::Start("Enter/DungeonExplore/Explore3TurnRight"); }
};

const KnownState<DungeonExplore3> known(FSMState::DungeonExplore3);
const Known<UILogicDungeonExplore3> knownPanel("UILogicDungeonExplore3");

}  // namespace
}  // namespace game
