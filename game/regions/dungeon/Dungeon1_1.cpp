#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/UILogicSkillUI.h"
#include "game/core/AudioConfig.h"
#include "game/core/AudioManager.h"
#include "game/core/PlayerData.h"
#include "game/flow/FSM.h"
#include "game/places/ScenePanel.h"
#include "game/screen/Exits.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicLocation.h"
#include "game/screen/UILogicMovement.h"
#include "game/screen/UILogicTutorial.h"

using namespace engine;

namespace game {
namespace {

constexpr char kStage[] = "TheMainStory.EscapeTheJail", kDone[] = "Dungeon1_1_Tutorials_completed";
constexpr int kDoorBroken = 5;
constexpr Vec2 kBeforeTheDoor{-650, -330};
constexpr double kPatience = 25;  // seconds until the player is told again how to leave

// The cell in which everything begins. The first visit teaches to open the book and to use the blade; the way on is the
// door, once it lies on the floor.
class Dungeon1_1 : public State {
 public:
  void Awake() override {
    UIProxy::Call(&UILogicSkillUI::SetbookButtonAndKatanaIcon, true);
    for (auto [name, part] : {std::pair{"SetWindowPanel", "window"}, {"SetNotePanel", "note"}})
      Offer(name, [part = std::string(part)](bool isActive) { ShowPart(part, isActive); });
    Offer("SetKatanaPanel", [](bool isActive) {
      ShowPart("katana", isActive);
      ShowPart("katanaAtTheWall", false);  // what he looks at so closely he takes along
    });
    OfferExits(this, {.forward = &Dungeon1_1::MoveForward});
    UIProxy::Call(&UILogicMovement::PlaceForward, kBeforeTheDoor);
    isTutorialShown = Story().Bool(kDone);
    if (isTutorialShown) return;
    isMenuTutorialShown = isMenuOpenOnce = isSliceTutorialShown = false;
    Offer("MenuTutorial", this, &Dungeon1_1::ShowMenuTutorial);
  }

  void Start() override {
    UIProxy::Call(&UILogicLocation::SetColor, UILogicLocation::ColorType::lightBrown);
    UIProxy::Call(&UILogicLocation::Show, "Location/Dungeon1_1", false);
    PlayerData::Instance().SetBattle(false);
    ShowPart("katanaAtTheWall", Story().Int(kStage) == 0);
    ShowPart("door", Story().Int(kStage) < kDoorBroken);
    if (Story().Int(kStage) > 0) return;
    SetDoorDestructible(false);
    PlayerData::Instance().isOnBusy = true;
    UIProxy::Call(&Glowgrading::OpenEye, 4);
    UIProxy::Call(&UILogicSkillUI::SetRightUI, false);
    Sequence().Wait(3).Call([] { Dialogue::Start("EscapeTheJail/Dungeon1_1"); }).Id("Dungeon1_1");
  }

  void Update() override {
    if (isTutorialShown) return;
    bool isMenuOn = PlayerData::Instance().isMenuOn;
    isMenuOpenOnce |= isMenuOn;
    if (isMenuOpenOnce && !isSliceTutorialShown && isMenuTutorialShown && !isMenuOn) {
      ShowSliceTutorial();
      SetDoorDestructible(true);
    }
    if (Story().Int(kStage) < kDoorBroken) return UIProxy::Call(&UILogicMovement::HideAll);
    UIProxy::Call(&UILogicTutorial::EndSliceTutorial);
    UIProxy::Call(&UILogicMovement::ShowButtons, true, false, false, false);
    SetTaps(true);
  }

  void OnDestroy() override {
    KillTweens("Dungeon1_1");
    Story().Set(kDone, true);
    PlayerData::Instance().isDisableSelector = false;
  }

 private:
  static StoryStore& Story() { return Use<StoryStore>(); }

  static void SetDoorDestructible(bool isDestructible) {
    Ref<Object> door = ScenePanel::Part("door");
    if (auto sprite = door ? door->Get<DestructibleSprite>() : nullptr) sprite->indestructible = !isDestructible;
  }

  static void SetTaps(bool isOn) {
    PlayerData::Instance().isDisableSelector = !isOn;
    UIProxy::Call(&UILogicCamera::SetRaycaster2D, isOn);
  }

  void ShowMenuTutorial() {
    UIProxy::Call(&UILogicTutorial::ShowMenuTutorial);
    isMenuTutorialShown = true;
    PlayerData::Instance().isOnBusy = false;
  }

  void ShowSliceTutorial() {
    UIProxy::Call(&UILogicTutorial::ShowSliceTutorial);
    isSliceTutorialShown = true;
    Sequence().Wait(kPatience).Call([] { RemindOfTheDoor(); }).Loops(-1).Id("Dungeon1_1");
    PlayerData::Instance().isOnBusy = false;
    SetTaps(false);
  }

  // The hint goes after a while, but there is no other way out.
  static void RemindOfTheDoor() {
    if (Story().Int(kStage) < kDoorBroken && !PlayerData::Instance().isMenuOn) UIProxy::Call(&UILogicTutorial::ShowSliceTutorial);
  }

  void MoveForward() {
    if (Story().Int(kStage) < kDoorBroken) return;
    UIProxy::Call(&UILogicCamera::ZoomLeft);
    FSM::Instance().Switch(FSMState::Dungeon1_2);
    Play(&AudioConfig::stepStone);
  }

  bool isTutorialShown = false, isMenuTutorialShown = false, isMenuOpenOnce = false, isSliceTutorialShown = false;
};

const KnownState<Dungeon1_1> known(FSMState::Dungeon1_1);

}  // namespace
}  // namespace game
