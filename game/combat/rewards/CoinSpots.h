#pragma once
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/physics/Collider2D.h"
#include "game/combat/RewardConfig.h"
#include "game/combat/TriggerHandler.h"

namespace game {

// Scenery that has coins in it: a tree that rattles, a cactus with a purse. It gives them once.
class CoinSpot : public engine::Component {
 public:
  void OnStart() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(coinNum, startTrans, endTrans, ShakingPower, disappearIfAcquire, coinLocation);
  }

 protected:
  bool IsAcquired() const { return isAcquired_; }
  void Tremble(float strength);
  void Give();
  void FadeAway();

  int coinNum = 1;
  engine::Ref<engine::Object> startTrans, endTrans;  // where the coins come from, and where they land
  float ShakingPower = 1;
  bool disappearIfAcquire = false;
  CoinLocation coinLocation = CoinLocation::None;  // remembered for the whole game; none: it gives again at each visit

 private:
  bool isAcquired_ = false;
};

// One that is tapped: Tap = call("ClickToGetItem.GetCoin").
class ClickToGetItem : public CoinSpot {
 public:
  void GetCoin();
  template <class V> static void Describe(V& v) {
    CoinSpot::Describe(v);
    OPERATIONS(GetCoin);
  }
};

// One that has to be beaten; `sliceable` ones can be cut afterwards.
class HitToGetItem : public CoinSpot {
 public:
  void OnCreated() override;
  template <class V> static void Describe(V& v) {
    CoinSpot::Describe(v);
    FIELDS(maxHP, sliceable);
  }

 private:
  void HitTrigger(const Blow& blow);
  float maxHP = 200, currentHP_ = 0;
  bool sliceable = false;
};

}  // namespace game
