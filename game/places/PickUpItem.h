#pragma once
#include <string>

#include "engine/input/PointerHandler.h"
#include "engine/objects/Calls.h"
#include "engine/objects/References.h"

namespace game {

// A thing that lies in a scene and can be taken: under the finger it darkens and leans towards it, and a tap sends it to
// the player. It needs a collider.
class PickUp : public engine::Component, public engine::PointerHandler {
 public:
  void OnFrame() override;
  void OnPointerDown(const engine::PointerEvent&) override;
  void OnPointerUp(const engine::PointerEvent&) override;
  void OnPointerClick(const engine::PointerEvent&) override;
  // Ends its flight: who leaves the place meanwhile has it all the same.
  void Arrive();

 protected:
  virtual bool IsPickable() const;
  // It has arrived.
  virtual void Taken() = 0;
  void Fly(double time);

 private:
  engine::Vec3 startingPos_;  // where it lies, on what carries it
  engine::Color startColor_;
  bool isMoving_ = false, isItemPointDown_ = false;
};

// One that goes into the bag.
class PickUpItem : public PickUp {
 public:
  // A scene hands it over, slowly enough to be seen.
  void AddItem();
  template <class V> static void Describe(V& v) {
    FIELDS(itemName, showDescAfterPickingUp, pickable);
    OPERATIONS(AddItem);
  }

 private:
  bool IsPickable() const override { return pickable && PickUp::IsPickable(); }
  void Taken() override;

  std::string itemName;  // none: it only goes away
  bool showDescAfterPickingUp = false, pickable = true;
};

// One that the scene knows what to do with.
class PickUpItemInScene : public PickUp {
 public:
  void OnPointerClick(const engine::PointerEvent&) override;
  template <class V> static void Describe(V& v) { FIELDS(clickEvent, when, tooEarly); }

  engine::Calls clickEvent;
  std::string when;        // a condition as in conversations: it stays where it lies while that doesn't hold,
  engine::Calls tooEarly;  // and answers a tap with this

 private:
  bool IsTime() const;
  bool IsPickable() const override { return IsTime() && PickUp::IsPickable(); }
  void Taken() override { clickEvent.Run(); }
};

}  // namespace game
