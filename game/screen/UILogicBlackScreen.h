#pragma once
#include "engine/canvas/Image.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/UILogicBase.h"

namespace game {

// The black that hides a change of scene, the feather that writes while the next one loads, and captions on the black.
class UILogicBlackScreen : public UILogicBase {
 public:
  // Fades to black, or back, in a second.
  void SetBlackScreen(bool isActive);
  void SetBlackScreenImmediately();
  // Black for so long, with a second on both sides.
  void SetBlackScreenInSecond(float second);
  void SetLoadingFeather(bool isActive);
  // A caption by its key: "AFewMomentsLater".
  void SetText(std::string key, bool isImmediately);
  void SetTextOff(bool isImmediately);

  template <class V> static void Describe(V& v) {
    FIELDS(BlackImage, loadingFeather, text);
    OPERATIONS(SetBlackScreen, SetBlackScreenInSecond, SetLoadingFeather, SetText, SetTextOff);
  }

 protected:
  void AwakeInit() override;

 private:
  void ChangeLanguage(const LanguageChange&);
  void FadeBlack(float alpha);
  void KillFades();

  engine::Ref<engine::Image> BlackImage;
  engine::Ref<engine::Object> loadingFeather;
  engine::Ref<engine::Label> text;
  engine::Sequence blackScreenSeq;
};

}  // namespace game
