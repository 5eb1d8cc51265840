#pragma once
#include "engine/core/Time.h"
#include "engine/input/Pointers.h"

namespace game {

// For an arrow, an answer or a question that comes to light where somebody may still be clicking.
class JustShown {
 public:
  // It comes now.
  void Begin() { since_ = engine::Time::realNow; }
  // Nobody can have read it yet.
  bool IsNew() const {
    constexpr double kReads = 0.7;
    return engine::Time::realNow - since_ < kReads;
  }
  // Whether the click that is told now was meant for what lay there before.
  bool IsMeantForOthers() const { return IsNew() && engine::Use<engine::Pointers>().main.clicksOn; }

 private:
  double since_ = -1;
};

}  // namespace game
