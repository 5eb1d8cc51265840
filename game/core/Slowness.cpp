#include "game/core/Slowness.h"

#include <algorithm>
#include <array>

#include "engine/core/Services.h"
#include "engine/core/Time.h"

namespace game {
namespace {

struct Speeds {
  std::array<double, size_t(Slow::count)> all;
  Speeds() { all.fill(1); }
};

}  // namespace

void SetSpeed(Slow reason, double speed) {
  auto& all = engine::Use<Speeds>().all;
  if (all[size_t(reason)] == speed) return;
  all[size_t(reason)] = speed;
  engine::Time::scale = *std::min_element(all.begin(), all.end());
}

void ResetSpeed() {
  engine::Use<Speeds>().all.fill(1);
  engine::Time::scale = 1;
}

}  // namespace game
