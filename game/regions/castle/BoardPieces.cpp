/*
 * Runs both ends of a magnet's pull: the cards that drift on threads, and the men who draw them. A
 * blow moves a card to its next colour and fires OnTurned. A man told to activate chooses among
 * the cards, counts them as his and sends them off, and each calls him back when it lands. What
 * counts therefore runs ahead of what one sees, in the card's colour as in the man's dress. A
 * reset has to stop the tweens, since they carry these callbacks.
 */
#include "game/regions/castle/BoardPieces.h"

#include "engine/core/Time.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/Play.h"

using namespace engine;

namespace game {
namespace {

const Known<FloatingObjectsForMagnet> knownPiece("FloatingObjectsForMagnet");
const Known<KnightStatue> knownKnight("KnightStatue");

constexpr double kFlight = 2;

// What somebody wears, a bit for each thing: with both he is complete.
int BitOf(MagnetType type) {
  // HelmetOnly is 2 and SwordOnly is 1, so the bits don't overlap: a man with a sword who gets a
  // helmet goes from 1 to 1 | 2 = 3, which is Both.
  return int(type == MagnetType::Helmet ? KnightStatusType::HelmetOnly : KnightStatusType::SwordOnly);
}
KnightStatusType With(KnightStatusType status, MagnetType type) {
  return KnightStatusType(int(status) | BitOf(type));
}

// The same on pale paper, which keeps its light.
Color PaleToneOf(MagnetColor color) {
  constexpr float kInk = 0.55f;
  return ToneOf(color) * kInk + Color{1, 1, 1, 1} * (1 - kInk);
}

}  // namespace

Color ToneOf(MagnetColor color) {
  switch (color) {
    case MagnetColor::Green: return {0.34f, 0.75f, 0.48f, 1};
    case MagnetColor::Blue: return {0.31f, 0.57f, 0.94f, 1};
    case MagnetColor::Red: return {0.91f, 0.28f, 0.36f, 1};
    case MagnetColor::None: break;
  }
  return {1, 1, 1, 1};
}

// ---------------------------------------------------------------- what hangs on threads

void FloatingObjectsForMagnet::OnCreated() {
  initPos_ = object->transform.LocalPosition();
  initScale_ = object->transform.LocalScale();
  initThread_ = thread->transform.LocalPosition();
  for (auto& seal : seals) sealPlaces_.push_back(seal->transform.LocalPosition());
  object->Get<TriggerHandler>()->OnTrigger.Subscribe(this, &FloatingObjectsForMagnet::GetAttacked);
}

void FloatingObjectsForMagnet::OnStart() {
  // PingPong runs from 0 to 2m, so an angle of m is its middle and the card begins without any
  // swing. With 15 degrees and 15 a second it is at +15 after one second and at -15 after three.
  angle_ = maxYRotationValue;
  ShowSide(0);
}

bool FloatingObjectsForMagnet::Has(MagnetColor color) const {
  return std::find(availableColorArray.begin(), availableColorArray.end(), color) != availableColorArray.end();
}

// It drifts in a small circle, and turns on its thread, to and fro.
void FloatingObjectsForMagnet::OnFrame() {
  // Once it has left, the flight moves the card, and the drift would overwrite its place with each
  // frame.
  if (isDone_) return;
  angle_ += degreesPerSecond * Time::delta;
  float m = maxYRotationValue, swing = PingPong(float(angle_), 2 * m) - m;
  double round = kPi * frequency * Time::fixedNow;
  Vec3 drift{amplitude * float(std::cos(round)), amplitude * float(std::sin(round)), 0};
  object->transform.SetLocalEuler({0, swing, lean_});
  object->transform.SetLocalPosition(initPos_ + drift);
  thread->transform.SetLocalPosition(initThread_ + drift);
  CircleSeals();
}

// The first one as a hand of a clock goes, the others as a door does.
void FloatingObjectsForMagnet::CircleSeals() {
  constexpr double kDegreesPerSecond = 40;
  round_ += kDegreesPerSecond * Time::delta;
  for (size_t i = 0; i < seals.size(); ++i) {
    Vec3 axis = i == 0 ? Vec3{0, 0, float(round_)} : Vec3{0, float(round_), 0};
    seals[i]->transform.SetLocalPosition(Quat::FromEuler(axis) * sealPlaces_[i]);
  }
}

// Changes only the look. colorIndex_ stays as it is, which lets Pluck show a side that the magnets
// don't count.
void FloatingObjectsForMagnet::ShowSide(size_t side) {
  constexpr float kLarge = 0.95f, kSmall = 0.55f;
  object->Get<SpriteRenderer>()->color = PaleToneOf(availableColorArray[side]);
  for (size_t i = 0; i < seals.size(); ++i) {
    float size = i == side ? kLarge : kSmall;
    seals[i]->transform.SetLocalScale({size, size, 1});
  }
}

Sequence FloatingObjectsForMagnet::TurnOver(size_t side) {
  constexpr float kEdge = 0.05f;
  constexpr double kThere = 0.1, kBack = 0.15;
  Transform* own = &object->transform;
  Sequence turn;
  // The colour changes while the card is a twentieth of its width. Both widths come from
  // initScale_, so a turn that cuts off another still ends at full width.
  turn.Append(Scale(own, Axis::X, kEdge * initScale_.x, kThere))
      .Call([this, side] { ShowSide(side); })
      .Append(Scale(own, Axis::X, initScale_.x, kBack));
  return turn;
}

void FloatingObjectsForMagnet::GetAttacked(const Blow&) {
  if (isDone_) return;
  colorIndex_ = (colorIndex_ + 1) % availableColorArray.size();
  leaning_.Kill();
  lean_ = 0;
  turning_.Kill();
  turning_ = TurnOver(colorIndex_);
  turning_.Link(object);
  // Last, because a knight may draw the card at once: MoveToTarget then kills the turn just begun,
  // which would otherwise pull at its scale during the flight.
  OnTurned();
}

void FloatingObjectsForMagnet::Pluck() {
  if (isDone_) return;
  constexpr double kShown = 0.35;
  size_t other = (colorIndex_ + 1) % availableColorArray.size();
  turning_.Kill();
  turning_ = TurnOver(other);
  turning_.Wait(kShown).Call([this] {
    turning_ = TurnOver(colorIndex_);
    turning_.Link(object);
  }).Link(object);
}

void FloatingObjectsForMagnet::LeanTo(Vec3 target, double seconds) {
  constexpr float kMost = 12;
  float to = target.x > initPos_.x ? kMost : -kMost;
  leaning_ = Value(0, to, seconds, [this](float degrees) { lean_ = degrees; });
  leaning_.Ease(InCubic).Link(object);
}

void FloatingObjectsForMagnet::MoveToTarget(Vec3 target, float size, std::function<void()> arrived) {
  if (isDone_) return;
  // At once, not on landing: no second knight can choose the card while it flies, and OnFrame lets
  // go of it.
  isDone_ = true;
  constexpr float kUp = 3;
  constexpr double kSnaps = 0.35, kStraight = 1;
  turning_.Kill();
  ShowSide(colorIndex_);
  for (auto& seal : seals) seal->SetActive(false);
  Transform* own = &object->transform;
  own->SetLocalScale(initScale_);
  MoveLocal(&thread->transform, initThread_ + Vec3{0, kUp, 0}, kSnaps).Ease(InCubic).Link(thread);
  RotateLocal(own, {}, kStraight).Link(object);
  flying_ = Sequence();
  flying_.Append(MoveLocal(own, target, kFlight).Ease(InCubic)).Join(Scale(own, initScale_ * size, kFlight))
      .Call([this, arrived = std::move(arrived)] {
        object->SetActive(false);
        arrived();
      });
  flying_.Link(object);
}

void FloatingObjectsForMagnet::ResetThis() {
  // A flight left running would still call its knight, who would then put on a thing that hangs
  // here again.
  flying_.Kill();
  turning_.Kill();
  leaning_.Kill();
  // The thread's pull and the straightening are held in no member, so they are found by their
  // transform.
  KillTweensOf(&object->transform);
  KillTweensOf(&thread->transform);
  colorIndex_ = 0, isDone_ = false, lean_ = 0;
  object->transform.SetLocalPosition(initPos_);
  object->transform.SetLocalScale(initScale_);
  for (auto& seal : seals) seal->SetActive(true);
  ShowSide(0);
  object->SetActive(true);
}

// ---------------------------------------------------------------- the wooden men

void KnightStatue::Init(KnightStatusType type, MagnetColor color) {
  status = type;
  ShowStatus(type);
  ChangeColor(color);
}

void KnightStatue::ShowStatus(KnightStatusType type) {
  shown_ = type;
  for (size_t i = 0; i < looks.size(); ++i) looks[i]->SetActive(i == size_t(type));
}

void KnightStatue::Shine(MagnetColor color, double seconds) {
  Tint(magnet, ToneOf(color), seconds);
  Tint(glow, ToneOf(color).WithAlpha(color == MagnetColor::None ? 0 : 1), seconds);
}

void KnightStatue::ChangeColor(MagnetColor color) {
  constexpr double kFades = 1;
  changeColorCo_.Kill();
  magnetColor_ = color;
  isOnHisWay_ = false;
  Shine(color, kFades);
}

void KnightStatue::ChangeColorDelay(double delay, MagnetColor color, std::function<void()> taken) {
  changeColorCo_.Kill();
  // The colour counts from the start, so GetColor answers for the square he is going to;
  // isOnHisWay_ keeps Activate from drawing until he stands there.
  magnetColor_ = color;
  isOnHisWay_ = true;
  changeColorCo_ = Sequence().Wait(delay).Call([this, color, taken = std::move(taken)] {
    // Before `taken`, which may lead straight back to Activate, and that refuses while this is
    // set.
    isOnHisWay_ = false;
    Shine(color, 0.3);
    taken();
  });
  changeColorCo_.Link(object);
}

bool KnightStatue::Lacks(MagnetType type) const { return !(int(status) & BitOf(type)); }

KnightStatue::Pieces KnightStatue::Choose(const Pieces& pieces, MagnetColor color) const {
  Pieces chosen;
  if (color == MagnetColor::None) return chosen;
  for (MagnetType type : {MagnetType::Helmet, MagnetType::Sword}) {
    if (!Lacks(type)) continue;
    Ref<FloatingObjectsForMagnet> first;
    for (auto& piece : pieces) {
      if (piece->IsDone() || piece->magnetType != type || piece->GetMagnetColor() != color) continue;
      // The lowest order wins, and of equals the earlier in the list: of 3, 1, 1 the second.
      if (!first || piece->triggerOrder < first->triggerOrder) first = piece;
    }
    if (first) chosen.push_back(first);
  }
  return chosen;
}

bool KnightStatue::Activate(const Pieces& pieces) {
  constexpr float kHead = 1.2f, kHand = 0.6f, kWorn = 0.4f;  // how high things are worn, and how large they are there
  if (isOnHisWay_) return false;
  Pieces chosen = Choose(pieces, magnetColor_);
  Vec3 size = object->transform.LocalScale();
  for (auto& piece : chosen) {
    MagnetType type = piece->magnetType;
    Vec3 up{0, (type == MagnetType::Helmet ? kHead : kHand) * size.y, -0.05f};
    // From now on he no longer lacks it, so another call during the two seconds of flight draws no
    // second helmet.
    status = With(status, type);
    piece->MoveToTarget(object->transform.LocalPosition() + up, size.x * kWorn, [this, type] { Receive(type); });
  }
  return !chosen.empty();
}

void KnightStatue::Receive(MagnetType type) {
  Play("poof");
  Play("acquireFloatingObject");
  acquirePS->colors = {PaleToneOf(magnetColor_)};
  acquirePS->Play();
  // Built on shown_ and not on status, which may already be Both while only the first of two
  // things has landed.
  ShowStatus(With(shown_, type));
  Punch(Shakeable::Size(&object->transform), object->transform.LocalScale() * 0.08f, 0.3).Link(object);
}

void KnightStatue::Refuse(float side) {
  constexpr float kMost = 7;
  Punch(Shakeable::Angles(&object->transform), {0, 0, side * kMost}, 0.7, 4).Link(object);
}

void KnightStatue::LieDown() {
  constexpr float kFlat = 0.04f;
  constexpr double kBows = 0.15, kFalls = 0.4;
  Transform* own = &object->transform;
  // Both heights are read before he moves, so they are parts of his full height: from 1 to 0.92,
  // then to 0.04.
  Sequence()
      .Append(Scale(own, Axis::Y, own->LocalScale().y * 0.92f, kBows))
      .Append(Scale(own, Axis::Y, own->LocalScale().y * kFlat, kFalls).Ease(InCubic))
      .Call([this] { object->SetActive(false); })
      .Link(object);
}

}  // namespace game
