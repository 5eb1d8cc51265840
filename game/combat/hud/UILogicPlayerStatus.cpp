/*
 * Keeps the coin digits and the blade's icon in step with the player's state. Coins are counted
 * again on two signals of the Store, while the sheath is polled in OnFrame. So ToggleSheath only
 * flips the shared flag in PlayerData and leaves the new picture to the next frame, and a scene
 * that flips the flag itself gets the same redraw.
 */
#include "game/combat/hud/UILogicPlayerStatus.h"

#include "engine/dialogue/StoryStore.h"
#include "engine/tweens/LookTweens.h"
#include "engine/tweens/TransformTweens.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/Store.h"

using namespace engine;

namespace game {

static const Known<UILogicPlayerStatus> known("UILogicPlayerStatus");

constexpr double kFlapFalls = 0.3, kWordsFade = 0.2, kWordsStay = 3;

void UILogicPlayerStatus::AwakeInit() {
  Store::Instance().changed.Subscribe(this, &UILogicPlayerStatus::CountCoins);
  Store::Instance().loaded.Subscribe(this, &UILogicPlayerStatus::CountCoins);
  PlayerData::Instance().OnSheathedStroke.Subscribe(this, &UILogicPlayerStatus::ShowWhereItIs);
  CountCoins();
  ShowKatana(PlayerData::Instance().isSheath);
}

void UILogicPlayerStatus::SetCoinActive(bool isActive) { coinCanvas->SetActive(isActive); }

void UILogicPlayerStatus::CountCoins() { SetCoin(int(Use<StoryStore>().ItemField("Coin", "Number").Number())); }

void UILogicPlayerStatus::SetCoin(int coin) {
  // Hundreds, tens and ones: 205 gives 2, 0, 5. From 1000 on the first label holds more than one
  // figure: 1234 gives 12, 3, 4.
  const int counts[] = {coin / 100, coin % 100 / 10, coin % 10};
  for (size_t i = 0; i < digits.size(); ++i) {
    std::string count = std::to_string(counts[i]);
    if (digits[i]->text == count) continue;
    digits[i]->text = count;
    Transform* flap = &digits[i]->object->Parent()->transform;
    // An older flap may still be running, and two tweens would write the same scale. The new one
    // starts at no height and unfolds.
    KillTweensOf(flap);
    flap->SetLocalScale({1, 0, 1});
    Scale(flap, 1, kFlapFalls).Ease(OutBack);
  }
}

void UILogicPlayerStatus::OnFrame() {
  // The hush lasts only while the blade is sheathed; asked for with the blade drawn, it is gone at
  // the next frame.
  isHushed_ &= PlayerData::Instance().isSheath;
  if (isSheath_ != PlayerData::Instance().isSheath) ShowKatana(!isSheath_);
}

void UILogicPlayerStatus::ShowKatana(bool isSheath) {
  isSheath_ = isSheath;
  katana->picture = pictures.at(isSheath ? 1 : 0);
  KillTweensOf(sheathed);
  Fade(sheathed, 0, kWordsFade);
}

// In a fight the blade is out anyway. Whoever hit the key there would find it put away afterwards.
void UILogicPlayerStatus::ToggleSheath() {
  if (PlayerData::Instance().IsBattle()) return;
  bool& isSheath = PlayerData::Instance().isSheath;
  isSheath = !isSheath;
  Play(isSheath ? "katanaSheathed" : "katanaUnsheathed");
  Punch(Shakeable::Angles(&katana->object->transform), {0, 0, isSheath ? -18.f : 18.f}, 0.25);
}

void UILogicPlayerStatus::ShowWhereItIs() {
  if (isHushed_ || !katana->object->IsShown() || jump_.IsRunning()) return;
  Play("Unavailable");
  jump_ = Punch(Shakeable::Size(&katana->object->transform), {0.9f, 0.9f, 0}, 0.7, 4);
  // The jump is over after 0.7 seconds but the words stay for 3, so a second stroke can find the
  // old fade-out still waiting. Left alive, it would hide the new words too early.
  KillTweensOf(sheathed);
  Fade(sheathed, 1, kWordsFade);
  Fade(sheathed, 0, kWordsFade).Delay(kWordsStay);
}

}  // namespace game
