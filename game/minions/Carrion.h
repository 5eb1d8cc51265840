#pragma once
#include <array>

#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "game/combat/TriggerHandler.h"

namespace game {

// A dead watcher on which slashing is learned: two halves, each with its own health. When one is gone, the other opens
// its eye. Scenes hear `partial` then, and `all` when nothing but a stain is left.
class Carrion : public engine::Component {
 public:
  enum class MSGType { none, partial, all };
  struct CarrionMSG { MSGType type = MSGType::none; };

  float carrionHP = 200;  // of each half
  engine::Ref<engine::Object> left, right, leftEye, rightEye;
  engine::Ref<engine::SpriteRenderer> leftLeftOver, rightLeftOver;

  void OnCreated() override;
  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(carrionHP, left, right, leftEye, rightEye, leftLeftOver, rightLeftOver);
  }

 private:
  struct Half {
    engine::Ref<engine::Object> skin, eye;
    float hp = 0;
    bool isDead = false;
  };
  void Hit(Half& half, const Blow& blow);
  void Reel(const Half& half);
  void FadeOut(const Half& half);

  std::array<Half, 2> halves_;
  engine::MaterialRef broken_;  // what the other half wears when one is gone
  bool isStreakTutorialShown_ = false;
};

}  // namespace game
