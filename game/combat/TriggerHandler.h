#pragma once
#include "engine/core/Event.h"
#include "engine/objects/Calls.h"
#include "engine/physics/Physics2D.h"
#include "game/core/Slash.h"

namespace game {

// On every part that can be hit. Slashes, lightning and touches reach the part's owner through `OnTrigger`.
class TriggerHandler : public engine::Component, public engine::ContactHandler2D {
 public:
  enum class AttackType { slash, lightningStrike, lightningBlade, burning, companion };
  struct Blow {
    float damage = 0;
    AttackType type = AttackType::slash;
    Slash slash;  // the one that gave it; lightning brings the one before
  };
  engine::Event<const Blow&> OnTrigger;
  engine::Event<> disableAndSliceTrigger;  // it was switched off while it could be cut
  bool enableTriggerDetection = false;     // the slash that the blade leaves in the air for a moment hits it, too
  engine::Calls onHit;                     // what the scene does at every hit

  // The blade went over it: one hit a frame, however many blades there are.
  void Slice(const Slash& slash);
  void LightStrikeDamage(float damage);

  void OnCreated() override;
  void OnTriggerEnter2D(const engine::Contact2D& contact) override;
  void OnDisabled() override;

  template <class V> static void Describe(V& v) { FIELDS(enableTriggerDetection, onHit); }

 private:
  void TellScene(const Blow&) { onHit.Run(); }
  long currentFrame_ = -9;  // of the last hit by the blade
  double struckAt_ = -9;    // when the blade hit it last, or the slash that the blade left in the air
};

using AttackType = TriggerHandler::AttackType;
using Blow = TriggerHandler::Blow;

}  // namespace game
