/*
 * Checks how a fight is counted from the reports of its spawners, and what a blow costs. Reports
 * are broadcast to the battle manager, its end message is caught by a listener, and the player's
 * battle flag is read after some frames. The flag outlasts the message, so tests have to wait
 * before they look at it.
 */
#include "engine/core/Files.h"
#include "engine/core/Signals.h"
#include "engine/frame/Frame.h"
#include "game/combat/AttackingManager.h"
#include "game/combat/BattleManager.h"
#include "game/core/PlayerData.h"
#include "tests/Build.h"

using namespace engine;
using namespace game;

namespace {

// Hears when a fight is over.
struct Listener : Referable {
  std::vector<MinionSpawnerType> ends;
  Listener() { Subscribe<BattleManager::MinionBattleEnd>(this, &Listener::End); }
  void End(const BattleManager::MinionBattleEnd& end) { ends.push_back(end.minionType); }
};

class FightTest : public testing::Test {
 protected:
  Services services;
  // Declared after the services, since members are built in the order of their declaration.
  PlayerData& player = PlayerData::Instance();
  static constexpr auto kFirst = MinionSpawnerType::Caterpillar, kSecond = MinionSpawnerType::NewEyeMonster;

  void SetUp() override {
    Time::Reset();
    Files::AddRoot("content");
    Files::AddRoot(BUILT "/content");
    Build(R"({ name = "hub", BattleManager = {} })");
    player.SetBattle(true);
  }
  static void Spawner(MinionSpawnerType type, bool begins) {
    auto trigger = begins ? BattleManager::SpawnerTrigger::add : BattleManager::SpawnerTrigger::remove;
    Broadcast(BattleManager::Spawner{trigger, type});
  }
  static void Wait(double seconds) {
    for (int i = 0; i < int(seconds * 60); ++i) StepFrame();
  }
};

TEST_F(FightTest, EndsWithTheLastOfItsSpawners) {
  Listener heard;
  Spawner(kFirst, true);
  Spawner(kSecond, true);
  Spawner(kFirst, false);
  EXPECT_TRUE(heard.ends.empty());
  Spawner(kSecond, false);
  // The message comes at once and names the spawner that left last; the flag follows within the
  // 126 frames below.
  EXPECT_EQ(heard.ends, std::vector{kSecond});
  EXPECT_TRUE(player.IsBattle());
  Wait(2.1);
  EXPECT_FALSE(player.IsBattle());
}

TEST_F(FightTest, ALateReportDoesntSilenceTheNextEnd) {
  Listener heard;
  Spawner(kFirst, true);
  BattleManager::Instance().ResetValue();
  // This removal has nothing left to remove. Counted as -1, it would make the next spawner go from
  // -1 to 0 and back, and the end of the second fight would be missed.
  Spawner(kFirst, false);
  Spawner(kSecond, true);
  Spawner(kSecond, false);
  EXPECT_EQ(heard.ends, std::vector{kSecond});
}

TEST_F(FightTest, TheNextFightBeginsBeforeTheLastIsQuiteOver) {
  Spawner(kFirst, true);
  Spawner(kFirst, false);
  Wait(1);
  Spawner(kSecond, true);
  // By now four seconds have passed since the first fight ended, so its delayed end would have
  // cleared the flag if the second had not held it.
  Wait(3);
  EXPECT_TRUE(player.IsBattle());
}

TEST_F(FightTest, ABlowIsTakenBlockedOrParried) {
  // Health starts each case at 100 and ends at 91, 98 and 100: a block swaps the damage for the
  // block damage, and a parry on top of it costs nothing.
  struct { bool isBlock, isParried; float lost; } cases[] = {{false, false, 9}, {true, false, 2}, {true, true, 0}};
  for (auto& one : cases) {
    player.currentHP = 100;
    player.isBlock = one.isBlock;
    player.isInParriedState = one.isParried;
    AttackingManager::Instance().DamageWithEffect({.damage = 9, .blockDamage = 2});
    EXPECT_FLOAT_EQ(100 - player.currentHP, one.lost);
  }
}

}  // namespace
