#pragma once
#include "engine/canvas/Image.h"
#include "engine/canvas/Layout.h"
#include "engine/input/PointerHandler.h"
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// The switch between the own hand, at its right end, and the blade that aims by itself.
class UILogicAttackingMode : public UILogicBase {
 public:
  // Shows the mode that was chosen, as after loading.
  void Init(bool isManual);
  // Chooses one.
  void SetState(bool isManual);
  void Toggole();

  template <class V> static void Describe(V& v) {
    FIELDS(buttonTransform, pictures);
    OPERATIONS(Toggole);
  }

 protected:
  void AwakeInit() override;

 private:
  engine::Ref<engine::Layout> buttonTransform;
  std::vector<engine::Picture> pictures;  // by hand, by itself
  engine::Vec2 initLocalPos{-35, 0}, endLocalPos{-100, 0};
};

// The groove in which its knob is pulled. A tap anywhere on it chooses the other mode. What begins here belongs to the
// knob, however quickly the hand moves on: it is never a slash.
class AttackingModeButton : public engine::Element, public engine::PointerHandler {
 public:
  void OnPointerDown(const engine::PointerEvent& e) override;
  void OnPointerDrag(const engine::PointerEvent& e) override;
  void OnPointerUp(const engine::PointerEvent& e) override;
  bool WantsPull(engine::Vec2) const override { return true; }

  template <class V> static void Describe(V& v) {
    Element::Describe(v);
    FIELDS(buttonTransform);
  }

 private:
  engine::Ref<engine::Layout> buttonTransform;
  bool isHeld_ = false;
  float pulled_ = 0;  // how far, in its own pixels
};

}  // namespace game
