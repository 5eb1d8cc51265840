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
    v.Field("thisParticle", &ParticleSubEmitter::thisParticle);
    v.Field("subParticle", &ParticleSubEmitter::subParticle);
    v.Field("subParticlePoolName", &ParticleSubEmitter::subParticlePoolName);
    v.Operation("HideSubSplat", &ParticleSubEmitter::HideSubSplat);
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
    v.Field("backgrountTint", &Splat::backgrountTint);
    v.Field("minSize", &Splat::minSize);
    v.Field("maxSize", &Splat::maxSize);
    v.Field("sprites", &Splat::sprites);
    v.Operation("Init", &Splat::Init);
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
    v.Field("m_FadeDelay", &FadeAndDestroy::m_FadeDelay);
    v.Field("m_FadeTime", &FadeAndDestroy::m_FadeTime);
    v.Field("m_WaitUntilStationary", &FadeAndDestroy::m_WaitUntilStationary);
    v.Field("m_StationaryVelocity", &FadeAndDestroy::m_StationaryVelocity);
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
    v.Field("disappearTime", &FadeAndReturnToPool::disappearTime);
    v.Operation("SendSplitPrefabToPool", &FadeAndReturnToPool::SendSplitPrefabToPool);
    v.Operation("SetGOOff", &FadeAndReturnToPool::SetGOOff);
  }

 private:
  bool isDestroying = false;
};

}  // namespace game
