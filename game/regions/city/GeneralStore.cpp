/*
 * Shows and hides the pictures of the goods, takes things off the counter and hands the coin count
 * from the story store to the status display. The goods are found by their key in one map, and a
 * key that isn't there changes nothing. The coin display is switched on when this awakes and off
 * when it is released.
 */
#include <map>

#include "engine/dialogue/StoryStore.h"
#include "engine/objects/References.h"
#include "engine/tweens/LookTweens.h"
#include "game/combat/hud/UILogicPlayerStatus.h"
#include "game/core/UILogicBase.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {
namespace {

// What the keeper holds up, and what has left the shelf. The display shows the coins meanwhile.
class UILogicGeneralStore : public UILogicBase {
 public:
  struct Good {
    Ref<Object> display;  // on the counter
    Ref<Image> picture;   // held up
    template <class V> static void Describe(V& v) { FIELDS(display, picture); }
  };
  std::map<std::string, Good> goods;

  void SetImage(std::string name, bool isActive) {
    constexpr double kFade = 0.8;
    auto shown = goods.find(name);
    if (shown == goods.end()) return Warning("has no " + name);
    Ref<Image> picture = shown->second.picture;
    // Every picture's fade is stopped, since one still running on the picture wanted now would
    // pull its alpha against the new fade.
    for (auto& [other, good] : goods) KillTweensOf(good.picture);
    if (!isActive) return void(Fade(picture, 0, kFade).OnEnd([picture] { picture->object->SetActive(false); }));
    for (auto& [other, good] : goods) good.picture->object->SetActive(other == name);
    picture->color.a = 0;
    // Shrink leaves a picture at 0.57 of its size, so a new showing has to restore it.
    picture->object->transform.SetLocalScale({1, 1, 1});
    Fade(picture, 1, kFade);
  }
  void Shrink(std::string name) {
    // The test comes first because operator[] would add an empty good under an unknown name.
    if (goods.contains(name)) Scale(&goods[name].picture->object->transform, 0.57f, 0.2).Ease(OutBack);
  }
  void TurnOffGameObject(std::string name) {
    if (goods.contains(name)) goods[name].display->SetActive(false);
  }
  void UpdateCoin() {
    int coins = int(Use<StoryStore>().ItemField("Coin", "Number").Number());
    UIProxy::Call(&UILogicPlayerStatus::SetCoin, coins);
  }

  template <class V> static void Describe(V& v) {
    FIELDS(goods);
    OPERATIONS(SetImage, Shrink, TurnOffGameObject, UpdateCoin);
  }

 protected:
  void AwakeInit() override { UIProxy::Call(&UILogicPlayerStatus::SetCoinActive, true); }
  void Release() override { UIProxy::Call(&UILogicPlayerStatus::SetCoinActive, false); }
};

const Known<UILogicGeneralStore> known("UILogicGeneralStore");

}  // namespace
}  // namespace game
