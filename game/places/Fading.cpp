/*
 * Shows and hides parts of a scene by name: at once, like a card, or softly. The functions that
 * take several names share EachPart, which finds each part and works out whether it is to be here.
 * Vanish ends in a delayed switch-off, which Appear has to call off.
 */
#include "game/places/Fading.h"

#include "engine/audio/SoundEmitter.h"
#include "engine/core/Log.h"
#include "engine/core/Words.h"
#include "engine/objects/References.h"
#include "engine/scenes/Scenes.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/Play.h"
#include "game/places/Moves.h"

using namespace engine;

namespace game {

Object* FindPart(const std::string& name) {
  Object* part = Resolve(name);
  if (!part) Log::Error(Scenes::Current(), ".scene.lua: there is no part ", name);
  return part;
}

static std::string Going(const Object& part) { return "Vanish " + std::to_string(part.Id()); }

static void EachPart(const std::string& names, bool isShown, const std::function<void(Object*, bool)>& action) {
  for (auto& name : Words(names)) {
    bool isOpposite = name[0] == '-';
    // With "chestOpen -chestClose" and true, chestOpen gets true and chestClose false; with false
    // it is the other way round. An unknown name is logged and passed over.
    if (Object* part = FindPart(name.substr(isOpposite))) action(part, isShown != isOpposite);
  }
}

void ShowParts(const std::string& names, bool isShown) {
  EachPart(names, isShown, [](Object* part, bool isHere) { part->SetActive(isHere); });
}

void LayDown(const std::string& names, bool isShown) {
  constexpr float kLifted = 1.12f;
  constexpr double kFalls = 0.15;
  bool isMoved = false, hasOwnSound = false;
  EachPart(names, isShown, [&](Object* part, bool isHere) {
    bool wasHere = part->IsActive();
    part->SetActive(isHere);
    isMoved |= isHere != wasHere;
    hasOwnSound |= bool(part->Get<SoundEmitter>());
    // Only a part that was hidden and now comes falls into place.
    if (!isHere || wasHere) return;
    Stretch(part, {kLifted, kLifted}, 0);
    Stretch(part, {1, 1}, kFalls);
  });
  if (isMoved && !hasOwnSound) Play("touchedPaper");
}

void FadeParts(const std::string& names, bool isShown) {
  constexpr double kSeconds = 1;
  EachPart(names, isShown, [](Object* part, bool isHere) {
    if (isHere) Appear(part, kSeconds);
    else Vanish(part, kSeconds);
  });
}

void FadeAll(Ref<Object> part, float alpha, double seconds) {
  for (auto& sprite : part->All<SpriteRenderer>()) {
    KillTweensOf(sprite);
    Fade(sprite, alpha, seconds).Link(part);
  }
}

void Appear(Ref<Object> part, double seconds, float strength) {
  // A Vanish still on its way would switch the part off after it has come back.
  KillTweens(Going(*part));
  // A hidden part starts from clear; one in the middle of fading goes on from the alpha it has.
  if (!part->IsActive())
    for (auto& sprite : part->All<SpriteRenderer>()) sprite->color.a = 0;
  part->SetActive(true);
  FadeAll(part, strength, seconds);
}

void Vanish(Ref<Object> part, double seconds) {
  FadeAll(part, 0, seconds);
  Sequence().Wait(seconds).Call([part] { part->SetActive(false); }).Link(part).Id(Going(*part));
}

}  // namespace game
