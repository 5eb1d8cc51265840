/*
 * Stages the departure of a time machine, either peacefully or after a boss fight. The scene
 * offers its steps by name, so a talk can show the machine, send it off or start the fight; the
 * end of the battle comes back through Done. Both departures are timed plans that keep the player
 * busy until their last step, and both work on the two parts found in Awake.
 */
#include "engine/animation/Animator.h"
#include "engine/objects/References.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/characters/TimeMachine.h"
#include "game/combat/BattleManager.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/places/BeginFight.h"
#include "game/screen/UILogicPopText.h"

using namespace engine;

namespace game {
namespace {

// Before the hill that sleeps. On the fifth day Igor, seventy by now, leaves from here in his machine: in peace, or
// after a fight.
class ToMistForest2 : public State {
 public:
  void LoadOthers() override {
    // All three must hold. Done raises the stage to kLeft, so once the fight is over the boss is
    // no longer loaded here.
    bool isHere = Story().Bool("IsMorning") && Story().Int("Day") == 5 && Story().Int(kStage) < kLeft;
    if (isHere) LoadPrefabManager::Instance().LoadBoss(BossType::TimeMachineBoss);
  }

  void OfferFunctions() override {
    Offer("SetTimeMachineInScene", [this](bool isActive) { machine_->SetActive(isActive); });
    Offer("LeaveWithPeace", this, &ToMistForest2::LeaveWithPeace);
    Offer("ShowTimeMachineBoss", this, &ToMistForest2::ShowTimeMachineBoss);
  }

  void Awake() override {
    machine_ = Part("TimeMachineInScene");
    igor_ = Part("Igor70");
    Hear(this, &ToMistForest2::Done);
  }

 private:
  static constexpr const char* kStage = "TheMainStory.TheTimeTraveler";
  static constexpr int kLeft = 3500;

  Ref<TimeMachine> Machine() const { return machine_->Get<TimeMachine>(Where::Below); }
  void Fly(const char* how) {
    machine_->Get<Animator>()->SetTrigger(how);
    Play("timeMachineFly");
  }

  // He walks over, climbs in, and shuts the door behind him.
  void LeaveWithPeace() {
    // Used for both the jump and the wait after it, so that he vanishes just as he reaches the
    // door. If only one changed, he would disappear on the way or stand about at the machine.
    constexpr double kWalks = 3.2;
    PlayerData::Instance().isOnBusy = true;
    Plan().Wait(1).Call([this] {
      Machine()->OpenDoorImmediately();
      Vec3 door = machine_->transform.Position() + Vec3{0.3f, 1, -0.1f};
      JumpLocal(&igor_->transform, door, 0.05f, 7, kWalks);
    }).Wait(kWalks).Call([this] {
      igor_->SetActive(false);
      Machine()->CloseTheDoor();
    }).Wait(3).Call([this] { Fly("Leave"); }).Wait(5).Call([] {
      PlayerData::Instance().isOnBusy = false;
    });
  }

  void ShowTimeMachineBoss() {
    // The machine and the man in the scene make way for the boss; Done shows the machine again.
    machine_->SetActive(false);
    igor_->SetActive(false);
    BeginFight(BossType::TimeMachineBoss);
  }

  // What is left of the machine needs several tries to get away. Igor hasn't changed his mind.
  bool Done(const BattleManager::BossBattleEnd&) {
    constexpr double kQuiet = 9;
    // Stored before the long plan starts, so the outcome stands even if the scene is left halfway.
    Story().Set(kStage, kLeft);
    PlayerData::Instance().SetBattle(false);
    PlayerData::Instance().isOnBusy = true;
    Plan()
        .Wait(kQuiet)
        .Call([this] {
          igor_->SetActive(false);
          // The outer object carries the animator and comes back, while the whole machine below it
          // is hidden and the battered one takes its place.
          machine_->SetActive(true);
          Machine()->object->SetActive(false);
          FindBelow(*machine_, "Battered")->SetActive(true);
          UIProxy::Call(&UILogicPopText::SetText, "Journal4_Scientist", 8, Vec3{0, -0.8f, 0});
        })
        .Wait(0.1)
        .Call([this] { Fly("LeaveWithDamage"); })
        .Wait(11)
        .Call([] { PlayerData::Instance().isOnBusy = false; });
    return true;
  }

  Ref<Object> machine_, igor_;
};

const KnownState<ToMistForest2> known(FSMState::ToMistForest2);

}  // namespace
}  // namespace game
