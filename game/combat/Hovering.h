#pragma once
#include "engine/particles/ParticleSettings.h"
#include "engine/tweens/Tween.h"

namespace game {

// Something that hangs in the air and floats from one place to the next within a box of the world: eyes, lamps, angels.
class Hovering : public engine::Component {
 public:
  float XMax = 2.3f, XMin = -1.5f, YMax = 0.23f, YMin = -0.5f;
  engine::Range seconds{2, 3};  // of one way
  bool curved = false;          // in loops, not straight
  bool facesMiddle = false;     // turns over as it crosses the middle of the picture; drawn as seen from the right

  void SetBorder(float xMax, float xMin, float yMax, float yMin);
  // Stays where it is, until it goes on.
  void Stop();
  void Go() { isStopped_ = false; }

  void OnFrame() override;
  void OnDisabled() override { way_.Kill(); }
  template <class V> static void Describe(V& v) {
    FIELDS(XMax, XMin, YMax, YMin, seconds, curved, facesMiddle);
    OPERATIONS(Stop, Go);
  }

 private:
  void FaceMiddle();
  engine::Vec3 Somewhere() const;
  bool IsTaken(engine::Vec3 place) const;  // by another one that drifts or stands there
  engine::Tween way_;
  engine::Vec3 goal_;
  bool isStopped_ = false, isTurned_ = false;
};

}  // namespace game
