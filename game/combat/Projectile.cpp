#include "game/combat/Projectile.h"

#include <algorithm>

#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

const Known<Projectile> known("Projectile");

constexpr float kArm = 0.7f;     // it arrives that far before the eye
constexpr float kMissed = 1.4f;  // of its way: nobody was there

}  // namespace

static void SetAlpha(Object& thing, float alpha, double seconds) {
  for (auto& sheet : thing.All<SpriteRenderer>()) {
    KillTweensOf(sheet);
    Fade(sheet, alpha, seconds).Real();
  }
}

void Projectile::Fly(Vec3 from) {
  auto stray = [](float most) { return Random::Float(-most, most); };
  from_ = from;
  bend_ = swing + Vec3{stray(strays.x), stray(strays.y), stray(strays.z)};
  time_ = -gathers;
  if (isFading_) SetAlpha(*object, 1, 0);
  isFading_ = false;
  object->transform.SetPosition(from);
  object->SetActive(true);
}

void Projectile::FadeOut() {
  constexpr double kFades = 1.5;
  if (!IsComing()) return;
  isFading_ = true;
  SetAlpha(*object, 0, kFades);
  for (auto& sparks : object->All<ParticleSystem>()) sparks->Stop();
  After(kFades, [this] { object->SetActive(false); }).Real().Link(object);
}

void Projectile::OnFrame() {
  if (isFading_) return;
  time_ += float(Time::delta);
  float way = std::max(time_, 0.f) / seconds;
  if (way > kMissed) return object->SetActive(false);
  Vec3 goal = PlayerData::Instance().PlayerPosition + Vec3{0, 0, kArm};
  object->transform.SetPosition(from_ + (goal - from_) * way + bend_ * (4 * way * (1 - way)));
  if (spin != 0) object->transform.SetLocalEuler({0, 0, spin * time_});
}

}  // namespace game
