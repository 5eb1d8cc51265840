#include "game/menus/BookPopup.h"

#include "engine/tweens/LookTweens.h"

using namespace engine;

namespace game {

static const Known<BookPopup> popup("BookPopup");
static const Known<Magnifier> magnifier("Magnifier");

void BookPopup::Open(bool isText) {
  panel->SetActive(true);
  scroll->object->SetActive(isText);
  image->object->SetActive(!isText);
}

void BookPopup::ShowText(const std::string& text) {
  Open(true);
  words->text = text;
  scroll->ToTop();
}

void BookPopup::ShowPicture(const Picture& picture) {
  Open(false);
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
  Rest(0);
  Scale(&object->transform, {size_.x * 1.3f, size_.y * 1.3f, 1}, 0.5).Ease(OutBack).OnEnd([this] { Scale(&object->transform, size_, 0.5).Delay(1.5); }).Link(object);
}

void Magnifier::Rest(double time) {
  KillTweensOf(&object->transform);
  if (time > 0) Scale(&object->transform, size_, time);
  else object->transform.SetLocalScale(size_);
}

}  // namespace game
