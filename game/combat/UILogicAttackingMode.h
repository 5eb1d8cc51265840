#pragma once
#include "game/core/UILogicBase.h"

namespace game {

// The switch between the own hand and the blade that aims by itself.
class UILogicAttackingMode : public UILogicBase {
 public:
  // Shows the mode that was chosen, as after loading.
  void Init(bool isManual) { isManual_ = isManual; }
  // Chooses one.
  void SetState(bool isManual);
  void Toggole() { SetState(!isManual_); }

  template <class V> static void Describe(V& v) { OPERATIONS(Toggole); }

 protected:
  void AwakeInit() override;

 private:
  bool isManual_ = true;
};

}  // namespace game
