#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/core/AudioManager.h"
#include "game/core/FSM.h"
#include "game/core/Play.h"
#include "game/core/State.h"
#include "game/places/BeginFight.h"
#include "game/regions/island/UILogicIslandNight.h"
#include "game/screen/Exits.h"
#include "game/screen/UILogicPopText.h"

using namespace engine;

namespace game {
namespace {

constexpr char kUltimate[] = "SideQuests.UltimateGoal";
constexpr char kBacklash[] = "SideQuests.Backlash";
constexpr char kFarewell[] = "SideQuests.Farewell";

// The last night on the island. Three roads lead here; on each the Saint waits, but not on each one has to fight him.
class IslandNight : public State {
 public:
  void LoadOthers() override { LoadPrefabManager::Instance().LoadBoss(BossType::TheSaintBoss); }

  void Awake() override {
    Offer("TurnAuroraOff", [] { UIProxy::Call(&UILogicIslandNight::TurnAuroraOff); });
    Offer("SetSaintHand", [] { UIProxy::Call(&UILogicIslandNight::SetSaintHand, true); });
    Offer("ShowMovementToBeachNight", [this] { OfferExits(this, {.backward = &IslandNight::MoveToBeachNight}); });
    Offer("ShowMovementToIslandBeachNight", this, &IslandNight::ShowWayBack);
    Offer("StartTheSaintBoss", this, &IslandNight::StartTheSaintBoss);
    Hear(this, &IslandNight::DoneKillingTheSaint);
    OfferExits(this);
  }

  void Start() override {
    int ultimate = Story().Int(kUltimate), backlash = Story().Int(kBacklash), farewell = Story().Int(kFarewell);
    bool isBeforeHim = ultimate == 160 || backlash == 220 || farewell == 180;
    UIProxy::Call(&UILogicIslandNight::SetAurora, isBeforeHim);
    if (ultimate == 180 || backlash == 240 || farewell == 200) return StartTheSaintBoss();
    if (ultimate > 180 || farewell > 200) return ShowWayBack();
    if (ultimate == 160) return MeetOnTheUltimateRoad();
    if (backlash == 220) return Dialogue::Start("SideQuests/Backlash/Night5/IslandNight/Start");
    if (farewell != 180) return;
    Dialogue::Start("SideQuests/Farewell/Night5/IslandNight");
    Story().Set(kFarewell, End() == 0 ? 200 : 220);
  }

 private:
  static int End() { return Story().Int("TheMainStory.TheSaintEnd"); }

  // The stage moves on as soon as the talk has begun: a fight comes for 0, none for 1 to 3.
  static void MeetOnTheUltimateRoad() {
    if (Story().Bool("SideQuests.UltimateGoal.TakeMeeliaToTheSaint"))
      return Dialogue::Start("SideQuests/UltimateGoal/Night5/IslandNight/KidnapMeelia");
    Dialogue::Start("SideQuests/UltimateGoal/Night5/IslandNight/NotKidnapMeelia");
    if (End() <= 3) Story().Set(kUltimate, End() == 0 ? 180 : 200);
  }

  void StartTheSaintBoss() {
    AudioManager::Instance().RemoveInsertedBGM();
    AudioManager::Instance().StopAllBGM();
    BeginFight(BossType::TheSaintBoss);
  }

  void DoneKillingTheSaint(const BattleManager::BossBattleEnd&) {
    EndFight();
    int end = End();
    if (end < 0 || end > 5) return;
    const char* words = "TheSaintBossDeadCommon";
    if (end == 4) words = "TheSaintBossUltimateGoal";
    if (end == 5) words = "TheSaintBossDeadBacklash";
    UIProxy::Call(&UILogicPopText::SetText, words, 3.f, Vec3{0, -0.8f, 0});
    if (end == 4 || Story().Int(kUltimate) == 180) Story().Set(kUltimate, 200);
    if (end < 4 && Story().Int(kFarewell) == 200) Story().Set(kFarewell, 220);
    After(4, [this, end] {
      if (end == 5) Dialogue::Start("SideQuests/Backlash/Night5/IslandNight/End");
      else ShowWayBack();
    });
  }

  void ShowWayBack() { OfferExits(this, {.backward = &IslandNight::MoveToIslandBeachNight}); }
  void MoveToIslandBeachNight() { Go(FSMState::IslandBeachNight); }
  void MoveToBeachNight() { Go(FSMState::ToBeachNight); }
  static void Go(FSMState to) {
    Play("stepGrass");
    FSM::Instance().Switch(to);
  }
};

const KnownState<IslandNight> known(FSMState::IslandNight);

}  // namespace
}  // namespace game
