#pragma once
#include <array>

#include "engine/canvas/Button.h"
#include "engine/canvas/Label.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/physics/Body2D.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/TriggerHandler.h"

namespace game {

// One wheel of a lock. A press turns it on by one; pulled up or down it turns as far as the finger goes. Up, Down and
// the wheel of a mouse turn it both ways.
class LockWheel : public engine::Button {
 public:
  std::vector<engine::Picture> digits;  // 0 to 9
  engine::Ref<engine::Image> drum;      // shows the digit and its neighbours
  engine::Event<> turned;

  int Digit() const { return digit_; }
  void SetDigit(int digit);

  void OnCreated() override { Add(this, &LockWheel::TurnOn); }
  void OnPointerDown(const engine::PointerEvent& e) override;
  void OnPointerDrag(const engine::PointerEvent& e) override;
  void OnPointerClick(const engine::PointerEvent& e) override;
  void OnPointerWheel(const engine::PointerEvent& e, float steps) override;
  bool WantsPull(engine::Vec2 way) const override { return true; }

  template <class V> static void Describe(V& v) {
    Button::Describe(v);
    FIELDS(digits, drum);
  }

 private:
  void TurnOn() { Turn(1); }
  void Turn(int by);

  int digit_ = 0;
  float pulled_ = 0;  // pixels since the last digit
  bool wasPulled_ = false;
};

// The lock on the frog's chest. Who knows the night when the ferry sank dials it; who has a sword needs no number.
class TreasureChestLock : public engine::Component {
 public:
  static constexpr int PASSWORD = 417;

  engine::Ref<engine::Object> ChestOpen, ChestClose;
  engine::Ref<engine::Object> chestLock, chestLockMetal;  // the padlock and what it hangs on
  engine::Ref<engine::Object> treasureChestUI, chestLockUI, shackle;
  engine::Ref<engine::Layout> submitTransform;            // a plate that slides out with the answer
  engine::Ref<engine::Label> doneText;
  std::array<engine::Ref<LockWheel>, 3> wheels;           // hundreds, tens, ones
  float lockHP = 150, lockMetalHP = 150;

  bool IsPass() const;
  void Submit();
  // A tap on the chest: what it does depends on how far one is.
  void ClickOnTrigger();
  void TurnOffUI();
  // The chest as it stands when one comes back later.
  void ShowOpen();

  void OnCreated() override;
  void OnDestroyed() override;
  template <class V> static void Describe(V& v) {
    FIELDS(ChestOpen, ChestClose, chestLock, chestLockMetal, lockHP, lockMetalHP);
    FIELDS(treasureChestUI, chestLockUI, shackle, submitTransform, doneText, wheels);
    OPERATIONS(ClickOnTrigger, Submit, TurnOffUI);
  }

 private:
  void LockTrigger(const Blow& blow) { Hit(chestLock, lockHP, blow.damage); }
  void LockMetalTrigger(const Blow& blow) { Hit(chestLockMetal, lockMetalHP, blow.damage); }
  void Hit(const engine::Ref<engine::Object>& part, float& health, float damage);
  void Dialled();
  void Pass();
  void OpenChest();
  void Drop();

  engine::Sequence plate_;
};

}  // namespace game
