#pragma once
#include "engine/canvas/Image.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "game/core/NPCType.h"

namespace game {

// One of those who fight along, on the strip at the side: his face, what is left of him, and how soon he strikes again.
class CompanionSlot : public engine::Component {
 public:
  void ShowFace(Companion companion);
  // How soon he strikes is to be seen in fights alone.
  void ShowTimer(bool isShown) { timer->SetActive(isShown); }
  void ShowAttack(float share) { attackBar->SetFill(share); }
  void ShowHealth(float share) { healthBar->SetFill(share); }
  void SetFallen(bool isFallen);
  // The fight is over: he gets up and is well again before one's eyes.
  void Recover();

  // What happens to him: he strikes, speaks, is hit, or was quick enough.
  void Strike();
  void Speak();
  void ShowBloodSlash();
  void ShowBlockSpark();

  template <class V> static void Describe(V& v) { FIELDS(portrait, healthBar, attackBar, timer, cross, blood, spark); }

 private:
  void Push(engine::Vec2 by);
  engine::Ref<engine::Image> portrait, healthBar, attackBar;
  engine::Ref<engine::Object> timer, cross;
  engine::Ref<engine::ParticleSystem> blood, spark;
};

}  // namespace game
