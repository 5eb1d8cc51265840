#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/animation/Animator.h"
#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/input/Input.h"
#include "engine/objects/References.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/UILogicBase.h"

namespace game {

class BindingDisplay;

// How the guardroom shows what it teaches: a strip with few words, the way to do it with what the player has in his
// hands, and a paper hand that does it once where it is meant. It takes no touches, so nobody has to wait for it.
class UILogicDungeon1_2 : public UILogicBase {
 public:
  // By its name in the scene; it stays until the next one, or until it is hidden.
  void Show(const std::string& prompt);
  void Hide();
  // Changes to another prompt while the strip stays where it is. Does nothing when no prompt is shown.
  void GoOnWith(const std::string& prompt);
  // Darkens everything but the button that lies over the dark.
  void SetTutorialBlackScreen(bool isActive);
  // Lets one see through the dark when a monster comes meanwhile.
  void ThinOutBlackScreen();
  // He asked for lightning where it is refused. Stays for five seconds, however often he asks.
  void ShowSliceWarning();

  void OnFrame() override;

  struct Prompt {
    std::string text;
    engine::Picture sign;         // of the button, or of what one needs
    std::string does;             // what the hand does: Tap, Hold or Draw; without it one only reads
    std::string map = "InGame", action;
    std::vector<engine::Ref<engine::Object>> at;  // where; the first that is seen
    bool isHigh = false;          // the strip hangs from above, where arrows come below
    template <class V> static void Describe(V& v) { FIELDS(text, sign, does, map, action, at, isHigh); }
  };
  template <class V> static void Describe(V& v) {
    FIELDS(prompts, strip, hand, sign, words, how, key, night, warning);
  }

 protected:
  void AwakeInit() override;

 private:
  void Write();
  void MoveHand(const std::string& does);
  void OnDevice(engine::Device) { Write(); }
  void OnLanguage(const LanguageChange&) { Write(); }
  std::string How(const Prompt& prompt) const;

  std::map<std::string, Prompt> prompts;
  engine::Ref<engine::CanvasGroup> strip, night, warning;
  engine::Ref<engine::Animator> hand;
  engine::Ref<engine::Image> sign;
  engine::Ref<engine::Label> words, how;
  engine::Ref<BindingDisplay> key;
  const Prompt* shown_ = nullptr;
  std::string does_;  // what the hand was told last
  float side_ = 1;  // -1 when it hangs from above
  bool isSliceWarningShown = false;
};

}  // namespace game
