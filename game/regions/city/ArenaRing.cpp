#include <algorithm>

#include "engine/core/Time.h"
#include "engine/objects/References.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/State.h"
#include "game/core/UILogicBase.h"
#include "game/core/UIProxy.h"
#include "game/screen/Glowgrading.h"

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

  template <class V> static void Describe(V& v) { FIELDS(sellSword, enemiesHPBar, playersHPBar, seconds); }

 private:
  // A second blow finds the bar where the first would have brought it.
  void Hit(Ref<Image> bar, float& health, float damage) {
    KillTweensOf(bar);
    bar->SetFill(health / kHealth);
    health -= damage;
    FillAmount(bar, health / kHealth, 2).Ease(Linear);
  }
  float enemy_ = kHealth, player_ = kHealth;
};

class ArenaRing : public State {
 public:
  void Awake() override {
    countDownTimer_ = kSeconds;
    UIProxy::Call(&Glowgrading::OnDrug);
    Offer("SetSellSwordBounce", [](bool isOn) { UIProxy::Call(&UILogicArenaRing::SetSellSwordBounce, isOn); });
    Offer("SellSwordMoveBack", [] { UIProxy::Call(&UILogicArenaRing::SellSwordMoveToBack); });
    Offer("EnemyGetsDamaged", [](double damage) { UIProxy::Call(&UILogicArenaRing::EnemyGetsDamaged, float(damage)); });
    Offer("PlayerGetsDamage",
          [](double damage) { UIProxy::Call(&UILogicArenaRing::PlayerGetsDamaged, float(damage)); });
  }
  void Update() override {
    timer_ += Time::delta;
    if (timer_ >= 1) {
      countDownTimer_ = std::max(countDownTimer_ - 1, 0);
      timer_ = 0;
    }
    UIProxy::Call(&UILogicArenaRing::StartCountDown, countDownTimer_);
  }
  void OnDestroy() override { UIProxy::Call(&Glowgrading::OffDrug); }

 private:
  int countDownTimer_ = kSeconds;
  double timer_ = 0;
};

const KnownState<ArenaRing> known(FSMState::ArenaRing);
const Known<UILogicArenaRing> knownPanel("UILogicArenaRing");

}  // namespace
}  // namespace game
