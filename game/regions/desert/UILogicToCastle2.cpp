#include "game/regions/desert/UILogicToCastle2.h"

#include "engine/animation/Animator.h"
#include "engine/core/Time.h"
#include "game/combat/Kerfline.h"
#include "game/combat/SlicesPoolManager.h"
#include "game/core/AudioManager.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {

static const Known<UILogicToCastle2> known("UILogicToCastle2");

void UILogicToCastle2::AwakeInit() {
  UIProxy::Call(&UILogicCamera::shakingForever, 0.016f, 0.01f);
  movingFog->Play();
}

// Whoever leaves in the middle of it takes neither the slow time nor the shaking along.
void UILogicToCastle2::Release() {
  if (!Services::Current().Has<UIManager>()) return;  // the whole game ends
  UIProxy::Call(&UILogicCamera::StopShakingForever);
  TimeNormal();
}

void UILogicToCastle2::StopMovingBG(float time) {
  movingForestBG->StopMoving(0, time);
  movingFog->Stop();
  fog->Play();
}

void UILogicToCastle2::RemoveHorseCartAndDialogue() { horseCartRoot->SetActive(false); }

void UILogicToCastle2::Explode() {
  PlayerData::Instance().isOnBusy = true;
  object->Get<Animator>()->SetTrigger("Explode");
}

void UILogicToCastle2::ExplodeCarriage() {
  constexpr int kCuts = 3;
  constexpr float kForce = 10;
  SetHorseGallopingSound(false);
  RemoveHorseCartAndDialogue();
  for (auto& item : itemsToNotExplode) item->SetActive(true);
  for (auto& item : itemsToExplode) {
    item->SetActive(true);
    Kerfline::ExplodeSprite(item, kCuts, kForce);
  }
  UIProxy::Call(&UILogicCamera::OnStrongHitShaking);
  Play("woodTrap");
  Play("fallingImpact");
}

void UILogicToCastle2::TimeSlow() {
  constexpr float kTwoOctavesDown = -24;
  Time::scale = 0.05;
  AudioManager::Instance().SetMasterPitch(kTwoOctavesDown);
}

void UILogicToCastle2::TimeNormal() {
  Time::scale = 1;
  AudioManager::Instance().ResetMasterPitch();
}

void UILogicToCastle2::HideAllPieces() {
  for (auto* items : {&itemsToExplode, &itemsToNotExplode})
    for (auto& item : *items)
      if (item) item->SetActive(false);
  CallIfThere(&SlicesPoolManager::HideAll);
}

void UILogicToCastle2::MoveBossToFinalPosition() {
  PlayerData::Instance().isOnBusy = false;
  Sequence().Call([this] { bossRootGO->SetActive(true); }).Link(object);  // in the next frame, with his clips
}

}  // namespace game
