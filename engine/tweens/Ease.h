#pragma once
#include <span>

#include "engine/data/Convert.h"

namespace engine {

// The course of a change over its time.
enum Ease {
  Linear, InSine, OutSine, InOutSine, InQuad, OutQuad, InCubic, OutCubic, InQuint, OutQuint, InOutQuint,
  InExpo, OutExpo, InCirc, OutCirc, InBack, OutBack, InBounce, OutBounce
};
std::span<const EnumName> Names(Ease);

// How far the change is (0..1, some overshoot) at a share of its time.
double Eased(Ease ease, double share);

}  // namespace engine
