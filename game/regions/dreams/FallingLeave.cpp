#include <array>

#include "engine/core/Random.h"
#include "engine/core/Time.h"
#include "engine/objects/Object.h"

using namespace engine;

namespace game {
namespace {

// A leaf with some weight: the air carries most of it, it slides along its own plane, and wherever it hangs lowest the
// air gives way with a puff that turns it.
class FallingLeave : public Component {
 public:
  float m_FloatForce = 0.8f;  // the part of its weight that the air carries
  float m_SlidePower = 0.2f, m_PuffPower = 0.05f;
  float m_PuffDelayMin = 0.2f, m_PuffDelayMax = 0.3f;  // seconds
  Vec3 size{0.5f, 0, 0.3f};

  void OnEnabled() override { velocity_ = spin_ = {}; }
  void OnFrame() override {
    float delta = float(Time::delta);
    Slide(delta);
    if (Time::now > nextPuff_ && velocity_.y < -0.001f) Puff();
    Quat turn = Quat::AroundAxis(Normalise(spin_), Length(spin_) / kDegrees * delta);
    object->transform.SetRotation(turn * object->transform.Rotation());
    object->transform.SetPosition(object->transform.Position() + velocity_ * delta);
  }
  template <class V> static void Describe(V& v) {
    FIELDS(m_FloatForce, m_SlidePower, m_PuffPower, m_PuffDelayMin, m_PuffDelayMax, size);
  }

 private:
  static constexpr float kWeight = 9.81f;

  void Slide(float delta) {
    Vec3 up = object->transform.Rotation() * Vec3{0, 1, 0};
    Vec3 downhill{up.x * up.y, -(up.x * up.x + up.z * up.z), up.z * up.y};
    velocity_ += (Vec3{0, (m_FloatForce - 1) * kWeight, 0} + Normalise(downhill) * m_SlidePower) * delta;
  }

  // At one of the corners and edges that lie no higher than the middle.
  void Puff() {
    nextPuff_ = Time::now + Random::Float(m_PuffDelayMin, m_PuffDelayMax);
    std::array<Vec3, 8> low;
    int count = 0;
    for (int x = -1; x <= 1; ++x)
      for (int z = -1; z <= 1; ++z) {
        Vec3 edge = object->transform.Rotation() * Vec3{size.x * float(x) / 2, 0, size.z * float(z) / 2};
        if ((x != 0 || z != 0) && edge.y <= 0) low[size_t(count++)] = edge;
      }
    Vec3 puff{0, kWeight * m_PuffPower * -velocity_.y, 0};
    velocity_ += puff;
    constexpr float kTurns = 12;  // it is light, and turns easily
    spin_ = spin_ * 0.8f + Cross(low[size_t(Random::Int(0, count))], puff) * kTurns;
  }

  Vec3 velocity_, spin_;  // units and radians a second
  double nextPuff_ = 0;
};

const Known<FallingLeave> known("FallingLeave");

}  // namespace
}  // namespace game
