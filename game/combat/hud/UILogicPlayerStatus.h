#pragma once
#include <array>

#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "engine/tweens/Tween.h"
#include "game/core/UILogicBase.h"

namespace game {

// The coins, while somebody sells something, and whether the blade is in its scabbard.
class UILogicPlayerStatus : public UILogicBase {
 public:
  // A shop shows the coins as long as one is there. They are counted by themselves.
  void SetCoinActive(bool isActive);
  void SetCoin(int coin);
  // Draws the blade or puts it away: a sheathed one cuts nothing while exploring.
  void ToggleSheath();
  // Whoever wants to cut with a sheathed blade is told that it is. Not from now on until it is drawn: somebody has put it
  // away for him, and will draw it for him in time.
  void HushUntilDrawn() { isHushed_ = true; }

  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(coinCanvas, digits, katana, sheathed, pictures);
    OPERATIONS(ToggleSheath);
  }

 protected:
  void AwakeInit() override;

 private:
  void CountCoins();
  void ShowKatana(bool isSheath);
  // He hears and reads that it is sheathed, and the scabbard jumps, so that he sees where it is.
  void ShowWhereItIs();

  engine::Ref<engine::Object> coinCanvas;
  std::array<engine::Ref<engine::Label>, 3> digits;
  engine::Ref<engine::Image> katana;
  engine::Ref<engine::CanvasGroup> sheathed;  // the words beside it
  std::vector<engine::Picture> pictures;  // drawn, sheathed
  bool isSheath_ = false, isHushed_ = false;
  engine::Tween jump_;
};

}  // namespace game
