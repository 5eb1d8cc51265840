#include "engine/canvas/Button.h"

namespace engine {

static const Known<TouchArea> area("TouchArea");
static const Known<Button> known("Button");

void Button::Click() {
  if (!usable) return;
  Ref<Button> self = this;
  onClick.Run();
  if (self) actions_();
}

// The pressed picture wins over the hovered one, that over the normal one.
void Button::Dress() {
  if (!object) return;
  Ref<Image> image = object->Get<Image>();
  if (!image) return;
  if (!normal) normal = image->picture;
  const Picture& wanted = isPressed_ && pressed ? pressed : isHovered_ && hovered ? hovered : normal;
  if (wanted) image->picture = wanted;
}

}  // namespace engine
