/*
 * Animates a tag that counts something: it slides in and out, its number hops, and a bar shows the
 * time left. The slide, the countdown and the emptying bar are kept in fields, so that a new order
 * can stop the one still running.
 */
#include "game/places/Counter.h"

#include "engine/tweens/LookTweens.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/Play.h"

using namespace engine;

namespace game {

static const Known<Counter> known("Counter");

void Counter::SetUIActive(bool isShown) {
  constexpr float kShown = -18, kHidden = 260;
  tag->object->SetActive(true);
  slide_.Kill();
  slide_ = MoveAnchored(tag, Axis::Y, isShown ? kShown : kHidden, 0.45).Ease(isShown ? OutBack : InBack).Link(object);
}

void Counter::SetText(std::string words) {
  if (number->text == words) return;
  number->text = words;
  // A hop cut short would leave the number at an odd size and the next would start from there, so
  // the size goes back to 1 first.
  KillTweensOf(&number->object->transform);
  number->object->transform.SetLocalScale({1, 1, 1});
  Punch(Shakeable::Size(&number->object->transform), {0.45f, 0.45f, 0}, 0.35, 4).Link(object);
}

void Counter::ShowPicture(std::string name) {
  auto found = pictures.find(name);
  picture->object->SetActive(found != pictures.end());
  if (found != pictures.end()) picture->picture = found->second;
}

void Counter::ShowCountDown() {
  counting_.Kill();
  counting_ = Sequence();
  Ref<Transform> place = &countDown->object->transform;
  // Each word takes one second: 0.35 to shrink from 1.7 to 1, 0.3 to stand, 0.35 to fade.
  for (const char* word : {"3", "2", "1"}) {
    counting_.Call([=, this] {
      countDown->object->SetActive(true);
      countDown->text = word;
      countDown->color.a = 1;
      place->SetLocalScale({1.7f, 1.7f, 1});
      Play("menuIndex");
    });
    counting_.Append(Scale(place, 1, 0.35).Ease(OutBack)).Wait(0.3).Append(Fade(countDown, 0, 0.35));
  }
  counting_.Call([this] { countDown->object->SetActive(false); }).Link(object);
}

void Counter::SetTime(float share) {
  time->SetActive(true);
  bar->SetFill(share);
}

void Counter::HideTime() {
  running_.Kill();
  time->SetActive(false);
}

void Counter::RunOut(double seconds, double delay) {
  running_.Kill();
  // The bar stands full during the delay, then empties evenly.
  SetTime(1);
  running_ = FillAmount(bar, 0, seconds).Ease(Linear).Delay(delay).Link(object);
}

}  // namespace game
