#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Collider3D.h"
#include "engine/pools/Pools.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/PlayerData.h"

// Spells that need no monster: what they throw lies in a pool, and each does one thing from the moment it is shown.
using namespace engine;

namespace game {
namespace {

// A clod that hovers, flies at the player and is gone when it touches something.
class DirtSpell : public Component, public ContactHandler3D {
 public:
  float timeToWait = 2;
  void OnEnabled() override {
    waitingTimer_ = 0;
    direction_ = PlayerData::Instance().PlayerPosition - object->transform.Position();
  }
  void OnFrame() override {
    float delta = float(Time::delta);
    if ((waitingTimer_ += delta) < timeToWait) return;
    object->transform.SetPosition(object->transform.Position() + direction_ * delta);
  }
  void OnTriggerEnter3D(const Contact3D&) override { Despawn(object); }
  template <class V> static void Describe(V& v) { FIELDS(timeToWait); }

 private:
  Vec3 direction_;  // it arrives a second after it sets out
  float waitingTimer_ = 0;
};

// Goes to a place of its own within a second.
class CustDestionationProjectile : public Component {
 public:
  Vec3 destination{0, 0, -3};
  void OnEnabled() override { Move(&object->transform, destination, 1); }
  template <class V> static void Describe(V& v) { FIELDS(destination); }
};

// Throws one thing from where it is, and goes before it.
class ProjectileSpell : public Component {
 public:
  Template projectile;
  std::string poolName = "Basic";
  float destoryTime = 3, spawingTime = 2;  // seconds that the thing lives, and this one
  void OnEnabled() override {
    auto thrown = Spawn(poolName, projectile, object->transform.Position(), object->transform.Rotation());
    Despawn(thrown, destoryTime);
    Despawn(object, spawingTime);
  }
  template <class V> static void Describe(V& v) { FIELDS(projectile, poolName, destoryTime, spawingTime); }
};

// Throws one after the other, at intervals of its own choice.
class SpawnProjectiles : public Component {
 public:
  Template projectilePrefab;
  std::string poolName = "Basic";
  float minSpawnTime = 1, MaxSpawnTime = 2;
  void OnStart() override { randomTime_ = Random::Float(minSpawnTime, MaxSpawnTime); }
  void OnFrame() override {
    if ((timer_ += float(Time::delta)) < randomTime_) return;
    timer_ = 0;
    randomTime_ = Random::Float(minSpawnTime, MaxSpawnTime);
    Spawn(poolName, projectilePrefab, object->transform.Position(), object->transform.Rotation());
  }
  template <class V> static void Describe(V& v) { FIELDS(projectilePrefab, poolName, minSpawnTime, MaxSpawnTime); }

 private:
  float timer_ = 0, randomTime_ = 0;
};

// Grows from one size to another each time it is shown, and is small again.
class ShockwaveScript : public Component {
 public:
  Vec3 startingSize{0.1f, 0.1f, 1}, finalSize{1, 1, 1};
  float speed = 1;
  void OnEnabled() override {
    t_ = 0;
    object->transform.SetLocalScale(startingSize);
  }
  void OnFrame() override {
    t_ += float(Time::delta) * speed;
    object->transform.SetLocalScale(t_ > 1 ? startingSize : Lerp(startingSize, finalSize, t_));
  }
  template <class V> static void Describe(V& v) { FIELDS(startingSize, finalSize, speed); }

 private:
  float t_ = 0;
};

// Draws the particles of an effect to a target, wherever that goes meanwhile.
class ParticleToTarget : public Component {
 public:
  Ref<Object> Target;
  Ref<ParticleSystem> system;  // its own, if none is named
  Course<float> curve;         // the share of its way that a particle keeps each frame, from its end back to its birth
  void OnCreated() override {
    if (!system) system = object->Get<ParticleSystem>();
  }
  void OnEnabled() override {
    if (!system) return;
    for (auto& particle : system->Living()) particle.life = particle.startLife;
  }
  void OnStart() override {
    if (system) system->Play();
    else SetEnabled(false);
  }
  void OnFrame() override {
    if (!system || !Target || Time::delta <= 0) return;
    Vec3 target = Target->transform.Position();
    if (!system->world) target = system->object->transform.ToLocal(target);
    for (auto& particle : system->Living()) {
      float kept = curve.At(particle.life / particle.startLife, 1);
      particle.position = target - (target - particle.position) * kept;
    }
  }
  template <class V> static void Describe(V& v) { FIELDS(Target, system, curve); }
};

const Known<DirtSpell> knownDirt("DirtSpell");
const Known<CustDestionationProjectile> knownDestination("CustDestionationProjectile");
const Known<ProjectileSpell> knownSpell("ProjectileSpell");
const Known<SpawnProjectiles> knownSpawner("SpawnProjectiles");
const Known<ShockwaveScript> knownShockwave("ShockwaveScript");
const Known<ParticleToTarget> knownParticles("ParticleToTarget");

}  // namespace
}  // namespace game
