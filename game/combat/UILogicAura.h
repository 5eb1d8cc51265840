#pragma once
#include <vector>

#include "engine/canvas/Canvas.h"
#include "engine/canvas/Image.h"
#include "engine/core/Event.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/Halt.h"
#include "game/core/Hides.h"
#include "game/core/UILogicBase.h"

namespace game {

// One aura on the screen: its button, the paper over it until it has been learned, and the light that it throws.
class AuraButton : public engine::Component {
 public:
  engine::Ref<engine::Image> ring, cap;
  engine::Ref<engine::Object> cross, effect, hint;  // a mark that it doesn't go, its light, the name of its key

  void SetOn(bool isOn);
  void SetCovered(bool isCovered);
  // The paper falls apart, and from now on button and key are heard.
  void Uncover();
  template <class V> static void Describe(V& v) { FIELDS(ring, cap, cross, effect, hint); }

 private:
  void Listen(bool isListening);

  engine::Sequence uncovering_;
};

// The left side of the screen: gauges and auras in a fight, the settings button otherwise. Each aura that has been
// learned is switched on and off by its button; what it does stands in the formulas of `PlayerData`.
class UILogicAura : public UILogicBase {
 public:
  enum class AuraType { Healing, LightningBlade, Fortification };
  // An aura was switched on or off.
  struct SendAuraType {
    AuraType auraType = AuraType::Healing;
    bool isOn = false;
  };

  // The buttons.
  void HealthReg() { Toggle(AuraType::Healing); }
  void AttackInc() { Toggle(AuraType::LightningBlade); }
  void BloodVeinBuff() { Toggle(AuraType::Fortification); }
  void TurnOffAllAura();
  void TurnOffBloodVein() { Switch(AuraType::Fortification, false); }
  // The pressure was too much: nothing goes for so many seconds.
  void TurnOffAllAuraForAShortTime(float time);

  // From now on the player has this aura. With `isMoving` its button comes, to be tried until the place is left.
  void LearnAura(AuraType type, bool isMoving);
  // He has sold it, or forgotten it.
  void UnlearnAura(AuraType type);
  // Covers the auras that have not been learned.
  void UpdateAuraLearn();

  // Hides all of it, and shows it again once nobody else has a reason against it.
  void SetLeftUIobj(Hides why, bool isActive);
  void SetSettingButton(bool isActive);
  // The fight's side slides in and the settings button out, or the other way round. No aura stays on.
  void MoveLeftUI(bool isIn);

  template <class V> static void Describe(V& v) {
    FIELDS(leftUIobj, leftUI, settingsButtons, auras);
    OPERATIONS(HealthReg, AttackInc, BloodVeinBuff);
  }

 protected:
  void AwakeInit() override;

 private:
  void Toggle(AuraType type);
  void Switch(AuraType type, bool isOn);
  void SetAuraEnable(bool isEnabled);

  engine::Ref<engine::Canvas> leftUIobj;
  engine::Ref<engine::Layout> leftUI, settingsButtons;
  std::vector<engine::Ref<AuraButton>> auras;  // in the order of their types
  engine::Vec2 settingsPlace_;
  bool isAuraEnable_ = true;
  Halt<Hides> isHidden_;
  engine::Sequence disabled_;
};

inline std::span<const engine::EnumName> Names(UILogicAura::AuraType) {
  static constexpr engine::EnumName names[] = {{"Healing", 0}, {"LightningBlade", 1}, {"Fortification", 2}};
  return names;
}

}  // namespace game
