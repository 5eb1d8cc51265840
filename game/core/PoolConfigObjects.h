#pragma once
#include "engine/graphics/Picture.h"
#include "engine/pools/Template.h"
#include "game/core/Config.h"

namespace game {

// The effects of the fight that many share. Take them from the pool "Basic":
//   Spawn("Basic", Config<PoolConfigObjects>().cutWood, place)
#define POOL_TEMPLATES(_)                                                                                              \
  _(gameObject) /* a piece of what was cut */ _(splitPoolObject) /* a piece of a destructible prop */                  \
  _(windBlastSmallPoolPrefab) _(windBlastPoolPrefab) _(windBlastLargePoolPrefab) _(click) _(executionCast)             \
  _(lightningStrike) _(cutMetalPoolPrefab) _(cutBloodSpark) _(sliceHitParticle) _(minionDestoriedSpark)                \
  _(minionLSDestoried) _(criticalStrike) _(cutWood) _(indicator) _(indicatorReleased) _(sliceReleased)                 \
  _(lightningBladeExplosion) _(lightningBladeSlash) _(headOffBlood) _(blood) _(bloodDirectional) _(bloodSplat)         \
  _(bodyExplosion) _(Shockwave) _(finalExplosion) _(incomingAttack) _(blockSpark) _(parryBurst)                        \
  _(lightningStrikeString) _(runOutOfPowerIcon) _(landedPaper) _(landedWood) _(landedMetal)

struct PoolConfigObjects {
#define POOL_MEMBER(name) engine::Template name;
  POOL_TEMPLATES(POOL_MEMBER)
#undef POOL_MEMBER
  engine::Picture splitPoolSprite;  // what an unused piece of a prop shows
  int splitPoolSize = 30;
  float SplitDisappearTime = 0;

  template <class V> static void Describe(V& v) {
#define POOL_FIELD(name) v.Field(#name, &PoolConfigObjects::name);
    POOL_TEMPLATES(POOL_FIELD)
#undef POOL_FIELD
    FIELDS(splitPoolSprite, splitPoolSize, SplitDisappearTime);
  }
};

}  // namespace game
