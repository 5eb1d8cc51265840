/*
 * Shows one of three parts on the sheet: a picture, a long text that scrolls, or a few words.
 * ShowText and ShowPicture both go through Open, and Close also calms the looking glasses that are
 * still running.
 */
#include "game/menus/BookPopup.h"

#include "engine/tweens/LookTweens.h"
#include "game/core/Play.h"

using namespace engine;

namespace game {

static const Known<BookPopup> popup("BookPopup");
static const Known<Magnifier> magnifier("Magnifier");

// 110 letters of three bytes make exactly 330 and still count as few; one byte more goes to the
// scroll.
constexpr size_t kFew = 330;  // bytes; a Chinese letter has three, and takes the room of two others

void BookPopup::Open(Ref<Object> part) {
  panel->SetActive(true);
  Play("ReadParchment");
  for (Ref<Object> other : {scroll->object, image->object, fewWords->object}) other->SetActive(other == part);
}

void BookPopup::ShowText(const std::string& text) {
  bool isShort = text.size() <= kFew;
  Open(isShort ? fewWords->object : scroll->object);
  (isShort ? fewWords : words)->text = text;
  // The scroll may still stand where the last text was left.
  scroll->ToTop();
}

void BookPopup::ShowPicture(const Picture& picture) {
  Open(image->object);
  image->picture = picture;
}

void BookPopup::Close() {
  panel->SetActive(false);
  for (auto& glass : AllOf<Magnifier>())
    if (glass->IsRunning()) glass->Rest(0.5);
}

void Magnifier::OnCreated() {
  size_ = object->transform.LocalScale();
  object->Get<Button>()->Add(this, &Magnifier::Leap);
}

void Magnifier::Leap() {
  // Back to the resting size first, so that a second click during the leap doesn't start from a
  // half-grown glass.
  Rest(0);
  Vec3 large{size_.x * 1.3f, size_.y * 1.3f, 1};
  auto comeBack = [this] { Scale(&object->transform, size_, 0.5).Delay(1.5); };
  Scale(&object->transform, large, 0.5).Ease(OutBack).OnEnd(comeBack).Link(object);
}

void Magnifier::Rest(double time) {
  KillTweensOf(&object->transform);
  if (time > 0) Scale(&object->transform, size_, time);
  else object->transform.SetLocalScale(size_);
}

}  // namespace game
