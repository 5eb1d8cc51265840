#pragma once
#include "engine/canvas/Image.h"
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// The switch between the own hand and the blade that aims by itself.
class UILogicAttackingMode : public UILogicBase {
 public:
  // Shows the mode that was chosen, as after loading.
  void Init(bool isManual);
  // Chooses one.
  void SetState(bool isManual);
  void Toggole();

  template <class V> static void Describe(V& v) {
    FIELDS(button, pictures);
    OPERATIONS(Toggole);
  }

 protected:
  void AwakeInit() override;

 private:
  engine::Ref<engine::Image> button;
  std::vector<engine::Picture> pictures;  // by hand, by itself
};

}  // namespace game
