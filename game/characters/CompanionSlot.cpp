#include "game/characters/CompanionSlot.h"

#include "engine/graphics/Drawings.h"
#include "engine/tweens/LookTweens.h"

using namespace engine;

namespace game {
namespace {

const Known<CompanionSlot> known("CompanionSlot");

const Color kFallen{0.45f, 0.42f, 0.55f, 1};

}  // namespace

void CompanionSlot::ShowFace(Companion companion) {
  std::string face = "menus/savePeople#" + NameOf(companion);
  portrait->picture = Picture::Find(face);
  Use<Drawings>().Prepare({face});  // for good: with each new place one would see it come
}

void CompanionSlot::SetFallen(bool isFallen) {
  cross->SetActive(isFallen);
  portrait->color = isFallen ? kFallen : Color{};
}

void CompanionSlot::Recover() {
  SetFallen(false);
  KillTweensOf(healthBar);
  FillAmount(healthBar, 1, 1);
}

void CompanionSlot::Strike() { Push({-26, 0}); }

void CompanionSlot::Speak() { Push({0, 22}); }

void CompanionSlot::ShowBloodSlash() {
  blood->Play();
  Push({10, -4});
}

void CompanionSlot::ShowBlockSpark() {
  spark->Play();
  Push({5, 0});
}

// The place of an element is added to that of its layout, so it always ends where it belongs.
void CompanionSlot::Push(Vec2 by) {
  Ref<Transform> face = &portrait->object->transform;
  KillTweensOf(face);
  face->SetLocalPosition({});
  Punch(face, Vec3(by), 0.2, 3, 0.4f);
}

}  // namespace game
