#pragma once
#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// The coins, while somebody sells something, and whether the blade is in its scabbard.
class UILogicPlayerStatus : public UILogicBase {
 public:
  void SetCoinActive(bool isActive) { coinCanvas->SetActive(isActive); }
  void SetCoin(int coin) { coins->text = std::to_string(coin); }
  // Draws the blade or puts it away: a sheathed one cuts nothing while exploring.
  void ToggleSheath();

  void OnFrame() override;
  template <class V> static void Describe(V& v) {
    FIELDS(coinCanvas, coins, katana, pictures);
    OPERATIONS(ToggleSheath);
  }

 protected:
  void AwakeInit() override;

 private:
  void ShowKatana(bool isSheath);

  engine::Ref<engine::Object> coinCanvas;
  engine::Ref<engine::Label> coins;
  engine::Ref<engine::Image> katana;
  std::vector<engine::Picture> pictures;  // drawn, sheathed
  bool isSheath_ = false;
};

}  // namespace game
