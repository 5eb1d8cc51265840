#pragma once
#include "engine/canvas/Label.h"
#include "engine/canvas/Layout.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/UILogicBase.h"

namespace game {

// Counts cuts that hit without a pause: each is worth more than the one before. Seven quiet seconds, a wound or the end
// of the fight end it. What a lightning strike was worth is shown in its place for a moment.
class UILogicAttackCounter : public UILogicBase {
 public:
  // The lightning has left the hand.
  void LSDamage();

  void OnFrame() override;
  template <class V> static void Describe(V& v) { FIELDS(damageStreakTrans, number, LSDamageObj, LSNumber); }

 protected:
  void AwakeInit() override;

 private:
  void OnBattle(bool isBattle);
  void OnDamage(float damage);
  void ResetCounter();
  void SetStreak(int streak);
  void FadeIn();
  void FadeOut();

  engine::Ref<engine::Layout> damageStreakTrans;
  engine::Ref<engine::Label> number, LSNumber;
  engine::Ref<engine::Object> LSDamageObj;
  engine::Vec2 place_;         // where the count stands
  engine::Sequence splat_;
  int currentStreak_ = 0;
  float streakTimer_ = 0;      // seconds since it grew
  bool isFadeIn_ = false, isShowingLSDamage_ = false;
};

}  // namespace game
