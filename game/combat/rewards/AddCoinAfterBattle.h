#pragma once
#include "engine/graphics/SpriteRenderer.h"
#include "engine/input/PointerHandler.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"

namespace game {

// A coin that was won: it bounces onto the ground and lies there until somebody takes it.
class AddCoinAfterBattle : public engine::Component, public engine::PointerHandler {
 public:
  // Jumps out at one place and comes to lie at another.
  void ShowCoin(engine::Vec3 from, engine::Vec3 to);
  // The player takes it.
  void AddCoin();
  // It is taken together with others, which are counted elsewhere.
  void HideCoin();
  bool IsThisCoinLeft() const { return coin->IsActive(); }

  void OnEnabled() override { Show(false); }
  void OnPointerClick(const engine::PointerEvent&) override;
  template <class V> static void Describe(V& v) {
    FIELDS(coin, coinShadow, coinSr, coinShadowSr, coinLoop, smokeEffect, coinExplode);
  }

 private:
  void Show(bool isShown);

  engine::Ref<engine::Object> coin, coinShadow, coinLoop;  // itself, its shadow, and the shine that says "take me"
  engine::Ref<engine::SpriteRenderer> coinSr, coinShadowSr;
  engine::Ref<engine::ParticleSystem> smokeEffect, coinExplode;
};

}  // namespace game
