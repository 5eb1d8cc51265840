#pragma once
#include "engine/objects/Component.h"
#include "game/core/NPCType.h"

namespace game {

// Somebody who stands in a scene. While he is on the stage of a talk, or while there is a fight, he isn't here.
class Standing : public engine::Component {
 public:
  NPCType who = NPCType::none;
  void OnFrame() override;
  bool IsSeen() const { return IsRunning() && shown_ > 0.5f; }
  template <class V> static void Describe(V& v) { FIELDS(who); }

 private:
  float shown_ = 1;
};

}  // namespace game
