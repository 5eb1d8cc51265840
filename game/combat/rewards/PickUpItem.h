#pragma once
#include <string>

#include "engine/graphics/SpriteRenderer.h"
#include "engine/input/PointerHandler.h"
#include "engine/objects/Calls.h"
#include "engine/objects/References.h"

namespace game {

// A thing that lies in a scene and can be taken: it leans towards the finger, and flies to the player when let go.
class PickUp : public engine::Component, public engine::PointerHandler {
 public:
  void OnCreated() override;
  void OnFrame() override;
  void OnPointerDown(const engine::PointerEvent&) override;
  void OnPointerUp(const engine::PointerEvent&) override;
  void OnPointerClick(const engine::PointerEvent&) override;

 protected:
  virtual bool IsPickable() const;
  // It has arrived.
  virtual void Taken() = 0;
  void Fly(double time);

 private:
  engine::Vec3 startingPos_;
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

// One that only the scene cares about.
class PickUpItemInScene : public PickUp {
 public:
  template <class V> static void Describe(V& v) { FIELDS(clickEvent); }

 private:
  void Taken() override { clickEvent.Run(); }
  engine::Calls clickEvent;
};

}  // namespace game
