#include "game/minions/FallenAngel.h"

#include <algorithm>
#include <cmath>

#include "engine/tweens/TransformTweens.h"
#include "game/combat/Hovering.h"
#include "game/combat/Kerfline.h"

using namespace engine;

namespace game {
namespace {

const Known<FallenAngel> known("FallenAngel");
const Known<FallenAngelManager> knownManager("FallenAngelManager");

constexpr Vec3 kBeforeTheEyes{0, -0.15f, -1.2f};
constexpr Vec2 kHeart{0, -2.2f};  // of the player, as the picture shows him
constexpr double kSwoop = 0.25, kWayBack = 0.7;
constexpr float kLies = 0.25f;

}  // namespace

void FallenAngel::MoveToPlayer() {
  object->Get<Hovering>()->Stop();
  home_ = object->transform.Position();
  isAway_ = true;
  Move(&object->transform, kBeforeTheEyes, kSwoop);
}

void FallenAngel::GoingBack() {
  if (!std::exchange(isAway_, false)) return;
  Move(&object->transform, home_, kWayBack).OnEnd([this] { object->Get<Hovering>()->Go(); }).Link(object);
}

void FallenAngel::AimLaser() {
  Vec2 way = kHeart - Vec2(laser->transform.Position());
  laser->transform.SetRotation(Quat::FromEuler({0, 0, std::atan2(way.x, -way.y) * 180 / kPi}));
}

void FallenAngel::Suicide() {
  currentHP = 0;
  Kerfline::ExplodeSprite(Part("body")->skin, 2, 12);
  DeadEvent(AttackType::lightningStrike);
}

void FallenAngel::Dead(AttackType) {
  object->Get<Hovering>()->Stop();
  laser->SetActive(false);
  FallApart(kLies);
}

void FallenAngelManager::ShowFallenAngelHelperFunction() {
  if (fallenAngelIndex_ >= fallenAngelArray.size()) return;
  Ref<Object> next = fallenAngelArray[fallenAngelIndex_];
  next->SetActive(true);
  next->Get<FallenAngel>(Where::Below)->SetSpriteOrder(int(fallenAngelIndex_++));
}

void FallenAngelManager::ShowFallenAngel(int count) {
  for (int i = 0; i < count; ++i) ShowFallenAngelHelperFunction();
}

int FallenAngelManager::NumActiveFallenAngel() const {
  return int(
      std::count_if(fallenAngelArray.begin(), fallenAngelArray.end(), [](auto& angel) { return angel->IsActive(); }));
}

void FallenAngelManager::StopAllAngels() {
  for (auto& angel : fallenAngelArray)
    if (angel->IsActive()) angel->Get<FallenAngel>(Where::Below)->Suicide();
}

}  // namespace game
