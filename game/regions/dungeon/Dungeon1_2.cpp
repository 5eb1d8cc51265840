#include "engine/core/Signals.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/BattleManager.h"
#include "game/core/AudioConfig.h"
#include "game/core/AudioManager.h"
#include "game/core/PlayerData.h"
#include "game/flow/FSM.h"
#include "game/flow/LoadPrefabManager.h"
#include "game/minions/EnemiesController.h"
#include "game/places/ScenePanel.h"
#include "game/screen/Exits.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicLocation.h"
#include "game/screen/UILogicTutorial.h"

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
    Subscribe<BattleManager::MinionBattleEnd>(this, &Dungeon1_2::Done);
    Offer("ShowLSTutorial", this, &Dungeon1_2::BeginFight);
    Offer("ShowParryTutorial", this, &Dungeon1_2::OfferWays);
  }

  void Start() override {
    UIProxy::Call(&UILogicLocation::Show, "Location/Dungeon1_2", false);
    ShowPart("fog", !Story().Bool("Dungeon1_4_firstTime_completed"));
    if (IsWon()) return;
    ShowPart("watcher", true);
    constexpr double kFirstLook = 1.4;  // a talk blurs what it is about
    Sequence().Wait(kFirstLook).Call([] { Dialogue::Start("Dungeon/Dungeon1_2_firstTime_Start"); }).Id("Dungeon1_2");
  }

  void OnDestroy() override {
    KillTweens("Dungeon1_2");
    Unsubscribe<BattleManager::MinionBattleEnd>(this, &Dungeon1_2::Done);
    AudioManager::Instance().RemoveInsertedBGM();
  }

 private:
  static StoryStore& Story() { return Use<StoryStore>(); }
  static bool IsWon() { return Story().Int(kStage) >= kWon; }

  void BeginFight() {
    AudioManager::Instance().InsertBGM(InsertableBGM::DungeonMinion);
    UIProxy::Call(&UILogicTutorial::ShowSliceMonsterTutorial);
    ShowPart("watcher", false);
    EnemiesController::Instance().MinionSpawnerStart(MinionSpawnerType::NewEyeMonster);
  }

  void Done(const BattleManager::MinionBattleEnd&) {
    UIProxy::Call(&UILogicTutorial::EndSliceTutorial);
    PlayerData::Instance().SetBattle(false);
    Story().Set(kStage, kWon);
    AudioManager::Instance().RemoveInsertedBGM();
    Sequence().Wait(1).Call([] { Dialogue::Start("Dungeon/Dungeon1_2_firstTime_End"); }).Id("Dungeon1_2");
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
    Play(&AudioConfig::stepStone);
    FSM::Instance().Switch(to);
  }
};

const KnownState<Dungeon1_2> known(FSMState::Dungeon1_2);

}  // namespace
}  // namespace game
