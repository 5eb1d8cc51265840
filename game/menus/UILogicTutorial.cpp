#include "game/menus/UILogicTutorial.h"

#include "engine/canvas/Canvases.h"
#include "engine/core/Signals.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Graphics.h"
#include "engine/physics/Physics2D.h"
#include "game/combat/ShardoDragToSlice.h"
#include "game/core/FSM.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/menus/BindingDisplay.h"
#include "game/screen/UILogicMovement.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicTutorial> known("UILogicTutorial");
const Known<UILogicPuzzleTutorial> knownPuzzle("UILogicPuzzleTutorial");
const Known<TutorialHandAnimation> knownHand("TutorialHandAnimation");

void Write(Label& label, const std::string& key) {
  constexpr float kSmallest = 0.7f;  // of its usual size, when the strip is short
  LanguageTextConfig::Dress(label, &TextSettings::TutorialTextSize);
  label.style.smallest = label.style.size * kSmallest;
  label.key = key;
}

// A hint that comes with one trigger and goes with another.
Sequence Hint(Ref<Animator> animator, const char* on, double seconds, const char* off) {
  Sequence hint;
  hint.Call([=] { animator->SetTrigger(on); });
  hint.Wait(seconds).Call([=] { animator->SetTrigger(off); });
  hint.Link(animator->object);
  return hint;
}

}  // namespace

void UILogicTutorial::AwakeInit() { FSM::Instance().StateOut.Subscribe(this, &UILogicTutorial::Leave); }

void UILogicTutorial::HideMenuTutorial() {
  menuSequece.Kill();
  menuTutorialBlackScreen->SetActive(false);
  menuTutorial->SetActive(false);
}

void UILogicTutorial::ShowSliceTutorial() {
  HideMenuTutorial();
  SetSliceText();
  sliceSequence.Kill();  // it may be shown already
  sliceSequence = Hint(rootAnimator, "Tutorial_Slice", 13, "Tutorial_Slice_Off");
}

void UILogicTutorial::EndSliceTutorial() {
  if (!sliceSequence.IsRunning()) return;
  sliceSequence.Kill();
  rootAnimator->SetTrigger("Tutorial_Slice_Off");
}

void UILogicTutorial::OnFrame() {
  if (PlayerData::Instance().isMenuOn) HideMenuTutorial();  // it would stick out behind the book
  if (sliceSequence.IsRunning()) PutHandOnTarget();
}

// The hand cuts what is there, nearest to the middle of the picture; without any it stays where it was.
void UILogicTutorial::PutHandOnTarget() {
  Ref<Camera> camera = Camera::Main();
  if (!camera) return;
  Vec2 window = Graphics::Size(), best;
  float least = window.x;
  for (Collider2D* collider : Use<Physics2D>().Colliders()) {
    if (!ShardoDragToSlice::CanCut(*collider->object)) continue;
    Vec2 away = camera->WorldToScreen(ShardoDragToSlice::MiddleOf(*collider->object)) - window * 0.5f;
    if (std::fabs(away.x) > window.x / 2 || std::fabs(away.y) > window.y / 2 || Length(away) >= least) continue;
    least = Length(away);
    best = away;
  }
  if (least < window.x) cuttingHand->position = Canvases::OnCanvas(best);
}

void UILogicTutorial::ShowMenuTutorial() {
  menuTutorialBlackScreen->SetActive(true);
  menuTutorial->SetActive(true);
  SetMenuButtonText();
  menuSequece = Sequence();
  menuSequece.Call([this] { rootAnimator->SetTrigger("Tutorial_MenuButton"); }).Link(object);
}

void UILogicTutorial::ShowControlTutorial() {
  EndSliceTutorial();
  SetMovementText();
  if (auto arrow = UIProxy::Call(&UILogicMovement::FirstPlace)) {
    walkingHand->position = *arrow;
    float side = arrow->x < 0 ? -1 : 1;  // the hand comes from the nearer edge, or it would lie on the words
    walkingHand->object->transform.SetLocalScale({side, 1, 1});
  }
  controlSequence = Hint(rootAnimator, "Tutorial_Control", 5, "Tutorial_Control_Off");
}

// No hint follows the player into the next scene.
void UILogicTutorial::Leave(FSMState) {
  HideMenuTutorial();
  sliceSequence.Kill(), controlSequence.Kill();
  rootAnimator->SetTrigger("Tutorial_Slice_Off");
}

void UILogicTutorial::SetSliceText() { Write(*sliceTutorialText, "TutorialSlice"); }
void UILogicTutorial::SetMovementText() { Write(*controlTutorialText, "TutorialControl"); }
void UILogicTutorial::SetMenuButtonText() { Write(*menuTutorialText, "TutorialMenuButton"); }

void UILogicPuzzleTutorial::AwakeInit() {
  Subscribe<UILogicAura::SendAuraType>(this, &UILogicPuzzleTutorial::OnAura);
}
void UILogicPuzzleTutorial::OnAura(const UILogicAura::SendAuraType& aura) {
  if (int(aura.auraType) == button && hint_.IsRunning()) rootAnimator->SetTrigger("SideButtonTapped");
}

void UILogicPuzzleTutorial::ShowSideButtonTutorial() {
  constexpr float kHighest = -325, kStep = 125;
  Write(*sideButtonsText, text);
  place->position.y = kHighest - kStep * float(button);
  auto key = object->Get<BindingDisplay>(Where::Below);
  key->action = "Skill" + std::to_string(button + 1);
  key->ShowBinding();
  hint_ = Hint(rootAnimator, "SideButtonsOn", 8, "SideButtonsOff");
}

}  // namespace game
