/*
 * Switches the player's auras on and off and shows which are learned, lit or barred. What is
 * learned and what is on lives in PlayerData; the buttons only mirror it, so changes go through
 * Switch, SetAuraEnable and UpdateAuraLearn, which keep both in step. A press runs through Toggle,
 * which also broadcasts the new state. The start or end of a battle arrives in MoveLeftUI, which
 * puts all auras out and slides the buttons in or away.
 */
#include "game/combat/UILogicAura.h"

#include "engine/canvas/Button.h"
#include "engine/core/Signals.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/AudioManager.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicAura> known("UILogicAura");
const Known<AuraButton> knownButton("AuraButton");

using Type = UILogicAura::AuraType;
// This order, the values of AuraType, both tables below and the list `auras` must agree, because
// some loops go by position here and others by the type's value.
constexpr Type kAll[] = {Type::Healing, Type::LightningBlade, Type::Fortification};
constexpr Color kOn{1, 1, 1, 1}, kOff{0.66f, 0.64f, 0.74f, 1};
constexpr float kOutside = -700, kSettingsOutside = -160;  // left of the window
constexpr double kSlide = 1;

// A reference into PlayerData, so that callers can write through it as well as read.
bool& Learned(Type type) {
  static constexpr bool PlayerData::*learned[] = {
      &PlayerData::isHealingAuraLearn, &PlayerData::isLightningBladeAuraLearn, &PlayerData::isFortificationAuraLearn,
  };
  return PlayerData::Instance().*learned[size_t(type)];
}
bool& On(Type type) {
  static constexpr bool PlayerData::*on[] = {
      &PlayerData::isHealthRegOn, &PlayerData::isLightningBladeOn, &PlayerData::isFortificationOn,
  };
  return PlayerData::Instance().*on[size_t(type)];
}

void Sound(Type type, bool isOn) {
  if (type == Type::Healing) AudioManager::Instance().ActiveHealingAura(isOn);
  if (type == Type::Fortification) AudioManager::Instance().ActiveFortification(isOn);
}

}  // namespace

// ---------------------------------------------------------------- a button

void AuraButton::SetOn(bool isOn) {
  ring->color = isOn ? kOn : kOff;
  if (effect) effect->SetActive(isOn);
}

void AuraButton::SetCovered(bool isCovered) {
  // An aura that is unlearned while its cap still dissolves would otherwise be uncovered when the
  // sequence ends.
  uncovering_.Kill();
  cap->OwnMaterial().SetFloat("_Level", 0);
  cap->object->SetActive(isCovered);
  Listen(!isCovered);
}

void AuraButton::Listen(bool isListening) {
  object->Get<Button>()->SetEnabled(isListening);  // the blade goes over what is no button yet
  if (hint) hint->SetActive(isListening);  // it hears the key; its prefab may be damaged
}

void AuraButton::Uncover() {
  if (!cap->object->IsActive()) return;
  // The button works at once, while the cap still waits and dissolves above it.
  Listen(true);
  Tween dissolve = MaterialFloat(cap->OwnMaterial(), "_Level", 1, 2);
  uncovering_ = Sequence().Wait(1).Append(dissolve).Call([this] { SetCovered(false); }).Link(object);
}

// ---------------------------------------------------------------- in a fight

void UILogicAura::AwakeInit() {
  PlayerData::Instance().OnBattle.Subscribe(this, &UILogicAura::MoveLeftUI);
  // Remembered before anything has moved, as MoveLeftUI slides the settings back to this place.
  if (settingsButtons) settingsPlace_ = settingsButtons->position;
  for (auto& aura : auras) aura->SetOn(false);
  SetAuraEnable(true);
  UpdateAuraLearn();
}

void UILogicAura::Toggle(AuraType type) {
  // An aura not yet learned is ignored without a sound; a learned one that is barred for now
  // answers with "castDenied".
  if (!Learned(type)) return;
  if (!isAuraEnable_) return Play("castDenied");
  Play("AuraButton");
  Switch(type, !On(type));
  Broadcast(SendAuraType{type, On(type)});
}

void UILogicAura::Switch(AuraType type, bool isOn) {
  On(type) = isOn;
  Sound(type, isOn);
  if (size_t(type) < auras.size()) auras[size_t(type)]->SetOn(isOn);
}

void UILogicAura::TurnOffAllAura() {
  for (Type type : kAll) Switch(type, false);
  // Switch itself tells no listeners, so this is the one message that goes out here, even if the
  // blade was off already.
  Broadcast(SendAuraType{Type::LightningBlade, false});
}

void UILogicAura::TurnOffAllAuraForAShortTime(float time) {
  TurnOffAllAura();
  SetAuraEnable(false);
  // A second call starts the wait anew: 5 seconds asked for at 0 and again at 3 end at 8, not at
  // 5.
  disabled_.Kill();
  disabled_ = Sequence().Wait(time).Call([this] { SetAuraEnable(true); }).Link(object);
}

void UILogicAura::SetAuraEnable(bool isEnabled) {
  isAuraEnable_ = isEnabled;
  for (size_t i = 0; i < auras.size(); ++i) auras[i]->cross->SetActive(!isEnabled && Learned(kAll[i]));
}

// ---------------------------------------------------------------- what he can

void UILogicAura::LearnAura(AuraType type, bool isMoving) {
  MoveLeftUI(isMoving);
  // The old value tells whether it is new, so learning an aura twice doesn't play the uncovering
  // again.
  bool isNew = !std::exchange(Learned(type), true);
  if (isNew && !auras.empty()) auras[size_t(type)]->Uncover();
}

void UILogicAura::UnlearnAura(AuraType type) {
  // Puts out every aura, not only this one, and does so before the covered button stops listening.
  TurnOffAllAura();
  Learned(type) = false;
  UpdateAuraLearn();
}

void UILogicAura::UpdateAuraLearn() {
  for (size_t i = 0; i < auras.size(); ++i) auras[i]->SetCovered(!Learned(kAll[i]));
}

// ---------------------------------------------------------------- where it stands

void UILogicAura::SetLeftUIobj(Hides why, bool isActive) {
  // Hiding is noted by reason, so that ending one doesn't show the buttons while another still
  // holds.
  isHidden_.Set(why, !isActive);
  if (leftUIobj) leftUIobj->SetEnabled(!isHidden_);
}

void UILogicAura::SetSettingButton(bool isActive) {
  if (settingsButtons) settingsButtons->object->SetActive(isActive);
}

// An aura that stayed on couldn't be put out any more: its button leaves, too.
void UILogicAura::MoveLeftUI(bool isIn) {
  TurnOffAllAura();
  if (!leftUI) return;
  // A slide to the outside that still ran would switch the buttons off at its end, even if they
  // had been called back in meanwhile.
  KillTweensOf(leftUI);
  KillTweensOf(settingsButtons);
  if (isIn) leftUI->object->SetActive(true);
  auto fight = MoveAnchored(leftUI, Axis::X, isIn ? 0 : kOutside, kSlide).Ease(OutCubic);
  // Switched off only after the slide, so that they are seen leaving.
  if (!isIn) fight.OnEnd([this] { leftUI->object->SetActive(false); });
  MoveAnchored(settingsButtons, Axis::X, isIn ? kSettingsOutside : settingsPlace_.x, kSlide).Ease(OutCubic);
}

}  // namespace game
