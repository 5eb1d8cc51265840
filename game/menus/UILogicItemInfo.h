#pragma once
#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "game/core/KeyboardScreens.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/UILogicBase.h"

namespace game {

// The card that holds up something new: its picture and what there is to say about it. All else lies in shade, and the
// player is busy, until it is put away.
class UILogicItemInfo : public UILogicBase {
 public:
  void ShowItemInfoPanel(int numItem);
  // What the card's own button does.
  void HideItemInfoPanel();
  // It goes with its scene.
  void Leave();

  template <class V> static void Describe(V& v) {
    FIELDS(card, shade, picture, nameText, descText);
    OPERATIONS(ShowItemInfoPanel, HideItemInfoPanel);
  }

 protected:
  void AwakeInit() override;

 private:
  bool IsUp() const { return card->IsActive(); }
  bool OnKey(Key key);
  void UpdateText(const LanguageChange&);
  void Darken(bool isDark);
  engine::Ref<engine::Object> card;
  engine::Ref<engine::Image> shade, picture;
  engine::Ref<engine::Label> nameText, descText;
  int currentNum = 0;
};

}  // namespace game
