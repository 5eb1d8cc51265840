#include "engine/core/Time.h"
#include "engine/slicing/DestructibleSprite.h"
#include "game/core/PlayerData.h"

using namespace engine;

namespace game {
namespace {

// Beside a `DestructibleSprite` that can't be cut: counts what slashes would have done to it, so that it shows the
// picture for that much damage.
class DamageMeter : public Component {
 public:
  float delay = 0.1f;  // seconds from one touch that counts to the next
  Calls onDamage;

  void OnCreated() override {
    object->Get<DestructibleSprite>()->onCollision.Subscribe(this, &DamageMeter::Trigger);
  }
  template <class V> static void Describe(V& v) { FIELDS(delay, onDamage); }

 private:
  void Trigger(const Contact2D&) {
    Ref<DestructibleSprite> sprite = object->Get<DestructibleSprite>();
    if (!sprite->indestructible || Time::now < countsAgain_) return;
    countsAgain_ = Time::now + delay;
    const PlayerData& player = PlayerData::Instance();
    sprite->SetDamage(sprite->Damage() + player.TotalDamage(player.slash));
    onDamage.Run();
  }

  double countsAgain_ = 0;
};

const Known<DamageMeter> known("DamageMeter");

}  // namespace
}  // namespace game
