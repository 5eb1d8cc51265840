/*
 * A thrown web is a set of ropes whose ends fly to random places before the player, and a rope
 * that holds slows him at a fixed beat until cuts use up its health or its spider dies. The
 * controller starts a throw, resets the strings and turns their colliders on once the ends have
 * come to rest. The spider's own thread shares the push and the fade, but has no health.
 */
#include "game/minions/SpiderWeb.h"

#include "engine/core/Random.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/tweens/TransformTweens.h"
#include "game/combat/ConditionManager.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<WebString> knownString("WebString");
const Known<RetrieveWebString> knownThread("RetrieveWebString");
const Known<SpiderWebController> knownWeb("SpiderWebController");

constexpr float kSlowsEvery = 2;                       // seconds
constexpr float kTorn = 0.45f;                         // how much is seen of a string that has been hit
constexpr double kFlies = 0.45, kOpens = 0.7, kSticks = 1;  // seconds from the throw on
constexpr float kNear = -2.5f;                         // the depth at which it sticks, right before the player's eyes

}  // namespace

void SpiderThread::OnCreated() {
  ropeBridge3D = object->Get<RopeBridge3D>();
  lineCollision = object->Get<LineCollision>();
  lr = object->Get<LineRenderer>();
  originalAlpha = lr->color.a;
}

void SpiderThread::OnDisabled() { fade.Kill(); }

void SpiderThread::Push(const Slash& slash) {
  Vec3 push = slash.SlashVector * PlayerData::Instance().slashBase;
  ropeBridge3D->AddAdditionalForce(push, int(lr->points.size() / 2));
}

void SpiderThread::Fade(float to, double seconds) {
  // One fade at a time: the old tween would go on writing the same alpha. A rope that isn't shown
  // gets no new one and keeps its alpha.
  fade.Kill();
  if (!object->IsShown()) return;
  fade = Value(lr->color.a, to, seconds, [line = lr](float alpha) { if (line) line->color.a = alpha; }).Link(object);
}

void WebString::OnCreated() {
  SpiderThread::OnCreated();
  currentHP = maxHP;
  object->Get<TriggerHandler>()->OnTrigger.Subscribe(this, &WebString::BeHit);
}

void WebString::ResetWebString() {
  // A fade left over from the last cut would dim the string again.
  fade.Kill();
  lr->color.a = originalAlpha;
  currentHP = maxHP;
  isThisStingAlive = true;
  slowdownTimer = 0;
  CallIfThere(&ConditionManager::AddSlowDownSource, object->Id());
}

void WebString::OnFrame() {
  slowdownTimer += float(Time::delta);
  if (!isThisStingAlive || slowdownTimer < kSlowsEvery) return;
  // The timer starts from zero here and on reset, so the first slowdown comes two seconds after
  // the throw.
  slowdownTimer = 0;
  Broadcast(ConditionManager::ConditionData{ConditionManager::ConditionType::SlowDown, true, 1});
}

void WebString::BeHit(const Blow& blow) {
  if (!isThisStingAlive) return;
  // With 50 health and blows of 20 it goes 30, 10, -10: two flashes, and the third blow parts it.
  currentHP -= blow.damage;
  Push(blow.slash);
  if (currentHP > 0) Flash();
  else FadeOut();
}

void WebString::Flash() {
  // Full alpha must be set first, because Fade starts from what the line shows now. The string
  // then stays at 0.45 until the next hit or reset.
  lr->color.a = 1;
  Fade(kTorn, 0.2);
}

void WebString::LetGo() {
  isThisStingAlive = false;
  CallIfThere(&ConditionManager::RemoveSlowDownSource, object->Id());
}

void WebString::FadeOut() {
  LetGo();
  lineCollision->EnablePolygonCollider(false);
  Fade(0, 0.3);
}

void WebString::OnDisabled() {
  SpiderThread::OnDisabled();
  // A string switched off without FadeOut must give up its slowdown source, too.
  LetGo();
}

// It is paid out as the spider sinks, so that it is always taut.
void RetrieveWebString::OnFrame() {
  RopeBridge3D& rope = *ropeBridge3D;
  float way = Length(rope.StartPoint->transform.Position() - rope.EndPoint->transform.Position());
  // There is one point more than there are gaps: 31 points over a way of 3 give segments of 0.1.
  rope.ropeSegLen = way / float(rope.segmentLength - 1);
}

void RetrieveWebString::UpdateWebstring() {
  lineCollision->EnablePolygonCollider(true);
  lineCollision->UpdateCollider();
}

void RetrieveWebString::OnTriggerEnter2D(const Contact2D& contact) {
  bool isSlashed = contact.other && contact.other->object->layer == Layer::PlayerWeapon;
  if (isSlashed) Push(PlayerData::Instance().slash);
}

void SpiderWebController::OnCreated() {
  webMissle->SetActive(false);
  for (auto& string : webStringArray) string->object->SetActive(false);
}

void SpiderWebController::SetWebHP(float hp) {
  for (auto& string : webStringArray) string->SetHP(hp);
}

void SpiderWebController::ThrowSpiderWeb() {
  ShootWeb();
  for (auto& string : webStringArray) {
    string->object->SetActive(true);
    string->object->Get<LineCollision>()->EnablePolygonCollider(false);
    string->ResetWebString();
  }
  ThrowEndPoint();
  // The ends travel for 0.7 seconds; at 1 second they are at rest, and the colliders take their
  // final shape.
  After(kSticks, [this] { UpdateCollider(); }).Real().Link(object);
}

// The lump bursts where it arrives; its strings are what is left of it.
void SpiderWebController::ShootWeb() {
  webMissle->transform.SetPosition(startingPoint->transform.Position());
  webMissle->SetActive(true);
  Move(&webMissle->transform, {0, 0, kNear}, kFlies)
      .Ease(InQuad)
      .OnEnd([lump = webMissle] { lump->SetActive(false); })
      .Link(object);
}

void SpiderWebController::ThrowEndPoint() {
  for (auto& end : endPoints) {
    // A move left from an earlier throw would pull the same end elsewhere.
    KillTweensOf(Ref<Transform>(&end->transform));
    end->transform.SetPosition(startingPoint->transform.Position());
    Move(&end->transform, RandomPos(), kOpens).Link(object);
  }
}

// A string that was cut at once stays cut.
void SpiderWebController::UpdateCollider() {
  for (auto& string : webStringArray) {
    if (!string->Holds()) continue;
    string->object->Get<LineCollision>()->EnablePolygonCollider(true);
    string->object->Get<LineCollision>()->UpdateCollider();
  }
}

Vec3 SpiderWebController::RandomPos() const {
  constexpr float kWide = 1.2f, kHigh = 2;
  bool isLow = Random::Int(0, 2) == 1, isLeft = Random::Int(0, 2) == 1;
  // The middle stays free. With the default limits x is 1.2 to either side, and y lies between 0.6
  // and 2 above or below.
  float x = isLeft ? Random::Float(minX, -kWide) : Random::Float(kWide, maxX);
  float y = isLow ? Random::Float(-kHigh, minY) : Random::Float(maxY, kHigh);
  return {x, y, kNear};
}

void SpiderWebController::FadeOutAll() {
  for (auto& string : webStringArray) string->FadeOut();
}

}  // namespace game
