#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/core/AudioManager.h"
#include "game/core/Play.h"
#include "game/core/State.h"
#include "game/core/Store.h"
#include "game/core/UIProxy.h"
#include "game/places/BeginFight.h"
#include "game/regions/shrine/UILogicDemonRoom.h"

using namespace engine;

namespace game {
namespace {

// The third trial behind the shrine: the demon has eaten what was fed to him in the murder rooms. When he is dead, a
// stone and a voice are left.
class DemonRoom : public State {
 public:
  using Panel = UILogicDemonRoom;

  void LoadOthers() override {
    isBossKill = Story().Int(kStage) > kMurderRooms;
    if (!isBossKill) LoadPrefabManager::Instance().LoadBoss(BossType::Demon);
  }

  void Awake() override {
    Offer("HandsCast", this, &DemonRoom::HandsCast);
    Hear(this, &DemonRoom::OnSignal);
    Hear(this, &DemonRoom::Done);
  }

  void Start() override {
    UIProxy::Call(&Panel::SetFakeBossActive, !isBossKill, Story().Int("TheMainStory.TheOrientalWarrior.DemonLevel"));
    if (isBossKill) return;
    Play("demonVoice3");
    SetIntensity(0.5f);
    Dialogue::Start("TheOrientalWarrior/Shrine/DemonRoom/Demon");
  }

 private:
  static constexpr const char* kStage = "TheMainStory.TheOrientalWarrior";
  static constexpr int kMurderRooms = 10, kKilled = 11;

  static void SetIntensity(float value) {
    AudioManager::Instance().SetBGMIntensity("demonRoom", value);
  }

  bool OnSignal(const Panel::RoomSignal& signal) {
    if (signal.isBossDoorOpen) {
      if (isBossKill) ShowLastRoom();
      else MeetHim();
    }
    if (signal.isLearnt) {
      Dialogue::Start("SideQuests/TheAmazingStone/Day2/AcquireStone");
      ShowLastRoom();
    }
    if (signal.isBottleClick) Speak();
    return true;
  }

  void ShowLastRoom() {
    After(2, [] { UIProxy::Call(&Panel::ShowEntryToTheLastRoom); });
  }

  void MeetHim() {
    Play("demonVoice2");
    SetIntensity(1);
    UIProxy::Call(&Panel::DropFakeBoss);
    After(0.45, [] {
      Play("slidingDoor");
      BeginFight(BossType::Demon);
    });
  }

  bool Done(const BattleManager::BossBattleEnd&) {
    if (Story().Int(kStage) == kMurderRooms) {
      Story().Set(kStage, kKilled);
      Store::Instance().AddQuest("TheAmazingStone", "TheAmazingStone_2", true);
    }
    EndFight();
    return true;
  }

  void Speak() {
    AudioManager::Instance().InsertBGM("buddhism");
    Plan()
        .CallAt(2, [] { UIProxy::Call(&Panel::ShowHand); })
        .CallAt(4, [] { UIProxy::Call(&Panel::ShowFakeBossHPBar); })
        .CallAt(7, [] { Dialogue::Start("TheOrientalWarrior/Shrine/DemonRoom/TheVoiceOfGod"); });
  }

  void HandsCast() {
    UIProxy::Call(&Panel::HandsCast);
    auto teleport = [] { Play("DemonRoomTeleport"); };
    Plan().CallAt(1.2, teleport).CallAt(1.4, teleport).CallAt(1.7, teleport);
  }

  bool isBossKill = false;
};

const KnownState<DemonRoom> known(FSMState::DemonRoom);

}  // namespace
}  // namespace game
