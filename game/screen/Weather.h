#pragma once
#include "engine/audio/SoundEmitter.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/Sequence.h"

namespace game {

// Rain that can grow light and end, with the two sounds that go with it.
class RainController : public engine::Component {
 public:
  // Over so many seconds.
  void MediumToLight(float time);
  void LightToEnd(float time);

  void SetMediumRainVolumn(float initValue, float endValue, float time);
  void SetLightRainVolumn(float initValue, float endValue, float time);
  void SetMediumRainVolumnHelperFunction(float volumn) { rainMediumSoundEmitter->Instance().Set("Volumn", volumn); }
  void SetLightRainVolumnHelperFunction(float volumn) { rainLightSoundEmitter->Instance().Set("Volumn", volumn); }
  void SetRainMediumSoundEmitter(bool isActive) { SetEmitter(rainMediumSoundEmitter, isActive); }
  void SetRainLightSoundEmitter(bool isActive) { SetEmitter(rainLightSoundEmitter, isActive); }

  template <class V> static void Describe(V& v) {
    FIELDS(frontRain, collisionRain, rainMediumSoundEmitter, rainLightSoundEmitter);
    OPERATIONS(MediumToLight, LightToEnd);
  }

 private:
  // Brings all drops and rings that belong to the rain to a share of what falls now.
  void Thin(float share, float time);
  static void SetEmitter(engine::Ref<engine::SoundEmitter> emitter, bool isActive);

  engine::Ref<engine::ParticleSystem> frontRain, collisionRain;
  engine::Ref<engine::SoundEmitter> rainMediumSoundEmitter, rainLightSoundEmitter;
};

// Clouds over a whole scene: while it is shown, everything there is darker and has the colours of rain. When the rain
// above or beside it ends, the light comes back.
class Overcast : public engine::Component {
 public:
  float shade = 0.6f;    // how much of the light is left
  float colours = 0.5f;  // how much the scene takes on of the rain's colours

  void Clear(float time);
  void OnEnabled() override { isNew_ = true; }
  void OnFrame() override;
  void OnDisabled() override;
  template <class V> static void Describe(V& v) {
    FIELDS(shade, colours);
    OPERATIONS(Clear);
  }

 private:
  struct Lit { engine::Ref<engine::SpriteRenderer> sprite; engine::Color color; };
  void Begin();
  void Darken(float amount);  // 0 to 1

  std::vector<Lit> scene_;    // as it looks in fair weather
  bool isNew_ = false;
};

// Lightning now and then: the bolt is there at once, then what it lights up flickers, and it thunders.
class Thunderstorm : public engine::Component {
 public:
  engine::Ref<engine::Object> bolt;                 // where one sees it; elsewhere it only lights up things
  std::vector<engine::Ref<engine::Object>> lights;  // seen only while it flashes
  float minInterval = 45, maxInterval = 60;         // seconds from one flash to the next

  // At once; the next one is as far away as ever.
  void Strike();
  void OnStart() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(bolt, lights, minInterval, maxInterval);
    OPERATIONS(Strike);
  }

 private:
  void ShowBolt(bool isShown) {
    if (bolt) bolt->SetActive(isShown);
  }
  void Shine(float light);
  void GoDark();

  double next_ = 0;
  engine::Sequence flash_;
};

// The moon between clouds: now and then it shines on its parts for a while, and they fade again.
class Moonlight : public engine::Component {
 public:
  std::vector<engine::Ref<engine::Object>> lights;
  float strongest = 1, weakest = 0;         // how much one sees of them
  float minDuration = 5, maxDuration = 9;   // seconds that it shines
  float minClouds = 1.25f, maxClouds = 3;   // and from one time to the next

  void OnStart() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(lights, strongest, weakest, minDuration, maxDuration, minClouds, maxClouds);
  }

 private:
  void Shine(float light);

  double next_ = 0;
  engine::Sequence shining_;
};

// A value that rests for a while, then goes to and fro for a while, and so on.
class Interlude : public engine::Component {
 public:
  float xMin = 0, xMax = 0;
  float changingSpeed = 30, interval = 10, duration = 10;
  template <class V> static void Describe(V& v) { FIELDS(xMin, xMax, changingSpeed, interval, duration); }

 protected:
  // Gives the next value on the way between two others; false while it rests.
  bool Swing(float from, float to, float& value);
  float current = 0;

 private:
  double intervalTimer = 0, durationTimer = 0;
};

// The sun, or the beams that hang on it: they tilt a little now and then, up to `xMax` degrees.
class Sun : public Interlude {
 public:
  void OnStart() override { starting = object->transform.LocalEuler(), current = starting.x; }
  void OnFrame() override;

 private:
  engine::Vec3 starting;
};

// Clouds that pass over the grass: everything on and below `myTerrain` grows darker and lighter again.
class TerrainWindColorChanger : public Interlude {
 public:
  engine::Ref<engine::Object> myTerrain;
  void OnStart() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    Interlude::Describe(v);
    FIELDS(myTerrain);
  }

 private:
  void Tint(float light);
  std::vector<engine::Ref<engine::SpriteRenderer>> grass_;
};

// Lets everything that wears a material with `WATER_ON` ripple: two patterns that circle slowly.
class Water : public engine::Component {
 public:
  float UvRotateSpeed = 0.4f, UvRotateDistance = 2, UvBumpRotateSpeed = 0.4f, UvBumpRotateDistance = 2;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(UvRotateSpeed, UvRotateDistance, UvBumpRotateSpeed, UvBumpRotateDistance);
  }
};

// Flutters around a lamp, or whatever else holds its heart.
class Moth : public engine::Component {
 public:
  engine::Ref<engine::Object> center;
  float xRange = 1, yRange = 1, zRange = 0;
  bool isFollowCenter = false, lock90ZRotation = false;
  float lockZRotationValue = 90, speed = 1.5f, rotateSpeed = 5;

  void PositionChange();
  void LookAt2D(engine::Vec3 lookAtPosition);
  void OnCreated() override;
  void OnStart() override { PositionChange(); }
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(center, xRange, yRange, zRange, isFollowCenter, lock90ZRotation, lockZRotationValue, speed, rotateSpeed);
  }

 private:
  engine::Vec3 newPosition, centerPos;
  float xScale = 1, yScale = 1;
};

}  // namespace game
