#include "game/places/Fading.h"

#include "engine/tweens/LookTweens.h"

using namespace engine;

namespace game {

static std::string Going(const Object& part) { return "Vanish " + std::to_string(part.Id()); }

void FadeAll(Ref<Object> part, float alpha, double seconds) {
  for (auto& sprite : part->All<SpriteRenderer>()) {
    KillTweensOf(sprite);
    Fade(sprite, alpha, seconds).Link(part);
  }
}

void Appear(Ref<Object> part, double seconds) {
  KillTweens(Going(*part));
  if (!part->IsActive())
    for (auto& sprite : part->All<SpriteRenderer>()) sprite->color.a = 0;
  part->SetActive(true);
  FadeAll(part, 1, seconds);
}

void Vanish(Ref<Object> part, double seconds) {
  FadeAll(part, 0, seconds);
  Sequence().Wait(seconds).Call([part] { part->SetActive(false); }).Link(part).Id(Going(*part));
}

}  // namespace game
