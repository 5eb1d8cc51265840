#include "game/minions/NewEyeMonster.h"

#include "engine/core/Random.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/tweens/Tween.h"
#include "game/combat/ExecutionManager.h"
#include "game/combat/Hovering.h"
#include "game/combat/LockOn.h"

using namespace engine;

namespace game {
namespace {

const Known<NewEyeMonster> known("NewEyeMonster");
const Known<NewEyeMonsterFrost> knownFrost("NewEyeMonsterFrost");

constexpr double kStays = 0.08;        // seconds, after the end
constexpr float kTooFarGone = 0.3f;    // of a fan: less than that doesn't heal

}  // namespace

// One never knows how long it has been watching already.
void NewEyeMonster::OnCreated() {
  constexpr float kLeast = 0.5f, kMost = 1.8f;
  MinionMonsterBase::OnCreated();
  WaitFirst(-Random::Float(kLeast, kMost));
}

// What runs into its pupil doesn't wait for anybody.
float NewEyeMonster::HitStop(const Blow& blow) const {
  return State() == "Charge" ? 0 : MinionMonsterBase::HitStop(blow);
}

void NewEyeMonster::ChildUpdate() {
  if (CheckCripple() && State() == "Charge") Fire("Stagger");
  MinionMonsterBase::ChildUpdate();
}

void NewEyeMonster::ChangeAction() {
  if (!CheckCripple()) Monster::ChangeAction();
}

// Nothing holds it together any more. The blades sink slowly, the eye fast, and they stay where they fall.
void NewEyeMonster::Dead(AttackType type) {
  FinalKillAndSlowMotion(type, GetEyePos());
  Sound("eyemonsterDie");
  if (type == AttackType::lightningStrike)  // no blade has let it out
    ExecutionManager::Instance().BloodAnimation(GetEyePos(), {}, ExecutionManager::BloodType::explosion);
  object->Get<Hovering>()->Stop();
  EmitSouls();
  RemoveAll();
  object->Parent()->SetTag("Dead");
  After(kStays, [this] { object->Parent()->SetActive(false); });
}

void NewEyeMonsterFrost::SetBorder(float xMax, float xMin, float yMax, float yMin) {
  object->Get<Hovering>()->SetBorder(xMax, xMin, yMax, yMin);
}

void NewEyeMonsterFrost::AddHP(float addHP, float duration) {
  healsASecond_ = addHP / duration;
  healsFor_ = duration;
  healing->Play();
  Sound("newEyeMonsterHealing");
}

void NewEyeMonsterFrost::ChildUpdate() {
  NewEyeMonster::ChildUpdate();
  if (healsFor_ <= 0) return;
  float step = healsASecond_ * std::min(float(Time::delta), healsFor_);
  healsFor_ -= float(Time::delta);
  currentHP = std::min(currentHP + step, maxHP);
  for (auto& [name, part] : parts) {
    if (part.most <= 0 || part.left < part.most * kTooFarGone) continue;
    part.left = std::min(part.left + step, part.most);
    if (part.lockOn) part.lockOn->SetCurrenHP(part.left);
  }
  if (healsFor_ <= 0) healing->Stop();
}

// The ice goes at once, the rest a moment later: nothing is left beside the road.
void NewEyeMonsterFrost::Dead(AttackType type) {
  Sound("eyemonsterDie");
  object->Get<Hovering>()->Stop();
  healing->Stop();
  if (Object* lantern = FindBelow(*object, "frostArmor")) lantern->SetActive(false);
  MinionMonsterBase::Dead(type);
  Broadcast(DeadSignal{object});
}

}  // namespace game
