/*
 * Finds parts by name below the character and changes whether they are active, how opaque they
 * are, or the values of their materials. Opacity, material, place and the timer that hides a part
 * are tweened on different targets, so each can be stopped without the others. A method that
 * starts such a tween anew first ends the old one where the two would fight.
 */
#include "game/characters/CharacterParts.h"

#include <algorithm>

#include "engine/core/Log.h"
#include "engine/core/Words.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/objects/References.h"
#include "engine/tweens/LookTweens.h"

using namespace engine;
using std::string;

namespace game {

static const Known<CharacterParts> known("CharacterParts");

// Callers test the result and skip the part, so a wrong name in the data costs a warning and no
// more.
Ref<Object> CharacterParts::Part(const string& name) const {
  Ref<Object> part = FindBelow(*object, name);
  if (!part) Log::Warning(object->Path(), " has no part \"", name, "\"");
  return part;
}

Ref<SpriteRenderer> CharacterParts::Sprite(const string& name) const {
  Ref<Object> part = Part(name);
  return part ? part->Get<SpriteRenderer>() : nullptr;
}

// A choice that names the part is hidden whole, the part included, so showing it has to come last.
// A part of no choice is simply shown.
void CharacterParts::Only(string part) {
  for (auto& choice : choices)
    if (HasWord(choice, part)) Hide(choice);
  Show(part);
}

void CharacterParts::OnlyAt(string parts, string variable) {
  int number = Use<StoryStore>().Int(variable);
  auto words = Words(parts);
  // Parts stand at even places, each followed by the number at which the next takes over; these
  // must rise, as the search stops at the first one not reached. With "age30 200 age50 3400
  // age70", 199 gives age30, 200 gives age50 and 3400 gives age70.
  size_t i = 0;
  while (i + 2 < words.size() && number >= std::atoi(words[i + 1].c_str())) i += 2;
  Only(words.at(i));
}

void CharacterParts::Switch(bool isOn, string parts) {
  for (auto& name : Words(parts))
    if (auto part = Part(name)) part->SetActive(isOn);
}

void CharacterParts::ShowUpTo(int last, string parts) {
  auto names = Words(parts);
  // With `last` at 1, "a b c" shows a and b; -1 shows none, and a number too high shows all.
  for (int i = 0; i <= std::min(last, int(names.size()) - 1); ++i) Show(names[size_t(i)]);
}

// By the clock, not by the fade's end: whoever comes on the stage or leaves it ends all fades with his own.
static void HideAfter(Ref<SpriteRenderer> sprite, float seconds) {
  // This tween changes nothing: it is a timer on the object, which `Fade` can call off.
  auto still = [] { return 0.f; };
  Change<float>(sprite->object, still, [](float) {}, 1, seconds).OnEnd([sprite] {
    sprite->object->SetActive(false);
    // Hidden parts wait at full opacity, because `Show` only activates them.
    sprite->color.a = 1;
  });
}

void CharacterParts::Fade(string part, float alpha, float seconds) {
  auto sprite = Sprite(part);
  if (!sprite) return;
  KillTweensOf(sprite.Get());
  // Calls off the hiding left by an earlier fade, which would switch the part off in the middle of
  // this one.
  KillTweensOf(sprite->object);
  if (!sprite->object->IsActive()) sprite->color.a = 0;
  sprite->object->SetActive(true);
  engine::Fade(sprite, alpha, seconds);
  if (alpha <= 0) HideAfter(sprite, seconds);
}

void CharacterParts::Throb(string part) {
  auto sprite = Sprite(part);
  if (!sprite) return;
  Show(part);
  KillTweensOf(sprite.Get());
  // The last throb ended at 0.
  sprite->color.a = 1;
  engine::Fade(sprite, 0, 0.3);
  // It hangs on the same point as the whole figure, so growing about its own middle takes a step aside.
  Transform& transform = sprite->object->transform;
  Rect box = sprite->LocalBounds();
  // Growing by 1.2 carries a middle at x = 2 to 2.4, so the step aside is -0.4.
  Vec3 aside = Vec3{box.x + box.width / 2, box.y + box.height / 2, 0} * -0.2f;
  KillTweensOf(&transform);
  transform.SetLocalPosition({});
  transform.SetLocalScale({1, 1, 1});
  MoveLocal(&transform, aside, 0.3);
  engine::Scale(&transform, 1.2f, 0.3);
}

void CharacterParts::Glow(string part, string value, float to, float seconds) {
  auto sprite = Sprite(part);
  if (!sprite) return;
  if (seconds <= 0) sprite->OwnMaterial().SetFloat(value, to);
  else MaterialFloat(sprite->OwnMaterial(), value, to, seconds);
}

void CharacterParts::GlowAll(string value, float from, float to, float seconds) {
  for (auto& sprite : object->All<SpriteRenderer>()) {
    Material& look = sprite->OwnMaterial();
    KillTweensOf(&look);
    look.SetFloat(value, from);
    if (seconds > 0) MaterialFloat(look, value, to, seconds);
  }
}

void CharacterParts::Pulse(string part, string value, float first, float second) {
  auto sprite = Sprite(part);
  if (!sprite) return;
  Calm(part);
  Material& look = sprite->OwnMaterial();
  look.SetFloat(value, 0);
  MaterialFloat(look, value, first, 1);
  // The delay lets the first flare, which takes 1 second, finish before the endless swing takes
  // over the same value.
  MaterialFloat(look, value, second, 2).Delay(1.2).Loops(-1, Loop::BackAndForth);
}

void CharacterParts::Calm(string part) {
  // The value stays wherever the tween had brought it.
  if (auto sprite = Sprite(part)) KillTweensOf(&sprite->OwnMaterial());
}

void CharacterParts::Flip(string parts) {
  // It toggles, so a second call turns the part back.
  for (auto& name : Words(parts))
    if (auto sprite = Sprite(name)) sprite->flipX = !sprite->flipX;
}

}  // namespace game
