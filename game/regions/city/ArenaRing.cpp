#include <algorithm>

#include "engine/core/Time.h"
#include "engine/objects/References.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/UILogicBase.h"

using namespace engine;

namespace game {
namespace {

constexpr int kSeconds = 99;
constexpr float kHealth = 100;

// A bout that a conversation fights: two bars, a clock that nobody heeds, and a sellsword who hops in his corner.
class UILogicArenaRing : public UILogicBase {
 public:
  Ref<Object> sellSword;
  Ref<Image> enemiesHPBar, playersHPBar;
  Ref<Label> seconds;

  void OnFrame() override {
    passed_ += Time::delta;
    StartCountDown(std::max(kSeconds - int(passed_), 0));
  }
  void StartCountDown(int number) { seconds->text = std::to_string(number / 10) + std::to_string(number % 10); }
  void EnemyGetsDamaged(float damage) { Hit(enemiesHPBar, enemy_, damage); }
  void PlayerGetsDamaged(float damage) { Hit(playersHPBar, player_, damage); }
  void SetSellSwordBounce(bool isOn) {
    KillTweensOf(&sellSword->transform);
    if (isOn) JumpLocal(&sellSword->transform, sellSword->transform.LocalPosition(), 0.2f, 1, 1).Loops(-1);
  }
  void SellSwordMoveToBack() {
    KillTweensOf(&sellSword->transform);
    MoveLocal(&sellSword->transform, Axis::X, -5, 1);
    for (auto& sprite : sellSword->All<SpriteRenderer>()) Fade(sprite, 0, 2);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(sellSword, enemiesHPBar, playersHPBar, seconds);
    OPERATIONS(SetSellSwordBounce, EnemyGetsDamaged);
    v.Operation("SellSwordMoveBack", &V::Self::SellSwordMoveToBack);
    v.Operation("PlayerGetsDamage", &V::Self::PlayerGetsDamaged);
  }

 private:
  // A second blow finds the bar where the first would have brought it.
  void Hit(Ref<Image> bar, float& health, float damage) {
    KillTweensOf(bar);
    bar->SetFill(health / kHealth);
    health -= damage;
    FillAmount(bar, health / kHealth, 2).Ease(Linear);
  }
  float enemy_ = kHealth, player_ = kHealth;
  double passed_ = 0;  // seconds
};

const Known<UILogicArenaRing> known("UILogicArenaRing");

}  // namespace
}  // namespace game
