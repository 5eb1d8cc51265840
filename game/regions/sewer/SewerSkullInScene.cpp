/*
 * Moves a floating skull about one edge of the picture, sends him across from time to time and
 * turns his beams on a target. OnFrame drives this with two timers: one starts the next drift, the
 * other the change of sides. Visits and crossings first stop the movement under way and then set
 * the timers so that drifting resumes afterwards. FadeOut ends it for good through hasRetired,
 * which OnFrame and ComeTo respect.
 */
#include "game/regions/sewer/SewerSkullInScene.h"

#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/PlayerData.h"
#include "game/places/Fading.h"

using namespace engine;

namespace game {
namespace {

const Known<SewerSkullInScene> known("SewerSkullInScene");

constexpr float LEFT_ZONE_XMIN = -2.85f, LEFT_ZONE_XMAX = -1.7f;
constexpr float RIGHT_ZONE_XMIN = 1.87f, RIGHT_ZONE_XMAX = 2.87f;
constexpr double MOVE_INTERVAL = 8, CHANGEZONE_INTERVAL = 16;
constexpr double kCrosses = 2, kTurns = 1;  // seconds from side to side, and until he looks the other way

// Where something far away is seen on the plane in which he floats.
Vec3 OnHisPlane(Vec3 far, float z) {
  Vec3 eye = PlayerData::Instance().PlayerPosition;
  // Follows the line from the eye to the far point until it meets depth z. With the eye at -10,
  // the plane at 0 and the point at 10, that is halfway. The point mustn't lie at the eye's own
  // depth.
  return eye + (far - eye) * ((z - eye.z) / (far.z - eye.z));
}

}  // namespace

void SewerSkullInScene::OnStart() {
  movingTimer = MOVE_INTERVAL;  // he sets out at once
  TakeZone(object->transform.Position().x >= 0);
  Face(!isOnTheRight);
}

void SewerSkullInScene::OnFrame() {
  if (isCasting)
    for (auto& beam : beams) Aim(beam);
  if (hasRetired) return;
  movingTimer += Time::delta;
  if (!isCasting) changeZoneTimer += Time::delta;  // a look is held from one side
  if (movingTimer >= MOVE_INTERVAL) Wander();
  if (changeZoneTimer >= CHANGEZONE_INTERVAL) ChangeZone();
}

Vec3 SewerSkullInScene::Somewhere() const { return {Random::Float(XMin, XMax), Random::Float(YMin, YMax), 0}; }

void SewerSkullInScene::Wander() {
  movingTimer = 0;
  Vec3 to = Somewhere(), bend = Somewhere();
  // The bends mix coordinates drawn from the same zone, so a drift that starts inside it stays
  // inside. It lasts as long as the interval and is over when the next one is due.
  Bezier(&object->transform, {to, {to.x, bend.y, 0}, {bend.x, to.y, 0}}, MOVE_INTERVAL).Ease(OutCubic).Link(object);
}

void SewerSkullInScene::ChangeZone() {
  changeZoneTimer = movingTimer = 0;  // he doesn't set out for anywhere else on his way
  KillTweensOf(&object->transform);
  // Has to come before Somewhere, which draws from the limits set here.
  TakeZone(!isOnTheRight);
  Move(&object->transform, Somewhere(), kCrosses).OnEnd([this] { Wander(); }).Link(object);
  turning_.Kill();
  turning_ = Sequence().Wait(kTurns).Call([this] { Face(!isOnTheRight); });
  turning_.Link(object);
}

void SewerSkullInScene::TakeZone(bool isRight) {
  isOnTheRight = isRight;
  XMin = isRight ? RIGHT_ZONE_XMIN : LEFT_ZONE_XMIN;
  XMax = isRight ? RIGHT_ZONE_XMAX : LEFT_ZONE_XMAX;
}

void SewerSkullInScene::Face(bool isRight) {
  SkullFaceRight->SetActive(isRight);
  SkullFaceLeft->SetActive(!isRight);
}

void SewerSkullInScene::CastOnTarget(Ref<Object> at) {
  target = at;
  isCasting = target != nullptr;
  if (!isCasting) return;
  candle->SetActive(false);  // it goes out in the draught of his dignity
  for (auto& beam : beams) Appear(beam, 0.4);
  teleportSound->Play();
}

void SewerSkullInScene::CancelTarget() {
  isCasting = false;
  double lid = 0.25;  // one after the other
  // Each beam takes twice as long as the one before: 0.25 seconds, then 0.5.
  for (auto& beam : beams) Vanish(beam, std::exchange(lid, lid * 2));
  candle->SetActive(true);
  teleportSound->Stop();
}

void SewerSkullInScene::ComeTo(Vec3 place, double seconds) {
  if (hasRetired) return;
  changeZoneTimer = 0;
  // For a stay of 4 seconds the timer starts at 8 - 2 - 4 = 2, which leaves 6 until Wander: 2 to
  // come and 4 to stay. A longer stay may make it negative, which only lengthens the wait.
  movingTimer = MOVE_INTERVAL - kCrosses - seconds;  // then he goes back to his side
  KillTweensOf(&object->transform);
  Move(&object->transform, place, kCrosses).Ease(InOutSine).Link(object);
}

void SewerSkullInScene::ComeBeside(std::string part, double seconds) {
  if (Ref<Object> there = Resolve(part)) ComeTo(there->transform.Position(), seconds);
}

void SewerSkullInScene::Aim(Ref<Object> beam) const {
  if (!target) return;
  Vec3 from = beam->transform.Position(), way = OnHisPlane(target->transform.Position(), from.z) - from;
  beam->transform.SetEuler({0, 0, std::atan2(way.y, way.x) / kDegrees});
  Vec3 scale = beam->transform.LocalScale();
  // A beam is a unit long, so its scale is the distance: a way of (3, 4) gives 5, at about 53
  // degrees.
  beam->transform.SetLocalScale({Length(way), scale.y, scale.z});
}

void SewerSkullInScene::FadeOut() {
  if (std::exchange(hasRetired, true)) return;
  KillTweensOf(&object->transform);
  turning_.Kill();
  if (trail) trail->Stop();
  Transform* own = &object->transform;
  // Nearly no width, as if seen from the side: there the faces are exchanged for the back before
  // he widens again.
  Vec3 size = own->LocalScale(), edge{0.03f * size.x, size.y, size.z};
  Sequence()
      .Append(Spin(own, {0, 0, isOnTheRight ? 24.f : -24.f}, 0.3))
      .Append(Spin(own, {}, 0.25))
      .Append(Scale(own, edge, 0.15))
      .Call([this] {
        SkullFaceLeft->SetActive(false);
        SkullFaceRight->SetActive(false);
        back->SetActive(true);
      })
      .Append(Scale(own, size, 0.15))
      .Append(Move(own, exit, 1.1).Ease(InOutSine))
      .Join(Scale(own, size * 0.25f, 1.1))
      .Call([this] { object->SetActive(false); })
      .Link(object);
}

}  // namespace game
