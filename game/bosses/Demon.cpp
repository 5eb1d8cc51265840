#include "game/bosses/Demon.h"

#include <algorithm>

#include "engine/core/Time.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/pools/Pools.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/Hovering.h"
#include "game/combat/Kerfline.h"

using namespace engine;

namespace game {
namespace {

const Known<Demon> known("Demon");
const Known<DemonLightingBall> knownBall("DemonLightingBall");

constexpr int MAX_LIGHTNING_BALL_SIZE = 3;
constexpr float kAngry = 1;  // seconds

// What each level does to his pauses and his colour.
struct Mood { float actionInterval, hue, saturation; };
constexpr Mood kMoods[] = {{0.25f, 0, 0}, {0.2f, 0.94f, 0.15f}, {0.15f, 0.94f, 0.3f}, {0.1f, 0.94f, 0.45f}};

const Mood& MoodAt(int level) {
  bool isKnown = level >= 0 && level < int(std::size(kMoods));
  return kMoods[isKnown ? size_t(level) : std::size(kMoods) - 1];
}

}  // namespace

void Demon::OnCreated() {
  MonsterBase::OnCreated();
  SetDifficulty(Use<StoryStore>().Int("TheMainStory.TheOrientalWarrior.DemonLevel"));
}

void Demon::SetDifficulty(int level) {
  level_ = level;
  toughness = strength = 1 + Figure("increasePercentage") / 100 * float(std::max(level, 0));
  sheets.Dye(Tint(level));
  Renew();
}

Color Demon::Tint(int level) { return {MoodAt(level).hue, MoodAt(level).saturation, 0, 0}; }

std::optional<float> Demon::FigureNow(const std::string& name) const {
  if (name == interval) return MoodAt(level_).actionInterval;
  if (name == poise) return figures.at(poise) * toughness;
  return {};
}

// ---------------------------------------------------------------- what he does

void Demon::ChildUpdate() {
  bool isAngry = Time::now < angryUntil_ && !IsBroken("normalFace");
  angryFace->object->SetActive(isAngry);
  MonsterBase::ChildUpdate();
}

// He is never without one, as long as he can; with three he slashes instead of calling another.
void Demon::ChangeAction() {
  int balls = CountLB();
  std::string next = balls == 0 ? "Summon" : Draw();
  bool isCrowded = next == "Summon" && balls >= MAX_LIGHTNING_BALL_SIZE;
  Try(isCrowded ? "MeleeAttack" : next);
}

int Demon::CountLB() {
  std::erase_if(balls_, [](auto& ball) { return !ball || !ball->IsAlive(); });
  return int(balls_.size());
}

void Demon::SummonLB() {
  Ref<Object> hand = Part("handRight")->skin;
  Ref<Object> made = Spawn("DemonSpell", lightningBall, hand->transform.Position());
  Ref<DemonLightingBall> ball = made ? made->Get<DemonLightingBall>(Where::Below) : nullptr;
  if (!ball) return;
  ball->Follow(hand);
  balls_.push_back(ball);
}

void Demon::Mock(const NameIn<&Texts::Has>& words) {
  if (!IsBroken("normalFace")) Say(words);
}

void Demon::ShowAngryFace() { angryUntil_ = Time::now + kAngry; }

void Demon::Felt(MonsterPart& part, const Blow& blow) {
  if (&part == Part("normalFace")) ShowAngryFace();
  MonsterBase::Felt(part, blow);
}

void Demon::StaggerEvent() {
  ShowAngryFace();
  MonsterBase::StaggerEvent();
}

// ---------------------------------------------------------------- his end

void Demon::ExecutionStart() {
  MonsterBase::ExecutionStart();
  for (auto& ball : balls_)
    if (ball) ball->Destroy();
}

// All of him falls, and his body in pieces.
void Demon::FallApart() {
  constexpr int kCuts = 3;
  constexpr float kForce = 2;
  angryFace->object->SetActive(false);
  MonsterBase::FallApart();
  Kerfline::ExplodeSprite(Part("body")->skin, kCuts, kForce);
}

void Demon::ExecutionEnd() {
  MonsterBase::ExecutionEnd();
  Sound("demonDeadVoice");
}

// ---------------------------------------------------------------- the lightning ball

void DemonLightingBall::OnEnabled() {
  constexpr float kRides = 1.5f;
  isDead = false;
  currentHP = maxHP;
  readyTimer_ = -kRides;
  shakingTrans->SetActive(true);
  object->Get<Hovering>()->Stop();
  rootAnimator->SetEnabled(true);
  Monster::OnEnabled();
}

void DemonLightingBall::OnFrame() {
  constexpr float kLifeTime = 40;
  sheets.Step();
  if (isDead) return;
  bool wasOnHand = readyTimer_ < 0;
  readyTimer_ += float(Time::delta);
  if (readyTimer_ < 0 && hand_) object->transform.SetPosition(hand_->transform.Position());
  if (wasOnHand && readyTimer_ >= 0) object->Get<Hovering>()->Go();
  if (readyTimer_ >= kLifeTime) Destroy();
}

void DemonLightingBall::Felt(MonsterPart& part, const Blow& blow) {
  Sound("demonLBGetAttacked");
  GetAttackedEffect(part, blow);
  if (currentHP <= 0) Destroy();
}

void DemonLightingBall::Destroy() {
  constexpr double kBurstLasts = 1.5;
  if (std::exchange(isDead, true)) return;
  Sound("demonLBGetDestoried");
  object->Get<Hovering>()->Stop();
  rootAnimator->SetEnabled(false);
  shakingTrans->SetActive(false);
  lightningBallDestroied->Play();
  Despawn(object, kBurstLasts);
}

}  // namespace game
