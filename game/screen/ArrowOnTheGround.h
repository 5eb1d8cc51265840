#pragma once
#include <array>

#include "engine/audio/SoundInstance.h"
#include "engine/objects/Routine.h"
#include "engine/pools/Template.h"
#include "game/core/UILogicBase.h"

namespace game {

// A trap: arrows fall in waves and stick in the floor, a quad that reaches into the depth of the scene.
class ArrowOnTheGround : public UILogicBase {
 public:
  int ArrowTotal = 80, killArrowTotal = 20, numPerWave = 4;
  engine::Template Arrow;
  float arrowStartingY = 5;
  float minSize = 0.3f, maxSize = 1;  // far away and near
  engine::Ref<engine::Object> topLeft, topRight, bottomLeft, bottomRight;

  // A long volley that warns, and a short one for whoever walks on all the same.
  void AutoShoot() { autoShootCo = Run(AutoShootIE(ArrowTotal)); }
  void KillShoot() { killShootCo = Run(AutoShootIE(killArrowTotal)); }
  void ShotArrow();
  engine::Vec3 GetRandomPos() const;
  engine::Vec3 CalculateSize(engine::Vec3 pos) const;
  int SetSpriteOrder(engine::Vec3 pos) const;

  template <class V> static void Describe(V& v) {
    FIELDS(ArrowTotal, killArrowTotal, numPerWave, Arrow, arrowStartingY, minSize, maxSize, topLeft, topRight,
           bottomLeft, bottomRight);
    OPERATIONS(AutoShoot, KillShoot);
  }

 protected:
  void AwakeInit() override;
  void Release() override;

 private:
  engine::Routine AutoShootIE(int num);
  float Depth(engine::Vec3 pos) const;  // 0 near, 1 far

  float range = 1, farZ = 0, nearZ = 0;
  std::array<engine::Vec3, 4> corners_;  // in the order of the fields
  engine::RoutineHandle autoShootCo, killShootCo;
  engine::SoundInstance arrowsLoop;
};

}  // namespace game
