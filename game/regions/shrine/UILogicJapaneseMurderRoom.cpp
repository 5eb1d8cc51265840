/*
 * Keeps a row of rooms of which one stands before the eye, and lets one figure be struck in each
 * murder room. MoveToRoom exchanges the current room for another and makes the new one strikeable
 * only when it has arrived. Strike then locks the figures for good, runs what is attached to that
 * moment and broadcasts who it was. The wall sign belongs to whichever room current_ names.
 */
#include "game/regions/shrine/UILogicJapaneseMurderRoom.h"

#include "engine/core/Signals.h"
#include "engine/tweens/LookTweens.h"
#include "game/places/Fading.h"
#include "game/places/Moves.h"
#include "game/regions/shrine/JapaneseDoorController.h"

using namespace engine;

namespace game {
namespace {

const Known<MurderRooms> knownRooms("MurderRooms");
const Known<UILogicJapaneseMurderRoom> known("UILogicJapaneseMurderRoom");

void SetStrikeable(const Ref<Object>& room, bool isStrikeable) {
  if (auto figures = room->Get<MurderRooms>()) figures->SetIndestructibleSprite(!isStrikeable);
}

}  // namespace

void MurderRooms::SetIndestructibleSprite(bool isIndestructible) {
  for (auto& figure : object->All<DestructibleSprite>()) {
    // isDone outweighs the argument, so a room that is entered again after a strike stays locked.
    // The collider goes with the flag, and each figure must have one.
    figure->indestructible = isIndestructible || isDone;
    figure->object->Get<Collider2D>()->SetEnabled(!figure->indestructible);
  }
}

// The figure must be a child of that name, as its position is broadcast; its shadow, such as
// "KillerShadow", may be missing.
void MurderRooms::Strike(ShadowType who, const std::string& figure) {
  if (std::exchange(isDone, true)) return;
  SetIndestructibleSprite(true);
  if (auto shadow = object->Child(figure + "Shadow")) shadow->SetActive(true);
  onStruck.Run();
  if (!otherCut.empty()) CutAgain(object->Child(figure));
  Broadcast(MurderRoomEnum{who, object->Child(figure)->transform.Position()});
}

void MurderRooms::CutAgain(const Ref<Object>& figure) {
  constexpr double kMoment = 0.07;
  After(kMoment, [this, figure] {
    Ref<DestructibleSprite> paper = figure->Get<DestructibleSprite>();
    Vec2 feet = figure->transform.Position();
    // Strike has locked the paper already, so the lock is lifted for this one cut. otherCut needs
    // two points.
    paper->indestructible = false;
    paper->Split({feet + otherCut[0], feet + otherCut[1]});
    paper->indestructible = true;
  }).Real(false).Link(figure);
}

// The number must be an index into rooms and differ from current_, since old and next are moved as
// two objects and old is switched off at the end. The doors open after 0.5 seconds, the rooms move
// from 1 to 2.5.
void UILogicJapaneseMurderRoom::MoveToRoom(int number) {
  constexpr float ROOM_SIZE = 6.85f;
  constexpr double kDoorsOpen = 0.5, kWaits = 1, kComes = 1.5;
  Part old = rooms[size_t(current_)], next = rooms[size_t(number)];
  current_ = number;
  next->transform.SetLocalPosition({0, 0, ROOM_SIZE});
  next->SetActive(true);
  if (Part wall = old->Child("beyond")) wall->SetActive(false);  // there is a room now
  for (auto& room : {old, next}) SetStrikeable(room, false);
  bigFoot->Mend();
  // The candle goes out, and lights itself again.
  constexpr double kDark = 0.25;
  if (Part candle = old->Child("candle")) {
    FadeAll(candle, 0.2f, kDark);
    After(2 * kDark, [candle] { FadeAll(candle, 1, kDark); }).Real(false).Link(candle);
  }
  After(kDoorsOpen, [old] { old->Get<JapaneseDoorController>()->Open23Doors(); }).Real(false).Link(object);
  auto move = [=](const Part& room, float to) {
    return MoveLocal(&room->transform, Axis::Z, to, kComes).Delay(kWaits).Link(room);
  };
  move(old, -ROOM_SIZE).OnEnd([old] { old->SetActive(false); });
  move(next, 0).OnEnd([next] { SetStrikeable(next, true); });
}

// Let go at its left end it swings out to the right.
void UILogicJapaneseMurderRoom::SetBoundActive(bool isActive) {
  constexpr Vec2 kAway{9, 1};
  constexpr double kSwings = 0.7;
  // A repeated call must not play the swing again.
  if (isActive == bound->IsActive()) return;
  if (isActive) SlideIn(bound, kAway, kSwings);
  else SlideOut(bound, kAway, kSwings);
}

// One stroke of a broad brush, from its beginning to its end; or it is washed off from below.
void UILogicJapaneseMurderRoom::DrawSign(float from, float to, double delay) {
  Part sign = rooms[size_t(current_)]->Child("wallSign");
  Material& ink = sign->Get<SpriteRenderer>()->OwnMaterial();
  // Set before the sign is shown, or it would appear for a moment in the state of its last use.
  ink.SetFloat("_DisAmount", from);
  sign->SetActive(true);
  MaterialFloat(ink, "_DisAmount", to, 1).Ease(Linear).Delay(delay).Link(sign);
}

constexpr float kDrawn = -1.9f, kWashedOff = 2;
void UILogicJapaneseMurderRoom::ShowWallSignOn() { DrawSign(kWashedOff, kDrawn, 0); }
void UILogicJapaneseMurderRoom::ShowWallSignOff() { DrawSign(kDrawn, kWashedOff, 1); }

void UILogicJapaneseMurderRoom::PlayEnchance(Vec3 place) {
  enchanceParticle->object->transform.SetPosition(place);
  enchanceParticle->Play();
}

// With 2, the first two hang as paintings and the rest stand. paintings must be at least as long
// as standing.
void UILogicJapaneseMurderRoom::SetTheEndRoom(int ghostKilled) {
  for (int i = 0; i < int(standing.size()); ++i) {
    bool isBeaten = i < ghostKilled;
    paintings[size_t(i)]->SetActive(isBeaten);
    standing[size_t(i)]->SetActive(!isBeaten);
  }
}

}  // namespace game
