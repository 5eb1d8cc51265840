#pragma once
#include <set>

#include "engine/animation/Animator.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/Calls.h"
#include "engine/physics/Physics2D.h"

// What scenes are furnished with: things that answer a tap with a movement, change their picture, blink, or notice what
// falls on them.
namespace game {

// Sets a trigger of its animator for each thing that can happen to it.
class TriggerRelay : public engine::Component {
 public:
  engine::Ref<engine::Animator> rootAnimator;

 protected:
  void Set(const char* trigger) { rootAnimator->SetTrigger(trigger); }
};

// A flag that is pulled at its left, its middle, its right or its lower left corner.
class FlagController : public TriggerRelay {
 public:
  void TriggerLeft() { Set("Left"); }
  void TriggerMid() { Set("Middle"); }
  void TriggerRight() { Set("Right"); }
  void TriggerBottomLeft() { Set("BottomLeft"); }
  template <class V> static void Describe(V& v) {
    FIELDS(rootAnimator);
    OPERATIONS(TriggerLeft, TriggerMid, TriggerRight, TriggerBottomLeft);
  }
};

// One that has four things to do.
class FlagController2 : public TriggerRelay {
 public:
  void TriggerAction1() { Set("Action1"); }
  void TriggerAction2() { Set("Action2"); }
  void TriggerAction3() { Set("Action3"); }
  void TriggerAction4() { Set("Action4"); }
  template <class V> static void Describe(V& v) {
    FIELDS(rootAnimator);
    OPERATIONS(TriggerAction1, TriggerAction2, TriggerAction3, TriggerAction4);
  }
};

// A singing bowl and its stick.
class BowlAndStick : public TriggerRelay {
 public:
  void SpinStick() { Set("Spin"); }
  template <class V> static void Describe(V& v) {
    FIELDS(rootAnimator);
    OPERATIONS(SpinStick);
  }
};

// A box that yields on the side where it is touched.
class PaperBox : public TriggerRelay {
 public:
  void TriggerLeft() { Set("TouchLeft"); }
  void TriggerRight() { Set("TouchRight"); }
  template <class V> static void Describe(V& v) {
    FIELDS(rootAnimator);
    OPERATIONS(TriggerLeft, TriggerRight);
  }
};

// Does something as soon as it stands in the scene: AtStart = { calls = { call("Effects", "Glowgrading.OpenEye", 3) } }
class AtStart : public engine::Component {
 public:
  engine::Calls calls;
  void OnStart() override { calls.Run(); }
  template <class V> static void Describe(V& v) { FIELDS(calls); }
};

// Shows one of several pictures, chosen anew when asked.
class SpriteChanger : public engine::Component {
 public:
  std::vector<engine::Picture> sprites;
  void RandomChangeSprite();
  void OnCreated() override { RandomChangeSprite(); }
  template <class V> static void Describe(V& v) {
    FIELDS(sprites);
    OPERATIONS(RandomChangeSprite);
  }
};

// Blinks in a rhythm that isn't quite even.
class TurnOnAndOff : public engine::Component {
 public:
  engine::Ref<engine::Object> component;
  float onInterval = 5, offInterval = 5, randomOffset = 3;
  bool isOn = true;
  void OnStart() override { component->SetActive(isOn); }
  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(component, onInterval, offInterval, randomOffset, isOn); }

 private:
  double timer_ = 0;
  float randomInterval = 0;
};

// Something happens the first time that each thing of the layer "Enviroment" falls in here.
class ItemDropEnviromentTrigger : public engine::Component, public engine::ContactHandler2D {
 public:
  engine::Calls onAction;
  void OnTriggerEnter2D(const engine::Contact2D& contact) override;
  template <class V> static void Describe(V& v) { FIELDS(onAction); }

 private:
  std::set<int> triggerItems;
};

// What has fallen on it can no longer be cut.
class GroundTrigger : public engine::Component, public engine::ContactHandler2D {
 public:
  bool isSetToUntagged = false;
  void OnCollisionBegin2D(const engine::Contact2D& contact) override;
  template <class V> static void Describe(V& v) { FIELDS(isSetToUntagged); }
};

// Takes everything of one layer out of the scene that comes in here.
class DisableObjectTrigger : public engine::Component, public engine::ContactHandler2D {
 public:
  engine::Layer layerMask = engine::Layer::Default;
  void OnTriggerEnter2D(const engine::Contact2D& contact) override;
  template <class V> static void Describe(V& v) { FIELDS(layerMask); }
};

// Shows what nobody shall see while he builds the scene.
class EnableInRelease : public engine::Component {
 public:
  engine::Ref<engine::Object> left, right;
  void OnStart() override { left->SetActive(true), right->SetActive(true); }
  template <class V> static void Describe(V& v) { FIELDS(left, right); }
};

}  // namespace game
