/*
 * Simulates ropes as chains of points, and gives lines a collider that fits what the player sees.
 * Each fixed step moves a rope's points, then ApplyConstraint draws them back to their spacing;
 * OnFrame only copies the result into the LineRenderer. LineCollision stands apart from that loop:
 * UpdateCollider projects the line's present points and builds outlines from them.
 */
#include "game/screen/Ropes.h"

#include "engine/core/Time.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {

static const Known<RopeBridge> known("RopeBridge");
static const Known<RopeBridge3D> known3D("RopeBridge3D");
static const Known<LineCollision> knownCollision("LineCollision");
static const Known<LineController> knownController("LineController");

template <class V> void Rope<V>::OnStart() {
  lineRenderer = object->Get<LineRenderer>();
  V at = StartPoint->transform.Position();
  // Both positions are equal, so the rope starts at rest, hanging straight down: 35 points at 0.25
  // reach 8.5 below the start.
  for (int i = 0; i < segmentLength; ++i, at.y -= ropeSegLen) ropeSegments.push_back({at, at});
}

template <class V> void Rope<V>::OnFixedStep() {
  constexpr int kPasses = 4;
  for (int i = 1; i < int(ropeSegments.size()); ++i) {
    RopeSegment& segment = ropeSegments[size_t(i)];
    V force = ForceAt(i);
    force.y -= 1;
    // The way covered since the last step serves as the velocity, so changing posNow in
    // ApplyConstraint also changes the speed.
    V next = segment.posNow + (segment.posNow - segment.posOld) + force * float(Time::fixedDelta);
    segment.posOld = segment.posNow, segment.posNow = next;
  }
  // Mending one pair disturbs its neighbours, so several passes are needed to come near the right
  // spacing.
  for (int i = 0; i < kPasses; ++i) ApplyConstraint();
}

template <class V> void Rope<V>::ApplyConstraint() {
  if (ropeSegments.empty() || !StartPoint || !EndPoint) return;
  ropeSegments.front().posNow = StartPoint->transform.Position();
  ropeSegments.back().posNow = EndPoint->transform.Position();
  for (size_t i = 0; i + 1 < ropeSegments.size(); ++i) {
    V &a = ropeSegments[i].posNow, &b = ropeSegments[i + 1].posNow;
    V change = Normalise(a - b) * (Length(a - b) - ropeSegLen);
    // Points 0.35 apart with a length of 0.25 are 0.1 too far, so each gives 0.05. The first point
    // is held, so its neighbour takes the whole correction.
    if (i > 0) a -= change * 0.5f, b += change * 0.5f;
    else b += change;
  }
}

template <class V> void Rope<V>::OnFrame() {
  if (!lineRenderer) return;
  lineRenderer->SetWidth(lineWidth);
  lineRenderer->points.resize(ropeSegments.size());
  for (size_t i = 0; i < ropeSegments.size(); ++i) lineRenderer->points[i] = ropeSegments[i].posNow;
}

Vec3 RopeBridge3D::ForceAt(int point) {
  // Relies on OnFixedStep asking for the points in rising order from 1: the first clears the last
  // step's push, and from addForeceIndex on the push holds for the points that follow.
  if (point == 1) pushing_ = {};
  if (isReadyToAddForce && point == addForeceIndex) {
    pushing_ = additionalForce;
    isReadyToAddForce = false;
    addForeceIndex = -1;
  }
  return pushing_;
}

void LineCollision::OnCreated() {
  polygonCollider = object->Get<Collider2D>();
  lr = object->Get<LineRenderer>();
}

Vec3 LineCollision::ConvertPos3DTo2DWithZ0(Vec3 position) const {
  Vec3 eye = PlayerData::Instance().PlayerPosition, ray = Normalise(position - eye);
  // A ray that never reaches the plane of the blade leaves the point where it is.
  if (std::fabs(ray.z) < 1e-5f) return object->transform.ToLocal(position);
  // Follows the ray from the eye to the plane z = 0: an eye at (0, 0, -10) and a point at (4, 0,
  // 10) give (2, 0, 0), which is then made local.
  return object->transform.ToLocal(eye + ray * std::fabs(eye.z / ray.z));
}

std::vector<Vec2> LineCollision::CalculateColliderPoints(const std::vector<Vec2>& positions) const {
  Vec2 from = positions[0], to = positions[1], way = Normalise(to - from);
  Vec2 side = Vec2{-way.y, way.x} * (lr->startWidth / 2);
  if (way.x < 0) side = -side;
  return {from + side, to + side, to - side, from - side};
}

void LineCollision::UpdateCollider() {
  const std::vector<Vec3>& line = lr->points;
  size_t step = size_t(std::max(1, optimizationValue));
  Outline paths;
  for (size_t i = 0; i + 1 < line.size(); i += step) {
    // The last piece may be shorter: 35 points in steps of 5 give seven pieces, the last from 30
    // to 34. Equal ends are left out, as they have no direction to build a width on.
    Vec2 from = ConvertPos3DTo2DWithZ0(line[i]), to = ConvertPos3DTo2DWithZ0(line[std::min(i + step, line.size() - 1)]);
    if (!Same(from, to)) paths.push_back(CalculateColliderPoints({from, to}));
  }
  polygonCollider->SetPaths(std::move(paths));
}

}  // namespace game
