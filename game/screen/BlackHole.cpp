#include "game/screen/BlackHole.h"

#include "engine/graphics/Composition.h"
#include "engine/graphics/Graphics.h"

using namespace engine;

namespace game {

static const Known<BlackHole> known("BlackHole");

void BlackHole::OnCreated() {
  myCamera = object->Get<Camera>();
  Graphics::BeforeFrame().Subscribe(this, &BlackHole::Bend);
}

void BlackHole::OnDisabled() { ScreenEffects().lens = {}; }

// The camera may move until the last moment.
void BlackHole::Bend() {
  if (!IsRunning() || !myCamera) return;
  auto& lens = ScreenEffects().lens;
  lens.on = BHTrans && radius > 0;
  if (!lens.on) return;
  Rect pixels = myCamera->Pixels();
  Vec3 place = BHTrans->transform.Position();
  Vec2 at = myCamera->WorldToScreen(place) - Vec2{pixels.x, pixels.y};
  lens.position = {at.x / pixels.width, at.y / pixels.height};
  lens.ratio = pixels.height / pixels.width, lens.radius = radius;
  lens.distance = Length(place - object->transform.Position());
  lens.isBlack = isBlack;
  myCamera->composed = true;
}

}  // namespace game
