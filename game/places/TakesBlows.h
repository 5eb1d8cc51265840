#pragma once
#include <string>

#include "engine/objects/Calls.h"
#include "engine/objects/Object.h"
#include "game/combat/TriggerHandler.h"

namespace game {

// Something that gives way after several blows, however hard they are: a vine, a shell, a barrel. It trembles with
// each. Whoever leaves and comes back begins anew.
class TakesBlows : public engine::Component {
 public:
  int blows = 5;
  std::string when;      // a condition as in conversations; blows at other times don't count
  engine::Calls onBlow;  // with each, also the last
  engine::Calls onGone;  // with the last blow, once
  engine::Calls tooEarly;  // with each that doesn't count

  void OnCreated() override;
  template <class V> static void Describe(V& v) { FIELDS(blows, when, onBlow, onGone, tooEarly); }

 private:
  void Hit(const Blow& blow);
  int taken_ = 0;
};

}  // namespace game
