#include "game/combat/UILogicSkillUI.h"

#include "engine/tweens/LookTweens.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/PlayerController.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicSkillUI> known("UILogicSkillUI");

constexpr float kBelow = -1300, kAbove = 400;  // outside of any window, for the fight's buttons and for the others
constexpr float kBeside = 300;                 // and for the switch that joins the first from the right
constexpr float kUnwound = 120;                // degrees of the gear while there is no fight
constexpr double kSlide = 1;

}  // namespace

void UILogicSkillUI::AwakeInit() {
  PlayerData::Instance().OnBattle.Subscribe(this, &UILogicSkillUI::RotateGear);
  PlayerController::Instance().lightningStruck.Subscribe(this, &UILogicSkillUI::PlayExplosionEffect);
  if (!ButtonPanelForBattle) return;
  ButtonPanelForBattle->position.y = kBelow;
  ButtonPanelForBattle->object->SetActive(false);
  ButtonPanelForBattleRotation->transform.SetLocalEuler({0, 0, kUnwound});
  attackingModePlace_ = attackingMode->position;
  attackingMode->position.x = kBeside;
}

void UILogicSkillUI::SetRightUI(Hides why, bool isActive) {
  isHidden_.Set(why, !isActive);
  isHidden_.Set(Hides::busy, IsWatching());  // now: a frame later it would have flashed up
  if (rightUI) rightUI->SetActive(!isHidden_);
  if (katanaIconPanelCanvas) katanaIconPanelCanvas->SetEnabled(!isHidden_);
}

void UILogicSkillUI::SetbookButtonAndKatanaIcon(bool isActive) {
  if (bookButton) bookButton->SetActive(isActive);
  if (katanaIconPanelCanvas) katanaIconPanelCanvas->object->SetActive(isActive);
}

void UILogicSkillUI::PlayExplosionEffect() {
  if (shinyParticleExplosion) shinyParticleExplosion->Play();
}

bool UILogicSkillUI::IsWatching() const {
  const PlayerData& player = PlayerData::Instance();
  return !player.IsBattle() && (player.isOnBusy.Is(Busy::scene) || player.isOnBusy.Is(Busy::closeUp));
}

void UILogicSkillUI::OnFrame() {
  const PlayerData& player = PlayerData::Instance();
  if (isHidden_.Is(Hides::busy) != IsWatching()) SetRightUI(Hides::busy, !IsWatching());
  if (!lsCDBarPC || !player.IsBattle()) return;
  lsCDBarPC->SetFill(player.currentLSTimer / player.lightningStrikeCD);
  shinyParticle->SetActive(player.currentLSTimer >= player.lightningStrikeCD);
}

// One set of buttons leaves as the other comes.
void UILogicSkillUI::RotateGear(bool isBattle) {
  if (!ButtonPanelForBattle || !ButtonPanelForNonBattle) return;
  for (auto& panel : {ButtonPanelForBattle, ButtonPanelForNonBattle, attackingMode}) KillTweensOf(panel);
  KillTweensOf(&ButtonPanelForBattleRotation->transform);
  if (isBattle) RotateBattleMode(kSlide);
  else RotateExploreMode(kSlide);
}

// They rise from below, a little too far, and the gear behind them winds up.
void UILogicSkillUI::RotateBattleMode(double time) {
  constexpr double kIsAlmostThere = 0.3;
  ButtonPanelForBattle->object->SetActive(true);
  MoveAnchored(ButtonPanelForBattle, Axis::Y, 0, time).Ease(OutBack);
  MoveAnchored(ButtonPanelForNonBattle, Axis::Y, kAbove, time).Ease(OutBack);
  MoveAnchored(attackingMode, Axis::X, attackingModePlace_.x, time);
  RotateLocal(&ButtonPanelForBattleRotation->transform, {}, time).Ease(OutCubic).Delay(kIsAlmostThere);
}

void UILogicSkillUI::RotateExploreMode(double time) {
  MoveAnchored(ButtonPanelForBattle, Axis::Y, kBelow, time).Ease(InBack).OnEnd([this] {
    ButtonPanelForBattle->object->SetActive(false);
  });
  MoveAnchored(ButtonPanelForNonBattle, Axis::Y, 0, time).Ease(InBack);
  MoveAnchored(attackingMode, Axis::X, kBeside, time);
  RotateLocal(&ButtonPanelForBattleRotation->transform, {0, 0, kUnwound}, time);
}

}  // namespace game
