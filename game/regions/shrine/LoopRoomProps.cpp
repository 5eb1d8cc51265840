/*
 * Gives the props of the corridor's rooms their behaviour: parts shown by round, a lamp whose
 * parts come down, a seal that drifts and fades, and boards that rise. The seal and the boards
 * start from a fixed place whenever they are switched on. When switched off, the seal drops its
 * tweens and the lamp's fallen parts are set to their resting height, so these two may be put away
 * in mid motion.
 */
#include "game/regions/shrine/LoopRoomProps.h"

#include "engine/core/Random.h"
#include "engine/physics/Collider2D.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<InRounds> knownRounds("InRounds");
const Known<JapaneseLamp> knownLamp("JapaneseLamp");
const Known<LoopRoomDemonHead> knownHead("LoopRoomDemonHead");
const Known<JapaneseFloor> knownFloor("JapaneseFloor");

// From deep below.
void Rise(const Ref<Object>& board, Vec3 place) {
  constexpr float kDeep = 5;
  board->transform.SetLocalPosition(place - Vec3{0, kDeep, 0});
  MoveLocal(&board->transform, place, 1).Link(board);
}

}  // namespace

void InRounds::Show(const Object& room, int round) {
  for (auto& part : room.All<InRounds>()) part->object->SetActive(round >= part->from && round <= part->to);
}

// ---------------------------------------------------------------- the lamp

// How high a part lies on the boards, seen from the lid: the lamp itself is round.
float JapaneseLamp::Lying(const Part& part) const {
  constexpr float kBoards = -3.4f, kRound = 0.27f, kThin = 0.06f;
  // The lamp comes to lie at -3.13, any other part at -3.34.
  return kBoards + (part == lamp ? kRound : kThin);
}

void JapaneseLamp::OnCreated() {
  lamp->Get<TriggerHandler>()->OnTrigger.Subscribe(this, &JapaneseLamp::LampTrigger);
  stick->Get<TriggerHandler>()->OnTrigger.Subscribe(this, &JapaneseLamp::StickTrigger);
  // The colliders must start off here, for OnFrame touches them only when readiness changes.
  SetReadyToAttck(false);
}

bool JapaneseLamp::IsOnScreen() const {
  Ref<Camera> eye = Camera::Main();
  if (!eye) return false;
  Vec2 at = eye->WorldToScreen(lamp->transform.Position());
  Rect screen = eye->Pixels();
  return at.x >= screen.x && at.y >= screen.y && at.x <= screen.x + screen.width && at.y <= screen.y + screen.height;
}

// With more than two in a row the far end of the corridor would burn out.
void JapaneseLamp::OnFrame() {
  constexpr float kLights = 14;
  Vec3 way = lamp->transform.Position() - PlayerData::Instance().PlayerPosition;
  float far = Length(way);
  // One fallen part leaves the light burning; the second puts it out at any distance.
  light->SetActive(fallen_.size() < 2 && far < kLights);
  // The check on z keeps a lamp that the player has passed from being hit, which IsOnScreen does
  // not ask about.
  bool isReady = far <= attackRange && way.z > 0 && IsOnScreen();
  // exchange stores the new state and returns the old, so the colliders are set only in the frame
  // where it changes.
  if (std::exchange(isReadyToAttack, isReady) != isReady) SetReadyToAttck(isReady);
}

void JapaneseLamp::SetReadyToAttck(bool isReady) {
  lamp->Get<Collider2D>()->SetEnabled(isReady);
  stick->Get<Collider2D>()->SetEnabled(isReady);
}

void JapaneseLamp::Fall(const std::vector<Part>& parts) {
  constexpr double kFalls = 0.7;
  for (auto& part : parts) {
    // A part falls once. Skipping it keeps its tween from starting anew and lets the size of
    // fallen_ stand for the number of parts down.
    if (std::find(fallen_.begin(), fallen_.end(), part) != fallen_.end()) continue;
    fallen_.push_back(part);
    MoveLocal(&part->transform, Axis::Y, Lying(part), kFalls).Ease(OutBounce).Link(object);
    RotateLocal(&part->transform, {0, 0, Random::Float(80, 100)}, kFalls).Link(object);
  }
  constexpr Color kOut{0.4f, 0.28f, 0.28f, 1};
  if (parts.size() > 1) lamp->Get<SpriteRenderer>()->color = kOut;
  Play("woodShield");
}

// A room may leave while its lamp still falls.
void JapaneseLamp::OnDisabled() {
  for (auto& part : fallen_) {
    Vec3 place = part->transform.LocalPosition();
    part->transform.SetLocalPosition({place.x, Lying(part), place.z});
  }
}

// ---------------------------------------------------------------- the seal

void LoopRoomDemonHead::Speak(std::string voice) {
  object->SetActive(true);
  Play(voice);
}

void LoopRoomDemonHead::OnEnabled() {
  Ref<SpriteRenderer> seal = object->Get<SpriteRenderer>();
  Material& ink = seal->OwnMaterial();
  ink.SetFloat("_Alpha", 0);
  seal->color = {0, 0, 0, 1};
  object->transform.SetLocalPosition({});
  MaterialFloat(ink, "_Alpha", 0.6f, 1).Link(object);
  Tint(seal, Color{1, 1, 1, 1}, 2).Ease(InCubic).Link(object);
  Moving();
}

// Otherwise the drift's end would still call FadeOut, and that would switch off a seal shown again
// in the meantime.
void LoopRoomDemonHead::OnDisabled() { PutTweensAway(*object); }

void LoopRoomDemonHead::Moving() {
  constexpr float kLeft = -1.5f, kRight = 2.3f, kLow = -0.5f, kHigh = 0.23f;
  constexpr double kDrifts = 5;
  // However the points are drawn, a Bezier curve stays within the hull of its points, here x -1.5
  // to 2.3 and y -0.5 to 0.23, with the start at zero inside.
  float x1 = Random::Float(kLeft, kRight), y1 = Random::Float(kLow, kHigh);
  float y2 = Random::Float(kLow, kHigh), x2 = Random::Float(kLeft, kRight);
  BezierLocal(&object->transform, {{x1, y1, 0}, {x1, y2, 0}, {x2, y1, 0}}, kDrifts)
      .Ease(OutCubic)
      .Link(object)
      .OnEnd([this] { FadeOut(); });
}

void LoopRoomDemonHead::FadeOut() {
  constexpr double kSinks = 2;
  MaterialFloat(object->Get<SpriteRenderer>()->OwnMaterial(), "_Alpha", 0, kSinks).Link(object);
  MoveLocal(&object->transform, {}, kSinks).Link(object).OnEnd([this] { object->SetActive(false); });
}

// ---------------------------------------------------------------- the floor

void JapaneseFloor::OnCreated() {
  // Kept from before the first Rise; read later, they could be places halfway up.
  floor1Originalpos = floor1->transform.LocalPosition();
  floor2Originalpos = floor2->transform.LocalPosition();
}

void JapaneseFloor::OnEnabled() {
  Rise(floor1, floor1Originalpos);
  Rise(floor2, floor2Originalpos);
}

}  // namespace game
