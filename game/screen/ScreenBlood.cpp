#include "game/screen/ScreenBlood.h"

#include <algorithm>

#include "engine/core/Time.h"
#include "engine/graphics/Composition.h"

using namespace engine;

namespace game {

static const Known<ScreenBlood> known("ScreenBlood");

void ScreenBlood::Set(float amount) {
  SetEnabled(true);
  amount_ = Clamp01(amount);
}

void ScreenBlood::OnFrame() {
  float least = Clamp(minimum, 0, 2), step = fading * float(Time::delta);
  // It comes up to its minimum as slowly as it goes.
  amount_ = amount_ < least ? std::min(amount_ + step * 3, least) : std::max(amount_ - step, least);
  ScreenEffects().blood = amount_;
}

void ScreenBlood::OnDisabled() { ScreenEffects().blood = amount_ = 0; }

}  // namespace game
