#pragma once
#include <random>

#include "engine/core/Math.h"

namespace engine {

// The one source of chance, so that a seed and the same input give the same run.
class Random {
 public:
  static void Seed(unsigned seed);
  // Anything from a to b, both ends included.
  static float Float(float a, float b);
  // A whole number from a up to but without b; with b below a it counts downwards.
  static int Int(int a, int b);
  static Vec2 InCircle();

 private:
  std::mt19937 engine_{20261222};
};

}  // namespace engine
