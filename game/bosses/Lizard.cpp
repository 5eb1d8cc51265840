#include <algorithm>

#include "engine/core/Random.h"
#include "engine/core/Signals.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/pools/Pools.h"
#include "game/bosses/BossHealthController.h"
#include "game/bosses/MonsterBase.h"
#include "game/combat/BattleManager.h"
#include "game/combat/SlicesPoolManager.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {
namespace {

// So many different ones of these places, in any order; fewer when there aren't as many.
std::vector<Vec3> Choose(std::vector<Vec3> places, size_t count) {
  count = std::min(count, places.size());
  for (size_t i = 0; i < count; ++i) std::swap(places[i], places[size_t(Random::Int(int(i), int(places.size())))]);
  places.resize(count);
  return places;
}

void ShowAnew(const Ref<Object>& thing) {
  thing->SetActive(false);
  thing->SetActive(true);
}

// The oldest thing in the world. He only casts, and whoever staggers him ends his spell. Nobody executes him: at half
// of his health he has seen enough.
class Lizard : public MonsterBase {
 public:
  std::vector<Ref<Object>> portals, buildings;
  std::vector<Vec3> posArray;  // where doors may open
  std::vector<Picture> things;
  Ref<ParticleSystem> buildPortal, fireLeft, fireRight;
  Template explosion;

  void OnCreated() override {
    MonsterBase::OnCreated();
    isExecuted = true;  // there is no finishing move for him
  }
  void OnStart() override {
    MonsterBase::OnStart();
    sheets.Arrive(1);
  }

  // Called by his clips.
  void SummonPortals();
  void ShowBuildPortal();
  void SummonBuilding();
  void StopBuildingPortal() { buildPortal->Stop(); }
  void ShowExplosionHands();
  void SummonExplosion();
  void HideExplosionHands();

  void StaggerEvent() override {
    StopSpellEffect();
    MonsterBase::StaggerEvent();
  }

  template <class V> static void Describe(V& v) {
    BASE(MonsterBase);
    FIELDS(portals, buildings, posArray, things, buildPortal, fireLeft, fireRight, explosion);
    OPERATIONS(SummonPortals, ShowBuildPortal, SummonBuilding, StopBuildingPortal);
    OPERATIONS(ShowExplosionHands, SummonExplosion, HideExplosionHands);
  }

 protected:
  void ChildUpdate() override {
    if (currentHP < maxHP / 2) DoneBattle();
    else MonsterBase::ChildUpdate();
  }
  void LSStaggerEvent() override {
    StopSpellEffect();
    MonsterBase::LSStaggerEvent();
  }

 private:
  void ThrowItem(const Ref<Object>& door);
  void AnnounceBuilding();
  void Raise(float x);
  void StopSpellEffect();
  void DoneBattle();

  Sequence portalSpell_, buildingSpell_;
  size_t currentBuildingIndex_ = 0;
};

const Known<Lizard> known("Lizard");

// ---------------------------------------------------------------- doors, and what comes out of them

void Lizard::SummonPortals() {
  constexpr float kOpens[] = {0, 0.7f, 2.3f, 3}, kFirst = 1.5f, kApart = 0.5f;  // seconds
  constexpr int kThings = 11;
  std::vector<Vec3> places = Choose(posArray, std::min(portals.size(), std::size(kOpens)));
  portalSpell_.Kill();
  portalSpell_ = Sequence();
  for (size_t i = 0; i < places.size(); ++i) {
    Ref<Object> door = portals[i];
    auto open = [this, door, place = places[i]] {
      door->transform.SetPosition(place);
      ShowAnew(door);
      Sound("LizardSummonPort");
    };
    portalSpell_.CallAt(kOpens[i], open);
    float first = kOpens[i] + kFirst;
    auto throwItem = [this, door] { ThrowItem(door); };
    for (int thing = 0; thing < kThings; ++thing) portalSpell_.CallAt(first + float(thing) * kApart, throwItem);
    portalSpell_.CallAt(first + kThings * kApart, [door] { door->Get<Animator>()->SetTrigger("Shut"); });
  }
  portalSpell_.Link(object);
}

void Lizard::ThrowItem(const Ref<Object>& door) {
  Sound("LizardSummonItem");
  Ref<Object> thing = LetFly("thing", door->Name());
  if (thing) thing->Get<SpriteRenderer>()->picture = things[size_t(Random::Int(0, int(things.size())))];
}

// ---------------------------------------------------------------- monuments

void Lizard::ShowBuildPortal() {
  buildPortal->Play();
  Sound("LizardSummonGroundPort");
}

void Lizard::SummonBuilding() {
  constexpr float kSeconds = 10;
  buildingSpell_.Kill();
  buildingSpell_ = Sequence();
  auto announce = [this] { AnnounceBuilding(); };
  for (float at = 0; at <= kSeconds; at += Random::Float(0.6f, 0.9f)) buildingSpell_.CallAt(at, announce);
  buildingSpell_.Link(object);
}

// Left or right of the player, never before him.
void Lizard::AnnounceBuilding() {
  constexpr float kNearest = 1.1f, kFarthest = 2.3f, kHigh = -0.5f;
  constexpr double kSign = 0.5;
  float x = Random::Float(kNearest, kFarthest) * (Random::Int(0, 2) == 1 ? 1 : -1);
  ShowIncomingAttack({x, kHigh, 0});
  After(kSign, [this, x] { Raise(x); });
}

void Lizard::Raise(float x) {
  constexpr double kRises = 0.25;
  if (isDead) return;
  Ref<Object> building = buildings[currentBuildingIndex_++ % buildings.size()];
  building->transform.SetLocalPosition({x, 0, 0});
  ShowAnew(building);
  Sound("LizardSpike");
  After(kRises, [this] {
    if (!isDead) Strike("building");
  });
}

// ---------------------------------------------------------------- fire

void Lizard::ShowExplosionHands() {
  fireLeft->Play();
  fireRight->Play();
  Sound("LizardFireStart");
}

void Lizard::HideExplosionHands() {
  fireLeft->Stop();
  fireRight->Stop();
}

void Lizard::SummonExplosion() {
  Spawn("MonsterSkill", explosion, {Random::Float(-1.2f, 1.2f), Random::Float(-0.4f, 0.6f), 0});
  Sound("LizardFireExplosion");
  Strike("explosion");
}

// ---------------------------------------------------------------- the half

void Lizard::StopSpellEffect() {
  portalSpell_.Kill();
  buildingSpell_.Kill();
  for (auto& door : portals)
    if (door->IsActive()) door->Get<Animator>()->SetTrigger("Shut");
  StopBuildingPortal();
  HideExplosionHands();
}

// He laughs, grows pale, and is gone; the story goes on without waiting for him.
void Lizard::DoneBattle() {
  constexpr double kLaughs = 1.7;
  constexpr float kFades = 0.3f;
  isDead = true;
  UIProxy::Call(&BossHealthController::CleanBossUI);
  StopSpellEffect();
  CleanLocks();
  DropMissiles();
  StopMusic();
  Fire("Stop");
  SlicesPoolManager::Instance().ResetSlicesParent();
  Broadcast(BattleManager::BossBattleEnd{});
  FadeAway(kLaughs, kFades);
}

}  // namespace
}  // namespace game
