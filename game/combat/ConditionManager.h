#pragma once
#include <array>
#include <vector>

#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "game/core/Enum.h"
#include "game/core/Singleton.h"

namespace game {

// One icon of the display.
class ConditionIcon : public engine::Component {
 public:
  engine::Ref<engine::Image> under, lit;
  engine::Ref<engine::Label> stack;
  template <class V> static void Describe(V& v) { FIELDS(under, lit, stack); }
};

// Fire, ice, poison and what else troubles the player for a while. Attacks broadcast a `ConditionData`; the formulas of
// `PlayerData` read what is written there.
class ConditionManager : public engine::Component, public MonoSingleton<ConditionManager> {
 public:
#define CONDITION_TYPES(_) _(None, 0) _(Dizzy, 1) _(Fire, 2) _(Poison, 3) _(SlowDown, 4) _(Ice, 5)
  enum class ConditionType : int { CONDITION_TYPES(NAMED_ENUM_MEMBER) };
  struct ConditionData {
    ConditionType conditionType = ConditionType::None;
    bool isCountingDown = true;
    int numStack = 0;  // what the attack adds; for slowness the least there is from now on
  };

  // A thread that holds the player is there, or is gone; by the identity of its object. With the last one he is free.
  void AddSlowDownSource(int id);
  void RemoveSlowDownSource(int id);
  // The last enemy is gone: only dizziness stays.
  void RemoveBattleCondition();
  // Each change of scene: the player is well again.
  void ResetCondition();

  void OnCreated() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(icons, pictures); }

 private:
  static constexpr size_t kTypes = 6;
  struct Running { float left = 0, duration = 1; };

  bool SetCondition(const ConditionData& data);
  void OnBattle(bool isBattle);
  void Begin(ConditionType type, float seconds);
  void End(ConditionType type);
  void CountDown(ConditionType type, float delta);
  int SlowDownStack(int least) const;
  void ShowConditionBattle();

  std::vector<engine::Ref<ConditionIcon>> icons;
  std::vector<engine::Picture> pictures;  // in the order of the types
  std::array<Running, kTypes> running_;
  std::vector<int> slowdownSourceList_;
  int poisonStack_ = 0;
};

inline std::span<const engine::EnumName> Names(ConditionManager::ConditionType) {
  static constexpr engine::EnumName all[] = {CONDITION_TYPES(NAMED_ENUM_NAME)};
  return all;
}

}  // namespace game
