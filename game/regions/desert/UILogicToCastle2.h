#pragma once
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "game/core/UILogicBase.h"
#include "game/screen/Backgrounds.h"

namespace game {

// The night coach from inside: the wood runs past its window. Then it bursts, and what had carried it stands there.
class UILogicToCastle2 : public UILogicBase {
 public:
  // The wood slows down within so many seconds.
  void StopMovingBG(float time = 3);
  void StopMovingBGImmediately() { StopMovingBG(0); }
  void SetHorseGallopingSound(bool isActive) { horseGallop->SetActive(isActive); }
  void RemoveHorseCartAndDialogue();
  void Explode();

  // Called one after the other while it bursts.
  void ExplodeCarriage();
  void TimeSlow();
  void TimeNormal();
  void HideAllPieces();
  void MoveBossToFinalPosition();

  template <class V> static void Describe(V& v) {
    FIELDS(horseCartRoot, bossRootGO, horseGallop, movingForestBG, movingFog, fog, itemsToExplode, itemsToNotExplode);
    OPERATIONS(Explode, ExplodeCarriage, TimeSlow, TimeNormal, HideAllPieces, MoveBossToFinalPosition);
  }

 protected:
  void AwakeInit() override;
  void Release() override;

 private:
  engine::Ref<engine::Object> horseCartRoot, bossRootGO, horseGallop;
  engine::Ref<MovingBG> movingForestBG;
  engine::Ref<engine::ParticleSystem> movingFog, fog;
  std::vector<engine::Ref<engine::Object>> itemsToExplode, itemsToNotExplode;  // of the coach; hidden while it is whole
};

}  // namespace game
