#include <algorithm>

#include "engine/core/Time.h"
#include "game/characters/LoadPrefabManager.h"
#include "game/combat/BattleManager.h"
#include "game/core/AudioManager.h"
#include "game/core/PlayerData.h"
#include "game/core/State.h"
#include "game/flow/Run.h"
#include "game/places/BeginFight.h"
#include "game/places/Fading.h"

using namespace engine;

namespace game {
namespace {

// Which roads are free. A new run and a loaded one find eyes on both again.
struct BloodMoonCounter : PerRun<BloodMoonCounter> {
  bool isVisitedBloodmoonToWindmill = false, isVisitedBloodmoonToWindmill1_3 = false;
};

// A road to the windmill with eyes in its fields. Whoever took the moon's gift feels it here for the first time.
template <bool BloodMoonCounter::*isVisited> class BloodMoonRoad : public State {
 public:
  void LoadOthers() override { LoadPrefabManager::Instance().LoadSpawner(kEyes); }

  void Awake() override {
    Hear(this, &BloodMoonRoad::Done);
    isUnlimitDefense_ = Story().Bool("TheMainStory.TheTimeTraveler.UnlimitDefense");
    isUnlimitOffense_ = Story().Bool("TheMainStory.TheTimeTraveler.UnlimitOffense");
  }

  void Start() override {
    if (BloodMoonCounter::Instance().*isVisited) return ShutEyes(0);
    AudioManager::Instance().InsertBGM("dungeonMinion");
    BeginFight(kEyes);
  }

  void OnDestroy() override { AudioManager::Instance().RemoveInsertedBGM(); }

  // Who never falls gets his health back, who never tires his strength. Nobody has more than all of it.
  void Update() override {
    constexpr float kHealth = 50, kEnergy = 150;  // a second
    PlayerData& player = PlayerData::Instance();
    if (isUnlimitDefense_) player.currentHP = std::min(player.currentHP + kHealth * float(Time::delta), player.maxHP);
    if (isUnlimitOffense_)
      player.currentEnergy = std::min(player.currentEnergy + kEnergy * float(Time::delta), player.curMaxEnergy());
  }

 private:
  static constexpr MinionSpawnerType kEyes = MinionSpawnerType::NewEyeMonsterBloodMoon;

  void Done(const BattleManager::MinionBattleEnd&) {
    BloodMoonCounter::Instance().*isVisited = true;
    AudioManager::Instance().RemoveInsertedBGM();
    ShutEyes(0.35);
  }

  // Those that only watched, one pair after the other.
  void ShutEyes(double apart) {
    double at = 0;
    for (const char* name : {"eyes1", "eyes2", "eyes3", "eyes4", "eyes5"})
      if (Ref<Object> eyes = Part(name)) After(at += apart, [eyes] { Vanish(eyes, 0.12); });
  }

  bool isUnlimitDefense_ = false, isUnlimitOffense_ = false;
};

using BloodMoonToWindMill = BloodMoonRoad<&BloodMoonCounter::isVisitedBloodmoonToWindmill>;
using BloodMoonToWindMill1_3 = BloodMoonRoad<&BloodMoonCounter::isVisitedBloodmoonToWindmill1_3>;
const KnownState<BloodMoonToWindMill> first(FSMState::BloodMoonToWindMill);
const KnownState<BloodMoonToWindMill1_3> second(FSMState::BloodMoonToWindMill1_3);

}  // namespace
}  // namespace game
