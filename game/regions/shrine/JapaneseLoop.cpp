/*
 * Runs the corridor as two timed scripts, one state for the way forwards and one for the way back.
 * Each state offers functions by name and listens for finished battles; the end of a wave starts a
 * plan, and the plan leads to the next wave or to a talk. The rooms, holes and winds are not moved
 * here but told what to do through UIProxy. Progress lives in JapaneseLoopManager: Seq1 is set
 * after the first hole, Seq2 on leaving for the second state, and the shrine's door reads it.
 */
#include "engine/core/Random.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/combat/UILogicPlayer.h"
#include "game/combat/UILogicSkillUI.h"
#include "game/combat/rewards/RewardController.h"
#include "game/core/AudioManager.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/places/BeginFight.h"
#include "game/places/Fading.h"
#include "game/regions/shrine/JapaneseLoopManager.h"
#include "game/regions/shrine/UILogicJapaneseLoop.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/UILogicBlackScreen.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

using Panel = UILogicJapaneseLoop;
using Direction = Panel::Direction;
using Status = Panel::MovingStatus;
using RoomAction = Panel::RoomAction;
using Holes = UILogicBlackHole;
using Seq = JapaneseLoopManager::AnimationSeq;

constexpr char kTalks[] = "TheOrientalWarrior/Shrine/LoopRoom/";
void Talk(const char* name) { Dialogue::Start(std::string(kTalks) + name); }

// While the eye flies about there are no hands before it, and neither book nor blade. The next scene gives them back.
void SetFlying(bool isFlying) {
  UIProxy::Call(&UILogicPlayer::SetHandsActive, !isFlying);
  UIProxy::Call(&UILogicSkillUI::SetRightUI, Hides::scene, !isFlying);
}

// Nothing lies on a floor that runs away below it.
constexpr double kCoinsHaveFallen = 3;  // seconds
void TakeCoins() { RewardController::Instance().AutoPickupItem(); }

void ShowHoles(bool isShown) { UIProxy::Call(&Panel::SetBlackHoleAllSet, isShown); }

void ShowHead() { UIProxy::Call(&Panel::ShowDemonHead); }

// The corridor, forwards: a voice, a hole in the sky, and a run that only ends when somebody is sucked out of it.
class JapaneseLoop : public State {
 public:
  void LoadOthers() override {
    // These are the same two waves that BeginFight is given further down, loaded before their
    // fights begin; a wave exchanged in one place must be exchanged in the other.
    for (auto wave : {MinionSpawnerType::WheelGhostLamp1_1, MinionSpawnerType::WheelGhostLamp2_2})
      LoadPrefabManager::Instance().LoadSpawner(wave);
  }

  void Awake() override {
    Hear(this, &JapaneseLoop::AnimationCallBack);
    Hear(this, &JapaneseLoop::KillMonsterCallBack);
    Offer("PlayRunAway", this, &JapaneseLoop::PlayRunAway);
    Offer("EnlargeSecondBlackHole", [] { UIProxy::Call(&Holes::EnlargeBlackHoleSecond, 10); });
    Offer("SeeBlackHoleSecondTime", this, &JapaneseLoop::SeeBlackHoleSecondTime);
    Offer("StopMoving", this, &JapaneseLoop::StopMoving);
    Offer("ShakingCamera", [] { UIProxy::Call(&Panel::ShakingCamera, true); });
    Offer("StopShaking", [] { UIProxy::Call(&Panel::ShakingCamera, false); });
    Offer("SetHomeActive", this, &JapaneseLoop::SetHomeActive);
    Offer("TurnOffLoopRoomBGMAndTurnOnSpaceBGM", [] {
      AudioManager::Instance().StopAllBGM();
      UIProxy::Call(&Panel::SetSpaceSound, true);
    });
    Offer("TurnOffLoopSpaceBGM", [] { UIProxy::Call(&Panel::SetSpaceSound, false); });
    Offer("GoToJapaneseLoop2", [] {
      // Noted before the switch, so from now on the shrine's door leads to the second half, even
      // if the hero falls there at once.
      JapaneseLoopManager::Instance().currentSeq = Seq::Seq2;
      FSM::Instance().Switch(FSMState::JapaneseLoop2);
    });
    currentDirection = Direction::Front;
    // The first turn comes 10 to 20 seconds after isUpdating is set, for the timer stands still
    // until then. The 7 given at the field is replaced here.
    changeDirectionTimer = 0;
    changeDirectionInterval = Random::Float(10, 20);
    isUpdating = false;
  }

  void Start() override {
    UIProxy::Call(&Holes::SetLeftBlackHole, false);
    // Only a run that has not yet seen the hole gets the opening. There the corridor starts later,
    // when AnimationCallBack hears that the turning back is done; otherwise it starts at once.
    if (JapaneseLoopManager::Instance().currentSeq == Seq::none) {
      StartAnimation();
      constexpr double kLooksAtDoors = 1.5;
      After(kLooksAtDoors, [] {
        Talk("UnknownVoice");
        Play("demonVoice1");
      });
    } else {
      EndStartingAnimation();
      UIProxy::Call(&Panel::StartLoop);
    }
  }

  void Update() override {
    if (!isUpdating) return;
    changeDirectionTimer += Time::delta;
    if (changeDirectionTimer < changeDirectionInterval) return;
    changeDirectionTimer = 0;
    changeDirectionInterval = Random::Float(20, 30);
    // Every second turn leads back to the front, so the corridor goes front, side, front and not
    // from one side straight to the other. After a first wait of 12 seconds it may go left, and 25
    // seconds later it comes back.
    if (currentDirection != Direction::Front) return TurnToForward();
    currentDirection = Random::Int(0, 2) == 1 ? Direction::Left : Direction::Right;
    UIProxy::Call(&Panel::ChangeDirection, currentDirection);
  }

 private:
  static void SetIntensity(float value) {
    AudioManager::Instance().SetBGMIntensity("loopRoom", value);
  }

  void StartAnimation() {
    SetFlying(true);
    SetIntensity(0);
    UIProxy::Call(&Panel::SetSpaceSound, true);
  }

  // Both ways in meet here: at once for a run that goes on, or three seconds after the turning
  // back. It gives back the hands that StartAnimation took, changes the space sound for wind, sets
  // the music to 0.75, and allows turns.
  void EndStartingAnimation() {
    SetFlying(false);
    ShowHoles(false);
    UIProxy::Call(&Panel::SetSpaceManager, false);
    UIProxy::Call(&Panel::SetSpaceSound, false);
    UIProxy::Call(&Panel::SetWindActive, true);
    PlayerData::Instance().SetBattle(true);
    SetIntensity(0.75f);
    isUpdating = true;
    After(2, [] { BeginFight(MinionSpawnerType::WheelGhostLamp1_1); });
  }

  bool AnimationCallBack(const Holes::LoopRoomEnum& clip) {
    if (clip.animationSeq == Holes::AnimationSeq::SawBlackHole) After(2, [] { Talk("SawTheBlackHole"); });
    if (clip.animationSeq == Holes::AnimationSeq::DoneTurningBack) {
      // Written at once and not in the plan below, so a run that breaks off in those three seconds
      // still skips the voice next time.
      JapaneseLoopManager::Instance().currentSeq = Seq::Seq1;
      Plan().CallAt(2, [] { UIProxy::Call(&Panel::StartLoop); }).CallAt(3, [this] { EndStartingAnimation(); });
    }
    return true;
  }

  void PlayRunAway() {
    After(2, [] {
      Talk("RunAway");
      UIProxy::Call(&Panel::PlayCutScene, "RunAway");
      Play("loopRoomEarthquake");
    });
    // The lamp comes off while he turns, and runs along.
    After(2.25, [] { ShowParts("startingRoom/hanging lampBehind", false); });
  }

  // ---------------------------------------------------------------- between the waves

  bool KillMonsterCallBack(const BattleManager::MinionBattleEnd& end) {
    // The coins are gathered after whichever wave has ended. The type then decides what follows:
    // the first wave leads to the demon's talk and the next fight, the second to the way out.
    After(kCoinsHaveFallen, TakeCoins);
    if (end.minionType == MinionSpawnerType::WheelGhostLamp1_1) AfterFirstWave();
    if (end.minionType == MinionSpawnerType::WheelGhostLamp2_2) AfterSecondWave();
    return true;
  }

  void AfterFirstWave() {
    // No turn may come during the demon's seventeen seconds: the timer goes to zero and stands
    // still until the plan sets isUpdating together with the second wave.
    changeDirectionTimer = 0;
    isUpdating = false;
    currentDirection = Direction::Front;
    UIProxy::Call(&Panel::ChangeMovingStatus, Status::SpecialEvent1);
    SetIntensity(1);
    Plan()
        .CallAt(3, [] {
          ShowHead();
          Play("demonVoice2");
        })
        .CallAt(10, [] { Play("demonVoice3"); })
        .CallAt(17, [this] {
          UIProxy::Call(&Panel::ChangeRoomAction, RoomAction::buildRoom);
          isUpdating = true;
          BeginFight(MinionSpawnerType::WheelGhostLamp2_2);
        });
  }

  void AfterSecondWave() {
    SetIntensity(1);
    UIProxy::Call(&Panel::ChangeRoomAction, RoomAction::floorOnly);
    SetFlying(true);
    ShowHoles(true);
    // Turning must stop for good here; with isUpdating left on, Update would send the corridor
    // aside again after TurnToForward has set it straight.
    isUpdating = false;
    TurnToForward();
    UIProxy::Call(&Panel::RotateMaze, 30, 5, 7);
    // Destination and respawn place are given before the space manager is switched on, so it
    // starts with both already set.
    UIProxy::Call(&Panel::SetSpaceManagerDestination, Vec3{-1300, 0, 0}, 30);
    UIProxy::Call(&Panel::SetBHObjectRespawnPos, ObjectInOuterSpaceManager::RespawnPos::BH2);
    UIProxy::Call(&Panel::SetSpaceManager, true);
    Plan().CallAt(2, [] {
      ShowHead();
      Play("demonVoice2");
    }).CallAt(7, [] {
      UIProxy::Call(&Panel::SetWindActive, false);
      Talk("BlackHolesSecondTime");
      Play("loopRoomEarthquake");
    });
  }

  // A turn to one side is undone by one to the other.
  void TurnToForward() {
    // Nothing is sent when the corridor already faces the front, for a turn is relative and one
    // more would set it askew. From Right it sends Left, and then notes Front.
    if (currentDirection == Direction::Front) return;
    UIProxy::Call(&Panel::ChangeDirection, currentDirection == Direction::Right ? Direction::Left : Direction::Right);
    currentDirection = Direction::Front;
  }

  // ---------------------------------------------------------------- out of the corridor

  void SeeBlackHoleSecondTime() {
    UIProxy::Call(&Holes::SetLeftBlackHole, true);
    UIProxy::Call(&Panel::PlayCutScene, "SeeBlackHoleSecondTime");
    After(1, [] { UIProxy::Call(&Panel::ShakingCamera, false); });
  }

  void StopMoving() {
    UIProxy::Call(&Panel::SetWindActive, false);
    UIProxy::Call(&Panel::SetWindReverseActive, false);
    UIProxy::Call(&Panel::ChangeMovingStatus, Status::Stopping);
    ShowHoles(false);
    UIProxy::Call(&Panel::SetSpaceManager, false);
  }

  void SetHomeActive() {
    UIProxy::Call(&Panel::SetHomeActive, true);
    UIProxy::Call(&Panel::SetMazeActive, false);
    UIProxy::Call(&Panel::SetSpaceManager, false);
  }

  Direction currentDirection = Direction::Front;
  double changeDirectionTimer = 0, changeDirectionInterval = 7;  // seconds since the last turn, and to the next
  bool isUpdating = false;                                       // the corridor may turn
};

// The corridor, backwards: it is taken down before one's eyes, until only the hole is left.
class JapaneseLoop2 : public State {
 public:
  void LoadOthers() override {
    for (auto wave : {MinionSpawnerType::WheelGhostLampLV2_1_1, MinionSpawnerType::WheelGhostLampLV2_2_2})
      LoadPrefabManager::Instance().LoadSpawner(wave);
  }

  void Awake() override {
    Offer("StartingBattle", this, &JapaneseLoop2::StartingBattle);
    Offer("TurnBack", this, &JapaneseLoop2::TurnBack);
    Hear(this, &JapaneseLoop2::KillMonsterCallBack);
    ShowHoles(false);
    // Awake clears away what the forward half may have left on show and switches on the reverse
    // wind. The 30 given to the maze here goes back to 0 in StartingBattle.
    UIProxy::Call(&Panel::RotateMaze, 30, 1, 0);
    UIProxy::Call(&Panel::SetSpaceManager, false);
    UIProxy::Call(&Panel::SetWindReverseActive, true);
  }

  void Start() override {
    UIProxy::Call(&Glowgrading::SetLutTexture, Glowgrading::LutTextureType::travelAtLightSpeed);
    UIProxy::Call(&Panel::StartReverse);
    Talk("StartingReverse");
  }

 private:
  void StartingBattle() {
    UIProxy::Call(&Panel::RotateMaze, 0, 5, 0);
    Plan()
        .CallAt(2, [] { UIProxy::Call(&Panel::ChangeRoomAction, RoomAction::breakRoom); })
        .CallAt(7, [] { BeginFight(MinionSpawnerType::WheelGhostLampLV2_1_1); });
  }

  bool KillMonsterCallBack(const BattleManager::MinionBattleEnd& end) {
    After(kCoinsHaveFallen, TakeCoins);
    if (end.minionType == MinionSpawnerType::WheelGhostLampLV2_1_1) MeetGhosts();
    if (end.minionType == MinionSpawnerType::WheelGhostLampLV2_2_2) StopAtHole();
    return true;
  }

  void MeetGhosts() {
    ShowHead();
    Play("demonVoice1");
    // The ghost room lasts eight seconds: this status holds until the plan sets Reverse and begins
    // the second wave.
    UIProxy::Call(&Panel::ChangeMovingStatus, Status::ReverseGhostRoom);
    UIProxy::Call(&Panel::ChangeRoomAction, RoomAction::closeDoor);
    UIProxy::Call(&Panel::SetGhostNum, 5);
    Plan().CallAt(6, [] { Play("demonVoice2"); }).CallAt(8, [] {
      UIProxy::Call(&Panel::SetSpaceManager, true);
      UIProxy::Call(&Panel::ChangeMovingStatus, Status::Reverse);
      BeginFight(MinionSpawnerType::WheelGhostLampLV2_2_2);
    });
  }

  void StopAtHole() {
    UIProxy::Call(&Panel::ChangeMovingStatus, Status::StoppingReverse);
    UIProxy::Call(&Panel::ChangeRoomAction, RoomAction::closeDoor);
    SetFlying(true);
    ShowHoles(true);
    UIProxy::Call(&Panel::SetWindReverseActive, false);
    // The space manager has been on since the plan in MeetGhosts, so here it only gets a new
    // destination and respawn place.
    UIProxy::Call(&Panel::SetSpaceManagerDestination, Vec3{0, 0, -200}, 30);
    UIProxy::Call(&Panel::SetBHObjectRespawnPos, ObjectInOuterSpaceManager::RespawnPos::BH3);
    Plan().CallAt(2, [] {
      ShowHead();
      Play("demonVoice1");
    }).CallAt(6, [] {
      // After this talk the state plans nothing more; TurnBack has to be called by its name.
      Talk("SeeThirdBlackHole");
    });
  }

  // There is nobody. Then the last rooms go, and whoever stands in them.
  void TurnBack() {
    // The quake sounds at 2.5, 7.5 and 12.5 seconds, three times at steps of five, the last as the
    // holes vanish.
    auto quake = [] { Play("loopRoomEarthquake"); };
    UIProxy::Call(&Panel::PlayCutScene, "TurnBackFromThirdBlackHole");
    UIProxy::Call(&Panel::ShowWayBack);
    Plan()
        .CallAt(2.5, [] { UIProxy::Call(&Panel::ChangeMovingStatus, Status::Empty); })
        .CallAt(2.5, quake)
        .CallAt(7.5, quake)
        .CallAt(12.5, quake)
        .CallAt(12.5, [] {
          ShowHoles(false);
          UIProxy::Call(&UILogicCamera::SetFOV, 50, 1);
        })
        .CallAt(13.5, [] {
          // The widening starts at 13.5 and takes 7 seconds, so it is done at 20.5, just before
          // the screen goes black at 21 and the state changes at 22. A perspective view must stay
          // below 180 degrees, hence 179.
          UIProxy::Call(&UILogicCamera::SetFOV, 179, 7);
          UIProxy::Call(&Panel::SetSpaceManager, false);
          FadeParts("streaks -Sky", true);
          UIProxy::Call(&Glowgrading::SetLutOn, 0, 1, 7);
        })
        // Whatever still flies past so wide an eye would fill the picture.
        .CallAt(17.5, [] {
          for (auto& thing : AllOf<ObjectInOuterSpace>()) Despawn(thing->object);
        })
        .CallAt(21, [] { UIProxy::Call(&UILogicBlackScreen::SetBlackScreen, true); })
        .CallAt(22, [] { FSM::Instance().Switch(FSMState::JapaneseShrine); });
  }
};

const KnownState<JapaneseLoop> knownForwards(FSMState::JapaneseLoop);
const KnownState<JapaneseLoop2> knownBackwards(FSMState::JapaneseLoop2);

}  // namespace
}  // namespace game
