#pragma once
#include "engine/animation/Animator.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/Sequence.h"
#include "game/core/FSMState.h"
#include "game/core/UILogicBase.h"

namespace game {

// The hints of the first hours: a paper hand shows how to cut, where the book hangs and what arrows are for. Hints take
// no touches; whoever shows one decides what the player can do meanwhile.
class UILogicTutorial : public UILogicBase {
 public:
  // For 13 seconds, in place of the book's hint.
  void ShowSliceTutorial();
  // The same, for what looks back.
  void ShowSliceMonsterTutorial();
  // When the player has cut what there was to cut.
  void EndSliceTutorial();
  // Stays, over darkness, until the next hint.
  void ShowMenuTutorial();
  void ShowControlTutorial();
  // A finger that holds on.
  void LongClick() { subAnimator->SetTrigger("LongClick"); }
  void SetSliceText();
  void SetMovementText();
  void SetMenuButtonText();

  template <class V> static void Describe(V& v) {
    v.Field("rootAnimator", &UILogicTutorial::rootAnimator);
    v.Field("subAnimator", &UILogicTutorial::subAnimator);
    v.Field("sliceTutorialText", &UILogicTutorial::sliceTutorialText);
    v.Field("controlTutorialText", &UILogicTutorial::controlTutorialText);
    v.Field("menuTutorialText", &UILogicTutorial::menuTutorialText);
    v.Field("menuTutorial", &UILogicTutorial::menuTutorial);
    v.Field("menuTutorialBlackScreen", &UILogicTutorial::menuTutorialBlackScreen);
    v.Operation("ShowSliceTutorial", &UILogicTutorial::ShowSliceTutorial);
    v.Operation("ShowMenuTutorial", &UILogicTutorial::ShowMenuTutorial);
    v.Operation("ShowControlTutorial", &UILogicTutorial::ShowControlTutorial);
    v.Operation("LongClick", &UILogicTutorial::LongClick);
    v.Operation("SetSliceText", &UILogicTutorial::SetSliceText);
    v.Operation("SetMovementText", &UILogicTutorial::SetMovementText);
    v.Operation("SetMenuButtonText", &UILogicTutorial::SetMenuButtonText);
  }

 protected:
  void AwakeInit() override;

 private:
  void HideMenuTutorial();
  void Leave(FSMState);

  engine::Ref<engine::Animator> rootAnimator, subAnimator;
  engine::Ref<engine::Label> sliceTutorialText, controlTutorialText, menuTutorialText;
  engine::Ref<engine::Object> menuTutorial, menuTutorialBlackScreen;
  engine::Sequence sliceSequence, menuSequece, controlSequence;
};

// The hint for the buttons at the side, where the player's auras hang.
class UILogicPuzzleTutorial : public UILogicBase {
 public:
  void ShowSideButtonTutorial();

  template <class V> static void Describe(V& v) {
    v.Field("sideButtonsText", &UILogicPuzzleTutorial::sideButtonsText);
    v.Field("rootAnimator", &UILogicPuzzleTutorial::rootAnimator);
    v.Operation("ShowSideButtonTutorial", &UILogicPuzzleTutorial::ShowSideButtonTutorial);
  }

 private:
  engine::Ref<engine::Label> sideButtonsText;
  engine::Ref<engine::Animator> rootAnimator;
};

// Sparks under the pointing hand's finger; its clips call them.
class TutorialHandAnimation : public engine::Component {
 public:
  engine::Ref<engine::ParticleSystem> clickPS, longClickPS;
  void PlayClickPS() { clickPS->Play(); }
  void PlayLongClickClickPS() { longClickPS->Play(); }
  template <class V> static void Describe(V& v) {
    v.Field("clickPS", &TutorialHandAnimation::clickPS);
    v.Field("longClickPS", &TutorialHandAnimation::longClickPS);
    v.Operation("PlayClickPS", &TutorialHandAnimation::PlayClickPS);
    v.Operation("PlayLongClickClickPS", &TutorialHandAnimation::PlayLongClickClickPS);
  }
};

}  // namespace game
