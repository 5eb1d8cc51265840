#include "engine/core/Random.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/physics/Body2D.h"
#include "engine/pools/Pools.h"
#include "engine/tweens/LookTweens.h"
#include "game/bosses/BossSignals.h"
#include "game/bosses/MonsterBase.h"
#include "game/characters/UILogicCompanion.h"
#include "game/combat/Recurring.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/UIProxy.h"
#include "game/minions/FallenAngel.h"

using namespace engine;

namespace game {
namespace {

constexpr float kPlaces[] = {-1.8f, 0, 1.8f};  // where he hovers
constexpr int kMiddle = 1;

// How many lights one volley has, and the longest wait between two.
struct Volley { int shootNumber; float maxInterval; };

// When he has had enough of a place, he takes everybody one further up: from which share of his health on, for how long
// he is away meanwhile, and what he says there.
struct Word { double at; const char* text; float seconds; };
struct Journey {
  float share;
  TheSaintSignals::Height to;
  double seconds;
  Word words[2];
  Volley volley;
  bool isInHeaven;
};
constexpr Volley kInTheSky = {5, 0.6f};
constexpr Journey kJourneys[] = {
    {.share = 0.8f,
     .to = TheSaintSignals::kOuterSpace,
     .seconds = 30,
     .words = {{16, "TheSaintBossInSpace", 8}, {25, "TheSaintBossInSpace2", 4}},
     .volley = {8, 0.5f},
     .isInHeaven = false},
    {.share = 0.5f,
     .to = TheSaintSignals::kHeaven,
     .seconds = 20,
     .words = {{10, "TheSaintBossInHeaven", 4}, {15, "TheSaintBossInHeaven2", 5}},
     .volley = {10, 0.5f},
     .isInHeaven = true},
};

// The shepherd of Joy Valley, and everybody who said yes. What is cut off him comes back as somebody else; only the
// head is his own.
class TheSaintBoss : public MonsterBase {
 public:
  Ref<Object> figure;
  Ref<Object> greenMissilePlace, humanShapeMissile, wind;
  Template fallenAngels;
  Ref<ParticleSystem> following, homeward;
  std::map<std::string, std::string> tattoos;  // the earlier saints, by the part on which they sleep

  void OnStart() override;
  void OnDestroyed() override;

  // Called by his clips and parts.
  void FadeIn() { sheets.Arrive(2); }
  void MoveRandom();
  void ShowEnergyBalls();
  void FadeInPhantom(const std::string& limb, float after);

  template <class V> static void Describe(V& v) {
    BASE(MonsterBase);
    FIELDS(figure, greenMissilePlace, humanShapeMissile, wind, fallenAngels, following, homeward, tattoos);
    OPERATIONS(FadeIn, MoveRandom, ShowEnergyBalls, FadeInPhantom);
  }

 protected:
  void ChildUpdate() override;
  void Felt(MonsterPart& part, const Blow& blow) override;
  void ExecutionStart() override;
  void FallApart() override;
  void ExecutionEnd() override;

 private:
  void FadeOut(const Journey& journey);
  void FadeInAgain();
  void SetBodyPartsCollider(bool isOn);
  void ShootHumanShape();
  void CallAngels();
  void StopMissiles();
  void WakeTattoo(const std::string& name);

  size_t currentPhase_ = 0;
  int currentPos_ = kMiddle;
  bool isFallenAngelOn_ = false;
  Volley volley_ = kInTheSky;
  Recurring humanShapes_, angels_{.least = 15, .most = 23, .wait = 15};
  Ref<FallenAngelManager> fallenAngelManager_;
  Sequence journey_, greenMissiles_, humanShape_;
  std::vector<Ref<Object>> phantoms_;
};

const Known<TheSaintBoss> known("TheSaintBoss");

void TheSaintBoss::OnStart() {
  MonsterBase::OnStart();
  constexpr float kMostLonger = 4;
  float interval = Figure("humanShapeInterval");
  humanShapes_ = {.least = interval, .most = interval + kMostLonger, .wait = interval};
  fallenAngelManager_ = Bring(fallenAngels)->Get<FallenAngelManager>();
  Broadcast(TheSaintSignals::GoesTo{TheSaintSignals::kSky});
}

void TheSaintBoss::OnDestroyed() {
  UIProxy::Call(&UILogicCompanion::SetPause, false);
  MonsterBase::OnDestroyed();
}

// ---------------------------------------------------------------- where he is

// Whoever is dying goes nowhere.
void TheSaintBoss::ChildUpdate() {
  if (currentHP <= 0) return;
  float passed = float(Time::delta);
  if (isFallenAngelOn_ && angels_.IsDue(passed)) CallAngels();
  if (isAway) return;
  bool isTired = currentPhase_ < std::size(kJourneys) && currentHP < maxHP * kJourneys[currentPhase_].share;
  if (isTired) return FadeOut(kJourneys[currentPhase_++]);
  if (humanShapes_.IsDue(passed)) ShootHumanShape();
  MonsterBase::ChildUpdate();
}

void TheSaintBoss::FadeOut(const Journey& journey) {
  constexpr float kFades = 1.6f;
  isAway = true;
  actionTimer = humanShapes_.passed = 0;
  volley_ = journey.volley;
  isFallenAngelOn_ = journey.isInHeaven;
  EnterPhase("IsHigher");
  AudioManager::Instance().SetInsertedBGM(false);  // the way has sounds of its own
  for (const char* other : {"Stagger", "LSStagger", "FadeInAgain"}) rootAnimator->ResetTrigger(other);
  rootAnimator->SetTrigger("Fadeout");
  UIProxy::Call(&UILogicCompanion::SetPause, true);
  Broadcast(TheSaintSignals::GoesTo{journey.to});
  SetBodyPartsCollider(false);
  StopMissiles();
  following->Stop();
  sheets.Leave(kFades);

  journey_ = Sequence();
  journey_.CallAt(kFades, [this] { figure->SetActive(false); });
  for (const Word& word : journey.words) {
    journey_.CallAt(word.at, [this, word] { Speak(word.text, word.seconds); });
  }
  journey_.CallAt(journey.seconds, [this] { FadeInAgain(); }).Link(object);
}

void TheSaintBoss::FadeInAgain() {
  if (FSM::Instance().isSceneTransited) return;  // the player has died or left meanwhile
  isAway = false;
  MusicPhase(int(currentPhase_) + 1);
  AudioManager::Instance().SetInsertedBGM(true);
  Broadcast(TheSaintSignals::IsBack{});
  figure->SetActive(true);
  rootAnimator->SetTrigger("FadeInAgain");
  UIProxy::Call(&UILogicCompanion::SetPause, false);
  SetBodyPartsCollider(true);
  following->Play();
}

void TheSaintBoss::SetBodyPartsCollider(bool isOn) {
  for (auto& [name, part] : parts)
    if (part.skin) part.skin->Get<Collider2D>()->SetEnabled(isOn);
}

// To one of the other two places.
void TheSaintBoss::MoveRandom() {
  constexpr double kSeconds = 2;
  constexpr float kLeans = 7;
  int to = (currentPos_ + Random::Int(1, 3)) % int(std::size(kPlaces));
  float lean = to < currentPos_ ? kLeans : -kLeans;
  currentPos_ = to;
  Move(&object->transform, Axis::X, kPlaces[to], kSeconds).Ease(InOutSine);
  Ref<Transform> body = &figure->transform;
  Sequence().Append(RotateLocal(body, {0, 0, lean}, kSeconds / 2).Ease(InOutSine))
      .Append(RotateLocal(body, {}, kSeconds / 2).Ease(InOutSine)).Link(object);
}

// ---------------------------------------------------------------- whom he sends

void TheSaintBoss::ShowEnergyBalls() {
  constexpr float kMinInterval = 0.2f;
  static constexpr Vec2 kLeast{-1.7f, 0.1f}, kMost{1.7f, 1.35f};  // of the world, in front of him
  greenMissiles_.Kill();
  greenMissiles_ = Sequence();
  auto shoot = [this] {
    greenMissilePlace->transform.SetPosition({Random::Float(kLeast.x, kMost.x), Random::Float(kLeast.y, kMost.y), 0});
    LetFly("greenMissile", greenMissilePlace->Name());
    Rest("SummonEnergyBalls");
  };
  for (int i = 0; i < volley_.shootNumber; ++i)
    greenMissiles_.Call(shoot).Wait(Random::Float(kMinInterval, volley_.maxInterval));
  greenMissiles_.Link(object);
}

// Somebody stands there, far away. When he begins to grow, he is nearly here.
void TheSaintBoss::ShootHumanShape() {
  constexpr double kFlies = 3, kSign = 0.6;
  constexpr float kAside = 4.5f, kFarAway = 3.5f, kEyeLevel = 0.9f;
  constexpr Vec3 kBeforeTheEyes{0, -0.3f, 1.5f};
  float x = 0;
  if (currentPos_ == kMiddle) x = Random::Int(0, 2) == 0 ? kAside : -kAside;
  humanShapeMissile->transform.SetPosition({x, kEyeLevel, kFarAway});
  humanShapeMissile->SetActive(true);
  Vec3 goal = PlayerData::Instance().PlayerPosition + kBeforeTheEyes;
  humanShape_ = Sequence();
  humanShape_.Append(Move(&humanShapeMissile->transform, goal, kFlies).Ease(InExpo)).Call([this] {
    humanShapeMissile->SetActive(false);
    Strike("humanShape");
  }).CallAt(kFlies - kSign, [this] { ShowIncomingAttack(humanShapeMissile->transform.Position()); }).Link(object);
}

// Two at a time, as long as there are any.
void TheSaintBoss::CallAngels() {
  constexpr int kAtATime = 2;
  fallenAngelManager_->ShowFallenAngel(kAtATime - fallenAngelManager_->NumActiveFallenAngel());
}

void TheSaintBoss::StopMissiles() {
  greenMissiles_.Kill();
  humanShape_.Kill();
  humanShapeMissile->SetActive(false);
  DespawnAll("MonsterSkill");
}

// ---------------------------------------------------------------- what is done to him

void TheSaintBoss::Felt(MonsterPart& part, const Blow& blow) {
  MonsterBase::Felt(part, blow);
  auto tattoo = tattoos.find(part.bone->Name());
  if (tattoo != tattoos.end() && blow.type != AttackType::companion) WakeTattoo(tattoo->second);
}

// It opens its eyes, looks at whoever cut there, and sleeps on.
void TheSaintBoss::WakeTattoo(const std::string& name) {
  constexpr float kGrows = 1.7f;
  constexpr double kHalf = 0.5;
  Object* tattoo = FindBelow(*object, name + "Skin");
  if (!tattoo || tattoo->IsActive()) return;
  Play("TheSaintTattooDefense");
  Ref<SpriteRenderer> sprite = tattoo->Get<SpriteRenderer>();
  tattoo->SetActive(true);
  tattoo->transform.SetLocalScale({1, 1, 1});
  sprite->color.a = 0;
  Sequence()
      .Append(Fade(sprite, 1, kHalf))
      .Append(Fade(sprite, 0, kHalf))
      .Insert(0, Scale(&tattoo->transform, kGrows, kHalf * 2))
      .Call([tattoo = Ref<Object>(tattoo)] { tattoo->SetActive(false); })
      .Link(tattoo);
}

// Somebody else stands in for a limb that he has lost.
void TheSaintBoss::FadeInPhantom(const std::string& limb, float after) {
  constexpr double kSeconds = 5;
  Ref<Object> phantom = FindBelow(*object, limb + "Skin");
  if (!phantom) return;
  phantoms_.push_back(phantom);
  After(after, [phantom] {
    Ref<SpriteRenderer> sprite = phantom->Get<SpriteRenderer>();
    phantom->SetActive(true);
    sprite->color.a = 0;
    Fade(sprite, 1, kSeconds).Ease(InQuad);
  });
}

// ---------------------------------------------------------------- his end

void TheSaintBoss::ExecutionStart() {
  journey_.Kill();
  StopMissiles();
  KillTweensOf(&object->transform);
  MonsterBase::ExecutionStart();
}

// He comes down piece by piece, and quite small. The others go home on their own, one by one.
void TheSaintBoss::FallApart() {
  constexpr double kApart = 0.08, kFlies = 2.2;
  constexpr float kUp = 2.4f;
  fallenAngelManager_->StopAllAngels();
  following->Stop();
  homeward->Play();
  wind->SetActive(false);
  for (const char* side : {"left", "right"})
    for (const char* stump : {"LegBlood", "FootBlood", "HandBlood"}) Hide(std::string(side) + stump);
  Sequence fall;
  for (auto& body : object->All<Body2D>(Where::Below))
    if (body->object->IsShown()) fall.Call([this, skin = body->object] { Remove(skin); }).Wait(kApart);
  fall.Link(object);
  double leaves = 0;
  phantoms_.push_back(FindBelow(*object, "glorySkin"));
  for (auto& phantom : phantoms_) {
    Ref<SpriteRenderer> sprite = phantom->Get<SpriteRenderer>();
    KillTweensOf(sprite);
    Move(&phantom->transform, Axis::Y, kUp, kFlies).Relative().Ease(InQuad).Delay(leaves);
    Fade(sprite, 0, kFlies).Delay(leaves);
    leaves += kApart * 4;
  }
  CallIfThere(&ConditionManager::ResetCondition);
}

void TheSaintBoss::ExecutionEnd() {
  Broadcast(TheSaintSignals::GoesTo{TheSaintSignals::kGround});
  MonsterBase::ExecutionEnd();
}

}  // namespace
}  // namespace game
