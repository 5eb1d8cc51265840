#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/core/AudioManager.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/menus/UILogicTutorial.h"
#include "game/minions/EnemiesController.h"
#include "game/places/Fading.h"
#include "game/screen/Exits.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicLocation.h"

using namespace engine;

namespace game {
namespace {

constexpr char kStage[] = "TheMainStory.EscapeTheJail";
constexpr int kWon = 10;

// The guardroom before the cells. On the first visit something looks at the player, and it isn't alone; whoever has cut
// them can go where he likes.
class Dungeon1_2 : public State {
 public:
  void LoadOthers() override {
    if (!IsWon()) LoadPrefabManager::Instance().LoadSpawner(MinionSpawnerType::NewEyeMonster);
  }

  void Awake() override {
    PlayerData::Instance().SetBattle(false);
    PlayerData::Instance().isPlayerPointerOn = false;
    if (IsWon()) OfferWays();
    else OfferExits(this);
    Hear(this, &Dungeon1_2::Done);
    Offer("ShowLSTutorial", this, &Dungeon1_2::BeginFight);
    Offer("ShowParryTutorial", this, &Dungeon1_2::OfferWays);
  }

  void Start() override {
    UIProxy::Call(&UILogicLocation::Show, "Location/Dungeon1_2", false);
    ShowParts("fog", !Story().Bool("Dungeon1_4_firstTime_completed"));
    if (IsWon()) return;
    ShowParts("Watcher", true);
    constexpr double kFirstLook = 1.4;  // a talk blurs what it is about
    After(kFirstLook, [] { Dialogue::Start("Dungeon/Dungeon1_2_firstTime_Start"); });
  }

  void OnDestroy() override { AudioManager::Instance().RemoveInsertedBGM(); }

 private:
  static bool IsWon() { return Story().Int(kStage) >= kWon; }

  void BeginFight() {
    AudioManager::Instance().InsertBGM("dungeonMinion");
    UIProxy::Call(&UILogicTutorial::ShowSliceMonsterTutorial);
    ShowParts("Watcher", false);
    EnemiesController::Instance().MinionSpawnerStart(MinionSpawnerType::NewEyeMonster);
  }

  void Done(const BattleManager::MinionBattleEnd&) {
    UIProxy::Call(&UILogicTutorial::EndSliceTutorial);
    PlayerData::Instance().SetBattle(false);
    Story().Set(kStage, kWon);
    AudioManager::Instance().RemoveInsertedBGM();
    After(1, [] { Dialogue::Start("Dungeon/Dungeon1_2_firstTime_End"); });
  }

  void OfferWays() {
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
};

const KnownState<Dungeon1_2> known(FSMState::Dungeon1_2);

}  // namespace
}  // namespace game
