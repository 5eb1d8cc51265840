#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/combat/PlayerHands.h"
#include "game/combat/rewards/RewardController.h"
#include "game/core/AudioManager.h"
#include "game/core/Exploring.h"
#include "game/core/Play.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/core/UIProxy.h"
#include "game/places/BeginFight.h"
#include "game/places/Fading.h"
#include "game/regions/shrine/UILogicJapaneseMurderRoom.h"
#include "game/screen/Glowgrading.h"
#include "game/screen/UILogicCamera.h"

using namespace engine;

namespace game {
namespace {

constexpr char kTalks[] = "TheOrientalWarrior/Shrine/MurderRoom/";
void Talk(const std::string& name) { Dialogue::Start(kTalks + name); }

// The second trial: one supper in five rooms, and somebody is struck in each. Who it was decides whether a ghost comes
// for it, and how strong the demon next door will be.
class MurderRoom : public State {
 public:
  using Panel = UILogicJapaneseMurderRoom;
  using Wave = MinionSpawnerType;

  void LoadOthers() override {
    for (auto& [wave, ghosts] : kWaves) LoadPrefabManager::Instance().LoadSpawner(wave);
  }

  void Awake() override {
    Hear(this, &MurderRoom::DestroyShadowCallBack);
    Hear(this, &MurderRoom::KillMonsterCallBack);
    Offer("EnterRoom1", [this] { EnterRoom(1); });
    Offer("MoveToNextRoom", this, &MurderRoom::MoveToNextRoom);
    Offer("StartEncounter", this, &MurderRoom::StartEncounter);
    Offer("ShowGhostCandy", [this] { StampAndFight(Wave::GhostCandyBrownEye2_0); });
    Offer("ShowGhostFaceless", [this] { StampAndFight(Wave::GhostFacelessBrownEye2_0); });
    Offer("ShowWallSignOff", [] { UIProxy::Call(&Panel::ShowWallSignOff); });
    Offer("IncreaseDemonLV", this, &MurderRoom::IncreaseDemonLV);
    Offer("AssignLV", [this] { Story().Set("TheMainStory.TheOrientalWarrior.DemonLevel", demonLV); });
    currentRoom = demonLV = encouterIndex = 0;
  }

  void Start() override {
    SetIntensity(0);
    ShowParts("funny", true);
    UIProxy::Call(&Glowgrading::SetLutTexture, Glowgrading::LutTextureType::inMemory);
    Story().Set(kGhosts, 0);
    Story().Set("TheMainStory.TheOrientalWarrior.TalkedToOldMan", false);
  }

  // The house waits for a blow, and the sword is out. After a while it rises a little by itself, and sinks again.
  void Update() override {
    constexpr double kPatience = 15, kRises = 1.4;
    if (!isSwordOut) return;
    if (IsExploring()) waited += Time::delta;
    bool isItching = std::fmod(waited, kPatience + kRises) > kPatience;
    if (auto hands = First<PlayerHands>()) hands->Take(isItching ? "itching" : "ready");
  }

  void OnDestroy() override {
    SetIntensity(0);
    PutSwordAway();
  }

 private:
  static constexpr const char* kGhosts = "TheMainStory.TheOrientalWarrior.GhostKill";
  // Who comes in which encounter, and how many ghosts are beaten after that.
  struct Guest { Wave wave; int ghosts; };
  static constexpr Guest kWaves[] = {
      {Wave::GhostCandyBrownEye2_0, 1}, {Wave::GhostFacelessBrownEye2_0, 2}, {Wave::GhostLampBrownEye2_0, 3},
      {Wave::NewEyeMonsterBrown, 3}, {Wave::NewEyeMonsterDark, 3},
  };

  static void SetIntensity(float value) {
    AudioManager::Instance().SetBGMIntensity("murderRoom", value);
  }

  // ---------------------------------------------------------------- from room to room

  void MoveToNextRoom() {
    if (currentRoom >= Panel::kEndRoom) return;
    After(1, [this] {
      RewardController::Instance().AutoPickupItem();  // nothing lies on a floor that moves
      if (currentRoom + 1 < Panel::kEndRoom) EnterRoom(currentRoom + 1);
      else EnterEndRoom();
    });
  }

  void PutSwordAway() {
    if (auto hands = First<PlayerHands>(); hands && isSwordOut) hands->Free();
    isSwordOut = false;
  }

  void EnterRoom(int number) {
    constexpr float kIntensity[] = {0, 0.5f, 0.75f, 1, 1, 1}, kGrade = 0.2f;
    constexpr double kArrives = 2;
    ShowParts("funny startingRoomEntryIncon", false);
    SetIntensity(kIntensity[number]);
    EndFight();
    PlayerData::Instance().isOnBusy = true;
    UIProxy::Call(&Panel::SetBoundActive, true);
    UIProxy::Call(&Panel::MoveToRoom, currentRoom = number);
    // Colours drain from room to room. In the last one they come back, which is no relief.
    if (number < 5) UIProxy::Call(&Glowgrading::SetLutOn, kGrade * float(number - 1), kGrade * float(number), 1);
    else UIProxy::Call(&Glowgrading::SetLutOff, 7);
    After(kArrives, [this, number] {
      Talk("Room" + std::to_string(number));
      PlayerData::Instance().isOnBusy = false;
      isSwordOut = true;
      waited = 0;
    });
  }

  void EnterEndRoom() {
    EndFight();
    UIProxy::Call(&Panel::SetBoundActive, true);
    AudioManager::Instance().StopAllBGM();
    ShowParts("funny", true);
    UIProxy::Call(&Panel::SetTheEndRoom, Story().Int(kGhosts));
    UIProxy::Call(&Panel::MoveToRoom, currentRoom = Panel::kEndRoom);
  }

  // ---------------------------------------------------------------- a blow, and who comes for it

  bool DestroyShadowCallBack(const MurderRooms::MurderRoomEnum& struck) {
    using enum MurderRooms::ShadowType;
    if (struck.shadowType == None) return true;
    PutSwordAway();
    if (struck.shadowType == Monk) {
      Talk("AttackMonk");
      UIProxy::Call(&UILogicCamera::StartShaking, 0.02f, 2, 0.01f);
      Play("murderRoomEarthquake");
      return true;
    }
    UIProxy::Call(&Panel::ShowWallSignOn);
    Play("muderRoomSign");
    UIProxy::Call(&Panel::PlayEnchance, struck.place);
    Talk(struck.shadowType == Killer ? "AttackKiller" : "AttackInnoncent");
    return true;
  }

  // From the second bowl on one hears him through the wall, each time a little heavier.
  void IncreaseDemonLV() {
    if (++demonLV < 2) return;
    After(1.5, [weight = float(demonLV)] {
      constexpr float kTrembles = 0.0015f;
      Play("demonEats");
      UIProxy::Call(&UILogicCamera::StartShaking, kTrembles * weight, 0.4f, 0.03f);
    });
  }

  void StartEncounter() {
    constexpr double kSilence = 2;
    UIProxy::Call(&Panel::SetBoundActive, false);
    int number = encouterIndex++;
    switch (number) {
      case 0: return After(kSilence, [] { Talk("ShowCandy"); });
      case 1: return After(kSilence, [] { Talk("ShowFaceless"); });
      case 2: return StampAndFight(kWaves[2].wave);
      case 3:
      case 4: return After(kSilence, [number] { BeginFight(kWaves[number].wave); });
      default: EnterEndRoom();
    }
  }

  // Upstairs has heard it.
  void StampAndFight(Wave wave) {
    PlayerData::Instance().SetBattle(true);
    After(1, [] { UIProxy::Call(&Panel::BigFootAttack); });
    After(3, [wave] { BeginFight(wave); });
  }

  bool KillMonsterCallBack(const BattleManager::MinionBattleEnd& end) {
    for (auto& [wave, ghosts] : kWaves) {
      if (end.minionType != wave) continue;
      Story().Set(kGhosts, ghosts);
      MoveToNextRoom();
    }
    return true;
  }

  int currentRoom = 0;    // 0 is where one comes in, 6 where one is counted
  int encouterIndex = 0;  // how many have come for a blow
  int demonLV = 0;        // what the demon has been fed on this visit
  bool isSwordOut = false;
  double waited = 0;  // seconds, for a blow
};

const KnownState<MurderRoom> known(FSMState::MurderRoom);

}  // namespace
}  // namespace game
