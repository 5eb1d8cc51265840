#include "game/minions/DesertMonsters.h"

#include <algorithm>

#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/objects/World.h"
#include "engine/physics/Collider2D.h"
#include "engine/pools/Pools.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/BattleManager.h"
#include "game/core/AudioManager.h"
#include "game/screen/ScreenBlood.h"

using namespace engine;

namespace game {
namespace {

const Known<DesertDemon> knownDemon("DesertDemon");
const Known<SandWorm> knownWorm("SandWorm");

constexpr float kBlownAway = 2;                  // seconds
constexpr float kSizes[] = {1.3f, 1, 0.7f};
constexpr float kStep = 0.5f, kStepTime = 0.167f;

}  // namespace

void DesertMonster::OnCreated() {
  Monster::OnCreated();
  SetAttackable(isDamageable);
}

void DesertMonster::SetAttackable(bool isOn) {
  isDamageable = isOn && !isDead;
  for (auto& shape : object->All<Collider2D>()) shape->SetEnabled(isDamageable);
}

void DesertMonster::Felt(MonsterPart& part, const Blow& blow) {
  if (std::exchange(heardFrame_, Time::frame) != Time::frame) {
    Sound(steam);
    Sound(scream);
    if (sand) Spawn("Basic", sand, blow.slash.SlashMidPointPos);
  }
  GetAttackedEffect(part, blow);
  if (currentHP <= 0 && !std::exchange(isDead, true)) Dead();
}

void DesertMonster::Dead() {
  SetAttackable(false);
  FadeOut(kBlownAway);
  auto end = [this] {
    Broadcast(BattleManager::MinionBattleEnd{});
    object->SetActive(false);
  };
  Sequence().Wait(kBlownAway).Call(end).Link(object);
}

void DesertDemon::ChangeSize(int sizeIndex) {
  for (int i = 0; i < int(std::size(kSizes)); ++i) {
    std::string head = "head" + std::to_string(i + 1);
    if (i == sizeIndex) Show(head);
    else Hide(head);
  }
  float size = kSizes[size_t(std::clamp(sizeIndex, 0, 2))];
  subTransform->transform.SetLocalScale({size, size, 1});
  shadow->transform.SetLocalScale({size, size, 1});
}

void DesertDemon::SetColour(Color colour) {
  for (auto& sprite : object->All<SpriteRenderer>()) sprite->color = colour;
}

// It fills the picture, which turns red, and takes nothing.
void DesertDemon::Attack() {
  AudioManager::Instance().PlayHitSound(GetHitSoundType::strongAttack);
  if (auto blood = First<ScreenBlood>()) blood->Set(1);
}

void DesertDemon::MoveForwardOneMeter() {
  Transform& t = object->transform;
  MoveLocal(&t, Axis::Z, t.LocalPosition().z - kStep, kStepTime);
}

}  // namespace game
