/*
 * Makes stains and takes them away. ParticleSubEmitter spawns a particle system for stains and
 * hands it to its own particles, while Splat gives a sprite a random look. FadeAndDestroy despawns
 * its object once a timer runs out; FadeAndReturnToPool fades the sprite before it lets go.
 */
#include "game/screen/Splats.h"

#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/FSM.h"
#include "game/core/PoolConfigObjects.h"

using namespace engine;

namespace game {

static const Known<ParticleSubEmitter> known("ParticleSubEmitter");
static const Known<Splat> knownSplat("Splat");
static const Known<FadeAndDestroy> knownFade("FadeAndDestroy");
static const Known<FadeAndReturnToPool> knownReturn("FadeAndReturnToPool");

void ParticleSubEmitter::OnCreated() {
  if (!thisParticle) thisParticle = object->Get<ParticleSystem>();
  FSM::Instance().StateOut.Subscribe(this, &ParticleSubEmitter::HideBloodSplat);
}

void ParticleSubEmitter::OnStart() {
  // A splat that is already set is kept; otherwise the emitter's own template goes before the
  // configured one.
  if (splat) return;
  const Template& stain = subParticle ? subParticle : Config<PoolConfigObjects>().bloodSplat;
  if (!stain) return;
  auto stains = Spawn(subParticlePoolName, stain, object->transform.Position());
  if (!stains) return;
  Hold(stains, object);
  splat = stains->Get<ParticleSystem>();
  if (thisParticle) thisParticle->splat = splat;
}

void ParticleSubEmitter::HideSubSplat() {
  if (splat) {
    splat->Stop();
    splat->Clear();
  }
}

void Splat::Init(SplatLocation location) {
  auto sprite = object->Get<SpriteRenderer>();
  if (!sprite) return;
  if (!sprites.empty()) sprite->picture = sprites[size_t(Random::Int(0, int(sprites.size())))];
  // Multiplies the present scale instead of replacing it, so the object's own size counts and a
  // second call would scale it again.
  object->transform.SetLocalScale(object->transform.LocalScale() * Random::Float(minSize, maxSize));
  object->transform.SetRotation(Quat::AroundAxis({0, 0, 1}, Random::Float(-360, 360)));
  bool behind = location == SplatLocation::background;
  if (behind) sprite->color = backgrountTint;
  sprite->order = behind ? 0 : 3;
}

void FadeAndDestroy::OnFrame() {
  // While the body is too fast the timer stands still but keeps its value. A delay of 2 and a fade
  // time of 3 thus despawn it after 5 at rest.
  if (m_WaitUntilStationary && m_RigidBody && Length(m_RigidBody->velocity) >= m_StationaryVelocity) return;
  m_Timer += Time::delta;
  if (m_Timer - m_FadeDelay >= m_FadeTime) Despawn(object);
}

void FadeAndReturnToPool::SendSplitPrefabToPool() {
  // exchange returns the old flag while setting it, so repeated calls don't start a second fade.
  if (std::exchange(isDestroying, true)) return;
  Fade(object->Get<SpriteRenderer>(), 0, disappearTime).OnEnd([this] { SetGOOff(); }).Link(object);
}

void FadeAndReturnToPool::OnDisabled() {
  // Readies the object for its next use: with the flag still set, it could never fade again.
  isDestroying = false;
  KillTweensOf(object->Get<SpriteRenderer>());
}

}  // namespace game
