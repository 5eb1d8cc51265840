#pragma once
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// Tells the version in a corner of the title.
class UILogicVersion : public UILogicBase {
 public:
  void OnStart() override;
  template <class V> static void Describe(V& v) { FIELDS(versionText); }

 private:
  engine::Ref<engine::Label> versionText;
};

}  // namespace game
