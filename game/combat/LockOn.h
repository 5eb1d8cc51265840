#pragma once
#include "engine/graphics/LineRenderer.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/screen/PictureSwitchers.h"

namespace game {

// The reticle on a part that can be torn off. Killer vision shows it: a line that closes in, and how much the part
// still holds, in percent. `BattleManager` knows all of them.
class LockOn : public engine::Component {
 public:
  engine::Ref<engine::Object> center;  // what the line circles
  engine::Ref<engine::Object> hundredGO, tensGO, onesGO, percentageGO;
  float initSize = 0.9f, endSize = 0.28f, initWidth = 0.01f, endWidth = 0.03f;
  float Speed = 1, timeToShrink = 1;
  static constexpr float kApart = 0.2f;  // seconds between two that light up together

  // A new one on a bone of a monster, at a place seen from there.
  static engine::Ref<LockOn> On(const engine::Ref<engine::Object>& bone, engine::Vec2 place);

  void Init(float maxHP);
  void SetCurrenHP(float currentHP);
  bool IsActive() const { return isKillerVisionActive_; }
  void ActivateKillerVision(float delay);
  void DisableKillerVision();
  // Tells `BattleManager` that it is there, and later that it is gone.
  void Register();
  void CleanAll();
  void SetSize(float size) { object->transform.SetLocalScale({size, size, size}); }

  void OnCreated() override;
  void OnFrame() override;
  void OnDestroyed() override { seq_.Kill(); }

  template <class V> static void Describe(V& v) {
    FIELDS(center, hundredGO, tensGO, onesGO, percentageGO);
    FIELDS(initSize, endSize, initWidth, endWidth, Speed, timeToShrink);
  }

 private:
  void Appear();
  void Hide();
  void ShowPercentage();
  void SetShown(bool isShown);

  float maxHP_ = 100, currentHP_ = 100;
  float timer_ = 0, alpha_ = 0;
  bool isKillerVisionActive_ = false, isShown_ = false;
  engine::Sequence seq_;
};

}  // namespace game
