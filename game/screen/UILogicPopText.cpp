/*
 * Pops a text up in the scene, lets it stand for the given time and fades it out. `SetText` starts
 * it clear and at half size, and one sequence grows it, waits and calls `HideText`. A dialogue
 * line or a card held up calls `HideText` sooner.
 */
#include "game/screen/UILogicPopText.h"

#include "engine/tweens/LookTweens.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/Store.h"

using namespace engine;

namespace game {

static const Known<UILogicPopText> known("UILogicPopText");

void UILogicPopText::AwakeInit() {
  Dialogue::Line().Subscribe(this, &UILogicPopText::OnLine);
  Store::Instance().heldUp.Subscribe(this, &UILogicPopText::OnCard);
}

void UILogicPopText::SetText(std::string key, float time, Vec3 pos) {
  auto& settings = LanguageTextConfig::Current();
  popupText->key = key;
  popupText->style.font = settings.font;
  popupText->style.size = settings.BossPopupSize;
  // The least size is 70 percent of the usual one: 40 gives 28.
  popupText->style.smallest = settings.BossPopupSize * 0.7f;
  Ref<Transform> place = &popupText->object->transform;
  place->SetLocalPosition(pos);
  place->SetLocalScale({0.5f, 0.5f, 1});
  popupText->color.a = 0;
  popupText->object->SetActive(true);
  showTextSeq.Kill();
  KillTweensOf(popupText.Get());  // the words before may still be going
  showTextSeq = Sequence();
  showTextSeq.Append(Fade(popupText, 1, 0.2))
      .Join(Scale(place, {1, 1, 1}, 0.35).Ease(OutBack))
      .Wait(time)
      .Call([this] { HideText(); })
      .Link(object);
}

void UILogicPopText::HideText() {
  // Stops the sequence first, or its own call would hide the words a second time.
  showTextSeq.Kill();
  Fade(popupText, 0, 0.25).Real().OnEnd([text = popupText] { text->object->SetActive(false); });
}

}  // namespace game
