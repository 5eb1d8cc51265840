#pragma once
#include <vector>

#include "engine/animation/Animator.h"
#include "engine/input/PointerHandler.h"
#include "engine/objects/References.h"

namespace game {

// The one-eyed guide of the mist forest. Talks move it and set its temper, wherever it is; its own clips roll the eye;
// whoever taps it is talked to.
class NavigatorNPC : public engine::Component, public engine::PointerHandler {
 public:
  void SetPos(engine::Vec3 pos) { object->transform.SetLocalPosition(pos); }
  // Flies there in a curve.
  void MoveToPosition(engine::Vec3 pos, float time);
  void ShowTheWay();
  void SetAngryIdle() { SetTemper(true, "NavigatorAngry"); }
  void SetMoveEyeIdle() { SetTemper(false, "NavigatorNormal"); }
  // Smoke in place of the lights, or the lights again.
  void SetSmoke(bool isActive);
  // It breaks, and falls so far.
  void Broken(float dropDistance);

  // Called by its clips.
  void MoveEye();
  void SetAngry();
  void SetToNormal() { OpenEye(kOpen); }

  void Click();

  void OnStart() override;
  void OnPointerClick(const engine::PointerEvent&) override { Click(); }

  template <class V> static void Describe(V& v) {
    FIELDS(exit, isEyeShut, rootAnimator, whiteEyeMin, whiteEyeMax, blackEyeMin, blackEyeMax);
    FIELDS(eyeBlack, eyeWhite, eyeMask, lightArray, smokeAndLight);
    OPERATIONS(MoveEye, SetAngry, SetToNormal, Click);                             // its clips
    OPERATIONS(ShowTheWay, SetAngryIdle, SetMoveEyeIdle, SetSmoke, Broken);        // talks
  }

 private:
  static constexpr float kOpen = 0.37f, kNarrow = 0.2f, kShut = 0;  // how high the lid hangs
  void SetTemper(bool isAngry, const char* sound);
  void OpenEye(float height);

  engine::Vec3 exit{0.25f, -1.46f, 10};  // the far end of the way that it shows
  bool isEyeShut = false;                  // he would rather not look
  engine::Ref<engine::Animator> rootAnimator;
  engine::Vec2 whiteEyeMin, whiteEyeMax, blackEyeMin, blackEyeMax;  // where the eye may roll to
  engine::Ref<engine::Object> eyeBlack, eyeWhite, eyeMask;
  std::vector<engine::Ref<engine::Object>> lightArray, smokeAndLight;
  engine::Vec3 whiteEyeStartingPos, blackEyeStartingPos;
};

}  // namespace game
