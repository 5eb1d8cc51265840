/*
 * Keeps the strengths of the picture's effects and turns them into the numbers that the shared
 * ScreenEffects() holds. The setters switch an effect on and start a routine that moves its amount
 * a little every frame; Compose, called before each frame, copies the result. There is one handle
 * for each group of values, so a new course must stop the old one first, or both would write the
 * same amount. A routine's closing lines run only if it gets to its end; who stops it early has to
 * tidy up instead.
 */
#include "game/screen/Glowgrading.h"

#include <cmath>

#include "engine/data/LuaData.h"
#include "engine/graphics/Composition.h"
#include "engine/graphics/Graphics.h"
#include "engine/tweens/Sequence.h"
#include "game/screen/Grade.h"

using namespace engine;

namespace game {

static const Known<Glowgrading> known("Glowgrading");

void Glowgrading::AwakeInit() { Graphics::BeforeFrame().Subscribe(this, &Glowgrading::Compose); }
void Glowgrading::OnEnabled() { ScreenEffects().enabled = true; }
void Glowgrading::OnDisabled() { ScreenEffects().enabled = false; }

void Glowgrading::Drive(RoutineHandle& course, Routine next) {
  Stop(course);
  course = Run(std::move(next));
}

void Glowgrading::SetBlurOn(float startValue, float finalValue, float time) {
  Blur = true;
  Drive(blurCo, lerpValue(&Glowgrading::BlurAmount, startValue, finalValue, time));
}

// The fade starts from the present amount, so it can cut into another course without a jump.
void Glowgrading::SetBlurOff(float time) { FadeOut(blurCo, &Glowgrading::BlurAmount, time, &Glowgrading::EndBlur); }

void Glowgrading::SetDrunk(float duration) { Drive(blurCo, lerpValueBlurPingPong(0.75f, 1, 10, duration)); }

void Glowgrading::SetBlurAndBloom(float startBlur, float finalBlur, float startBloom, float finalBloom, float time) {
  SetBlurOn(startBlur, finalBlur, time);
  Bloom = true;
  Drive(bloomCo, lerpValue(&Glowgrading::BloomAmount, startBloom, finalBloom, time));
}

void Glowgrading::DisableBlurAndBloom(float time) {
  if (!Blur && !Bloom) return;
  SetBlurOff(time);
  FadeOut(bloomCo, &Glowgrading::BloomAmount, time, &Glowgrading::EndBloom);
}

void Glowgrading::SetKillerVision(bool isOn) {
  if (!isOn) return FadeOut(bloomCo, &Glowgrading::BloomAmount, 1, &Glowgrading::EndBloom);
  Bloom = true, BloomColor = {0, 0.06f, 1, 1};
  BloomSoftness = 0.5f, BloomDiffuse = 0.48f, BloomThreshold = 0.25f;
  Drive(bloomCo, lerpValue(&Glowgrading::BloomAmount, 0, 3, 1));
}

// Only this light ends afterwards: the grading and the blur of the scene that has woken meanwhile stay.
void Glowgrading::BackFromParallel(float delayTime) {
  // The fade is started inside the call because FadeOut reads the amount at once: started earlier,
  // it would not begin at 5.
  Sequence().Wait(delayTime).Call([this] {
    Bloom = true, BloomColor = backFromParallel, BloomAmount = 5;
    FadeOut(bloomCo, &Glowgrading::BloomAmount, 3, &Glowgrading::EndBloom);
  }).Link(object);
}

// Colour, spread and threshold go back as well, since SetBlurAndBloom sets only the amount and
// would otherwise inherit the look of SetKillerVision.
void Glowgrading::EndBloom() {
  Bloom = false, BloomColor = {}, BloomAmount = 0, BloomDiffuse = 1, BloomThreshold = BloomSoftness = 0;
}

void Glowgrading::SetLutTexture(LutTextureType type) {
  // A refused number leaves the former table in place. The 10 is the last entry of LUT_TEXTURES
  // and has to grow with it.
  if (type == LutTextureType::none || long(type) > 10 || long(type) < 0) return;
  SetColorTable(GradeNamed(NameOf(type)).Table());
}

void Glowgrading::SetLutOn(float startValue, float finalValue, float time) {
  LUT = true;
  Drive(lutCo, lerpValue(&Glowgrading::LutAmount, startValue, finalValue, time));
}

void Glowgrading::SetLutOff(float time) { FadeOut(lutCo, &Glowgrading::LutAmount, time, &Glowgrading::EndLut); }

// endFlag says whether the vignette stays on after the course: CloseEye keeps it, OpenEye drops
// it.
void Glowgrading::SetVignette(float startValue, float finalValue, float time, bool endFlag) {
  Vignette = true;
  Stop(vignetteCo);
  vignetteCo = Run(LerpVignette(startValue, finalValue, time, endFlag));
}

// Infinite time never runs out, so this lasts until OffDrug, ResetToDefault or a shorter dose
// replaces the routine.
void Glowgrading::OnDrug() { OnDrugForASecond(HUGE_VALF); }

void Glowgrading::OnDrugForASecond(float totalTime) {
  ChromaticAberration = Distortion = true;
  Stop(lensDistortionCo);
  lensDistortionCo = Run(lerpValueLensDistortion(1, 5, totalTime));
}

void Glowgrading::OffDrug() {
  Stop(lensDistortionCo);
  ChromaticAberration = Distortion = false, GlitchAmount = 0;
}

void Glowgrading::ResetToDefault() {
  // The routines stop first, or they would write their amounts again over the values set below.
  for (auto* routine : {&blurCo, &bloomCo, &lutCo, &vignetteCo, &lensDistortionCo}) Stop(*routine);
  EndBlur();
  EndBloom();
  EndLut();
  ImageFiltering = ChromaticAberration = Distortion = Vignette = false;
  Contrast = Brightness = Saturation = Exposure = Gamma = Sharpness = 0;
  Offset = FishEyeDistortion = GlitchAmount = LensDistortion = VignetteAmount = 0;
  VignetteSoftness = 0.0001f;
}

// With a time of 0 the loop is skipped, so nothing is divided by it and the amount jumps straight
// to its goal. The line after the loop lands exactly on the goal, whatever the length of the last
// frame.
Routine Glowgrading::lerpValue(Amount amount, float from, float to, float time, End end) {
  for (double passed = 0; passed < time;) {
    passed += Time::delta;
    this->*amount = Lerp(from, to, float(passed / time));
    co_await NextFrame();
  }
  this->*amount = to;
  if (end) (this->*end)();
}

Routine Glowgrading::lerpValueBlurPingPong(float from, float to, float time, float totalTime) {
  Blur = true;
  for (double passed = 0; passed < totalTime;) {
    passed += Time::delta;
    // The time is that of a whole unit, not of one swing: SetDrunk gives 10 for a range of 0.25,
    // so the blur climbs from 0.75 to 1 in 2.5 seconds and sinks in as many.
    BlurAmount = from + PingPong(float(passed / time), to - from);
    co_await NextFrame();
  }
  EndBlur();
}

Routine Glowgrading::lerpValueLensDistortion(float to, float time, float totalTime) {
  GlitchAmount = 1;
  for (double passed = 0; passed < totalTime;) {
    passed += Time::delta;
    LensDistortion = PingPong(float(passed / time), to);
    co_await NextFrame();
  }
  GlitchAmount = 0, ChromaticAberration = Distortion = false;
}

Routine Glowgrading::LerpVignette(float from, float to, float time, bool endFlag) {
  // This lasts only if the time is 0; otherwise the first pass replaces it with the amount, held
  // between 0.2 and 0.6.
  VignetteSoftness = 0.6f;
  for (double passed = 0; passed < time;) {
    passed += Time::delta;
    VignetteAmount = Lerp(from, to, float(passed / time));
    VignetteSoftness = Clamp(VignetteAmount, 0.2f, 0.6f);
    co_await NextFrame();
  }
  VignetteAmount = to, Vignette = endFlag;
}

// A strength of 0 to 1 chooses how small the copy gets; what is left over is its weight.
int Glowgrading::Passes(float strength, float& rest) const {
  // Strength 0.6 gives v = 2.4, so 3 passes with a weight of 0.4 * 0.5 + 0.5 = 0.7. The 0.001 is
  // for whole numbers: 0.75 gives v = 3, and its weight becomes 1 instead of falling back to 0.5.
  // Up to one pass, v itself is the weight.
  float v = 4 * strength;
  int count = int(std::ceil(v));
  rest = count < 2 ? v : (v - std::floor(v - 0.001f)) * 0.5f + 0.5f;
  return std::max(count, 1);
}

// Mostly nothing, then suddenly a lot: waves that seldom meet, and their cube.
static float Twitch() {
  // The remainder keeps the number small enough for a float to tell frames apart after a long run.
  float t = float(std::fmod(Time::realNow, 1000));
  auto wave = [t](float speed) { return 0.25f * std::sin(speed * t) + 0.5f; };
  // With all sines at 0 this is 0.125 and the result about 0.4; with all at 1 it is 0.84 and the
  // result about 120.
  float meeting = (std::sin(6 * t) + 1) * wave(16) * wave(19) * wave(27);
  return meeting * meeting * meeting * 200;
}

void Glowgrading::Compose() {
  Composition& look = ScreenEffects();
  // What has faded to nothing costs nothing.
  look.blur = Blur && BlurAmount > 0;
  look.bloom = Bloom && BloomAmount > 0;
  look.lut = LUT;
  look.filter = ImageFiltering;
  look.chroma = ChromaticAberration;
  look.distortion = Distortion;
  if (look.bloom) {
    look.bloomColor = BloomColor * BloomAmount;
    look.passes = Passes(BloomDiffuse, look.bloomDiffuse);
    // A soft threshold: 0.25 with softness 0.5 gives a knee of 0.125 and the data 0.25, 0.125,
    // 0.25 and about 2. The tiny addend prevents a division by zero when the softness is 0.
    float knee = BloomThreshold * BloomSoftness;
    look.bloomData = {BloomThreshold, BloomThreshold - knee, 2 * knee, 0.25f / (knee + 0.00001f)};
  }
  // Blur and bloom share one number of passes; with both on, the blur's counts, because it is
  // written last.
  if (look.blur) look.passes = Passes(BlurAmount, look.blurAmount), look.blurMask = BlurMask;
  look.lutAmount = LutAmount;
  // Each step of exposure doubles the light and each step of gamma halves it; equal values cancel
  // out.
  look.color = Color * std::exp2(Exposure - Gamma);
  look.contrast = Contrast + 1;
  look.brightness = Brightness * 0.5f - Contrast;
  look.saturation = Saturation + 1;
  look.sharpen = ImageFiltering && Sharpness > 0;
  look.centralFactor = Sharpness * 3.2f + 1, look.sideFactor = Sharpness * 0.8f;
  look.offset = Offset * 10 + GlitchAmount * Twitch(), look.fishEye = FishEyeDistortion * 0.1f;
  look.lensDistortion = -LensDistortion;
  look.vignetteColor = VignetteColor;
  // Both numbers sink as the vignette grows: amount 0.1 with softness 0.2 gives 0.9 and 0.7.
  look.vignetteAmount = Vignette ? 1 - VignetteAmount : 1;
  look.vignetteSoftness = Vignette ? 1 - VignetteSoftness - VignetteAmount : 0.999f;
}

}  // namespace game
