#pragma once
#include "engine/canvas/Image.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "game/core/Singleton.h"

namespace game {

// Killer vision fills by itself, by pain and by parries. Once full, the player may see for a while where monsters tear.
class KillerVisionController : public engine::Component, public MonoSingleton<KillerVisionController> {
 public:
  // Broadcast to begin or end killer vision; `BattleManager` does it.
  struct KillerVision { bool isOn = false; };

  void KillerVisionButtonPress();

  void OnCreated() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(fillBarImage, shinyButtonParticle, shinyButtonParticleExplode);
    OPERATIONS(KillerVisionButtonPress);
  }

 private:
  void SetKillerVisionActive(bool isBattle);
  void GainKillerVisionPointByAttacked(float damage);
  void GainKillerVisionPointByParry(float);
  void SetKillerVisionButtonActive(bool isReady);

  engine::Ref<engine::Image> fillBarImage;
  engine::Ref<engine::Object> shinyButtonParticle;  // shines while the eye may open
  engine::Ref<engine::ParticleSystem> shinyButtonParticleExplode;
  bool isKillerVisionReady_ = false;
};

}  // namespace game
