/*
 * Turns the share of time that has passed into the share of the change that is done, and ties each
 * ease to its name.
 */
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

// Three bounces, each half as long as the one before.
static double Bounce(double t) {
  // `k` is `d` squared, so the first fall reaches exactly 1 at t = 1/d.
  constexpr double k = 7.5625, d = 2.75;
  if (t < 1 / d) return k * t * t;
  if (t < 2 / d) {
    // Counts t from the middle of the bounce: at its edges 0.5/d gives 0.25, and 0.75 more makes
    // 1, so the pieces join without a jump.
    t -= 1.5 / d;
    return k * t * t + 0.75;
  }
  if (t < 2.5 / d) {
    t -= 2.25 / d;
    return k * t * t + 0.9375;
  }
  t -= 2.625 / d;
  return k * t * t + 0.984375;
}

double Eased(Ease ease, double t) {
  constexpr double kOvershoot = 1.70158, kPi = 3.14159265358979;
  // Makes both ends exact: `InExpo` would otherwise begin at 2^-10 and `OutExpo` stop as far short
  // of 1.
  if (t <= 0 || t >= 1) return t <= 0 ? 0 : 1;
  double u = 1 - t;  // "out" is "in" seen from the end
  switch (ease) {
    case Linear: return t;
    case InSine: return 1 - std::cos(t * kPi / 2);
    case OutSine: return std::sin(t * kPi / 2);
    case InOutSine: return (1 - std::cos(t * kPi)) / 2;
    case InQuad: return t * t;
    case OutQuad: return 1 - u * u;
    case InCubic: return t * t * t;
    case OutCubic: return 1 - u * u * u;
    case InQuint: return std::pow(t, 5);
    case OutQuint: return 1 - std::pow(u, 5);
    // The halves meet in the middle: 16 * 0.5^5 is 0.5 from either side.
    case InOutQuint: return t < 0.5 ? 16 * std::pow(t, 5) : 1 - 16 * std::pow(u, 5);
    case InExpo: return std::exp2(-10 * u);
    case OutExpo: return 1 - std::exp2(-10 * t);
    case InCirc: return 1 - std::sqrt(1 - t * t);
    case OutCirc: return std::sqrt(1 - u * u);
    // Falls below 0 before it rises: t = 0.5 gives about -0.088.
    case InBack: return t * t * ((kOvershoot + 1) * t - kOvershoot);
    case OutBack: return 1 - u * u * ((kOvershoot + 1) * u - kOvershoot);
    case InBounce: return 1 - Bounce(u);
    case OutBounce: return Bounce(t);
  }
  // Reached only by a value outside the enum, which then runs as `Linear`.
  return t;
}

}  // namespace engine
