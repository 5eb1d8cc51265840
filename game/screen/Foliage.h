#pragma once
#include <set>

#include "engine/objects/References.h"
#include "engine/particles/ParticleSettings.h"
#include "engine/physics/Physics2D.h"

namespace game {

class FIInteractor;

// Something that gives way to whatever passes through it.
class FIBase : public engine::Component {
 public:
  enum class ScalingType { localScale, lossyScale };
  virtual void InteractorEnter(FIInteractor* interactor) = 0;
  virtual void InteractorExit(FIInteractor* interactor) = 0;
  virtual void Deactivate() = 0;

 protected:
  float AverageObjectScale(bool local) const;
  bool active = false;  // something pushes it
};
inline std::span<const engine::EnumName> Names(FIBase::ScalingType) {
  static constexpr engine::EnumName all[] = {{"localScale", 0}, {"lossyScale", 1}};
  return all;
}

// A plant on a damped spring. It bends away from what pushes it, swings back, and sleeps when it has come to rest.
class FIBasic : public FIBase {
 public:
  engine::Vec3 localSimulationPoint{0, 1, 0};  // the point that is pushed; the plant turns towards it
  float radius = 2;                            // from how far it is pushed
  bool addInteractorRadius = true;
  float reactivity = 1, springiness = 0.75f;
  float damping = 0.05f;                         // of its speed, every frame
  float tetherDistance = 0, velocityLimit = 0;   // 0 sets no limit
  engine::Ref<engine::Collider2D> trigger;
  bool autoCreateTriggerOnStart = true;
  float autoTriggerRadiusMultiplier = 1.2f;
  ScalingType scaling = ScalingType::localScale;
  engine::Vec2 scalingRadiusMinMax{0.5f, 2};
  bool supportDynamicScaling = false, supportDynamicPositioning = false, alwaysActive = false;
  float sleepEnergyThreshold = 0.01f;
  engine::Course<float> reactivityDistanceFalloff;  // by closeness; without one it grows softly
  bool accountForBlenderRotation = false;           // its leaves lie along z

  void InteractorEnter(FIInteractor* interactor) override;
  void InteractorExit(FIInteractor* interactor) override;
  void Deactivate() override;
  void CreateTrigger();

  void OnStart() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(localSimulationPoint, radius, addInteractorRadius, reactivity, springiness, damping, tetherDistance,
           velocityLimit, trigger, autoCreateTriggerOnStart, autoTriggerRadiusMultiplier, scaling,
           scalingRadiusMinMax, supportDynamicScaling, supportDynamicPositioning, alwaysActive, sleepEnergyThreshold,
           reactivityDistanceFalloff, accountForBlenderRotation);
  }

 private:
  float ClampedScale(bool local) const {
    return engine::Clamp(AverageObjectScale(local), scalingRadiusMinMax.x, scalingRadiusMinMax.y);
  }
  bool IsLocal() const { return scaling == ScalingType::localScale; }
  void Push(float time);
  void Swing(float time);
  void Turn();

  engine::Ref<FIInteractor> currentInteractor;
  engine::Vec3 originalPosition, selfPositionLF, velocity, initialOrientation;
  engine::Vec3 ctrlPoint, ctrlPointRest, ctrlPointRestStatic;
  float scale_ = 1, localScale_ = 1;  // clamped
  bool simulate = false;
};

// Whoever wades through the grass: a person, a ball, the player's finger.
class FIInteractor : public engine::Component, public engine::ContactHandler2D {
 public:
  enum class OffsetSpace { Local, World };
  enum class RadiusScalingMode { None, Local, World };
  engine::Vec3 pointOffset;
  OffsetSpace pointOffsetSpace = OffsetSpace::Local;
  float forceMultiplier = 1, worldSpaceRadius = 2;
  RadiusScalingMode radiusScaling = RadiusScalingMode::None;
  bool automaticRigidbody = true;  // plants notice only bodies

  float GetRadius() const { return radiusInternalScaled; }
  float GetRadiusUnscaled() const { return worldSpaceRadius; }
  void SetRadiusPreScaling(float radius) { worldSpaceRadius = radius; }
  engine::Vec3 interactorPoint;

  void OnCreated() override;
  void OnFrame() override;
  void OnTriggerEnter2D(const engine::Contact2D& contact) override;
  void OnTriggerExit2D(const engine::Contact2D& contact) override;
  template <class V> static void Describe(V& v) {
    FIELDS(pointOffset, pointOffsetSpace, forceMultiplier, worldSpaceRadius, radiusScaling, automaticRigidbody);
  }

 private:
  void Measure();
  float radiusInternalScaled = 0;
  std::set<int> colIDs;
};
inline std::span<const engine::EnumName> Names(FIInteractor::OffsetSpace) {
  static constexpr engine::EnumName all[] = {{"Local", 0}, {"World", 1}};
  return all;
}
inline std::span<const engine::EnumName> Names(FIInteractor::RadiusScalingMode) {
  static constexpr engine::EnumName all[] = {{"None", 0}, {"Local", 1}, {"World", 2}};
  return all;
}

// Gives each tuft of grass its own way to sway in the wind.
class GrassSwing : public engine::Component {
 public:
  float bending = 0.2f;
  void RandomBendingValue();
  void OnCreated() override { RandomBendingValue(); }
  template <class V> static void Describe(V& v) {
    FIELDS(bending);
    OPERATIONS(RandomBendingValue);
  }
};

}  // namespace game
