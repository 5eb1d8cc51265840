#include "game/menus/UILogicItemInfo.h"

#include "engine/canvas/Layout.h"
#include "engine/core/Signals.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/text/Texts.h"
#include "engine/tweens/LookTweens.h"
#include "game/combat/UILogicSkillUI.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {

static const Known<UILogicItemInfo> known("UILogicItemInfo");

void UILogicItemInfo::AwakeInit() {
  Subscribe<LanguageChange>(this, &UILogicItemInfo::UpdateText);
  Store::Instance().heldUp.Subscribe(this, &UILogicItemInfo::ShowItemInfoPanel);
  KeyboardScreens::Add(this, &UILogicItemInfo::IsUp, &UILogicItemInfo::OnKey);
}

bool UILogicItemInfo::OnKey(Key key) {
  if (key == Key::Enter || key == Key::Exit) HideItemInfoPanel();
  return true;
}

void UILogicItemInfo::ShowItemInfoPanel(int numItem) {
  if (numItem < 0) return;
  currentNum = numItem;
  UIProxy::Call(&UILogicSkillUI::SetRightUI, Hides::card, false);
  PlayerData::Instance().isOnBusy.Set(Busy::card, true);
  UpdateText({});
  object->Get<Canvas>()->AwaitPictures();
  constexpr float kAside = 500;  // beside those who speak
  card->Get<Layout>()->position.x = Dialogue::IsActive() ? kAside : 0;
  Dialogue::Pause(Dialogue::kPanel, true);  // the talk waits until the card is put away
  Darken(true);
  card->SetActive(true);
  card->transform.SetLocalScale({0.6f, 0.6f, 1});
  Scale(&card->transform, {1, 1, 1}, 0.35).Ease(OutBack);
}

void UILogicItemInfo::HideItemInfoPanel() {
  Play("clickItem");
  card->SetActive(false);
  Darken(false);
  Dialogue::Pause(Dialogue::kPanel, false);
  PlayerData::Instance().isOnBusy.Set(Busy::card, false);
  UIProxy::Call(&UILogicSkillUI::SetRightUI, Hides::card, true);
}

void UILogicItemInfo::Darken(bool isDark) {
  constexpr float kShade = 0.72f;
  constexpr double kFade = 0.25;
  KillTweensOf(shade);
  if (isDark) {
    shade->object->SetActive(true);
    Fade(shade, kShade, kFade);
  } else {
    Fade(shade, 0, kFade).OnEnd([shade = shade] { shade->object->SetActive(false); });
  }
}

void UILogicItemInfo::Leave() {
  if (IsUp()) HideItemInfoPanel();
}

void UILogicItemInfo::UpdateText(const LanguageChange&) {
  const MyItemData& item = Store::Instance().Items()[size_t(std::clamp(currentNum, 0, Store::kItems - 1))];
  LanguageTextConfig::Dress(*nameText, &TextSettings::journalTitleTextSize);
  LanguageTextConfig::Dress(*descText, &TextSettings::logicItemDescTextSize);
  nameText->text = item.itemName.empty() ? "" : Localize(item.itemName);
  descText->text = Store::Instance().GetItemDesc(currentNum);
  picture->object->SetActive(!item.itemName.empty());
  if (!item.itemName.empty()) picture->picture = Picture::Find("menus/items#" + item.itemName);
}

}  // namespace game
