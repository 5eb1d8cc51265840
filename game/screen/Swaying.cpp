#include "game/screen/Swaying.h"

#include "engine/core/Time.h"
#include "engine/tweens/Tween.h"
#include "game/core/Slowness.h"

using namespace engine;

namespace game {
namespace {

const Known<Swaying> known("Swaying");
const Known<Drifting> knownDrifting("Drifting");

// What sways does so on real time, in menus too. Only here that time can stand.
struct Air {
  double stands = 0, until = 0, missed = 0;
  double Now() const { return Time::realNow < until ? stands : Time::realNow - missed; }
};

// From -1 to 1 and back in each period.
float Swing(float period, float lag = 0) {
  return std::sin(float(std::fmod((Use<Air>().Now() - lag) / period, 1.0)) * 2 * kPi);
}

}  // namespace

void HoldStill(double seconds) {
  Air& air = Use<Air>();
  if (Time::realNow < air.until) return;
  air.stands = air.Now(), air.until = Time::realNow + seconds, air.missed += seconds;
  SetSpeed(Slow::still, 0);
  After(seconds, [] { SetSpeed(Slow::still, 1); }).Real();
}

void Swaying::OnFrame() { object->transform.SetLocalEuler({0, 0, degrees * Swing(period)}); }

void Drifting::OnFrame() { object->transform.SetLocalPosition(place_ + by * Swing(period, lag)); }

}  // namespace game
