#include "engine/animation/Animator.h"
#include "engine/physics/Body2D.h"
#include "engine/slicing/DestructibleSprite.h"
#include "engine/tweens/Sequence.h"
#include "game/core/AudioConfig.h"
#include "game/core/AudioManager.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "game/core/ScenePanel.h"
#include "game/screen/UILogicCamera.h"
#include "game/screen/UILogicLocation.h"
#include "game/screen/UILogicMovement.h"
#include "game/screen/UILogicTutorial.h"

using namespace engine;

namespace game {
namespace {

constexpr char kStage[] = "TheMainStory.EscapeTheJail";
constexpr int kWon = 10, kWatchers = 3;

// The guardroom before the cells. On the first visit something looks at the player, and then two more of it; whoever has
// cut them can go where he likes.
class Dungeon1_2 : public State {
 public:
  void Awake() override {
    cut = 0;
    PlayerData::Instance().SetBattle(!IsWon());
    PlayerData::Instance().isPlayerPointerOn = false;
    if (IsWon()) OfferWays();
    else UIProxy::Call(&UILogicMovement::AssignButtons, nullptr, nullptr, nullptr, nullptr);
    Offer("ShowLSTutorial", this, &Dungeon1_2::BeginFight);
    Offer("ShowParryTutorial", this, &Dungeon1_2::OfferWays);
  }

  void Start() override {
    UIProxy::Call(&UILogicLocation::Show, "Location/Dungeon1_2", false);
    ShowPart("fog", !Story().Bool("Dungeon1_4_firstTime_completed"));
    if (IsWon()) return;
    ShowPart(Watcher(0), true);
    Dialogue::Start("Dungeon/Dungeon1_2_firstTime_Start");
  }

  void OnDestroy() override {
    KillTweens("Dungeon1_2");
    AudioManager::Instance().RemoveInsertedBGM();
  }

 private:
  static StoryStore& Story() { return Use<StoryStore>(); }
  static bool IsWon() { return Story().Int(kStage) >= kWon; }
  static std::string Watcher(int number) { return "watcher" + std::to_string(number + 1); }

  void BeginFight() {
    AudioManager::Instance().InsertBGM(InsertableBGM::DungeonMinion);
    UIProxy::Call(&UILogicTutorial::ShowSliceMonsterTutorial);
    for (int i = 0; i < kWatchers; ++i) {
      Ref<DestructibleSprite> watcher = ScenePanel::Part(Watcher(i))->Get<DestructibleSprite>(Where::Below);
      watcher->indestructible = false;
      watcher->onSplit.Subscribe(this, &Dungeon1_2::CountCut);
    }
  }

  // One part of what is cut would stay where it hung. Watchers hang on nothing.
  static void LetFall(Object& watcher) {
    watcher.Get<Animator>()->SetEnabled(false);
    watcher.Get<DestructibleSprite>(Where::Below)->indestructible = true;
    Ref<Body2D> body = watcher.Get<Body2D>(Where::Below);
    body->type = BodyType::Dynamic;
    body->angularVelocity = 20;
  }

  void CountCut() {
    LetFall(*ScenePanel::Part(Watcher(cut)));
    UIProxy::Call(&UILogicTutorial::EndSliceTutorial);
    if (++cut == kWatchers) return Win();
    Sequence().Wait(1).Call([next = Watcher(cut)] { ShowPart(next, true); }).Id("Dungeon1_2");
  }

  void Win() {
    PlayerData::Instance().SetBattle(false);
    Story().Set(kStage, kWon);
    AudioManager::Instance().RemoveInsertedBGM();
    Sequence().Wait(1).Call([] { Dialogue::Start("Dungeon/Dungeon1_2_firstTime_End"); }).Id("Dungeon1_2");
  }

  void OfferWays() {
    UIProxy::Call(&UILogicMovement::AssignButtons, MoveAction(this, &Dungeon1_2::MoveForward), nullptr, nullptr, MoveAction(this, &Dungeon1_2::MoveBackward));
  }

  void MoveForward() {
    UIProxy::Call(&UILogicCamera::ZoomIn);
    Go(Story().Bool("DungeonExploreDone") ? FSMState::Dungeon1_3 : FSMState::DungeonExplore1);
  }
  void MoveBackward() { Go(FSMState::Dungeon1_1); }

  static void Go(FSMState to) {
    AudioManager::Instance().PlayOneShot(Config<AudioConfig>().stepStone);
    FSM::Instance().Switch(to);
  }

  int cut = 0;
};

const KnownState<Dungeon1_2> known(FSMState::Dungeon1_2);

}  // namespace
}  // namespace game
