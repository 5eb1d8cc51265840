#pragma once
#include "game/core/Enum.h"
#include "game/core/Singleton.h"

namespace game {

// Fire, ice, poison and what else troubles the player. Attacks broadcast a `ConditionData`.
class ConditionManager : public engine::Component, public MonoSingleton<ConditionManager> {
 public:
#define CONDITION_TYPES(_) _(None, 0) _(Dizzy, 1) _(Fire, 2) _(Poison, 3) _(SlowDown, 4) _(Ice, 5)
  enum class ConditionType : int { CONDITION_TYPES(NAMED_ENUM_MEMBER) };
  struct ConditionData {
    ConditionType conditionType = ConditionType::None;
    bool isCountingDown = true;
    int numStack = 0;  // what the attack adds; for slowness the least there is from now on
  };

  // Each change of scene: the player is well again.
  void ResetCondition();

  template <class V> static void Describe(V&) {}
};

inline std::span<const engine::EnumName> Names(ConditionManager::ConditionType) {
  static constexpr engine::EnumName all[] = {CONDITION_TYPES(NAMED_ENUM_NAME)};
  return all;
}

}  // namespace game
