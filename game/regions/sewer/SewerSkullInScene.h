#pragma once
#include <vector>

#include "engine/audio/SoundEmitter.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/Sequence.h"

namespace game {

// What is left of the sixth Lord Aelred above the collar. He keeps the player company: drifts at one edge of the
// picture, changes sides now and then, and always looks towards the middle. Talks call what he can do (`CastLaser`,
// `CancelLaser`, `SkullFadeOut`) wherever he is.
class SewerSkullInScene : public engine::Component {
 public:
  // He gives somebody a look, until he is told to stop.
  void CastOnTarget(engine::Ref<engine::Object> target);
  void CancelTarget();
  void Cast() { CastOnTarget(target); }
  // He comes over for so many seconds: it is something of his.
  void ComeTo(engine::Vec3 place, double seconds);
  void ComeBeside(std::string part, double seconds);
  // He retires for good: a bow, his back, and up to where the moon looks in.
  void FadeOut();

  void OnStart() override;
  void OnFrame() override;

  template <class V> static void Describe(V& v) {
    FIELDS(SkullFaceLeft, SkullFaceRight, back, candle, trail, beams, target, exit, teleportSound, YMin, YMax);
    OPERATIONS(Cast, CancelTarget, ComeBeside, FadeOut);
  }

 private:
  void Wander();
  void ChangeZone();
  void TakeZone(bool isRight);
  void Face(bool isRight);
  void Aim(engine::Ref<engine::Object> beam) const;
  engine::Vec3 Somewhere() const;

  engine::Ref<engine::Object> SkullFaceLeft, SkullFaceRight, back, candle;
  engine::Ref<engine::ParticleSystem> trail;
  std::vector<engine::Ref<engine::Object>> beams;  // each begins at an eye and is a unit long
  engine::Ref<engine::Object> target;              // what he would look at here
  engine::Vec3 exit{-1.1f, 1.3f, 0};               // the way that he leaves
  engine::Ref<engine::SoundEmitter> teleportSound;
  float YMin = -0.5f, YMax = 0.23f;
  float XMin = -1, XMax = 1;
  bool isOnTheRight = true, isCasting = false, hasRetired = false;
  double movingTimer = 0, changeZoneTimer = 0;
  engine::Sequence turning_;
};

}  // namespace game
