#include <array>

#include "engine/core/Random.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/tweens/LookTweens.h"
#include "game/bosses/BossSignals.h"
#include "game/bosses/MonsterBase.h"
#include "game/combat/UILogicAura.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/screen/Glowgrading.h"

using namespace engine;

namespace game {
namespace {

enum class NinjaPos { left, middle, right };

constexpr float kPlaces[] = {-1.7f, 0, 1.2f};
constexpr float RIGHT_BOUND = 5, LEFT_BOUND = -5;  // where those who run leave the picture and come in again
constexpr float CLONE_MOVE_SPEED = 6;              // units per second
constexpr size_t kCopies = 3;

// A scarecrow without its pole, the brother of the ninja on the island. He reacts to the player's hand, not to the
// sword: he jumps as soon as a cut begins. And he can be four; the one with colour is real.
class NinjaWithSword : public MonsterBase, public NinjaWithSwordSignals {
 public:
  bool isEasyMode = true;
  Ref<Object> origin;  // what moves between the places
  Template copy;

  void OnCreated() override;

  // Called by his clips.
  void MoveLeft();
  void MoveRight();
  void Clone();
  void UltimateShadow();
  void UltimateOff() { isUltimating_ = false; }
  void BlindSkill();

  template <class V> static void Describe(V& v) {
    BASE(MonsterBase);
    FIELDS(isEasyMode, origin, copy);
    OPERATIONS(MoveLeft, MoveRight, Clone, UltimateShadow, UltimateOff, BlindSkill);
  }

 protected:
  void ChildUpdate() override;
  void LSStaggerEvent() override;
  void ExecutionStart() override;
  void FallApart() override;
  void LastWord() override;

 private:
  void LightningBladeSignal(const UILogicAura::SendAuraType& signal);
  void StepOutOfTheInk();
  void SendDialogues();
  // As he says it: half asleep on the easy road, awake on the hard one.
  void SayHisWay(const std::string& words) { Speak((isEasyMode ? "NinjaEasy" : "NinjaHard") + words); }
  void TryToDodge();
  void Jump(NinjaPos to, NinjaPos otherEnd);
  void MoveTo(NinjaPos to, double seconds);
  void ShowCopies(size_t count);
  void HideCopies();
  void MoveWithClones();
  void Gather(float share);
  std::array<Transform*, kCopies + 1> Figures();

  Ref<Object> copies_[kCopies];
  std::vector<float> gatherFrom_;
  NinjaPos currentPos_ = NinjaPos::middle;
  Sequence cloneHelperSeq_;
  float dodgeInterval_ = 0, shadowCloneTime_ = 0;
  float dodgeTimer_ = 0, cloneTimer_ = 0;
  bool isShadowCloning_ = false, isUltimating_ = false;
  bool isNinja30DialogueSent_ = false, isPlayer50DialogueSent_ = false, isLBDialogueSent_ = false;
};

const Known<NinjaWithSword> known("NinjaWithSword");

void NinjaWithSword::OnCreated() {
  MonsterBase::OnCreated();
  dodgeInterval_ = Figure("dodgeInterval");
  shadowCloneTime_ = Figure("shadowCloneTime");
  Subscribe<UILogicAura::SendAuraType>(this, &NinjaWithSword::LightningBladeSignal);
  for (auto& one : copies_) one = Bring(copy, false);
  constexpr float kFadesIn = 1.25f;
  sheets.Arrive(kFadesIn);
  if (!isEasyMode) StepOutOfTheInk();
}

// His colours come back slowly.
void NinjaWithSword::StepOutOfTheInk() {
  constexpr double kAfter = 0.75, kSeconds = 8;
  constexpr Color kInk{0.5f, 0.4f, 0.75f, 1}, kOwn{1, 1, 1, 1};
  for (auto& sprite : origin->All<SpriteRenderer>(Where::Below)) {
    sprite->color = kInk;
    Tint(sprite, kOwn, kSeconds).Delay(kAfter);
  }
}

void NinjaWithSword::ChildUpdate() {
  if (isShadowCloning_ && currentHP > 0) MoveWithClones();
  SendDialogues();
  dodgeTimer_ += float(Time::delta);
  if (dodgeTimer_ >= dodgeInterval_) TryToDodge();
  MonsterBase::ChildUpdate();
}

void NinjaWithSword::LSStaggerEvent() {
  if (!isShadowCloning_) MonsterBase::LSStaggerEvent();
}

// ---------------------------------------------------------------- what he says

void NinjaWithSword::SendDialogues() {
  const PlayerData& player = PlayerData::Instance();
  if (currentHP <= 0) return;
  if (currentHP <= maxHP * 0.3f && !std::exchange(isNinja30DialogueSent_, true)) {
    Broadcast(DialogueNinja30{});
    SayHisWay("BossHPBlow30");
  }
  if (player.currentHP <= player.maxHP * 0.5f && !std::exchange(isPlayer50DialogueSent_, true)) {
    Broadcast(DialoguePlayer30{});
    SayHisWay("PlayerHPBlow30");
  }
}

void NinjaWithSword::LightningBladeSignal(const UILogicAura::SendAuraType& signal) {
  if (signal.auraType != UILogicAura::AuraType::LightningBlade || !signal.isOn) return;
  if (std::exchange(isLBDialogueSent_, true)) return;
  Broadcast(DialogueLB{});
  Speak("NinjaHardLB");
}

void NinjaWithSword::LastWord() { SayHisWay("BossKilled"); }

// ---------------------------------------------------------------- three places

// Only a hand that draws a cut makes him jump.
void NinjaWithSword::TryToDodge() {
  constexpr double DODGE_REDUCTION_TIME = 0.35;
  constexpr float DODGE_DAMAGE_REDUCTION = 0.65f;
  bool isHeld = isShadowCloning_ || isUltimating_ || currentHP <= 0 || Tag() == "Stagger" || Tag() == "Clone";
  if (!PlayerData::Instance().isAiming || isHeld) return;
  bool goesRight = currentPos_ == NinjaPos::left || (currentPos_ == NinjaPos::middle && Random::Int(0, 2) == 1);
  Fire(goesRight ? "MoveRight" : "MoveLeft");
  dodgeTimer_ = 0;
  figures["dodge"] = DODGE_DAMAGE_REDUCTION;
  After(DODGE_REDUCTION_TIME, [this] { figures["dodge"] = 0; });
}

void NinjaWithSword::MoveTo(NinjaPos to, double seconds) {
  currentPos_ = to;
  Move(&origin->transform, Axis::X, kPlaces[int(to)], seconds).Ease(InOutQuint);
}

void NinjaWithSword::MoveLeft() { Jump(NinjaPos::left, NinjaPos::right); }
void NinjaWithSword::MoveRight() { Jump(NinjaPos::right, NinjaPos::left); }

// From one end to the other he stops half way as often as not.
void NinjaWithSword::Jump(NinjaPos to, NinjaPos otherEnd) {
  if (currentPos_ != otherEnd) return MoveTo(to, 0.1);
  if (Random::Int(0, 2) == 1) return MoveTo(to, 0.15);
  MoveTo(NinjaPos::middle, 0.1);
}

void NinjaWithSword::BlindSkill() {
  if (!isEasyMode) UIProxy::Call(&Glowgrading::BlindForAFewSeconds, Figure("shadowCloakTime"));
}

// ---------------------------------------------------------------- many

void NinjaWithSword::ShowCopies(size_t count) {
  MoveTo(NinjaPos::middle, 0.2);
  for (size_t i = 0; i < count; ++i) {
    Vec3 home = object->transform.Position();
    copies_[i]->transform.SetPosition({kPlaces[int(NinjaPos::middle)], home.y, home.z});
    copies_[i]->SetActive(true);
  }
}

void NinjaWithSword::HideCopies() {
  cloneHelperSeq_.Kill();
  for (auto& one : copies_) {
    KillTweensOf(&one->transform);
    one->SetActive(false);
  }
}

// He himself, and the others.
std::array<Transform*, kCopies + 1> NinjaWithSword::Figures() {
  std::array<Transform*, kCopies + 1> all{&origin->transform};
  for (size_t i = 0; i < kCopies; ++i) all[i + 1] = &copies_[i]->transform;
  return all;
}

// First they step apart, then they run.
void NinjaWithSword::Clone() {
  constexpr float kSpread[] = {2.5f, -2.5f, -5};
  ShowCopies(kCopies);
  for (size_t i = 0; i < kCopies; ++i) Move(&copies_[i]->transform, Axis::X, kSpread[i], 1);
  cloneHelperSeq_ = Sequence();
  cloneHelperSeq_.Wait(1.5).Call([this] {
    isShadowCloning_ = true;
    cloneTimer_ = 0;
    gatherFrom_.clear();
  }).Link(object);
}

// To the left, and in again from the right; at the end they are one again.
void NinjaWithSword::MoveWithClones() {
  constexpr float kGathers = 1;
  float passed = float(Time::delta), runs = shadowCloneTime_ - kGathers;
  currentPoisePoint = maxPoise;
  cloneTimer_ += passed;
  if (cloneTimer_ >= runs) return Gather((cloneTimer_ - runs) / kGathers);
  for (Transform* figure : Figures()) {
    Vec3 at = figure->Position();
    at.x -= CLONE_MOVE_SPEED * passed;
    if (at.x <= LEFT_BOUND) at.x += RIGHT_BOUND - LEFT_BOUND;
    figure->SetPosition(at);
  }
}

void NinjaWithSword::Gather(float share) {
  auto all = Figures();
  if (gatherFrom_.empty())
    for (Transform* figure : all) gatherFrom_.push_back(figure->Position().x);
  for (size_t i = 0; i < all.size(); ++i) {
    Vec3 at = all[i]->Position();
    at.x = gatherFrom_[i] + (kPlaces[int(NinjaPos::middle)] - gatherFrom_[i]) * Clamp01(share);
    all[i]->SetPosition(at);
  }
  if (share < 1) return;
  HideCopies();
  isShadowCloning_ = false;
  rootAnimator->SetTrigger("Gathered");
}

// Two of them walk out to the sides, wait, and come together where he stands.
void NinjaWithSword::UltimateShadow() {
  constexpr float kAside[] = {-1.7f, 1.7f};
  ShowCopies(std::size(kAside));
  isUltimating_ = true;
  for (size_t i = 0; i < std::size(kAside); ++i) {
    Ref<Transform> one = &copies_[i]->transform;
    Sequence().Append(Move(one, Axis::X, kAside[i], 1)).Wait(2).Append(Move(one, Axis::X, 0, 0.15))
        .Call([shadow = copies_[i]] { shadow->SetActive(false); }).Link(object);
  }
}

// ---------------------------------------------------------------- his end

void NinjaWithSword::ExecutionStart() {
  isShadowCloning_ = isUltimating_ = false;
  HideCopies();
  MoveTo(NinjaPos::middle, 0.1);
  MonsterBase::ExecutionStart();
}

void NinjaWithSword::FallApart() {
  for (const char* stub : {"leftStub", "rightStub"}) Hide(stub);
  MonsterBase::FallApart();
}

}  // namespace
}  // namespace game
