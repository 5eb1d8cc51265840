#pragma once
#include "engine/core/Event.h"
#include "engine/objects/Calls.h"
#include "engine/physics/Physics2D.h"

namespace game {

// On every part that can be hit. Slashes, lightning and touches reach the part's owner through `OnTrigger`.
class TriggerHandler : public engine::Component, public engine::ContactHandler2D {
 public:
  enum class AttackType { slash, lightningStrike, lightningBlade, burning, companion };
  engine::Event<float, AttackType> OnTrigger;    // damage, and what did it
  engine::Event<> disableAndSliceTrigger;        // it was switched off while it could be cut
  bool enableTriggerDetection = false;           // the released slash hits by touching, too
  engine::Calls onHit;                           // what the scene does at every hit

  // The blade went over it: one hit a frame, however many blades there are.
  void Slice();
  void LightStrikeDamage(float damage) { OnTrigger(damage, AttackType::lightningStrike); }

  void OnCreated() override;
  void OnTriggerEnter2D(const engine::Contact2D& contact) override;
  void OnDisabled() override;

  template <class V> static void Describe(V& v) { FIELDS(enableTriggerDetection, onHit); }

 private:
  void TellScene(float, AttackType) { onHit.Run(); }
  long currentFrame_ = -9;  // of the last hit by the blade
};

}  // namespace game
