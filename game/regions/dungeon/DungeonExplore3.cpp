#include "engine/canvas/Canvas.h"
#include "engine/canvas/Label.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/Sequence.h"
#include "game/core/FSM.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/UILogicBase.h"

using namespace engine;

namespace game {
namespace {

// The hint that a choice is one. The second fork shows it to whoever stands there and says nothing.
class UILogicDungeonExplore3 : public UILogicBase {
 public:
  Ref<CanvasGroup> prompt;
  Ref<Label> choiceTutorialText;

  void ShowChoiceTutorial() {
    LanguageTextConfig::Dress(*choiceTutorialText, &TextSettings::TutorialTextSize);
    constexpr double kFades = 0.3;
    Sequence().Wait(2).Append(Fade(prompt, 1, kFades)).Wait(5).Append(Fade(prompt, 0, kFades)).Link(object);
  }
  void HideTutorial() { prompt->object->SetActive(false); }

  template <class V> static void Describe(V& v) {
    FIELDS(prompt, choiceTutorialText);
    OPERATIONS(ShowChoiceTutorial);
  }

 protected:
  void AwakeInit() override {
    FSM::Instance().StateOut.Subscribe(this, [this](FSMState) { HideTutorial(); });
    Dialogue::Line().Subscribe(this, [this](const Dialogue::State&) { HideTutorial(); });
  }
};

const Known<UILogicDungeonExplore3> known("UILogicDungeonExplore3");

}  // namespace
}  // namespace game
