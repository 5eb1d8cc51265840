#include "game/combat/PlayerHands.h"

#include "engine/core/Log.h"
#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/tweens/Ease.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<PlayerHands> known("PlayerHands");

constexpr float kStroke = 0.13f;    // seconds from one end of a slash to the other
constexpr float kBegun = 0.2f;      // of it is done in the frame of the slash
constexpr float kFollow = 14;       // how fast the hand goes where it is wanted: most of the way in a tenth of a second
constexpr float kDown = 1.2f;       // that far the left hand sinks when it isn't there
constexpr float kLeast = 0.2f;      // a shorter line is a tap, for which nobody draws a blade
constexpr float kHand = 0.3f;  // the share of a turn that the wrist does; the hilt turns in the fingers for the rest
constexpr Vec2 kLow{0.42f, -1.4f};  // where the hilt is while the blade meets the middle of the picture
constexpr float kLean = 0.18f;      // how much it follows the blade

Vec2 Turned(Vec2 v, float degrees) {
  float c = std::cos(degrees * kDegrees), s = std::sin(degrees * kDegrees);
  return {v.x * c - v.y * s, v.x * s + v.y * c};
}
float AngleOf(Vec2 v) { return std::atan2(v.y, v.x) / kDegrees; }
float ShortWay(float degrees) { return degrees - 360 * std::round(degrees / 360); }

}  // namespace

// They hang before the eye, so that they tremble with it.
void PlayerHands::OnCreated() {
  if (Ref<Camera> eye = Camera::Main()) object->SetParent(eye->object, false);
  wrist_ = hand->transform.LocalPosition();
  hilt_ = blade->transform.LocalPosition();
  rest_ = Vec2(arm->transform.LocalPosition()) + wrist_ + hilt_;
  now_ = poses["away"];
  Lay(now_);
  paper_ = object->All<SpriteRenderer>();
  PlayerData::Instance().OnDamage.Subscribe(this, &PlayerHands::Flinch);
}

// A blow that got through goes into both arms; they come back by themselves.
void PlayerHands::Flinch(float damage) {
  constexpr float kLight = 3, kHard = 20;  // damage
  if (damage < kLight || isGuarding_ || stroke_ < 1) return;
  float share = std::min(damage / kHard, 1.f);
  now_.x += 0.12f * share;
  now_.y -= 0.5f * share;
  now_.turn -= 22 * share;
  leftDown_ = std::min(1.f, leftDown_ + 0.5f * share);
}

bool PlayerHands::AreNeeded() const {
  const PlayerData& player = PlayerData::Instance();
  bool isSlashing = player.isAiming && player.slash.curslashRange >= kLeast;
  return (player.IsBattle() || isSlashing) && !player.IsListening() && !player.isMenuOn;
}

void PlayerHands::Take(const std::string& pose) {
  if (!poses.contains(pose)) return Log::Error(object->Path(), " knows no pose called ", pose);
  held_ = pose;
}

void PlayerHands::SetGuard(bool isUp) {
  if (isUp) now_ = poses["away"];  // from there it comes back
  isGuarding_ = isUp;
  arm->SetActive(!isUp);
  if (isUp) stroke_ = leftDown_ = 1;
}

PlayerHands::Pose PlayerHands::Wanted() const {
  const PlayerData& player = PlayerData::Instance();
  if (!held_.empty()) return poses.at(held_);
  if (!AreNeeded()) return poses.at("away");
  if (player.isAiming) return poses.at("aim");
  // He breathes.
  constexpr float kBreath = 3.4f, kRise = 0.012f, kSway = 0.7f;
  float breath = std::sin(float(std::fmod(Time::now, kBreath)) * 2 * kPi / kBreath);
  return {0, breath * kRise, breath * kSway};
}

void PlayerHands::OnFrame() {
  float delta = float(Time::delta), share = 1 - std::exp(-delta * kFollow);
  bool isLeftThere = AreNeeded() && PlayerData::Instance().IsBattle() && held_.empty() && !isGuarding_;
  leftDown_ += ((isLeftThere ? 0 : 1) - leftDown_) * share;
  if (FSM::Instance().curStateEnum == FSMState::Dead) {  // they don't follow him there
    now_ = poses["away"];
    leftDown_ = 1;
  }
  left->transform.SetLocalPosition({0, -kDown * leftDown_, 0});
  ShowConditions(share / 2);
  if (isGuarding_) return;
  if (stroke_ < 1) {
    stroke_ = std::min(1.f, stroke_ + delta / kStroke);
    now_ = Along(from_ + (to_ - from_) * float(Eased(OutSine, stroke_)));
  } else {
    Pose wanted = Wanted();
    now_.x += (wanted.x - now_.x) * share;
    now_.y += (wanted.y - now_.y) * share;
    now_.turn += (wanted.turn - now_.turn) * share;
  }
  Lay(now_);
}

// What troubles him is seen on them: blue with cold, green with poison, red with heat.
void PlayerHands::ShowConditions(float share) {
  const PlayerData& player = PlayerData::Instance();
  constexpr Color kCold{0.66f, 0.84f, 1, 1}, kSick{0.84f, 0.97f, 0.72f, 1}, kHot{1, 0.7f, 0.52f, 1};
  Color wanted = player.isIce ? kCold : player.isFire ? kHot : player.isPoison ? kSick : Color{};
  if (tint_ == wanted) return;
  constexpr float kSame = 0.004f;
  Color missing = wanted - tint_;
  bool isClose = std::fabs(missing.r) + std::fabs(missing.g) + std::fabs(missing.b) < kSame;
  tint_ = isClose ? wanted : tint_ + missing * share;
  for (auto& sheet : paper_) sheet->color = tint_.WithAlpha(sheet->color.a);
}

void PlayerHands::Slash(Vec3 from, Vec3 to) {
  if (Length(to - from) >= kLeast) Sweep(OnPicture(from), OnPicture(to));
}

void PlayerHands::Sweep(Vec2 from, Vec2 to) {
  if (isGuarding_) return;
  constexpr float kBeyond = 0.35f;  // of its length, at both ends
  from_ = from - (to - from) * kBeyond;
  to_ = to + (to - from) * kBeyond;
  stroke_ = kBegun;
  Lay(now_ = Along(from_ + (to_ - from_) * kBegun));
}

PlayerHands::Pose PlayerHands::Along(Vec2 place) const {
  constexpr float kUp = 0.5f;  // the blade never points down
  Vec2 hilt = kLow + place * kLean, way = place - hilt;
  way.y = std::max(way.y, kUp);
  return {hilt.x - rest_.x, hilt.y - rest_.y, ShortWay(AngleOf(way) - AngleOf(tip))};
}

// The arm swings about its shoulder as far as the hilt asks for, the wrist and the fingers do the rest.
void PlayerHands::Lay(const Pose& pose) {
  Vec2 hilt = rest_ + Vec2{pose.x, pose.y};
  float swing = ShortWay(AngleOf(hilt - shoulder) - AngleOf(rest_ - shoulder)), bend = (pose.turn - swing) * kHand;
  Vec2 wrist = hilt - Turned(hilt_, swing + bend);
  arm->transform.SetLocalPosition(wrist - Turned(wrist_, swing));
  arm->transform.SetLocalEuler({0, 0, swing});
  hand->transform.SetLocalEuler({0, 0, bend});
  blade->transform.SetLocalEuler({0, 0, pose.turn - swing - bend});
}

// Where the hands' own sheet is met on the way from the eye to a place of the world.
Vec2 PlayerHands::OnPicture(Vec3 world) const {
  Ref<Camera> camera = Camera::Main();
  Vec3 place = object->transform.ToLocal(world);
  Vec3 eye = camera ? object->transform.ToLocal(camera->object->transform.Position()) : Vec3{0, 0, -3};
  Vec3 way = place - eye;
  return way.z > 1e-3f ? eye + way * (-eye.z / way.z) : place;
}

}  // namespace game
