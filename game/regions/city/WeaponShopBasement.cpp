#include "engine/dialogue/Dialogue.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/Play.h"
#include "game/core/Store.h"
#include "game/core/UILogicBase.h"
#include "game/core/UIProxy.h"
#include "game/screen/ScreenBlood.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

constexpr double kBetweenPunches = 0.2, kBetweenBlows = 0.4;

// The cellar on the night when Vasco asks questions, and the half of a photograph that lies there before and after.
class UILogicWeaponShopBasement : public UILogicBase {
 public:
  Ref<Object> ropes, oni, bloody;
  Ref<Image> dark;

  void SetWitchTied(bool isTied) { ropes->SetActive(isTied); }
  void ShowOniLay() { ShowOni(false); }
  void ShowOniLayWithBloodyFace() { ShowOni(true); }
  void PunchOniOnTheGround() {
    Sequence punches;
    for (int i = 0; i < 4; ++i)
      punches.CallAt(i * kBetweenPunches, [this, i] {
        Punch(&oni->transform, {0.06f, i % 2 ? -0.01f : -0.03f, 0}, 0.3);
        Play("punch");
      });
    punches.Link(object);
  }
  // Three blows that were meant for somebody else.
  void SetPlayerBloodActiveContinuously() {
    Sequence blows;
    for (int i = 0; i < 3; ++i)
      blows.CallAt(i * kBetweenBlows, [this, i] {
        UIProxy::Call(&UILogicCamera::BePunch);
        Play("hitFlesh");
        SetPlayerBlood(true, i);
      });
    blows.Link(object);
  }
  void SetPlayerBlood(bool isActive, float strength) {
    if (auto blood = First<ScreenBlood>()) blood->Set(isActive ? 0.35f + 0.25f * strength : 0);
  }
  void SetSceneBlackScreen(bool isActive) {
    dark->object->SetActive(isActive);
    dark->color.a = 0;
    if (isActive) Fade(dark, 1, 3);
  }

  // Whoever is just leaving finds the photograph there again: its talk goes on with the story, and would be lost.
  void SetVariableOniTheOnlyTo10() {
    if (Dialogue::IsPaused(Dialogue::kSceneChange)) return;
    Use<StoryStore>().Set("SideQuests.OniTheOnly", 10);
    Store::Instance().AddItem("OldPhotoLeft", false, 1, true);
    Dialogue::Start("SideQuests/OniTheOnly/Basement/GetTheLeftPhoto");
  }

  template <class V> static void Describe(V& v) {
    FIELDS(ropes, oni, bloody, dark);
    OPERATIONS(SetWitchTied, ShowOniLay, ShowOniLayWithBloodyFace, PunchOniOnTheGround, SetPlayerBlood);
    OPERATIONS(SetPlayerBloodActiveContinuously, SetSceneBlackScreen, SetVariableOniTheOnlyTo10);
  }

 private:
  void ShowOni(bool isBloody) {
    oni->SetActive(!isBloody);
    bloody->SetActive(isBloody);
  }
};

const Known<UILogicWeaponShopBasement> known("UILogicWeaponShopBasement");

}  // namespace
}  // namespace game
