#include "game/minions/Carrion.h"

#include <cmath>

#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/physics/Collider2D.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/Play.h"

using namespace engine;

namespace game {
namespace {

const Known<Carrion> known("Carrion");

constexpr double kFades = 1, kStainFades = 5;  // seconds
constexpr float kFlash = 0.15f, kFlashesApart = 0.7f;

}  // namespace

void Carrion::OnCreated() {
  halves_ = {Half{left, leftEye, carrionHP}, Half{right, rightEye, carrionHP}};
  for (Half& half : halves_)
    half.skin->Get<TriggerHandler>()->OnTrigger.Subscribe(this, [this, &half](const Blow& blow) { Hit(half, blow); });
}

void Carrion::Hit(Half& half, const Blow& blow) {
  bool isStruck = blow.type == AttackType::lightningStrike;
  if (half.isDead || (blow.type != AttackType::slash && !isStruck)) return;
  half.hp = isStruck ? 0 : half.hp - blow.damage;
  if (half.hp > 0) return Reel(half);
  half.isDead = true;
  half.skin->SetTag("Slice");  // this blow goes through it
  if (isStruck) Play("lightningStrikeImpact");
  FadeOut(half);
}

void Carrion::Reel(const Half& half) {
  constexpr float kDegrees = 22;
  constexpr int kSwings = 3;
  Punch(Shakeable::Angles(&half.skin->transform), {0, 0, &half == &halves_[0] ? kDegrees : -kDegrees}, 0.5, kSwings)
      .Link(half.skin);
}

// Half of it may lie beside the cut.
void Carrion::FadeOut(const Half& half) {
  for (auto& sheet : half.skin->All<SpriteRenderer>()) Fade(sheet, 0, kFades).Real();
  After(kFades, [skin = half.skin] { skin->SetActive(false); }).Real().Link(object);
}

void Carrion::OnFrame() {
  bool isOneGone = halves_[0].isDead || halves_[1].isDead;
  if (isOneGone && !std::exchange(isStreakTutorialShown_, true)) {
    Broadcast(CarrionMSG{MSGType::partial});
    broken_ = FindMaterial("HSVFlash")->Copy();
    for (Half& half : halves_) {
      if (half.isDead) continue;
      half.skin->Get<SpriteRenderer>()->material = broken_;
      half.eye->SetActive(true);
    }
  }
  if (broken_) broken_->SetVector("_HSVAAdjust", {0, 0, -kFlash * std::cos(float(Time::now) * kPi / kFlashesApart), 0});
  if (left->IsActive() || right->IsActive()) return;
  Broadcast(CarrionMSG{MSGType::all});
  for (auto& stain : {leftLeftOver, rightLeftOver}) Fade(stain, 0, kStainFades);
  object->SetActive(false);
}

}  // namespace game
