#pragma once
#include "engine/animation/Animator.h"
#include "engine/canvas/Label.h"
#include "engine/canvas/Layout.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/UILogicAura.h"
#include "game/core/FSMState.h"
#include "game/core/UILogicBase.h"

namespace game {

// The hints of the first hours: a paper hand shows how to cut, where the book hangs and what arrows are for. Hints take
// no touches; whoever shows one decides what the player can do meanwhile.
class UILogicTutorial : public UILogicBase {
 public:
  // For 13 seconds, in place of the book's hint.
  void ShowSliceTutorial();
  // When the player has cut what there was to cut.
  void EndSliceTutorial();
  // Stays, over darkness, until the next hint.
  void ShowMenuTutorial();
  // For 5 seconds, at the arrow that is there.
  void ShowControlTutorial();
  // A finger that holds on.
  void LongClick() { subAnimator->SetTrigger("LongClick"); }
  void SetSliceText();
  void SetMovementText();
  void SetMenuButtonText();

  void OnFrame() override;

  template <class V> static void Describe(V& v) {
    FIELDS(rootAnimator, subAnimator, sliceTutorialText, controlTutorialText, menuTutorialText, menuTutorial,
           menuTutorialBlackScreen, cuttingHand, walkingHand);
    OPERATIONS(ShowSliceTutorial, ShowMenuTutorial, ShowControlTutorial, LongClick, SetSliceText, SetMovementText,
               SetMenuButtonText);
  }

 protected:
  void AwakeInit() override;

 private:
  void HideMenuTutorial();
  void PutHandOnTarget();
  void Leave(FSMState);

  engine::Ref<engine::Animator> rootAnimator, subAnimator;
  engine::Ref<engine::Label> sliceTutorialText, controlTutorialText, menuTutorialText;
  engine::Ref<engine::Object> menuTutorial, menuTutorialBlackScreen;
  engine::Ref<engine::Layout> cuttingHand;  // its middle lies on what can be cut
  engine::Ref<engine::Layout> walkingHand;  // ... on an arrow
  engine::Sequence sliceSequence, menuSequece, controlSequence;
};

// The hint for one of the buttons at the side, which switch the player's auras. Once he has tapped that button the hand
// stops pointing.
class UILogicPuzzleTutorial : public UILogicBase {
 public:
  std::string text = "TutorialSideButton";  // its key
  int button = 0;                           // which button, from the top; the same number as its `AuraType`
  void ShowSideButtonTutorial();

  template <class V> static void Describe(V& v) {
    FIELDS(text, button, sideButtonsText, rootAnimator, place);
    OPERATIONS(ShowSideButtonTutorial);
  }

 protected:
  void AwakeInit() override;

 private:
  void OnAura(const UILogicAura::SendAuraType& aura);

  engine::Sequence hint_;
  engine::Ref<engine::Label> sideButtonsText;
  engine::Ref<engine::Animator> rootAnimator;
  engine::Ref<engine::Layout> place;  // of the ring and the hand
};

// Sparks under the pointing hand's finger; its clips call them.
class TutorialHandAnimation : public engine::Component {
 public:
  engine::Ref<engine::ParticleSystem> clickPS, longClickPS;
  void PlayClickPS() { clickPS->Play(); }
  void PlayLongClickClickPS() { longClickPS->Play(); }
  template <class V> static void Describe(V& v) {
    FIELDS(clickPS, longClickPS);
    OPERATIONS(PlayClickPS, PlayLongClickClickPS);
  }
};

}  // namespace game
