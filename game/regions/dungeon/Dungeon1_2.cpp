#include "engine/core/Time.h"
#include "engine/input/Input.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/combat/PlayerController.h"
#include "game/combat/hud/UILogicCanvasController.h"
#include "game/core/AudioManager.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/minions/Carrion.h"
#include "game/minions/EnemiesController.h"
#include "game/minions/MinionsManager.h"
#include "game/places/Fading.h"
#include "game/regions/dungeon/UILogicDungeon1_2.h"
#include "game/screen/Exits.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicLocation.h"

using namespace engine;

namespace game {
namespace {

constexpr char kStage[] = "TheMainStory.EscapeTheJail", kHasFought[] = "Dungeon1_2_HasFought";
constexpr int kWon = 10;

// How far the lesson has come.
enum class Phase {
  none,
  LSTutorial,                   // he shall call lightning
  LSTutorialReadyToClick,       // ... and strike half of the carcass with it
  LSTutorialStopClick,          // the other half is for the blade
  ShowBlockTutorial,
  ShowSliceMinionTutorial,      // the first one that is alive
  DoneSliceMinionTutorial,      // the blade that aims by itself, and the second one
  ShowDamageTutorial,           // what lightning is worth
  ShowKillerVisionTutorialOn,   // the third one comes, and he shall open his eyes
  ShowKillerVisionTutorialOff,  // they are open
  Fighting,                     // all he has learned, against three that mean it
  ShowParryTutorial,
  DoneTutorial,
};

// The guardroom before the cells. On the first visit it teaches how to fight, one thing at a time: what the player does
// leads on, and whatever he does first, the next thing comes. Whoever has won can go where he likes.
class Dungeon1_2 : public State {
 public:
  void LoadOthers() override {
    if (!IsWon()) LoadPrefabManager::Instance().LoadSpawner(MinionSpawnerType::NewEyeMonster);
  }

  void OfferFunctions() override {
    Offer("ShowLSTutorial", this, &Dungeon1_2::ShowLSTutorial);
    Offer("ShowParryTutorial", this, &Dungeon1_2::ShowParryTutorial);
    Offer("StartFighting", this, &Dungeon1_2::StartFighting);  // for those who have been here before
  }

  void Awake() override {
    phase_ = Phase::none;
    LSTutorialTimer = 0;
    PlayerData::Instance().SetBattle(!IsWon());
    PlayerData::Instance().isPlayerPointerOn = false;
    if (IsWon()) DoneTutorial();
    else OfferExits(this);
    Hear(this, &Dungeon1_2::Done);
    Hear(this, &Dungeon1_2::CarrionMSG);
    Hear(this, &Dungeon1_2::DeadSignal);
    Hear(this, &Dungeon1_2::LSButtonTrigger);
    PlayerData::Instance().OnAttackModeManul.Subscribe(this, &Dungeon1_2::OnAttackMode);
  }

  void Start() override {
    UIProxy::Call(&UILogicLocation::Show, "Location/Dungeon1_2", false);
    ShowParts("fog", !Story().Bool("Dungeon1_4_firstTime_completed"));
    if (IsWon()) return;
    ShowParts("Carrion", true);
    constexpr double kFirstLook = 1.4;  // in which one sees the room: the talk blurs it
    After(kFirstLook, [] { Dialogue::Start("Dungeon/Dungeon1_2_firstTime_Start"); });
  }

  void Update() override {
    PlayerData& player = PlayerData::Instance();
    if (phase_ == Phase::LSTutorial && player.isCasting) ShowLSClickTutorial();
    if (phase_ == Phase::LSTutorialReadyToClick) RemindOfLightning();
    if (phase_ == Phase::ShowBlockTutorial && player.isBlock) ShowSliceMonsterTutorial();
    if (phase_ == Phase::ShowSliceMinionTutorial && player.hasHitATrigger && !hasCut_) ShowStreakTutorial();
    if (phase_ < Phase::ShowKillerVisionTutorialOn) player.currentKillVisionPoint = 0;
    if (phase_ == Phase::ShowKillerVisionTutorialOn) WaitForKillerVision();
  }

  void OnDestroy() override {
    PlayerData::Instance().OnAttackModeManul.Unsubscribe(this);
    UIProxy::Call(&UILogicCanvasController::ResetBattleButtonsCanvas);
    AudioManager::Instance().RemoveInsertedBGM();
  }

 private:
  static bool IsWon() { return Story().Int(kStage) >= kWon; }

  static void Show(const char* prompt) { UIProxy::Call(&UILogicDungeon1_2::Show, prompt); }
  static void Hide() { UIProxy::Call(&UILogicDungeon1_2::Hide); }

  // It is dark but for the one button that counts.
  static void Lift(void (UILogicCanvasController::*button)(int)) {
    UIProxy::Call(&UILogicCanvasController::ResetBattleButtonsCanvas);
    UIProxy::Call(button, UIProxy::Get(&UILogicCanvasController::lifted));
    UIProxy::Call(&UILogicDungeon1_2::SetTutorialBlackScreen, true);
  }
  static void EndDark() {
    UIProxy::Call(&UILogicCanvasController::ResetBattleButtonsCanvas);
    UIProxy::Call(&UILogicDungeon1_2::SetTutorialBlackScreen, false);
  }

  // ---------------------------------------------------------------- the carcass

  // Teaches lightning, unless the carcass is gone already.
  void ShowLSTutorial() {
    if (phase_ > Phase::LSTutorialStopClick) return;
    phase_ = Phase::LSTutorial;
    LSTutorialTimer = 0;
    PlayerData& player = PlayerData::Instance();
    player.currentLSTimer = player.lightningStrikeCD;  // ready at once, even if he has just used it
    Lift(&UILogicCanvasController::SetLsButtonCanvas);
    Show("Tutorial_LS");
  }

  void ShowLSClickTutorial() {
    phase_ = Phase::LSTutorialReadyToClick;
    EndDark();
    Show("Tutorial_LS_Click");
  }

  void RemindOfLightning() {
    constexpr double kPatience = 6;
    LSTutorialTimer += Time::delta;
    if (LSTutorialTimer > kPatience && !PlayerData::Instance().isCasting) ShowLSTutorial();
  }

  void CarrionMSG(const Carrion::CarrionMSG& message) {
    if (phase_ > Phase::LSTutorialStopClick) return;
    if (message.type == Carrion::MSGType::all) {
      constexpr double kSeesItFall = 1;
      Hide();
      After(kSeesItFall, [this] { ShowBlockTutorial(); });
      return;
    }
    phase_ = Phase::LSTutorialStopClick;
    EndDark();
    Show("Tutorial_Carcass");
  }

  // ---------------------------------------------------------------- the three that are alive

  // Teaches to block, unless the fight has begun meanwhile: players who have been here before may ask for that.
  void ShowBlockTutorial() {
    if (phase_ >= Phase::Fighting) return;
    phase_ = Phase::ShowBlockTutorial;
    Lift(&UILogicCanvasController::SetBlockButtonCanvas);
    Show("Tutorial_Block");
  }

  void ShowSliceMonsterTutorial() {
    phase_ = Phase::ShowSliceMinionTutorial;
    PlayerData& player = PlayerData::Instance();
    player.isLSActive = player.hasHitATrigger = hasCut_ = false;
    EndDark();
    Show("Tutorial_SliceMonster");
    After(1, [] { ShowParts("monterTutorial1", true); });
  }

  // After the first hit: tells that cuts in a row are worth more.
  void ShowStreakTutorial() {
    hasCut_ = true;
    Show("Tutorial_Streak");
  }

  void DeadSignal(const MinionDeadMsg::DeadSignal&) {
    if (phase_ <= Phase::ShowSliceMinionTutorial) {
      phase_ = Phase::DoneSliceMinionTutorial;
      Hide();
      After(2, [this] { ShowAttackingModeTutorial(); });
    } else if (phase_ == Phase::DoneSliceMinionTutorial) {
      ShowDamageTutorial();
    } else if (phase_ <= Phase::ShowKillerVisionTutorialOff) {
      ShowKillerVisionDescTutorial();
    }
  }

  // Teaches the switch between the two ways to cut. Players with keys aren't taught: each press is a cut already. For
  // all others the prompt stays until the second eye has fallen.
  void ShowAttackingModeTutorial() {
    PlayerData::Instance().isLSActive = true;
    double dark = Input::IsByKeys() ? 0 : 5;
    if (dark > 0) {
      Lift(&UILogicCanvasController::SetAttackingModeCanvas);
      Show("Tutorial_AttackingMode");
      MoveHandOn();
      After(dark, EndDark);
    }
    After(dark + 1.5, [] {
      ShowParts("monterTutorial2", true);
      MoveHandOn();
    });
  }

  // The hand points to the switch while the player cuts by hand. Once he has switched it points to the second eye, and
  // is hidden as long as that hasn't come.
  static void MoveHandOn() {
    bool isHere = Part("monterTutorial2")->IsActive();
    const char* next = isHere ? "Tutorial_AttackingMode_On" : "Tutorial_AttackingMode_Found";
    if (PlayerData::Instance().isAttackModeManual) next = "Tutorial_AttackingMode";
    UIProxy::Call(&UILogicDungeon1_2::GoOnWith, next);
  }

  // The player has used the switch: the dark around it goes.
  void OnAttackMode(bool) {
    if (phase_ != Phase::DoneSliceMinionTutorial) return;
    EndDark();
    MoveHandOn();
  }

  void ShowDamageTutorial() {
    phase_ = Phase::ShowDamageTutorial;
    Show("Tutorial_LSDamage");
    showKillerVisionTutorialSeq_ = Plan();
    showKillerVisionTutorialSeq_.Wait(7).Call(Hide).Wait(2).Call([this] { ShowKillerVisionTutorial(); });
  }

  void ShowKillerVisionTutorial() {
    phase_ = Phase::ShowKillerVisionTutorialOn;
    Lift(&UILogicCanvasController::SetKillerVisionButtonCanvas);
    Show("Tutorial_KillerVision");
    auto come = [this] {
      ShowParts("monterTutorial3", true);
      if (phase_ == Phase::ShowKillerVisionTutorialOn) UIProxy::Call(&UILogicDungeon1_2::ThinOutBlackScreen);
    };
    Plan().Wait(1).Call(come).Real();
  }

  void WaitForKillerVision() {
    PlayerData& player = PlayerData::Instance();
    player.currentKillVisionPoint = player.maxKillerVisionPoint;
    player.isLSActive = false;
    if (player.isKillerVisionOn) EndKillerVisionTutorial();
  }

  void EndKillerVisionTutorial() {
    phase_ = Phase::ShowKillerVisionTutorialOff;
    PlayerData::Instance().isLSActive = true;
    EndDark();
    Hide();
  }

  // The third one is dead, perhaps before the player has opened killer vision: then he needn't any more.
  void ShowKillerVisionDescTutorial() {
    EndKillerVisionTutorial();
    Show("Tutorial_KillerVisionDesc");
    Plan().Wait(6).Call(Hide).Wait(1).Call([this] { StartFighting(); });
  }

  // The player asks for lightning while the lesson is about the blade or killer vision.
  void LSButtonTrigger(const PlayerController::LightningButtonTrigger&) {
    if (!PlayerData::Instance().isLSActive) UIProxy::Call(&UILogicDungeon1_2::ShowSliceWarning);
  }

  // ---------------------------------------------------------------- the fight

  void StartFighting() {
    phase_ = Phase::Fighting;
    showKillerVisionTutorialSeq_.Kill();
    PlayerData::Instance().isLSActive = true;
    EndDark();
    Hide();
    Story().Set(kHasFought, true);
    AudioManager::Instance().InsertBGM("dungeonMinion");
    EnemiesController::Instance().MinionSpawnerStart(MinionSpawnerType::NewEyeMonster);
  }

  void Done(const BattleManager::MinionBattleEnd&) {
    PlayerData::Instance().SetBattle(false);
    Story().Set(kStage, kWon);
    AudioManager::Instance().RemoveInsertedBGM();
    After(1, [] { Dialogue::Start("Dungeon/Dungeon1_2_firstTime_End"); });
  }

  void ShowParryTutorial() {
    phase_ = Phase::ShowParryTutorial;
    Show("Tutorial_Parry");
    After(5, [this] { DoneTutorial(); });
    After(7, [this] {
      phase_ = Phase::DoneTutorial;
      Hide();
    });
  }

  // ---------------------------------------------------------------- the ways out

  void DoneTutorial() {
    OfferExits(this, {.forward = &Dungeon1_2::MoveForward, .backward = &Dungeon1_2::MoveBackward});
  }

  void MoveForward() {
    UIProxy::Call(&UILogicCamera::ZoomIn);
    Go(Story().Bool("DungeonExploreDone") ? FSMState::Dungeon1_3 : FSMState::DungeonExplore1);
  }
  void MoveBackward() { Go(FSMState::Dungeon1_1); }

  static void Go(FSMState to) {
    Play("stepStone");
    FSM::Instance().Switch(to);
  }

  Phase phase_ = Phase::none;
  double LSTutorialTimer = 0;  // seconds that he has had for the carcass
  bool hasCut_ = false;   // the first one that is alive
  Sequence showKillerVisionTutorialSeq_;
};

const KnownState<Dungeon1_2> known(FSMState::Dungeon1_2);

}  // namespace
}  // namespace game
