/*
 * Lets the player choose between slashing by hand and the blade that aims by itself. The button
 * moves its knob directly while the finger is down, and on release asks UILogicAttackingMode for a
 * mode through UIProxy. SetState stores that mode in PlayerData, and Init then slides the knob to
 * its end from wherever it was let go.
 */
#include "game/combat/UILogicAttackingMode.h"

#include "engine/canvas/Canvases.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicAttackingMode> known("UILogicAttackingMode");
const Known<AttackingModeButton> knownButton("AttackingModeButton");

// The same two ends as `endLocalPos` and `initLocalPos`; they have to change together, or the knob
// rests where it can't be pulled.
constexpr float AM_BAR_MINX = -100, AM_BAR_MANX = -35;
constexpr float kMiddle = (AM_BAR_MINX + AM_BAR_MANX) / 2;
constexpr float kKnob = 1.3f, kStretch = 0.3f;  // its size, and how much wider it is in the middle of its way
constexpr double kSlides = 0.3;
constexpr float kTap = 8;  // a finger that moves less has tapped

}  // namespace

void UILogicAttackingMode::AwakeInit() { Init(PlayerData::Instance().isAttackModeManual); }

void UILogicAttackingMode::Init(bool isManual) {
  if (!buttonTransform) return;
  buttonTransform->object->Get<Image>()->picture = pictures.at(isManual ? 0 : 1);
  MoveAnchored(buttonTransform, isManual ? initLocalPos : endLocalPos, kSlides).Real();
  Scale(&buttonTransform->object->transform, kKnob, kSlides).Real();
}

void UILogicAttackingMode::SetState(bool isManual) {
  PlayerData::Instance().SetAttackModeManual(isManual);
  Play("MenuClick");
  Init(isManual);
}

void UILogicAttackingMode::Toggole() { SetState(!PlayerData::Instance().isAttackModeManual); }

void AttackingModeButton::OnPointerDown(const PointerEvent&) {
  isHeld_ = true;
  pulled_ = 0;
  // Place and size are separate tweens on separate targets. Either one left running would work
  // against the finger.
  KillTweensOf(buttonTransform);
  KillTweensOf(&buttonTransform->object->transform);
}

void AttackingModeButton::OnPointerDrag(const PointerEvent& e) {
  Box box;
  if (!Use<Canvases>().BoxOf(*object, box)) return;
  // From the pointer's pixels to the element's own, in which the ends and `kTap` are measured.
  float step = e.moved.x / box.Scale();
  float x = Clamp(buttonTransform->position.x + step, AM_BAR_MINX, AM_BAR_MANX);
  // Adds up the way in both directions, so pulling the knob out and back is no tap.
  pulled_ += std::fabs(step);
  buttonTransform->position = {x, 0};
  // In the middle, at -67.5, this is 0.3 and the knob is 1.6 by 1.0; at either end it is about
  // 0.01, nearly the resting size.
  float wider = kStretch * (1 - 2 * std::fabs(x - kMiddle) / -kMiddle);
  buttonTransform->object->transform.SetLocalScale({kKnob + wider, kKnob - wider, 1});
}

void AttackingModeButton::OnPointerUp(const PointerEvent&) {
  if (!isHeld_) return;
  isHeld_ = false;
  // A pulled knob goes to the nearer end: -60 means by hand, -80 by itself.
  if (pulled_ > kTap) UIProxy::Call(&UILogicAttackingMode::SetState, buttonTransform->position.x >= kMiddle);
  else UIProxy::Call(&UILogicAttackingMode::Toggole);
}

}  // namespace game
