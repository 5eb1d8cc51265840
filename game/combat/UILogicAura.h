#pragma once
#include "engine/canvas/Canvas.h"
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// The left side of the screen: the auras in a fight, the settings button otherwise.
class UILogicAura : public UILogicBase {
 public:
  enum class AuraType { Healing, LightningBlade, Fortification };
  // An aura was switched on or off.
  struct SendAuraType {
    AuraType auraType = AuraType::Healing;
    bool isOn = false;
  };

  void SetLeftUIobj(bool isActive);
  void SetSettingButton(bool isActive);
  void TurnOffAllAura();
  // From now on the player has this aura.
  void LearnAura(AuraType type) { SetLearned(type, true); }
  // He has sold it, or forgotten it.
  void UnlearnAura(AuraType type);
  // Covers the auras that have not been learned.
  void UpdateAuraLearn();

  template <class V> static void Describe(V& v) { FIELDS(leftUIobj, settingsButtons, cap1, cap2, cap3); }

 protected:
  void AwakeInit() override { UpdateAuraLearn(); }

 private:
  void SetLearned(AuraType type, bool isLearned);
  engine::Ref<engine::Canvas> leftUIobj;
  engine::Ref<engine::Object> settingsButtons;
  engine::Ref<engine::Object> cap1, cap2, cap3;  // over healing, lightning blade and fortification
};

inline std::span<const engine::EnumName> Names(UILogicAura::AuraType) {
  static constexpr engine::EnumName names[] = {{"Healing", 0}, {"LightningBlade", 1}, {"Fortification", 2}};
  return names;
}

}  // namespace game
