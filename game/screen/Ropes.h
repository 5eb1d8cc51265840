#pragma once
#include "engine/graphics/LineRenderer.h"
#include "engine/objects/References.h"
#include "engine/physics/Collider2D.h"

namespace game {

// A rope: a chain of points that fall, are held at both ends and keep their distance. `Vec` says whether it swings in
// the plane or in space.
template <class Vec> class Rope : public engine::Component {
 public:
  float ropeSegLen = 0.25f;  // between two points
  int segmentLength = 35;    // points
  float lineWidth = 1;
  engine::Ref<engine::Object> StartPoint, EndPoint;

  void OnStart() override;
  void OnFixedStep() override;
  void OnFrame() override;

  template <class V> static void Describe(V& v) { FIELDS(ropeSegLen, segmentLength, lineWidth, StartPoint, EndPoint); }

 protected:
  // What pulls at a point in this step, besides its weight.
  virtual Vec ForceAt(int) { return {}; }

 private:
  struct RopeSegment { Vec posNow, posOld; };
  void ApplyConstraint();
  std::vector<RopeSegment> ropeSegments;
  engine::Ref<engine::LineRenderer> lineRenderer;
};

class RopeBridge : public Rope<engine::Vec2> {};

// One that can be hit: threads of a web, cords that a slash only pushes.
class RopeBridge3D : public Rope<engine::Vec3> {
 public:
  // Pushes the rope once, from a point on to its end.
  void AddAdditionalForce(engine::Vec3 force, int index) {
    additionalForce = force;
    addForeceIndex = index;
    isReadyToAddForce = true;
  }
  template <class V> static void Describe(V& v) {
    Rope::Describe(v);
    OPERATIONS(AddAdditionalForce);
  }

 protected:
  engine::Vec3 ForceAt(int point) override;

 private:
  engine::Vec3 additionalForce, pushing_;
  int addForeceIndex = -1;
  bool isReadyToAddForce = false;
};

// Lets a line be hit. What counts is where the player sees it, so a line that hangs deep in the scene is projected.
class LineCollision : public engine::Component {
 public:
  int optimizationValue = 5;  // so many pieces of the line make one of the collider

  void EnablePolygonCollider(bool isActive) { polygonCollider->SetEnabled(isActive); }
  // Whoever moves the line calls this afterwards.
  void UpdateCollider();
  engine::Vec3 ConvertPos3DTo2DWithZ0(engine::Vec3 position) const;
  std::vector<engine::Vec2> CalculateColliderPoints(const std::vector<engine::Vec2>& positions) const;

  void OnCreated() override;
  template <class V> static void Describe(V& v) {
    FIELDS(optimizationValue);
    OPERATIONS(UpdateCollider, EnablePolygonCollider);
  }

 private:
  engine::Ref<engine::Collider2D> polygonCollider;
  engine::Ref<engine::LineRenderer> lr;
};

// Reads a line for others.
class LineController : public engine::Component {
 public:
  std::vector<engine::Vec3> GetPositions() const { return lr->points; }
  float GetWidth() const { return lr->startWidth; }
  void OnStart() override { lr = object->Get<engine::LineRenderer>(); }
  template <class V> static void Describe(V&) {}

 private:
  engine::Ref<engine::LineRenderer> lr;
};

}  // namespace game
