#include "engine/core/Time.h"
#include "engine/slicing/DestructibleSprite.h"
#include "game/core/Exploring.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/menus/UILogicTutorial.h"
#include "game/screen/Exits.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicMovement.h"

using namespace engine;

namespace game {
namespace {

constexpr char kStage[] = "TheMainStory.EscapeTheJail", kDone[] = "Dungeon1_1_Tutorials_completed";
constexpr int kDoorBroken = 5;
constexpr Vec2 kBeforeTheDoor{-650, -330};
constexpr double kLesson = 13;     // seconds that the hint about the blade lasts; it comes again until the door is cut
constexpr double kSeeItFall = 1.4;  // seconds from the cut to the first word about it

// The cell in which everything begins. The first visit teaches to open the book and to use the blade; the way on is the
// door, once it lies on the floor.
class Dungeon1_1 : public State {
 public:
  void OfferFunctions() override {
    Offer("MenuTutorial", this, &Dungeon1_1::ShowMenuTutorial);
  }

  void Awake() override {
    OfferExits(this, {.forward = &Dungeon1_1::MoveForward});
    UIProxy::Call(&UILogicMovement::PlaceForward, kBeforeTheDoor);
    isTutorialShown = Story().Bool(kDone);
    if (isTutorialShown) return;
    isMenuTutorialShown = isMenuOpenOnce = isSliceTutorialShown = false;
  }

  void Start() override {
    if (auto door = Door()) door->onSplit.Subscribe(this, &Dungeon1_1::WatchItFall);
    int stage = Story().Int(kStage);
    if (stage > 0 && stage < kDoorBroken) TeachToCut();
    if (stage > 0) return;
    SetDoorDestructible(false);
    PlayerData::Instance().isOnBusy = true;
    UIProxy::Call(&Glowgrading::OpenEye, 4);
    After(3, [] { Dialogue::Start("EscapeTheJail/Dungeon1_1"); });
  }

  void Update() override {
    bool isMenuOn = PlayerData::Instance().isMenuOn;
    if (isFalling_ && !isMenuOn && (sinceCut_ += Time::delta) >= kSeeItFall) {
      isFalling_ = false;
      Dialogue::Start("Dungeon/Dungeon1_1_DoorBroken");
    }
    if (isTutorialShown) return;
    isMenuOpenOnce |= isMenuOn;
    if (isMenuOpenOnce && !isSliceTutorialShown && isMenuTutorialShown && !isMenuOn) {
      ShowSliceTutorial();
      SetDoorDestructible(true);
    }
    if (Story().Int(kStage) < kDoorBroken) {
      // From here on he does what the hints say, and looks round afterwards.
      if (isMenuTutorialShown) UIProxy::Call(&UILogicCamera::SetRaycaster2D, false);
      return UIProxy::Call(&UILogicMovement::HideAll);
    }
    UIProxy::Call(&UILogicMovement::ShowButtons, true, false, false, false);
    UIProxy::Call(&UILogicCamera::SetRaycaster2D, true);
    if (isControlTutorialShown || !IsExploring()) return;
    UIProxy::Call(&UILogicTutorial::ShowControlTutorial);
    isControlTutorialShown = true;
  }

  void OnDestroy() override { Story().Set(kDone, true); }

 private:
  static Ref<DestructibleSprite> Door() {
    Ref<Object> door = Part("door");
    return door ? door->Get<DestructibleSprite>() : nullptr;
  }
  static void SetDoorDestructible(bool isDestructible) {
    if (auto door = Door()) door->indestructible = !isDestructible;
  }

  void ShowMenuTutorial() {
    UIProxy::Call(&UILogicTutorial::ShowMenuTutorial);
    isMenuTutorialShown = true;
    PlayerData::Instance().isOnBusy = false;
  }

  void ShowSliceTutorial() {
    TeachToCut();
    isSliceTutorialShown = true;
    PlayerData::Instance().isOnBusy = false;
  }

  // There is no other way out, so the hint stays until the player has found it.
  void TeachToCut() {
    UIProxy::Call(&UILogicTutorial::ShowSliceTutorial);
    Plan().Wait(kLesson).Call([this] {
      if (Story().Int(kStage) < kDoorBroken && !isFalling_) UIProxy::Call(&UILogicTutorial::ShowSliceTutorial);
    }).Loops(-1);
  }

  // The first cut belongs to the player; the talk about it waits until the door lies on the floor.
  void WatchItFall() {
    UIProxy::Call(&UILogicTutorial::EndSliceTutorial);
    if (isFalling_ || Story().Int(kStage) >= kDoorBroken) return;
    isFalling_ = true;
    sinceCut_ = 0;
  }

  void MoveForward() {
    if (Story().Int(kStage) < kDoorBroken) return;
    UIProxy::Call(&UILogicCamera::ZoomLeft);
    FSM::Instance().Switch(FSMState::Dungeon1_2);
    Play("stepStone");
  }

  bool isTutorialShown = false, isMenuTutorialShown = false, isMenuOpenOnce = false, isSliceTutorialShown = false;
  bool isControlTutorialShown = false;
  bool isFalling_ = false;
  double sinceCut_ = 0;
};

const KnownState<Dungeon1_1> known(FSMState::Dungeon1_1);

}  // namespace
}  // namespace game
