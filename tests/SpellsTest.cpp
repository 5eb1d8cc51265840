/*
 * Plays pieces of a fight in whole frames: a spawn or a broadcast starts a fireball, an effect or
 * a condition, StepFrame runs until its time has passed, and then the outcome is read. The tests
 * act through the one PlayerData instance, where blocking and health are set and where damage and
 * conditions show. SetUp puts the player into battle with 100 health, because poison does not take
 * hold outside a battle.
 */
#include "engine/core/Files.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/frame/Frame.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/pools/Pools.h"
#include "game/bosses/KnightFireBall.h"
#include "game/combat/BattleManager.h"
#include "game/combat/ConditionManager.h"
#include "game/combat/TriggerHandler.h"
#include "game/core/FSM.h"
#include "game/core/PlayerData.h"
#include "tests/Build.h"

using namespace engine;
using namespace game;

// What flies at the player, clings to him and is left behind.
class SpellsTest : public testing::Test {
 protected:
  // Members are initialised in the order of their declaration, so services is there before
  // PlayerData::Instance() is called for player.
  Services services;
  PlayerData& player = PlayerData::Instance();
  using Type = ConditionManager::ConditionType;

  void SetUp() override {
    Time::Reset();
    Files::AddRoot("content");
    Files::AddRoot(BUILT "/content");
    player.SetBattle(true);
    player.currentHP = 100;
  }
  // Sixty frames make a second and a broken frame is dropped: Wait(1.3) runs 78 of them.
  static void Wait(double seconds) {
    for (int i = 0; i < int(seconds * 60); ++i) StepFrame();
  }
};

TEST_F(SpellsTest, AFireballArrivesUnlessItIsCut) {
  struct {
    bool isCut, isBlock;
    float share;
  } cases[] = {{false, false, 1}, {false, true, 0.25f}, {true, false, 0}};
  for (auto& one : cases) {
    player.currentHP = 100;
    player.isBlock = one.isBlock;
    Ref<Object> ball = Spawn("KnightSkillPool", Template("bosses/KnightFireBall"), {});
    Wait(2);
    EXPECT_FLOAT_EQ(player.currentHP, 100);
    // Two seconds in, the ball has hurt nobody yet, so it can still be cut. The blow of 1000 goes
    // to the handler found below the ball. After a cut nothing arrives, a block lets a quarter
    // through, and in each case the ball ends up hidden.
    if (one.isCut) ball->Get<TriggerHandler>(Where::Below)->OnTrigger({.damage = 1000});
    Wait(10);
    EXPECT_NEAR(100 - player.currentHP, one.share * ball->Get<KnightFireBall>()->damage, 0.01);
    EXPECT_FALSE(ball->IsShown());
  }
}

// What is never given back is made anew at each blow.
TEST_F(SpellsTest, EffectsGoBackWhenTheyAreOver) {
  std::vector<Ref<Object>> shown;
  for (const char* effect :
       {"combat/LightningStrike", "combat/LightningString", "combat/LightningKill", "combat/KillSparks",
        "combat/IncomingAttack", "combat/BlockSpark", "combat/ParryBurst", "combat/CutFlesh", "combat/SliceHit",
        "combat/CriticalStrike", "combat/LightningSlash", "minions/Sparks", "combat/CompanionHeal"})
    shown.push_back(Spawn("Basic", Template(effect), {}));
  // Nothing here puts the effects away: within 300 frames they have to become inactive by
  // themselves.
  Wait(5);
  for (auto& effect : shown) EXPECT_FALSE(effect->IsActive()) << effect->Name();
}

TEST_F(SpellsTest, ParticlesFindTheirTargetWhereverItHasGone) {
  for (const char* space : {"true", "false"}) {
    SCOPED_TRACE(space);
    Ref<Object> lamp = Build(R"({ name = "lamp" })");
    Ref<Object> motes = Build(R"({ name = "motes", position = { 3, 0, 0 }, scale = 2,
      ParticleToTarget = { Target = "lamp", curve = { 0.8, 1 } },
      ParticleSystem = { playOnShow = false, burst = 5, life = 2, speed = 0.1, world = )" + std::string(space) + " } }");
    Wait(0.5);
    lamp->transform.SetPosition({-4, 1, 0});
    // Together with the half second before, this makes 108 frames or 1.8 seconds. That is less
    // than the life of 2, so the five motes are still living when they are measured.
    Wait(1.3);
    auto system = motes->Get<ParticleSystem>();
    EXPECT_EQ(system->Living().size(), 5u);
    for (auto& mote : system->Living()) {
      // Without world space a mote's position is relative to its system, which stands at x = 3
      // with scale 2, so it is converted before it is compared with the lamp.
      Vec3 place = system->world ? mote.position : motes->transform.ToWorld(mote.position);
      EXPECT_LT(Length(place - lamp->transform.Position()), 0.1f);
    }
    // Both rounds use the same two names, so the old pair goes and six frames pass before a new
    // lamp is built.
    Destroy(lamp), Destroy(motes);
    Wait(0.1);
  }
}

TEST_F(SpellsTest, PoisonAddsUpAndEndsWithTheFight) {
  Build(R"({ name = "hud", ConditionManager = {}, BattleManager = {} })");
  Broadcast(BattleManager::Spawner{BattleManager::SpawnerTrigger::add});
  for (int i = 0; i < 9; ++i) Broadcast(ConditionManager::ConditionData{Type::Poison, true, 1});
  Wait(1);
  EXPECT_NEAR(player.currentHP, 95, 0.2);  // five times one a second, however often he was hit
  Broadcast(BattleManager::Spawner{BattleManager::SpawnerTrigger::remove});
  EXPECT_FALSE(player.isPoison);  // at the last blow, not when the blade is put away
  float before = player.currentHP;
  Broadcast(ConditionManager::ConditionData{Type::Poison, true, 1});
  Wait(1);
  EXPECT_NEAR(before - player.currentHP, 1, 0.2) << "a second poisoning begins anew";
  player.SetBattle(false);
  // Outside a battle poison is refused, while dizziness still takes hold.
  Broadcast(ConditionManager::ConditionData{Type::Poison, true, 1});
  EXPECT_FALSE(player.isPoison);
  Broadcast(ConditionManager::ConditionData{Type::Dizzy, true, 1});
  EXPECT_TRUE(player.isDizzy);

  auto bar = Build(R"({ name = "bar", Image = {}, HealthBarController = { healthBar = "bar" } })");
  int deaths = 0;
  FSM::Instance().asked.Subscribe(bar.Get(), [&](FSMState) { ++deaths; });
  player.SetBattle(true);
  // The finishing blow has to come first: deaths is not set back between the rounds, so after a
  // counted death the check for none could not hold.
  for (bool isFinishing : {true, false}) {
    player.isExecutionOn = isFinishing, player.currentHP = -5;
    StepFrame();
    EXPECT_EQ(deaths > 0, !isFinishing) << "nobody dies of it during his finishing blow";
  }
}

TEST_F(SpellsTest, ThreadsHoldHimUntilTheLastIsGone) {
  Build(R"({ name = "hud", ConditionManager = {} })");
  auto& conditions = ConditionManager::Instance();
  // Thread 2 is added twice but counts once: the stack is 3, and a single removal of 2 is enough.
  for (int thread : {1, 2, 2, 3}) conditions.AddSlowDownSource(thread);
  Broadcast(ConditionManager::ConditionData{Type::SlowDown, true, 1});
  EXPECT_EQ(player.slowDownStack, 3);
  conditions.RemoveSlowDownSource(1);
  conditions.RemoveSlowDownSource(2);
  EXPECT_EQ(player.slowDownStack, 1);
  EXPECT_TRUE(player.isSlowDown);
  conditions.RemoveSlowDownSource(3);
  EXPECT_FALSE(player.isSlowDown);
}
