#include <map>

#include "engine/objects/References.h"
#include "engine/tweens/LookTweens.h"
#include "game/combat/UILogicAura.h"
#include "game/core/State.h"
#include "game/core/Store.h"
#include "game/core/UILogicBase.h"
#include "game/core/UIProxy.h"

using namespace engine;

namespace game {
namespace {

// What the keeper holds up, what has left the shelf, and how many coins the player still has.
class UILogicGeneralStore : public UILogicBase {
 public:
  struct Good {
    Ref<Object> display;  // on the counter
    Ref<Image> picture;   // held up
    template <class V> static void Describe(V& v) { FIELDS(display, picture); }
  };
  std::map<std::string, Good> goods;
  Ref<Label> coins;

  void SetImage(std::string name, bool isActive) {
    constexpr double kFade = 0.8;
    auto shown = goods.find(name);
    if (shown == goods.end()) return Warning("has no " + name);
    Ref<Image> picture = shown->second.picture;
    for (auto& [other, good] : goods) KillTweensOf(good.picture);
    if (!isActive) return void(Fade(picture, 0, kFade).OnEnd([picture] { picture->object->SetActive(false); }));
    for (auto& [other, good] : goods) good.picture->object->SetActive(other == name);
    picture->color.a = 0;
    picture->object->transform.SetLocalScale({1, 1, 1});
    Fade(picture, 1, kFade);
  }
  void Shrink(std::string name) {
    if (goods.contains(name)) Scale(&goods[name].picture->object->transform, 0.57f, 0.2).Ease(OutBack);
  }
  void TurnOffGameObject(std::string name) {
    if (goods.contains(name)) goods[name].display->SetActive(false);
  }
  void UpdateCoin() { coins->text = std::to_string(int(Use<StoryStore>().ItemField("Coin", "Number").Number())); }

  template <class V> static void Describe(V& v) { FIELDS(goods, coins); }

 protected:
  void AwakeInit() override {
    Store::Instance().changed.Subscribe(this, &UILogicGeneralStore::UpdateCoin);
    UpdateCoin();
  }
};

class GeneralStore : public State {
 public:
  void Awake() override {
    Offer("SetImage",
          [](std::string good, bool isActive) { UIProxy::Call(&UILogicGeneralStore::SetImage, good, isActive); });
    Offer("Shrink", [](std::string good) { UIProxy::Call(&UILogicGeneralStore::Shrink, good); });
    Offer("TurnOffGameObject", [](std::string good) { UIProxy::Call(&UILogicGeneralStore::TurnOffGameObject, good); });
    Offer("UpdateCoin", [] { UIProxy::Call(&UILogicGeneralStore::UpdateCoin); });
    Offer("UnlearnLB", [] { UIProxy::Call(&UILogicAura::UnlearnAura, UILogicAura::AuraType::LightningBlade); });
  }
};

const KnownState<GeneralStore> known(FSMState::GeneralStore);
const Known<UILogicGeneralStore> knownPanel("UILogicGeneralStore");

}  // namespace
}  // namespace game
