#pragma once
#include "engine/canvas/Image.h"
#include "engine/objects/References.h"
#include "game/core/UILogicBase.h"

namespace game {

// Three frames around the picture: the blue one of killer vision, the red flash of a wound, and the dark one that
// gathers the eyes on a conversation.
class UILogicVignette : public UILogicBase {
 public:
  void ShowVignette();
  void HideVignette();
  void ShowBloodVignette();
  void SetConversationVignetteCanvas(bool isActive);

  template <class V> static void Describe(V& v) {
    FIELDS(vignetteCanvas, imageVignette, conversationVignette, bloodVignetteCanvas, bloodDmageVignette,
           conversationVignetteCanvas);
    OPERATIONS(ShowVignette, HideVignette, ShowBloodVignette, SetConversationVignetteCanvas);
  }

 private:
  engine::Ref<engine::Canvas> vignetteCanvas, bloodVignetteCanvas, conversationVignetteCanvas;
  engine::Ref<engine::Image> imageVignette, conversationVignette, bloodDmageVignette;
  bool isConversationVignette = false;
};

}  // namespace game
