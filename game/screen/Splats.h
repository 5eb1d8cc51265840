#pragma once
#include "engine/graphics/SpriteRenderer.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Template.h"
#include "game/core/FSMState.h"

namespace game {

// Lets a burst of particles leave stains where it hits. They go with the scene.
class ParticleSubEmitter : public engine::Component {
 public:
  engine::Ref<engine::ParticleSystem> thisParticle;
  engine::Template subParticle;            // the shared blood stain, when none is given
  std::string subParticlePoolName = "Basic";

  void HideSubSplat();
  void HideBloodSplat(FSMState) { HideSubSplat(); }
  void OnCreated() override;
  void OnStart() override;
  template <class V> static void Describe(V& v) {
    FIELDS(thisParticle, subParticle, subParticlePoolName);
    OPERATIONS(HideSubSplat);
  }

 private:
  engine::Ref<engine::ParticleSystem> splat;
};

// One stain, no two alike.
class Splat : public engine::Component {
 public:
  enum class SplatLocation { background, foreground };
  engine::Color backgrountTint{0.6f, 0.6f, 0.6f, 1};
  float minSize = 0.8f, maxSize = 1.5f;
  std::vector<engine::Picture> sprites;
  void Init(SplatLocation location);
  template <class V> static void Describe(V& v) {
    FIELDS(backgrountTint, minSize, maxSize, sprites);
    OPERATIONS(Init);
  }
};
inline std::span<const engine::EnumName> Names(Splat::SplatLocation) {
  static constexpr engine::EnumName all[] = {{"background", 0}, {"foreground", 1}};
  return all;
}

// Sends a piece of something cut back to its pool, a while after it has come to rest.
class FadeAndDestroy : public engine::Component {
 public:
  float m_FadeDelay = 2, m_FadeTime = 1, m_StationaryVelocity = 0.2f;
  bool m_WaitUntilStationary = false;
  void OnCreated() override { m_RigidBody = object->Get<engine::Body2D>(); }
  void OnEnabled() override { m_Timer = 0; }
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(m_FadeDelay, m_FadeTime, m_WaitUntilStationary, m_StationaryVelocity);
  }

 private:
  engine::Ref<engine::Body2D> m_RigidBody;
  double m_Timer = 0;
};

// Fades a piece when asked, then puts it away.
class FadeAndReturnToPool : public engine::Component {
 public:
  float disappearTime = 3;
  void SendSplitPrefabToPool();
  void SetGOOff() { object->SetActive(false); }
  void OnEnabled() override { isDestroying = false; }
  void OnDisabled() override;
  template <class V> static void Describe(V& v) {
    FIELDS(disappearTime);
    OPERATIONS(SendSplitPrefabToPool, SetGOOff);
  }

 private:
  bool isDestroying = false;
};

}  // namespace game
