#pragma once
#include <string>

#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "game/core/KeyboardScreens.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/UILogicBase.h"

namespace game {

// Somebody has begun or stopped reading such a page: meanwhile it lies over everything.
struct PageInHand {
  bool isBeingRead;
};

// A page that is held up to be read: a letter, a menu, a price list. A talk waits while it is read; the press that puts
// it aside lets people speak on beside it, until the talk hides it. When nobody speaks, that press puts it away.
class Parchment : public UILogicBase {
 public:
  // By the key of its text: Show("ConfessionRoom/Note").
  void Show(std::string tableField);
  void Hide();

  void OnFrame() override;

  template <class V> static void Describe(V& v) {
    FIELDS(page, sheet, veil, feather, descText, playReadSound);
    OPERATIONS(Show, Hide, PutAside);
  }

 protected:
  void AwakeInit() override;
  void Release() override;

 private:
  bool IsBeingRead() const { return isBeingRead_; }
  bool OnKey(Key key);
  void PutAside();
  void SetBeingRead(bool isBeingRead);
  void HideAfterTalk();
  void ChangeLanguage();
  void UpdateMenu(const LanguageChange&) { ChangeLanguage(); }

  engine::Ref<engine::Object> page;           // all of it
  engine::Ref<engine::Layout> sheet;
  engine::Ref<engine::Object> veil, feather;  // over the scene and at the page's foot, while it is read
  engine::Ref<engine::Label> descText;
  bool playReadSound = true;
  std::string tableField;
  double readyAt_ = 0;
  bool isBeingRead_ = false;
};

}  // namespace game
