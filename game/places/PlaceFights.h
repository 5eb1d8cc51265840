#pragma once
#include <string>
#include <vector>

#include "engine/data/Describe.h"
#include "game/combat/BattleManager.h"
#include "game/core/AudioManager.h"
#include "game/core/NPCType.h"
#include "game/core/TalkTitle.h"
#include "game/minions/MinionsManager.h"

namespace game {

class Visit;

// A fight that comes with the place. It begins on entering, as soon as nobody talks or is about to, or when a talk
// calls `begins`. Without a spawner or boss it is one with somebody who stands in the scene already.
struct PlaceFight {
  std::string on, when;
  std::string begins;  // the name of that function
  MinionSpawnerType spawner = MinionSpawnerType::None;
  bool isCalled = false;    // the talk that calls `begins` brings them itself, with ShowMinion
  std::vector<MinionsManager::MinionWave> waves;  // instead of the spawner's own; only for fights without `begins`
  BossType boss = BossType::none;
  SoundName music;
  float delay = 0;     // seconds before it begins
  std::string run;     // orders as it begins
  std::string won;     // orders after the last blow
  float wait = 2;      // seconds from the last blow to the talk, in which one sees the enemy fall
  TalkTitle talk;
  bool isHeardOut = false;  // for `wait` seconds the music goes on and the player stays, even without a talk
  template <class V> static void Describe(V& v) {
    FIELDS(on, when, begins, spawner, isCalled, waves, boss);
    FIELDS(music, delay, run, won, wait, talk, isHeardOut);
  }
};

// The fights of a place, each from its first order to the words after the last blow. In data a list.
class PlaceFights : public engine::Referable {
 public:
  std::vector<PlaceFight> all;

  explicit PlaceFights(Visit& place) : place_(place) {}

  // Behind the black screen: asks for those whom one meets today.
  void LoadOthers() const;
  // On entering: listens for the last blow, and gives talks the functions that begin a fight.
  void Enter();
  // Once the place is seen: those that nobody calls begin, or wait until nobody talks.
  void Begin();
  // After each talk: those that waited begin.
  void GoOn();
  void Leave();

 private:
  void Plan(const PlaceFight& fight);
  void Fight(const PlaceFight& fight);
  void OnMinionsWon(const BattleManager::MinionBattleEnd&) { OnWon(); }
  void OnBossWon(const BattleManager::BossBattleEnd&);
  void OnWon();

  Visit& place_;
  std::vector<const PlaceFight*> toCome_;  // those that wait until nobody talks
  const PlaceFight* running_ = nullptr;
};

}  // namespace game

template <> struct engine::Convert<game::PlaceFights> {
  static void Read(const Data& data, game::PlaceFights& value, Reading& reading) {
    ReadValue(data, value.all, reading);
  }
  static Data Write(const game::PlaceFights& value) { return WriteValue(value.all); }
  static void Copy(const game::PlaceFights& from, game::PlaceFights& to, Copying& copying) {
    CopyValue(from.all, to.all, copying);
  }
};
