#include "game/screen/Foliage.h"

#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/graphics/SpriteRenderer.h"

using namespace engine;

namespace game {
namespace {

const Known<FIBasic> known("FIBasic");
const Known<FIInteractor> knownInteractor("FIInteractor");
const Known<GrassSwing> knownGrass("GrassSwing");

float Sum(Vec3 v) { return std::fabs(v.x) + std::fabs(v.y) + std::fabs(v.z); }
float Average(Vec3 v) { return (v.x + v.y + v.z) / 3; }

}  // namespace

float FIBase::AverageObjectScale(bool local) const {
  return Average(local ? object->transform.LocalScale() : object->transform.Scale());
}

void FIBasic::OnStart() {
  Transform& own = object->transform;
  originalPosition = selfPositionLF = own.Position();
  Vec3 point = localSimulationPoint;
  if (accountForBlenderRotation) std::swap(point.y, point.z);
  ctrlPoint = ctrlPointRest = ctrlPointRestStatic = own.ToWorld(point);
  localScale_ = ClampedScale(true), scale_ = ClampedScale(IsLocal());
  initialOrientation = own.Rotation() * (accountForBlenderRotation ? Vec3{0, 1, 0} : Vec3{0, 0, 1});

  if (!trigger)
    for (auto& collider : object->All<Collider2D>(Where::Here))
      if (collider->isTrigger) trigger = collider;
  if (trigger) return;
  if (autoCreateTriggerOnStart) CreateTrigger();
  else Log::Error("Foliage object ", object->Name(), " doesn't have trigger!");
}

void FIBasic::CreateTrigger() {
  auto picture = object->Get<SpriteRenderer>(Where::Below);
  if (!picture) return Log::Error("FIBasic failed to automatically generate a trigger! Please create one manually.");
  Rect bounds = picture->WorldBounds();
  float extent = (bounds.width + bounds.height) / 2 / 3 / std::max(AverageObjectScale(false), 1e-4f);
  float reach = autoTriggerRadiusMultiplier * 1.4f * std::max(radius, extent);
  Vec2 middle{localSimulationPoint.x, accountForBlenderRotation ? localSimulationPoint.z : localSimulationPoint.y};
  constexpr int kCorners = 16;
  Outline circle(1);
  for (int i = 0; i < kCorners; ++i) {
    float turn = float(i) * 2 * kPi / kCorners;
    circle[0].push_back(middle + Vec2{std::cos(turn), std::sin(turn)} * reach);
  }
  trigger = object->Add<Collider2D>();
  trigger->isTrigger = true;
  trigger->SetPaths(circle);
}

void FIBasic::InteractorEnter(FIInteractor* interactor) {
  if (interactor->IsEnabled()) currentInteractor = interactor, active = true;
}

void FIBasic::InteractorExit(FIInteractor* interactor) {
  if (currentInteractor.Get() != interactor) return;
  currentInteractor = nullptr;
  active = alwaysActive;
}

void FIBasic::Deactivate() {
  if (alwaysActive) return;
  currentInteractor = nullptr;
  SetEnabled(false);
}

void FIBasic::OnFrame() {
  Vec3 here = object->transform.Position();
  simulate |= active || alwaysActive || (supportDynamicPositioning && !Same(here, selfPositionLF));
  selfPositionLF = here;
  if (!simulate) return Deactivate();
  if (supportDynamicScaling) scale_ = std::min(AverageObjectScale(IsLocal()), scalingRadiusMinMax.y);
  if (supportDynamicPositioning) ctrlPointRest = ctrlPointRestStatic + (here - originalPosition);
  float time = float(Time::delta);
  if (currentInteractor) Push(time);
  Swing(time);
  Turn();
}

void FIBasic::Push(float time) {
  float reach = radius * scale_ + (addInteractorRadius ? currentInteractor->GetRadius() : 0);
  Vec3 away = ctrlPoint - currentInteractor->interactorPoint;
  float distance = Length(away);
  if (distance <= 0 || distance >= reach) return;
  float closeness = 1 - distance / reach;
  bool hasCurve = !reactivityDistanceFalloff.values.empty();
  float softly = closeness * closeness * (3 - 2 * closeness);
  float push = hasCurve ? reactivityDistanceFalloff.At(closeness, 1) : softly;
  push *= reactivity * currentInteractor->forceMultiplier * std::min(localScale_, scalingRadiusMinMax.y);
  velocity += away / distance * (time * push);
}

void FIBasic::Swing(float time) {
  velocity = (velocity - (ctrlPoint - ctrlPointRest) * (time * springiness)) * (1 - damping);
  float motion = Sum(velocity);
  float limit = std::min(time / float(Time::kStep), 2.f) * velocityLimit;
  if (limit > 0 && motion > limit) velocity *= limit / motion;
  ctrlPoint += velocity;
  Vec3 bent = ctrlPoint - ctrlPointRest;
  float tether = tetherDistance * AverageObjectScale(IsLocal());
  if (tether > 0 && Length(bent) > tether) ctrlPoint = ctrlPointRest + Normalise(bent) * tether;
  if (!active && Sum(ctrlPoint - ctrlPointRest) + motion < sleepEnergyThreshold) simulate = false;
}

// Its top points at the pushed point, its face stays as it was.
void FIBasic::Turn() {
  Vec3 up = Normalise(ctrlPoint - object->transform.Position());
  if (accountForBlenderRotation) return object->transform.SetRotation(Quat::Look(up, initialOrientation));
  object->transform.SetRotation(Quat::Look(initialOrientation - up * Dot(initialOrientation, up), up));
}

void FIInteractor::OnCreated() {
  if (automaticRigidbody && !object->Get<Body2D>()) object->Add<Body2D>();
  Measure();
}

void FIInteractor::OnFrame() {
  if (!colIDs.empty()) Measure();
}

void FIInteractor::Measure() {
  const Transform& own = object->transform;
  interactorPoint = pointOffsetSpace == OffsetSpace::World ? own.Position() + pointOffset : own.ToWorld(pointOffset);
  radiusInternalScaled = worldSpaceRadius;
  if (radiusScaling == RadiusScalingMode::None) return;
  bool isLocal = radiusScaling == RadiusScalingMode::Local;
  radiusInternalScaled *= Average(isLocal ? own.LocalScale() : own.Scale());
}

void FIInteractor::OnTriggerEnter2D(const Contact2D& contact) {
  auto plant = contact.other ? contact.other->object->Get<FIBase>() : nullptr;
  if (!plant) return;
  colIDs.insert(contact.otherObject);
  Measure();
  plant->SetEnabled(true);
  plant->InteractorEnter(this);
}

void FIInteractor::OnTriggerExit2D(const Contact2D& contact) {
  if (!colIDs.erase(contact.otherObject) || !contact.other) return;
  if (auto plant = contact.other->object->Get<FIBase>()) plant->InteractorExit(this);
}

void GrassSwing::RandomBendingValue() {
  constexpr float kVaries = 0.15f;
  auto sprite = object->Get<SpriteRenderer>();
  if (sprite) sprite->OwnMaterial().SetFloat("_ShakeBending", bending + Random::Float(-kVaries, kVaries));
}

}  // namespace game
