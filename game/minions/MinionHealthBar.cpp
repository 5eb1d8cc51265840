#include "game/minions/MinionHealthBar.h"

#include "engine/core/Time.h"
#include "engine/tweens/LookTweens.h"

using namespace engine;

namespace game {
namespace {

const Known<MinionHealthBar> known("MinionHealthBar");

constexpr float kInterval = 0.5f;  // seconds that a wound stays
constexpr float kRunsOut = 400;    // health a second
constexpr double kComes = 0.3;     // it isn't there before the one whose it is

}  // namespace

void MinionHealthBar::Init(float currentHealth) {
  damageTaken_ = currentHealth;
  timer_ = 0;
  for (auto& sprite : object->All<SpriteRenderer>()) {
    sprite->color.a = 0;
    Fade(sprite, 1, kComes).Delay(kComes / 2);
  }
}

void MinionHealthBar::UpdateUI(float maxHealth, float currentHealth, Vec3 followPos) {
  object->transform.SetPosition(followPos);
  timer_ = damageTaken_ > currentHealth ? timer_ + float(Time::delta) : 0;
  if (timer_ >= kInterval) damageTaken_ -= kRunsOut * float(Time::delta);
  damageTaken_ = std::max(damageTaken_, currentHealth);
  auto fill = [&](const Ref<Object>& ribbon, float left) {
    ribbon->transform.SetLocalPosition({-width * (1 - Clamp01(left / maxHealth)), 0, 0});
  };
  fill(health, currentHealth);
  fill(damage, damageTaken_);
}

}  // namespace game
