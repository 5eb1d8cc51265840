/*
 * Listens for changes of the device, and applies the current one at once.
 */
#include "game/combat/hud/ForThumbs.h"

using namespace engine;

namespace game {

static const Known<ForThumbs> known("ForThumbs");

void ForThumbs::OnCreated() {
  Input::DeviceChanged().Subscribe(this, &ForThumbs::OnDevice);
  OnDevice(Input::CurrentDevice());
}

}  // namespace game
