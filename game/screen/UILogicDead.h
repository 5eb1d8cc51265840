#pragma once
#include "engine/canvas/Image.h"
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// The picture of death: a colour over everything that turns into another.
class UILogicDead : public UILogicBase {
 public:
  void SetBlackImage(bool isActive);
  void SetBlackColorFadeOut();

  template <class V> static void Describe(V& v) {
    FIELDS(blackImage, startColor, endColor);
    OPERATIONS(SetBlackImage, SetBlackColorFadeOut);
  }

 private:
  engine::Ref<engine::Image> blackImage;
  engine::Color startColor{0, 0, 0, 1}, endColor{0, 0, 0, 0};
};

}  // namespace game
