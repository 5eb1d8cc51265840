#pragma once
#include "engine/dialogue/Dialogue.h"
#include "engine/objects/References.h"
#include "engine/text/WorldText.h"
#include "engine/tweens/Sequence.h"
#include "game/core/UILogicBase.h"

namespace game {

// Words that pop up in the scene for a while: what a boss shouts. They make way for a talk, and for a card.
class UILogicPopText : public UILogicBase {
 public:
  void SetText(std::string key, float time, engine::Vec3 pos);
  void HideText();
  template <class V> static void Describe(V& v) {
    FIELDS(popupText);
    OPERATIONS(SetText, HideText);
  }

 private:
  void AwakeInit() override;
  void OnLine(const engine::Dialogue::State&) { HideText(); }
  void OnCard(int) { HideText(); }

  engine::Ref<engine::WorldText> popupText;
  engine::Sequence showTextSeq;
};

}  // namespace game
