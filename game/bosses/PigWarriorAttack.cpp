#include <cmath>

#include "engine/core/Time.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Graphics.h"
#include "engine/pools/Pools.h"
#include "game/combat/Recurring.h"

using namespace engine;

namespace game {
namespace {

// Now and then something comes up anywhere in the picture: what a warrior throws about when he is angry at everybody.
class PigWarriorAttack : public Component {
 public:
  std::string poolName = "Basic";
  Template projectilePrefab;
  float minSpawnTime = 1, MaxSpawnTime = 2;  // seconds between two

  void OnStart() override {
    constexpr float kFromTheEdge = 1;
    Vec2 middle = Graphics::Size() * 0.5f;
    center_ = Vec2(Camera::Main()->ScreenToWorld(middle, 0));
    Vec2 corner = Vec2(Camera::Main()->ScreenToWorld({}, 0)) - center_;
    reach_ = {std::fabs(corner.x) - kFromTheEdge, std::fabs(corner.y) - kFromTheEdge};
    spawns_ = {.least = minSpawnTime, .most = MaxSpawnTime};
    spawns_.Restart();
  }
  void OnFrame() override {
    if (!spawns_.IsDue(float(Time::delta))) return;
    Vec2 way{Random::Float(-reach_.x, reach_.x), Random::Float(-reach_.y, reach_.y)};
    Spawn(poolName, projectilePrefab, Vec3(center_ + way));
  }
  template <class V> static void Describe(V& v) { FIELDS(poolName, projectilePrefab, minSpawnTime, MaxSpawnTime); }

 private:
  Vec2 center_, reach_;
  Recurring spawns_;
};

const Known<PigWarriorAttack> known("PigWarriorAttack");

}  // namespace
}  // namespace game
