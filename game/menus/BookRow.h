#pragma once
#include "engine/canvas/Button.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"

namespace game {

// An entry on a page: a row of words or a slot with a picture. What a page doesn't need is left out.
class BookRow : public engine::Component {
 public:
  engine::Ref<engine::Label> text;
  engine::Ref<engine::Image> picture;
  engine::Ref<engine::Label> number;
  engine::Ref<engine::Object> chosen, fresh;  // shown while it is the chosen one, and while it is new

  engine::Ref<engine::Button> GetButton() const { return object->Get<engine::Button>(); }

  template <class V> static void Describe(V& v) { FIELDS(text, picture, number, chosen, fresh); }
};

}  // namespace game
