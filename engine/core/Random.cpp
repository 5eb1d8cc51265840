/*
 * Turns raw draws from the running game's one engine into values, so an extra draw shifts all
 * later results.
 */
#include "engine/core/Random.h"

#include "engine/core/Services.h"

namespace engine {

void Random::Seed(unsigned seed) { Use<Random>().engine_.seed(seed); }

float Random::Float(float a, float b) {
  double share = double(Use<Random>().engine_()) / double(std::mt19937::max());
  return float(a + (double(b) - a) * share);
}

int Random::Int(int a, int b) {
  // A range of 0 would make the modulo below divide by zero.
  if (a == b) return a;
  unsigned range = a < b ? unsigned(b) - unsigned(a) : unsigned(a) - unsigned(b);
  int step = int(Use<Random>().engine_() % range);
  return a < b ? a + step : a - step;
}

Vec2 Random::InCircle() {
  // The root spreads points evenly by area: a share of 0.25 gives radius 0.5.
  float angle = Float(0, 2 * kPi), radius = std::sqrt(Float(0, 1));
  return {std::cos(angle) * radius, std::sin(angle) * radius};
}

}  // namespace engine
