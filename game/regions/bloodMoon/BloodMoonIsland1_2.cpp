#include "engine/tweens/TransformTweens.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/characters/TimeMachine.h"
#include "game/combat/BattleManager.h"
#include "game/core/Play.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/places/BeginFight.h"
#include "game/places/Fading.h"
#include "game/places/Standing.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

// The summit of the island in the age of the Blood Moon. The sellsword takes his face off and is fought to the half;
// then the moon breaks, and a time machine comes hopping over the sea. Nobody walks away from here.
class BloodMoonIsland1_2 : public State {
 public:
  void LoadOthers() override { LoadPrefabManager::Instance().LoadBoss(BossType::Lizard); }

  void OfferFunctions() override {
    Offer("ChangeToLizard", this, &BloodMoonIsland1_2::ChangeToLizard);
    Offer("StartBossFight", this, &BloodMoonIsland1_2::StartBossFight);
    Offer("Shattering", this, &BloodMoonIsland1_2::Shattering);
    Offer("LizardFadeOut", this, &BloodMoonIsland1_2::FadeOutLizard);
    Offer("MoveTimeMachine", this, &BloodMoonIsland1_2::TimeMachineMoveToPlayer);
  }

  void Awake() override {
    lifeForm_ = Part("lifeForm");
    lizard_ = Part("lizard");
    machine_ = Part("timeMachine");
    Hear(this, &BloodMoonIsland1_2::Done);
  }

  void Start() override {
    int stage = Story().Int(kStage);
    if (stage < kTalked) return Dialogue::Start("TheTimeTraveler/BloodMoon/Island/Island1_2_sellsword");
    lifeForm_->SetActive(false);
    if (stage < kFought) StartBossFight();
    else EndAtTheHalf();  // whoever saved between the two isn't left here
  }

  void OnDestroy() override { UIProxy::Call(&UILogicCamera::StopShakingForever); }

 private:
  static constexpr const char* kStage = "TheMainStory.TheTimeTraveler";
  static constexpr int kTalked = 180, kFought = 200;
  static constexpr const char* kFace = "face yawn";  // he has put it down on the grass

  void ChangeToLizard() {
    constexpr double kChanges = 2;
    lifeForm_->Get<Standing>()->SetEnabled(false);
    Vanish(lifeForm_, kChanges);
    Appear(lizard_, kChanges);
  }

  void FadeOutLizard() { Vanish(lizard_, 0.5); }

  // The one who fights takes shape where the other one sits.
  void StartBossFight() {
    constexpr double kTakesShape = 0.7;
    ShowParts(kFace, true);
    After(kTakesShape, [this] { FadeOutLizard(); });
    BeginFight(BossType::Lizard);
  }

  bool Done(const BattleManager::BossBattleEnd&) {
    Story().Set(kStage, std::max(Story().Int(kStage), kFought));
    EndFight();
    constexpr double kLaughs = 1.4;
    After(kLaughs, [this] { EndAtTheHalf(); });
    return true;
  }

  void EndAtTheHalf() {
    ShowParts(kFace, false);
    Appear(lizard_, 0.2);
    Dialogue::Start("TheTimeTraveler/BloodMoon/Island/Island1_2_Shattering");
  }

  void Shattering() {
    ShowParts("behindTheMoon moonPiece1 moonPiece2 moonPiece3 bloodMoonIsland1_2_Shatter Quake", true);
    ShowParts("cup1 cup2 cup3 cup4 cup5", true);
    UIProxy::Call(&UILogicCamera::shakingForever, 0.02f, 0.01f);
  }

  // It blinks out, glides, and blinks in again, each time nearer. On the third time its door opens.
  void TimeMachineMoveToPlayer() {
    struct Stop { Vec3 place; float size; };
    constexpr Stop kFar{{-4.6f, 0.5f, 6}, 0.35f}, kNearer{{-2.9f, -0.2f, 5}, 0.6f}, kHere{{1.9f, -0.5f, 2.6f}, 1.15f};
    Ref<TimeMachine> machine = machine_->Get<TimeMachine>();
    machine->SetColor({1, 0.72f, 0.66f, 0});
    machine->CloseDoorImmediately();
    machine_->SetActive(true);
    machine_->transform.SetPosition(kFar.place);
    machine_->transform.SetLocalScale({kFar.size, kFar.size, kFar.size});
    auto blinkIn = [machine] {
      Play("timeMachineBeep");
      machine->FadeIn();
    };
    auto blinkOut = [machine] { machine->FadeOut(); };
    auto glide = [this](const Stop& to) {
      return [this, to] {
        Play("timeMachineBeep");
        Play("timeMachineFly");
        Move(&machine_->transform, to.place, 3);
        Scale(&machine_->transform, to.size, 1);
      };
    };
    Plan().Call(blinkIn).Wait(2).Call(blinkOut).Wait(0.5).Call(glide(kNearer)).Wait(1.5)
        .Call(blinkIn).Wait(2).Call(blinkOut).Wait(0.5).Call(glide(kHere)).Wait(1.5)
        .Call(blinkIn).Wait(1.5).Call([machine] { machine->OpenTheDoor(); }).Wait(2)
        .Call([machine] { machine->SetScientistActive(true); });
  }

  Ref<Object> lifeForm_, lizard_, machine_;
};

const KnownState<BloodMoonIsland1_2> known(FSMState::BloodMoonIsland1_2);

}  // namespace
}  // namespace game
