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
  // For shops. The number follows the player's coins by itself.
  void SetCoinActive(bool isActive);
  void SetCoin(int coin);
  // Draws the blade or puts it away: a sheathed one cuts nothing while exploring.
  void ToggleSheath();
  // No hint "the blade is sheathed" until it is drawn again: for scenes that sheathe and draw the blade for the player.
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
  // The hint "the blade is sheathed", when somebody tries to cut: a sound, words, and the scabbard's icon jumps.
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
