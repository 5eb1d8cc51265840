#pragma once
#include "engine/graphics/Picture.h"
#include "engine/objects/Routine.h"
#include "game/core/Enum.h"
#include "game/core/UILogicBase.h"

namespace game {

// The effects that lie over the main camera's picture: blur, bloom, colour grading, filters, colour fringes, lens
// distortion and a vignette. Besides the plain values it runs the courses that fade them in, out, or back and forth.
class Glowgrading : public UILogicBase {
 public:
#define LUT_TEXTURES(_) \
  _(none, 0) _(ninjaSpell, 1) _(mushroomPoison, 2) _(inMemory, 3) _(travelAtLightSpeed, 4) _(raining, 5) \
  _(evening, 6) _(bloodMoon, 7) _(jumpFromMountain, 8) _(desertChase, 9) _(joeFuture, 10)
  enum class LutTextureType : int { LUT_TEXTURES(NAMED_ENUM_MEMBER) };

  static constexpr float kBehindTalks = 0.45f;  // how blurred the place is behind people who speak
  void SetBlurOn(float startValue, float finalValue, float time);
  void SetBlurOff(float time);
  // The world sways for a while.
  void SetDrunk(float duration);
  void SetBlurAndBloom(float startBlur, float finalBlur, float startBloom, float finalBloom, float time);
  void DisableBlurAndBloom(float time);
  void SetKillerVision(bool isOn);
  // The light in which the dead come back, after a delay.
  void BackFromParallel(float delayTime);
  void SetLutTexture(LutTextureType type);
  void SetLutOn(float startValue, float finalValue, float time);
  void SetLutOff(float time);
  void SetVignette(float startValue, float finalValue, float time, bool endFlag);
  void CloseEye(float duration) { SetVignette(0, 0.6f, duration, true); }
  // From however dark it is; eyes that nobody has closed were shut.
  void OpenEye(float duration) { SetVignette(Vignette ? VignetteAmount : 1, 0, duration, false); }
  void BlindForAFewSeconds(float time) { SetVignette(0.7f, 0.1f, time, false); }
  void OnDrug();
  void OnDrugForASecond(float totalTime);
  void OffDrug();
  bool IsBlur() { return Blur; }
  // Every scene begins with a clear picture.
  void ResetToDefault();

  // The black-hole lens and the screen's blood have their own owners (see Composition.h).
  bool Blur = false, Bloom = false, LUT = false, Vignette = false;
  bool ImageFiltering = false, ChromaticAberration = false, Distortion = false;
  float BlurAmount = 0;
  engine::Picture BlurMask;  // white where the blur acts
  engine::Color BloomColor, backFromParallel{0.75f, 0.88f, 1, 1};
  float BloomAmount = 0, BloomDiffuse = 1, BloomThreshold = 0, BloomSoftness = 0;
  float LutAmount = 0;
  engine::Color Color;
  float Contrast = 0, Brightness = 0, Saturation = 0, Exposure = 0, Gamma = 0, Sharpness = 0;
  float Offset = 0, FishEyeDistortion = 0, GlitchAmount = 0;
  float LensDistortion = 0;
  engine::Color VignetteColor{0, 0, 0, 1};
  float VignetteAmount = 0, VignetteSoftness = 0.0001f;

  template <class V> static void Describe(V& v) {
    FIELDS(backFromParallel, BlurMask, VignetteColor);
    OPERATIONS(SetBlurOn, SetBlurOff, SetDrunk, SetBlurAndBloom, DisableBlurAndBloom, SetKillerVision,
               BackFromParallel, SetLutTexture, SetLutOn, SetLutOff, OpenEye, BlindForAFewSeconds, OnDrug, OffDrug,
               OnDrugForASecond, ResetToDefault);
  }
  void OnEnabled() override;
  void OnDisabled() override;

 protected:
  void AwakeInit() override;

 private:
  using Amount = float Glowgrading::*;
  using End = void (Glowgrading::*)();
  // Replaces whatever drives a value, its end included.
  void Drive(engine::RoutineHandle& course, engine::Routine next);
  void FadeOut(engine::RoutineHandle& course, Amount amount, float time, End end) {
    Drive(course, lerpValue(amount, this->*amount, 0, time, end));
  }
  engine::Routine lerpValue(Amount amount, float from, float to, float time, End end = nullptr);
  engine::Routine lerpValueBlurPingPong(float from, float to, float time, float totalTime);
  engine::Routine lerpValueLensDistortion(float to, float time, float totalTime);
  engine::Routine LerpVignette(float from, float to, float time, bool endFlag);
  void EndBlur() { Blur = false, BlurAmount = 0; }
  void EndBloom();
  void EndLut() { LUT = false, LutAmount = 0; }
  void Compose();
  int Passes(float strength, float& rest) const;

  engine::RoutineHandle blurCo, bloomCo, lutCo, vignetteCo, lensDistortionCo;
};

inline std::span<const engine::EnumName> Names(Glowgrading::LutTextureType) {
  static constexpr engine::EnumName all[] = {LUT_TEXTURES(NAMED_ENUM_NAME)};
  return all;
}

}  // namespace game
