#include "engine/tweens/Ease.h"

#include <cmath>

namespace engine {

std::span<const EnumName> Names(Ease) {
  static const EnumName names[] = {
      {"Linear", Linear}, {"InSine", InSine}, {"OutSine", OutSine}, {"InOutSine", InOutSine}, {"InQuad", InQuad},
      {"OutQuad", OutQuad}, {"InCubic", InCubic}, {"OutCubic", OutCubic}, {"InQuint", InQuint}, {"OutQuint", OutQuint},
      {"InOutQuint", InOutQuint}, {"InExpo", InExpo}, {"OutExpo", OutExpo}, {"InCirc", InCirc}, {"OutCirc", OutCirc},
      {"InBack", InBack}, {"OutBack", OutBack}, {"InBounce", InBounce}, {"OutBounce", OutBounce}};
  return names;
}

static float Bounce(float t) {
  constexpr float k = 7.5625f, d = 2.75f;
  if (t < 1 / d) return k * t * t;
  if (t < 2 / d) return t -= 1.5f / d, k * t * t + 0.75f;
  if (t < 2.5f / d) return t -= 2.25f / d, k * t * t + 0.9375f;
  return t -= 2.625f / d, k * t * t + 0.984375f;
}

float Eased(Ease ease, float t) {
  constexpr float kOvershoot = 1.70158f;
  float u = 1 - t;  // "out" is "in" seen from the end
  switch (ease) {
    case Linear: return t;
    case InSine: return 1 - std::cos(t * kPi / 2);
    case OutSine: return std::sin(t * kPi / 2);
    case InOutSine: return (1 - std::cos(t * kPi)) / 2;
    case InQuad: return t * t;
    case OutQuad: return 1 - u * u;
    case InCubic: return t * t * t;
    case OutCubic: return 1 - u * u * u;
    case InQuint: return std::pow(t, 5.f);
    case OutQuint: return 1 - std::pow(u, 5.f);
    case InOutQuint: return t < 0.5f ? 16 * std::pow(t, 5.f) : 1 - std::pow(2 * u, 5.f) / 2;
    case InExpo: return t <= 0 ? 0 : std::exp2(10 * t - 10);
    case OutExpo: return t >= 1 ? 1 : 1 - std::exp2(-10 * t);
    case InCirc: return 1 - std::sqrt(std::max(0.f, 1 - t * t));
    case OutCirc: return std::sqrt(std::max(0.f, 1 - u * u));
    case InBack: return t * t * ((kOvershoot + 1) * t - kOvershoot);
    case OutBack: return 1 - u * u * ((kOvershoot + 1) * u - kOvershoot);
    case InBounce: return 1 - Bounce(u);
    case OutBounce: return Bounce(t);
  }
  return t;
}

}  // namespace engine
