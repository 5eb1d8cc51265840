#include "game/screen/Swaying.h"

#include "engine/core/Time.h"

using namespace engine;

namespace game {

static const Known<Swaying> known("Swaying");

void Swaying::OnFrame() {
  object->transform.SetLocalEuler({0, 0, degrees * std::sin(float(std::fmod(Time::realNow / period, 1.0)) * 2 * kPi)});
}

}  // namespace game
