#include "engine/animation/Animator.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/Kerfline.h"
#include "game/combat/SlicesPoolManager.h"
#include "game/core/AudioManager.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Slowness.h"
#include "game/core/UIProxy.h"
#include "game/screen/Backgrounds.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

// The night coach from inside: the wood runs past its window. Then it bursts, and what had carried it stands there.
class UILogicToCastle2 : public UILogicBase {
 public:
  void Ride() {
    movingFog->Play();
    horseGallop->SetActive(true);
    UIProxy::Call(&UILogicCamera::shakingForever, 0.016f, 0.01f);
  }
  // The wood comes to a stand within so many seconds, and all shakes less meanwhile.
  void StopMovingBG(float seconds) {
    movingForestBG->StopMoving(0, seconds);
    movingFog->Stop();
    fog->Play();
    UIProxy::Call(&UILogicCamera::shakingForever, 0.008f, 0.01f);
    Sequence().Wait(seconds).Call([] { UIProxy::Call(&UILogicCamera::StopShakingForever); }).Link(object);
  }

  void Explode() {
    PlayerData::Instance().isOnBusy = true;
    object->Get<Animator>()->SetTrigger("Explode");
  }

  // Called one after the other while it bursts.
  void ExplodeCarriage() {
    constexpr int kCuts = 3;
    constexpr float kForce = 10;
    horseGallop->SetActive(false);
    horseCartRoot->SetActive(false);
    for (auto& item : itemsToNotExplode) item->SetActive(true);
    for (auto& item : itemsToExplode) {
      item->SetActive(true);
      Kerfline::ExplodeSprite(item, kCuts, kForce);
    }
    UIProxy::Call(&UILogicCamera::OnStrongHitShaking);
    Play("woodTrap");
    Play("fallingImpact");
  }
  void TimeSlow() {
    constexpr float kTwoOctavesDown = -24;
    SetSpeed(Slow::burst, 0.05);
    AudioManager::Instance().SetMasterPitch(kTwoOctavesDown);
  }
  void TimeNormal() {
    SetSpeed(Slow::burst, 1);
    AudioManager::Instance().ResetMasterPitch();
  }
  void HideAllPieces() {
    for (auto* items : {&itemsToExplode, &itemsToNotExplode})
      for (auto& item : *items)
        if (item) item->SetActive(false);
    CallIfThere(&SlicesPoolManager::HideAll);
  }
  void MoveBossToFinalPosition() {
    PlayerData::Instance().isOnBusy = false;
    Sequence().Call([this] { bossRootGO->SetActive(true); }).Link(object);  // in the next frame, with his clips
  }

  template <class V> static void Describe(V& v) {
    FIELDS(horseCartRoot, bossRootGO, horseGallop, movingForestBG, movingFog, fog, itemsToExplode, itemsToNotExplode);
    OPERATIONS(Ride, StopMovingBG, Explode, ExplodeCarriage, TimeSlow, TimeNormal, HideAllPieces);
    OPERATIONS(MoveBossToFinalPosition);
  }

 protected:
  // Whoever leaves in the middle of it doesn't take the slow time along.
  void Release() override {
    if (Services::Current().Has<UIManager>()) TimeNormal();  // else the whole game ends
  }

 private:
  Ref<Object> horseCartRoot, bossRootGO, horseGallop;
  Ref<MovingBG> movingForestBG;
  Ref<ParticleSystem> movingFog, fog;
  std::vector<Ref<Object>> itemsToExplode, itemsToNotExplode;  // of the coach; hidden while it is whole
};

const Known<UILogicToCastle2> known("UILogicToCastle2");

}  // namespace
}  // namespace game
