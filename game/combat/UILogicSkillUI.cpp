#include "game/combat/UILogicSkillUI.h"

#include "engine/tweens/LookTweens.h"
#include "game/combat/PlayerController.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<UILogicSkillUI> known("UILogicSkillUI");

constexpr float kBeside = 600, kAbove = 400;  // outside of the window, for the fight's buttons and for the others
constexpr double kSlide = 0.6;

}  // namespace

void UILogicSkillUI::AwakeInit() {
  PlayerData::Instance().OnBattle.Subscribe(this, &UILogicSkillUI::RotateGear);
  PlayerController::Instance().lightningStruck.Subscribe(this, &UILogicSkillUI::PlayExplosionEffect);
  if (!ButtonPanelForBattle) return;
  ButtonPanelForBattle->position.x = kBeside;
  ButtonPanelForBattle->object->SetActive(false);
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
  KillTweensOf(ButtonPanelForBattle);
  KillTweensOf(ButtonPanelForNonBattle);
  if (isBattle) ButtonPanelForBattle->object->SetActive(true);
  auto fight =
      MoveAnchored(ButtonPanelForBattle, Axis::X, isBattle ? 0 : kBeside, kSlide).Ease(isBattle ? OutBack : InBack);
  if (!isBattle) fight.OnEnd([this] { ButtonPanelForBattle->object->SetActive(false); });
  MoveAnchored(ButtonPanelForNonBattle, Axis::Y, isBattle ? kAbove : 0, kSlide).Ease(isBattle ? InBack : OutBack);
}

}  // namespace game
