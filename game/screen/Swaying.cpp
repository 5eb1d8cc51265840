#include "game/screen/Swaying.h"

#include "engine/core/Time.h"

using namespace engine;

namespace game {
namespace {

const Known<Swaying> known("Swaying");
const Known<Drifting> knownDrifting("Drifting");

// From -1 to 1 and back in each period.
float Swing(float period, float lag = 0) {
  return std::sin(float(std::fmod((Time::realNow - lag) / period, 1.0)) * 2 * kPi);
}

}  // namespace

void Swaying::OnFrame() { object->transform.SetLocalEuler({0, 0, degrees * Swing(period)}); }

void Drifting::OnFrame() { object->transform.SetLocalPosition(place_ + by * Swing(period, lag)); }

}  // namespace game
